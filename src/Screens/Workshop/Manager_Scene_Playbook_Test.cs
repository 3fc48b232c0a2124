namespace Benchside.Screens;

/// <summary>The club's playbook, and one click from it to a match: a play is written and then seen on the court.</summary>
public sealed class Manager_Scene_Playbook_Test : Manager_Scene_Club_Test
{
    public const string Scene = "Scene_Playbook_Test";

    /// <summary>Room for the button above the page.</summary>
    private static readonly Edges Margins = new(24, 96, 24, 24);

    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    protected override void ShowUIs()
    {
        // The chips of the board need men.
        manager_Coach.Lineup_ValidatePositions(Club);
        module_UI.Object.Parent!.Insert(0, WorkshopTemplates.Playbook().Object);
        module_UI.Object.Padding = Margins;
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Tactics_Playbook, null, LoadingScreen.HideLoading));
    }
}

/// <summary>What the test scene adds to the page of the playbook.</summary>
public sealed class UIScene_Playbook_Test : VarnoBehaviour
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;

    public required Button Button_Match { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Match.Clicked += OnButton_Match;
    }

    /// <summary>The game stays as it is, with the new play in it.</summary>
    private void OnButton_Match() => sceneLoader.ExecuteSceneLoad(Manager_Scene_Match_Test.Scene);
}
