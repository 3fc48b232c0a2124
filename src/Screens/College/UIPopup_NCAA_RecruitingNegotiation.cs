namespace Benchside.Screens;

/// <summary>The player's college courts a prospect, who first gives his number, then visits the campus, and then signs.</summary>
public sealed class UIPopup_NCAA_RecruitingNegotiation : UIPopup_Recruiting
{
    private static readonly N_NCAA_RECRUITING_ACTIONS[] ShowingInterest =
    [
        N_NCAA_RECRUITING_ACTIONS.Send_NonOfficial_Email,
        N_NCAA_RECRUITING_ACTIONS.Send_Flyer,
        N_NCAA_RECRUITING_ACTIONS.Videocall_Parents,
    ];

    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    private static CTEAM MyTeam => DAO_TEAM.GetMyTeam()!;

    protected override int PointsLeft => DAO_Team_ncaa_recruiting.GetMyTeamRemainingRecruitingPoints();

    protected override int FreePlaces => DAO_TEAM.GetFreePlaces(MyTeam.id, false);

    protected override bool IsListening => manager_NCAA.PlayerWantsToNegotiate(bplayer.id);

    private static CEmployee[] Assistants => DAO_Employee.GetEmployeesFromTeamByType(MyTeam.id, N_EMPLOYEE_TYPE.NCAA_Assistant);

    protected override void Begin()
    {
        if (!DAO_Team_ncaa_recruiting.PlayerHasRecruitingNegotiation(bplayer.id))
            manager_NCAA.CreateRecruitingNegotation(bplayer.id);
    }

    protected override float GetProgress(int removedActions) =>
        manager_NCAA.GetRecruitingStage(bplayer) + manager_NCAA.GetRecruitingProgress(bplayer, removedActions);

    protected override IReadOnlyList<RecruitingMove> GetMoves()
    {
        bool IsDone(N_NCAA_RECRUITING_ACTIONS action) => manager_NCAA.HasPerform(bplayer, action);
        bool hasFreeAssistant = Assistants.Any(UIPopup_SelectAssistantNCAA.IsFree);
        return [.. manager_NCAA.GetRecruitingChoices(bplayer).Select(choice =>
        {
            var data = DAO_NCAA_RECRUITING_ACTIONS.GetRecruitingActionData(choice.Action);
            return new RecruitingMove(manager_NCAA.GetRecruitingActionName(choice.Action), IconOf(choice.Action), $"_ui_NCAA_{choice.Action}_commentary",
                DiscoveryOf(choice.Action),
                data?.recruiting_points ?? 0, data?.time_days ?? 0, manager_NCAA.GetRecruitingCost(bplayer, choice.Action), IsDone(choice.Action),
                choice.IsOpen(IsDone), () => Confirm(choice.Action),
                data is { needs_assistant: true } && !hasFreeAssistant ? "_ui_recruiting_no_assistant" : null);
        })];
    }

    protected override (string Home, string? Interest, N_NCAA_INTEREST_TYPES InterestType) GetKnown() =>
        (UIFillData_Bplayer_Recruiting.Home(bplayer), KnowsInterest ? manager_NCAA.GetNCAAPlayerInterestText(bplayer) : null,
            manager_NCAA.GetTypePlayerInterest(bplayer));

    private bool KnowsInterest => ShowingInterest.Any(action => manager_NCAA.HasPerform(bplayer, action));

    private string? DiscoveryOf(N_NCAA_RECRUITING_ACTIONS action) => action switch
    {
        N_NCAA_RECRUITING_ACTIONS.Internet_Research => "_ui_negotiation_stat_discovery_residence",
        N_NCAA_RECRUITING_ACTIONS.View_Highlights when bplayer.Data.id_team > 0 => "_ui_common_average",
        N_NCAA_RECRUITING_ACTIONS.Look_School_Match => "_ui_training_proyection",
        _ => ShowingInterest.Contains(action) && !KnowsInterest ? "_ui_NCAA_interest" : null,
    };

    private static string IconOf(N_NCAA_RECRUITING_ACTIONS action) => action switch
    {
        N_NCAA_RECRUITING_ACTIONS.Internet_Research => "search",
        N_NCAA_RECRUITING_ACTIONS.View_Highlights => "play",
        N_NCAA_RECRUITING_ACTIONS.Follow_Social => "eye",
        N_NCAA_RECRUITING_ACTIONS.Talk_School_Coach => "whistle",
        N_NCAA_RECRUITING_ACTIONS.Look_School_Match or N_NCAA_RECRUITING_ACTIONS.Private_Training => "ball",
        N_NCAA_RECRUITING_ACTIONS.Send_NonOfficial_Email or N_NCAA_RECRUITING_ACTIONS.Videocall_Recruitment => "mail",
        N_NCAA_RECRUITING_ACTIONS.Send_Flyer => "shirt",
        N_NCAA_RECRUITING_ACTIONS.Videocall_Parents or N_NCAA_RECRUITING_ACTIONS.Hotel_Family => "squad",
        N_NCAA_RECRUITING_ACTIONS.Visit_family => "home",
        N_NCAA_RECRUITING_ACTIONS.City_Tour => "world",
        N_NCAA_RECRUITING_ACTIONS.Invite_Legend_Players => "trophy",
        N_NCAA_RECRUITING_ACTIONS.Private_Driver => "forward",
        _ => "question",
    };

    private void Confirm(N_NCAA_RECRUITING_ACTIONS action)
    {
        var data = DAO_NCAA_RECRUITING_ACTIONS.GetRecruitingActionData(action);
        int cost = manager_NCAA.GetRecruitingCost(bplayer, action);
        string name = manager_NCAA.GetRecruitingActionName(action);
        var (asked, negotiation) = (bplayer, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(bplayer.id)!);
        void Make(CEmployee? assistant) => manager_NCAA.ConfirmCurrentNegotiation(asked, negotiation, action, cost, assistant);
        if (action is N_NCAA_RECRUITING_ACTIONS.Ask_Number or N_NCAA_RECRUITING_ACTIONS.Invite_Campus or N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship)
        {
            AskForDecision(name, Assistants.FirstOrDefault(), () => Make(Assistants.FirstOrDefault()), () => Decide(asked, action));
            return;
        }
        void Ask(CEmployee? assistant) =>
            AskForMove(name, assistant, PriceOf(cost), data?.time_days ?? 0, data?.recruiting_points ?? 0, () => Make(assistant));
        if (data is not { needs_assistant: true })
            Ask(Assistants.FirstOrDefault());
        else if (Assistants.FirstOrDefault(UIPopup_SelectAssistantNCAA.IsFree) is { } free)
            module_Popups.ShowPopup_SelectAssistantNCAA(Ask, free, scouting: true, negotiations: true);
        else
            Say("_ui_NCAA_alert_no_assistants");
    }

    private void Decide(CBplayer asked, N_NCAA_RECRUITING_ACTIONS action)
    {
        string question = action switch
        {
            N_NCAA_RECRUITING_ACTIONS.Ask_Number => "contact",
            N_NCAA_RECRUITING_ACTIONS.Invite_Campus => "invitecampus",
            _ => "sign",
        };
        bool isWilling = manager_NCAA.DecideRecruiting(asked, action), signs = isWilling && action == N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship;
        ShowAnswer(asked, isWilling && !signs);
        if (signs)
            Sign(asked);
        else
            module_Popups.ShowPopup_Answer(
                LocaleManager.getLiteral($"_ui_negotiation_NCAA_ask_for_{question}_player_{(isWilling ? "ok" : "fail")}"), isWilling);
    }

    private void Sign(CBplayer signed) => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_negotiation_NCAA_ask_for_sign_player_ok",
        "bplayer_name", DAO_Bplayer.GetPlayerFullName(signed), "param1", LocaleManager.getLiteral("_ui_common_scholarship")), isSure =>
    {
        if (isSure)
            manager_NCAA.ConfirmPlayerRecruitingOffer(signed, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(signed.id)!);
        else
            // He can be asked again another day.
            manager_NCAA.RemoveRecruitingNegotation(signed.id);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    });
}
