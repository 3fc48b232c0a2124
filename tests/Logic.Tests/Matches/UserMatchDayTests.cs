namespace Benchside.Logic.Tests;

/// <summary>The day of a match that the user has watched, in the world that the game ships.</summary>
public sealed class UserMatchDayTests : IDisposable
{
    private readonly TestGame test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void After_the_users_match_all_others_of_its_day_are_played_once()
    {
        var game = new HeadlessGame(test.Stage);
        game.NewGame(200, leagues: []);
        var live = HeadlessGame.Get<Manager_Match>();
        var day = new DateTime(2025, 10, 1);
        // Only some matches are followed by a screen that plays the others; a friendly is not.
        foreach (bool isFriendly in (bool[])[true, false])
        {
            for (day = day.AddDays(1); DAO_Match.GetAllMatchesFromDate(day).Count == 0
                || DAO_Match.GetTeamMatchFromDate(200, day) is null == !isFriendly; day = day.AddDays(1)) { }
            DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(day);
            if (isFriendly)
                DAO_Insert.Match(new() { id_competition = DAO_COMPETITION.GetCompetitionFriendly()!.id, id_team_a = 200, id_team_b = 210, date = day });
            var match = DAO_Match.GetMyTeamMatchToday()!;
            Assert.Equal(isFriendly, match.id_phase == 0);

            live.LoadMyMatch(match);
            while (live.CurrentLiveMatch is { HasEnded: false })
            {
                live.SkipQuarter();
                test.Step(3);
            }
            if (!isFriendly)
            {
                live.PlayMatch_Junior();
                game.Run(live.PlayAllMatchesToday());
            }
            game.Run(HeadlessGame.Get<Manager_Time>().PassNextDate_MatchVersion());

            Assert.Equal(day.AddDays(1), DAO_Save_game.GetCurrentDate());
            foreach (var other in DAO_Match.GetAllMatchesFromDate(day))
                Assert.Single(DB.Stats_match.WithId_match(other.id), row => !row.junior && row.ended == 1);
            Assert.All(DAO_Match.GetAllMatchesFromDate(day).GroupBy(other => other.id_phase).Where(phase => phase.Key != 0), phase =>
                Assert.Equal(2 * phase.Count(), DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.Key, false).Sum(row => row.played)));
        }
        Assert.DoesNotContain(test.Lines, line => line.Contains("could not be played") || line.Contains("Exception"));
    }
}
