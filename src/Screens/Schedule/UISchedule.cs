namespace Benchside.Screens;

/// <summary>The matches of the player's club, month by month.</summary>
public sealed class UISchedule : UIScreen_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => this.AutoFill(DAO_TEAM.GetMyTeam());

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>A month as a grid of days, Monday first.</summary>
public sealed class UIFillData_Team_Schedule : VarnoBehaviour, IFIllData_TEAM
{
    private const int DaysOfWeek = 7;

    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    private CTEAM? team;
    private DateTime ScheduleDate;
    private UIFillData_Team_Schedule_Day? currentSelectedDay;
    private CMatch? matchSelected;

    /// <summary>The cells in reading order; enough for a month that spreads over six weeks.</summary>
    public required IReadOnlyList<UIFillData_Team_Schedule_Day> ScheduleDaysContainer { get; init; }

    /// <summary>A list instead of a grid.</summary>
    public bool HasOnlyMatchDays { get; init; }

    /// <summary>Stands in for a list without days.</summary>
    public Component? Text_Empty { get; init; }

    public required Text Text_CurrentMonthYear { get; init; }

    public required Button Button_PreviousMonth { get; init; }

    public required Button Button_NextMonth { get; init; }

    public required UISchedule_Legend_Panel legendPanel { get; init; }

    /// <summary>Only there for a match that a college has arranged itself and not played yet.</summary>
    public required Button Button_DeleteNCAA_Match { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_DeleteNCAA_Match.Clicked += Onbutton_DeleteNCAA_Match;
        Button_PreviousMonth.Clicked += () => UpdateSchedule(ScheduleDate.AddMonths(-1));
        Button_NextMonth.Clicked += () => UpdateSchedule(ScheduleDate.AddMonths(1));
        foreach (var day in ScheduleDaysContainer)
            day.ClickCallback = FocusDay;
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_TimeNewDay>(OnTimeDayChangedEvent);
        EventManager.AddListener<GameEvent_MatchSelected>(OnMatchSelectedEvent);
        EventManager.AddListener<GameEvent_FriendlyMatchNonConferenceCreated>(OnFriendlyMatchNonConferenceCreatedEvent);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_TimeNewDay>(OnTimeDayChangedEvent);
        EventManager.RemoveListener<GameEvent_MatchSelected>(OnMatchSelectedEvent);
        EventManager.RemoveListener<GameEvent_FriendlyMatchNonConferenceCreated>(OnFriendlyMatchNonConferenceCreatedEvent);
    }

    private void OnTimeDayChangedEvent(GameEvent_TimeNewDay e) => FillData(team);

    private void OnFriendlyMatchNonConferenceCreatedEvent(GameEvent_FriendlyMatchNonConferenceCreated e) => UpdateSchedule(ScheduleDate);

    private void OnMatchSelectedEvent(GameEvent_MatchSelected e)
    {
        matchSelected = e.match;
        Mark(CellOf(matchSelected));
        Button_DeleteNCAA_Match.Object.Active = matchSelected is not null && manager_NCAA.IsNonConferenceMatch(matchSelected)
            && matchSelected.date.Date > DAO_Save_game.GetCurrentDate().Date;
    }

    private void Onbutton_DeleteNCAA_Match()
    {
        if (matchSelected is null)
            return;
        manager_NCAA.RemoveFriendlyMatchNonConference(matchSelected.id);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        UpdateSchedule(ScheduleDate);
        // The next match is shown now: a second tap must not cancel it too.
        Button_DeleteNCAA_Match.Object.Active = false;
    }

    public void FillData(CTEAM? shown)
    {
        team = shown;
        if (team is null)
        {
            Text_CurrentMonthYear.Value = "";
            return;
        }
        var today = DAO_Save_game.GetCurrentDate();
        UpdateSchedule(new DateTime(today.Year, today.Month, 1));
        // An empty list tells nothing: the next match does.
        if (HasOnlyMatchDays && !ScheduleDaysContainer.Any(cell => cell.HasMatch) && DAO_Match.GetNextMatchWithOffset(team.id, 0) is { } next)
            UpdateSchedule(new DateTime(next.date.Year, next.date.Month, 1));
    }

    /// <param name="firstDay">The first of the month to show.</param>
    private void UpdateSchedule(DateTime firstDay)
    {
        ScheduleDate = firstDay;
        var (first, last) = (DAO_Save_game.GetInitialSeasonDate(DAO_Save_game.GetCurrentSeason()), DAO_Save_game.GetLastSeasonDate());
        Button_PreviousMonth.IsInteractable = firstDay.Month != first.Month;
        Button_NextMonth.IsInteractable = firstDay.Month != last.Month;
        Text_CurrentMonthYear.Value = LocaleManager.formatMonthYear(firstDay, false);

        var matches = DAO_Match.GetAllMatchesMonthFromTeam(team!.id, firstDay.Month);
        var camp = DAO_STAGE.GetCurrentActiveStage();
        int offset = ((int)firstDay.DayOfWeek + DaysOfWeek - 1) % DaysOfWeek;
        var today = DAO_Save_game.GetCurrentDate();
        Mark(null);
        // Most months need no sixth week: the others share its room.
        int weeks = (offset + DateTime.DaysInMonth(firstDay.Year, firstDay.Month) + DaysOfWeek - 1) / DaysOfWeek;
        for (int i = 0; i < ScheduleDaysContainer.Count; i++)
        {
            var (cell, day) = (ScheduleDaysContainer[i], firstDay.AddDays(i - offset));
            bool isInMonth = day.Month == firstDay.Month;
            cell.SetUp(day, isInMonth, isInMonth ? matches.Find(match => match.date.IsSameDay(day)) : null, team,
                isInMonth && camp is not null && DAO_STAGE.IsStageDate(day, camp));
            cell.Object.Active = HasOnlyMatchDays ? cell.HasMatch : i < weeks * DaysOfWeek;
        }
        Text_Empty?.Object.Active = !ScheduleDaysContainer.Any(cell => cell.HasMatch);
        var competitions = matches.OrderBy(match => match.date).Select(match => match.id_competition).Distinct().ToList();
        if (camp is not null
            && Enumerable.Range(0, DateTime.DaysInMonth(firstDay.Year, firstDay.Month)).Any(day => DAO_STAGE.IsStageDate(firstDay.AddDays(day), camp))
            && DAO_COMPETITION.GetCompetitionStage() is { } stay && !competitions.Contains(stay.id))
            competitions.Add(stay.id);
        legendPanel.UpdateScheduleLegend(competitions);
        var shown = matches.Where(match => match.date.Date >= today.Date).MinBy(match => match.date) ?? matches.MaxBy(match => match.date)
            ?? DAO_Match.GetNextMatchWithOffset(team.id, 0);
        EventManager.TriggerEvent(new GameEvent_MatchSelected(shown));
        Mark(CellOf(shown));
    }

    private UIFillData_Team_Schedule_Day? CellOf(CMatch? match) => match is null ? null : ScheduleDaysContainer.FirstOrDefault(cell => cell.Match == match);

    private void FocusDay(UIFillData_Team_Schedule_Day day)
    {
        EventManager.TriggerEvent(new GameEvent_MatchSelected(day.Match));
        Mark(day);
    }

    private void Mark(UIFillData_Team_Schedule_Day? day)
    {
        currentSelectedDay?.SetFocus(false);
        currentSelectedDay = day;
        day?.SetFocus(true);
        if (HasOnlyMatchDays && day is not null)
            day.Object.GetAbove<ScrollView>()?.Reveal(day.Object);
    }
}

/// <summary>A day: the opponent, at an edge in the colour of the competition, or nothing.</summary>
public sealed class UIFillData_Team_Schedule_Day : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private DateTime day;

    public CMatch? Match { get; private set; }

    /// <summary>Or may get one.</summary>
    public bool HasMatch => Match is not null || Button_Select_Team_NCAA.Object.Active;

    public Action<UIFillData_Team_Schedule_Day>? ClickCallback { get; set; }

    public required Button Button_Select { get; init; }

    /// <summary>On a date for which a college may look for an opponent.</summary>
    public required Button Button_Select_Team_NCAA { get; init; }

    public required Text Text_Day { get; init; }

    /// <summary>Where no column tells it.</summary>
    public Text? Text_WeekDay { get; init; }

    public Text? Text_Competition { get; init; }

    /// <summary>What else the day brings the club.</summary>
    public Text? Text_Event { get; init; }

    /// <summary>All that only a match day has.</summary>
    public required Component Parent_Match { get; init; }

    public required Component Parent_RivalTeam { get; init; }

    public required Text Text_Result { get; init; }

    public required Text Text_Rival { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Select.Clicked += () => ClickCallback?.Invoke(this);
        Button_Select_Team_NCAA.Clicked += () => module_Popups.ShowPopup_NCAA_SelectTeam(OnTeamSelectedMatch);
    }

    /// <summary>The better known college invites.</summary>
    private void OnTeamSelectedMatch(CTEAM? rival)
    {
        if (rival is null || DAO_TEAM.GetMyTeam() is not { } team)
            return;
        manager_NCAA.CreateMatchNonConference((rival.id, DAO_TEAM.GetTeamReputation(team) >= DAO_TEAM.GetTeamReputation(rival)), day);
        EventManager.TriggerEvent(new GameEvent_FriendlyMatchNonConferenceCreated());
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    public void SetUp(DateTime newDay, bool isInMonth, CMatch? match, CTEAM team, bool isCamp)
    {
        (day, Match) = (newDay, match);
        Object.Visible = isInMonth;
        Text_Day.Value = $"{day.Day}";
        Text_WeekDay?.Value = LocaleManager.getLiteral("_ui_common_" + day.DayOfWeek.ToString().ToLowerInvariant());
        Text_Competition?.Value = match is not null && DAO_COMPETITION.GetCompetition(match.id_competition) is { } played
            ? RichText.Escape(DAO_COMPETITION.GetCompetitionNameShort(played)) : "";
        Text_Day.Colour = day.IsSameDay(DAO_Save_game.GetCurrentDate()) ? "accent" : "muted";
        Parent_Match.Object.Active = match is not null;
        bool isDraft = match is null && day is { Month: Manager_NBA.DraftMonth, Day: Manager_NBA.DraftDay } && DAO_TEAM.IsNBATeam(team.id);
        Text_Event?.Value = isDraft ? $"{LocaleManager.getLiteral("_ui_tab_draft_lottery")}\n{LocaleManager.getLiteral("_ui_draft_NBA")}" : "";
        Text_Event?.Object.Active = isDraft;
        var panel = Object.Get<Panel>()!;
        var competition = match is null ? isCamp ? DAO_COMPETITION.GetCompetitionStage() : null : DAO_COMPETITION.GetCompetition(match.id_competition);
        panel.Edge = competition is null ? default(Colour?) : Colour.Parse(competition.color);
        Button_Select_Team_NCAA.Object.Active = isInMonth && match is null && DAO_TEAM.IsNCAATeam(team.id) && day.Date >= DAO_Save_game.GetCurrentDate().Date
            && manager_NCAA.IsNonConferenceMatchDate(day);
        if (match is null)
            return;
        bool isHome = match.id_team_a == team.id;
        var rival = DAO_TEAM.GetTeam(isHome ? match.id_team_b : match.id_team_a);
        Parent_RivalTeam.Fill(rival);
        Text_Rival.Value = RichText.Escape(DAO_TEAM.GetTeamNameShort(rival));
        ShowResult(DAO_Stats_match.GetStatsFromMatch(match.id, false), isHome);
    }

    public void SetFocus(bool isFocused) => Object.Get<Panel>()!.IsOn = isFocused;

    private void ShowResult(CStats_match? stats, bool isHome)
    {
        if (stats is not { ended: 1 })
        {
            Text_Result.Value = LocaleManager.getLiteral(UIPart_Match_FromTeamPerspective.IsNeutral(Match!) ? "_ui_schedule_neutral"
                : isHome ? "_ui_schedule_home" : "_ui_schedule_away");
            Text_Result.Colour = "muted";
            return;
        }
        bool hasWon = isHome ? stats.result_a > stats.result_b : stats.result_b > stats.result_a;
        Text_Result.Value = $"{LocaleManager.getLiteral(hasWon ? "_ui_schedule_victory_short" : "_ui_schedule_defeat_short")} {(isHome ? $"{stats.result_a}-{stats.result_b}" : $"{stats.result_b}-{stats.result_a}")}";
        Text_Result.Colour = hasWon ? configuration.Colors.ColorWin_Text : configuration.Colors.ColorLose_Text;
    }
}

/// <summary>The match that was selected in the calendar.</summary>
public sealed class UISchedule_Info_Panel : VarnoBehaviour
{
    public required Component Parent_Match { get; init; }

    public required Component Parent_TeamA { get; init; }

    public required Component Parent_TeamB { get; init; }

    public required Text Text_Result { get; init; }

    public required Text Text_Date { get; init; }

    public required Text Text_Competition { get; init; }

    public required Text Text_Round { get; init; }

    public required Text Text_Arena { get; init; }

    /// <summary>Says that nothing is selected.</summary>
    public required Component Text_Empty { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_MatchSelected>(OnMatchSelectedEvent);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_MatchSelected>(OnMatchSelectedEvent);

    private void OnMatchSelectedEvent(GameEvent_MatchSelected e)
    {
        Text_Empty.Object.Active = e.match is null;
        foreach (var binder in Object.All<IFIllData_Match>())
            binder.FillData(e.match, false);
        Parent_Match.Object.Active = e.match is not null;
        if (e.match is not { } match)
            return;
        Parent_TeamA.Fill(DAO_TEAM.GetTeam(match.id_team_a));
        Parent_TeamB.Fill(DAO_TEAM.GetTeam(match.id_team_b));
        Text_Result.Value = DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1 } stats
            ? LocaleManager.FormatTextWithLink(LinkTargets.Match, $"{stats.result_a} - {stats.result_b}", match.id) : "-";
        Text_Date.Value = LocaleManager.getLiteral("_ui_common_date_weekday", new Dictionary<string, string>
        {
            ["weekday"] = LocaleManager.getLiteral("_ui_common_" + match.date.DayOfWeek.ToString().ToLowerInvariant()),
            ["date"] = LocaleManager.formatDateLong(match.date),
        });
        Text_Competition.Value = DAO_COMPETITION.GetCompetition(match.id_competition) is { } competition
            ? DAO_COMPETITION.GetCompetitionNameLink(competition, LinkTargets.Competition) : "";
        Text_Round.Value = DAO_Competition_phase.GetRoundText(match);
        Text_Round.Object.Parent!.Active = Text_Round.Value.Length > 0;
        Text_Arena.Value = RichText.Escape(DAO_ARENA.GetArenaMatch(match).arena?.name);
    }
}

/// <summary>Which colour stands for which competition in the month.</summary>
public sealed class UISchedule_Legend_Panel : VarnoBehaviour
{
    /// <summary>More competitions than that have no room.</summary>
    public required IReadOnlyList<UIFillData_Competition_Info> competitionsLegend { get; init; }

    public void UpdateScheduleLegend(IReadOnlyList<long> ids)
    {
        for (int i = 0; i < competitionsLegend.Count; i++)
        {
            var competition = i < ids.Count ? DAO_COMPETITION.GetCompetition(ids[i]) : null;
            competitionsLegend[i].Object.Active = competition is not null;
            if (competition is not null)
                competitionsLegend[i].FillData(competition, null, 0);
        }
    }
}
