/*
 * Keeps a scoreboard in step with the match by listening to match events while it is enabled.
 * SetUp comes first: it resets the board, stores the match and sets the range of the foul lights,
 * and until then the updates of score and fouls return early. Points and fouls are read from
 * managerMatch as totals of the whole match, so the board subtracts totals stored at a period's
 * end to get the figures of one period. A single comment line updates only what it touches, while
 * UpdateAllData_Live and UpdateAllData_EndQuarter rewrite score, fouls, clocks and period name
 * together.
 */
using SIM = Benchside.Simulator.SIMULATOR_LINKER;

namespace Benchside.Screens;

/// <summary>The scoreboard: score, period, both clocks, team fouls, and the points of each period.</summary>
public sealed class UIPart_Simulator_Partido_Info : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    /// <summary>
    /// Match totals at the end of an earlier period, subtracted from the current totals. Fouls are
    /// stored at each period end the board hears of, points only while the next period still has a
    /// place of its own.
    /// </summary>
    private int faultsLastQuarterTeamA, faultsLastQuarterTeamB, pointsLastQuarterTeamA, pointsLastQuarterTeamB;
    private clsPartido? match;

    public Text? Text_ResultTeamA { get; init; }

    public Text? Text_ResultTeamB { get; init; }

    public Text? Text_QuarterTime { get; init; }

    public Text? Text_Quarter { get; init; }

    public Text? Text_Quarter_Long { get; init; }

    public Text? Text_Possession { get; init; }

    public Slider? Slider_FaultsQuarterTeamA { get; init; }

    public Slider? Slider_FaultsQuarterTeamB { get; init; }

    /// <summary>One for each period; overtimes that find no place of their own share the last one.</summary>
    public IReadOnlyList<Text> Text_ResultsQuarterTeamA { get; init; } = [];

    public IReadOnlyList<Text> Text_ResultsQuarterTeamB { get; init; } = [];

    public Component? Parent_TeamA { get; init; }

    public Component? Parent_TeamB { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnMatchQuarterStart);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.AddListener<GameEvent_Match_TimeChange>(OnQuarterTimeChanged);
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnMatchQuarterStart);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.RemoveListener<GameEvent_Match_TimeChange>(OnQuarterTimeChanged);
        EventManager.RemoveListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
    }

    /// <summary>
    /// Null leaves a reset board without a match. The parents of both teams are hidden by FillEmpty
    /// and shown again only when there is a match.
    /// </summary>
    public void SetUp(clsPartido? partido)
    {
        FillEmpty();
        match = partido;
        if (match is null)
            return;
        SetUp(Parent_TeamA, match.nEquipoLocal);
        SetUp(Parent_TeamB, match.nEquipoVisitante);
        // The last light is the foul with which the free throws begin. A phone has room for five.
        int lastFoul = SIMULATOR.INPUT_MATCH.m_numberOfFaultsForBonus + 1, first = Theme.IsHandheld ? lastFoul - 5 : 0;
        // With a bonus limit of 5 the range is 0 to 6, or 1 to 6 on a handheld; with a limit of 4
        // it is 0 to 5 on both.
        Slider_FaultsQuarterTeamA?.SetRange(first, lastFoul);
        Slider_FaultsQuarterTeamB?.SetRange(first, lastFoul);
        // Only a live match that has not started gets its period name and full clock here. For one
        // that is already running, UpdateAllData_Live or the next events have to fill them.
        if (managerMatch.CurrentLiveMatch is not { Started: false } live)
            return;
        UpdateTextQuarter();
        UpdateTextQuarterTime(live.QuarterSecondsDuration, null);
    }

    private static void SetUp(Component? parent, clsEquipo team)
    {
        if (parent is null)
            return;
        parent.Object.Active = true;
        foreach (var header in parent.Object.All<UIPart_Simulator_Equipo_Info>())
            header.SetUp(team);
    }

    public void FillEmpty()
    {
        UpdateResultTeamA(0);
        UpdateResultTeamB(0);
        foreach (var text in (Text?[])[Text_QuarterTime, Text_Quarter, Text_Quarter_Long, Text_Possession])
            text?.Value = "";
        Slider_FaultsQuarterTeamA?.SetQuietly(0);
        Slider_FaultsQuarterTeamB?.SetQuietly(0);
        // Places beyond the regular periods are hidden until UpdateResultsQuarterTeams writes to
        // them: with five places and four periods, the fifth appears only with an overtime.
        foreach (var places in (IReadOnlyList<Text>[])[Text_ResultsQuarterTeamA, Text_ResultsQuarterTeamB])
            foreach (var (i, text) in places.Index())
                (text.Value, text.Object.Active) = ("-", i < SIMULATOR.numQuartersMatch);
        Parent_TeamA?.Object.Active = false;
        Parent_TeamB?.Object.Active = false;
    }

    /// <summary>When a period is over, this is the next one.</summary>
    public void UpdateTextQuarter()
    {
        // Zero during the regular periods, otherwise the number of the overtime to name. Once a
        // period has ended, one is added to overtimeLive to name the coming one: with four
        // periods, quarterLive 5 and overtimeLive 0 at a period end this gives 1, and with
        // overtimeLive 1 it gives 2.
        int overtime = SIMULATOR.quarterLive <= SIMULATOR.numQuartersMatch ? 0
            : SIMULATOR.overtimeLive + (managerMatch.CurrentLiveMatch is { IsQuarterEnd: true } ? 1 : 0);
        Text_Quarter?.Value = LocaleManager.formatNumber(SIMULATOR.quarterLive);
        // A regular period takes the name of a half if there is one, else the label with its
        // number. The first overtime goes without a number, later ones carry theirs.
        Text_Quarter_Long?.Value = overtime switch
        {
            0 => PeriodTexts.NameOfHalf(SIMULATOR.quarterLive)
                ?? $"{LocaleManager.getLiteral("_ui_simulator_quarter")}: {LocaleManager.formatNumber(SIMULATOR.quarterLive)}",
            1 => LocaleManager.getLiteral("_ui_simulator_key_condition_extra_time"),
            _ => $"{LocaleManager.getLiteral("_ui_simulator_key_condition_extra_time")} {LocaleManager.formatNumber(overtime)}",
        };
    }

    /// <param name="possessionSeconds">Null while nobody attacks. Once the period ends before it, the shot clock is switched off.</param>
    public void UpdateTextQuarterTime(float seconds, int? possessionSeconds)
    {
        Text_QuarterTime?.Value = LocaleManager.formatTimeLeftSecs(seconds, true);
        // With 10 seconds left in the period a shot clock of 14 is not shown; with exactly 14 left
        // it still is.
        Text_Possession?.Value = possessionSeconds is { } left && left <= seconds ? LocaleManager.formatNumber(left) : "";
    }

    public void UpdateResultTeamA(int points) => Text_ResultTeamA?.Value = LocaleManager.formatNumber(points);

    public void UpdateResultTeamB(int points) => Text_ResultTeamB?.Value = LocaleManager.formatNumber(points);

    /// <summary>
    /// Takes the total of the match, not of the period: 7 fouls with 5 stored set the slider to 2.
    /// </summary>
    public void UpdateSliderFaultsQuarterTeamA(int faults) => Slider_FaultsQuarterTeamA?.SetQuietly(faults - faultsLastQuarterTeamA);

    public void UpdateSliderFaultsQuarterTeamB(int faults) => Slider_FaultsQuarterTeamB?.SetQuietly(faults - faultsLastQuarterTeamB);

    /// <param name="isCurrent">False when the period is over: the counter names the next one then.</param>
    public void UpdateResultsQuarterTeams(bool isCurrent)
    {
        // With four places and four periods, the first overtime is period 5, capped to 4, so it
        // lands on index 3. Empty lists give -1 and nothing is written. The index is checked
        // against team A's list only, so both lists need the same length.
        int place = Math.Min(Period(isCurrent), Text_ResultsQuarterTeamA.Count) - 1;
        if (match is null || place < 0)
            return;
        Show(Text_ResultsQuarterTeamA[place], Points(match.nEquipoLocal) - pointsLastQuarterTeamA);
        Show(Text_ResultsQuarterTeamB[place], Points(match.nEquipoVisitante) - pointsLastQuarterTeamB);

        // Setting Active as well brings up an overtime place that FillEmpty had hidden.
        static void Show(Text text, int points) => (text.Value, text.Object.Active) = (LocaleManager.formatNumber(points), true);
    }

    /// <summary>From 1, overtimes counted one by one.</summary>
    private static int Period(bool isCurrent) =>
        SIMULATOR.prorrogaLive ? SIMULATOR.numQuartersMatch + SIMULATOR.overtimeLive : SIMULATOR.quarterLive - (isCurrent ? 0 : 1);

    private int Points(clsEquipo side) => managerMatch.GetToldEstadistica(side).GetPuntos();

    private int Fouls(clsEquipo side) => managerMatch.GetToldEstadistica(side).GetPersonales();

    private void UpdateScoreAndFaults(clsPartido match)
    {
        UpdateResultTeamA(Points(match.nEquipoLocal));
        UpdateResultTeamB(Points(match.nEquipoVisitante));
        UpdateSliderFaultsQuarterTeamA(Fouls(match.nEquipoLocal));
        UpdateSliderFaultsQuarterTeamB(Fouls(match.nEquipoVisitante));
    }

    /// <summary>
    /// Rewrites the board from the live match, whatever events came before. The clocks are cut to
    /// whole seconds, and the place of the current period keeps its dash until the match has
    /// started.
    /// </summary>
    public void UpdateAllData_Live()
    {
        if (match is null || managerMatch.CurrentLiveMatch is not { } live)
            return;
        UpdateTextQuarterTime((int)live.QuarterTime, (int)live.QuarterPossessionsTime);
        UpdateTextQuarter();
        UpdateScoreAndFaults(match);
        if (live.Started)
            UpdateResultsQuarterTeams(true);
    }

    /// <summary>The board is set for the next period; after the last one it says that the match is over.</summary>
    public void UpdateAllData_EndQuarter()
    {
        if (match is null || managerMatch.CurrentLiveMatch is not { } live)
            return;
        bool isOver = SIM.HasMatchEnded(), isOvertime = SIMULATOR.quarterLive > SIMULATOR.numQuartersMatch;
        // The clock already shows the length of the coming period: an overtime of 5 minutes gives
        // 300 seconds. Null switches the shot clock off, as nobody attacks between periods.
        UpdateTextQuarterTime(isOver ? 0 : isOvertime ? 60 * SIMULATOR.INPUT_MATCH.m_extraTimeMinutes : live.QuarterSecondsDuration, null);
        // This has to run before the final score label is set, because it writes to the same long
        // text and would replace the label.
        UpdateTextQuarter();
        if (isOver)
            Text_Quarter_Long?.Value = LocaleManager.getLiteral("_ui_simulator_final_score");
        UpdateScoreAndFaults(match);
    }

    public void UpdateDataStats(COutputMatchWriter.TLine line)
    {
        if (match is null)
            return;
        // A scoring line changes the total of its own side only, but the place of the current
        // period is written for both.
        bool isHome = SIM.IsCommentColorTypeLocal(line);
        if (SIM.IsCommentThrowIn(line))
        {
            if (isHome)
                UpdateResultTeamA(Points(match.nEquipoLocal));
            else
                UpdateResultTeamB(Points(match.nEquipoVisitante));
            UpdateResultsQuarterTeams(true);
        }
        // Everything below this return runs for fouls only; an update for other lines belongs
        // above it.
        if (!SIM.IsCommentStatType(line.statistics, SIM.TStatisticsType.done_fault, null))
            return;
        UpdateSliderFaultsQuarterTeamA(Fouls(match.nEquipoLocal));
        UpdateSliderFaultsQuarterTeamB(Fouls(match.nEquipoVisitante));
    }

    /// <summary>
    /// While a period is being forced to its end its lines are passed over, and OnMatchQuarterEnd
    /// brings the board up to date in one go.
    /// </summary>
    private void OnMatchNewComment(GameEvent_Match_NewComment e)
    {
        if (!managerMatch.forceQuarterEnd && SIM.IsCommentStat(e.comment))
            UpdateDataStats(e.comment);
    }

    /// <summary>
    /// No foul has been added since the totals were stored at the last period end, so the
    /// difference puts both sliders back to 0.
    /// </summary>
    private void OnMatchQuarterStart(GameEvent_Match_QuarterStart e)
    {
        UpdateTextQuarter();
        if (match is null)
            return;
        UpdateSliderFaultsQuarterTeamA(Fouls(match.nEquipoLocal));
        UpdateSliderFaultsQuarterTeamB(Fouls(match.nEquipoVisitante));
    }

    private void OnMatchQuarterEnd(GameEvent_Match_QuarterEnd e)
    {
        if (match is null)
            return;
        (faultsLastQuarterTeamA, faultsLastQuarterTeamB) = (Fouls(match.nEquipoLocal), Fouls(match.nEquipoVisitante));
        // The foul totals are stored before this call, so the sliders it updates already stand at
        // 0 for the coming period.
        UpdateAllData_EndQuarter();
        // Needs the point totals of the period before, so these are replaced only afterwards;
        // stored earlier, they would make the finished period show 0. With four places they are
        // stored after period 3 but not after period 4, and overtime points then add to the fourth
        // place.
        UpdateResultsQuarterTeams(false);
        // Those that share a place are added up.
        if (Period(false) < Text_ResultsQuarterTeamA.Count)
            (pointsLastQuarterTeamA, pointsLastQuarterTeamB) = (Points(match.nEquipoLocal), Points(match.nEquipoVisitante));
    }

    /// <summary>After its end a period has no time left to tell.</summary>
    private void OnQuarterTimeChanged(GameEvent_Match_TimeChange e)
    {
        if (managerMatch.CurrentLiveMatch is { IsQuarterEnd: false })
            UpdateTextQuarterTime(e.newQuarterTime, e.newPossessionTime);
    }

    private void OnSpecialSituation(GameEvent_Simulator_SpecialSituation e)
    {
        // A complex rule refreshes the board only when the coach's intervention is set to
        // extensive, a simple one in every setting. Anything in obj that is not a THighlightRule
        // is ignored.
        if (e.obj is THighlightRule rule && (!rule.IsComplex || managerMatch.simulatorSettings.CoachIntervention == SettingsCoachIntervention.extensive))
            UpdateAllData_Live();
    }
}
