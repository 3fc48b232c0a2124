namespace Benchside.Screens;

/// <summary>Runs the scene of the player's arena: as it stands, or as the plan on which he builds.</summary>
public sealed class Manager_Scene_Arena : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Arena manager_Arena = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    public ArenaInterior? ArenaInterior { get; private set; }

    /// <summary>Null until the player first plans.</summary>
    public ArenaBuilder? ArenaBuilder { get; private set; }

    private List<StandOrder> Orders => ArenaBuilder?.Orders ?? [];

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        ArenaBuilder = null;
        if (DAO_TEAM.GetMyTeam() is not { } team || DAO_TEAM.GetTeamArena(team) is not { } arena)
        {
            GoToGameScene();
            return;
        }
        ArenaInterior = new ArenaInterior();
        ArenaInterior.Setup(arena, team);
        ArenaInterior.Show();
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Training_Full);
        module_Audio.Music_Play(AudioType.Music_Arena);
    }

    public void GoToGameScene()
    {
        Leave();
        sceneLoader.LoadGameScene();
    }

    public void GoToMuseumScene()
    {
        Leave();
        sceneLoader.LoadMuseumScene();
    }

    /// <summary>The manager outlives its scene; a whole hall need not.</summary>
    private void Leave()
    {
        ArenaInterior?.Destroy();
        (ArenaInterior, ArenaBuilder) = (null, null);
    }

    public void ShowArenaInterior()
    {
        ArenaBuilder?.Hide();
        ArenaInterior?.Show();
    }

    public void ShowArenaBuilder() => (ArenaBuilder ??= new()).Setup();

    public void ClearArenaBuilderSelection() => ArenaBuilder?.ClearBuilderSelection();

    public long GetBuilderconstruction_TotalCost() => Manager_Arena.GetWorksCost(Orders);

    /// <summary>Days for all chosen blocks that become that kind in that ring.</summary>
    public int GetBuilderConstruction_Time(int ring, N_ARENA_STAND_TYPE standType) => Manager_Arena.GetWorksDays(Orders, ring, standType);

    /// <summary>Per cent of the time.</summary>
    public int GetBuilderConstruction_Time_BulkDiscount() => Manager_Arena.GetBulkDiscount(Orders.Count);

    /// <returns>Why the works can't begin; empty when they have begun.</returns>
    public string StartConstruction_ArenaBuilder(CARENA arena)
    {
        string refusal = ArenaBuilder is null ? "" : manager_Arena.StartStandWorks(arena, Orders);
        if (refusal.Length == 0)
            ArenaBuilder?.Refresh();
        return refusal;
    }

    /// <inheritdoc cref="StartConstruction_ArenaBuilder"/>
    public string StartConstruction_Equipment(CArena_data_equipment? equipment) => manager_Arena.StartEquipmentWorks(equipment);
}
