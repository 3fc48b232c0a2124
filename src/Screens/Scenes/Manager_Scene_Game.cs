using System.Collections;

namespace Benchside.Screens;

/// <summary>Runs the scene in which the player leads his club between two matches.</summary>
public sealed partial class Manager_Scene_Game : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups modulePopups = null!;
    [GetDependency] private readonly Manager_Match manager_Match = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Manager_Competition? manager_Competition = null;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    public override IEnumerator Init()
    {
        yield return base.Init();
        if (DAO_TEAM.GetMyTeam() is { } team)
            manager_Coach.Lineup_ValidatePositions(team.id);
        manager_Competition?.CheckDatesUpdated(isUpdated =>
        {
            if (!isUpdated)
                RepairDates(manager_Competition);
        });
        yield return module_Audio.MusicOneShot_Setup();
    }

    private void RepairDates(Manager_Competition competitions)
    {
        ULog.Log(this, ULogFilter.General, "Fix Dates");
        module_Update.StartRoutine(competitions.UpdateCompetitionsDates(true));
        module_Update.StartRoutine(competitions.UpdateCompetitionPhasesDates(true));
        module_Update.StartRoutine(competitions.UpdateAllMatchesData(true));
    }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene(OnUIPostLoad));
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Training_Full);
    }

    private void OnUIPostLoad()
    {
        if (DAO_Save_game.GetGameOverType() != N_GAME_OVER.None)
        {
            ShowGameOver();
            return;
        }
        EventManager.RemoveListener<GameEvent_GameOver>(OnGameOverEvent);
        EventManager.AddListener<GameEvent_GameOver>(OnGameOverEvent);
    }

    private void OnGameOverEvent(GameEvent_GameOver e) => ShowGameOver();

    private static void ShowGameOver() => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.GameOver));

    public void SaveGame() => module_Update.StartRoutine(SaveAsync(manager_Global.SaveGameData));

    /// <summary>Saves the game, and beside it a copy with a name of its own.</summary>
    public void SaveGame_AsNewCopy(string save_as_name) => module_Update.StartRoutine(SaveAsync(() => manager_Global.SaveGameData_AsNewCopy(save_as_name)));

    /// <summary>Tells the player when the last save failed.</summary>
    public void CheckIfSavegameFailed()
    {
        if (FileManager.SaveFailed)
            modulePopups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_comon_save_game_failed"), () => FileManager.SaveFailed = false);
    }

    /// <summary>Nothing is saved first.</summary>
    public void ExitToMainMenu() => sceneLoader.LoadMainMenuScene();

    public void GoToArenaScene() => sceneLoader.LoadArenaScene();

    public void GoToMuseumScene() => sceneLoader.LoadMuseumScene();

    /// <summary>Ends the season at once, and looks back at it: the player resigned, or his club is bankrupt.</summary>
    /// <param name="gameOver">None keeps the reason that is stored.</param>
    public IEnumerator SeasonFakeAndChangeScene(N_GAME_OVER gameOver) =>
        LongSteps.Take(modulePopups, sceneLoader.LoadSeasonEndScene, () => manager_Global.ProcessSeason_LeaveClub(gameOver));

    private IEnumerator SaveAsync(Func<IEnumerator> save)
    {
        bool isDone = false;
        IEnumerator Save()
        {
            yield return save();
            isDone = true;
        }
        LoadingScreen.ShowLoading();
        yield return null;
        yield return new Attempt(Save());
        yield return null;
        LoadingScreen.HideLoading();
        // Whatever went wrong, the player must hear that his progress is not safe.
        FileManager.SaveFailed |= !isDone;
        CheckIfSavegameFailed();
    }
}
