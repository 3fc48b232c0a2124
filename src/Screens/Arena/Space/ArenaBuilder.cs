using System.Numerics;

namespace Benchside.Screens;

/// <summary>The block under the pointer; null when there is none.</summary>
public sealed record GameEvent_UI_Popup_ArenaBuilder(BuilderStand? itemExpand) : IGameEvent;

/// <summary>A place for a block in the plan of the arena.</summary>
public sealed class BuilderStand(int ring, int numItem)
{
    public int Ring => ring;

    public int NumItem => numItem;

    /// <summary>What stands there; None for an empty place.</summary>
    public N_ARENA_STAND_TYPE StandType { get; internal set; }

    public ArenaBuilder.ItemBuilderState InitialState { get; internal set; }

    public ArenaBuilder.ItemBuilderState ItemState { get; internal set; }

    public StandOrder Order => new(ring, numItem, StandType);

    internal Solid Model { get; set; } = null!;
}

/// <summary>The plan on which the player chooses what to build: every place for a block, and what can be done with it.</summary>
public sealed class ArenaBuilder : VarnoClass
{
    public enum ItemBuilderState
    {
        Built_General = 1,
        Built_Tribune,
        Built_Vip,
        UnderConstruction,

        /// <summary>An empty place where a block can be built.</summary>
        Ghost,
        Hover,

        /// <summary>An empty place where nothing can be built yet.</summary>
        Blocked,
        Selected,
    }

    [GetDependency] private readonly Manager_Images manager_Images = null!;
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    private readonly List<BuilderStand> fillArenaItems = [];
    private readonly Scene3D scene;
    private CARENA? arena;
    private BuilderStand? currentSelection;
    private Pointing? pointing;

    public ArenaBuilder()
    {
        scene = new()
        {
            Background = "#0a101c", Ambient = new(0.40f, 0.43f, 0.5f), Sun = Vector3.Normalize(new(0.35f, 1, 0.4f)), SunStrength = 0.6f,
            Lamps = (default, new(24, 20, 18), 0.2f), Fog = (130, 340, 0.5f),
        };
        scene.Add(new Solid(Mesh.Rectangle(new(0, -0.05f, 0), new(220, 0, 0), new(0, 0, 180), "#16203a", 24)));
        var court = scene.Add(new Solid(Mesh.Rectangle(new(0, 0.01f, 0), new(32, 0, 0), new(0, 0, 19), "#b4b4b4", 8)));
        manager_Images.GetTeamCourt(DAO_TEAM.GetMyTeam(), picture => court.Picture = picture?.ToBitmap(1600, 950));
        for (int ring = 1; ring <= 3; ring++)
            for (int item = 1; item <= DAO_Arena_data_stand.GetMaxBlocksPerRing(ring); item++)
            {
                var stand = new BuilderStand(ring, item);
                stand.Model = scene.Add(new Solid(StandModel.Plan(ring, item, "#eef2fa", "#7d889f")) { Target = stand });
                fillArenaItems.Add(stand);
            }
    }

    /// <summary>By ring and place, whatever the order of the clicks.</summary>
    public IReadOnlyList<BuilderStand> GetAllArenaItems() => fillArenaItems;

    public List<BuilderStand> GetSelectedArenaItems() => fillArenaItems.FindAll(item => item.ItemState == ItemBuilderState.Selected);

    public List<StandOrder> Orders => [.. GetSelectedArenaItems().Select(item => item.Order)];

    public static Colour ColourOf(ItemBuilderState state) => state switch
    {
        ItemBuilderState.Built_General => "#4f7fd0",
        ItemBuilderState.Built_Tribune => "elite",
        ItemBuilderState.Built_Vip => "#b07cf0",
        ItemBuilderState.UnderConstruction => "fair",
        ItemBuilderState.Hover => "accent",
        ItemBuilderState.Selected => "good",
        _ => "#dfe8fb",
    };

    /// <summary>Shows the plan of the player's own arena, and follows the pointer.</summary>
    public void Setup()
    {
        arena = DAO_TEAM.GetMyTeam() is { } team ? DAO_TEAM.GetTeamArena(team) : null;
        Refresh();
        module_Cameras.Show(scene);
        module_Cameras.SetCamerasInScene([.. Views().Select(view => new VirtualCamera(view))], 0, false);
        pointing ??= module_Cameras.View.Object.Add(new Pointing(this));
        pointing.Enabled = true;
    }

    /// <summary>As near as the rings that can be built allow, with room on the right for the order.</summary>
    private Camera3D[] Views()
    {
        int rings = fillArenaItems.FindAll(item => item.Model.IsVisible).Select(item => item.Ring).DefaultIfEmpty(1).Max();
        var (scale, aside) = rings switch { 1 => (0.88f, 8.6f), 2 => (1.28f, 13.5f), _ => (1.78f, 19.5f) };
        return
        [
            new(new Vector3(0, 62, 46) * scale + Vector3.UnitX * aside, new(aside, 0, -1 - rings), 42),
            new(new Vector3(-50, 52, 32) * scale + new Vector3(aside * 0.5f, 0, aside * 0.8f), new(aside * 0.5f, 0, aside * 0.8f), 42),
            new(new Vector3(0, 88, 9) * scale + new Vector3(aside, 0, -2 * rings), new(aside, 0, -2 * rings), 42),
        ];
    }

    public void Hide()
    {
        pointing?.Enabled = false;
        currentSelection = null;
    }

    /// <summary>Every place shows what the game says of it; what was chosen is forgotten.</summary>
    public void Refresh()
    {
        if (arena is null)
            return;
        int rings = DAO_Arena_data_stand.GetNumRingsBuilder_ByCapacity(arena.Data.stands_capacity);
        bool isBusy = DAO_Arena_data_stand.IsAnyStandInConstruction(arena.id);
        foreach (var item in fillArenaItems)
        {
            var stand = DAO_Arena_data_stand.GetArenaDataStand(arena, item.Ring, item.NumItem);
            item.StandType = (N_ARENA_STAND_TYPE)(stand?.n_arena_stand_type ?? 0);
            item.InitialState = stand switch
            {
                null => !isBusy && item.Ring <= rings && HasSupport(item) ? ItemBuilderState.Ghost : ItemBuilderState.Blocked,
                { in_construction: true } => ItemBuilderState.UnderConstruction,
                _ => StateOf(item.StandType),
            };
            Show(item, item.InitialState);
        }
        currentSelection = null;
    }

    public void ClearBuilderSelection()
    {
        foreach (var item in fillArenaItems)
            Show(item, item.InitialState);
        EventManager.TriggerEvent(new GameEvent_UI_Popup_ArenaBuilder_SelectionChange());
    }

    private static ItemBuilderState StateOf(N_ARENA_STAND_TYPE type) => type switch
    {
        N_ARENA_STAND_TYPE.Tribune => ItemBuilderState.Built_Tribune,
        N_ARENA_STAND_TYPE.VIP => ItemBuilderState.Built_Vip,
        _ => ItemBuilderState.Built_General,
    };

    /// <summary>An upper block stands on the one below.</summary>
    private bool HasSupport(BuilderStand item) =>
        item.Ring == 1 || DAO_Arena_data_stand.GetArenaDataStand(arena!, item.Ring - 1, item.NumItem) is { in_construction: false };

    private void Show(BuilderStand item, ItemBuilderState state)
    {
        item.ItemState = state;
        // A better block keeps its place while it is being built; an empty place that is pointed at becomes solid.
        item.Model.IsVisible = state != ItemBuilderState.Blocked;
        item.Model.Opacity = state == ItemBuilderState.Ghost ? 0.16f : 1;
        item.Model.Tint = (ColourOf(state), state == ItemBuilderState.Ghost ? 0.3f : 0.72f);
        module_Cameras.View.Redraw();
    }

    private static bool CanBeSelected(BuilderStand item) =>
        item.ItemState is not (ItemBuilderState.Built_Vip or ItemBuilderState.UnderConstruction or ItemBuilderState.Blocked);

    private void PointAt(BuilderStand? item)
    {
        if (item == currentSelection)
            return;
        if (currentSelection is { ItemState: ItemBuilderState.Hover } left)
            Show(left, left.InitialState);
        currentSelection = item;
        if (item is not null && CanBeSelected(item) && item.ItemState != ItemBuilderState.Selected && !DAO_Arena_data_stand.IsAnyStandInConstruction(arena!.id))
            Show(item, ItemBuilderState.Hover);
        EventManager.TriggerEvent(new GameEvent_UI_Popup_ArenaBuilder(item));
    }

    private void Click(BuilderStand? item)
    {
        PointAt(item);
        if (item?.ItemState is not (ItemBuilderState.Hover or ItemBuilderState.Selected))
            return;
        Show(item, item.ItemState == ItemBuilderState.Hover ? ItemBuilderState.Selected : ItemBuilderState.Hover);
        EventManager.TriggerEvent(new GameEvent_UI_Popup_ArenaBuilder_SelectionChange());
    }

    private sealed class Pointing(ArenaBuilder builder) : Component, IPointerMove, IPointerClick
    {
        private BuilderStand? Find(Pointer pointer) => builder.module_Cameras.View.Pick(pointer.Position)?.Target as BuilderStand;

        void IPointerMove.OnPointerMove(Pointer pointer) => builder.PointAt(Find(pointer));

        void IPointerMove.OnPointerExit(Pointer pointer) => builder.PointAt(null);

        void IPointerClick.OnPointerClick(Pointer pointer) => builder.Click(Find(pointer));
    }
}
