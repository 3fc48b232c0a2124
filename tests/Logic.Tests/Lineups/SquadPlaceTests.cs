using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic.Tests;

/// <summary>A club of fifteen, three for each position, where the first of them is worth 80, the second 70 and the third 60.</summary>
public sealed class SquadPlaceTests : IDisposable
{
    private readonly TinyGame game = new();
    private readonly Manager_Coach coach = TinyGame.Get<Manager_Coach>();
    private readonly CTEAM club;
    private readonly List<CBplayer> players = [];

    public SquadPlaceTests()
    {
        foreach (var (key, value) in new[]
        {
            (Team_MinMeetPlayers, 8), (Team_MaxMeetPlayers, 12), (Team_MaxPlayers, 15), (TeamAverage_MaxPlayers, 12),
            (Bplayer_SuggestedMinutes_FIBA_Star, 28), (Bplayer_SuggestedMinutes_FIBA_Referent, 24), (Bplayer_SuggestedMinutes_FIBA_Starter, 20),
            (Bplayer_SuggestedMinutes_FIBA_SixthMan, 20), (Bplayer_SuggestedMinutes_FIBA_Bench, 13), (Bplayer_SuggestedMinutes_FIBA_LastResort, 4),
            (Bplayer_SuggestedMinutes_VariationLimit, 5),
        })
            game.World.Balance(key, value);
        game.World.MyTeam = club = game.World.Team();
        foreach (int rating in (int[])[80, 70, 60])
            for (int position = 1; position <= 5; position++)
                Join(position, rating);
        coach.Lineup_ValidatePositions(club.id);
        coach.Lineup_AutomaticTotal(club.id, null);
    }

    public void Dispose() => game.Dispose();

    private CBplayer Join(int position, float rating, CTEAM? team = null)
    {
        var player = game.World.Player(team ?? club, position: (N_BPLAYER_POSITION)position, rating: rating);
        short At(int other) => (short)(other == position ? 100 : 25);
        (player.Data.point_guard, player.Data.shooting_guard, player.Data.forward, player.Data.power_forward, player.Data.center) = (At(1),
            At(2), At(3), At(4), At(5));
        var role = rating switch { >= 80 => N_BPLAYER_ROLE.Referent, >= 70 => N_BPLAYER_ROLE.Bench, _ => N_BPLAYER_ROLE.LastResort };
        game.World.Add(DB.Bplayer_contract, new() { id_bplayer = player.id, n_bplayer_role = (short)role });
        players.Add(player);
        return player;
    }

    private CTeam_lineup_position SlotOf(CBplayer player) => DAO_Team_lineup_position.GetLineupFromBplayer(player)!;

    private static void Hurt(CBplayer player, string until)
    {
        player.State.UpdateId_injury(1);
        player.State.UpdateDate_injury(DateTime.Parse(until));
    }

    /// <summary>Twelve men, five positions, and as many minutes at each as a match has.</summary>
    private void CheckSquad()
    {
        var dressed = DAO_Team_lineup_position.GetMeetingFromTeam(club.id);
        Assert.Equal(12, dressed.Count(row => row.id_bplayer > 0));
        Assert.Equal([40, 40, 40, 40, 40], Enumerable.Range(1, 5).Select(position =>
            dressed.Where(row => (int)DAO_Bplayer.GetBplayer(row.id_bplayer)!.Position == position).Sum(row => row.minutes)));
        Assert.All(dressed.Take(5), row => Assert.Equal(row.num_position, (short)DAO_Bplayer.GetBplayer(row.id_bplayer)!.Position));
        Assert.Null(Manager_Coach.Lineup_FindLeftOut(club.id));
    }

    /// <summary>The assistant mends the line-up while he is out. When he is fit, nobody has to think of him.</summary>
    [Theory, InlineData(5, 1), InlineData(1, 3)]
    public void Whoever_recovers_plays_again(int position, int hurt)
    {
        CheckSquad();
        var group = players.FindAll(player => (int)player.Position == position);
        foreach (var player in group.Take(hurt))
            Hurt(player, "2025-10-20");
        coach.Lineup_AutomaticFillMinutes(club.id);
        Assert.All(group.Take(hurt), player => Assert.False(SlotOf(player).aligned));
        Assert.Equal(12, DAO_Team_lineup_position.GetMeetingFromTeam(club.id).Count(row => row.id_bplayer > 0));

        game.World.Today = "2025-10-21";
        game.Run(TinyGame.Get<Manager_Bplayer>().CheckInjuries_End());
        Assert.Equal(position, SlotOf(group[0]).num_position);
        Assert.InRange(SlotOf(group[0]).minutes, 20, 32);
        CheckSquad();
    }

    [Theory]
    [InlineData(90, 0, 3, true)]
    [InlineData(75, 0, 12, true)]
    [InlineData(50, 0, 15, false)]
    [InlineData(50, 4, 12, true)]
    public void A_new_man_gets_the_place_that_he_deserves(float rating, int gone, int lastSlot, bool isDressed)
    {
        foreach (var player in players.TakeLast(gone))
            player.Data.UpdateId_team(0);
        var signed = Join(3, rating);
        coach.Lineup_BringIn(club.id, signed);
        Assert.Equal(isDressed, SlotOf(signed).aligned);
        Assert.InRange(SlotOf(signed).num_position, 1, isDressed ? lastSlot : 99);
        CheckSquad();
    }

    /// <summary>The box score of such a match once had the same playing times on both sides, to the second.</summary>
    [Fact]
    public void Two_clubs_with_the_same_squad_exchange_their_men_at_other_times()
    {
        var rival = game.World.Team();
        foreach (var player in players.ToList())
            Join((int)player.Position, DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player), rival);
        coach.Lineup_GenerateFirstTime(rival.id);
        List<(short, short, short)> Plan(CTEAM team)
        {
            coach.Quarters_GenerateFromLineup(team.id, null);
            return [.. DAO_Team_quarter_change.GetMatchChangesFromTeam(team.id).Select(change => (change.quarter, change.position, change.minute))];
        }
        Assert.Equal(DAO_Team_lineup_position.GetMeetingFromTeam(club.id).Select(row => row.minutes),
            DAO_Team_lineup_position.GetMeetingFromTeam(rival.id).Select(row => row.minutes));
        Assert.NotEqual(Plan(club), Plan(rival));
    }

    /// <summary>As in a trade of a power forward for a forward, who is no help at power forward.</summary>
    [Fact]
    public void The_gap_that_a_starter_leaves_goes_to_the_man_behind_him()
    {
        var group = players.FindAll(player => player.Position == N_BPLAYER_POSITION.PowerForward);
        group[0].Data.UpdateId_team(0);
        var signed = Join(3, 90);
        coach.Lineup_BringIn(club.id, signed);
        Assert.Equal((4, 3), (SlotOf(group[1]).num_position, SlotOf(signed).num_position));
    }

    /// <summary>With a free place among the dressed, the former starter would land at the end of the bench.</summary>
    [Fact]
    public void A_better_man_leaves_the_former_starter_minutes_and_who_has_none_is_named()
    {
        foreach (var player in players.TakeLast(4))
            player.Data.UpdateId_team(0);
        coach.Lineup_AutomaticTotal(club.id, null);
        Assert.Null(coach.Lineup_FindNeglected(club.id));
        coach.Lineup_BringIn(club.id, Join(1, 85));
        Assert.InRange(SlotOf(players[0]).minutes, 10, 20);
        SlotOf(players[0]).UpdateMinutes(0);
        Assert.Equal(players[0], coach.Lineup_FindNeglected(club.id)?.Player);
    }

    [Fact]
    public void No_advice_speaks_against_the_automatic_line_up()
    {
        var third = players[10];
        DAO_Team_lineup_position.GetLineupFromTeam(club.id).ForEach(row => row.UpdateMinutes(0));
        third.Contract!.UpdateN_bplayer_role((short)N_BPLAYER_ROLE.Star);
        coach.Lineup_AutomaticTotal(club.id, null);
        int wanted = DAO_Bplayer_contract.GetSuggestedMinutesForMyTeam(club.id, false)[third.id];
        Assert.InRange(wanted - SlotOf(third).minutes, 15, 40);
        Assert.Null(coach.Lineup_FindNeglected(club.id));
        // He is named all the same, where the page says that all is ready.
        Assert.Equal(third, coach.Lineup_FindNeglected(club.id, evenByAutomatic: true)?.Player);
        SlotOf(players[0]).UpdateMinutes(0);
        Assert.Equal(players[0], coach.Lineup_FindNeglected(club.id)?.Player);
    }

    [Fact]
    public void Whoever_has_dressed_his_new_men_keeps_the_minutes_that_he_gave()
    {
        coach.JerseyNumbers_Repair(club.id);
        var (star, second) = (SlotOf(players[0]), SlotOf(players[5]));
        (star.minutes, second.minutes) = (second.minutes, star.minutes);
        int minutes = star.minutes;
        coach.Lineup_FillPlaces(club.id);
        Assert.Equal(minutes, star.minutes);

        players[6].Data.UpdateId_team(0);
        coach.Lineup_FillPlaces(club.id);
        CheckSquad();
    }

    [Fact]
    public void The_only_centre_is_relieved_by_a_new_one_before_better_men_of_other_positions()
    {
        foreach (int gone in (int[])[9, 14, 13, 12, 10])
            players[gone].Data.UpdateId_team(0);
        coach.Lineup_AutomaticTotal(club.id, null);
        foreach (var (position, rating) in new[] { (3, 66), (1, 65), (5, 55) })
            Join(position, rating);
        coach.JerseyNumbers_Repair(club.id);
        coach.Lineup_FillPlaces(club.id);
        CheckSquad();
    }

    /// <summary>After a summer a college may have one left.</summary>
    [Fact]
    public void The_only_shooting_guard_is_relieved_by_others()
    {
        var guards = players.FindAll(player => player.Position == N_BPLAYER_POSITION.ShootingGuard);
        foreach (var player in guards.Skip(1))
            player.Data.UpdateId_team(0);
        coach.Lineup_AutomaticTotal(club.id, null);
        Assert.InRange(SlotOf(guards[0]).minutes, 30, 32);
        Assert.Equal(200, DAO_Team_lineup_position.GetMeetingFromTeam(club.id).Sum(row => row.minutes));
    }

    [Fact]
    public void A_better_man_in_the_stands_is_asked_about_once()
    {
        var star = players[0];
        coach.Lineup_SwitchRowPositions(SlotOf(star), DAO_Team_lineup_position.GetLineupFromTeam(club.id).Find(row => !row.aligned && row.id_bplayer > 0)!);
        Assert.Equal(star, coach.Lineup_FindForgotten(club.id));
        coach.Lineup_LeaveOut(star);
        Assert.Null(coach.Lineup_FindForgotten(club.id));
        Assert.Equal(star, Manager_Coach.Lineup_FindLeftOut(club.id));
        coach.Lineup_BringIn(club.id, star);
        CheckSquad();
    }
}
