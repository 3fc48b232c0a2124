namespace Benchside.Screens;

/// <summary>The competitions, clubs and players that the player follows.</summary>
public sealed class UISocialNetwork_Follow : VarnoBehaviour, IFIllData_Void
{
    public required ScrollList<CCOMPETITION, UISocialNetwork_Follow_Row> competitionList { get; init; }

    public required ScrollList<CTEAM, UISocialNetwork_Follow_Row> teamList { get; init; }

    public required ScrollList<CBplayer, UISocialNetwork_Follow_Row> bplayerList { get; init; }

    /// <summary>Cups come and go with their leagues, and the player's own men are always followed.</summary>
    public void FillData()
    {
        competitionList.Items = [.. DAO_Social_follower.GetFollowedCompetitions().Where(competition => competition.Type
            is N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary
                or N_COMPETITION_TYPE.ContinentalThird)];
        teamList.Items = DAO_Social_follower.GetFollowedTeams(true);
        bplayerList.Items = DAO_Social_follower.GetFollowedPlayers(false);
    }
}

public sealed class UISocialNetwork_Follow_Row : VarnoBehaviour
{
    public void SetUp(CCOMPETITION competition) => this.Fill(competition, null, 0);

    public void SetUp(CTEAM team) => this.Fill(team);

    public void SetUp(CBplayer player) => this.Fill(player);
}

/// <summary>Follow, or following: what is the player's own cannot be left.</summary>
public sealed class UIPart_Follow_Buttons : VarnoBehaviour, IFIllData_Bplayer, IFIllData_TEAM, IFIllData_COMPETITION
{
    [GetDependency] private readonly Manager_News manager_News = null!;

    private Action? FollowAction, UnFollowAction;

    /// <summary>Records of other kinds on the same page are none of its business.</summary>
    public required N_FOLLOWER_TYPE followerType { get; init; }

    /// <summary>On the page of something that is always followed there is nothing to press.</summary>
    public bool HidesOwn { get; init; }

    public required Button Button_Follow { get; init; }

    public required Button Button_Following { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Follow.Clicked += () =>
        {
            FollowAction?.Invoke();
            Show(true, true);
        };
        Button_Following.Clicked += () =>
        {
            UnFollowAction?.Invoke();
            Show(false, true);
        };
    }

    /// <summary>The page may turn to another competition.</summary>
    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);

    private void OnChangeCompetition(GameEvent_UI_ChangeCompetition e) => FillData(e.newCompetition, null, 0);

    public void FillData(CBplayer? player)
    {
        if (followerType != N_FOLLOWER_TYPE.Player || player is null)
            return;
        (FollowAction, UnFollowAction) = (() => manager_News.FollowPlayer(player), () => manager_News.UnFollowPlayer(player));
        Show(DAO_Social_follower.IsFollowingPlayer(player), DAO_Social_follower.GetFollowedPlayer(player) is not null);
    }

    public void FillData(CTEAM? team)
    {
        if (followerType != N_FOLLOWER_TYPE.Team || team is null)
            return;
        (FollowAction, UnFollowAction) = (() => manager_News.FollowTeam(team), () => manager_News.UnFollowTeam(team));
        Show(DAO_Social_follower.IsFollowingTeam(team.id), DAO_Social_follower.GetFollowedTeam(team) is not null);
    }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        if (followerType != N_FOLLOWER_TYPE.Competition || competition is null)
            return;
        (FollowAction, UnFollowAction) = (() => manager_News.FollowCompetition(competition, false), () => manager_News.UnFollowCompetition(competition));
        Show(DAO_Social_follower.IsFollowingCompetition(competition, false),
            DAO_TEAM.GetMyTeam() is not { } mine || !DAO_COMPETITION.GetCompetitionsFromTeam(mine.id, false).Contains(competition));
    }

    private void Show(bool isFollowed, bool canLeave)
    {
        (Button_Follow.Object.Active, Button_Following.Object.Active) = (!isFollowed, isFollowed && (canLeave || !HidesOwn));
        Button_Following.IsInteractable = canLeave;
    }
}
