using System.Collections;

namespace Benchside.Screens;

/// <summary>Runs the scene of a match that the player watches, from the line-ups to the next day.</summary>
public sealed class Manager_Scene_Match : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Time managerTime = null!;
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Manager_Global managerGlobal = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    /// <summary>Which of its kits each club wears today.</summary>
    private readonly Dictionary<long, int> shirtColors = [];

    private CMatch? myMatch;

    /// <summary>The court in motion; null until the match is loaded.</summary>
    public Court3DView? Court3DView { get; private set; }

    public override IEnumerator Init()
    {
        ResetDictionaryShirts();
        yield return base.Init();
    }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent) => module_Update.StartRoutine(InitAsync());

    private IEnumerator InitAsync()
    {
        myMatch = DAO_Match.GetMyTeamMatchToday();
        managerMatch.LoadMyMatch(myMatch);
        Court3DView = new();
        Court3DView.Setup();
        Court3DView.Court.Setup(DAO_ARENA.GetArenaMatch(myMatch).host, myMatch);
        yield return null;
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Match_Full);
        module_Audio.Ambient_DisableOneShots();
    }

    public void GoToPreMatchStatsScreen()
    {
        if (module_UI.GetScreenTemplate(UI_TYPE.Match_Stats) is null)
            GoToSimulatorOverviewScreen();
        else
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Match_Stats));
    }

    public void GoToSimulatorOverviewScreen()
    {
        EventManager.TriggerEvent(new GameEvent_UIHeaderSimulatorShow(true));
        EventManager.TriggerEvent(new GameEvent_ShowUI(module_UI.GetScreenTemplate(UI_TYPE.Simulator_Overview) is null ? UI_TYPE.Simulator_2DView : UI_TYPE.Simulator_Overview));
        module_Audio.SecondaryMusic_ReturnToMain();
    }

    public void GoToRivalryScreen(CMatch match)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Rivalry, new UIData_Match { match = match }));
        EventManager.TriggerEvent(new GameEvent_UIHeaderSimulatorShow(false));
    }

    public void GoToPostMatchScreen() => module_Update.StartRoutine(GoToPostMatchScreenAsync());

    public void GoToGameScene() => module_Update.StartRoutine(GoToGameSceneAsync());

    public void ResetDictionaryShirts() => shirtColors.Clear();

    public void SetShirtTeam(long id_team, int shirt)
    {
        // Whoever is told asks for it.
        shirtColors[id_team] = shirt;
        EventManager.TriggerEvent(new GameEvent_UI_ChangeTeamShirt(id_team, shirt));
    }

    /// <summary>0 unless another one was chosen.</summary>
    public int GetShirtTeam(long id_team) => shirtColors.GetValueOrDefault(id_team);

    /// <summary>The others of the day are played first, since the page shows the whole round.</summary>
    private IEnumerator GoToPostMatchScreenAsync()
    {
        LoadingScreen.ShowLoading();
        yield return null;
        yield return managerMatch.PlayAllMatchesToday();
        yield return managerMatch.CheckCompetitionAchievementHistoricalStatsMyTeam();
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.PostMatch));
        EventManager.TriggerEvent(new GameEvent_UIHeaderSimulatorShow(false));
        yield return null;
        LoadingScreen.HideLoading();
    }

    /// <summary>The day ends, and the game is saved.</summary>
    private IEnumerator GoToGameSceneAsync()
    {
        LoadingScreen.ShowLoading();
        yield return null;
        yield return managerTime.PassNextDate_MatchVersion();
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.PostMatch);
        yield return managerGlobal.SaveGameData();
        sceneLoader.LoadGameScene();
    }
}
