namespace Benchside.Screens;

/// <summary>All players of a phase with what they did there.</summary>
public sealed class UICompetition_MoreStats : UICompetition
{
    public required UIPart_Competition_MoreStats_List statsListPanel { get; init; }

    /// <summary>Who comes from a list of leaders sees that statistic first.</summary>
    protected override CompetitionView Choose(CompetitionView view)
    {
        long asked = GetScreenData<UIData_COMPETITION>().ExtraData;
        statsListPanel.OrderBy(asked >= 0 ? (BplayerStatType)asked : BplayerStatType.Performance_Index_Rating);
        return base.Choose(view);
    }
}

/// <summary>A player's statistics for one club of the phase.</summary>
public sealed record PhaseStatsLine(CBplayer Player, CTEAM? Team, CStats_phase_bplayer Stats);

/// <summary>A column of the table, and what it is sorted by.</summary>
/// <param name="Head">The key of its title.</param>
/// <param name="Stat">The statistic that leads here from elsewhere.</param>
public sealed record PhaseStatsColumn(string Head, float Width, Func<PhaseStatsLine, IComparable?> Value, BplayerStatType Stat = BplayerStatType.None)
{
    /// <summary>Names begin at their first letter, numbers with the highest.</summary>
    public bool IsText { get; private init; }

    public static IReadOnlyList<PhaseStatsColumn> All { get; } =
    [
        new("_ui_frame_player", 0, line => DAO_Bplayer.GetPlayerSurName(line.Player)) { IsText = true },
        new("_ui_lbl_club", 210, line => DAO_TEAM.GetTeamName(line.Team)) { IsText = true },
        new("_ui_lbl_position_short", 60, line => line.Player.n_bplayer_position) { IsText = true },
        new("_ui_lbl_matches_short", 52, line => line.Stats.matches),
        Average("_ui_lbl_minutes_short", stats => stats.minutes_played, 62),
        Average("_ui_lbl_points_short", stats => stats.points, 62, BplayerStatType.Score),
        Share("_ui_lbl_two_points_short", stats => stats.two_point_field_goals_made, stats => stats.two_point_field_goals_attempted),
        Share("_ui_lbl_three_points_short", stats => stats.three_point_field_goals_made, stats => stats.three_point_field_goals_attempted),
        Share("_ui_lbl_free_throws_short", stats => stats.free_throws_made, stats => stats.free_throws_attempted),
        Average("_ui_lbl_rebounds_short", stats => stats.rebounds_defensive + stats.rebounds_offensive, 62, BplayerStatType.Rebounds),
        Average("_ui_lbl_assists_short", stats => stats.assists, 62, BplayerStatType.Assists),
        Average("_ui_lbl_steals_short", stats => stats.steals, 62, BplayerStatType.Steals),
        Average("_ui_lbl_blocks_short", stats => stats.blocks_in_favor, 62, BplayerStatType.Blocks),
        Average("_ui_lbl_evaluation_short", stats => stats.performance_index_rating, 66, BplayerStatType.Performance_Index_Rating),
    ];

    private static PhaseStatsColumn Average(string head, Func<CStats_phase_bplayer, float> total, float width, BplayerStatType stat = BplayerStatType.None) =>
        new(head, width, line => line.Stats.matches < 1 ? 0 : total(line.Stats) / line.Stats.matches, stat);

    private static PhaseStatsColumn Share(string head, Func<CStats_phase_bplayer, int> made, Func<CStats_phase_bplayer, int> tried) =>
        new(head, 58, line => tried(line.Stats) < 1 ? 0f : made(line.Stats) / (float)tried(line.Stats));
}

/// <summary>The table: its heads sort it, the page's filters narrow it.</summary>
public sealed class UIPart_Competition_MoreStats_List : CompetitionBinder
{
    private List<PhaseStatsLine> AllStats = [];
    private PhaseStatsColumn orderKey = PhaseStatsColumn.All[^1];
    private bool orderAscending;
    private CTEAM? team, myTeam;
    private N_BPLAYER_POSITION position;

    public bool Is_Junior { get; init; }

    public required ScrollList<PhaseStatsLine, UIPart_Competition_MoreStats_List_Row> Rows { get; init; }

    /// <summary>One above each column.</summary>
    public required IReadOnlyList<Button> Buttons_Order { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (button, column) in Buttons_Order.Zip(PhaseStatsColumn.All))
            button.Clicked += () => Order(column, column == orderKey ? !orderAscending : column.IsText);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EventManager.AddListener<GameEvent_UI_ChangeTeam>(OnGameEvent_UI_ChangeTeam);
        EventManager.AddListener<GameEvent_UI_ChangePosition>(OnGameEvent_UI_ChangePosition);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        EventManager.RemoveListener<GameEvent_UI_ChangeTeam>(OnGameEvent_UI_ChangeTeam);
        EventManager.RemoveListener<GameEvent_UI_ChangePosition>(OnGameEvent_UI_ChangePosition);
    }

    /// <summary>Before it is filled; a new look at the page begins without filters.</summary>
    public void OrderBy(BplayerStatType statType)
    {
        position = N_BPLAYER_POSITION.None;
        (orderKey, orderAscending) = (PhaseStatsColumn.All.FirstOrDefault(column => column.Stat == statType) ?? PhaseStatsColumn.All[^1], false);
    }

    protected override void Show()
    {
        (team, myTeam) = (null, DAO_TEAM.GetMyTeam());
        AllStats = [];
        if (View.Phase is { } phase)
            foreach (var row in DB.Stats_phase_bplayer.WithId_phase(phase.id))
                if (row.junior == Is_Junior && row.matches > 0 && DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player)
                    AllStats.Add(new(player, DAO_TEAM.GetTeam(row.id_team), row));
        Order(orderKey, orderAscending);
    }

    private void OnGameEvent_UI_ChangeTeam(GameEvent_UI_ChangeTeam e)
    {
        team = e.newTeam;
        DrawList();
    }

    private void OnGameEvent_UI_ChangePosition(GameEvent_UI_ChangePosition e)
    {
        position = e.newPosition;
        DrawList();
    }

    private void Order(PhaseStatsColumn column, bool isAscending)
    {
        (orderKey, orderAscending) = (column, isAscending);
        foreach (var (button, its) in Buttons_Order.Zip(PhaseStatsColumn.All))
            button.Object.Get<Panel>()!.IsOn = its == column;
        AllStats = [.. isAscending ? AllStats.OrderBy(column.Value) : AllStats.OrderByDescending(column.Value)];
        DrawList();
    }

    private void DrawList()
    {
        Rows.Items = [.. AllStats.Where(line => (team is null || line.Team == team)
            && (position == N_BPLAYER_POSITION.None || line.Player.Position == position))];
        Rows.View.ScrollTo(0);
    }

    public void Fill(UIPart_Competition_MoreStats_List_Row row, PhaseStatsLine line) => row.SetUp(line, line.Team is not null && line.Team == myTeam);
}

public sealed class UIPart_Competition_MoreStats_List_Row : Component
{
    public required UIPart_Bplayer_PhaseStats Part_PhaseStats { get; init; }

    public void SetUp(PhaseStatsLine line, bool isMine)
    {
        this.Fill(line.Player);
        this.Fill(line.Team);
        Part_PhaseStats.SetUp(line.Player, line.Stats);
        Object.Get<Panel>()!.IsOn = isMine;
    }
}
