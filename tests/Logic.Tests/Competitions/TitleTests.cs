namespace Benchside.Logic.Tests;

public sealed class TitleTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    private static Manager_Competition Competitions => TinyGame.Get<Manager_Competition>();

    [Fact]
    public void A_record_goes_to_whoever_reaches_it()
    {
        var league = game.World.Competition();
        CBplayer first = game.World.Player(null), second = game.World.Player(null);
        foreach (var (player, points) in new[] { (first, 30), (second, 30), (first, 29) })
            Competitions.CheckAchievementHistoricalStat(league.id, new() { id_bplayer = player.id, id_team = 7 }, (short)points, BplayerStatType.Score);
        var record = Assert.Single(DAO_Competition_achievement_historical_stat.Fill());
        Assert.Equal((second.id, 7L, (short)30, "2025-2026"), (record.id_bplayer, record.id_team_bplayer, record.value_stat, record.season));
        Competitions.CheckAchievementHistoricalStatMyTeam(league.id, new() { id_bplayer = first.id }, 30, BplayerStatType.Score);
        Assert.Empty(game.Happenings);
        Competitions.CheckAchievementHistoricalStatMyTeam(league.id, new() { id_bplayer = second.id }, 30, BplayerStatType.Score);
        Assert.Equal(N_HAPPEN_EVENT.MyTeam_PlayerCompetititonAchievement, Assert.Single(game.Happenings).happenEvent);
    }
}
