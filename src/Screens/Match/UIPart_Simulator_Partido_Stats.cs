namespace Benchside.Screens;

/// <summary>
/// Both sides of the running match, figure by figure. The side that is ahead in one is marked, and what a line of the
/// commentary changes lights up for a moment.
/// </summary>
public sealed class UIPart_Simulator_Partido_Stats : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <param name="Head">Its key.</param>
    /// <param name="Text">What is shown.</param>
    /// <param name="Value">What the sides are compared by: the higher the better.</param>
    public sealed record Figure(string Head, Func<clsEstadistica, string> Text, Func<clsEstadistica, float> Value)
    {
        internal static Figure Good(string head, Func<clsEstadistica, int> count) =>
            new(head, line => LocaleManager.formatNumber(count(line)), line => count(line));

        internal static Figure Bad(string head, Func<clsEstadistica, int> count) => Good(head, count) with { Value = line => -count(line) };

        /// <summary>Compared by how many went in of those that were tried.</summary>
        internal static Figure Shots(string head, Func<clsEstadistica, (int Made, int Tried)> shots) => new(
            head,
            line => shots(line) is (var made, > 0 and var tried) ? $"{made}/{tried}{(Theme.IsHandheld ? "" : $" ({made * 100 / tried}%)")}" : "0",
            line => shots(line) is (var made, > 0 and var tried) ? (float)made / tried : 0);
    }

    /// <summary>One figure of one side.</summary>
    /// <param name="Mark">Filled while the side is ahead.</param>
    public sealed record Cell(Text Text, Panel Mark);

    public static IReadOnlyList<Figure> Figures { get; } =
    [
        Figure.Good("_ui_simulator_points", line => line.GetPuntos()),
        Figure.Shots("_ui_simulator_statistics_two_shots_short", line => (line.iCanastas2, line.iIntentos2)),
        Figure.Shots("_ui_simulator_statistics_three_shots_short", line => (line.iCanastas3, line.iIntentos3)),
        Figure.Shots("_ui_simulator_free_throws", line => (line.iCanastas1, line.iIntentos1)),
        Figure.Good("_ui_simulator_rebounds", line => line.GetRebotes()),
        Figure.Good("_ui_simulator_assists", line => line.iAsistencias),
        Figure.Good("_ui_simulator_steals", line => line.iRecuperaciones),
        Figure.Bad("_ui_simulator_turnovers", line => line.iPerdidas),
        Figure.Good("_ui_simulator_blocks", line => line.iTapones),
        Figure.Bad("_ui_simulator_personal_fouls", line => line.GetPersonales()),
        Figure.Good("_ui_simulator_rating", line => line.GetValoracion()),
    ];

    /// <summary>In the order of the figures.</summary>
    public required IReadOnlyList<Cell> Local { get; init; }

    public required IReadOnlyList<Cell> Visiting { get; init; }

    public required Component Team_Local { get; init; }

    public required Component Team_Visiting { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        Team_Local.Fill(DAO_TEAM.GetTeam(SIMULATOR_LINKER.GetTeamLocal()?.lID ?? 0));
        Team_Visiting.Fill(DAO_TEAM.GetTeam(SIMULATOR_LINKER.GetTeamVisiting()?.lID ?? 0));
        UpdateData();
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
    }

    /// <param name="line">What has just happened; null fills every cell without a light.</param>
    public void UpdateData(COutputMatchWriter.TLine? line = null)
    {
        var local = managerMatch.GetToldEstadistica(SIMULATOR_LINKER.GetTeamLocal());
        var visiting = managerMatch.GetToldEstadistica(SIMULATOR_LINKER.GetTeamVisiting());
        foreach (var (i, figure) in Figures.Index())
        {
            int lead = figure.Value(local).CompareTo(figure.Value(visiting));
            Show(Local[i], figure.Text(local), lead > 0, line is not null);
            Show(Visiting[i], figure.Text(visiting), lead < 0, line is not null);
        }
    }

    private void Show(Cell cell, string text, bool isAhead, bool isNews)
    {
        cell.Mark.Fill = isAhead ? configuration.Colors.Color_good.WithAlpha(0.16f) : default(Colour?);
        if (cell.Text.Value == text)
            return;
        cell.Text.Value = text;
        if (isNews)
            cell.Text.LightUp(configuration.Colors.Color_UpdateStat);
    }

    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (!managerMatch.forceQuarterEnd && SIMULATOR_LINKER.IsCommentStat(e.infoRowComment.comment))
            UpdateData(e.infoRowComment.comment);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => UpdateData();
}
