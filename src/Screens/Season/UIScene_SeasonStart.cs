namespace Benchside.Screens;

/// <summary>
/// The frame between two seasons: a career chooses its club, then everybody his pre-season. It keeps what the steps
/// report until the season is made of it.
/// </summary>
public sealed class UIScene_SeasonStart : UIScene_Base
{
    [GetDependency] private readonly Manager_PressConference manager_PressConference = null!;
    [GetDependency] private readonly Manager_SeasonStart managerSeasonStart = null!;
    [GetDependency] private readonly Manager_Scene_SeasonStart managerSceneSeasonStart = null!;

    private readonly List<UI_TYPE> steps = [];
    private int currentScreenIndex;
    private long teamSelected;
    private bool startPressConference = true;
    private CSTAGE? stageSelected;
    private List<(long id_team, bool isPresentation)>? idTeamsFriendlyMatchesPair;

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

    protected override void OnOpen() => uiPartManagerInfo.Setup();

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>A career begins with the offers of clubs; elsewhere the player keeps his club.</summary>
    public override void ShowInitialScreen(Action? Callback)
    {
        if (DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career)
        {
            steps.Add(UI_TYPE.CreateGame_SelectTeam);
        }
        else
        {
            managerSeasonStart.UpdateSeasonGoalLeague();
            AddStepsWithClub(DAO_Save_game.GetCurrentSavegame()!.id_team);
        }
        ShowStep(() =>
        {
            Callback?.Invoke();
            LoadingScreen.HideLoading();
        });
    }

    /// <summary>What follows depends on the club: colleges have no pre-season, and only a new coach is presented.</summary>
    private void AddStepsWithClub(long id_team)
    {
        if (DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.PreSeason_Manual) && !DAO_TEAM.IsNCAATeam(id_team))
            steps.Add(UI_TYPE.CreateGame_Preseason);
        steps.Add(UI_TYPE.CreateGame_ManagersGoals);
        if (managerSeasonStart.HasTeamChanged)
            steps.Add(UI_TYPE.CreateGame_Presentation);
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
        switch (steps[currentScreenIndex])
        {
            case UI_TYPE.CreateGame_SelectTeam:
                if (teamSelected <= 0)
                    return;
                managerSeasonStart.SetIdTeamGame(teamSelected);
                AddStepsWithClub(teamSelected);
                break;
            case UI_TYPE.CreateGame_Preseason:
                idTeamsFriendlyMatchesPair = (moduleUI.GetCurrentScreen() as UICreateGame_Preseason)?.GetTeamsFriendlyMatches();
                break;
            default:
                break;
        }
        Button_Continue.Enabled = false;
        if (currentScreenIndex + 1 == steps.Count)
        {
            Finish();
            return;
        }
        currentScreenIndex++;
        ShowStep();
    }

    private void ShowStep(Action? opened = null)
    {
        (Text_MainTitle.Value, Text_SecondaryTitle.Value) = ("", "");
        var step = steps[currentScreenIndex];
        managerSceneSeasonStart.ShowNextScreen(step, () =>
        {
            Button_Continue.Enabled = true;
            Button_Continue.IsInteractable = step != UI_TYPE.CreateGame_SelectTeam || teamSelected > 0;
            opened?.Invoke();
        });
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(steps.Count));
        EventManager.TriggerEvent(new GameEvent_Swiped_Section(currentScreenIndex));
    }

    private void Finish()
    {
        if (steps.Contains(UI_TYPE.CreateGame_Presentation))
        {
            if (startPressConference)
                EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.PressConference,
                    new UIData_PressConference { pressConferenceType = N_PRESS_CONFERENCE_TYPE.CoachPresentation }));
            else
                manager_PressConference.DeclinePressConference(N_HAPPEN_EVENT.PressConference_declined, true);
        }
        managerSceneSeasonStart.Finish_GenerateSeasonStart(stageSelected, idTeamsFriendlyMatchesPair);
    }
}
