namespace Benchside.Screens;

/// <summary>For everybody else: sign or recruit him, have him watched, follow what he does.</summary>
public sealed class UIBplayer_ActionButtons_Other : BplayerActions
{
    private const int YoungestRecruit = 17, OldestRecruit = 22;

    [GetDependency] private readonly Manager_Employees manager_Employees = null!;
    [GetDependency] private readonly Manager_News manager_News = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    public required UIPart_Hire Hire { get; init; }

    /// <summary>The way to a college.</summary>
    public required Button Button_Recruit { get; init; }

    public required Button Button_Scout { get; init; }

    public required Button Button_Follow { get; init; }

    private bool IsCollege => DAO_TEAM.IsNCAATeam(myTeam.id);

    /// <summary>Clubs with an academy win juniors over step by step.</summary>
    private bool IsTalent => bplayer.Data.junior && !IsCollege && !DAO_TEAM.IsNBATeam(myTeam.id);

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Recruit.Clicked += OnButton_Recruit;
        Button_Scout.Clicked += OnButton_Scout;
        Button_Follow.Clicked += () =>
        {
            if (DAO_Social_follower.IsFollowingPlayer(bplayer))
                manager_News.UnFollowPlayer(bplayer);
            else
                manager_News.FollowPlayer(bplayer);
            Refresh();
        };
    }

    protected override void Refresh()
    {
        Hire.Object.Active = UIPart_Hire.IsOffered(bplayer, myTeam);
        Hire.FillData(bplayer);
        Button_Recruit.Object.Active = IsCollege && (bplayer.Data.id_team == 0 || bplayer.Data.junior);
        string? obstacle = WhyNotRecruit();
        Allow(Button_Recruit, obstacle is null, LocaleManager.getLiteral(obstacle) ?? "");
        bool isWatched = DAO_Employee_general_manager_portfolio_player.IsPlayerInPortfolio(bplayer), isOpen = !bplayer.Data.junior && bplayer.State is { transferable: false, loanable: false } && DAO_Bplayer.CanUserSeeBplayerData(bplayer);
        Allow(Button_Scout, !isWatched && !isOpen, LocaleManager.getLiteral(isWatched ? "_ui_bplayer_is_watched" : "_ui_bplayer_is_known"));
        bool isFollowed = DAO_Social_follower.IsFollowingPlayer(bplayer);
        Button_Follow.Label!.Value = LocaleManager.getLiteral(isFollowed ? "_ui_lbl_following" : "_ui_lbl_follow");
        Button_Follow.Object.Get<Panel>()!.IsOn = isFollowed;
    }

    /// <summary>Juniors of clubs can be asked until the season is nearly over, school-leavers until the term begins.</summary>
    private string? WhyNotRecruit()
    {
        int season = DAO_Save_game.GetCurrentSeason(), age = DAO_Bplayer.GetBplayerAgeNumeric(bplayer);
        bool isJunior = bplayer.Data.junior;
        var end = isJunior ? new DateTime(season + 1, 6, 23) : new DateTime(season, 10, 1);
        return !Manager_Market.Between(DAO_Save_game.GetCurrentDate(), new DateTime(season, 7, 1), end, false) ? "_ui_bplayer_recruit_closed"
            : age < YoungestRecruit || age > (isJunior ? YoungestRecruit : OldestRecruit) ? "_ui_bplayer_recruit_age"
            : DAO_Team_ncaa_recruiting.HasPerformAction(bplayer.id, N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship) || DAO_Team_ncaa_recruiting.HasPerformAction(bplayer.id, N_NCAA_RECRUITING_ACTIONS.Success) ? "_ui_bplayer_recruit_done"
            : !manager_NCAA.PlayerWantsToNegotiate(bplayer.id) ? "_ui_bplayer_recruit_refuses"
            : null;
    }

    private void OnButton_Recruit()
    {
        var last = DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(bplayer.id);
        var action = last is null ? null : DAO_NCAA_RECRUITING_ACTIONS.GetRecruitingActionData((N_NCAA_RECRUITING_ACTIONS)last.n_ncaa_recruiting_actions);
        Recruit(N_EMPLOYEE_TYPE.NCAA_Assistant, last?.date_last_action, action?.time_days ?? 0, modulePopups.ShowPopup_NCAA_RecruitingNegotiation);
    }

    private void OnButton_Scout()
    {
        if (IsTalent)
        {
            var last = DAO_Team_junior_recruiting.GetBplayerRecruitingNegotiation(bplayer.id);
            var action = last is null ? null : DAO_JUNIOR_RECRUITING_ACTIONS.GetRecruitingActionData((N_JUNIOR_RECRUIT_ACTIONS)last.n_junior_recruit_actions);
            Recruit(N_EMPLOYEE_TYPE.Scouting, last?.date_last_action, action?.time_days ?? 0, modulePopups.ShowPopup_Junior_RecruitingNegotiation);
            return;
        }
        modulePopups.ShowPopup_Alert(manager_Employees.AddPlayerToPortfolio(bplayer).text);
        Refresh();
    }

    /// <summary>Somebody has to do it, and each step takes its days.</summary>
    private void Recruit(N_EMPLOYEE_TYPE recruiter, DateTime? lastStep, int daysOfStep, Action<CBplayer> open)
    {
        int daysLeft = lastStep is { } date ? (int)Math.Ceiling((date.AddDays(daysOfStep) - DAO_Save_game.GetCurrentDate()).TotalDays) : 0;
        if (DAO_Employee.GetEmployeesFromTeamByType(myTeam.id, recruiter).Length == 0)
            Alert("_ui_bplayer_injury_no_team_ncaa_asistant_alert");
        else if (daysLeft > 0)
            Alert("_ui_negotiation_popup_alert_performing_action", ("days", $"{daysLeft}"));
        else
            open(bplayer);
    }
}
