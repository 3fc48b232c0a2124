namespace Benchside.Logic.Tests;

/// <summary>Weeks of injuries and moves in the shipped world: whoever can, sends a valid squad to every match.</summary>
public sealed class AllClubsTests : IDisposable
{
    private readonly TinyGame game = new();
    private readonly Manager_Coach coach = TinyGame.Get<Manager_Coach>();
    private readonly RandomSource random = new(7);

    public AllClubsTests()
    {
        BuiltWorld.Load();
        DB.Save_game.Insert(new() { id_team = DAO_TEAM.GetTeamsFromCompetition(2, false)[0].id, current_date = new(2025, 9, 20) });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_repaired_line_up_is_valid_until_the_next_accident()
    {
        var clubs = DAO_TEAM.GetTeamsFromCompetitions(new long[] { 1, 2, 5, 8, 114 }.Select(id => DAO_COMPETITION.GetCompetition(id)!), false);
        foreach (var club in clubs.Where(HasJuniors))
            TinyGame.Get<Manager_Team>().GenerateTeamBplayers(club.id, true, 10);
        int repaired = 0;
        foreach (string today in (string[])["2025-09-20", "2025-10-10", "2025-11-01", "2025-12-24"])
        {
            game.World.Today = today;
            foreach (var club in clubs)
            {
                Disturb(club, clubs);
                if (coach.Lineup_ValidatePositions(club.id) == HOME_BLOCK_TYPE.None || !coach.Lineup_CanSolve_HomeBlock(club.id))
                    continue;
                coach.Lineup_AutomaticTotal(club.id, null);
                coach.JerseyNumbers_Repair(club.id);
                repaired++;
                // The minutes are those of the next match; the rule counts them by the user's game.
                var block = coach.Lineup_ValidatePositions(club.id);
                int expected = DAO_COMPETITION.GetMatch_TotalMinutes(club == DAO_TEAM.GetMyTeam() ? null : DAO_COMPETITION.GetNextMatchCompetition(club.id));
                Assert.Equal((club.name, expected),
                    (club.name, DAO_Team_lineup_position.GetMeetingFromTeam(club.id).Where(row => row.id_bplayer > 0).Sum(row => row.minutes)));
                Assert.True(
                    block == HOME_BLOCK_TYPE.None || (block == HOME_BLOCK_TYPE.UnassignedMinutes && expected != DAO_COMPETITION.GetMatch_TotalMinutes(null)),
                    $"{today} {club.name}: {block}");
            }
        }
        Assert.True(repaired > clubs.Count);
    }

    private static bool HasJuniors(CTEAM club) => !DAO_TEAM.IsNBATeam(club.id) && !DAO_TEAM.IsNCAATeam(club.id);

    private void Disturb(CTEAM club, List<CTEAM> clubs)
    {
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(club.id, false))
            if (random.Chance(12))
            {
                player.State.UpdateId_injury(1);
                player.State.UpdateDate_injury(DAO_Save_game.GetCurrentDate().AddDays(random.Next(1, 40)));
            }
            else if (random.Chance(3))
            {
                player.Data.UpdateId_team(random.Pick(clubs).id);
            }
    }
}
