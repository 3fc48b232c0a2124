namespace Benchside.Screens;

/// <summary>
/// The frame of a match that is watched: the scoreboard, the views of the match as tabs, and what the player does with it:
/// play, pause, skip, speed. It keeps every line of the commentary for the views, and goes on to the next day after the end.
/// </summary>
public class UIScene_Match : UIScene_Base
{
    [GetDependency] private readonly Manager_Scene_Match managerSceneMatch = null!;
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    private readonly Dictionary<int, List<infoRowComment>> dictionaryQuarterComments = [];
    private UIScreen_TabGroup? tabGroup;
    private bool matcEnded, isHalted;
    private clsPartido? partido;
    private CMatch? match;
    private int localPoints, visitingPoints;

    /// <summary>What stands above the views of the match; pages before and after it go without.</summary>
    public required Component Header { get; init; }

    /// <summary>Hides the arena that may lie behind all.</summary>
    public required Component Ground { get; init; }

    public required UIPart_TopNav t_TabsContainer { get; init; }

    /// <summary>Plays a period or goes on after a pause; after the match it leads out of it.</summary>
    public required Button Button_Play { get; init; }

    public required Button Button_Pause { get; init; }

    public required Button Button_Skip_Quarter { get; init; }

    public required Button Button_Setup { get; init; }

    public required UIPart_Simulator_Speed Part_Speed { get; init; }

    public required UIPart_Simulator_Equipo_Actions Part_Actions { get; init; }

    /// <summary>Lines by period, the first one is 1; overtimes belong to the last period.</summary>
    public IReadOnlyDictionary<int, List<infoRowComment>> DictionaryQuarterComments => dictionaryQuarterComments;

    /// <summary>The hall lies behind the pages before the match: the ground must not hide it there.</summary>
    public void ShowArena(bool isSeen) => Ground.Object.Active = !isSeen;

    public bool IsQuarterTimeRunning() => managerMatch.isPlayingLiveMatch;

    /// <summary>The lines of the period that is played, or else of the last one that was.</summary>
    public IReadOnlyList<infoRowComment> LastComments()
    {
        int period = Period(SIMULATOR.quarterLive);
        // When a period is over the counter names the next one already.
        bool isPlaying = managerMatch is { isPlayingLiveMatch: true, CurrentLiveMatch.IsQuarterEnd: false };
        return dictionaryQuarterComments.GetValueOrDefault(period) ?? (isPlaying ? null : dictionaryQuarterComments.GetValueOrDefault(period - 1)) ?? [];
    }

    public string GetMatchResult() => $"{LocaleManager.formatNumber(localPoints)} - {LocaleManager.formatNumber(visitingPoints)}";

    private static int Period(int counter) => Math.Min(counter, SIMULATOR.numQuartersMatch);

    protected override bool HasUnsaved => true;

    protected override void Halt(bool halts)
    {
        if (halts)
            isHalted = managerMatch is { IsMatchPaused: false, isPlayingLiveMatch: true };
        if (isHalted)
            managerMatch.PauseMatch(halts);
    }

    protected override void OnInit()
    {
        (match, partido) = (SIMULATOR_LINKER.cMatch, SIMULATOR_LINKER.GetMatch());
        Button_Play.Clicked += OnButton_Play;
        Button_Pause.Clicked += OnButton_Pause;
        Button_Skip_Quarter.Clicked += OnButton_Skip_Quarter;
        Button_Setup.Clicked += OnButton_Setup;
        module_Audio.Simulator_TransitionTo(Module_Audio.Simulator_Intensity.Normal);
        EventManager.AddListener<GameEvent_UITabInfo>(OnTabInfoChangeEvent);
        EventManager.AddListener<GameEvent_UIHeaderSimulatorShow>(OnUIHeaderSimulatorShow);
        Header.Object.Active = false;
    }

    protected override void OnOpen()
    {
        if (match is null)
        {
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER.cMatch NULL");
        }
        else
        {
            this.Fill(DAO_COMPETITION.GetCompetition(match.id_competition), null, 0);
            EventManager.AddListener<GameEvent_Match_NewComment>(OnMatchNewComment);
            EventManager.AddListener<GameEvent_Match_MatchEnd>(OnMatchEnded);
            EventManager.AddListener<GameEvent_Match_QuarterStart>(OnMatchQuarterStart);
            EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
            EventManager.AddListener<GameEvent_Match_MatchPauseState>(OnMatchPauseStateChange);
        }
        if (partido is null)
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER clsPartido NULL");
        else
            Object.All<UIPart_Simulator_Partido_Info>().FirstOrDefault()?.SetUp(partido);
        ShowButtons(isPlaying: false);
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        EventManager.RemoveListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.RemoveListener<GameEvent_Match_MatchEnd>(OnMatchEnded);
        EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnMatchQuarterStart);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.RemoveListener<GameEvent_Match_MatchPauseState>(OnMatchPauseStateChange);
    }

    private void OnTabInfoChangeEvent(GameEvent_UITabInfo e)
    {
        if (e.TabGroup != tabGroup)
        {
            tabGroup = e.TabGroup;
            t_TabsContainer.RegenerateTabs(e);
        }
        else if (tabGroup is not null)
        {
            t_TabsContainer.CheckTabSelection(e);
        }
    }

    private void OnUIHeaderSimulatorShow(GameEvent_UIHeaderSimulatorShow e) => Header.Object.Active = e.show;

    private void OnMatchNewComment(GameEvent_Match_NewComment e)
    {
        if (!e.comment.IsSaid())
            return;
        if (partido is not null && SIMULATOR_LINKER.IsCommentThrowIn(e.comment))
        {
            if (SIMULATOR_LINKER.IsCommentColorTypeLocal(e.comment))
                localPoints = managerMatch.GetToldEstadistica(partido.nEquipoLocal).GetPuntos();
            else
                visitingPoints = managerMatch.GetToldEstadistica(partido.nEquipoVisitante).GetPuntos();
        }
        var infoRow = new infoRowComment(e.comment, GetMatchResult());
        int period = Period(SIMULATOR.quarterLive);
        if (!dictionaryQuarterComments.TryGetValue(period, out var lines))
            dictionaryQuarterComments[period] = lines = [];
        lines.Add(infoRow);
        EventManager.TriggerEvent(new GameEvent_Match_InfoRowComment(infoRow));
        // All else that is heard comes from the court, in time with the ball.
        if (!managerMatch.forceQuarterEnd && managerMatch.simulatorSettings.Speed == SettingsSpeed.normal
            && SIMULATOR_LINKER.IsCommentDeadTime(e.comment))
            module_Audio.Sound2D_Play(AudioType.Simulator_Whistle);
    }

    private void OnMatchQuarterStart(GameEvent_Match_QuarterStart e) => ShowButtons(isPlaying: true);

    private void OnMatchQuarterEnd(GameEvent_Match_QuarterEnd e)
    {
        ULog.Log(this, ULogFilter.Match, "OnMatchQuarterEnd: " + SIMULATOR.quarterLive);
        ShowButtons(isPlaying: false);
        module_Audio.Ambient_DisableOneShots();
        if (!managerMatch.forceQuarterEnd)
            module_Audio.Sound2D_Play(AudioType.Simulator_Buzzer);
        else if (!SIMULATOR_LINKER.HasMatchEnded())
            // Who has skipped goes on skipping with the same key.
            Canvas.Of(Object)?.MoveFocus(Button_Skip_Quarter);
    }

    private void OnMatchPauseStateChange(GameEvent_Match_MatchPauseState e) => ShowButtons(!e.pauseState);

    private void OnMatchEnded(GameEvent_Match_MatchEnd e)
    {
        ULog.Log(this, ULogFilter.Match, "OnMatchEnded");
        matcEnded = true;
        ShowButtons(isPlaying: false);
        Canvas.Of(Object)?.Focus(null);
        module_Audio.Ambient_DisableOneShots();
        if (localPoints != visitingPoints)
            module_Audio.Sound2D_Play(localPoints > visitingPoints ? AudioType.Simulator_Cheer_Throw_In : AudioType.Simulator_Cheer_Throw_Out);
    }

    /// <summary>Play and pause share one place; the button says what comes next.</summary>
    private void ShowButtons(bool isPlaying)
    {
        isPlaying &= !matcEnded;
        Button_Play.Object.Active = !isPlaying;
        Button_Pause.Object.Active = isPlaying;
        Button_Skip_Quarter.IsInteractable = !matcEnded;
        Button_Skip_Quarter.Explain(PeriodTexts.Of("_ui_simulator_skip"));
        Part_Speed.Refresh(!matcEnded);
        Button_Play.Label?.Value = TextOfPlay();
    }

    private string TextOfPlay()
    {
        if (matcEnded)
            return LocaleManager.getLiteral("_common_continuar");
        if (managerMatch.isPlayingLiveMatch && managerMatch.IsMatchPaused)
            return LocaleManager.getLiteral("_ui_simulator_resume");
        // On phones the sign beside it says that it is played.
        if (SIMULATOR.quarterLive > SIMULATOR.numQuartersMatch)
            return LocaleManager.getLiteral(Theme.IsHandheld ? "_ui_simulator_key_condition_extra_time" : "_ui_simulator_play_overtime");
        return PeriodTexts.Of(Theme.IsHandheld ? "_ui_simulator_period_number" : "_ui_simulator_play_period", SIMULATOR.quarterLive);
    }

    /// <summary>The same key halts play and lets it go on.</summary>
    protected override bool OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space) || !Button_Pause.Object.ActiveInTree)
            return base.OnKey(press);
        if (!press.IsRepeat)
            Button_Pause.Click();
        return true;
    }

    private void OnButton_Play()
    {
        if (matcEnded)
        {
            GoOnAfterMatch();
            return;
        }
        if (managerMatch.IsMatchPaused)
            managerMatch.PauseMatch(false);
        else
            managerMatch.PlayMatch_Sim();
        ShowButtons(isPlaying: true);
        module_Audio.Ambient_EnableOneShots();
    }

    private void OnButton_Pause()
    {
        managerMatch.PauseMatch(true);
        module_Audio.Ambient_DisableOneShots();
    }

    private void OnButton_Skip_Quarter()
    {
        if (managerMatch.simulatorSettings.Replacements == SettingsReplacements.automatic)
        {
            managerMatch.SkipQuarter();
            return;
        }
        // The clock waits for the answer.
        bool wasPlaying = managerMatch is { IsMatchPaused: false, isPlayingLiveMatch: true };
        if (wasPlaying)
            managerMatch.PauseMatch(true);
        modulePopups.ShowPopup_Confirmation(PeriodTexts.Of("_ui_simulator_popup_confirm_skip_quarter"), isYes =>
        {
            if (wasPlaying)
                managerMatch.PauseMatch(false);
            if (isYes)
                managerMatch.SkipQuarter();
        });
    }

    private void OnButton_Setup() => modulePopups.ShowPopup_SimulatorSettings(managerMatch.simulatorSettings, settings =>
    {
        if (settings is null)
            return;
        managerMatch.ApplyNewSettings(settings);
        Part_Speed.Refresh(!matcEnded);
        Part_Actions.Refresh();
    });

    /// <summary>Juniors, rivals and the other results of the day only count where something is at stake.</summary>
    private void GoOnAfterMatch()
    {
        if (!Button_Play.IsInteractable || match is null)
            return;
        // A second click would end the day twice.
        Button_Play.IsInteractable = false;
        var competition = DAO_COMPETITION.GetCompetition(match.id_competition);
        if (competition?.Type == N_COMPETITION_TYPE.Training)
            managerMatch.ApplyBonusAndFinancesStage(DAO_TEAM.GetMyTeam()!.id);
        if (competition is { Counts: false })
        {
            managerSceneMatch.GoToGameScene();
            return;
        }
        managerMatch.PlayMatch_Junior();
        if (DAO_RIVALRY.IsTeamRival(match.id_team_a, match.id_team_b))
            managerSceneMatch.GoToRivalryScreen(match);
        else
            managerSceneMatch.GoToPostMatchScreen();
    }
}
