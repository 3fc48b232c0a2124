namespace Benchside.Logic;

/// <content>Matches tire those who play; who rests recovers.</content>
public sealed partial class Manager_Training
{
    /// <summary>Computer clubs look after their players: nobody of theirs is worn out more than this.</summary>
    private const float LowestOfOthers = 61;

    /// <summary>After a match of the user's club; any other is handed on.</summary>
    public void OnMatchEnded_PhysicalCondition(CMatch? match)
    {
        if (match is null)
            return;
        if (DAO_Match.GetMySide(match) is not { } mine)
        {
            OnMatchEnded_PhysicalCondition_IA(match);
            return;
        }
        float factor = LeagueFactor(mine), rest = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_State_Shape_Recovery);
        var listed = new HashSet<long>();
        foreach (var (row, player) in RowsOf(match))
        {
            listed.Add(player.id);
            float change = row.minutes_played == 0 ? rest : DAO_Bplayer_state.GetPhysicalState_Decrement(player.State, Loss(row, player, null)) * factor;
            manager_Bplayer.UpdatePlayerPhysicalState(player.State, player.State.physical_state + change);
            player.State.UpdatePlayed_last_match(true);
        }
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(mine, false, player => !listed.Contains(player.id)))
        {
            manager_Bplayer.UpdatePlayerPhysicalState(player.State, player.State.physical_state + rest);
            player.State.UpdatePlayed_last_match(false);
        }
    }

    public void OnMatchEnded_PhysicalCondition_IA(CMatch? match)
    {
        if (match is null)
            return;
        float factor = LeagueFactor(match.id_team_a);
        var competition = DAO_COMPETITION.GetCompetition(match.id_competition);
        foreach (var (row, player) in RowsOf(match))
        {
            float change = DAO_Bplayer_state.GetPhysicalState_Decrement_IA(player.State, Loss(row, player, competition)) * factor;
            manager_Bplayer.UpdatePlayerPhysicalState(player.State, Math.Max(LowestOfOthers, player.State.physical_state + change));
            player.State.UpdatePlayed_last_match(true);
        }
    }

    /// <summary>Leagues that play more often tire less by each match.</summary>
    private static float LeagueFactor(long id_team) => DAO_TEAM.IsNBATeam(id_team) ? 0.5f : DAO_TEAM.IsNCAATeam(id_team) ? 0.75f : 1;

    private static IEnumerable<(CStats_match_bplayer Row, CBplayer Player)> RowsOf(CMatch match)
    {
        foreach (long id_team in (long[])[match.id_team_a, match.id_team_b])
            foreach (var row in DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(id_team, match.id, false))
                if (DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player)
                    yield return (row, player);
    }

    /// <summary>Below 0; who has stamina loses less.</summary>
    /// <param name="competition">Null: the rules of the running game.</param>
    private static float Loss(CStats_match_bplayer row, CBplayer player, CCOMPETITION? competition)
    {
        float length = DAO_COMPETITION.GetMatch_QuarterMinutes(competition) * DAO_COMPETITION.GetMatch_TotalQuarters(competition);
        return -row.minutes_played / DAO_BALANCE.GetValue(N_BALANCE_KEY.PhysicalCondition_Match_Minutes)
            - DAO_BALANCE.GetValue(N_BALANCE_KEY.PhysicalCondition_Match_Resistance) * (row.minutes_played / length) * (1 - player.Data.resistance / 100);
    }
}
