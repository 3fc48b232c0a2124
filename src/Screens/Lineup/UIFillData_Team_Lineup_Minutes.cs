/*
 * Adds up the planned minutes under each player's own position and shows how many of the match are
 * left over. FillData loads the rows, sets up the boxes and subscribes to the minute and switch
 * events, which both lead to Update. UpdateMinuteCount has to run before UpdateMinuteDisplay,
 * which just writes out the stored sums. The sums, boxes and texts share one order, B, E, A, AP, P
 * at indices 0 to 4, and must be changed together.
 */
namespace Benchside.Screens;

/// <summary>The planned minutes by the players' own positions, and those of the match that nobody plays yet.</summary>
public sealed class UIFillData_Team_Lineup_Minutes : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    private readonly int[] position_minutes = new int[5];
    private List<CTeam_lineup_position> lineupPositions = [];
    /// <summary>
    /// What remains of the match, not the sum of the plan; it falls below zero when too much is
    /// planned.
    /// </summary>
    private int total_minutes;

    public bool AutoFill { get; init; } = true;

    public UIPart_Bplayer_Position_Box? positionBox_B { get; init; }

    public UIPart_Bplayer_Position_Box? positionBox_E { get; init; }

    public UIPart_Bplayer_Position_Box? positionBox_A { get; init; }

    public UIPart_Bplayer_Position_Box? positionBox_AP { get; init; }

    public UIPart_Bplayer_Position_Box? positionBox_P { get; init; }

    public required Text minutes_B { get; init; }

    public required Text minutes_E { get; init; }

    public required Text minutes_A { get; init; }

    public required Text minutes_AP { get; init; }

    public required Text minutes_P { get; init; }

    public required Text minutes_TOTAL { get; init; }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);
        EventManager.RemoveListener<GameEvent_Lineup_PositionSwitch>(OnLineupRowsChange);
    }

    public void FillData(CTEAM? myTeam)
    {
        // The rows are kept and not loaded again on an event, so a recount sees a change only if
        // it was made on these same objects.
        lineupPositions = myTeam is null ? [] : DAO_Team_lineup_position.GetLineupFromTeam(myTeam.id);
        UIPart_Bplayer_Position_Box?[] boxes = [positionBox_B, positionBox_E, positionBox_A, positionBox_AP, positionBox_P];
        for (int i = 0; i < boxes.Length; i++)
            boxes[i]?.SetupSlot(i + 1, 100);
        UpdateMinuteCount();
        UpdateMinuteDisplay();
        if (myTeam is null)
            return;
        EventManager.AddListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);
        EventManager.AddListener<GameEvent_Lineup_PositionSwitch>(OnLineupRowsChange);
    }

    public void Fillempty()
    {
        Array.Clear(position_minutes);
        // A count over no rows would leave the whole match as the remainder; this shows 0 instead.
        total_minutes = 0;
        UpdateMinuteDisplay();
    }

    public void UpdateMinuteCount()
    {
        // The loop adds to the old values, so without this each event would count the plan once
        // more.
        Array.Clear(position_minutes);
        foreach (var row in lineupPositions)
            if (row is { aligned: true, minutes: > 0, id_bplayer: > 0 } && DAO_Bplayer.GetBplayer(row.id_bplayer) is { } bplayer)
                position_minutes[Math.Clamp((int)bplayer.Position, 1, 5) - 1] += row.minutes;
        // Of 200 minutes with 195 planned, 5 remain; with 210 planned the result is -10.
        total_minutes = DAO_COMPETITION.GetMatch_TotalMinutes(null) - position_minutes.Sum();
    }

    public void UpdateMinuteDisplay()
    {
        Text[] texts = [minutes_B, minutes_E, minutes_A, minutes_AP, minutes_P];
        for (int i = 0; i < texts.Length; i++)
            texts[i].Value = LocaleManager.formatNumber(position_minutes[i]);
        minutes_TOTAL.Value = LocaleManager.formatNumber(total_minutes);
        var colors = configuration.Colors;
        // Zero means the plan fits exactly, above zero minutes are still free, below zero too many
        // are given out.
        minutes_TOTAL.Colour = total_minutes == 0 ? colors.ColorWin_Text : total_minutes > 0 ? colors.Color_regular : colors.ColorLose_Text;
    }

    private void OnLineupMinutesChange(GameEvent_Lineup_MinutesChange e) => Update();

    private void OnLineupRowsChange(GameEvent_Lineup_PositionSwitch e) => Update();

    private void Update()
    {
        UpdateMinuteCount();
        UpdateMinuteDisplay();
    }
}
