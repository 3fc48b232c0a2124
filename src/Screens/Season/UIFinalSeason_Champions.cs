namespace Benchside.Screens;

/// <summary>Who won the leagues and cups, and who changes the division.</summary>
public sealed class UIFinalSeason_National_Champions : UIScreen_Base
{
    public required ScrollList<CCOMPETITION, UIFinalSeason_Champion_Row> Champions { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen() => Champions.Items = [.. DAO_COMPETITION.GetAllPlayableCompetitions()
        .Where(competition => competition.id_country > 0 && DAO_TEAM.GetChampionFromCompetition(competition.id) is not null)
        .OrderByDescending(competition => competition.id_country == MyCountry)];

    protected override void OnClose(bool isBeingDestroyed) { }

    private static long MyCountry => DAO_TEAM.GetMyTeam()?.id_country ?? 0;
}

/// <summary>The same for the cups of the continents.</summary>
public sealed class UIFinalSeason_Continental_Champions : UIScreen_Base
{
    public required ScrollList<CCOMPETITION, UIFinalSeason_Champion_Row> Champions { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen() =>
        Champions.Items = [.. DAO_COMPETITION.GetAllCompetitionsContinentals().Where(competition => DAO_TEAM.GetChampionFromCompetition(competition.id) is not null)];

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>A competition with its champion and finalist, and the clubs that go up or down.</summary>
public sealed class UIFinalSeason_Champion_Row : Component
{
    public required Text Text_Competition { get; init; }

    public required Component Parent_Champion { get; init; }

    public required Component Parent_Finalist { get; init; }

    public required Text Text_Changes { get; init; }

    public void SetUp(CCOMPETITION competition)
    {
        Text_Competition.Value = DAO_COMPETITION.GetCompetitionName(competition);
        var (champion, finalist, mine) = (DAO_TEAM.GetChampionFromCompetition(competition.id), DAO_TEAM.GetFinalistFromCompetition(competition.id), DAO_TEAM.GetMyTeam());
        Parent_Champion.Fill(champion);
        Parent_Finalist.Object.Visible = finalist is not null;
        Parent_Finalist.Fill(finalist);
        Text_Changes.Value = string.Join("   ", new[]
        {
            Names("_ui_finalseason_up", competition.id_competition_top > 0 ? DAO_TEAM.GetTeamsPromotionFromCompetition(competition) : []),
            Names("_ui_finalseason_down", competition.id_competition_lower > 0 ? DAO_TEAM.GetTeamsRelegationFromCompetition(competition) : []),
        }.Where(part => part.Length > 0));
        Object.Get<Panel>()!.IsOn = mine is not null && (champion == mine || finalist == mine);
    }

    private static string Names(string key, IEnumerable<CTEAM> teams) =>
        string.Join(", ", teams.Select(DAO_TEAM.GetTeamNameShort)) is { Length: > 0 } names ? LocaleManager.getLiteral(key, "teams", names) : "";
}
