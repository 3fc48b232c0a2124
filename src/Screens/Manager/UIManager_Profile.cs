namespace Benchside.Screens;

/// <summary>The manager himself: his level, his career, and what his club thinks of him.</summary>
public sealed class UIManager_Profile : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_Game manager_Scene_Game = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required UIPart_Manager_Info uiPartManagerInfo { get; init; }

    public required UIPart_Manager_Historical uIPart_Manager_Historical { get; init; }

    public required UIPart_Manager_Team_Relations uIPart_Manager_Team_Relations { get; init; }

    public required UIPart_MainCoaches_Ranking_Panel uIPart_MainCoaches_Ranking_Panel { get; init; }

    public required Button Button_Resign { get; init; }

    public required Button Button_Difficulty { get; init; }

    protected override void OnInit()
    {
        OfferToResign(Button_Resign, module_Popups, () => module_Update.StartRoutine(manager_Scene_Game.SeasonFakeAndChangeScene(N_GAME_OVER.Resign)));
        Button_Difficulty.Object.Active = configuration.UI.PopupDefinitions.ContainsKey(UI_POPUP.Manager_Difficulty);
        Button_Difficulty.Clicked += module_Popups.ShowPopup_DifficultyDetails;
    }

    /// <summary>Only a career goes on without the club.</summary>
    internal static void OfferToResign(Button button, Module_Popups popups, Action resign)
    {
        button.Object.Active = DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career;
        button.Clicked += () => popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_manager_popup_confirmation_resign"), answer =>
        {
            if (answer)
                resign();
        });
    }

    protected override void OnOpen()
    {
        uiPartManagerInfo.Setup();
        uIPart_Manager_Historical.Setup();
        uIPart_Manager_Team_Relations.Setup(false);
        uIPart_MainCoaches_Ranking_Panel.Setup();
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}
