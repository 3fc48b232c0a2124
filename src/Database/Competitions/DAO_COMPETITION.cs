namespace Benchside.Database;

/// <summary>Competitions by their role, with their names.</summary>
public static partial class DAO_COMPETITION
{
    public static DaoList<CCOMPETITION> GetAllCompetitions() => DB.COMPETITION.Fill();

    public static CCOMPETITION? GetCompetition(long id) => DB.COMPETITION.GetId(id);

    /// <summary>The one whose matches are played on a pre-season stage.</summary>
    public static CCOMPETITION? GetCompetitionStage() => First(N_COMPETITION_TYPE.Training);

    public static CCOMPETITION? GetCompetitionFriendly() => First(N_COMPETITION_TYPE.Friendly);

    public static CCOMPETITION? GetCompetitionNonConferenceNCAA() => First(N_COMPETITION_TYPE.NonConferenceNCAA);

    /// <param name="name">The stem of its pictures.</param>
    public static CCOMPETITION? GetCompetitionByPhoto(string? name) => GetAllCompetitions().FirstOrDefault(row => row.logo == name);

    public static string GetCompetitionName(CCOMPETITION competition) => NameOf(competition, competition.name, competition.name_invented);

    public static string GetCompetitionNameShort(CCOMPETITION competition) => NameOf(competition, competition.name_short, competition.name_short_invented);

    /// <summary>The name as a link that opens a screen or popup for the competition.</summary>
    public static string GetCompetitionNameLink(CCOMPETITION competition, string uiType) =>
        LocaleManager.FormatTextWithLink(uiType, RichText.Escape(GetCompetitionName(competition)), competition.id);

    private static string NameOf(CCOMPETITION competition, string? name, string? invented) => competition.Type switch
    {
        N_COMPETITION_TYPE.Friendly => LocaleManager.getLiteral("_ui_common_friendly"),
        N_COMPETITION_TYPE.Training => LocaleManager.getLiteral("_ui_preseason_camp"),
        _ => (competition.invented_data ? invented : name) ?? "",
    };

    private static CCOMPETITION? First(N_COMPETITION_TYPE type) => GetAllCompetitions().FirstOrDefault(row => row.Type == type);
}
