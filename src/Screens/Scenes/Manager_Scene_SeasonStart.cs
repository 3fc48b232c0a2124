using System.Collections;

namespace Benchside.Screens;

/// <summary>Runs the steps between two seasons, up to the first day of the new one.</summary>
public sealed class Manager_Scene_SeasonStart : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_SeasonStart manager_SeasonStart = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Music_Play(AudioType.Music_CreateGame);
    }

    /// <inheritdoc cref="Manager_Scene_CreateGame.ShowNextScreen"/>
    public void ShowNextScreen(UI_TYPE nextScreen, Action? onScreenLoaded = null, UIData? uidata = null) =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(nextScreen, uidata, onScreenLoaded));

    /// <inheritdoc cref="Manager_Scene_CreateGame.FinishCreateGame"/>
    public void Finish_GenerateSeasonStart(CSTAGE? stageSelected, IReadOnlyList<(long id_team, bool isHome)>? FriendlyMatches) =>
        module_Update.StartRoutine(LongSteps.Take(module_Popups, GoToGameScene, () => BeginSeason(stageSelected, FriendlyMatches)));

    public void GoToGameScene() => sceneLoader.LoadGameScene();

    public void GoToMainMenu() => sceneLoader.LoadMainMenuScene();

    private IEnumerator BeginSeason(CSTAGE? stageSelected, IReadOnlyList<(long id_team, bool isHome)>? FriendlyMatches)
    {
        manager_Global.CreatePreseason(stageSelected, FriendlyMatches);
        yield return manager_SeasonStart.GenerateNextSeasonStart();
    }
}
