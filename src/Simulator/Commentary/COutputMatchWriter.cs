using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// The play-by-play of a match that is watched: keys of texts with the values of their placeholders, so that it can be told in any
/// language, and what each line books.
/// </summary>
public sealed class COutputMatchWriter
{
    private readonly CPlayMatch _engine;
    private TLine m_lastLineInserted = new();

    /// <summary>The place of the last shot; kept until it is known what became of it.</summary>
    private float m_lastUndefinedThrowPositionX, m_lastUndefinedThrowPositionY;
    private bool m_lastThrowNoteUndefined;

    internal COutputMatchWriter(CPlayMatch engine) => _engine = engine;

    /// <summary>Lines that nobody has fetched yet.</summary>
    public List<TLine> PendingLinesToRead { get; } = [];

    public sealed class TLine
    {
        /// <summary>The game clock runs after this line.</summary>
        public bool is_time_running { get; init; }

        /// <summary>Seconds left in the period and on the shot clock when the line is said.</summary>
        public float quarter_time { get; init; }

        public float possessions_time { get; init; }

        /// <summary>The key of the phrase.</summary>
        public string text { get; init; } = "";

        /// <summary>The kind of line, followed by "local" or "visitante".</summary>
        public string colorType { get; init; } = "";

        /// <summary>In the order of the phrase's placeholders.</summary>
        public List<TToken> tokens { get; } = [];

        public List<TStatistics> statistics { get; } = [];

        public TThrow throwInfo { get; internal set; } = new(EPointState.THROW_NONE, 0, 0);

        /// <summary>Seconds of the match, stops included, at which the line is due.</summary>
        public float matchTimeNoStops { get; init; }
    }

    /// <summary>The value of a placeholder. Texts of "literal" and "player_position" are keys.</summary>
    /// <param name="name">The placeholder as the phrase writes it.</param>
    /// <param name="useLongValue">The token names a team or a player by id.</param>
    public sealed record TToken(string name, string type, bool useLongValue, long longValue, string wStrValue);

    /// <param name="type">The name of a <see cref="SIMULATOR_LINKER.TStatisticsType"/>.</param>
    public sealed record TStatistics(string type, int number, long idPlayer);

    /// <summary>A shot, and where on the court it was taken, in metres.</summary>
    public sealed record TThrow(EPointState type, float xPos, float yPos);

    /// <summary>Lines of the last period that were never fetched are dropped.</summary>
    internal void insertNewQuarter() => PendingLinesToRead.Clear();

    internal void insertLine(TLine line)
    {
        m_lastLineInserted = line;
        PendingLinesToRead.Add(line);
    }

    internal void insertToken(string name, string type, string wStrValue, long? id = null) =>
        m_lastLineInserted.tokens.Add(new(name, type, id is not null, id ?? 0, wStrValue));

    internal void insertStatistics(SIMULATOR_LINKER.TStatisticsType type, int number, long idPlayer) =>
        m_lastLineInserted.statistics.Add(new(type.ToString(), number, idPlayer));

    /// <summary>Notes a shot on the last line. A shot first shown in the air and then made or missed keeps its place.</summary>
    internal void insertBasketThrowNote(int points, EPointState basket, clsEquipo team, bool penetration)
    {
        if (m_lastThrowNoteUndefined)
        {
            m_lastThrowNoteUndefined = false;
        }
        else
        {
            var zone = _engine.Rules.Zones[Zone(points, penetration, _engine.INPUT_MATCH.m_isFibaCourtType)];
            float distance = _engine.RandomValueInRange(zone.minRadius, zone.maxRadius);
            float angle = _engine.RandomValueInRange(zone.minAngle, zone.maxAngle);
            getXYThrowNote(distance, angle, team == _engine.Home, IsFirstPart(_engine.m_currentQuarter));
            m_lastThrowNoteUndefined = basket == EPointState.THROW_UNDEFINED;
        }
        m_lastLineInserted.throwInfo = new(basket, m_lastUndefinedThrowPositionX, m_lastUndefinedThrowPositionY);
    }

    private static EThrowZone Zone(int points, bool penetration, bool isFibaCourtType)
    {
        var zone = points switch
        {
            2 when penetration => EThrowZone.FIBA_THROW_2_PENETRATION,
            2 => EThrowZone.FIBA_THROW_2_NO_PENETRATION,
            3 => EThrowZone.FIBA_THROW_3,
            _ => EThrowZone.FIBA_FREE_THROW,
        };
        return isFibaCourtType ? zone : zone + (EThrowZone.NBA_FREE_THROW - EThrowZone.FIBA_FREE_THROW);
    }

    /// <summary>The sides change baskets for the second half, and stay there in the overtimes of a game of quarters.</summary>
    private bool IsFirstPart(int quarter)
    {
        int quarters = _engine.INPUT_MATCH.numQuartersMatch;
        return quarter == 1 || (quarter % (quarters / 2) == 0 && quarter != quarters);
    }

    private void getXYThrowNote(float distance, float angle, bool localTeam, bool firstPart)
    {
        var input = _engine.INPUT_MATCH;
        float x = input.m_distanceBasketToLine + distance * MathF.Cos(angle);
        m_lastUndefinedThrowPositionX = localTeam == firstPart ? x : input.m_fieldLength - x;
        m_lastUndefinedThrowPositionY = input.m_fieldWidth / 2 + distance * MathF.Sin(angle);
    }
}

/// <summary>A line as the match screen keeps it, with the score of that moment.</summary>
public sealed record infoRowComment(COutputMatchWriter.TLine comment, string currentResult);
