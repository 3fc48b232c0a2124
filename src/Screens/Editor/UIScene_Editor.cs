namespace Benchside.Screens;

/// <summary>The frame of the editor's pages: where one is, the way back, and the button that saves.</summary>
public sealed class UIScene_Editor : UIScene_Base
{
    [GetDependency] private readonly Manager_Scene_Editor managerSceneEditor = null!;
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    public required Text Text_MainTitle { get; init; }

    public required Button Button_Back { get; init; }

    public override Button? WayBack => Button_Back;

    protected override bool HasUnsaved => manager_Editor.ModificationsPending;

    protected override void OnInit()
    {
        Button_Back.Clicked += OnButton_Back;
        EventManager.AddListener<GameEvent_UITabInfo>(e => Text_MainTitle.Value = LocaleManager.getLiteral(e.MainTitle));
    }

    protected override void OnOpen() => this.AutoFill();

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnButton_Back()
    {
        if (moduleUI.IsScreenOpen(InitialScreen))
            managerSceneEditor.GoToMainMenu();
        else
            managerSceneEditor.CheckModsAndGoBack();
    }
}

/// <summary>Saves what was changed; off while there is nothing to save.</summary>
public sealed class UIEditor_ActionButtons : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public required Button Button_SaveData { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_SaveData.Clicked += () => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_editor_confirmation_save_data"), isSure =>
        {
            if (isSure)
                manager_Editor.ApplyAndSaveModifications();
        });
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Editor_ModificationsPending>(OnPending);
        Button_SaveData.IsInteractable = manager_Editor.ModificationsPending;
    }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Editor_ModificationsPending>(OnPending);

    private void OnPending(GameEvent_Editor_ModificationsPending e) => Button_SaveData.IsInteractable = e.isPending;
}
