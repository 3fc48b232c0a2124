namespace Benchside.Screens;

/// <summary>How his rating, or what he averaged, went from season to season.</summary>
public sealed class UIFillData_Bplayer_Career_Chart : VarnoBehaviour, IFIllData_Bplayer
{
    private const float Room = 5;

    public required Chart Chart_Career { get; init; }

    /// <summary>What is drawn, and in which colour.</summary>
    public required IReadOnlyList<(Func<CBplayer_stats_history, float> Value, Colour Colour, string Name)> Lines { get; init; }

    /// <summary>Off for a scale that begins near the lowest value.</summary>
    public bool BeginsAtZero { get; init; } = true;

    public void FillData(CBplayer? bplayer)
    {
        List<CBplayer_stats_history> seasons = bplayer is null ? []
            : [.. DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(bplayer.id).OrderBy(season => season.season)];
        Chart_Career.Format = Numbers.Scale;
        Chart_Career.Labels = seasons.ConvertAll(season => DAO_Save_game.GetSeasonStringFormat(season.season));
        Chart_Career.Series =
            [.. Lines.Select(line => new Series(seasons.ConvertAll(season => line.Value(season)), line.Colour, LocaleManager.getLiteral(line.Name)))];
        Chart_Career.Range = BeginsAtZero || seasons.Count == 0 ? null
            : (Math.Max(0, Lines.Min(line => seasons.Min(line.Value)) - Room), Lines.Max(line => seasons.Max(line.Value)) + Room);
    }
}
