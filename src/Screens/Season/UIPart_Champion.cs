namespace Benchside.Screens;

/// <summary>Who has won a competition, and the club's best player in it.</summary>
public sealed class UIPart_Champion : VarnoBehaviour
{
    public required Text Text_Title { get; init; }

    /// <summary>Lower divisions choose no best player.</summary>
    public required Component MVP_Panel { get; init; }

    public void Setup(UIData_COMPETITION won)
    {
        var (competition, phase, winner) = (won.competition!, won.competitionPhase, DAO_TEAM.GetTeam(won.ExtraData));
        int group = phase is null || DAO_TEAM.GetMyTeam() is not { } team ? 1
            : DAO_Competition_phase_team.GetGroupTeamFromCompetitionPhase(phase.id, team.id, false);
        Text_Title.Value = $"{LocaleManager.getLiteral("_ui_awards_competition_champion", "competition_name", DAO_COMPETITION.GetCompetitionName(competition))}"
            + $"  {DAO_Save_game.GetSeasonStringFormatShort(DAO_Save_game.GetCurrentDate())}";
        this.AutoFill(competition, phase, group);
        this.AutoFill(winner);
        var best = phase is null || winner is null || DAO_COMPETITION.IsCompetitionLower(competition.id) ? null
            : DAO_Stats_phase_bplayer.GetBestPlayerStatFromCompetitionAndTeamByStatType(competition.id, winner.id, phase.id,
                BplayerStatType.Performance_Index_Rating, false, false);
        MVP_Panel.Object.Active = best is not null;
        MVP_Panel.AutoFill(best?.bPlayer);
    }
}

/// <summary>Tells who has won a competition that the player follows.</summary>
public sealed class UIAwards_Champion_Winner : UIScreen_Base, ILeadsOn
{
    [GetDependency] private readonly Module_UI module_UI = null!;

    public required UIPart_Champion Champion { get; init; }

    public required Button Button_Continue { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += () =>
    {
        var won = GetScreenData<UIData_COMPETITION>();
        if (module_UI.GetScreenTemplate(UI_TYPE.Info_Competition_End_Lineup) is null)
            EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());
        else
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Info_Competition_End_Lineup,
                new UIData_COMPETITION { competition = won.competition, ExtraData = won.ExtraData }));
    };

    protected override void OnOpen()
    {
        if (GetScreenData<UIData_COMPETITION>() is { competition: not null } won)
            Champion.Setup(won);
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>The night on which the player's club won a title.</summary>
public sealed class UIScene_MyTeamChampion : UIScene_Base
{
    [GetDependency] private readonly Manager_Scene_MyTeamChampion manager_Scene_MyTeamChampion = null!;

    public required UIPart_Champion Champion { get; init; }

    public required Button Button_Continue { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += () =>
    {
        if (SceneRequest.WonCompetition is { } won)
            EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.Info_Competition_End_Lineup,
                new UIData_COMPETITION { competition = won.competition, competitionPhase = won.competitionPhase, ExtraData = won.ExtraData }));
        manager_Scene_MyTeamChampion.GoToGameScene();
    };

    protected override void OnOpen()
    {
        if (SceneRequest.WonCompetition is not { competition: { } competition } won)
        {
            ULog.Error(ULogFilter.Game, "Scene_MyTeamChampion :: dataCompetition null -> GoToGameScene");
            manager_Scene_MyTeamChampion.GoToGameScene();
            return;
        }
        Champion.Setup(won);
        AnalyticsTracker.TrackEvent(AnalyticsCategoty.Game, "Competitions", "Competition id: " + competition.id, 1);
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>There are no pages: the frame is all.</summary>
    public override void ShowInitialScreen(Action? Callback)
    {
        Callback?.Invoke();
        LoadingScreen.HideLoading();
    }
}
