namespace Benchside.Content;

/// <summary>
/// How the clubs of the NBA play before their coach changes it: fast, and for their star. Everywhere else the usual settings
/// will do, which the game makes for any club without a tactic.
/// </summary>
public sealed class MakeTactics : IContentStep
{
    public void Run(World world)
    {
        foreach (var club in world.Clubs.Values.Where(club => world.Data.COMPETITION.GetId(club.League)!.rule_type == N_RULE_TYPE.NBA).OrderBy(club => club.Team.id))
            World.Add(world.Data.Team_tactic, new CTeam_tactic
            {
                id_team = club.Team.id,
                is_active = true,
                tactics_offensive = N_TACTICS_OFFENSIVE.FastPossessions,
                innerGame = 50,
                id_bplayer_play_for = Star(world, club.Team.id),
                tactics_defensive = N_TACTICS_DEFENSIVE.Individual,
                tactics_defensive_pressure = N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_NormalPressure,
                tactics_defensive_zone_type = N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone32,
                tactics_aggressiveness = N_TACTICS_AGGRESSIVENESS.Normal,
                n_bplayer_position_point_guard_gets = (short)N_BPLAYER_POSITION.PointGuard,
                n_bplayer_position_shooting_guard_gets = (short)N_BPLAYER_POSITION.ShootingGuard,
                n_bplayer_position_forward_gets = (short)N_BPLAYER_POSITION.Forward,
                n_bplayer_position_power_forward_gets = (short)N_BPLAYER_POSITION.PowerForward,
                n_bplayer_position_center_gets = (short)N_BPLAYER_POSITION.Center,
            });
    }

    /// <summary>The player who is as far ahead of the others who start as a computer's coach asks for; 0 for nobody.</summary>
    private static long Star(World world, long id_team)
    {
        var starters = world.Data.Bplayer_data.WithId_team(id_team).Where(data => !data.IsAnyJunior)
            .Select(data => (Id: data.id_bplayer, world.Data.Bplayer.GetId(data.id_bplayer)!.Position, Data: data))
            .Select(player => (player.Id, player.Position, Rating: DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player.Data, player.Position)))
            .GroupBy(player => player.Position, (_, rivals) => rivals.MaxBy(player => player.Rating))
            .OrderByDescending(player => player.Rating).ToList();
        float lead = starters[0].Rating - starters.Skip(1).Average(player => player.Rating);
        return lead >= DAO_BALANCE.GetValue(N_BALANCE_KEY.TacticAuto_PlayFor_MinAvgDiff) ? starters[0].Id : 0;
    }
}
