namespace Benchside.Screens;

/// <summary>The game is over: why, and what is left to do.</summary>
public sealed class UIGameOver : UIScreen_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;

    public required Text Text_Title { get; init; }

    public required Text Text_Subtitle { get; init; }

    public required Button Button_Main_Menu { get; init; }

    /// <summary>In a career the manager goes on with another club.</summary>
    public required Button Button_Career_Next_Season { get; init; }

    protected override void OnInit()
    {
        Button_Main_Menu.Clicked += sceneLoader.LoadMainMenuScene;
        Button_Career_Next_Season.Clicked += () => module_Update.StartRoutine(NextSeason());
    }

    protected override void OnOpen()
    {
        Button_Career_Next_Season.Object.Active = DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career;
        var (team, reason) = (DAO_TEAM.GetMyTeam(), DAO_Save_game.GetGameOverType());
        this.AutoFill(team);
        Text_Title.Value = LocaleManager.getLiteral("_ui_game_over_new_title_" + reason, "manager_name", managerUser.GetCurrentUserName(), "team_name", DAO_TEAM.GetTeamName(team));
        Text_Subtitle.Value = LocaleManager.getLiteral("_ui_game_over_new_subtitle_" + reason);
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>A bankrupt club's season is not over yet, and is decided without play.</summary>
    private System.Collections.IEnumerator NextSeason()
    {
        LoadingScreen.ShowLoading();
        yield return null;
        yield return DAO_Save_game.GetGameOverType() == N_GAME_OVER.Bankruptcy ? manager_Global.ProcessSeason_GiveUp(N_GAME_OVER.None) : manager_Global.ProcessSeason_End();
        sceneLoader.LoadSeasonStartScene();
    }
}
