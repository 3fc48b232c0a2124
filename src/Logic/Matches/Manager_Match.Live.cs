using System.Collections;
using static Benchside.Simulator.CEnums;

namespace Benchside.Logic;

// The match that the user watches: period by period, at a pace that he can follow, told by events.
public sealed partial class Manager_Match
{
    private Module_Audio.Simulator_Intensity currentIntensity;

    /// <summary>Players of the user who have to leave the court. An attack is played before it is told: he hears of them when he has seen the foul.</summary>
    private readonly Queue<clsJugador> sentOff = [];

    /// <summary>The key moment that comes as soon as the clock has caught up with what was played.</summary>
    private THighlightRule? keyMoment;

    /// <summary>A period is being played.</summary>
    public bool isPlayingLiveMatch { get; private set; }

    /// <summary>The rest of the period is played at once.</summary>
    public bool forceQuarterEnd { get; private set; }

    /// <summary>Null until one is loaded; it stays after its end.</summary>
    public LiveMatchHandle? CurrentLiveMatch { get; private set; }

    /// <summary>As stored in the game; made when it has none.</summary>
    public CSimulator_settings simulatorSettings
    {
        get
        {
            if (DAO_Simulator_settings.GetSimulator_settings() is { } stored)
                return stored;
            var settings = new CSimulator_settings { Speed = SettingsSpeed.normal, Replacements = SettingsReplacements.automatic };
            DAO_Insert.Simulator_settings(settings);
            return settings;
        }
    }

    public bool IsMatchPaused => CurrentLiveMatch is { IsPaused: true };

    private int Speed => Math.Max((int)simulatorSettings.speed, 1);

    public override IEnumerator Init()
    {
        (CurrentLiveMatch, isPlayingLiveMatch, forceQuarterEnd, PlayedDate, chargedStageDate) = (null, false, false, null, null);
        yield return SIMULATOR_LINKER.LoadSimulator();
        currentIntensity = Module_Audio.Simulator_Intensity.Normal;
        yield return base.Init();
    }

    /// <summary>All that comes before the user's match: money, spectators and line-ups.</summary>
    public void LoadMyMatch(CMatch? myMatch)
    {
        if (myMatch is null)
            return;
        manager_Finances.CheckTVLocalPayment(myMatch);
        manager_Finances.ApplyMoralPlayerBonusNextMatch(myMatch);
        manager_Finances.PayPlayerBonusNextMatch();
        GenerateTicketsSoldMatch(myMatch);
        LoadMatchSimulator(myMatch);
    }

    /// <summary>A match to look at: no money is paid for it.</summary>
    public void LoadMyMatchTest(CMatch? match) => LoadMatchSimulator(match);

    /// <summary>The user's club plays as he planned it, its rival as the computer does.</summary>
    public void LoadMatchSimulator(CMatch? match)
    {
        if (match is null)
            return;
        long? mine = DAO_Match.GetMySide(match);
        if (mine is { } id_team)
        {
            long rival = id_team == match.id_team_a ? match.id_team_b : match.id_team_a;
            var rules = DAO_COMPETITION.GetCompetition(match.id_competition);
            PrepareLineup(match.id_team_a, rules);
            PrepareLineup(match.id_team_b, rules);
            manager_Tactics.GenerateTactic(id_team);
            manager_Tactics.GenerateTacticPlaybook(id_team, false);
            // What the user has read in the morning holds.
            if (!Manager_Mails.HasReportOn(match, rival))
                DrawTactics(rival, id_team);
            manager_Tactics.GenerateTacticPlaybook(rival, true);
        }
        StopListening();
        (CurrentLiveMatch, isPlayingLiveMatch) = (new(match), false);
        SIMULATOR_LINKER.LoadMatch(match, mine == match.id_team_b);
        if (mine is not null)
            SIMULATOR_LINKER.SeTeamBelongsToUser(mine.Value);
        ApplyNewSettings(simulatorSettings);
    }

    /// <summary>The rival's line-up and tactics on the day of the match, before anybody reports on them.</summary>
    public void PrepareRival(CMatch match, long rival)
    {
        PrepareLineup(rival, DAO_COMPETITION.GetCompetition(match.id_competition));
        DrawTactics(rival, rival == match.id_team_a ? match.id_team_b : match.id_team_a);
    }

    private void DrawTactics(long id_team, long against)
    {
        manager_Tactics.GenerateTacticAI_Offensive(id_team);
        manager_Tactics.GenerateTacticAI_Defensive(id_team, against);
    }

    private void PrepareLineup(long id_team, CCOMPETITION? rules)
    {
        if (manager_Coach.Lineup_ValidatePositions(id_team) != HOME_BLOCK_TYPE.None)
        {
            manager_Coach.Lineup_AutomaticTotal(id_team, rules);
            manager_Coach.JerseyNumbers_Repair(id_team);
        }
        manager_Coach.Quarters_GenerateFromLineup(id_team, rules);
    }

    /// <summary>Begins the next period. Nothing happens while one is played, and after the end.</summary>
    public void PlayMatch_Sim()
    {
        if (isPlayingLiveMatch || CurrentLiveMatch is not { HasEnded: false } live)
            return;
        (isPlayingLiveMatch, forceQuarterEnd) = (true, false);
        if (!live.Started)
        {
            live.Started = true;
            EventManager.TriggerEvent(new GameEvent_Match_MatchStart());
            EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnEventSimulatorSituation);
            EventManager.AddListener<GameEvent_Match_IsDeadTime>(OnMatchDeadTime);
            EventManager.AddListener<GameEvent_Simulator_PlaySound>(OnEventSimulatorPlaySound);
        }
        module_Update.StartRoutine(MatchStepPlay(live));
    }

    private void StopListening()
    {
        EventManager.RemoveListener<GameEvent_Simulator_SpecialSituation>(OnEventSimulatorSituation);
        EventManager.RemoveListener<GameEvent_Match_IsDeadTime>(OnMatchDeadTime);
        EventManager.RemoveListener<GameEvent_Simulator_PlaySound>(OnEventSimulatorPlaySound);
    }

    public void PauseMatch(bool newPauseState)
    {
        if (CurrentLiveMatch is not { } live)
            return;
        live.IsPaused = newPauseState;
        EventManager.TriggerEvent(new GameEvent_Match_MatchPauseState(newPauseState));
    }

    public void PlayMatch_FromPause() => PauseMatch(false);

    /// <summary>Plays the rest of the period at once. From now on the plan makes the substitutions.</summary>
    public void SkipQuarter()
    {
        simulatorSettings.Replacements = SettingsReplacements.automatic;
        ApplyNewSettings(simulatorSettings);
        PlayMatch_FromPause();
        EventManager.TriggerEvent(new GameEvent_Match_QuarterSkip());
        PlayMatch_Sim();
        forceQuarterEnd = isPlayingLiveMatch;
    }

    /// <param name="_simulatorSettings">The stored settings, or others to be stored.</param>
    public void ApplyNewSettings(CSimulator_settings _simulatorSettings)
    {
        var stored = simulatorSettings;
        stored.UpdateSpeed(_simulatorSettings.speed);
        stored.UpdateReplacements(_simulatorSettings.replacements);
        stored.UpdateCoachIntervention(_simulatorSettings.coachIntervention);
        if (CurrentLiveMatch is not { } live)
            return;
        if (DAO_Match.GetMySide(live.match) is { } mine)
            SIMULATOR.PLAY_MATCH.SwitchCambiosAutomaticos(mine, stored.Replacements == SettingsReplacements.automatic);
        SIMULATOR_LINKER.GetPlayMatchChapas()?.matchSpeed = Speed;
    }

    /// <summary>Takes back the substitutions that wait.</summary>
    public void ClearAllTeamChanges()
    {
        if (DAO_TEAM.GetMyTeam() is { } team)
            SIMULATOR.PLAY_MATCH.ClearAllTeamChanges(team.id);
    }

    /// <inheritdoc cref="CPlayMatch.pushPendingPlayerChange"/>
    public bool PushPendingPlayerChange(clsEquipo equipo, enPosicion pos, long id_player) =>
        SIMULATOR.PLAY_MATCH.pushPendingPlayerChange(equipo, pos, id_player);

    /// <param name="selectedOption">Null to let the moment pass.</param>
    public void HighlightSituation_Resolve(THighlightRule highlightRule, THighlightRule.THighlightOption? selectedOption)
    {
        ULog.Log(ULogFilter.Match, "HighlightSituation_Resolve---------------");
        foreach (var change in selectedOption?.changes ?? [])
            ULog.Log(ULogFilter.Match, change.type.ToString());
        SIMULATOR_LINKER.HighlightSituation_Resolve(highlightRule, selectedOption);
        PlayMatch_FromPause();
    }

    public void IndividualOrder_Resolve(ETypeTacticChange selectedOrder, clsJugador selectedPlayer, int value, bool isPlaybookOrder)
    {
        SIMULATOR_LINKER.IndividualOrder_Resolve(selectedOrder, selectedPlayer, value, isPlaybookOrder);
        EventManager.TriggerEvent(new GameEvent_Simulator_IndividualOrder_Registered(selectedOrder, selectedPlayer));
    }

    /// <summary>What a player has done, as far as it has been told.</summary>
    public clsEstadistica GetToldEstadistica(clsJugador player) => SIMULATOR_LINKER.GetToldEstadistica(player, CurrentLiveMatch?.PendingComments ?? []);

    /// <inheritdoc cref="GetToldEstadistica(clsJugador)"/>
    public clsEstadistica GetToldEstadistica(clsEquipo? team)
    {
        var sum = new clsEstadistica();
        foreach (var player in team?.GetJugadores_List() ?? [])
            sum.Sumar(GetToldEstadistica(player));
        return sum;
    }

    /// <summary>Who is on court by place, from 1, as far as it has been told.</summary>
    public clsJugador?[] GetToldFive(clsEquipo team) => SIMULATOR_LINKER.GetToldFive(team, CurrentLiveMatch?.PendingComments ?? []);

    /// <summary>Plays a period.</summary>
    private IEnumerator MatchStepPlay(LiveMatchHandle live)
    {
        yield return null;
        bool isWell = SIMULATOR_LINKER.StartQuarter();
        live.IsQuarterEnd = false;
        sentOff.Clear();
        keyMoment = null;
        EventManager.TriggerEvent(new GameEvent_Match_QuarterStart());
        bool goesOn = isWell && SIMULATOR_LINKER.StepQuarterPlay(false);
        live.AddPendingComments(SIMULATOR_LINKER.GetPendingComments());
        live.SetClocks(SIMULATOR.prorrogaLive ? 60 * SIMULATOR.INPUT_MATCH.m_extraTimeMinutes : live.QuarterSecondsDuration, 0);
        live.RealTime = SIMULATOR_LINKER.GetMatchTimeNoStops();
        live.UpdateInDeadTime(false);
        if (!forceQuarterEnd)
            yield return Wait.RealSeconds(1.0 / Speed);

        while (goesOn && isPlayingLiveMatch)
        {
            SIMULATOR_LINKER.GetPlayMatchChapas()?.isPaused = live.IsPaused;
            if (!live.IsPaused && forceQuarterEnd)
            {
                goesOn = MatchStepPlay_ForceEnd(live);
                continue;
            }
            if (!live.IsPaused)
                goesOn = MatchStepPlay_Live(live);
            yield return null;
        }

        live.IsQuarterEnd = true;
        isWell &= SIMULATOR_LINKER.EndQuarter();
        EventManager.TriggerEvent(new GameEvent_Match_QuarterEnd());
        live.EndQuarter();
        (isPlayingLiveMatch, forceQuarterEnd) = (false, false);
        if (!isWell || SIMULATOR_LINKER.HasMatchEnded())
            EndLiveMatch(live, isWell);
    }

    /// <summary>One frame of live play. The next attack is only played when all lines of the last one are out.</summary>
    /// <returns>False when the period is over.</returns>
    private bool MatchStepPlay_Live(LiveMatchHandle live)
    {
        live.Pass(Clock.Delta * Speed);
        SIMULATOR_LINKER.GetPlayMatchChapas()?.tiempoReal = (float)live.RealTime;
        if (live.NextCommentTime < live.RealTime)
            live.ParseAllPendingComments(live.RealTime, ShowComment);
        // The last seconds of a period run out before it ends.
        bool isRunningOut = SIMULATOR.PLAY_MATCH.m_currentQuarterSeconds <= 0 && live is { QuarterTimeRunning: true, QuarterTime: > 0 }
            && live.RealTime < SIMULATOR_LINKER.GetMatchTimeNoStops();
        // A time-out that was just told has stopped play: the next attack is for the tactics that come out of it.
        if (live.IsPaused || live.FirstPendingComment is not null || isRunningOut || AskForReplacement(live) || CheckHighlightRules(live))
            return true;
        bool goesOn = PlayAttack(live, false);
        if (!goesOn)
            live.ParseAllPendingComments(double.PositiveInfinity, ShowComment);
        return goesOn;
    }

    /// <inheritdoc cref="MatchStepPlay_Live"/>
    private bool MatchStepPlay_ForceEnd(LiveMatchHandle live)
    {
        if (AskForReplacement(live) || CheckHighlightRules(live))
            return true;
        bool goesOn = PlayAttack(live, true);
        live.ParseAllPendingComments(double.PositiveInfinity, ShowComment);
        return goesOn;
    }

    private static bool PlayAttack(LiveMatchHandle live, bool skipQuarter)
    {
        bool goesOn = SIMULATOR_LINKER.StepQuarterPlay(skipQuarter);
        live.AddPendingComments(SIMULATOR_LINKER.GetPendingComments());
        EventManager.TriggerEvent(new GameEvent_Match_StepQuarterPlay());
        return goesOn;
    }

    private static void ShowComment(COutputMatchWriter.TLine line) => EventManager.TriggerEvent(new GameEvent_Match_NewComment(line));

    /// <summary>Offers the user a key situation, if he wants to be asked.</summary>
    /// <returns>True when there is one: play waits.</returns>
    private bool CheckHighlightRules(LiveMatchHandle live)
    {
        keyMoment ??= FindKeyMoment();
        if (keyMoment is not { } rule)
            return false;
        if (CatchUp(live))
        {
            keyMoment = null;
            EventManager.TriggerEvent(new GameEvent_Simulator_SpecialSituation(Simulator_Situation.KeySituation, rule));
        }
        return true;
    }

    private THighlightRule? FindKeyMoment()
    {
        var wanted = simulatorSettings.CoachIntervention;
        bool IsAsked(THighlightRule rule) => wanted == SettingsCoachIntervention.extensive || (wanted == SettingsCoachIntervention.keyMoves && !rule.IsComplex);
        if (SIMULATOR_LINKER.CheckHighlightRules(IsAsked) is not { } rule)
            return null;
        if (IsAsked(rule))
            return rule;
        // Men in foul trouble can't wait: his assistant takes them off, but leaves the five to who substitutes by hand.
        if (simulatorSettings.Replacements == SettingsReplacements.automatic)
            SIMULATOR_LINKER.HighlightSituation_Resolve(rule, null);
        return null;
    }

    /// <summary>Lets the last line have its time, so that the board shows what a question speaks of.</summary>
    /// <returns>True when the clocks stand where the next attack begins.</returns>
    private bool CatchUp(LiveMatchHandle live)
    {
        if (!forceQuarterEnd && live.RealTime < SIMULATOR_LINKER.GetMatchTimeNoStops())
            return false;
        // After a skip the match may go on from here at its own pace.
        live.RealTime = Math.Max(live.RealTime, SIMULATOR_LINKER.GetMatchTimeNoStops());
        live.SetClocks(SIMULATOR.PLAY_MATCH.m_currentQuarterSeconds, SIMULATOR.PLAY_MATCH.m_chronometerSeconds);
        return true;
    }

    /// <param name="isWell">False when the rules led the match nowhere: its result is drawn then.</param>
    private void EndLiveMatch(LiveMatchHandle live, bool isWell)
    {
        var match = live.match;
        live.HasEnded = true;
        var rows = WriteDown(match, false, isWell ? SIMULATOR_LINKER.SaveMatch : null);
        EventManager.TriggerEvent(new GameEvent_Match_MatchEnd(match));
        StopListening();
        if (rows is null)
            return;
        CheckAchievementsMatch(match, rows);
        if (SIMULATOR_LINKER.HasMatchAnnulled())
            module_Popups?.ShowPopup_Alert(LocaleManager.getLiteral("_ui_simulator_popup_match_annulled",
                new Dictionary<string, string> { ["team_name"] = SIMULATOR.PLAY_MATCH.m_winnerOfAnnulledMatch!.sNombre }));
    }

    private void OnMatchDeadTime(GameEvent_Match_IsDeadTime e)
    {
        if (!e.isInDeadTime || forceQuarterEnd)
            return;
        PauseMatch(true);
        CurrentLiveMatch?.TellClocks();
        Ask($"{Text("dead_time_title")}: {RichText.Escape(SIMULATOR.PLAY_MATCH.LastDeadTimeTeam?.sNombre)}", Text("dead_time_desc"),
            UI_POPUP.SimulatorTactics, isYes =>
            {
                if (isYes)
                    module_Popups!.ShowPopup_SimulatorTactics(_ => PlayMatch_FromPause());
                else
                    PlayMatch_FromPause();
            });
    }

    private void OnEventSimulatorSituation(GameEvent_Simulator_SpecialSituation e)
    {
        switch (e.obj)
        {
            case THighlightRule rule:
                // Who decides here wants to see what comes of it.
                forceQuarterEnd = false;
                PauseMatch(true);
                Ask(KeySituationText.Title(rule), KeySituationText.Question(rule), UI_POPUP.SimulatorKeySituations, isYes =>
                {
                    if (isYes)
                        module_Popups!.ShowPopup_SimulatorKeySituation(rule, null);
                    else
                        HighlightSituation_Resolve(rule, null);
                });
                break;
            case clsJugador player:
                sentOff.Enqueue(player);
                break;
        }
        CurrentLiveMatch?.TellClocks();
    }

    /// <returns>True when somebody has to leave the court: play waits.</returns>
    private bool AskForReplacement(LiveMatchHandle live)
    {
        if (sentOff.Count == 0)
            return false;
        if (!CatchUp(live))
            return true;
        var player = sentOff.Dequeue();
        // The user has seen it himself.
        if (SIMULATOR_LINKER.GetPendingPlayersToChange(player.nEquipo!).Contains(player))
            return AskForReplacement(live);
        PauseMatch(true);
        Ask(Text("expulsion_title"), Text("expulsion_desc", player.wsApodo), UI_POPUP.SimulatorSubstitutions, isYes =>
        {
            if (isYes)
                module_Popups!.ShowPopup_SimulatorSubstitutions(hasChanged => Replace(player, hasChanged), player.lID);
            else
                Replace(player, false);
        });
        return true;
    }

    /// <param name="hasChosen">The user has named the substitute himself.</param>
    private void Replace(clsJugador player, bool hasChosen)
    {
        if (!hasChosen)
            SIMULATOR.PLAY_MATCH.ForceAutoChangeFromExpulsion(player);
        PlayMatch_FromPause();
    }

    private static string Text(string key, string? bplayer_name = null) =>
        LocaleManager.getLiteral("_ui_simulator_popup_" + key, "bplayer_name", RichText.Escape(bplayer_name));

    /// <summary>Asks the user in a popup; where there is none to decide in, the answer is no.</summary>
    /// <param name="decision">The popup that follows a yes.</param>
    private void Ask(string title, string message, UI_POPUP decision, Action<bool> onAnswer)
    {
        if (module_Popups?.HasPopup(decision) is true)
            module_Popups.ShowPopup_SimulatorConfirmation(title, message, onAnswer);
        else
            onAnswer(false);
    }

    /// <summary>Only who watches in real time hears the court.</summary>
    private void OnEventSimulatorPlaySound(GameEvent_Simulator_PlaySound e)
    {
        if (Speed != 1 || forceQuarterEnd || module_Audio is null || SIMULATOR_LINKER.GetPartido() is not { } played)
            return;
        var (sound, home, away) = e.soundType switch
        {
            ESoundType.THROW_IN => (AudioType.Simulator_Throw_in, AudioType.Simulator_Cheer_Throw_In, AudioType.Simulator_Cheer_Throw_In_Opponent),
            ESoundType.THROW_OUT => (AudioType.Simulator_Throw_Out, AudioType.Simulator_Cheer_Throw_Out, AudioType.Simulator_Cheer_Throw_Out_Opponent),
            ESoundType.DONE_FAULT => (AudioType.Simulator_Whistle, AudioType.Simulator_Cheer_Foul, AudioType.Simulator_Cheer_Throw_In),
            _ => default,
        };
        module_Audio.Sound2D_Play(sound);
        module_Audio.Sound2D_Play(e.local ? home : away);
        var intensity = Math.Abs(played.GetPuntosLocal() - played.GetPuntosVisitante()) switch
        {
            < 4 => Module_Audio.Simulator_Intensity.High,
            <= 10 => Module_Audio.Simulator_Intensity.Normal,
            _ => Module_Audio.Simulator_Intensity.Low,
        };
        if (intensity != currentIntensity)
            module_Audio.Simulator_TransitionTo(currentIntensity = intensity);
    }
}
