using System.Collections;

namespace Benchside.Logic;

/// <content>The end of a career, and the fresh start that each season and each new manager gives.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>Keeps who he was, for the clubs that remember him, and takes him out of the game.</summary>
    public void RetireBplayer_ByAge(CBplayer old_bplayer)
    {
        var retired = new CRetired_bplayer
        {
            name = DAO_Bplayer.GetPlayerName(old_bplayer),
            surname = DAO_Bplayer.GetPlayerSurName(old_bplayer),
            nickname = DAO_Bplayer.GetPlayerNickName(old_bplayer),
            average = DAO_Bplayer.GetBplayerAverageWithoutCurrentState(old_bplayer),
            id_country = old_bplayer.id_country,
            n_bplayer_position = old_bplayer.n_bplayer_position,
            photo = old_bplayer.photo,
            n_bplayer_skin_color = old_bplayer.n_bplayer_skin_color,
            n_bplayer_hair_type = old_bplayer.n_bplayer_hair_type,
            n_bplayer_hair_color = old_bplayer.n_bplayer_hair_color,
            n_bplayer_beard_type = old_bplayer.n_bplayer_beard_type,
            id_bplayer_original = old_bplayer.id,
        };
        DAO_Insert.Retired_bplayer(retired);
        foreach (var points in DAO_Retired_jersey_number_points.GetPointsFromBplayer(old_bplayer.id))
            RetireNumber_GenerateRetireRegister(points.id_team, old_bplayer.id);
        foreach (var shirt in DAO_Retired_jersey_number.GetRetired_FromBplayerOriginal(old_bplayer.id))
            shirt.UpdateId_retired_bplayer(retired.id);

        string name = DAO_Bplayer.GetPlayerFullName(old_bplayer);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_Retired, extraData1: name);
        if (DAO_Bplayer.IsMyBplayer(old_bplayer))
            SayFarewell(old_bplayer, name);
        Bplayer_Delete(old_bplayer);
    }

    /// <summary>Who has done much for the user's club gets more than a line.</summary>
    private void SayFarewell(CBplayer player, string name)
    {
        long club = player.Data.id_team;
        bool isGreat = DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(club, player.id) is { } points
            && DAO_Retired_jersey_number_points.GetPoints_Total(points) >= Balance(N_BALANCE_KEY.RetiredBplayer_MinRetirePoints);
        if (isGreat)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerRetired_HighPoints, extraData1: name,
                extraData2: DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(club, player.id)?.dorsal_retired.ToString() ?? "-");
        else
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerRetired, extraData1: name);
    }

    /// <summary>Takes a player and all that is his out of the game. Who was drafted this season stays.</summary>
    public void Bplayer_Delete(CBplayer old_bplayer)
    {
        long id = old_bplayer.id;
        if (old_bplayer.Data_NBA is { } nba)
        {
            if (nba.draft_year == DAO_Save_game.GetCurrentSeason())
                return;
            DAO_Delete.Bplayer_data_nba(nba);
        }
        if (old_bplayer.Data is not null)
            DAO_Team_lineup_position.GetLineupFromBplayer(old_bplayer)?.UpdateId_bplayer(0);
        DAO_Delete.Training_record([.. DAO_Training_record.GetTraining_RecordsByBplayer(id)]);
        manager_Training.DeleteIndividualTraining(id);
        DAO_Delete.Stats_historic_bplayer(DAO_Stats_historic_bplayer.GetHistoric_ByBplayer_All(id));
        DAO_Delete.Bplayer_contract_nba(DAO_Bplayer_contract_nba.GetContract_Nba_From_Bplayer(id));
        DAO_Delete.Employee_general_manager_portfolio_player(DAO_Employee_general_manager_portfolio_player.GetPlayerPortfolio(old_bplayer));
        manager_News.UnFollowPlayer(old_bplayer);
        // Asking the player for his contract would write a new one.
        DAO_Delete.Bplayer_contract(DB.Bplayer_contract.WithId_bplayer(id).First);
        DAO_Delete.Bplayer_contract_extras(DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(id));
        DAO_Delete.Bplayer_injury_treatment(DAO_Bplayer_injury_treatment.GetBplayerInTreatment(id));
        DAO_Delete.Bplayer_state_notifications(DAO_Bplayer_state_notifications.GetBplayer_state_notificationsByBplayer(id));
        DAO_Delete.Bplayer_loan(DAO_Bplayer_loan.GetBplayer_loanByBplayer(id));
        DAO_Delete.Bplayer_rights(DAO_Bplayer_rights.GetRightsFromBplayer(id));
        DAO_Delete.Scouting_bplayer_record(DAO_Scouting_bplayer_record.GetScoutingRecordFromBplayerId(id));
        DAO_Delete.Bplayer_data_ncaa(old_bplayer.Data_NCAA);
        DAO_Delete.Bplayer_state(old_bplayer.State);
        DAO_Delete.Bplayer_data(old_bplayer.Data);
        DAO_Delete.Bplayer(old_bplayer);
    }

    /// <summary>Tells the user whom he will lose in a month, when he renews contracts himself.</summary>
    public IEnumerator Retirebplayer_WarningContractEnding_NextMonth()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || DAO_TEAM.IsNCAATeam(team.id) || !DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Renew_Manual))
            yield break;
        var lastDate = DAO_Save_game.GetLastSeasonDate().AddDays(31);
        foreach (var player in SeniorsOf(team.id))
            if (player.Contract is { } contract && contract.end_date.Date <= lastDate && !DAO_Bplayer_loan.IsBplayerLoaned(player.id))
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerEndContract_NextMonth, id_bplayer: player.id);
    }

    /// <summary>A new season forgives: quarrels and wishes end, and unhappy players begin it with new hope.</summary>
    public void ResetPlayersState()
    {
        float initial = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Initial), hope = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Reset_Value_Add);
        foreach (var state in DAO_Bplayer_state.Fill())
        {
            Forgive(state);
            foreach (var morale in Morale.All)
                if (morale.Get(state) is var value && value < initial)
                    Update(morale, state, Math.Min(value + hope, initial));
        }
    }

    /// <summary>A new manager finds a squad without a past.</summary>
    public void HardResetPlayersOnChangeTeam()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam_JuniorAndSenior(team.id))
        {
            ResetMorale(player);
            player.State.UpdatePhysical_state(99);
            if (!player.Data.temporal_ascension)
                continue;
            player.Data.UpdateJunior(true);
            player.Data.UpdateTemporal_ascension(false);
        }
    }

    private static void Forgive(CBplayer_state state)
    {
        state.UpdateConflictive(false);
        var notices = DAO_Bplayer_state_notifications.GetBplayer_state_notificationsByBplayer(state.id_bplayer);
        foreach (var morale in Morale.All)
        {
            morale.SetMeetingRequested(state, false);
            morale.SetRequested(state, false);
            if (notices is not null)
                morale.SetCanNotify(notices, true);
        }
    }
}
