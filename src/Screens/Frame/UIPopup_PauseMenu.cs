namespace Benchside.Screens;

/// <summary>Save, save under a name, options, and the way out.</summary>
public sealed class UIPopup_PauseMenu : UIPopup_Base
{
    [GetDependency] private readonly Manager_Scene_Game managerSceneGame = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Button Button_Save { get; init; }

    public required Button Button_Save_As { get; init; }

    public required Button Button_Options { get; init; }

    public required Button Button_Exit { get; init; }

    /// <summary>Where the player names a copy of the game.</summary>
    public required Component Panel_SaveGameName { get; init; }

    public required TextField Input_Name { get; init; }

    public required Button Button_Ok { get; init; }

    public required Button Button_No { get; init; }

    protected override void OnInit()
    {
        Button_Save.Clicked += () => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_pause_menu_save_message"), answer =>
        {
            if (!answer)
                return;
            Close();
            managerSceneGame.SaveGame();
        });
        Button_Save_As.Clicked += () => ShowName(true);
        Button_No.Clicked += () => ShowName(false);
        Button_Ok.Clicked += SaveNamed;
        Input_Name.Submitted += _ => SaveNamed();
        Button_Options.Clicked += module_Popups.ShowPopup_OptionsMenu;
        Button_Options.Object.Active = configuration.UI.PopupDefinitions.ContainsKey(UI_POPUP.OptionsMenu);
        Button_Exit.Clicked += () => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_common_exit_message"), answer =>
        {
            if (answer)
                managerSceneGame.ExitToMainMenu();
        });
    }

    protected override void OnOpen() => ShowName(false);

    protected override void OnClose() { }

    private void ShowName(bool isShown)
    {
        Input_Name.SetQuietly("");
        Panel_SaveGameName.Object.Active = isShown;
        if (isShown)
            Input_Name.Focus();
    }

    /// <summary>A copy without a name could not be told from the game itself.</summary>
    private void SaveNamed()
    {
        if (Input_Name.Value.Trim() is not { Length: > 0 } name)
            return;
        Close();
        managerSceneGame.SaveGame_AsNewCopy(name);
    }
}
