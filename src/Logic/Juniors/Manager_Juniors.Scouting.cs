namespace Benchside.Logic;

/// <content>The trips on which the user's scouts find juniors of other countries, one after another.</content>
public sealed partial class Manager_Juniors
{
    private const int DaysOfWeek = 7, PointsOfStar = 20;

    /// <summary>Sends a scout to a country. Whoever is under way comes home, also when the club can't pay for the new trip.</summary>
    public void Scouting_SetNewTarget(long id_country, int weeks_duration, CEmployee scout)
    {
        if (DAO_COUNTRY.GetCOUNTRY(id_country) is not { } country || DAO_TEAM.GetMyTeam() is not { } team)
            return;
        // A college may have a trip for each of its assistants.
        (DAO_TEAM.IsNCAATeam(team.id) ? DAO_Scouting_target.GetActiveScoutingTargetByEmployee(scout.id)
            : DAO_Scouting_target.GetActiveScoutingTarget())?.UpdateActive(false);
        long cost = DAO_Scouting_target.GetScoutingTargetCost(country, weeks_duration);
        if (!manager_Finances.AddExpenseScoutingTravel(cost))
            return;
        var target = new CScouting_target
        {
            id_country = id_country,
            active = true,
            money_cost = cost,
            duration_weeks = weeks_duration,
            end_date = DAO_Save_game.GetCurrentDate().AddDays(weeks_duration * DaysOfWeek),
            id_employee = scout.id,
        };
        DAO_Insert.Scouting_target(target);
        Scouting_GenerateBplayersForTarget(target, DAO_Employee_scouting.GetScoutingFromEmployee(scout));
        EventManager.TriggerEvent(new GameEvent_ScoutingTarget_Update());
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_ScoutingJuniors_StartTrip, id_country: id_country);
    }

    /// <summary>Chooses whom the trip will find, and when.</summary>
    /// <param name="scouting">Null: the scout of the user's club.</param>
    public void Scouting_GenerateBplayersForTarget(CScouting_target target, CEmployee_scouting? scouting)
    {
        Scouting_CleanBplayersFromCurrentTarget();
        if (DAO_COUNTRY.GetCOUNTRY(target.id_country) is not { } country || DAO_TEAM.GetMyTeam() is not { } team)
            return;
        scouting ??= DAO_Employee_scouting.GetScoutingFromTeam(team.id);
        int count = DAO_Scouting_target.GetScoutingTargetNumBplayers(country, target.duration_weeks);
        // A short trip to a small country finds somebody every other time.
        if (count < 1 && Random.Next(100) < 51)
            return;
        count = Math.Max(1, count);
        var prospects = ProspectsOf(country, team);
        int talent = scouting?.Employee is { } scout ? DAO_Employee.GetScoutingMaxProjection(scout) * PointsOfStar : 0;
        while (prospects.Count < count)
            prospects.Add(manager_Bplayer.GenerateBplayer_ForcedProjection(0, Random.Next(1, 6), country.id, true, talent));
        Random.Shuffle(prospects);
        double step = target.duration_weeks * DaysOfWeek / (double)count;
        for (int i = 0; i < count; i++)
            DAO_Insert.Scouting_bplayer_record(new()
            {
                id_bplayer = prospects[i].id,
                discovery_date = DAO_Save_game.GetCurrentDate().AddDays((i + 1) * step),
                is_active_search = true,
                id_target = target.id,
            });
    }

    /// <summary>The juniors of the country's first league whom nobody has told the user about.</summary>
    private static List<CBplayer> ProspectsOf(CCOUNTRY country, CTEAM mine)
    {
        var juniors = DAO_COMPETITION.GetLeaguesFromCountry(country.id, false) is [var league, ..]
            ? DAO_Bplayer.GetAllPlayersFromCompetition(league.id, true)
            : DAO_Bplayer.GetBplayersFromCountry(country.id, true);
        var known = DAO_Scouting_bplayer_record.GetBplayersFromHistory().Select(record => record.id_bplayer).ToHashSet();
        return [.. juniors.Where(player => player.Data.id_team != mine.id && !known.Contains(player.id)).Distinct()];
    }

    public void Scouting_DayProcess()
    {
        var today = DAO_Save_game.GetCurrentDate();
        foreach (var record in DAO_Scouting_bplayer_record.GetBplayersFromActiveSearch_NotDiscovered())
            if (DAO_Bplayer.GetBplayer(record.id_bplayer) is null)
            {
                DAO_Delete.Scouting_bplayer_record(record);
            }
            else if (today > record.discovery_date)
            {
                record.UpdateIs_discovered(true);
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_ScoutingJuniors_NewJunior, id_bplayer: record.id_bplayer);
            }
        foreach (var trip in DAO_Scouting_target.GetAllActiveScoutingTarget().Where(trip => trip.end_date < today))
        {
            trip.UpdateActive(false);
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_ScoutingJuniors_EndTrip, id_country: trip.id_country,
                extraData1: LocaleManager.formatNumber(DAO_Scouting_bplayer_record.GetBplayersFromActiveSearch_All().Count));
        }
    }

    public void Scouting_CancelCurrentTarget() => Cancel(DAO_Scouting_target.GetActiveScoutingTarget());

    public void Scouting_CancelCurrentTarget(CEmployee scout) => Cancel(DAO_Scouting_target.GetActiveScoutingTargetByEmployee(scout.id));

    private static void Cancel(CScouting_target? trip)
    {
        trip?.UpdateActive(false);
        EventManager.TriggerEvent(new GameEvent_ScoutingTarget_Update());
    }

    /// <summary>Of trips that are over, whom the user heard of stays in the history, and the others are forgotten.</summary>
    public void Scouting_CleanBplayersFromCurrentTarget()
    {
        foreach (var record in DAO_Scouting_bplayer_record.GetBplayersFromActiveSearch_All())
            if (DAO_Scouting_target.GetScouting_target(record.id_target) is { active: true })
                continue;
            else if (record.is_discovered)
                record.UpdateIs_active_search(false);
            else
                DAO_Delete.Scouting_bplayer_record(record);
    }

    public void Scouting_RemoveBplayerFromSearch(CBplayer bplayer)
    {
        DAO_Delete.Scouting_bplayer_record(DAO_Scouting_bplayer_record.GetScoutingRecordFromBplayerId(bplayer.id));
        EventManager.TriggerEvent(new GameEvent_ScoutingTarget_Update());
    }

    /// <summary>All whom the scouts ever found and who are juniors still. The others are forgotten.</summary>
    public List<CScouting_bplayer_record> Scouting_GetCleanHistoricBplayerList()
    {
        var history = DAO_Scouting_bplayer_record.GetBplayersFromHistory();
        foreach (var record in history.FindAll(record => !IsJunior(record)))
        {
            DAO_Delete.Scouting_bplayer_record(record);
            history.Remove(record);
        }
        return history;
    }

    private static bool IsJunior(CScouting_bplayer_record record) => DAO_Bplayer.GetBplayer(record.id_bplayer)?.Data is { IsAnyJunior: true };
}
