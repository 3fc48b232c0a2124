namespace Benchside.Logic;

/// <content>An offer that all have accepted becomes a move.</content>
public sealed partial class Manager_Market
{
    /// <summary>A college player joins a professional club.</summary>
    /// <returns>False when one of the clubs can't do it; the offer is gone either way.</returns>
    public bool Transfer_NCAAFinishAcceptedOffer(CMarket_offer transfer)
    {
        if (DAO_Bplayer.GetBplayer(transfer.id_bplayer) is not { } player || DAO_TEAM.GetTeam(transfer.id_team_request) is not { } club)
        {
            ULog.Log(ULogFilter.Market, "Transfer_NCAAFinishAcceptedOffer FAIL => Bplayer does not exist");
            return false;
        }
        var college = DAO_TEAM.GetTeam(transfer.id_team_origin);
        bool isPossible = DAO_TEAM.CanTeamAddNewBplayer(club.id, false).allowed && (college is null || CanSpare(college, player));
        if (!isPossible)
        {
            DAO_Delete.Market_offer(transfer);
            return false;
        }
        Bplayer_SetNewTeam(player, club);
        var contract = player.Contract!;
        // No pay was agreed: he gets what such a player gets there.
        long salary = transfer.salary > 0 ? transfer.salary : DAO_Bplayer_contract.GenerateSalaryContract(player, club.id);
        contract.UpdateN_bplayer_role(transfer.n_bplayer_role);
        contract.UpdateSalary(salary);
        contract.UpdateClause(transfer.clause > 0 ? transfer.clause : DAO_Bplayer_contract.GenerateClauseContract(player, salary));
        contract.UpdateScholarship(false);
        contract.UpdateInit_date(DAO_Save_game.GetCurrentDate());
        contract.UpdateEnd_date(DAO_Bplayer_contract.GenerateEndDateContract(transfer.years, club.id));
        GenerateNewBplayerTransferRegistry(transfer);
        DAO_Delete.Market_offer(transfer);
        CheckDuplicatedRoles((N_BPLAYER_ROLE)transfer.n_bplayer_role, player, club, false);
        CheckDuplicatedPositions(player.Position, player, club, false);
        RebuildLineup(college);
        RebuildLineup(club);
        manager_Training?.DeleteIndividualTraining(player.id);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_Transfer, id_bplayer: player.id, id_other_team: club.id);
        return true;
    }

    /// <summary>A club keeps enough players, and another one at his position.</summary>
    private static bool CanSpare(CTEAM owner, CBplayer player) =>
        DAO_TEAM.GetTeamNumPlayers(owner.id, false) > (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MinMeetPlayers) + 1
        && DAO_Bplayer.GetPlayersFromTeamByPosition(owner.id, player.Position, false).Count >= 2;

    private void RebuildLineup(CTEAM? team)
    {
        if (team is not null && DB.Team_lineup_position.WithId_team(team.id).Count > 4)
            manager_Coach.Lineup_AutomaticTotal(team.id, null);
    }
}
