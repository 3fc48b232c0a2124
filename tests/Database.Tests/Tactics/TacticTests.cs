namespace Benchside.Database.Tests;

public sealed class TacticTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(N_TACTICS_DEFENSIVE.None, 4, 3, 50, "normal_press balanced")]
    [InlineData(N_TACTICS_DEFENSIVE.Individual, 4, 3, 49, "full_court_press exterior")]
    [InlineData(N_TACTICS_DEFENSIVE.Zone, 4, 3, 51, "212 interior")]
    [InlineData(N_TACTICS_DEFENSIVE.Zone, 4, 1, 100, "normal_press interior")]
    public void A_tactic_has_names(N_TACTICS_DEFENSIVE defence, short pressure, short zone, int inside, string names)
    {
        var tactic = new CTeam_tactic
        {
            n_tactics_defensive = (short)defence,
            n_tactics_defensive_pressure = pressure,
            n_tactics_defensive_zone_type = zone,
            innerGame = inside,
        };
        string[] keys = [DAO_Team_tactic.GetDefensiveTacticName(tactic), DAO_Team_tactic.GetInnerGameName(tactic)];
        Assert.Equal(names.Split(' ').Select(name => "_ui_tactics_" + name), keys);
    }

    [Fact]
    public void The_first_active_row_is_in_use()
    {
        DAO_Insert.Team_tactic(new() { id_team = 1, name = "saved" });
        Assert.Null(DAO_Team_tactic.GetActiveTacticByTeam(1));
        for (int i = 0; i < 2; i++)
        {
            DAO_Insert.Team_tactic(new() { id_team = 1, is_active = true });
            DAO_Insert.Team_tactic_playbook(new() { id_team = 1, is_active = i == 1 });
        }
        Assert.Equal((2, 2, 3), (DAO_Team_tactic.GetActiveTacticByTeam(1)!.id, DAO_Team_tactic_playbook.GetActiveTeamTacticPlaybook(1)!.id,
            DAO_Team_tactic.GetTacticsByTeam(1).Count));
    }

    /// <param name="priority">-1 for a playbook without the row.</param>
    [Theory, InlineData(1, 1, 1.35f), InlineData(2, 2, 1), InlineData(3, 3, 0.65f), InlineData(0, 0, 1), InlineData(-1, 1, 1)]
    public void A_preferred_attack_weighs_more(short priority, short answered, float weight)
    {
        if (priority >= 0)
            DAO_Insert.Team_playbook_priority(
                new() { id_team_tactic_playbook = 4, n_attack_type = (short)N_TACTICS_ATTACK_TYPE.Penetration, priority = priority });
        Assert.Equal((answered, weight), (
            DAO_Team_playbook_priority.GetPriority_Team_playbook_priority_by_TacticAttackType(4, N_TACTICS_ATTACK_TYPE.Penetration),
            DAO_Team_playbook_priority.GetTeam_playbook_probability_by_TacticAttackType(4, N_TACTICS_ATTACK_TYPE.Penetration)));
    }

    [Theory]
    [InlineData("Horns", N_BPLAYER_POSITION.Center, N_TACTICS_ATTACK_POSSESSION.Slow, true)]
    [InlineData("horns", N_BPLAYER_POSITION.Center, N_TACTICS_ATTACK_POSSESSION.Slow, false)]
    [InlineData("Horns", N_BPLAYER_POSITION.Center, N_TACTICS_ATTACK_POSSESSION.Fast, false)]
    [InlineData("Horns", N_BPLAYER_POSITION.Forward, N_TACTICS_ATTACK_POSSESSION.Slow, false)]
    public void A_play_is_known_by_name_position_and_pace(string attack, N_BPLAYER_POSITION position, N_TACTICS_ATTACK_POSSESSION pace, bool isFound)
    {
        DAO_Insert.Team_playbook(new() { id_team_tactic_playbook = 4, id_attack = "Horns", n_bplayer_position = 5, n_attack_possession = 1 });
        Assert.Equal(isFound, DAO_Team_playbook.GetTeamPlaybookByTeamTacticAndAttackAndPositionAndPossession(4, attack, position, pace) is not null);
    }

    [Fact]
    public void A_lineup_is_read_by_slot()
    {
        var (team, other) = (world.Team(), world.Team());
        var player = world.Player(team);
        foreach (short slot in new short[] { 3, 1, 2 })
            DAO_Insert.Team_lineup_position(new() { id_team = team.id, num_position = slot, id_bplayer = slot == 2 ? player.id : 0, aligned = slot != 2 });
        Assert.Equal([1, 2, 3], DAO_Team_lineup_position.GetLineupFromTeam(team.id).Select(slot => slot.num_position));
        Assert.Equal([1, 3], DAO_Team_lineup_position.GetMeetingFromTeam(team.id).Select(slot => slot.num_position));
        Assert.Equal(2, DAO_Team_lineup_position.GetLineupFromBplayer(player)!.num_position);
        player.Data.UpdateId_team(other.id);
        Assert.Null(DAO_Team_lineup_position.GetLineupFromBplayer(player));
    }

    [Theory, InlineData(N_RULE_TYPE.NCAA, 2, false), InlineData(N_RULE_TYPE.NCAA, 3, true), InlineData(N_RULE_TYPE.FIBA, 4, false),
        InlineData(N_RULE_TYPE.FIBA, 5, true)]
    public void A_plan_covers_every_period_and_extra_time(N_RULE_TYPE rules, short periods, bool isComplete)
    {
        var (team, league) = (world.Team(), world.Competition());
        league.n_rule_type = (short)rules;
        world.Enter(world.Phase(league), team);
        for (short period = periods; period > 0; period--)
            DAO_Insert.Team_quarter(new() { id_team = team.id, quarter = period });
        Assert.Equal(isComplete, DAO_Team_quarter.TeamHasQuarters(team.id));
        Assert.Equal(Enumerable.Range(1, periods), DAO_Team_quarter.GetQuartersFromTeam(team.id).Select(row => (int)row.quarter));

        foreach (int player in new[] { 0, 8, -1 })
            DAO_Insert.Team_quarter_change(new() { id_team = team.id, id_bplayer_in = player });
        Assert.Equal((3, 1),
            (DAO_Team_quarter_change.GetAllAvailableChangesFromTeam(team.id).Count, DAO_Team_quarter_change.GetMatchChangesFromTeam(team.id).Count));
    }
}
