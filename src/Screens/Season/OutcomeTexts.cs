namespace Benchside.Screens;

/// <summary>How a season ended, in words.</summary>
public static class OutcomeTexts
{
    /// <param name="kept">Made of text keys; careers that began earlier hold finished texts, which stay as they are.</param>
    public static string Of(string? kept, long id_competition)
    {
        bool isCollege = DAO_COMPETITION.IsNCAA(id_competition);
        // Only the last rounds of a play-off have a name of their own.
        return string.Join(' ', (kept == "-" ? PlayOff : kept ?? "").Split(' ')
            .Select(word => word.StartsWith("_ui_") ? LocaleManager.getLiteral(isCollege ? OfColleges(word) : word) : word));
    }

    private const string PlayOff = "_ui_common_teamgoal_playoff";

    private static string OfColleges(string key) => key switch
    {
        PlayOff => "_ui_common_teamgoal_tournament",
        "_ui_championships_semifinalist" => "_ui_common_teamgoal_final_four",
        _ => key,
    };
}
