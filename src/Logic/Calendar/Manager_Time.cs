using System.Collections;

namespace Benchside.Logic;

/// <summary>Moves the game's date from day to day, and stops where the player is needed.</summary>
public sealed partial class Manager_Time : Manager_Base
{
    [GetDependency] private readonly Module_Update moduleUpdate = null!;
    [GetDependency] private readonly Module_UI? module_UI = null;
    [GetDependency] private readonly Module_Popups? moduel_Popups = null;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Manager_Training managerTraining = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;
    [GetDependency] private readonly Manager_Mails manager_Mails = null!;
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_News manager_News = null!;
    [GetDependency] private readonly Manager_Arena manager_Arena = null!;
    [GetDependency] private readonly Manager_PressConference manager_PressConference = null!;
    [GetDependency] private readonly Manager_Tutorial manager_Tutorial = null!;
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_SeasonStart manager_SeasonStart = null!;

    private CalendarAlarm calendarAlarm = null!;
    private DateTime initialSeasonDate, firstSeasonMatchLeagueDate, lastSeasonDate, firstPhasePlayoffLeagueDate;

    /// <summary>True while days pass; clearing it asks the loop to stop after the day that it is at.</summary>
    private bool isChangingDays;

    /// <summary>The loop that passes the days. It still waits for a moment after it was asked to stop.</summary>
    private Routine? dayLoop;

    /// <summary>Days then pass without stopping for the player.</summary>
    private bool isPassingDays_WithDebug;

    /// <summary>Seconds of real time that a day takes at least: time to read what came, and to stop.</summary>
    public float TimeBetweenDayChange { get; set; } = 0.5f;

    public bool IsChangingDays => isChangingDays;

    /// <summary>
    /// Chance begins anew with every scene of a running game: a save that is loaded goes on as the game would have.
    /// </summary>
    public override void OnRegisterDependency()
    {
        base.OnRegisterDependency();
        if (DB.CurrentDB is not null && DAO_Save_game.GetCurrentSavegame() is { } game)
            Randoms.BeginDay(game.current_date);
    }

    public override IEnumerator Init()
    {
        calendarAlarm = new();
        yield return base.Init();
        EventManager.AddListener<GameEvent_OnSceneLoaded>(OnSceneLoaded);
    }

    /// <summary>Starts the days, or asks them to stop.</summary>
    public void InitDayChange() => Toggle(DayChangeAsync);

    public IEnumerator DayChangeAsync()
    {
        (isChangingDays, isPassingDays_WithDebug) = (true, false);
        manager_Mails.Change_ListeningForImportantMails(true);
        // A day that fails stops them all: whoever shows the days waits for their end.
        yield return new Attempt(PassDays());
        isChangingDays = false;
        EventManager.TriggerEvent(new GameEvent_UI_HideDailyProgress());
        manager_Mails.Change_ListeningForImportantMails(false);
    }

    private IEnumerator PassDays()
    {
        while (isChangingDays)
        {
            double target = Clock.RealTime + TimeBetweenDayChange;
            yield return WaitForPages();
            yield return PassNextDate();
            CheckNewDay_BreakPoints();
            while (Clock.RealTime < target)
                yield return null;
        }
    }

    /// <summary>A page that opens reads the data, which belong to worker threads during a day.</summary>
    private IEnumerator WaitForPages()
    {
        // Whoever started the days may open the page behind them only now.
        yield return null;
        while (module_UI.Exists() && module_UI.OnShowScreenProcess)
            yield return null;
    }

    /// <summary>Plays the day to its end, and begins the next one.</summary>
    public IEnumerator PassNextDate()
    {
        yield return PlayDay();
        managerMatch.CheckPhases();
        yield return BeginNextDate();
    }

    /// <summary>The same after a match that the player saw. Only some of these are followed by all others of their day.</summary>
    public IEnumerator PassNextDate_MatchVersion()
    {
        if (managerMatch.PlayedDate != DAO_Save_game.GetCurrentDate())
            yield return PlayDay();
        managerMatch.CheckPhases();
        yield return BeginNextDate();
        if (GetMyMatch(DAO_Save_game.GetCurrentDate()) is { } match)
            AnnounceMatch(match);
    }

    /// <summary>From the last day of a season, on which nobody plays, into the first of the next.</summary>
    public IEnumerator PassNextDate_SeasonEndVersion() => BeginNextDate();

    public void AddOneDay()
    {
        var game = DAO_Save_game.GetCurrentSavegame()!;
        game.UpdateCurrent_date(game.current_date.AddDays(1));
        EventManager.TriggerEvent(new GameEvent_TimeNewDay(game.current_date));
    }

    /// <summary>Stops the days where the player must look, decide or play.</summary>
    public void CheckNewDay_BreakPoints()
    {
        var today = DAO_Save_game.GetCurrentDate();
        if (!isPassingDays_WithDebug)
        {
            if (module_UI.Exists() && module_UI.ExistPendingInfo())
            {
                isChangingDays = false;
                EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());
            }
            if (manager_Mails.ImportantMailReceived)
                isChangingDays = false;
            if (GetMyMatch(today) is { } match)
            {
                isChangingDays = false;
                AnnounceMatch(match);
            }
            else if (DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id) && manager_NCAA.IsNonConferenceMatchDate(today))
            {
                isChangingDays = false;
                if (moduel_Popups.Exists())
                    moduel_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_home_block_unassigned_nonConference_match"));
            }
        }
        if (DAO_Save_game.GetGameOverType() != N_GAME_OVER.None || IsLastSeasonDate(today))
            isChangingDays = false;
    }

    private IEnumerator PlayDay()
    {
        Randoms.BeginDay(DAO_Save_game.GetCurrentDate());
        yield return managerMatch.PlayAllMatchesToday();
        yield return managerMatch.CheckCompetitionAchievementHistoricalStatsMyTeam();
    }

    private IEnumerator BeginNextDate()
    {
        AddOneDay();
        yield return calendarAlarm.CheckNewDate(DAO_Save_game.GetCurrentDate());
    }

    private void Toggle(Func<IEnumerator> days)
    {
        if (dayLoop is { HasEnded: false })
            isChangingDays = false;
        else
            dayLoop = moduleUpdate.StartRoutine(days());
    }

    private bool IsLastSeasonDate(DateTime date) => (date.Month, date.Day) == (lastSeasonDate.Month, lastSeasonDate.Day);

    private static CMatch? GetMyMatch(DateTime date) => DAO_TEAM.GetMyTeam() is { } team ? DAO_Match.GetTeamMatchFromDate(team.id, date) : null;

    /// <summary>The opponent's coach mocks a club that has lost as often as it won.</summary>
    private void AnnounceMatch(CMatch match)
    {
        long mine = DAO_TEAM.GetMyTeam()!.id;
        long opponent = match.id_team_a == mine ? match.id_team_b : match.id_team_a;
        managerMatch.PrepareRival(match, opponent);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.PreMatch, id_other_team: opponent, id_match: match.id);
        int balance = DAO_Competition_phase_team.GetCompetitionsPhasesTeam(mine, false).Sum(row => row.wins - row.loses);
        if (balance < 1 && DAO_Match.GetNumMatchesPlayedRegularSeasonFromTeam(mine) > 9)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.PreMatch_RivalCoach_Taunt, id_other_team: opponent, id_match: match.id);
    }
}
