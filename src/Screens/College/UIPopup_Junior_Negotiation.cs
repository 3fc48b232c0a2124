namespace Benchside.Screens;

/// <summary>The player's club courts a junior for its academy: five moves, and the question whether he joins.</summary>
public sealed class UIPopup_Junior_Negotiation : UIPopup_Recruiting
{
    private const int ScholarshipOfSeason = 30_000;

    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;

    private static CTEAM MyTeam => DAO_TEAM.GetMyTeam()!;

    protected override int PointsLeft => DAO_Team_junior_recruiting.GetMyTeamRemainingRecruitingPoints();

    protected override int FreePlaces => DAO_TEAM.GetFreePlaces(MyTeam.id, true);

    protected override bool IsListening => manager_Juniors.PlayerWantsToNegotiate(bplayer.id);

    private bool KnowsInterest => HasDone(N_JUNIOR_RECRUIT_ACTIONS.Videoconference) || HasDone(N_JUNIOR_RECRUIT_ACTIONS.Visit);

    private bool HasDone(N_JUNIOR_RECRUIT_ACTIONS action) => DAO_Team_junior_recruiting.HasPerformAction(bplayer.id, action);

    protected override void Begin()
    {
        if (DAO_Team_junior_recruiting.GetBplayerRecruitingNegotiation(bplayer.id) is null)
            manager_Juniors.CreateRecruitingNegotation(bplayer.id);
    }

    protected override float GetProgress(int removedActions) =>
        Math.Clamp(manager_Juniors.GetJuniorPlayerInterestBasedInPerformedActions(bplayer, removedActions) / 100, 0, 1);

    protected override IReadOnlyList<RecruitingMove> GetMoves() => [.. manager_Juniors.GetRecruitingChoices().Select(choice =>
    {
        var data = DAO_JUNIOR_RECRUITING_ACTIONS.GetRecruitingActionData(choice.Action);
        return new RecruitingMove(manager_Juniors.GetRecruitingActionName(choice.Action), IconOf(choice.Action), $"_ui_juniors_{choice.Action}_commentary",
            DiscoveryOf(choice.Action),
            data?.recruiting_points ?? 0, data?.time_days ?? 0, manager_Juniors.GetRecruitingCost(bplayer, choice.Action), HasDone(choice.Action),
            choice.IsOpen(HasDone), () => Confirm(choice.Action));
    })];

    protected override (string Home, string? Interest, N_NCAA_INTEREST_TYPES InterestType) GetKnown() =>
        (DAO_COUNTRY.GetCountryName(DAO_COUNTRY.GetCOUNTRY(bplayer.id_country)), KnowsInterest ? manager_Juniors.GetPlayerInterestText(bplayer) : null,
            manager_Juniors.GetTypePlayerInterest(bplayer));

    private string? DiscoveryOf(N_JUNIOR_RECRUIT_ACTIONS action) => action switch
    {
        N_JUNIOR_RECRUIT_ACTIONS.Highlights => "_ui_common_average",
        N_JUNIOR_RECRUIT_ACTIONS.Scholarship => "_ui_training_proyection",
        N_JUNIOR_RECRUIT_ACTIONS.Videoconference or N_JUNIOR_RECRUIT_ACTIONS.Visit when !KnowsInterest => "_ui_NCAA_interest",
        _ => null,
    };

    private static string IconOf(N_JUNIOR_RECRUIT_ACTIONS action) => action switch
    {
        N_JUNIOR_RECRUIT_ACTIONS.Research => "search",
        N_JUNIOR_RECRUIT_ACTIONS.Highlights => "play",
        N_JUNIOR_RECRUIT_ACTIONS.Videoconference => "squad",
        N_JUNIOR_RECRUIT_ACTIONS.Visit => "home",
        N_JUNIOR_RECRUIT_ACTIONS.Scholarship => "school",
        _ => "question",
    };

    private void Confirm(N_JUNIOR_RECRUIT_ACTIONS action)
    {
        var data = DAO_JUNIOR_RECRUITING_ACTIONS.GetRecruitingActionData(action);
        int cost = manager_Juniors.GetRecruitingCost(bplayer, action);
        string name = manager_Juniors.GetRecruitingActionName(action);
        var (asked, scout, negotiation) = (bplayer, DAO_Employee.GetEmployeeFromTeamByType(MyTeam.id, N_EMPLOYEE_TYPE.Scouting),
            DAO_Team_junior_recruiting.GetBplayerRecruitingNegotiation(bplayer.id)!);
        void Make() => manager_Juniors.UpdateRecruitingNegotiation(negotiation, action, cost, null);
        if (action == N_JUNIOR_RECRUIT_ACTIONS.Recruit)
        {
            AskForDecision(name, scout, Make, () => Decide(asked));
            return;
        }
        string price = action == N_JUNIOR_RECRUIT_ACTIONS.Scholarship && !DAO_Team_finances.IsSimple
            ? $"{LocaleManager.formatMoney(ScholarshipOfSeason)} {LocaleManager.getLiteral("_ui_negotiation_junior_per_season")}" : PriceOf(cost);
        AskForMove(name, scout, price, data?.time_days ?? 0, data?.recruiting_points ?? 0, Make);
    }

    private void Decide(CBplayer asked)
    {
        bool isWilling = manager_Juniors.DecideRecruiting(asked);
        ShowAnswer(asked, false);
        if (isWilling)
            Sign(asked);
        else
            Say("_ui_negotiation_junior_ask_for_sign_player_fail");
    }

    private void Sign(CBplayer signed) => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_negotiation_junior_ask_for_sign_player_ok",
        "bplayer_name", DAO_Bplayer.GetPlayerFullName(signed), "param1", LocaleManager.getLiteral("_ui_common_scholarship")), isSure =>
    {
        if (isSure)
        {
            manager_Juniors.ConfirmJuniorNegotitationOffer(signed, DAO_Team_junior_recruiting.GetBplayerRecruitingNegotiation(signed.id)!);
            manager_Juniors.UpdateJuniorsPerformedActions(signed);
        }
        else
        {
            // He can be asked again another day.
            manager_Juniors.RemoveRecruitingNegotation(signed.id);
        }
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    });
}
