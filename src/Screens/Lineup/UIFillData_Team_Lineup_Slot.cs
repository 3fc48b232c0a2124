namespace Benchside.Screens;

/// <summary>One place of the line-up. It keeps its row; only the players move, each with his box.</summary>
public sealed class UIFillData_Team_Lineup_Slot : VarnoBehaviour, IPointerMove
{
    /// <summary>The colour of a position without a player.</summary>
    private const int Neutral = 50;

    private UIFillData_Team_Lineup? list;
    private Dictionary<long, int> teamSuggestedMinutes = [];

    /// <summary>Takes the player's box.</summary>
    public required SceneObject Container_BplayerBox { get; init; }

    public required Button Button_SelectSlot { get; init; }

    /// <summary>Shown as chosen.</summary>
    public required Panel Image_Selected { get; init; }

    /// <summary>For the starters: how well the player fits.</summary>
    public UIPart_Bplayer_Position_Box? Box_position { get; init; }

    /// <summary>For the others: their number on the bench.</summary>
    public Text? Text_Number { get; init; }

    /// <summary>Takes players that are carried here.</summary>
    public DropTarget? Target { get; init; }

    /// <summary>Shown while nobody has the place.</summary>
    public Text? Text_Empty { get; init; }

    /// <summary>From 1; the first five are the positions.</summary>
    public int LineupNumber { get; private set; }

    /// <summary>Null for a place that the club's line-up doesn't have.</summary>
    public CTeam_lineup_position? LineupPosition { get; private set; }

    public UIFillData_Team_Lineup_Bplayer? CurrentBplayerBox { get; private set; }

    public bool IsSelected => Image_Selected.IsOn;

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_SelectSlot.Clicked += () => list?.OnSlotClicked(this);
        if (Target is null)
            return;
        Target.Accepts = carried => LineupPosition is not null && carried.GetAbove<UIFillData_Team_Lineup_Bplayer>() is not null;
        Target.Dropped += _ => list?.OnBplayerDropped(this);
    }

    public void SetUp(int lineupNumber, Dictionary<long, int> suggestedMinutes, UIFillData_Team_Lineup owner)
    {
        (LineupNumber, teamSuggestedMinutes, list) = (lineupNumber, suggestedMinutes, owner);
        if (CurrentBplayerBox is { } box)
            owner.ReleaseBplayerBox(box);
        LineupPosition = null;
        Keep(null);
        Text_Number?.Value = LocaleManager.formatNumber(lineupNumber);
        SetSelected(false);
    }

    /// <param name="box">Null leaves the place empty.</param>
    public void SetBplayer(CTeam_lineup_position? row, UIFillData_Team_Lineup_Bplayer? box)
    {
        LineupPosition = row;
        if (row is null || box is null)
            return;
        var bplayer = DAO_Bplayer.GetBplayer(row.id_bplayer);
        bool isbplayerShapeLow = DAO_Bplayer_state.IsBplayerShapeLow(bplayer?.State);
        Keep(box);
        box.SetUp(row, isbplayerShapeLow ? 0 : teamSuggestedMinutes.GetValueOrDefault(row.id_bplayer));
    }

    /// <summary>Another player sits here now.</summary>
    public void UpdateBplayerRow(UIFillData_Team_Lineup_Bplayer? box)
    {
        Keep(box);
        if (LineupPosition is { } row)
            box?.SwitchLineup(row);
    }

    public void SetSelected(bool isSelected) => Image_Selected.IsOn = isSelected;

    void IPointerMove.OnPointerEnter(Pointer pointer) => UIFillData_Team_Lineup.OnSlotHoverChange(this, true);

    void IPointerMove.OnPointerExit(Pointer pointer) => UIFillData_Team_Lineup.OnSlotHoverChange(this, false);

    /// <summary>He is being carried away, or let go again.</summary>
    internal void OnCarried(bool isCarried) => list?.OnBplayerCarried(this, isCarried);

    private void Keep(UIFillData_Team_Lineup_Bplayer? box)
    {
        CurrentBplayerBox = box;
        var bplayer = LineupPosition is { } row ? DAO_Bplayer.GetBplayer(row.id_bplayer) : null;
        Box_position?.SetupSlot(LineupNumber,
            bplayer is null ? Neutral : DAO_Bplayer.GetAverageMultiplierByPosition(bplayer, (N_BPLAYER_POSITION)LineupNumber));
        if (box is not null)
            Container_BplayerBox.Add(box.Object);
        if (Text_Empty is not null)
            Text_Empty.Object.Active = box is null;
    }
}
