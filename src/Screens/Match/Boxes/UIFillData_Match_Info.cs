namespace Benchside.Screens;

/// <summary>One match: who plays whom, when, where and for what, and the result once there is one.</summary>
public sealed class UIFillData_Match_Info : VarnoBehaviour, IFIllData_Match
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    private CMatch? match;

    bool IFIllData_Match.AutoFill => AutoFill;

    public bool AutoFill { get; init; } = true;

    /// <summary>A title, or whatever else is only shown while there is a match.</summary>
    public Component? Text_Title_Next_Match { get; init; }

    public Text? Text_Jornada { get; init; }

    public Text? Text_CompetitionAndJornada { get; init; }

    /// <summary>"Home - Away", both as links.</summary>
    public Text? Text_TeamsNameJoined { get; init; }

    /// <summary>The result links to the box score.</summary>
    public Text? Text_ResultTeamA { get; init; }

    public Text? Text_ResultTeamB { get; init; }

    /// <summary>Whether the player's club plays at home.</summary>
    public Image? Image_LocalVisitor { get; init; }

    /// <summary>Parts with binders of the home club, the visitors, the rival of the player's club and the competition.</summary>
    public Component? Parent_TeamA { get; init; }

    public Component? Parent_TeamB { get; init; }

    public Component? Parent_TeamRival { get; init; }

    public Component? Parent_Competition { get; init; }

    public UIPart_Date? Part_Date { get; init; }

    /// <summary>Says that there is no match.</summary>
    public Component? Transform_No_Match { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_NewUserRival>(OnNewUserRival);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_NewUserRival>(OnNewUserRival);

    public void FillData(CMatch? newMatch, bool junior)
    {
        match = newMatch;
        if (match is null)
        {
            FillEmpty();
            return;
        }
        var (colors, myTeam) = (configuration.Colors, DAO_TEAM.GetMyTeam());
        var competition = DAO_COMPETITION.GetCompetition(match.id_competition);
        Text_Jornada?.Value = DAO_Competition_phase.GetRoundText(match);
        ShowResult(match, junior);
        Image_LocalVisitor?.Object.Visible = true;
        Image_LocalVisitor?.Picture = match.id_team_a == myTeam?.id && !UIPart_Match_FromTeamPerspective.IsNeutral(match) ? colors.Sprite_MatchHome : colors.Sprite_MatchVisitor;
        Text_Title_Next_Match?.Object.Active = true;
        Part_Date?.SetDate(match.date);
        long rival = match.id_team_a == myTeam?.id ? match.id_team_b : match.id_team_b == myTeam?.id ? match.id_team_a : 0;
        Fill(Parent_TeamA, match.id_team_a);
        Fill(Parent_TeamB, match.id_team_b);
        Fill(Parent_TeamRival, rival);
        JoinNames(match.id_team_a, match.id_team_b);
        this.AutoFill(DAO_ARENA.GetArenaMatch(match).arena);
        Parent_Competition?.Object.Active = true;
        Parent_Competition?.Fill(competition, DAO_Competition_phase.GetCompetition_phase(match.id_phase), 0);
        Text_CompetitionAndJornada?.Value = competition is null ? ""
            : string.Join("  ·  ",
                new[] { DAO_COMPETITION.GetCompetitionName(competition), DAO_Competition_phase.GetRoundText(match) }.Where(part => part.Length > 0));
        Transform_No_Match?.Object.Active = false;
    }

    private void ShowResult(CMatch match, bool junior)
    {
        var stats = DAO_Stats_match.GetStatsFromMatch(match.id, junior) is { ended: 1 } played ? played : null;
        string none = configuration.PlatformMode == PLATFORM_MODE.PC ? "-" : "";
        Text_ResultTeamA?.Value = stats is null ? none : DAO_Stats_match.GetResultA_WithLink(stats, LinkTargets.Match);
        Text_ResultTeamB?.Value = stats is null ? none : DAO_Stats_match.GetResultB_WithLink(stats, LinkTargets.Match);
    }

    private static void Fill(Component? parent, long id_team)
    {
        parent?.Object.Active = true;
        parent?.Fill(DAO_TEAM.GetTeam(id_team));
    }

    private void JoinNames(long id_team_a, long id_team_b) =>
        Text_TeamsNameJoined?.Value = $"{DAO_TEAM.GetTeamNameLink(id_team_a, LinkTargets.Club)} - {DAO_TEAM.GetTeamNameLink(id_team_b, LinkTargets.Club)}";

    public void FillEmpty()
    {
        match = null;
        Text_Jornada?.Value = "";
        Text_CompetitionAndJornada?.Value = "";
        Text_ResultTeamA?.Value = "-";
        Text_ResultTeamB?.Value = "-";
        Transform_No_Match?.Object.Active = true;
        Text_TeamsNameJoined?.Value = Transform_No_Match is null ? LocaleManager.getLiteral("_ui_home_no_more_matches") : "";
        Image_LocalVisitor?.Object.Visible = false;
        Text_Title_Next_Match?.Object.Active = false;
        Part_Date?.SetEmpty();
        foreach (var parent in (Component?[])[Parent_TeamA, Parent_TeamB, Parent_TeamRival])
            parent?.Fill((CTEAM?)null);
        foreach (var parent in (Component?[])[Parent_TeamA, Parent_TeamB, Parent_Competition])
            parent?.Object.Active = false;
    }

    /// <summary>The draw has named the next opponent.</summary>
    private void OnNewUserRival(GameEvent_UI_NewUserRival e)
    {
        if (match is null || DAO_Match.GetMySide(match) is not { } mine)
            return;
        if (match.id_team_a == mine)
            JoinNames(mine, e.userRival.id);
        else
            JoinNames(e.userRival.id, mine);
    }
}
