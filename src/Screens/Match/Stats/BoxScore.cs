namespace Benchside.Screens;

/// <summary>A line of a box score: a player's match, or the sum of his club's.</summary>
/// <param name="Stats">The values.</param>
/// <param name="Player">Null in the sum.</param>
public sealed record BoxScoreLine(CStats_match_bplayer Stats, CBplayer? Player)
{
    private const float LongestMatch = 100;

    private static readonly Column[] All =
    [
        new("min", 58, stats => stats.minutes_played,
            stats => stats.minutes_played < LongestMatch ? LocaleManager.formatTimeLeftSecs(stats.minutes_played * 60, true) : ""),
        new("pts", 46, Points),
        .. Shots("two", stats => stats.two_point_field_goals_made, stats => stats.two_point_field_goals_attempted),
        .. Shots("three", stats => stats.three_point_field_goals_made, stats => stats.three_point_field_goals_attempted),
        .. Shots("free", stats => stats.free_throws_made, stats => stats.free_throws_attempted),
        new("offensive", 40, stats => stats.rebounds_offensive, IsDetail: true),
        new("defensive", 40, stats => stats.rebounds_defensive, IsDetail: true),
        new("rebounds", 44, stats => DAO_Stats_match_bplayer.GetBplayerTotalRebounds(stats)),
        new("assists", 44, stats => stats.assists),
        new("steals", 40, stats => stats.steals),
        new("turnovers", 40, stats => stats.turnovers),
        new("blocks", 40, stats => stats.blocks_in_favor),
        new("blocked", 40, stats => stats.blocks_against, IsDetail: true),
        new("fouls", 40, stats => DAO_Stats_match_bplayer.GetBplayerFoulsCommited(stats)),
        new("fouled", 40, stats => stats.fouls_received, IsDetail: true),
        new("rating", 48, stats => DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(stats)),
    ];

    private static readonly Column[] Essentials = [.. All.Where(column => !column.IsDetail)];

    /// <summary>What a box score tells, in the order of its columns.</summary>
    public static IReadOnlyList<Column> Columns => Theme.IsHandheld ? Essentials : All;

    /// <summary>The sum of a club's players.</summary>
    public static BoxScoreLine Total(IReadOnlyCollection<CStats_match_bplayer> rows)
    {
        short Sum(Func<CStats_match_bplayer, short> value) => (short)rows.Sum(row => value(row));
        return new(new CStats_match_bplayer
        {
            two_point_field_goals_attempted = Sum(row => row.two_point_field_goals_attempted),
            two_point_field_goals_made = Sum(row => row.two_point_field_goals_made),
            three_point_field_goals_attempted = Sum(row => row.three_point_field_goals_attempted),
            three_point_field_goals_made = Sum(row => row.three_point_field_goals_made),
            free_throws_attempted = Sum(row => row.free_throws_attempted),
            free_throws_made = Sum(row => row.free_throws_made),
            points = Sum(row => (short)Points(row)),
            rebounds_defensive = Sum(row => row.rebounds_defensive),
            rebounds_offensive = Sum(row => row.rebounds_offensive),
            assists = Sum(row => row.assists),
            steals = Sum(row => row.steals),
            turnovers = Sum(row => row.turnovers),
            blocks_in_favor = Sum(row => row.blocks_in_favor),
            blocks_against = Sum(row => row.blocks_against),
            fouls_commited_defensive = Sum(row => row.fouls_commited_defensive),
            fouls_commited_ofensive = Sum(row => row.fouls_commited_ofensive),
            fouls_received = Sum(row => row.fouls_received),
            minutes_played = rows.Sum(row => row.minutes_played),
        }, null);
    }

    private static float Points(CStats_match_bplayer stats) =>
        2 * stats.two_point_field_goals_made + 3 * stats.three_point_field_goals_made + stats.free_throws_made;

    /// <summary>How many went in, and their share. Of equals it counts who has tried more.</summary>
    private static Column[] Shots(string name, Func<CStats_match_bplayer, int> made, Func<CStats_match_bplayer, int> tried)
    {
        int Share(CStats_match_bplayer stats) => tried(stats) == 0 ? 0 : made(stats) * 100 / tried(stats);
        return
        [
            new(name, 58, stats => made(stats), stats => tried(stats) == 0 ? "0" : $"{made(stats)}/{tried(stats)}", Then: tried),
            new(name + "_share", 50, stats => Share(stats), stats => $"{Share(stats)}%", IsDetail: true, Then: tried),
        ];
    }

    /// <param name="Name">Ends the key of its head.</param>
    /// <param name="Value">What it is sorted by.</param>
    /// <param name="Text">Null for the value itself.</param>
    /// <param name="IsDetail">A small screen has no room for it.</param>
    /// <param name="Then">What equals are sorted by.</param>
    public sealed record Column(string Name, float Width, Func<CStats_match_bplayer, float> Value, Func<CStats_match_bplayer, string>? Text = null,
        bool IsDetail = false, Func<CStats_match_bplayer, int>? Then = null)
    {
        public string Show(CStats_match_bplayer stats) => Text?.Invoke(stats) ?? LocaleManager.formatNumber((long)Value(stats));
    }
}
