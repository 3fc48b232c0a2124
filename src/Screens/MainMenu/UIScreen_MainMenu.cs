namespace Benchside.Screens;

/// <summary>The frame of the main menu has nothing of its own.</summary>
public sealed class UIScene_MainMenu : UIScene_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>The first page: go on, begin, load, leave.</summary>
public sealed class UIScreen_MainMenu : UIScreen_Base
{
    private const string SeenVersion = "latest-version-changelog", GameMode = "GAME_MODE";

    [GetDependency] private readonly Manager_Scene_MainMenu managerMainMenu = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Button Button_ContinueLastGame { get; init; }

    /// <summary>What the newest save holds.</summary>
    public required Text Text_LastGame { get; init; }

    public required Button Button_CreateGameManager { get; init; }

    public required Button Button_CreateGameCareer { get; init; }

    public required Button Button_LoadGame { get; init; }

    public required Button Button_Options { get; init; }

    public required Button Button_Editor { get; init; }

    public required Button Button_Credits { get; init; }

    public required Button Button_Exit { get; init; }

    public required Text Text_Version { get; init; }

    protected override void OnInit()
    {
        Button_ContinueLastGame.Clicked += managerMainMenu.ContinueLastSaveGame;
        Button_CreateGameManager.Clicked += () => BeginGame("Manager", "_ui_mainmenu_newleague_manager_description");
        Button_CreateGameCareer.Clicked += () => BeginGame("Career", "_ui_mainmenu_newleague_carreer_description");
        Button_Editor.Clicked += managerMainMenu.OpenEditor;
        Button_Editor.Object.Active = configuration.UI.UIHomeDefinitions.ContainsKey(SCENE_TYPE.Scene_Editor);
        Button_Exit.Clicked += Manager_Scene_MainMenu.Exit;
        Opens(Button_LoadGame, UI_TYPE.MainMenu_LoadGame);
        Opens(Button_Options, UI_TYPE.MainMenu_Options);
        Opens(Button_Credits, UI_TYPE.Credits);
        Text_Version.Value = AppInfo.Version;
    }

    protected override void OnOpen()
    {
        if (StoredSettingsCustom.GetString(SeenVersion, "") != AppInfo.Version)
            StoredSettingsCustom.SetString(SeenVersion, AppInfo.Version);
        var newest = managerMainMenu.GetExistingSavegames()?[0];
        Button_ContinueLastGame.IsInteractable = Button_LoadGame.IsInteractable = newest is not null;
        // The next step stands out: go on, or else begin.
        Button_CreateGameManager.Object.Get<Panel>()!.Style = Theme.Box(newest is null ? "main" : "button");
        Text_LastGame.Colour = newest is null ? "muted" : "white";
        Text_LastGame.Value = newest is null ? LocaleManager.getLiteral("_ui_mainmenu_no_saves")
            : newest.saveGameDate == default ? newest.fileData?.Name ?? ""
            : $"{DAO_TEAM.GetTeamName(newest.TeamId)}  ·  {LocaleManager.formatDateLong(newest.saveGameDate)}";
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void Opens(Button button, UI_TYPE screen)
    {
        button.Object.Active = module_UI.GetScreenTemplate(screen) is not null;
        button.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(screen));
    }

    /// <summary>On phones the mode is explained first.</summary>
    private void BeginGame(string mode, string description)
    {
        if (configuration.PlatformMode != PLATFORM_MODE.MOBILE)
        {
            CreateGame(mode);
            return;
        }
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(description), answer =>
        {
            if (answer)
                CreateGame(mode);
        });
    }

    private void CreateGame(string mode)
    {
        StoredSettingsCustom.SetString(GameMode, mode);
        managerMainMenu.CreateNewGame();
    }
}
