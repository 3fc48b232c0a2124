namespace Benchside.Screens;

/// <summary>How a season ended, in words.</summary>
public static class OutcomeTexts
{
    /// <param name="kept">Made of text keys; careers that began earlier hold finished texts, which stay as they are.</param>
    public static string Of(string? kept) =>
        // Only the last rounds of a play-off have a name of their own.
        kept == "-" ? LocaleManager.getLiteral("_ui_common_teamgoal_playoff")
            : string.Join(' ', (kept ?? "").Split(' ').Select(word => word.StartsWith("_ui_") ? LocaleManager.getLiteral(word) : word));
}
