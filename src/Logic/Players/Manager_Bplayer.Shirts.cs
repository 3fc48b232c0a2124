namespace Benchside.Logic;

/// <content>Shirt numbers, and those that a club keeps for its great players.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>From these points on a computer club retires a number by itself.</summary>
    private const int PointsOfComputerClubs = 800;

    /// <summary>Gives the player a number that nobody of his squad wears; -1 takes his away. Seniors never get a retired one.</summary>
    public void JerseyNumber_Assign(CBplayer bplayer, short jerseyNumber)
    {
        if (DAO_Bplayer_data.GetBplayer_dataFromJerseyNumber(bplayer.Data.id_team, jerseyNumber, bplayer.Data.junior) is not null
            || (!bplayer.Data.junior && DAO_Retired_jersey_number.GetRetired_FromJerseyNumber(bplayer.Data.id_team, jerseyNumber) is not null))
            return;
        bplayer.Data.UpdateDorsal(jerseyNumber);
        EventManager.TriggerEvent(new GameEvent_JerseyNumber_Updated(jerseyNumber));
    }

    /// <summary>Takes the number from who wears it.</summary>
    public void JerseyNumber_Unlock(CTEAM team, short jerseyNumber)
    {
        TakeNumber(team.id, jerseyNumber);
        EventManager.TriggerEvent(new GameEvent_JerseyNumber_Updated(jerseyNumber));
    }

    private static void TakeNumber(long id_team, int number)
    {
        foreach (var data in DAO_Bplayer_data.GetBplayer_dataFromTeam(id_team, false))
            if (data.dorsal == number)
                data.UpdateDorsal(-1);
    }

    /// <summary>His favourite number, the one of his youth, or the first free one from 5 to 29. Without any of them he keeps his own.</summary>
    public void JerseyNumber_AssignAuto(CBplayer bplayer)
    {
        var data = bplayer.Data;
        var used = DAO_TEAM.GetTeam_UsedTeamNumbers(data.id_team, data.junior, !data.junior);
        // He stands in the squad already, with the number that he brings along.
        used.Remove(data.dorsal);
        foreach (int number in Enumerable.Range(5, 25).Prepend(bplayer.dorsal_junior).Prepend(bplayer.dorsal_favorite))
            // Most have no number of their youth.
            if (number >= 0 && !used.Contains(number))
            {
                data.UpdateDorsal((short)number);
                return;
            }
    }

    /// <summary>What the player has done for the club.</summary>
    public CRetired_jersey_number_points RetireNumber_GetOrCreateNewPointsRegistry(long id_team, long id_bplayer)
    {
        if (DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(id_team, id_bplayer) is { } known)
            return known;
        var points = new CRetired_jersey_number_points
        {
            id_team = id_team,
            id_bplayer = id_bplayer,
            last_dorsal = DAO_Bplayer.GetBplayer(id_bplayer)?.Data.dorsal ?? 0,
        };
        DAO_Insert.Retired_jersey_number_points(points);
        return points;
    }

    /// <summary>Everybody whose number the club might retire one day, its present players among them.</summary>
    public List<CRetired_jersey_number_points> RetireNumber_GetPointsFromTeam(long id_team)
    {
        var all = DAO_Retired_jersey_number_points.GetExistingPlayersFromTeam_NotRetired(id_team);
        var known = all.Select(points => points.id_bplayer).ToHashSet();
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam_JuniorAndSenior(id_team))
            if (known.Add(player.id))
                all.Add(RetireNumber_GetOrCreateNewPointsRegistry(id_team, player.id));
        return all;
    }

    /// <summary>Only for former players with great merits, while the club has numbers to give away.</summary>
    public bool RetireNumber_CanRetireBplayer(long id_team, long id_bplayer)
    {
        if (DAO_Bplayer.GetBplayer(id_bplayer)?.Data.id_team == id_team
            || DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(id_team, false).Count >= Balance(N_BALANCE_KEY.RetiredBplayer_MaxRetiredBplayers)
            || DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(id_team, id_bplayer) is { is_number_retired: true })
            return false;
        var points = RetireNumber_GetOrCreateNewPointsRegistry(id_team, id_bplayer);
        return DAO_Retired_jersey_number.GetRetired_FromJerseyNumber(id_team, points.last_dorsal) is null
            && DAO_Retired_jersey_number_points.GetPoints_Total(points) > Balance(N_BALANCE_KEY.RetiredBplayer_MinRetirePoints);
    }

    /// <summary>The user retires a number: nobody of his seniors wears it any more.</summary>
    /// <param name="showGUIEvent">Shows the ceremony.</param>
    /// <returns>False when it may not be.</returns>
    public bool RetireNumber_RetireBplayerNumber(long id_team, long id_bplayer, bool showGUIEvent)
    {
        if (!RetireNumber_CanRetireBplayer(id_team, id_bplayer))
            return false;
        var shirt = RetireNumber_GenerateRetireRegister(id_team, id_bplayer);
        var points = RetireNumber_GetOrCreateNewPointsRegistry(id_team, id_bplayer);
        shirt.UpdateDorsal_retired(points.last_dorsal);
        shirt.UpdateIs_number_retired(true);
        shirt.UpdateYears(DAO_Save_game.GetCurrentDate().Year.ToString());
        AddBplayerToTeamHistorical(DAO_Bplayer.GetBplayer(id_bplayer), DAO_Retired_bplayer.GetRetired_ByIdBplayerOriginal(id_bplayer), shirt);
        TakeNumber(id_team, points.last_dorsal);
        var (board, fans, players) = manager_Team.TeamRelations_ChangeRelation_RetireJersey(DAO_Retired_jersey_number_points.GetPoints_Total(points));
        if (showGUIEvent)
            ShowCeremony(true, shirt, board, fans, players);
        if (DAO_TEAM.IsMyTeam(id_team))
            Achievements.UnlockAchievement(Achievements.KEY_HALL_OF_FAME);
        return true;
    }

    /// <summary>The user gives a retired number back to his squad, and forgets what it stood for.</summary>
    /// <inheritdoc cref="RetireNumber_RetireBplayerNumber"/>
    public bool RetireNumber_DiscardRetiredBplayerNumber(CRetired_jersey_number retired, bool showGUIEvent)
    {
        if (!DAO_TEAM.IsMyTeam(retired.id_team))
            return false;
        var points = DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(retired.id_team, retired.id_bplayer);
        var (board, fans, players) = manager_Team.TeamRelations_ChangeRelation_UnRetireJersey(points is null ? 0
            : DAO_Retired_jersey_number_points.GetPoints_Total(points));
        DAO_Delete.Retired_jersey_number(retired);
        DAO_Delete.Retired_jersey_number_points(points);
        if (showGUIEvent)
            ShowCeremony(false, retired, board, fans, players);
        return true;
    }

    private void ShowCeremony(bool isNewRetirement, CRetired_jersey_number shirt, int board, int fans, int players)
    {
        module_Popups?.ShowPopup_RetiredJerseyCeremony(isNewRetirement, shirt, board, fans, players);
        EventManager.TriggerEvent(new GameEvent_JerseyNumber_Updated((short)shirt.dorsal_retired));
    }

    /// <summary>The shirt that a club may keep for a player; a computer club keeps that of a great one at once.</summary>
    public CRetired_jersey_number RetireNumber_GenerateRetireRegister(long id_team, long id_bplayer)
    {
        var player = DAO_Bplayer.GetBplayer(id_bplayer);
        var shirt = DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(id_team, id_bplayer);
        if (shirt is null)
            DAO_Insert.Retired_jersey_number(shirt = new() { id_team = id_team, id_bplayer = id_bplayer, dorsal_retired = player?.Data.dorsal ?? 0 });
        var retired = DAO_Retired_bplayer.GetRetired_ByIdBplayerOriginal(id_bplayer);
        if (player is null && shirt.id_retired_bplayer == 0 && retired is not null)
        {
            shirt.UpdateId_retired_bplayer(retired.id);
            AddBplayerToTeamHistorical(player, retired, shirt);
        }
        if (DAO_TEAM.IsMyTeam(id_team) || shirt.is_number_retired
            || DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(id_team, id_bplayer) is not { } points
            || DAO_Retired_jersey_number_points.GetPoints_Total(points) < PointsOfComputerClubs)
            return shirt;
        shirt.UpdateIs_number_retired(true);
        shirt.UpdateYears(DAO_Save_game.GetCurrentDate().Year.ToString());
        TakeNumber(id_team, shirt.dorsal_retired);
        if (retired is not null)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.FollowedPlayer_JerseyNumber, id_bplayer: id_bplayer, id_other_team: id_team,
                extraData1: DAO_Retired_bplayer.GetRetiredPlayerFullName(retired), extraData2: shirt.dorsal_retired.ToString());
        AddBplayerToTeamHistorical(player, retired, shirt);
        return shirt;
    }

    /// <summary>Once for each player, whatever brings him there first.</summary>
    private static void AddBplayerToTeamHistorical(CBplayer? bplayer, CRetired_bplayer? retiredBplayer, CRetired_jersey_number jersey)
    {
        (long id_bplayer, long id_retired) = retiredBplayer is null ? (bplayer?.id ?? 0, 0L) : (0L, retiredBplayer.id);
        if (DAO_Team_historical_bplayer.GetTeamHistorical(jersey.id_team).All(row => row.id_bplayer != id_bplayer || row.id_retired_bplayer != id_retired))
            DAO_Insert.Team_historical_bplayer(
                new() { id_team = jersey.id_team, id_bplayer = id_bplayer, id_retired_bplayer = id_retired, years = YearsAtClub(jersey) });
    }

    /// <summary>"2019-2027"; the year of the ceremony for who never ended a season there.</summary>
    private static string? YearsAtClub(CRetired_jersey_number jersey)
    {
        int last = DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(jersey.id_bplayer).Where(season => season.id_team == jersey.id_team)
            .Select(season => season.season.Year).DefaultIfEmpty().Max();
        int seasons = DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(jersey.id_team, jersey.id_bplayer)?.seasons ?? 0;
        return last > 0 && seasons > 0 ? $"{last - seasons}-{last}" : jersey.years;
    }
}
