using System.Globalization;

namespace Benchside.Simulator;

/// <summary>
/// All that the engine is told of a match before it starts: rules, sides, the five and the substitutions planned for each
/// period, tactics. Plain data, so that a match needs no database.
/// </summary>
public sealed class CInputMatch
{
    /// <param name="numQuartersMatch">Regular periods: 4, or 2 in college games.</param>
    public CInputMatch(int numQuartersMatch)
    {
        this.numQuartersMatch = numQuartersMatch;
        m_localInitialPlayersByQuarter = Lists<TQuarterInitialPlayer>();
        m_visitingInitialPlayerssByQuarter = Lists<TQuarterInitialPlayer>();
        m_localChangesByQuarter = Lists<TChange>();
        m_visitingChangesByQuarter = Lists<TChange>();

        // All overtimes share the last list.
        List<T>[] Lists<T>() => [.. Enumerable.Range(0, numQuartersMatch + 1).Select(_ => new List<T>())];
    }

    public readonly int numQuartersMatch;

    /// <summary>The id of the fixture.</summary>
    public long id_match;

    public float m_quarterMinutes, m_extraTimeMinutes;

    /// <summary>Minutes in which the players recover before a period; the second before the second half.</summary>
    public float m_quarterRestMinutes, m_halfTimeRestMinutes;

    /// <summary>Seconds of the shot clock; the second is the least it shows when the attackers keep the ball.</summary>
    public int m_chronometerMaxSeconds, m_chronometerMaxSeconds_KeepPossession;

    public float m_timeOutMinutes;
    public int m_timeoutsBeginningFirstQuarter, m_timeoutsBeginningSecondHalf, m_timeoutsBeginningExtraTime;

    /// <summary>Personal fouls that send a player off, and team fouls from which the rival shoots.</summary>
    public int m_numFaultsToFouledOut, m_numberOfFaultsForBonus;

    /// <summary>College games are drawn on the professional court.</summary>
    public bool m_isFibaCourtType;

    /// <summary>Metres.</summary>
    public float m_distanceBasketToLine, m_fieldWidth, m_fieldLength;

    public clsEquipo m_localTeam = new(), m_visitingTeam = new();
    public readonly List<TQuarterInitialPlayer>[] m_localInitialPlayersByQuarter, m_visitingInitialPlayerssByQuarter;
    public readonly List<TChange>[] m_localChangesByQuarter, m_visitingChangesByQuarter;
    public readonly TTactics m_localTactics = new(), m_visitingTactics = new();

    /// <summary>A player who starts a period, and where.</summary>
    public readonly record struct TQuarterInitialPlayer(CEnums.enPosicion position, long first);

    /// <summary>A planned substitution: after <paramref name="minutes"/> of the period <paramref name="second"/> comes in.</summary>
    public sealed class TChange(CEnums.enPosicion position, float minutes, long second)
    {
        public readonly CEnums.enPosicion position = position;
        public readonly float minutes = minutes;
        public readonly long second = second;
        public bool changeDone;
    }

    public sealed class TTactics
    {
        public CEnums.enNivelAgresividad aggressiveness;
        public CEnums.enTacticaOfensiva offensiveTactic;
        public CEnums.enTacticaDefensiva defensiveTactic;
        public CEnums.enPresionDefensiva defensivePressure;

        /// <summary>A player's id; 0 for nobody.</summary>
        public long playFor;

        public int innerGame;
        public CEnums.enDefensaZonal zoneType;

        /// <summary>The rival's place that the player in each own place marks.</summary>
        public CEnums.enPosicion pointGuardGets, shootingGuardGets, smallForwardGets, powerForwardGets, centreGets;

        public float probabilityThrow3 = 1, probabilityThrow2 = 1, probabilityPenetration = 1;

        /// <summary>The rival's place with special defence, and how much of it in per cent.</summary>
        public CEnums.enPosicion positionDefenseTo;
        public int percentagePositionDefenseTo;
    }

    /// <summary>Takes the rules from the table's rows of that type; what they lack, or hold in a wrong form, is as it always was.</summary>
    public void setParams(N_RULE_TYPE rules_type, IEnumerable<CSIMULATOR_CONFIG> table)
    {
        var rows = table.Where(row => row.n_rule_type == (short)rules_type).ToList();
        m_quarterMinutes = getFloat(rows, "quarter_minutes", 10);
        m_extraTimeMinutes = getFloat(rows, "extra_time_minutes", 5);
        m_quarterRestMinutes = getFloat(rows, "quarter_rest_minutes", 2);
        m_halfTimeRestMinutes = getFloat(rows, "half_time_rest_minutes", 15);
        m_chronometerMaxSeconds = getInt(rows, "possession_seconds", 24);
        m_chronometerMaxSeconds_KeepPossession = getInt(rows, "possession_seconds_keep_possession", 14);
        m_timeOutMinutes = getFloat(rows, "time_out_minutes", 1);
        m_timeoutsBeginningFirstQuarter = getInt(rows, "timeouts_beginning_first_quarter", 2);
        m_timeoutsBeginningSecondHalf = getInt(rows, "timeouts_beginning_second_half", 3);
        m_timeoutsBeginningExtraTime = getInt(rows, "timeouts_beginning_extra_time", 1);
        m_numFaultsToFouledOut = getInt(rows, "fouls_number_send_off", 5);
        m_numberOfFaultsForBonus = getInt(rows, "number_of_faults_for_bonus", 4);
        m_isFibaCourtType = rules_type == N_RULE_TYPE.FIBA;
        m_distanceBasketToLine = getFloat(rows, "distance_basket_to_line", 1.2f);
        m_fieldWidth = getFloat(rows, "court_width", 14);
        m_fieldLength = getFloat(rows, "court_length", 26);
    }

    /// <summary>The first row of that key counts.</summary>
    public static float getFloat(IEnumerable<CSIMULATOR_CONFIG> rows, string key, float def) =>
        float.TryParse(Find(rows, key), NumberStyles.Float | NumberStyles.AllowThousands, SIMULATOR.Culture, out float value) ? value : def;

    /// <inheritdoc cref="getFloat"/>
    public static int getInt(IEnumerable<CSIMULATOR_CONFIG> rows, string key, int def) =>
        int.TryParse(Find(rows, key), NumberStyles.Integer, SIMULATOR.Culture, out int value) ? value : def;

    private static string? Find(IEnumerable<CSIMULATOR_CONFIG> rows, string key)
    {
        foreach (var row in rows)
            if (row.key == key)
                return row.value;
        return null;
    }

    /// <param name="quarter">From 1; overtimes share one list.</param>
    public List<TQuarterInitialPlayer> getInitialPlayersByQuarter(bool isLocal, int quarter) =>
        (isLocal ? m_localInitialPlayersByQuarter : m_visitingInitialPlayerssByQuarter)[Slot(quarter)];

    /// <inheritdoc cref="getInitialPlayersByQuarter"/>
    public List<TChange> getPendingChangesByQuarter(bool isLocal, int quarter) =>
        (isLocal ? m_localChangesByQuarter : m_visitingChangesByQuarter)[Slot(quarter)];

    private int Slot(int quarter) => Math.Clamp(quarter - 1, 0, numQuartersMatch);

    public TTactics getTactics(bool isLocal) => isLocal ? m_localTactics : m_visitingTactics;

    public clsEquipo getTeam(bool isLocal) => isLocal ? m_localTeam : m_visitingTeam;
}
