namespace Benchside.Probe;

/// <summary>
/// Line-ups, minutes and tactics for clubs that no coach has prepared: the best in every place start, the next best relieve
/// them, and the tactics are spread as computer clubs spread theirs.
/// </summary>
internal sealed class ClubSides(CCOMPETITION league)
{
    private const double StarterShare = 0.7;

    private readonly RandomSource _random = Randoms.For(nameof(ClubSides));
    private readonly HashSet<long> _prepared = [];

    /// <summary>Colleges meet in their conference, professionals in their league.</summary>
    private readonly CTEAM[][] _groups = [.. DAO_TEAM.GetTeamsFromCompetition(league.id, false)
        .GroupBy(club => DB.Team_data_ncaa.WithId_team(club.id).First?.id_ncaa_conference ?? 0).Select(group => group.ToArray()).Where(group => group.Length > 1)];

    /// <summary>Two clubs that may meet.</summary>
    public (long Home, long Away) Draw()
    {
        var group = _random.Pick(_groups);
        int home = _random.Next(group.Length), away = (home + 1 + _random.Next(group.Length - 1)) % group.Length;
        return (group[home].id, group[away].id);
    }

    public void Prepare(long home, long away)
    {
        foreach (long club in (long[])[home, away])
            if (_prepared.Add(club))
                LineUp(club);
        Attack(home);
        Attack(away);
        Defend(home, away);
        Defend(away, home);
    }

    private void LineUp(long club)
    {
        List<CBplayer> free = [.. DAO_Bplayer.GetPlayersFromTeam(club, false)];
        var squad = new List<CBplayer>();
        for (int slot = 0; slot < 10; slot++)
        {
            var position = (N_BPLAYER_POSITION)(slot % 5 + 1);
            var best = free.MaxBy(player => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player, position) * Fit(player.Data, position))!;
            free.Remove(best);
            squad.Add(best);
            DAO_Insert.Team_lineup_position(new() { id_team = club, num_position = (short)(slot + 1), id_bplayer = best.id, aligned = true });
        }
        int minutes = DAO_COMPETITION.GetMatch_QuarterMinutes(league), quarters = DAO_COMPETITION.GetMatch_TotalQuarters(league);
        for (short quarter = 1; quarter <= quarters + 1; quarter++)
        {
            bool startersFirst = quarter % 2 == 1;
            var (first, second) = startersFirst ? (squad[..5], squad[5..]) : (squad[5..], squad[..5]);
            DAO_Insert.Team_quarter(new()
            {
                id_team = club, quarter = quarter,
                id_bplayer_1 = first[0].id, id_bplayer_2 = first[1].id, id_bplayer_3 = first[2].id, id_bplayer_4 = first[3].id, id_bplayer_5 = first[4].id,
            });
            for (short place = 0; place < 5; place++)
                DAO_Insert.Team_quarter_change(new()
                {
                    id_team = club, quarter = quarter, position = (short)(place + 1), id_bplayer_in = second[place].id,
                    minute = (short)(minutes * (startersFirst ? StarterShare : 1 - StarterShare) + place % 3 - 1),
                });
        }
        DAO_Insert.Team_tactic(new() { id_team = club, is_active = true });
        DAO_Insert.Team_tactic_playbook(new() { id_team = club, is_active = true });
    }

    private static float Fit(CBplayer_data data, N_BPLAYER_POSITION position) => position switch
    {
        N_BPLAYER_POSITION.PointGuard => data.point_guard,
        N_BPLAYER_POSITION.ShootingGuard => data.shooting_guard,
        N_BPLAYER_POSITION.Forward => data.forward,
        N_BPLAYER_POSITION.PowerForward => data.power_forward,
        _ => data.center,
    };

    private void Attack(long club)
    {
        var tactic = DAO_Team_tactic.GetActiveTacticByTeam(club)!;
        tactic.n_tactics_offensive = (short)(league.n_rule_type == (short)N_RULE_TYPE.NBA
            ? _random.Chance(80) ? N_TACTICS_OFFENSIVE.FastPossessions : N_TACTICS_OFFENSIVE.NormalPossessions
            : _random.Chance(80) ? N_TACTICS_OFFENSIVE.NormalPossessions : N_TACTICS_OFFENSIVE.SlowPossessions);
        tactic.innerGame = _random.Next(44, 57);
    }

    /// <summary>Zones against those who play much inside or much outside; pressure by the character of the club.</summary>
    private static void Defend(long club, long rival)
    {
        var tactic = DAO_Team_tactic.GetActiveTacticByTeam(club)!;
        int inside = DAO_Team_tactic.GetActiveTacticByTeam(rival)!.innerGame;
        var zone = inside switch
        {
            <= 48 => club % 9 < 6 ? N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone32 : N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone131,
            >= 52 => club % 5 < 3 ? N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone23 : N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone212,
            _ => N_TACTICS_DEFENSIVE_ZONE_TYPE.ZoneNone,
        };
        tactic.n_tactics_defensive = (short)(zone == N_TACTICS_DEFENSIVE_ZONE_TYPE.ZoneNone ? N_TACTICS_DEFENSIVE.Individual : N_TACTICS_DEFENSIVE.Zone);
        tactic.n_tactics_defensive_zone_type = (short)zone;
        tactic.n_tactics_defensive_pressure = (short)(zone != N_TACTICS_DEFENSIVE_ZONE_TYPE.ZoneNone ? N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_NormalPressure : (club % 20) switch
        {
            >= 17 => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_MidfieldPressure,
            >= 14 => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_ThreeQuartersFieldPressure,
            >= 11 => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_AllFieldPressure,
            _ => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_NormalPressure,
        });
        tactic.n_tactics_aggressiveness = (short)((club % 7) switch { <= 3 => N_TACTICS_AGGRESSIVENESS.Normal, <= 5 => N_TACTICS_AGGRESSIVENESS.Low, _ => N_TACTICS_AGGRESSIVENESS.High });
    }
}
