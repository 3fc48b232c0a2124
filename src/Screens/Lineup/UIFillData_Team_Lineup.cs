namespace Benchside.Screens;

/// <summary>
/// All places of the line-up, with the players in them. A click chooses a place, a click on another one swaps the two;
/// a player that is carried to a place does the same at once.
/// </summary>
public sealed class UIFillData_Team_Lineup : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;

    /// <summary>Boxes that no place needs now. None is ever destroyed.</summary>
    private readonly List<UIFillData_Team_Lineup_Bplayer> freeBplayerBoxes = [];

    private List<CTeam_lineup_position> allLineupPositions = [];
    private Dictionary<long, int> teamSuggestedMinutes = [];
    private UIFillData_Team_Lineup_Slot? selectedSlot;

    private event Action<int>? Broadcast_GlobalAvailableMinutes;

    public bool Autofill { get; init; } = true;

    bool IFIllData_<CTEAM>.AutoFill => Autofill;

    /// <summary>Hidden; the unused boxes wait in it.</summary>
    public required SceneObject Container_FreeBplayerBoxes { get; init; }

    public required Template<UIFillData_Team_Lineup_Bplayer> Template_BplayerBox { get; init; }

    /// <summary>For squads with more players than the template has places.</summary>
    public required Template<UIFillData_Team_Lineup_Slot> Template_Slot { get; init; }

    public IReadOnlyList<UIFillData_Team_Lineup_Slot> Slots { get; private set; } = [];

    /// <summary>Minutes of the match that nobody plays yet; negative when more are planned than it has.</summary>
    public int TEAM_FREE_MINUTES { get; private set; }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);

    public void FillData(CTEAM? myTeam)
    {
        if (myTeam is null)
            return;
        allLineupPositions = DAO_Team_lineup_position.GetLineupFromTeam(myTeam.id);
        UpdateTotalMinutesCount();
        teamSuggestedMinutes = DAO_Bplayer_contract.GetSuggestedMinutesForMyTeam(myTeam.id, false);
        selectedSlot = null;
        Slots = Object.All<UIFillData_Team_Lineup_Slot>();
        if (Slots.Count == 0)
            return;
        for (int missing = allLineupPositions.Skip(Slots.Count).Count(row => row.id_bplayer != 0); missing > 0; missing--)
            Template_Slot.Under(Slots[0].Object.Parent!);
        Slots = Object.All<UIFillData_Team_Lineup_Slot>();
        for (int i = 0; i < Slots.Count; i++)
            Slots[i].SetUp(i + 1, teamSuggestedMinutes, this);
        foreach (var slot in Slots)
        {
            var row = allLineupPositions.Find(row => row.num_position == slot.LineupNumber);
            slot.SetBplayer(row, row is { id_bplayer: > 0 } ? GetFreeBplayerBox() : null);
        }
        EventManager.AddListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);
    }

    public void Fillempty() { }

    public void UpdateTotalMinutesCount()
    {
        int planned = allLineupPositions.Where(row => row.aligned && row.id_bplayer > 0).Sum(row => Math.Max(0, row.minutes));
        TEAM_FREE_MINUTES = DAO_COMPETITION.GetMatch_TotalMinutes(null) - planned;
        Raise(Broadcast_GlobalAvailableMinutes, TEAM_FREE_MINUTES);
    }

    public UIFillData_Team_Lineup_Bplayer GetFreeBplayerBox()
    {
        if (freeBplayerBoxes.Count > 0)
        {
            var free = freeBplayerBoxes[0];
            freeBplayerBoxes.RemoveAt(0);
            return free;
        }
        var box = Template_BplayerBox.Under(Container_FreeBplayerBoxes);
        Broadcast_GlobalAvailableMinutes += box.OnUpdateGlobalAvailableMinutes;
        box.OnUpdateGlobalAvailableMinutes(TEAM_FREE_MINUTES);
        return box;
    }

    public void ReleaseBplayerBox(UIFillData_Team_Lineup_Bplayer box)
    {
        freeBplayerBoxes.Add(box);
        box.Hide();
        Container_FreeBplayerBoxes.Add(box.Object);
    }

    public void OnSlotClicked(UIFillData_Team_Lineup_Slot slot)
    {
        if (slot.LineupPosition is null)
            return;
        if (selectedSlot is null)
            Select(slot);
        else if (selectedSlot == slot)
            Select(null);
        else
            Swap(selectedSlot, slot);
    }

    /// <summary>Chosen while he is carried, so that the page shows where he plays well.</summary>
    public void OnBplayerCarried(UIFillData_Team_Lineup_Slot from, bool isCarried)
    {
        if (isCarried)
            Select(from);
        else if (selectedSlot == from)
            Select(null);
    }

    /// <summary>Puts the player who is chosen or carried into a place.</summary>
    public void OnBplayerDropped(UIFillData_Team_Lineup_Slot slot)
    {
        if (selectedSlot is not null && selectedSlot != slot && slot.LineupPosition is not null)
            Swap(selectedSlot, slot);
    }

    public static void OnSlotHoverChange(UIFillData_Team_Lineup_Slot slot, bool isOver)
    {
        if (slot.LineupPosition is { } row)
            EventManager.TriggerEvent(new GameEvent_Lineup_RowHoverChange(row, isOver));
    }

    private void Select(UIFillData_Team_Lineup_Slot? slot)
    {
        selectedSlot?.SetSelected(false);
        selectedSlot = slot;
        slot?.SetSelected(true);
        EventManager.TriggerEvent(new GameEvent_Lineup_RowSelectionChange(slot?.LineupPosition));
    }

    private void Swap(UIFillData_Team_Lineup_Slot from, UIFillData_Team_Lineup_Slot to)
    {
        if (from.LineupPosition is not { } row1 || to.LineupPosition is not { } row2)
            return;
        manager_Coach.Lineup_SwitchRowPositions(row1, row2);
        var (box1, box2) = (from.CurrentBplayerBox, to.CurrentBplayerBox);
        from.UpdateBplayerRow(box2);
        to.UpdateBplayerRow(box1);
        EventManager.TriggerEvent(new GameEvent_Lineup_PositionSwitch(row1, row2));
        UpdateTotalMinutesCount();
        Select(null);
    }

    private void OnLineupMinutesChange(GameEvent_Lineup_MinutesChange e) => UpdateTotalMinutesCount();
}
