namespace Benchside.Probe;

/// <summary>
/// A coach who recruits each summer by the means that a player has: the best school-leavers who might come, one step after
/// another, as far as points, days and assistants go.
/// </summary>
internal sealed class Recruiter
{
    private static Manager_NCAA Colleges => HeadlessGame.Get<Manager_NCAA>();

    private static CTEAM Mine => DAO_TEAM.GetMyTeam()!;

    private static int FreePlaces => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers) - DAO_TEAM.GetTeamNumPlayers(Mine.id, false);

    /// <summary>One day's work: he courts from July to the end of September, and then lines up his best men once a month.</summary>
    public void Work()
    {
        var today = DAO_Save_game.GetCurrentDate();
        if (!DAO_TEAM.IsNCAATeam(Mine.id))
            return;
        if (today.Month is < 7 or > 9)
        {
            if (today.Day == 2)
                HeadlessGame.Get<Manager_Coach>().Lineup_AutomaticTotal(Mine.id, DAO_COMPETITION.GetNCAA());
            return;
        }
        foreach (var player in Choose(FreePlaces))
            Court(player);
    }

    /// <summary>Whom he courts already, then the best who might come, first where the squad is thinnest.</summary>
    private static List<CBplayer> Choose(int count)
    {
        var school = DAO_Bplayer.GetNCAAFreeAgents().FindAll(player => Colleges.GetTypePlayerInterest(player) != N_NCAA_INTEREST_TYPES.VERY_LOW);
        var chosen = school.Where(player => DAO_Team_ncaa_recruiting.PlayerHasRecruitingNegotiation(player.id)).Take(count).ToList();
        var squad = DAO_Bplayer.GetPlayersFromTeam(Mine.id, false).Concat(chosen).Select(player => player.Position).ToList();
        while (chosen.Count < count && school.Except(chosen).ToList() is { Count: > 0 } others)
        {
            var next = others.GroupBy(player => player.Position)
                .MinBy(group => squad.Count(position => position == group.Key))!.MaxBy(player => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player))!;
            chosen.Add(next);
            squad.Add(next.Position);
        }
        return chosen;
    }

    private static void Court(CBplayer player)
    {
        if (!Colleges.PlayerWantsToNegotiate(player.id))
            return;
        if (!DAO_Team_ncaa_recruiting.PlayerHasRecruitingNegotiation(player.id))
            Colleges.CreateRecruitingNegotation(player.id);
        if (DAO_Team_ncaa_recruiting.GetDaysUntilReport(player.id) > 0)
            return;
        var next = ChooseStep(player);
        if (next == N_NCAA_RECRUITING_ACTIONS.None || !CanDo(next))
            return;
        if (next == Colleges.GetRecruitingChoices(player)[^1].Action)
            Ask(player, next);
        else
            Do(player, next);
    }

    /// <summary>The question as soon as he will say yes, and before that whatever brings him nearest; None when there is only to wait.</summary>
    private static N_NCAA_RECRUITING_ACTIONS ChooseStep(CBplayer player)
    {
        var choices = Colleges.GetRecruitingChoices(player);
        var open = choices.Where(choice => choice.IsOpen(action => Colleges.HasPerform(player, action))).Select(choice => choice.Action).ToList();
        if (open.Count == 0)
            return N_NCAA_RECRUITING_ACTIONS.None;
        float Points(N_NCAA_RECRUITING_ACTIONS action) => DataOf(action) is { } data ? Colleges.GetNegotiationPoints(player, data) : 0;
        var decision = choices[^1].Action;
        float needed = Colleges.GetRecruitingStage(player) switch { 0 => 50, 1 => 75, _ => 100 };
        return open.Contains(decision) && Colleges.GetNCAAPlayerInterestBasedInPerformedActions(player, 0) + Points(decision) >= needed ? decision
            : open.Where(action => action != decision && CanDo(action)).DefaultIfEmpty(N_NCAA_RECRUITING_ACTIONS.None).MaxBy(Points);
    }

    private static void Ask(CBplayer player, N_NCAA_RECRUITING_ACTIONS decision)
    {
        Do(player, decision);
        if (Colleges.DecideRecruiting(player, decision) && decision == N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship)
            Colleges.ConfirmPlayerRecruitingOffer(player, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(player.id)!);
    }

    private static void Do(CBplayer player, N_NCAA_RECRUITING_ACTIONS action) => Colleges.ConfirmCurrentNegotiation(player,
        DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(player.id)!, action, Colleges.GetRecruitingCost(player, action), FreeAssistant());

    private static bool CanDo(N_NCAA_RECRUITING_ACTIONS action) =>
        DataOf(action) is { } data && data.recruiting_points <= DAO_Team_ncaa_recruiting.GetMyTeamRemainingRecruitingPoints()
            && (!data.needs_assistant || FreeAssistant() is not null);

    private static CEmployee? FreeAssistant() => DAO_Employee.GetEmployeesFromTeamByType(Mine.id, N_EMPLOYEE_TYPE.NCAA_Assistant)
        .FirstOrDefault(assistant => DAO_Team_ncaa_recruiting.GetEmployeeActiveRecruitingNegotiations(assistant.id).Count == 0);

    private static CNCAA_RECRUITING_ACTIONS? DataOf(N_NCAA_RECRUITING_ACTIONS action) =>
        action == N_NCAA_RECRUITING_ACTIONS.None ? null : DAO_NCAA_RECRUITING_ACTIONS.GetRecruitingActionData(action);
}
