namespace Benchside.Screens;

/// <summary>The saved games, newest first.</summary>
public sealed class UIScreen_MainMenu_LoadGame : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_MainMenu mainMenuManager = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public required ScrollList<SaveGameInfo, UIScreen_MainMenu_LoadGame_Row> List_Container { get; init; }

    public required Button Button_Back { get; init; }

    public override Button? WayBack => Button_Back;

    protected override void OnInit() => Button_Back.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.MainMenu));

    protected override void OnOpen() => List_Container.Items = mainMenuManager.GetExistingSavegames() ?? [];

    protected override void OnClose(bool isBeingDestroyed) { }

    public void Fill(UIScreen_MainMenu_LoadGame_Row row, SaveGameInfo saved) => row.SetUp(saved, mainMenuManager.LoadExistingSavegame, Delete);

    private void Delete(SaveGameInfo saved) => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_mainmenu_loadgame_erase", "name",
        RichText.Escape($"{DAO_TEAM.GetTeamName(saved.TeamId)} ({UIScreen_MainMenu_LoadGame_Row.NameOf(saved)})")),
        answer =>
        {
            if (!answer)
                return;
            mainMenuManager.DeleteExistingSavegame(saved);
            OnOpen();
        });
}

public sealed class UIScreen_MainMenu_LoadGame_Row : Component
{
    private const int LongestName = 30;

    private SaveGameInfo? saveInfo;
    private Action<SaveGameInfo>? load, delete;

    public required Text Text_GameName { get; init; }

    public required Text Text_ManagerName { get; init; }

    public required Text Text_Date { get; init; }

    public required Button Button_LoadGame { get; init; }

    public required Button Button_Delete { get; init; }

    protected override void OnCreated()
    {
        Button_LoadGame.Clicked += () => load?.Invoke(saveInfo!);
        Button_Delete.Clicked += () => delete?.Invoke(saveInfo!);
    }

    public void SetUp(SaveGameInfo saved, Action<SaveGameInfo> onLoad, Action<SaveGameInfo> onDelete)
    {
        (saveInfo, load, delete) = (saved, onLoad, onDelete);
        Text_GameName.Value = RichText.Escape(NameOf(saved));
        Text_ManagerName.Value = RichText.Escape(saved.userInfo?.name);
        Text_Date.Value = DateOf(saved);
        this.Fill(DAO_TEAM.GetTeam(saved.TeamId));
    }

    /// <summary>The name that the player gave it, or else when it was written.</summary>
    public static string NameOf(SaveGameInfo saved)
    {
        string name = saved.GameSaveAsName is { Length: > 0 } given and not "1" ? given
            : saved.fileData?.LastModified.ToString("g", LocaleManager.Culture) ?? "";
        return name.Length > LongestName ? name[..(LongestName - 2)] + "..." : name;
    }

    /// <summary>The day in the game, or else the file's name.</summary>
    public static string DateOf(SaveGameInfo saved) => saved.saveGameDate == default ? saved.fileData?.Name ?? ""
        : $"{LocaleManager.formatDate(saved.saveGameDate)} - {LocaleManager.getLiteral("_ui_common_season")} {DAO_Save_game.GetSeasonStringFormat(saved.saveGameDate)}";
}
