using System.Collections;

namespace Benchside.Screens;

/// <summary>The manager, section by section.</summary>
public sealed class UIManager_Mobile : UIScreen_Swipe
{
    [GetDependency] private readonly Manager_Scene_Game manager_Scene_Game = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    /// <summary>Only a career goes on without the club.</summary>
    public required Button Button_Resign { get; init; }

    public required Button Button_Difficulty { get; init; }

    public override void PreOpen()
    {
        sectionData = GetScreenData<UIData>();
        base.PreOpen();
    }

    protected override void OnInit()
    {
        Button_Resign.Object.Active = DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career;
        Button_Resign.Clicked += () => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_manager_popup_confirmation_resign"), answer =>
        {
            if (answer)
                module_Update.StartRoutine(manager_Scene_Game.SeasonFakeAndChangeScene(N_GAME_OVER.Resign));
        });
        Button_Difficulty.Clicked += module_Popups.ShowPopup_DifficultyDetails;
    }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>Whatever of the manager's panels it holds is set up when it is shown.</summary>
public sealed class UIScreen_Swipe_Section_Manager : UIScreen_Swipe_Section<UIData>
{
    public override void OnInitScreen() { }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        Each<UIPart_Manager_Info>(part => part.Setup());
        Each<UIPart_Manager_Historical>(part => part.Setup());
        Each<UIPart_MainCoaches_Ranking_Panel>(part => part.Setup());
        Each<UIPart_Manager_Team_Relations>(part => part.Setup(false));
        Each<UIPart_Manager_Achievements_Competitions>(part => part.Setup());
        Each<UIPart_Manager_Achievements_List>(part => part.Setup());
        return base.ShowSection(right, animate);
    }

    private void Each<T>(Action<T> setUp) where T : class => Object.All<T>().ForEach(setUp);
}
