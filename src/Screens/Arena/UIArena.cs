namespace Benchside.Screens;

/// <summary>A page of the player's arena. The hall itself is seen behind it.</summary>
public class UIArena : UIMyTeam
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] protected readonly Manager_Scene_Arena? manager_Scene_Arena = null;

    protected CARENA? Arena { get; private set; }

    public override void PreOpen()
    {
        base.PreOpen();
        Arena = DAO_TEAM.GetTeamArena(Team);
    }

    /// <summary>Who follows a link to it from another scene is led to the arena.</summary>
    protected override void OnOpen()
    {
        if (manager_Scene_Arena is null)
        {
            SceneRequest.ArenaScreen = UIType;
            sceneLoader.LoadArenaScene();
        }
        base.OnOpen();
    }

    protected override void Fill()
    {
        this.Fill(Arena);
        base.Fill();
    }
}

/// <summary>The seats of one ring, with those that are being built, and how many it can have.</summary>
public sealed class UIFillData_Arena_Ring : VarnoBehaviour, IFIllData_ARENA
{
    public required int ring { get; init; }

    public required Text Text_Info { get; init; }

    public required Text Text_Max { get; init; }

    public void FillData(CARENA? arena)
    {
        // A new block counts for its ring from the first day of the works.
        int building = arena is null ? 0 : DAO_Arena_data_stand.GetCurrentCapacity_ByRingAndStandType(arena.id, ring, N_ARENA_STAND_TYPE.None);
        Text_Info.Value = arena is null ? "-" : LocaleManager.formatNumber(DAO_Arena_data_stand.GetCurrentCapacity_ByRing(arena.id, ring) - building);
        Text_Max.Value = ArenaTexts.Most(DAO_Arena_data_stand.GetMaxCapacityRing(ring));
        foreach (var row in Object.All<UIFillData_Arena_Stand_Row>())
            row.Setup(arena, ring);
    }
}

/// <summary>The seats of one kind in a ring: what is there, what the works add or take, and for how long they go on.</summary>
public sealed class UIFillData_Arena_Stand_Row : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Scene_Arena? manager_Scene_Arena = null;

    private CARENA? arena;
    private int ring;

    public required N_ARENA_STAND_TYPE standType { get; init; }

    public required Text Text_Info { get; init; }

    public required Text Text_Change { get; init; }

    /// <summary>The most seats of that kind, or the time that is left.</summary>
    public required Text Text_Remaining { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_Popup_ArenaBuilder_SelectionChange>(OnSelectionChange);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_Popup_ArenaBuilder_SelectionChange>(OnSelectionChange);

    public void Setup(CARENA? arena, int ring)
    {
        (this.arena, this.ring) = (arena, ring);
        if (arena is null)
            return;
        int days = DAO_Arena_data_stand.GetArenaRingStandtype_ConstructionRemainingTime(arena.id, ring, DAO_Arena_data_stand.GetLevelDownStandType(standType));
        Show(DAO_Arena_data_stand.GetCurrentCapacity_ConstructionDelta_ByringAndStandType(arena.id, ring, standType), LocaleManager.FormatDaysRemaining(days));
    }

    /// <summary>What the chosen blocks would change. While anything is being built, nothing can be chosen.</summary>
    private void OnSelectionChange(GameEvent_UI_Popup_ArenaBuilder_SelectionChange e)
    {
        if (arena is null || DAO_Arena_data_stand.IsAnyStandInConstruction(arena.id))
            return;
        var orders = manager_Scene_Arena?.ArenaBuilder?.Orders ?? [];
        Show(Manager_Arena.GetSeatsChange(orders, ring, standType), LocaleManager.formatDaysLeft(Manager_Arena.GetWorksDays(orders, ring, standType)));
    }

    private void Show(int change, string time)
    {
        Text_Info.Value = LocaleManager.formatNumber(DAO_Arena_data_stand.GetCurrentCapacity_ByRingAndStandType(arena!.id, ring, standType));
        Text_Change.Value = change == 0 ? "" : $"{(change > 0 ? "+" : "")}{LocaleManager.formatNumber(change)}";
        Text_Change.Colour = change > 0 ? configuration.Colors.Color_good : configuration.Colors.Color_bad;
        Text_Remaining.Value = time.Length > 0 ? time : ArenaTexts.Most(DAO_Arena_data_stand.GetMaxCapacityRing_ByStandType(ring, standType));
    }
}

/// <summary>How good one of the facilities is, and when the next level is ready.</summary>
public sealed class UIFillData_Arena_Equipment_Row : VarnoBehaviour, IFIllData_ARENA
{
    public required N_ARENA_EQUIPMENT_TYPE equipmentType { get; init; }

    public required Text Text_Info { get; init; }

    public required Slider Slider_Level { get; init; }

    public required Text Text_Remaining { get; init; }

    public void FillData(CARENA? arena)
    {
        Slider_Level.SetQuietly(arena is null ? 0 : DAO_ARENA.GetCurrentLevelArenaEquipment(arena, equipmentType));
        Text_Info.Value = arena is null ? "-" : DAO_ARENA.GetLiteralArenaEquipmentLevel(arena, equipmentType, 0);
        int days = arena is null ? 0 : DAO_Arena_data_equipment.GetArenaEquipmentConstructionRemainingTime(
            DAO_Arena_data_equipment.GetArenaEquipment_FromIdArenaAndEquipmentType(arena.id, equipmentType));
        Text_Remaining.Value = LocaleManager.FormatDaysRemaining(days);
    }
}

/// <summary>What the competitions of the club ask of its arena; who falls short pays fines.</summary>
public sealed class UIFillData_Arena_Rules : VarnoBehaviour, IFIllData_ARENA
{
    public required Text Text_Rules { get; init; }

    public void FillData(CARENA? arena)
    {
        if (arena is null || DAO_TEAM.GetMyTeam() is not { } team)
            return;
        var competitions = DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false);
        int seats = competitions.Select(competition => (int)competition.arena_min_capacity).DefaultIfEmpty().Max(),
            category = competitions.Select(competition => (int)competition.arena_min_category).DefaultIfEmpty().Max();
        Text_Rules.Value = LocaleManager.getLiteral("_ui_arena_minimum", "number", LocaleManager.formatNumber(seats), "category",
            LocaleManager.formatNumber(category));
        Text_Rules.Colour = arena.Data.stands_capacity >= seats && DAO_ARENA.GetCategoryArena(arena) >= category ? "good" : "bad";
    }
}

internal static class ArenaTexts
{
    public static string Most(int number) => $"{LocaleManager.getLiteral("_ui_arena_stand_max")} {LocaleManager.formatNumber(number)}";
}
