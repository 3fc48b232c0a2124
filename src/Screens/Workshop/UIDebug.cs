namespace Benchside.Screens;

/// <summary>
/// Days that pass by themselves, and gifts that the game itself never makes, for whoever tries it out. It lies over the
/// whole page: while days run, the world changes on other threads, and no page may be opened.
/// </summary>
public sealed class UIDebug : VarnoBehaviour, IFrame
{
    private const int Money = 10_000_000, Trust = 100;

    [GetDependency] private readonly Manager_Time manager_Time = null!;
    [GetDependency] private readonly Manager_Arena manager_Arena = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;

    private bool wasRunning;

    public required Component Content { get; init; }

    public required Button Button_Close { get; init; }

    /// <summary>Up to the end of the season; a second click stops the days.</summary>
    public required Button Button_DayChange { get; init; }

    /// <summary>Through season after season.</summary>
    public required Button Button_DayChange_NoStop { get; init; }

    public required Button Button_AddMoney { get; init; }

    public required Button Button_ArenaComplete2ndRing { get; init; }

    public required Button Button_ArenaComplete3rdRing { get; init; }

    public required Button Button_TrustFullDirectiva { get; init; }

    public required Button Button_TrustFullFans { get; init; }

    public required Button Button_TrustFullPlayers { get; init; }

    public required Button Button_Screen_Test { get; init; }

    public required Button Button_Screen_Swipe_Test { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Close.Clicked += Hide;
        Button_DayChange.Clicked += () => manager_Time.InitDayChange_Debug();
        Button_DayChange_NoStop.Clicked += () => manager_Time.InitDayChange_FULLNOSTOP_Debug();
        Button_AddMoney.Clicked += () => manager_Finances.AddIncomeMainSponsor(Money);
        Button_ArenaComplete2ndRing.Clicked += () => manager_Arena.Arena_CompleteRing(2);
        Button_ArenaComplete3rdRing.Clicked += () => manager_Arena.Arena_CompleteRing(3);
        Button_TrustFullDirectiva.Clicked += () => manager_Team.TeamRelations_ChangeRelationBoard(Trust);
        Button_TrustFullFans.Clicked += () => manager_Team.TeamRelations_ChangeRelationFans(Trust);
        Button_TrustFullPlayers.Clicked += () => manager_Team.TeamRelations_ChangeRelationPlayers(Trust);
        Button_Screen_Test.Clicked += () => Open(UI_TYPE.Screen_Test);
        Button_Screen_Swipe_Test.Clicked += () => Open(UI_TYPE.Screen_Swipe_Test);
    }

    public void Show() => Content.Object.Active = true;

    public void Hide() => Content.Object.Active = false;

    private void Open(UI_TYPE screen)
    {
        Hide();
        EventManager.TriggerEvent(new GameEvent_ShowUI(screen,
            new UIData_Bplayer { bplayer = DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetMyTeam()!.id, false)[0] }));
    }

    /// <summary>
    /// When the days stop, date, numbers and the open page are old. Days that run while the panel is closed are the player's:
    /// they end on a page of their own, such as the draft's.
    /// </summary>
    public void OnFrame()
    {
        bool isRunning = Content.Object.Active && manager_Time.IsChangingDays;
        if (isRunning == wasRunning)
            return;
        wasRunning = isRunning;
        foreach (var button in Object.All<Button>().Except([Button_DayChange, Button_DayChange_NoStop]))
            button.IsInteractable = !isRunning;
        if (isRunning)
            return;
        EventManager.TriggerEvent(new GameEvent_UI_HideDailyProgress());
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Game_Home, null, () => EventManager.TriggerEvent(new GameEvent_RefreshScreen())));
    }
}

/// <summary>A bare screen, to try templates on.</summary>
public sealed class UIScreen_Test : UIScreen_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => ULog.Log(ULogFilter.UI, Object.Name + " OPEN");

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>A screen of sections, to try swiping on.</summary>
public sealed class UIScreen_Swipe_Test : UIScreen_Swipe
{
    public override void PreOpen()
    {
        sectionData = GetScreenData<UIData_Bplayer>();
        base.PreOpen();
    }

    protected override void OnInit() { }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>One of its sections.</summary>
public sealed class UIScreen_Swipe_Test_Section : UIScreen_Swipe_Section<UIData_Bplayer>
{
    public override void OnOpenScreen(UIData? _data)
    {
        base.OnOpenScreen(_data);
        this.AutoFill(uiData?.bplayer);
    }

    public override void OnInitScreen() { }
}
