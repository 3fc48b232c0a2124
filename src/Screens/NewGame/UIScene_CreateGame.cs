namespace Benchside.Screens;

/// <summary>
/// The frame of the new game's wizard: one screen for each step, with the way back and on. It keeps what the steps
/// report until the game is made of it.
/// </summary>
public sealed class UIScene_CreateGame : UIScene_Base
{
    [GetDependency] private readonly Manager_PressConference manager_PressConference = null!;
    [GetDependency] private readonly Manager_Scene_CreateGame manager_Scene = null!;
    [GetDependency] private readonly Manager_CreateGame manager_CreateGame = null!;

    private int currentScreenIndex;

    /// <summary>0 until a step reports a club.</summary>
    private long teamSelected;
    private bool isManagerLoaded;
    private bool startPressConference = true;
    private CSTAGE? stageSelected;
    private List<(long id_team, bool isPresentation)>? idTeamsFriendlyMatchesPair;

    /// <summary>
    /// The first is <see cref="UIScene_Base.InitialScreen"/>. The pre-season follows the choice of the club, the goals follow
    /// the pre-season.
    /// </summary>
    public required IReadOnlyList<UI_TYPE> screensCreateGame { get; init; }

    public required Text Text_MainTitle { get; init; }

    public required Text Text_SecondaryTitle { get; init; }

    public required Button Button_Back { get; init; }

    public override Button? WayBack => Button_Back;

    public required Button Button_Continue { get; init; }

    public required UIPart_Manager_Info uiPartManagerInfo { get; init; }

    protected override bool HasUnsaved => false;

    private UI_TYPE Step => screensCreateGame[currentScreenIndex];

    private bool IsLastStep => currentScreenIndex + 1 == screensCreateGame.Count;

    /// <summary>Colleges have no pre-season, and in an easy game others arrange it.</summary>
    private bool SkipsPreseason => !DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.PreSeason_Manual) || DAO_TEAM.IsNCAATeam(teamSelected);

    protected override void OnInit()
    {
        Button_Continue.Clicked += OnContinue;
        Button_Back.Clicked += OnBack;
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(screensCreateGame.Count));
        EventManager.AddListener<GameEvent_UITabInfo>(e => Text_MainTitle.Value = LocaleManager.getLiteral(e.MainTitle));
        EventManager.AddListener<GameEvent_UI_TextSecondaryTitle>(e => Text_SecondaryTitle.Value = e.text);
        EventManager.AddListener<GameEvent_TeamSelected>(OnTeamSelected);
        EventManager.AddListener<GameEvent_ManagerLoaded>(OnManagerLoaded);
        EventManager.AddListener<GameEvent_PressConference>(OnPressConference);
        EventManager.AddListener<GameEvent_Selected_Stage>(e => stageSelected = e.stage);
    }

    protected override void OnOpen()
    {
        uiPartManagerInfo.Object.Active = false;
        ShowStep();
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnTeamSelected(GameEvent_TeamSelected e)
    {
        teamSelected = e.idTeam;
        if (Step == UI_TYPE.CreateGame_SelectTeam)
            Button_Continue.IsInteractable = teamSelected > 0;
    }

    private void OnManagerLoaded(GameEvent_ManagerLoaded e)
    {
        isManagerLoaded = true;
        OnContinue();
    }

    private void OnPressConference(GameEvent_PressConference e)
    {
        startPressConference = e.startPress;
        if (e.continueButton)
            OnContinue();
        else
            Button_Continue.IsInteractable = true;
    }

    private void OnContinue()
    {
        if (!Leave())
            return;
        if (IsLastStep)
        {
            Finish();
            return;
        }
        if (Step != UI_TYPE.CreateGame_Competitions)
            Listen(false);
        (Text_MainTitle.Value, Text_SecondaryTitle.Value) = ("", "");
        currentScreenIndex++;
        if (Step == UI_TYPE.CreateGame_Preseason && SkipsPreseason)
            currentScreenIndex++;
        var step = Step;
        manager_Scene.ShowNextScreen(step, () =>
        {
            Listen(true);
            Button_Continue.IsInteractable = step != UI_TYPE.CreateGame_SelectTeam || teamSelected > 0;
        });
        ShowStep();
    }

    /// <summary>Writes what the step decided into the new game.</summary>
    /// <returns>False when the player has to stay; he knows why.</returns>
    private bool Leave()
    {
        switch (Step)
        {
            case UI_TYPE.CreateGame_Manager:
                if (!(isManagerLoaded ? manager_CreateGame.InsertManagerLoaded() : manager_CreateGame.InsertManagerCreated()))
                {
                    isManagerLoaded = false;
                    return false;
                }
                uiPartManagerInfo.Object.Active = true;
                uiPartManagerInfo.Setup();
                return true;
            case UI_TYPE.CreateGame_SelectTeam:
                if (teamSelected <= 0)
                    return false;
                manager_CreateGame.SetIdTeamGame(teamSelected);
                manager_CreateGame.GenerateMissingMainCoaches();
                return true;
            case UI_TYPE.CreateGame_Preseason:
                idTeamsFriendlyMatchesPair = (moduleUI.GetCurrentScreen() as UICreateGame_Preseason)?.GetTeamsFriendlyMatches();
                return true;
            default:
                return true;
        }
    }

    private void OnBack()
    {
        if (currentScreenIndex == 0)
        {
            manager_Scene.GoToMainMenu();
            return;
        }
        Listen(false);
        if (Step == UI_TYPE.CreateGame_SelectTeam)
        {
            uiPartManagerInfo.Object.Active = false;
            if (!isManagerLoaded)
                manager_CreateGame.RemoveManagerCreated();
            isManagerLoaded = false;
            manager_CreateGame.ResetIdTeamGame();
        }
        if (Step == UI_TYPE.CreateGame_ManagersGoals && SkipsPreseason)
            currentScreenIndex--;
        moduleUI.ShowPreviousScreen();
        currentScreenIndex--;
        // The first step was not opened by this frame, so nothing else wakes the buttons there.
        if (currentScreenIndex == 0)
            Listen(true);
        Button_Continue.IsInteractable = true;
        ShowStep();
    }

    private void ShowStep() => EventManager.TriggerEvent(new GameEvent_Swiped_Section(currentScreenIndex));

    /// <summary>While a step comes the buttons are deaf, but look as ever: greying them for a moment would only flicker.</summary>
    private void Listen(bool listens) => Button_Back.Enabled = Button_Continue.Enabled = listens;

    private void Finish()
    {
        Listen(false);
        if (startPressConference)
            EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.PressConference,
                new UIData_PressConference { pressConferenceType = N_PRESS_CONFERENCE_TYPE.CoachPresentation }));
        else
            manager_PressConference.DeclinePressConference(N_HAPPEN_EVENT.PressConference_declined, true);
        manager_Scene.FinishCreateGame(stageSelected, idTeamsFriendlyMatchesPair, teamSelected);
    }
}
