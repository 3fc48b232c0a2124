using System.Collections;

namespace Benchside.Screens;

/// <summary>Runs the editor, and lets nobody leave it with changes that he thinks are saved.</summary>
public sealed class Manager_Scene_Editor : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    public override IEnumerator Init()
    {
        yield return base.Init();
        yield return manager_Editor.InitEdition();
    }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene(LoadingScreen.HideLoading));
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Training_Full);
        module_Audio.Music_Play(AudioType.Music_Arena);
    }

    public void GoToMainMenu() => AfterDiscarding(sceneLoader.LoadMainMenuScene);

    public void CheckModsAndGoBack() => AfterDiscarding(() => module_UI.ShowPreviousScreen());

    /// <summary>Goes on at once where nothing is lost.</summary>
    private void AfterDiscarding(Action goOn)
    {
        if (!manager_Editor.ModificationsPending)
            goOn();
        else
            module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_editor_confirmation_exit"), isSure =>
            {
                if (isSure)
                    manager_Editor.DiscardModifications(goOn);
            });
    }
}
