namespace Benchside.Logic;

/// <content>How a player leaves a club without another one taking him.</content>
public sealed partial class Manager_Market
{
    private const int ExaminedPlayers = 30, KeptAtPosition = 2, GrownAge = 28;
    private const float PromiseOfYear = 0.66f;

    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Manager_Training? manager_Training = null;

    /// <summary>Sends a player away. Whoever has a contract with the player's own club is told.</summary>
    public void Bplayer_FireFromTeam(CBplayer bplayer)
    {
        long id_team = bplayer.Data?.id_team ?? 0;
        if (DAO_TEAM.GetMyTeam()?.id == id_team)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerFired, N_HAPPEN_CHANGETYPE.Low, bplayer.id);
        Bplayer_RemoveFromTeam(bplayer);
    }

    /// <summary>Makes him a free agent: nothing that bound him to his club remains.</summary>
    public void Bplayer_RemoveFromTeam(CBplayer bplayer)
    {
        if (bplayer.Data is not { } data)
            return;
        long id_team = data.id_team;
        data.UpdateId_team(0);
        data.UpdateDorsal(-1);
        if (data.temporal_ascension)
        {
            data.UpdateJunior(true);
            data.UpdateTemporal_ascension(false);
        }
        if (DAO_TEAM.GetMyTeam()?.id == id_team)
        {
            manager_Training?.DeleteIndividualTraining(bplayer.id);
            manager_Coach.Lineup_RemoveBplayer(id_team, bplayer);
        }
        ResetState(bplayer);
        EndContract(bplayer.id);
    }

    /// <summary>Brings a squad down to the size that is allowed: the weakest go, but no position is left to fewer than two.</summary>
    public void AutomaticRemovePlayersFromTeam(CTEAM team)
    {
        var squad = DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, false, false);
        var atPosition = squad.CountBy(rated => rated.bPlayer.Position).ToDictionary();
        int size = squad.Length, most = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers);
        foreach (var (player, _) in squad.Select(rated => (rated.bPlayer, Value: rated.average + Promise(rated.bPlayer))).OrderBy(player => player.Value).Take(ExaminedPlayers))
        {
            if (size <= most)
                break;
            if (atPosition[player.Position] <= KeptAtPosition)
                continue;
            Bplayer_FireFromTeam(player);
            atPosition[player.Position]--;
            size--;
        }
    }

    /// <summary>What a young player may still become.</summary>
    private static float Promise(CBplayer bplayer) => Math.Max(0, GrownAge - DAO_Bplayer.GetBplayerAgeNumeric(bplayer)) * PromiseOfYear;

    private static void ResetState(CBplayer bplayer)
    {
        if (bplayer.State is { } state)
        {
            float morale = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Initial);
            state.UpdateConflictive(false);
            state.UpdateIs_mood_requested(false);
            state.UpdateIs_trust_coach_requested(false);
            state.UpdateIs_trust_teammates_requested(false);
            state.UpdateLoanable(false);
            state.UpdateTransferable(false);
            state.UpdateMood(morale);
            state.UpdateTrust_coach(morale);
            state.UpdateTrust_teammates(morale);
            state.UpdateOpen_to_transfer(morale);
        }
        if (DAO_Bplayer_state_notifications.GetBplayer_state_notificationsByBplayer(bplayer.id) is { } notifications)
        {
            notifications.UpdateCan_send_notification_mood(true);
            notifications.UpdateCan_send_notification_trust_coach(true);
            notifications.UpdateCan_send_notification_trust_teammates(true);
        }
    }

    private static void EndContract(long id_bplayer)
    {
        if (DAO_Bplayer_contract_nba.GetContract_Nba_From_Bplayer(id_bplayer) is { } nba)
            DAO_Delete.Bplayer_contract_nba(nba);
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(id_bplayer) is { } extras)
            DAO_Delete.Bplayer_contract_extras(extras);
        if (DB.Bplayer_contract.WithId_bplayer(id_bplayer).First is { } contract)
            DAO_Delete.Bplayer_contract(contract);
        if (DAO_Bplayer_loan.GetBplayer_loanByBplayer(id_bplayer) is { } loan)
            DAO_Delete.Bplayer_loan(loan);
        foreach (var offer in DAO_Market_offer.GetOldMarketOffers_FromBplayer(id_bplayer).ToArray())
            DAO_Delete.Market_offer(offer);
    }
}
