namespace Benchside.Logic;

/// <content>How a player leaves a club without another one taking him.</content>
public sealed partial class Manager_Market
{
    private const int ExaminedPlayers = 30, KeptAtPosition = 2, GrownAge = 28, FriendlyTrust = 60;
    private const float PromiseOfYear = 0.66f;

    /// <summary>Sends a player away. The user's club pays him off; without the money he stays. A borrowed player goes home.</summary>
    public void Bplayer_FireFromTeam(CBplayer bplayer)
    {
        if (DAO_Bplayer_loan.GetBplayer_loanByBplayer(bplayer.id) is { } loan && DAO_TEAM.GetTeam(loan.id_team_origin) is not null)
        {
            Loans_ReturnToOrigin(loan, true);
            return;
        }
        long id_team = bplayer.Data?.id_team ?? 0;
        if (DAO_TEAM.IsMyTeam(id_team))
        {
            if (!manager_Finances.AddExpenseCancellationContractPlayer(DAO_Bplayer_contract.GetCancellationFee(bplayer)))
                return;
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerFired, N_HAPPEN_CHANGETYPE.Low, bplayer.id);
        }
        Bplayer_RemoveFromTeam(bplayer);
        GenerateInitialSignRegistry(bplayer, id_team);
    }

    /// <summary>His contract has run out.</summary>
    /// <param name="saysGoodbye">False for who does it in other words.</param>
    public void Bplayer_LeaveFromTeam_EndContract(CBplayer bplayer, bool saysGoodbye = true)
    {
        long id_team = bplayer.Data.id_team;
        if (saysGoodbye && DAO_TEAM.IsMyTeam(id_team) && !DAO_Bplayer_loan.IsBplayerLoaned(bplayer.id))
        {
            if (DAO_TEAM.IsNCAATeam(id_team))
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NCAA_PlayerEndContract, id_bplayer: bplayer.id);
            else
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerEndContract,
                    bplayer.State.trust_coach >= FriendlyTrust ? N_HAPPEN_CHANGETYPE.Good : N_HAPPEN_CHANGETYPE.Low, bplayer.id);
        }
        Bplayer_RemoveFromTeam(bplayer);
        GenerateInitialSignRegistry(bplayer, id_team);
    }

    /// <summary>His club went down, and his contract lets him choose.</summary>
    public void Bplayer_Resolve_LeaveFromTeam_RelegationFreedomClause(CBplayer bplayer, bool wantsToLeave)
    {
        long id_team = bplayer.Data.id_team;
        if (wantsToLeave)
            Bplayer_RemoveFromTeam(bplayer);
        if (DAO_TEAM.IsMyTeam(id_team))
            manager_Happens.TriggerHappen(wantsToLeave ? N_HAPPEN_EVENT.MyTeam_BplayerTeamRelegation_Leave : N_HAPPEN_EVENT.MyTeam_BplayerTeamRelegation_Stay,
                id_bplayer: bplayer.id);
        if (wantsToLeave)
            GenerateInitialSignRegistry(bplayer, id_team);
    }

    /// <summary>Makes him a free agent: nothing that bound him to his club remains.</summary>
    public void Bplayer_RemoveFromTeam(CBplayer bplayer)
    {
        if (bplayer.Data is not { } data)
            return;
        long id_team = data.id_team;
        data.UpdateId_team(0);
        data.UpdateDorsal(-1);
        if (DAO_TEAM.IsMyTeam(id_team))
        {
            if (DB.Bplayer_contract.WithId_bplayer(bplayer.id).First is { } contract)
                manager_Finances.UpdateBudgetSalaries(contract.salary, 0);
            manager_Training.DeleteIndividualTraining(bplayer.id);
            manager_Coach.Lineup_RemoveBplayer(id_team, bplayer);
            Manager_Mails.SettleComplaints(bplayer);
        }
        Manager_Bplayer.ResetMorale(bplayer);
        EndPromotion(data);
        EndContract(bplayer);
    }

    /// <summary>
    /// Brings a squad down to the size that is allowed: the weakest go, but no position is left to fewer than two. Those
    /// whom the next match's quota needs go last; a junior who only helps out is never sent away, he returns to his team.
    /// </summary>
    public void AutomaticRemovePlayersFromTeam(CTEAM team)
    {
        var squad = DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, false, false);
        var values = squad.ToDictionary(rated => rated.bPlayer, rated => rated.average + Promise(rated.bPlayer));
        var atPosition = squad.CountBy(rated => rated.bPlayer.Position).ToDictionary();
        int size = squad.Length, most = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers);
        var competition = DAO_COMPETITION.GetNextMatchCompetition(team.id);
        bool IsHomeGrown(CBplayer player) => DAO_Bplayer.IsNationalPlace(player, team, competition);
        bool needsHomeGrown = squad.Count(rated => IsHomeGrown(rated.bPlayer)) <= DAO_COMPETITION.GetCompetition_MinNationalBplayers(competition);
        foreach (var player in squad.Select(rated => rated.bPlayer).OrderBy(player => player.Data.temporal_ascension)
            .ThenBy(player => needsHomeGrown && IsHomeGrown(player))
            .ThenBy(DAO_Bplayer_data_nba.IsRookie).ThenBy(player => values[player]).Take(ExaminedPlayers))
        {
            if (size <= most)
                break;
            if (atPosition[player.Position] <= KeptAtPosition)
                continue;
            if (player.Data.temporal_ascension)
                manager_Juniors.DescendTemporal_Junior(player);
            else
                Bplayer_FireFromTeam(player);
            // Who could not be paid off is still there.
            if (player.Data.id_team == team.id && !player.Data.junior)
                continue;
            atPosition[player.Position]--;
            size--;
        }
    }

    /// <summary>What a young player may still become.</summary>
    private static float Promise(CBplayer bplayer) => Math.Max(0, GrownAge - DAO_Bplayer.GetBplayerAgeNumeric(bplayer)) * PromiseOfYear;

    private static void EndContract(CBplayer bplayer)
    {
        long id = bplayer.id;
        if (DAO_Bplayer_contract_nba.GetContract_Nba_From_Bplayer(id) is { } nba)
            DAO_Delete.Bplayer_contract_nba(nba);
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(id) is { } extras)
            DAO_Delete.Bplayer_contract_extras(extras);
        if (DB.Bplayer_contract.WithId_bplayer(id).First is { } contract)
            DAO_Delete.Bplayer_contract(contract);
        bplayer.SetContract(null);
        if (DAO_Bplayer_loan.GetBplayer_loanByBplayer(id) is { } loan)
            DAO_Delete.Bplayer_loan(loan);
        foreach (var offer in DAO_Market_offer.GetOldMarketOffers_FromBplayer(id).ToArray())
            DAO_Delete.Market_offer(offer);
    }
}
