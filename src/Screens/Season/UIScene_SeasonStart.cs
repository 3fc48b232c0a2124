namespace Benchside.Screens;

/// <summary>
/// The steps between two seasons: in a career the choice of the next club, then the pre-season, the goals and, at a new
/// club, the presentation.
/// </summary>
public sealed class UIScene_SeasonStart : UIScene_Base
{
    [GetDependency] private readonly Manager_SeasonStart managerSeasonStart = null!;
    [GetDependency] private readonly Manager_Scene_SeasonStart managerSceneSeasonStart = null!;

    private readonly List<UI_TYPE> screens = [];
    private int currentScreenIndex;

    /// <summary>0 until a step reports a club.</summary>
    private long teamSelected;
    private bool startPressConference = true;
    private CSTAGE? stageSelected;
    private List<(long id_team, bool isPresentation)>? idTeamsFriendlyMatchesPair;

    /// <summary>All steps; the first is the choice of a club.</summary>
    public required IReadOnlyList<UI_TYPE> screensSeasonStart { get; init; }

    public required Text Text_MainTitle { get; init; }

    public required Text Text_SecondaryTitle { get; init; }

    public required Button Button_Continue { get; init; }

    public required UIPart_Manager_Info uiPartManagerInfo { get; init; }

    protected override void OnInit()
    {
        Button_Continue.Clicked += OnButton_Continue;
        EventManager.AddListener<GameEvent_UITabInfo>(e => Text_MainTitle.Value = LocaleManager.getLiteral(e.MainTitle));
        EventManager.AddListener<GameEvent_UI_TextSecondaryTitle>(e => Text_SecondaryTitle.Value = e.text);
        EventManager.AddListener<GameEvent_TeamSelected>(e =>
        {
            teamSelected = e.idTeam;
            Button_Continue.IsInteractable = teamSelected > 0;
        });
        EventManager.AddListener<GameEvent_Selected_Stage>(e => stageSelected = e.stage);
        EventManager.AddListener<GameEvent_PressConference>(OnPressConference);
    }

    protected override void OnOpen()
    {
        uiPartManagerInfo.Setup();
        screens.AddRange(screensSeasonStart);
        if (DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career)
            return;
        screens.Remove(UI_TYPE.CreateGame_SelectTeam);
        KeepClub();
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>Which step comes first depends on the game.</summary>
    public override void ShowInitialScreen(Action? Callback)
    {
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(screens.Count));
        ShowStep(() =>
        {
            Callback?.Invoke();
            LoadingScreen.HideLoading();
        });
    }

    private void KeepClub()
    {
        screens.Remove(UI_TYPE.CreateGame_Presentation);
        managerSeasonStart.UpdateSeasonGoalLeague();
        SkipPreseason();
    }

    /// <summary>Colleges have no pre-season, and in an easy game others arrange it.</summary>
    private void SkipPreseason()
    {
        if (!DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.PreSeason_Manual) || (DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id)))
            screens.Remove(UI_TYPE.CreateGame_Preseason);
    }

    private void OnPressConference(GameEvent_PressConference e)
    {
        startPressConference = e.startPress;
        if (e.continueButton)
            OnButton_Continue();
        else
            Button_Continue.IsInteractable = true;
    }

    private void OnButton_Continue()
    {
        switch (screens[currentScreenIndex])
        {
            case UI_TYPE.CreateGame_SelectTeam:
                managerSeasonStart.SetIdTeamGame(teamSelected);
                if (managerSeasonStart.HasTeamChanged)
                    SkipPreseason();
                else
                    KeepClub();
                EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(screens.Count));
                break;
            case UI_TYPE.CreateGame_Preseason:
                idTeamsFriendlyMatchesPair = (moduleUI.GetCurrentScreen() as UICreateGame_Preseason)?.GetTeamsFriendlyMatches();
                break;
            default:
                break;
        }
        if (currentScreenIndex + 1 == screens.Count)
        {
            Finish();
            return;
        }
        Button_Continue.Enabled = false;
        currentScreenIndex++;
        ShowStep(() => Button_Continue.Enabled = true);
    }

    private void ShowStep(Action onShown)
    {
        (Text_MainTitle.Value, Text_SecondaryTitle.Value) = ("", "");
        managerSceneSeasonStart.ShowNextScreen(screens[currentScreenIndex], onShown);
        EventManager.TriggerEvent(new GameEvent_Swiped_Section(currentScreenIndex));
    }

    private void Finish()
    {
        Button_Continue.Enabled = false;
        if (screens.Contains(UI_TYPE.CreateGame_Presentation) && startPressConference)
            EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.PressConference, new UIData_PressConference { pressConferenceType = N_PRESS_CONFERENCE_TYPE.CoachPresentation }));
        managerSceneSeasonStart.Finish_GenerateSeasonStart(stageSelected, idTeamsFriendlyMatchesPair);
    }
}
