/*
 * Shows one of two views: the five starters with their own fit, or, while a row with a known
 * player is selected, that player's percentage at each position. FillData loads the club's line-up
 * and subscribes to the row selection event; each event then reaches UpdateSelection, which
 * switches the containers and fills the visible one. Clicks and drops on a place are handed to the
 * matching slot of Lineup, so this class changes no line-up itself. OnDisabled ends the
 * subscription, and FillData has to run again before selections are followed.
 */
namespace Benchside.Screens;

/// <summary>
/// The starting five at their places; while somebody is chosen, how well he plays each of the five positions. A place
/// can be clicked, and takes players that are carried to it, like its row in the list.
/// </summary>
public sealed class UIFillData_Team_Lineup_Court : VarnoBehaviour, IFIllData_TEAM
{
    private List<CTeam_lineup_position> allLineupPositions = [];

    public bool AutoFill { get; init; } = true;

    public required UIFillData_Team_Lineup Lineup { get; init; }

    public required SceneObject Container_Players { get; init; }

    public required SceneObject Container_Positions { get; init; }

    /// <summary>One place of each kind for every position, from the point guard to the centre.</summary>
    public required IReadOnlyList<Component> playerInfos { get; init; }

    public required IReadOnlyList<UIPart_Bplayer_Position_Box> playerInfoPositions { get; init; }

    public required IReadOnlyList<UIPart_Bplayer_Position_Box> positionBoxes { get; init; }

    public required IReadOnlyList<Text> Text_PositionPercentages { get; init; }

    /// <summary>What is clicked for each position, in both views.</summary>
    public IReadOnlyList<(Button Button, DropTarget Target, int Position)> Places { get; init; } = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (button, target, position) in Places)
        {
            button.Clicked += () => At(position, Lineup.OnSlotClicked);
            // Something carried counts as a player when GetAbove finds his box for it; all else is
            // refused.
            target.Accepts = carried => carried.GetAbove<UIFillData_Team_Lineup_Bplayer>() is not null;
            target.Dropped += _ => At(position, Lineup.OnBplayerDropped);
        }
    }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Lineup_RowSelectionChange>(OnRowSelectionChange);

    public void FillData(CTEAM? myTeam)
    {
        if (myTeam is null)
        {
            Fillempty();
            return;
        }
        allLineupPositions = DAO_Team_lineup_position.GetLineupFromTeam(myTeam.id);
        UpdateSelection(null);
        EventManager.AddListener<GameEvent_Lineup_RowSelectionChange>(OnRowSelectionChange);
    }

    public void Fillempty() => Container_Players.Active = Container_Positions.Active = false;

    public void UpdateSelection(CTeam_lineup_position? selectedLineup)
    {
        // The view depends on whether a player is found, not on whether a row was given: a
        // selected row without a known player shows the five as well.
        var selected = DAO_Bplayer.GetBplayer(selectedLineup?.id_bplayer ?? 0);
        Container_Players.Active = selected is null;
        Container_Positions.Active = selected is not null;
        for (int i = 0; i < positionBoxes.Count && selected is not null; i++)
        {
            short aptitude = Aptitude(selected, i);
            positionBoxes[i].SetupSlot(i + 1, aptitude);
            Text_PositionPercentages[i].Value = LocaleManager.formatNumber(aptitude) + "%";
        }
        for (int i = 0; i < playerInfos.Count && selected is null; i++)
        {
            // The list is read by index, so its first five rows have to be places 1 to 5 in order.
            // A shorter list yields id 0 here instead of an exception.
            var bplayer = DAO_Bplayer.GetBplayer(allLineupPositions.ElementAtOrDefault(i)?.id_bplayer ?? 0);
            playerInfos[i].Fill(bplayer);
            playerInfoPositions[i].SetupSlot(i + 1, Aptitude(bplayer, i));
        }
    }

    /// <summary>
    /// Places count from 0 here and positions from 1, so place 0 asks for position 1 and place 4
    /// for position 5.
    /// </summary>
    private static short Aptitude(CBplayer? bplayer, int place) => DAO_Bplayer.GetAverageMultiplierByPosition(bplayer, (N_BPLAYER_POSITION)(place + 1));

    private void At(int position, Action<UIFillData_Team_Lineup_Slot> act)
    {
        // Position 1 is slot 0. A position without a slot gives null, and the click or drop then
        // does nothing.
        if (Lineup.Slots.ElementAtOrDefault(position - 1) is { } slot)
            act(slot);
    }

    private void OnRowSelectionChange(GameEvent_Lineup_RowSelectionChange e) => UpdateSelection(e.lineupPosition);
}
