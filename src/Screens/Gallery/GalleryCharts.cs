/*
 * Lays out four cards of made-up series, each trying another side of the chart: one with a fixed
 * range and a selected value, one with negative values, one with lines and one with two series of
 * bars.
 */
using static Benchside.Engine.Build;

namespace Benchside.Screens;

internal static class GalleryCharts
{
    public static Panel Page()
    {
        var random = new RandomSource(11);
        // All calls draw from the one random sequence, so another count or another order changes
        // the numbers of the charts built after it.
        float[] Values(int count, float low, float high) => [.. Enumerable.Range(0, count).Select(_ => MathF.Round(random.Next(low, high)))];
        var points = Chart(false, new Series(Values(20, 78, 109), "accent", "Points"));
        points.Labels = [.. Enumerable.Range(8, 20).Select(i => i.ToString())];
        points.Range = (60, 110);
        points.Selected = 16;
        var balance = Chart(false, new Series(Values(32, -400, 900), "blue"));
        balance.Labels = [.. Enumerable.Range(1, 32).Select(i => $"W{i}")];
        balance.Format = value => $"{value:#,0} K";
        // The third series has ten values under twelve labels, and its NaN in fourth place, at
        // Apr, makes the gap.
        var lines = Chart(true, new Series(Values(12, 50, 80), "good", "Physical"), new Series(Values(12, 40, 70), "blue"),
            new Series([55, 57, 60, float.NaN, 62, 66, 70, 72, 71, 74], "fair"));
        lines.Labels = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
        var ages = Chart(false, new Series(Values(8, 60, 90), "good"), new Series(Values(8, 50, 80), "soft"));
        ages.Labels = [.. Enumerable.Range(19, 8).Select(i => i.ToString())];
        return Grid(12, 16,
            Card("Points per match", points.Grow()).Span(7).Grow(),
            Card("Groups of bars", ages.Grow()).Span(5),
            Card("Balance by week", balance.Grow()).Span(7).Grow(),
            Card("Lines, one with a gap", lines.Grow()).Span(5));
    }
}
