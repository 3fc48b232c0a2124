namespace Benchside.Screens;

/// <summary>The champions of every season, and how often each club has won.</summary>
public sealed class UIFillData_Competition_Championships : CompetitionBinder
{
    private CTEAM? myTeam;

    public required ScrollList<CCompetition_championship_champion, UIFillData_Competition_Championships_Row> Seasons { get; init; }

    public required ScrollList<CCompetition_championship, UIFillData_Competition_Championships_Row> Titles { get; init; }

    protected override void Show()
    {
        myTeam = DAO_TEAM.GetMyTeam();
        Seasons.Items = View.Competition is { } competition ? DAO_Competition_championship_champion.GetChampionsByCompetition(competition.id) : [];
        Titles.Items = View.Competition is { } won ? DAO_Competition_championship.GetChampionshipsByCompetition(won.id) : [];
    }

    public void Fill(UIFillData_Competition_Championships_Row row, CCompetition_championship_champion season) =>
        row.SetUp(season, season.id_team_champion == myTeam?.id);

    public void Fill(UIFillData_Competition_Championships_Row row, CCompetition_championship club) => row.SetUp(club, club.id_team == myTeam?.id);
}

/// <summary>One season, or all titles of a club.</summary>
public sealed class UIFillData_Competition_Championships_Row : VarnoBehaviour
{
    public Text? Text_Season { get; init; }

    public required Component Parent_TeamChampion { get; init; }

    public Component? Parent_TeamFinalist { get; init; }

    public UIPart_PastBplayer? Part_Mvp { get; init; }

    public Text? Text_Championships { get; init; }

    public void SetUp(CCompetition_championship_champion season, bool isMine)
    {
        Text_Season?.Value = season.season;
        Parent_TeamChampion.Fill(DAO_TEAM.GetTeam(season.id_team_champion));
        Parent_TeamFinalist?.Fill(DAO_TEAM.GetTeam(season.id_team_finalist));
        Part_Mvp?.SetUp(season.id_bplayer_mvp, season.id_retired_bplayer_mvp);
        Object.Get<Panel>()!.IsOn = isMine;
    }

    public void SetUp(CCompetition_championship titles, bool isMine)
    {
        Parent_TeamChampion.Fill(DAO_TEAM.GetTeam(titles.id_team));
        Text_Championships?.Value = LocaleManager.formatNumber(titles.championships);
        Object.Get<Panel>()!.IsOn = isMine;
    }
}
