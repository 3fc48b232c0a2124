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

    private CBplayer Join(int position, float rating)
    {
        var player = game.World.Player(club, position: (N_BPLAYER_POSITION)position, rating: rating);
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

    /// <summary>The plan is the user's: the page tells him who waits in the stands.</summary>
    [Fact]
    public void Whoever_is_new_or_fit_again_waits_until_the_user_lines_him_up()
    {
        var (centre, third) = (players[4], players[14]);
        int minutes = SlotOf(centre).minutes;
        Hurt(centre, "2025-10-20");
        Assert.Equal(HOME_BLOCK_TYPE.InjuriedPlayer, coach.Lineup_ValidatePositions(club.id));
        coach.Lineup_AutomaticFillMinutes(club.id);
        Assert.Equal((5, minutes), (SlotOf(third).num_position, SlotOf(third).minutes));

        var signed = Join(3, 90);
        game.World.Today = "2025-10-21";
        game.Run(TinyGame.Get<Manager_Bplayer>().CheckInjuries_End());
        coach.Lineup_ValidatePositions(club.id);
        Assert.All([centre, signed], player => Assert.Equal((false, 0), (SlotOf(player).aligned, SlotOf(player).minutes)));
        Assert.Equal(signed, Manager_Coach.Lineup_FindLeftOut(club.id));
    }

    /// <summary>The minutes of the five by quarters; what is left over goes to the others.</summary>
    [Fact]
    public void Starters_open_the_odd_quarters_and_end_the_even_ones()
    {
        foreach (var player in players)
            SlotOf(player).UpdateMinutes((int)DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player) switch { 80 => 30, 70 => 10, _ => 0 });
        coach.Quarters_GenerateFromLineup(club.id, null);
        var changes = DAO_Team_quarter_change.GetMatchChangesFromTeam(club.id);
        Assert.Equal(
        [
            (1, 8, players[5].id), (2, 2, players[0].id), (3, 8, players[5].id), (4, 4, players[0].id),
        ],
            changes.Where(change => change is { position: 1, quarter: <= 4 }).Select(change => ((int)change.quarter, (int)change.minute, change.id_bplayer_in)));
    }

    [Fact]
    public void Who_misses_his_minutes_is_named()
    {
        Assert.Null(Manager_Coach.Lineup_FindNeglected(club.id));
        SlotOf(players[0]).UpdateMinutes(0);
        Assert.Equal(players[0], Manager_Coach.Lineup_FindNeglected(club.id)?.Player);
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
        Hurt(players[9], "2025-10-20");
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
}
