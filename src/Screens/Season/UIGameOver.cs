namespace Benchside.Screens;

/// <summary>The manager has lost his club: why, and what he can do now.</summary>
public sealed class UIGameOver : UIScreen_Base, ILeadsOn
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;

    // One of the two is there: the page opens during a season and at its end.
    [GetDependency] private readonly Manager_Scene_Game? manager_Scene_Game = null;
    [GetDependency] private readonly Manager_Scene_SeasonEnd? manager_Scene_SeasonEnd = null;

    public required Button Button_Main_Menu { get; init; }

    /// <summary>Only a career goes on with another club.</summary>
    public required Button Button_Career_Next_Season { get; init; }

    protected override void OnInit()
    {
        Button_Main_Menu.Clicked += sceneLoader.LoadMainMenuScene;
        Button_Career_Next_Season.Clicked += GoOn;
    }

    protected override void OnOpen()
    {
        Button_Career_Next_Season.Object.Active = DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career;
        this.AutoFill(DAO_TEAM.GetMyTeam());
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>During a season the rest of it is played first, without the manager.</summary>
    private void GoOn()
    {
        if (manager_Scene_SeasonEnd is not null)
            manager_Scene_SeasonEnd.SeasonEndAndChangeScene();
        else if (manager_Scene_Game is not null)
            module_Update.StartRoutine(manager_Scene_Game.SeasonFakeAndChangeScene(N_GAME_OVER.None));
    }
}

/// <summary>Tells why a manager had to leave his club.</summary>
public sealed class UIFillData_Team_GameOver : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_User managerUser = null!;

    public required Text Text_Title { get; init; }

    public required Text Text_Subtitle { get; init; }

    public void FillData(CTEAM? team)
    {
        var reason = DAO_Save_game.GetGameOverType();
        Text_Title.Value = team is null ? ""
            : LocaleManager.getLiteral("_ui_game_over_new_title_" + reason,
                "manager_name", managerUser.GetCurrentUserName(), "team_name", DAO_TEAM.GetTeamName(team));
        Text_Subtitle.Value = team is null ? "" : LocaleManager.getLiteral("_ui_game_over_new_subtitle_" + reason);
    }
}
