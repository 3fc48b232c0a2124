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

    public void Fill(UIFillData_Competition_Championships_Row row, CCompetition_championship_champion season) => row.SetUp(season, season.id_team_champion == myTeam?.id);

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

    /// <summary>On pages about a club: what it has won.</summary>
    public Component? Parent_Competition { get; init; }

    public void SetUp(CCompetition_championship_champion season, bool isMine)
    {
        Text_Season?.Value = season.season;
        Parent_TeamChampion.Fill(DAO_TEAM.GetTeam(season.id_team_champion));
        Parent_TeamFinalist?.Fill(DAO_TEAM.GetTeam(season.id_team_finalist));
        Part_Mvp?.SetUp(season.id_bplayer_mvp, season.id_retired_bplayer_mvp);
        Parent_Competition?.Fill(DAO_COMPETITION.GetCompetition(season.id_competition), null, 1);
        Object.Get<Panel>()!.IsOn = isMine;
    }

    public void SetUp(CCompetition_championship titles, bool isMine)
    {
        Parent_TeamChampion.Fill(DAO_TEAM.GetTeam(titles.id_team));
        Text_Championships?.Value = LocaleManager.formatNumber(titles.championships);
        Object.Get<Panel>()!.IsOn = isMine;
    }
}

/// <summary>Follows a competition in the news, or no longer. Those of the player's club are always followed.</summary>
public sealed class UIFillData_Competition_ActionButtons : CompetitionBinder
{
    [GetDependency] private readonly Manager_News manager_News = null!;

    public required Button Button_Follow { get; init; }

    public required Button Button_Following { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Follow.Clicked += () =>
        {
            manager_News.FollowCompetition(View.Competition, false);
            Show();
        };
        Button_Following.Clicked += () =>
        {
            manager_News.UnFollowCompetition(View.Competition);
            Show();
        };
    }

    protected override void Show()
    {
        bool isFollowing = View.Competition is { } competition && DAO_Social_follower.IsFollowingCompetition(competition, false);
        Button_Follow.Object.Active = !isFollowing;
        Button_Following.Object.Active = isFollowing;
        Button_Following.IsInteractable = DAO_TEAM.GetMyTeam() is not { } team || !DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false).Contains(View.Competition!);
        Button_Following.Explain(Button_Following.IsInteractable ? "" : LocaleManager.getLiteral("_ui_honours_always_followed")!);
    }
}
