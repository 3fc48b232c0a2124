using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

public sealed class LineupTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    private CBplayer Player(int position, params float[] aptitudes)
    {
        var player = world.Player(null, position: (N_BPLAYER_POSITION)position);
        (player.Data.point_guard, player.Data.shooting_guard, player.Data.forward) = (aptitudes[0], aptitudes[1], aptitudes[2]);
        (player.Data.power_forward, player.Data.center) = (aptitudes[3], aptitudes[4]);
        return player;
    }

    /// <param name="squad">Best first; for each his natural and his second position, and "!" when he is injured.</param>
    /// <param name="first">The place in the squad of who starts at each position.</param>
    /// <param name="second">The same for the five behind the healthy starters.</param>
    [Theory]
    [InlineData("53 31 12 45 21", true, "3 5 2 4 1", "- - - - -")]
    [InlineData("12 21 31 43 53 13 21 31 45 54", true, "1 2 3 4 5", "6 7 8 9 10")]
    [InlineData("53! 12 21 31 43 13 45", true, "2 3 4 5 7", "6 1 - - -")]
    [InlineData("53! 12 21 31 43 13", true, "2 3 4 5 1", "6 - - - -")]
    [InlineData("53! 12 21 31 43 45", false, "2 3 4 5 1", "1 - - - -")]
    [InlineData("12 13 14", true, "1 - 2 3 -", "- - - - -")]
    public void Starters_play_where_they_belong(string squad, bool onlyHealthy, string first, string second)
    {
        CBplayerAverage[] rated = [.. squad.Split(' ').Select((text, i) =>
        {
            float[] aptitudes = [10, 10, 10, 10, 10];
            (aptitudes[text[0] - '1'], aptitudes[text[1] - '1']) = (100, 90);
            var player = Player(text[0] - '0', aptitudes);
            if (text.EndsWith('!'))
                (player.State.id_injury, player.State.date_injury) = (1, new(2025, 12, 1));
            return new CBplayerAverage(player, 90 - i);
        })];
        string Places(CBplayerAverage?[] five) => string.Join(" ", five.Select(starter => starter is null ? "-" : $"{Array.IndexOf(rated, starter) + 1}"));
        Assert.Equal(first, Places(GetStartersBplayersFromTeam_ByBplayerList(rated, onlyHealthy)));
        Assert.Equal(second, Places(GetSecondStartersBplayersFromTeam_ByBplayerList(rated)));
    }

    [Theory]
    [InlineData(2, new float[] { 100, 90, 95, 10, 10 }, 90, 3, "2 1 3 4 5")]
    [InlineData(1, new float[] { 100.9f, 90, 95, 10, 10 }, 100, 3, "1 3 2 4 5")]
    [InlineData(4, new float[] { 90, 90, 90, 90, 90 }, 90, 1, "4 1 2 3 5")]
    [InlineData(5, new float[] { 20, 30, 90, 40, 10 }, 10, 1, "5 3 4 2 1")]
    [InlineData(0, new float[] { 20, 30, 90, 40, 10 }, 0, 5, "3 4 2 1 5")]
    public void The_natural_position_comes_first(int natural, float[] aptitudes, short aptitude, int secondBest, string ordered)
    {
        var player = Player(natural, aptitudes);
        GetPlayerBestPositions(player, out var first, out var second);
        Assert.Equal(((N_BPLAYER_POSITION)natural, aptitude, (N_BPLAYER_POSITION)secondBest), (first.position, first.aptitude, second.position));
        Assert.Equal(ordered, string.Join(" ", GetPlayerPositionsOrderedByQuality(player.id).Select(position => (int)position)));
    }

    [Fact]
    public void The_weakest_of_each_position_are_found()
    {
        var team = world.Team();
        CBplayer Add(int position, float rating) => world.Player(team, born: "1990-01-01", position: (N_BPLAYER_POSITION)position, rating: rating);
        CBplayer[] squad = [Add(1, 70), Add(1, 60), Add(1, 60), Add(5, 80), Add(0, 10)];
        CBplayer?[]? worst = null;
        float[]? ratings = null;
        int[]? counts = [9, 9, 9, 9, 9];
        GetWorstPlayersForEachPositionFromTeam(team.id, ref worst, ref ratings, ref counts, false);
        Assert.Equal([squad[1], null, null, null, squad[3]], worst);
        Assert.Equal([60, float.MaxValue, float.MaxValue, float.MaxValue, 80], ratings);
        Assert.Equal([3, 0, 0, 0, 1], counts);
    }
}
