namespace Benchside.Screens;

/// <summary>A player's line of statistics: averages per match, and how many of his shots went in.</summary>
public sealed class UIPart_Bplayer_PhaseStats : VarnoBehaviour
{
    private const float Pale = 0.6f;

    public Text? Matches_Text { get; init; }

    /// <summary>Hidden for a single match, which needs no count.</summary>
    public SceneObject? Matches_Row { get; init; }

    public Text? MIN_Text { get; init; }

    public Text? Pts_Text { get; init; }

    public Text? T2_Text { get; init; }

    public Text? T3_Text { get; init; }

    public Text? TL_Text { get; init; }

    public Text? RB_Text { get; init; }

    public Text? ASI_Text { get; init; }

    public Text? REC_Text { get; init; }

    public Text? LOS_Text { get; init; }

    public Text? TAP_Text { get; init; }

    public Text? FAL_Text { get; init; }

    public Text? FAL_REC_Text { get; init; }

    public Text? VAL_Text { get; init; }

    /// <summary>Matches in which he was the best of all; looks through all of them.</summary>
    public Text? MVP_NUM_Text { get; init; }

    /// <summary>Shots as what went in and what was tried per match, too: three of seven says more than 43 %.</summary>
    public bool HasAttempts { get; init; }

    /// <param name="last">The season before, which stands in paler figures where there is no new one yet.</param>
    public void SetUp(CBplayer? bplayer, CStats_phase_bplayer? stats, CBplayer_stats_history? last = null)
    {
        int matches = stats?.matches ?? 0;
        string Average(float total) => matches == 0 ? "-" : Numbers.PerMatch(total, matches);
        string Share(int made, int tried) => matches == 0 ? "-"
            : (HasAttempts ? $"{Numbers.PerMatch(made, matches)} / {Numbers.PerMatch(tried, matches)}  ·  " : "")
                + Numbers.Whole(tried < 1 ? 0 : made * 100f / tried) + "%";
        stats ??= new();
        Matches_Row?.Active = matches > 1;
        Matches_Text?.Value = matches == 0 ? "-" : LocaleManager.formatNumber(matches);
        MIN_Text?.Value = matches == 0 ? "-" : LocaleManager.formatTimeLeftSecs(stats.minutes_played * 60f / matches, true);
        Pts_Text?.Value = Average(stats.points);
        T2_Text?.Value = Share(stats.two_point_field_goals_made, stats.two_point_field_goals_attempted);
        T3_Text?.Value = Share(stats.three_point_field_goals_made, stats.three_point_field_goals_attempted);
        TL_Text?.Value = Share(stats.free_throws_made, stats.free_throws_attempted);
        RB_Text?.Value = Average(stats.rebounds_defensive + stats.rebounds_offensive);
        ASI_Text?.Value = Average(stats.assists);
        REC_Text?.Value = Average(stats.steals);
        LOS_Text?.Value = Average(stats.turnovers);
        TAP_Text?.Value = Average(stats.blocks_in_favor);
        FAL_Text?.Value = Average(stats.fouls_commited_defensive + stats.fouls_commited_ofensive);
        FAL_REC_Text?.Value = Average(stats.fouls_received);
        VAL_Text?.Value = Average(stats.performance_index_rating);
        MVP_NUM_Text?.Value = bplayer is null ? "-" : LocaleManager.formatNumber(DAO_Stats_match.GetNumMVPsFromBplayer(bplayer, bplayer.Data.junior, null));
        ShowLast(matches == 0 ? last : null);
    }

    private void ShowLast(CBplayer_stats_history? last)
    {
        foreach (var (text, average) in ((Text?, float?)[])[(Pts_Text, last?.points), (RB_Text, last?.rebounds), (ASI_Text, last?.assists),
            (REC_Text, last?.steals), (TAP_Text, last?.blocks), (VAL_Text, last?.rating)])
        {
            if (average is { } value)
                text?.Value = Numbers.Tenths(value);
            text?.Object.Opacity = average is null ? 1 : Pale;
        }
    }

    public void Fillempty() => SetUp(null, null);
}
