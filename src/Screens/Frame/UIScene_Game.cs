using System.Collections;

namespace Benchside.Screens;

/// <summary>
/// The frame around every page of a running game: title and tabs, the way back and home, one button for each area of the
/// game, what is unread, and the button that lets time go on.
/// </summary>
public partial class UIScene_Game : UIScene_Base
{
    private const double HelpDelay = 0.5, ContinueLock = 0.3;

    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Scene_Game managerSceneGame = null!;
    [GetDependency] private readonly Manager_Images manager_Images = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private UIScreen_TabGroup? tabGroup;
    private CTEAM? myTeam;
    private UIDebug? panelDebug;

    public required Text Text_MainTitle { get; init; }

    public required UIPart_TopNav t_TabsContainer { get; init; }

    public required Button Button_Continue { get; init; }

    /// <summary>Shown while a mail waits for the player.</summary>
    public required Component Image_Button_Continue_Block { get; init; }

    public required Component Image_Button_Continue_Icon { get; init; }

    /// <summary>The shield of today's opponent.</summary>
    public required Image Image_Button_Continue_Match { get; init; }

    public required Button Button_Home { get; init; }

    public required Button Button_Back { get; init; }

    public required Button Button_PauseMenu { get; init; }

    public required Button Button_Info { get; init; }

    /// <summary>Null in the game that players start.</summary>
    public Button? Button_Debug { get; init; }

    public required IReadOnlyList<FrameArea> Areas { get; init; }

    /// <summary>The number on it says how many are unread.</summary>
    public required Text Text_Notification_Mails { get; init; }

    public required Text Text_Notification_News { get; init; }

    protected override void OnInit()
    {
        myTeam = DAO_TEAM.GetMyTeam();
        Button_Continue.Clicked += OnButton_Continue;
        Button_Home.Clicked += OnButton_Home;
        Button_Back.Clicked += OnButton_Back;
        Button_PauseMenu.Clicked += OnButton_PauseMenu;
        Button_Info.Clicked += OnButton_Info;
        Button_Debug?.Object.Active = configuration.canShowDebug;
        Button_Debug?.Clicked += OnButton_Debug;
        foreach (var area in Areas)
        {
            area.Button.Clicked += () => OnButton_Area(area);
            // What isn't there yet has no button.
            area.Button.Object.Active = area.IsOffered(myTeam) && (area.Screen == UI_TYPE.None || moduleUI.GetScreenTemplate(area.Screen) is not null);
        }
    }

    protected override void OnOpen()
    {
        this.AutoFill(DAO_COMPETITION.GetTodayCompetition(), null, 0);
        this.AutoFill(myTeam);
        this.AutoFill();
        foreach (var card in Object.All<UIPart_Manager_Info>())
            card.Setup();
        RefreshFrame();
        Listen(true);
        managerSceneGame.CheckIfSavegameFailed();
    }

    protected override void OnClose(bool isBeingDestroyed) => Listen(false);

    private void Listen(bool listens)
    {
        Listen<GameEvent_ShowUI>(OnShowUIEvent, listens);
        Listen<GameEvent_ShowPopup>(OnShowPopupEvent, listens);
        Listen<GameEvent_UITabInfo>(OnTabInfoChangeEvent, listens);
        Listen<GameEvent_Mail_Read>(OnMailRead, listens);
        Listen<GameEvent_Mail_Answered>(OnMailAnswered, listens);
        Listen<GameEvent_SocialNews_Read>(OnNewsRead, listens);
        Listen<GameEvent_UI_HideDailyProgress>(OnDaysEnded, listens);
        Listen<GameEvent_RefreshUI>(OnRefreshUI, listens);
    }

    private static void Listen<T>(EventManager.EventDelegate<T> listener, bool listens) where T : IGameEvent
    {
        // The frame is filled again without being closed when the money symbol changes.
        EventManager.RemoveListener(listener);
        if (listens)
            EventManager.AddListener(listener);
    }

    private void OnMailRead(GameEvent_Mail_Read e) => RefreshFrame();

    private void OnMailAnswered(GameEvent_Mail_Answered e) => RefreshFrame();

    private void OnNewsRead(GameEvent_SocialNews_Read e) => RefreshFrame();

    /// <summary>Whoever is dealt with on his own page needs no mail any more.</summary>
    private void OnRefreshUI(GameEvent_RefreshUI e) => RefreshFrame();

    private void OnDaysEnded(GameEvent_UI_HideDailyProgress e)
    {
        this.AutoFill();
        RefreshFrame();
    }

    /// <summary>The overlay of the scene change goes once the first page is there.</summary>
    public override void ShowInitialScreen(Action? Callback) => EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo(() =>
    {
        Callback?.Invoke();
        LoadingScreen.HideLoading();
    }));

    protected virtual void OnButton_Continue() => StartRoutine(ContinueAsync());

    private IEnumerator ContinueAsync()
    {
        if (managerSceneGame.Continue(false))
            yield break;
        if (!moduleUI.IsScreenOpen(InitialScreen) && !IsAtWaitingMail)
            ShowInitialScreen((UIData?)null);
        Button_Continue.IsInteractable = false;
        yield return Wait.RealSeconds(ContinueLock);
        OfferContinue(moduleUI.GetCurrentScreen());
    }

    /// <summary>Nobody is led away from the inbox while a mail in it holds up the days.</summary>
    private bool IsAtWaitingMail => moduleUI.IsScreenOpen(UI_TYPE.Mails) && manager_Global.Validate_CanContinueDays() != HOME_BLOCK_TYPE.None;

    private void OfferContinue(UIScreen_Base? open)
    {
        bool isWaiting = open is ILeadsOn;
        Button_Continue.IsInteractable = !isWaiting;
        Button_Continue.Object.Visible = !isWaiting;
    }

    protected virtual void OnButton_Home()
    {
        if (moduleUI.IsScreenOpen(InitialScreen))
            return;
        ShowInitialScreen((UIData?)null);
        PlayMusic(0);
    }

    protected virtual void OnButton_Back()
    {
        moduleUI.ShowPreviousScreen();
        Button_Back.IsInteractable = moduleUI.HasPreviousScreen();
    }

    /// <summary>Escape opens the pause menu where nothing else wants it.</summary>
    protected override bool OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return base.OnKey(press);
        OnButton_PauseMenu();
        return true;
    }

    protected virtual void OnButton_PauseMenu() => modulePopups.ShowPopup_PauseMenu();

    /// <summary>Made at the first click.</summary>
    private void OnButton_Debug()
    {
        if (panelDebug is null)
            Object.Parent!.Add((panelDebug = WorkshopTemplates.Debug()).Object);
        panelDebug.Show();
    }

    protected virtual void OnButton_Info()
    {
        if (moduleUI.GetCurrentScreen() is { } open && configuration.InfoConfig.HasInfoToShow(open.UIType))
            modulePopups.ShowPopup_Info(open.UIType, UI_POPUP.None,
                open.UIType is UI_TYPE.Bplayer && IsAboutJunior(open.UIType, open.GetScreenData<UIData_Bplayer>()));
    }

    protected virtual void OnButton_Area(FrameArea area)
    {
        if (area.Open is { } open)
            open(managerSceneGame);
        else
            EventManager.TriggerEvent(new GameEvent_ShowUI(area.Screen, area.Data?.Invoke()));
        PlayMusic(area.Music);
    }

    private void PlayMusic(int index)
    {
        if (index >= 0 && module_Audio.Exists())
            module_Audio.MusicOneShot_PlayMusic_ByIndex(index);
    }

    private void RefreshFrame()
    {
        var match = DAO_Match.GetMyTeamMatchToday();
        Image_Button_Continue_Block.Object.Active = manager_Global.Validate_CanContinueDays() != HOME_BLOCK_TYPE.None;
        Image_Button_Continue_Icon.Object.Active = match is null;
        Image_Button_Continue_Match.Object.Active = match is not null;
        if (match is not null)
            manager_Images.SetTeamLogo(Image_Button_Continue_Match, DAO_TEAM.GetTeam(match.id_team_a == myTeam!.id ? match.id_team_b : match.id_team_a));
        Button_Continue.Label!.Value = LocaleManager.getLiteral(match is null ? "_ui_common_continue" : "_ui_frame_match");
        ShowNumber(Text_Notification_Mails, DAO_Mail.GetMailsNotRead_Number());
        ShowNumber(Text_Notification_News, DAO_Social_new.GetSocialNewsNotRead_Number());
    }

    private static void ShowNumber(Text text, int number)
    {
        text.Object.Parent!.Active = number > 0;
        text.Value = number < 10 ? LocaleManager.formatNumber(number) : "9+";
    }
}
