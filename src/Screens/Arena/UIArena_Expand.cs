/*
 * Lets the player pick blocks on the arena plan, see what they cost together and order the works.
 * The page keeps no selection of its own: it reads the builder of the arena scene again whenever a
 * selection event arrives or the page is filled. A second event, for the block pointed at, goes to
 * the popup, which shows that block and follows the pointer. An order passes through a
 * confirmation to the scene manager, which answers with a refusal text or an empty string.
 */
namespace Benchside.Screens;

/// <summary>Here the player chooses blocks on the plan of his arena and has them built.</summary>
public sealed class UIArena_Expand : UIArena
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public required Text Text_Total_Cost { get; init; }

    /// <summary>How much of the time is saved by building together.</summary>
    public required Text Text_Total_Time { get; init; }

    /// <summary>How many blocks are chosen, or until when works go on.</summary>
    public required Text Text_State { get; init; }

    public required Button Button_Start_Expand { get; init; }

    public required Button Button_Restore_Arena { get; init; }

    public required UIPopup_Arena_Expand_Info Popup_Expand_Info { get; init; }

    /// <summary>
    /// Zero too when there is no arena scene or builder, so a count above zero proves that
    /// manager_Scene_Arena is set. ShowTotals relies on this.
    /// </summary>
    private int Blocks => manager_Scene_Arena?.ArenaBuilder?.GetSelectedArenaItems().Count ?? 0;

    private bool IsUnderConstruction => Arena is not null && DAO_Arena_data_stand.IsAnyStandInConstruction(Arena.id);

    protected override void OnInit()
    {
        base.OnInit();
        Button_Start_Expand.Clicked += AskToBuild;
        Button_Restore_Arena.Clicked += () => manager_Scene_Arena?.ClearArenaBuilderSelection();
    }

    /// <summary>
    /// Without an arena scene the first call does nothing, and the base method requests this page
    /// and loads that scene.
    /// </summary>
    protected override void OnOpen()
    {
        manager_Scene_Arena?.ShowArenaBuilder();
        base.OnOpen();
        EventManager.AddListener<GameEvent_UI_Popup_ArenaBuilder>(OnPointedAt);
        EventManager.AddListener<GameEvent_UI_Popup_ArenaBuilder_SelectionChange>(OnSelectionChange);
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        base.OnClose(isBeingDestroyed);
        EventManager.RemoveListener<GameEvent_UI_Popup_ArenaBuilder>(OnPointedAt);
        EventManager.RemoveListener<GameEvent_UI_Popup_ArenaBuilder_SelectionChange>(OnSelectionChange);
        // The listeners go in both cases, but when the page is being destroyed the scene and the
        // popup are left alone.
        if (isBeingDestroyed)
            return;
        manager_Scene_Arena?.ShowArenaInterior();
        Popup_Expand_Info.Setup(null);
    }

    protected override void Fill()
    {
        base.Fill();
        // The popup's texts are computed only in Setup, so a refill hides it until a block is
        // pointed at again.
        Popup_Expand_Info.Setup(null);
        ShowTotals();
    }

    private void OnSelectionChange(GameEvent_UI_Popup_ArenaBuilder_SelectionChange e) => ShowTotals();

    private void OnPointedAt(GameEvent_UI_Popup_ArenaBuilder e) => Popup_Expand_Info.Setup(e.itemExpand);

    private void ShowTotals()
    {
        int blocks = Blocks;
        // Three chosen blocks and no works give true. With works under way it is false whatever is
        // chosen, so cost and time show a dash and both buttons are off.
        bool canBuild = blocks > 0 && !IsUnderConstruction;
        Text_Total_Cost.Value = canBuild ? LocaleManager.formatMoney(manager_Scene_Arena!.GetBuilderconstruction_TotalCost()) : "-";
        // A cost equal to the club's money is not marked. The colour only warns, as the buttons
        // follow canBuild alone.
        Text_Total_Cost.Colour = canBuild && manager_Scene_Arena!.GetBuilderconstruction_TotalCost() > DAO_Team_finances.GetMyTeamMoney() ? "bad" : null;
        Text_Total_Time.Value = canBuild ? Saved() : "-";
        // Works take precedence over a selection. Of several stands being built the latest end
        // date counts, for until then some stand is still in construction.
        Text_State.Value = IsUnderConstruction
            ? LocaleManager.getLiteral("_ui_arena_works_until", "date",
                LocaleManager.formatDate(DAO_Arena_data_stand.GetArenaStands_InConstruction(Arena!.id).Max(stand => stand.date_construction_end)))
            : blocks == 0 ? LocaleManager.getLiteral("_ui_arena_choose_blocks")
            : LocaleManager.Plural("_ui_arena_block_chosen", "_ui_arena_blocks_chosen", blocks);
        Button_Start_Expand.IsInteractable = Button_Restore_Arena.IsInteractable = canBuild;
    }

    /// <summary>
    /// The value is already a percentage: 15 is shown as 15 with the symbol behind it, without
    /// scaling.
    /// </summary>
    private string Saved() =>
        LocaleManager.formatNumber(manager_Scene_Arena!.GetBuilderConstruction_Time_BulkDiscount()) + LocaleManager.getLiteral("Percent_symbol");

    /// <summary>
    /// Reached through a button that is on only while canBuild holds, which is why the scene
    /// manager is taken as present.
    /// </summary>
    private void AskToBuild()
    {
        string question = LocaleManager.getLiteral("_ui_arena_build_confirmation", "total_cost",
            LocaleManager.formatMoney(manager_Scene_Arena!.GetBuilderconstruction_TotalCost()), "total_discount", Saved());
        module_Popups.ShowPopup_Confirmation(question, isSure =>
        {
            // A second answer would find the works under way.
            if (!isSure || IsUnderConstruction)
                return;
            // An empty answer means that the works have started, and the interface is told to
            // refresh. Other answers are shown to the player as they are.
            string refusal = manager_Scene_Arena.StartConstruction_ArenaBuilder(Arena!);
            if (refusal.Length > 0)
                module_Popups.ShowPopup_Alert(refusal);
            else
                EventManager.TriggerEvent(new GameEvent_RefreshUI());
        });
    }
}

/// <summary>Beside the pointer: what the block under it would become, for how much money and time, or when it is ready.</summary>
public sealed class UIPopup_Arena_Expand_Info : VarnoBehaviour, IFrame
{
    private const float FromPointer = 26;

    public required Text Text_MainTitle { get; init; }

    public required Text Text_SecondaryTitle { get; init; }

    public required Text Text_Total_Cost { get; init; }

    public required Text Text_Total_Time { get; init; }

    public required Component Row_Cost { get; init; }

    /// <summary>Nothing can be ordered before the works end.</summary>
    public required Component Row_UnderConstruction { get; init; }

    /// <summary>
    /// Null hides the popup. A VIP block is shown only while it is being built. Visibility is set
    /// before the early return, so a hidden popup keeps its old texts and they are written anew at
    /// the next block.
    /// </summary>
    public void Setup(BuilderStand? block)
    {
        bool isBuilding = block?.ItemState == ArenaBuilder.ItemBuilderState.UnderConstruction;
        Object.Active = block is not null && (isBuilding || block.StandType != N_ARENA_STAND_TYPE.VIP);
        if (block is null || !Object.Active || DAO_TEAM.GetMyTeam() is not { } team || DAO_TEAM.GetTeamArena(team) is not { } arena)
            return;
        var order = block.Order;
        Text_MainTitle.Value = DAO_ARENA.GetLiteralStand(block.Ring);
        Text_SecondaryTitle.Value =
            $"+{LocaleManager.formatNumber(1000)} {LocaleManager.getLiteral($"_ui_arena_expand_{order.Target.ToString().ToLowerInvariant()}")}";
        Row_Cost.Object.Active = !isBuilding;
        Text_Total_Cost.Value = LocaleManager.formatMoney(order.Cost);
        // For a block being built this is the time still left, for another one the full duration
        // of its order.
        Text_Total_Time.Value = isBuilding
            ? LocaleManager.FormatDaysRemaining(
                DAO_Arena_data_stand.GetArenaStand_ConstructionRemainingTime(DAO_Arena_data_stand.GetArenaDataStand(arena, block.Ring, block.NumItem)))
            : LocaleManager.formatDaysLeft(order.Days);
        // Appears on a block that is not being built itself while works elsewhere in the arena
        // hold up new orders.
        Row_UnderConstruction.Object.Active = !isBuilding && DAO_Arena_data_stand.IsAnyStandInConstruction(arena.id);
        // Places the popup at once, without waiting for the next frame.
        Follow();
    }

    public void OnFrame() => Follow();

    /// <summary>
    /// The popup stands right of the pointer and flips to the left where it would cross the
    /// parent's edge. With a parent 800 wide and a popup 200 wide, a pointer at 500 gives 526, but
    /// at 600 the right end would be 826, so it gives 374. The inner Max keeps the upper limit from
    /// falling below zero when the popup is taller than its parent, as Math.Clamp throws if the
    /// limits are reversed.
    /// </summary>
    private void Follow()
    {
        if (Canvas.Of(Object) is not { } canvas || Object.Parent is not { } parent)
            return;
        var (at, size) = (canvas.Pointer.In(parent), Object.Box.Size);
        float x = at.X + FromPointer + size.Width > parent.Box.Width ? at.X - FromPointer - size.Width : at.X + FromPointer;
        Object.Offset = new(x, Math.Clamp(at.Y - size.Height / 2, 0, Math.Max(0, parent.Box.Height - size.Height)));
    }
}
