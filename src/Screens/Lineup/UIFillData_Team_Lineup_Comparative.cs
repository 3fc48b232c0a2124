namespace Benchside.Screens;

/// <summary>The season of two players side by side: the chosen one, and the one under the pointer.</summary>
public sealed class UIFillData_Team_Lineup_Comparative : VarnoBehaviour, IFIllData_TEAM
{
    private readonly Dictionary<long, CStats_phase_bplayer> bplayerGlobalStats = [];
    private CBplayer? bplayer1, bplayer2, selectedBplayer;

    public bool AutoFill { get; init; } = true;

    public required UIFillData_Bplayer_Info Bplayer_Info_1 { get; init; }

    public required UIFillData_Bplayer_Info Bplayer_Info_2 { get; init; }

    /// <summary>Says how to compare, while nobody is shown.</summary>
    public Text? Text_Hint { get; init; }

    public required Text Text_points_1 { get; init; }

    public required Text Text_rebounds_1 { get; init; }

    public required Text Text_assists_1 { get; init; }

    public required Text Text_rating_1 { get; init; }

    public required Text Text_points_2 { get; init; }

    public required Text Text_rebounds_2 { get; init; }

    public required Text Text_assists_2 { get; init; }

    public required Text Text_rating_2 { get; init; }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Lineup_RowSelectionChange>(OnRowSelectionChange);
        EventManager.RemoveListener<GameEvent_Lineup_RowHoverChange>(OnRowHoverChange);
    }

    public void FillData(CTEAM? myTeam)
    {
        selectedBplayer = null;
        bplayerGlobalStats.Clear();
        foreach (var row in myTeam is null ? [] : DAO_Team_lineup_position.GetLineupFromTeam(myTeam.id))
            if (row.id_bplayer > 0 && DAO_Stats_phase_bplayer.GetGlobalPhaseStatsByBplayer(DAO_Bplayer.GetBplayer(row.id_bplayer), false) is { } stats)
                bplayerGlobalStats.TryAdd(row.id_bplayer, stats);
        Fillempty();
        if (myTeam is null)
            return;
        EventManager.AddListener<GameEvent_Lineup_RowSelectionChange>(OnRowSelectionChange);
        EventManager.AddListener<GameEvent_Lineup_RowHoverChange>(OnRowHoverChange);
    }

    public void Fillempty()
    {
        (bplayer1, bplayer2) = (null, null);
        Show(null, Bplayer_Info_1, Text_points_1, Text_rebounds_1, Text_assists_1, Text_rating_1);
        Show(null, Bplayer_Info_2, Text_points_2, Text_rebounds_2, Text_assists_2, Text_rating_2);
    }

    public void UpdateBPlayer1(CBplayer? bplayer)
    {
        if (bplayer is not null && bplayer1 == bplayer)
            return;
        bplayer1 = bplayer;
        Show(bplayer, Bplayer_Info_1, Text_points_1, Text_rebounds_1, Text_assists_1, Text_rating_1);
    }

    public void UpdateBPlayer2(CBplayer? bplayer)
    {
        if (bplayer is not null && bplayer2 == bplayer)
            return;
        bplayer2 = bplayer;
        Show(bplayer, Bplayer_Info_2, Text_points_2, Text_rebounds_2, Text_assists_2, Text_rating_2);
    }

    private void Show(CBplayer? bplayer, UIFillData_Bplayer_Info info, Text points, Text rebounds, Text assists, Text rating)
    {
        info.FillData(bplayer);
        info.Object.Visible = bplayer is not null;
        Text_Hint?.Object.Visible = bplayer1 is null && bplayer2 is null;
        var stats = bplayer is null ? null : bplayerGlobalStats.GetValueOrDefault(bplayer.id);
        points.Value = PerMatch(stats, stats?.points);
        rebounds.Value = PerMatch(stats, stats?.rebounds_defensive + stats?.rebounds_offensive);
        assists.Value = PerMatch(stats, stats?.assists);
        rating.Value = PerMatch(stats, stats?.performance_index_rating);
    }

    private static string PerMatch(CStats_phase_bplayer? stats, int? sum) =>
        stats is not { matches: > 0 } || sum is null ? "-" : Numbers.PerMatch(sum.Value, stats.matches);

    private void OnRowSelectionChange(GameEvent_Lineup_RowSelectionChange e)
    {
        selectedBplayer = BplayerOf(e.lineupPosition);
        if (selectedBplayer is null)
            Fillempty();
        else
            UpdateBPlayer1(selectedBplayer);
    }

    private void OnRowHoverChange(GameEvent_Lineup_RowHoverChange e)
    {
        var hovered = e.newHoverState ? BplayerOf(e.lineupPosition) : null;
        if (selectedBplayer is null)
            UpdateBPlayer1(hovered);
        else
            UpdateBPlayer2(hovered);
    }

    private static CBplayer? BplayerOf(CTeam_lineup_position? row) => row is { id_bplayer: > 0 } ? DAO_Bplayer.GetBplayer(row.id_bplayer) : null;
}
