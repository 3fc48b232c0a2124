using System.Collections;

namespace Benchside.Screens;

/// <summary>Runs the wizard of a new game, from an empty database to the first save.</summary>
public sealed class Manager_Scene_CreateGame : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_CreateGame managerCreateGame = null!;
    [GetDependency] private readonly Manager_Team managerTeam = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public override IEnumerator Init()
    {
        yield return base.Init();
        yield return managerCreateGame.CreateInitialSaveGame();
        yield return managerTeam.GenerateReputationsTeams();
    }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Training_BedOnly);
        module_Audio.Music_Play(AudioType.Music_CreateGame);
        Achievements.UnlockAchievement(Achievements.KEY_Welcome);
    }

    /// <param name="onScreenLoaded">Runs once the screen is open.</param>
    public void ShowNextScreen(UI_TYPE nextScreen, Action? onScreenLoaded = null, UIData? uidata = null) =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(nextScreen, uidata, onScreenLoaded));

    /// <param name="stageSelected">Where the club spends its pre-season; null at home.</param>
    /// <param name="FriendlyMatches">The opponents, and whether the club plays them at home.</param>
    public void FinishCreateGame(CSTAGE? stageSelected, IReadOnlyList<(long id_team, bool isHome)>? FriendlyMatches, long teamSelected) =>
        module_Update.StartRoutine(FinishCreateGame_Async(stageSelected, FriendlyMatches, teamSelected));

    public void GoToGameScene() => sceneLoader.LoadGameScene();

    public void GoToMainMenu() => sceneLoader.LoadMainMenuScene();

    private IEnumerator FinishCreateGame_Async(CSTAGE? stageSelected, IReadOnlyList<(long id_team, bool isHome)>? FriendlyMatches, long teamSelected)
    {
        LoadingScreen.ShowLoading();
        module_Update.StartRoutine(module_Audio.FullMute_Async());
        yield return null;
        var creation = module_Update.StartRoutine(Create());
        yield return creation;
        if (creation.Failure is null)
        {
            GoToGameScene();
            yield break;
        }
        // Half a game is none: the player begins again instead of waiting for ever.
        LoadingScreen.HideLoading();
        module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_creategame_failed"), GoToMainMenu);

        IEnumerator Create()
        {
            if (!DAO_TEAM.IsNCAATeam(teamSelected))
                manager_Global.CreatePreseason(stageSelected, FriendlyMatches);
            yield return managerCreateGame.CreateGame();
        }
    }
}
