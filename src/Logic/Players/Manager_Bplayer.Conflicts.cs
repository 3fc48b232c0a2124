using System.Collections;
using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

/// <content>Trouble in the dressing room, and players who may leave.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>About once a month the least trusting player of the user's squad may start a conflict.</summary>
    public IEnumerator CheckMyPlayersConflicts()
    {
        if (Random.Next(30) != 0 || DAO_TEAM.GetMyTeam() is not { } team
            || DAO_Save_game.GetCurrentDate() < DAO_Save_game.GetFirstSeasonMatchLeagueDate() || DAO_Match.GetNextMatchWithOffset(team.id, 0) is null)
            yield break;
        var squad = SeniorsOf(team.id).Where(player => !player.Data.temporal_ascension).ToList();
        if (FindTroubleMaker(squad) is not { } player || ChanceOfConflict(player.State.trust_teammates) <= Random.Next(100))
            yield break;
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Player_Conflict, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: player.id);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_Conflict, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: player.id, id_other_team: team.id);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.PressConference_conflict, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: player.id,
            extraData2: nameof(N_PRESS_CONFERENCE_TYPE.Conflict));
        StartConflict(player, squad);
    }

    public IEnumerator CheckOtherPlayersConflicts()
    {
        if (Random.Next(15) != 0 || PickOtherClub() is not { } club)
            yield break;
        var squad = SeniorsOf(club.id);
        if (FindTroubleMaker(squad) is not { } player)
            yield break;
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_Conflict, id_bplayer: player.id, id_other_team: club.id);
        StartConflict(player, squad);
    }

    /// <summary>Who trusts the others least; of several the one with the shortest temper.</summary>
    private static CBplayer? FindTroubleMaker(IEnumerable<CBplayer> squad) => squad.Where(player => !player.State.conflictive)
        .OrderBy(player => player.State.trust_teammates).ThenByDescending(player => player.Data.temper).FirstOrDefault();

    /// <summary>In per cent.</summary>
    private static float ChanceOfConflict(float trust) => DAO_BALANCE.GetValue(
        trust < DAO_BALANCE.GetValue(Bplayer_Conflict_Threshold_Low) ? Bplayer_Conflict_MyTeam_Percentage_Low
        : trust < DAO_BALANCE.GetValue(Bplayer_Conflict_Threshold_Med) ? Bplayer_Conflict_MyTeam_Percentage_Med
        : trust < DAO_BALANCE.GetValue(Bplayer_Conflict_Threshold_High) ? Bplayer_Conflict_MyTeam_Percentage_High
        : Bplayer_Conflict_MyTeam_Percentage_Very_High);

    private void StartConflict(CBplayer troubleMaker, IEnumerable<CBplayer> squad)
    {
        troubleMaker.State.UpdateConflictive(true);
        float penalty = DAO_BALANCE.GetValue(Bplayer_Conflict_Trust_Teammates_Penalty);
        foreach (var player in squad)
            UpdatePlayerTrustTeammates(player.State, player == troubleMaker ? 0 : player.State.trust_teammates + penalty);
    }

    /// <summary>Puts a player on the transfer list, which neither juniors nor the players of the NBA and of colleges have.</summary>
    public void SetPlayerTransferable(CBplayer? player)
    {
        if (player is null || !CanBeListed(player))
            return;
        player.State.UpdateTransferable(true);
        foreach (var row in DB.Employee_general_manager_portfolio_player.WithId_bplayer(player.id))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NewScoutingTransferAvailable, id_bplayer: row.id_bplayer);
    }

    /// <summary>The same for the loan list.</summary>
    public void SetPlayerLoanable(CBplayer player)
    {
        if (CanBeListed(player))
            player.State.UpdateLoanable(true);
    }

    public void ClearPlayerTransferable(CBplayer player) => player.State.UpdateTransferable(false);

    public void ClearPlayerLoanable(CBplayer player) => player.State.UpdateLoanable(false);

    private static bool CanBeListed(CBplayer player) =>
        !player.Data.junior && !DAO_TEAM.IsNBATeam(player.Data.id_team) && !DAO_TEAM.IsNCAATeam(player.Data.id_team);

    /// <summary>Month by month the user's players grow more willing to move.</summary>
    public IEnumerator CheckMyPlayersOpenToTransfer()
    {
        foreach (var player in MySeniors)
        {
            float old = player.State.open_to_transfer;
            player.State.UpdateOpen_to_transfer(Math.Min(old + 10, 100));
            if (old is < 60 and > 50)
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_OpenToTransfer_Treshold, N_HAPPEN_CHANGETYPE.Good, id_bplayer: player.id);
        }
        yield break;
    }

    /// <summary>Nothing keeps him any more.</summary>
    public void CleanPlayerStayInTeam(CBplayer player) => player.State.UpdateOpen_to_transfer(100);

    public void SetPlayer_NotOpenToTransfer(CBplayer player) => player.State.UpdateOpen_to_transfer(5);

    /// <summary>When he talks about a contract again.</summary>
    /// <param name="maxDays">Never reached.</param>
    public void UpdateNextNegotiation(CBplayer bPlayer, int minDays, int maxDays) =>
        bPlayer.Contract?.UpdateNext_negotiation(DAO_Save_game.GetCurrentDate().AddDays(Randoms.For("Negotiations").Next(minDays, maxDays)));

    public void UpdateLastNegotiation(CBplayer bPlayer) => bPlayer.Contract?.UpdateLast_negotiation(DAO_Save_game.GetCurrentDate());
}
