namespace Benchside.Logic;

// The trophies that stand in the museum and on the champions' stage.
public sealed partial class Manager_Competition
{
    private const string TrophyKey = "3DTrophies/trophy_", SeasonMVP = "_mvp_season";

    public static string GetPhotoCompetition3DTrophyPath(CCOMPETITION competition) => TrophyKey + competition.logo;

    /// <summary>The trophy of a season's most valuable player.</summary>
    public static string GetPhotoCompetitionMVPTrophyPath(CCOMPETITION competition) => TrophyKey + competition.logo + SeasonMVP;

    /// <param name="competition">Null for the trophy that any league might have.</param>
    public void SetCompetition3DTrophy(SceneObject parent, CCOMPETITION? competition) =>
        SetTrophy(parent, competition is null ? null : GetPhotoCompetition3DTrophyPath(competition), TrophyKey + "generic_league");

    /// <inheritdoc cref="SetCompetition3DTrophy"/>
    public void SetCompetitionMVPTrophy(SceneObject parent, CCOMPETITION? competition) =>
        SetTrophy(parent, competition is null ? null : GetPhotoCompetitionMVPTrophyPath(competition), TrophyKey + "generic_mvp");

    private static void SetTrophy(SceneObject parent, string? key, string generic) => AssetsLoader.InstantiateTemplateFromKey(key, parent, trophy =>
    {
        if (trophy is null)
            AssetsLoader.InstantiateTemplateFromKey(generic, parent, null);
    });
}
