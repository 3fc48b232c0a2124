using System.Collections;

namespace Benchside.Logic;

/// <content>A season makes juniors taller and better, until they are too old for it.</content>
public sealed partial class Manager_Juniors
{
    private const int JuniorsPerFrame = 500;

    /// <summary>Whether he will have reached the age limit by next January.</summary>
    internal static bool IsLastSeason(CBplayer player) =>
        DAO_Bplayer.GetBplayerAgeNumeric_OnDate(player, new(DAO_Save_game.GetCurrentDate().Year + 1, 1, 1))
            >= (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_MaxAge);

    public IEnumerator OnSeasonEnd()
    {
        ULog.Log(this, ULogFilter.Generation, "Manager_Juniors -> ONSEASON END");
        yield return null;
        long mine = DAO_TEAM.GetMyTeam()?.id ?? -1;
        var nextYear = DAO_Save_game.GetCurrentDate().AddDays(365);
        bool renewsMine = !DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Renew_Manual);
        int growth = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_Height_Increase),
            progression = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_SeasonEndProgressionIncrease);
        int count = 0;
        foreach (var data in DAO_Bplayer_data.GetBplayer_dataFromJunior())
        {
            if (DAO_Bplayer.GetBplayer(data.id_bplayer) is not { } player)
                continue;
            if (data.temporal_ascension)
                DescendTemporal_Junior(player);
            // Asking the player for his contract would write a new one.
            var contract = DB.Bplayer_contract.WithId_bplayer(player.id).First;
            bool isMine = data.id_team == mine;
            player.UpdateHeight(player.height + Random.Next(growth - 1, growth + 2));
            if (isMine && contract is { scholarship: true })
                manager_Finances.AddExpenseScholarship();
            if (!IsLastSeason(player))
            {
                UpdateProgression(data, progression);
                if (contract is not null && contract.end_date < nextYear && (renewsMine || !isMine))
                    manager_Market.Transfer_AutoReSign(player, contract, false);
            }
            else if (isMine)
            {
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Junior_MustAscend, id_bplayer: player.id);
            }
            else
            {
                GrowUp(player, data);
            }
            if (++count % JuniorsPerFrame == 0)
                yield return null;
        }
        DAO_Delete.Team_junior_recruiting_ALL_DATA();
        yield return null;
    }

    /// <summary>A good junior of another club joins its seniors, or finds himself without a club; the others stop playing.</summary>
    private void GrowUp(CBplayer player, CBplayer_data data)
    {
        var team = DAO_TEAM.GetTeam(data.id_team);
        int enough = team is null ? (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_SeasonEnd_MinAverageToSurvive)
            : DAO_TEAM.GetTeamReputation(team) * 83 / 100;
        if (DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player) < enough)
        {
            manager_Bplayer.Bplayer_Delete(player);
            return;
        }
        data.UpdateJunior(false);
        if (team is not null && DAO_TEAM.GetTeamNumPlayers(team.id, false) < (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers))
        {
            // A junior's contract may have ended, and anybody could pay its clause. His number may be one that the club has retired.
            manager_Market.Transfer_AutoReSign(player, null, false);
            manager_Bplayer.JerseyNumber_AssignAuto(player);
            return;
        }
        GrowBeard(player);
        manager_Market.Bplayer_LeaveFromTeam_EndContract(player);
    }

    /// <summary>The user had a month to make his grown-up juniors seniors. Now the others go.</summary>
    public IEnumerator OnOldJuniorsMustLeaveMyTeam()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            yield break;
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam_JuniorsAndTemporalAscended(team.id).Where(DAO_Bplayer.IsJuniorEndingAge))
        {
            player.Data.UpdateJunior(false);
            player.Data.UpdateTemporal_ascension(false);
            GrowBeard(player);
            manager_Market.Bplayer_LeaveFromTeam_EndContract(player, saysGoodbye: false);
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Junior_LeaveSeasonEnd, id_bplayer: player.id);
        }
    }
}
