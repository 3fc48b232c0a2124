using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>The scripts of the play-by-play in "comments.xml", by name.</summary>
public sealed class CComments
{
    private readonly Dictionary<string, TComment> m_comments = [];

    /// <summary>Null for a name that the file lacks, which is logged.</summary>
    public TComment? find(string name)
    {
        if (m_comments.TryGetValue(name, out var found))
            return found;
        Log.Error("Comment " + name + " doesn't exist on comments.xml!!!");
        return null;
    }

    internal bool Has(string name) => m_comments.ContainsKey(name);

    internal void XmlParseString(string st, CLocaleManager locale, List<string> faults)
    {
        // Lines outside the block of a tempo belong to all three.
        enTacticaOfensiva? tempo = null;
        float timeFactor = 1;
        string defaultLineColourType = "";
        TComment? loadingComment = null;

        RuleFile.Read(SimulatorFiles.Comments, st, faults, file =>
        {
            switch (file.Element)
            {
                case "comments":
                    timeFactor = file.getFloat("time_factor", 1);
                    if (!(timeFactor > 0))
                        file.Fault("'time_factor' must be positive");
                    defaultLineColourType = file.getString("default_line_colour_type");
                    break;
                case "comment":
                    loadingComment = new(file.getString("name"));
                    break;
                case "fast_attack":
                    tempo = enTacticaOfensiva.enTOPosesionesRapidas;
                    break;
                case "medium_attack":
                    tempo = enTacticaOfensiva.enTONormal;
                    break;
                case "slow_attack":
                    tempo = enTacticaOfensiva.enTOPosesionesLargas;
                    break;
                case "comment_line":
                    var line = new TComment.TCommentLine(file, timeFactor, defaultLineColourType, locale);
                    for (var t = enTacticaOfensiva.enTONormal; t < enTacticaOfensiva.enNone; t++)
                        if (tempo is null || tempo == t)
                            loadingComment?.commentLines[(int)t].Add(line);
                    break;
                default:
                    return false;
            }
            return true;
        }, file =>
        {
            if (file.Element is "fast_attack" or "medium_attack" or "slow_attack")
                tempo = null;
            else if (file.Element == "comment" && loadingComment is not null)
                Store(file, loadingComment);
        });
    }

    private void Store(RuleFile file, TComment comment)
    {
        if (comment.commentLines.Any(lines => lines.Count == 0))
            file.Fault($"comment '{comment.name}' needs a line for every tempo");
        if (!m_comments.TryAdd(comment.name, comment))
            file.Fault($"comment '{comment.name}' stands there twice");
    }
}

/// <summary>What is said during one kind of play, line by line, and how long each line takes: that is what moves the clocks.</summary>
public sealed class TComment(string name)
{
    public string name { get; } = name;

    /// <summary>By tempo (<see cref="enTacticaOfensiva"/>).</summary>
    public List<TCommentLine>[] commentLines { get; } = [[], [], []];

    public sealed class TCommentLine
    {
        internal TCommentLine(RuleFile file, float timeFactor, string defaultLineColourType, CLocaleManager locale)
        {
            type = file.getString("type");
            autoAdjust = file.getBool("auto_adjust");
            waitUntilTimeMin = file.getFloat("wait_until_time_min", 1);
            waitUntilTimeMax = file.getFloat("wait_until_time_max", waitUntilTimeMin);
            minTime = file.getFloat("min_time", file.getFloat("time", -1));
            maxTime = file.getFloat("max_time", minTime) * timeFactor;
            minTime *= timeFactor;
            playerThrows = file.getBool("player_throws");
            inFreeThrows = file.getBool("in_free_throws");
            throwAttempt = file.getBool("throw_attempt");
            throwPoints = file.getInt("throw_points");
            isPenetration = file.getBool("is_penetration");
            lineColourType = file.getString("line_colour_type", defaultLineColourType);
            startTime = file.getBool("start_time");
            stopTime = file.getBool("stop_time");

            if (!throwAttempt && (throwPoints > 0 || isPenetration))
                file.Fault("'throw_points' and 'is_penetration' need 'throw_attempt'");
            if (startTime && stopTime)
                file.Fault("'start_time' and 'stop_time' are set to true");
            if (autoAdjust && !(waitUntilTimeMin >= 0 && waitUntilTimeMin <= waitUntilTimeMax))
                file.Fault("'wait_until_time_max' must not be less than 'wait_until_time_min', and this must not be negative");
            if (!autoAdjust && !(minTime >= 0 && minTime <= maxTime))
                file.Fault("the line needs a 'time', or a 'min_time' that isn't above its 'max_time'");
            while (locale.getLiteral(Phrase(numDifferentPhrases + 1), out _))
                numDifferentPhrases++;
            if (numDifferentPhrases == 0)
                file.Fault($"'{Phrase(1)}' has no text");
        }

        /// <summary>The stem of the keys of its phrases.</summary>
        public string type { get; }

        /// <summary>Seconds.</summary>
        public float minTime { get; }

        public float maxTime { get; }

        /// <summary>The line lasts until that many seconds are left on the clock.</summary>
        public bool autoAdjust { get; }

        public float waitUntilTimeMin { get; }

        public float waitUntilTimeMax { get; }

        /// <summary>From this line on the attack's player has shot.</summary>
        public bool playerThrows { get; }

        public bool startTime { get; }

        public bool stopTime { get; }

        public bool inFreeThrows { get; }

        /// <summary>The line shows a shot, of that many points.</summary>
        public bool throwAttempt { get; }

        public int throwPoints { get; }

        public bool isPenetration { get; }

        /// <summary>Without the side, which joins it when the line is written.</summary>
        public string lineColourType { get; }

        /// <summary>How many ways there are to say it.</summary>
        public int numDifferentPhrases { get; }

        public string Phrase(int number) => $"{type}_N{number}";
    }

    /// <summary>Draws the phrase and the length of every line: two draws each, also where nobody reads them.</summary>
    /// <param name="remainingTime">Seconds that lines may fill.</param>
    internal void getRandomComment(TCommentToShow commentToShow, enTacticaOfensiva attackSpeed, float remainingTime, bool showComments, CPlayMatch match)
    {
        commentToShow.Clear();
        foreach (var line in commentLines[(int)attackSpeed])
        {
            float phrase = match.Draw();
            float time = line.autoAdjust
                ? Math.Max(remainingTime - (match.RandomValueInRange(line.waitUntilTimeMin, line.waitUntilTimeMax) + commentToShow.totalTime), 0)
                : match.RandomValueInRange(line.minTime, line.maxTime);
            commentToShow.Add(line, time, showComments ? match.Vary(line, 1 + (int)(phrase * line.numDifferentPhrases)) : null);
        }
    }

    /// <summary>A drawn script. Its owner fills it anew each time.</summary>
    public sealed class TCommentToShow
    {
        private readonly List<TCommentLineToShow> _spare = [];

        public List<TCommentLineToShow> commentLinesToShow { get; } = [];

        /// <summary>Seconds.</summary>
        public float totalTime { get; private set; }

        internal void Clear()
        {
            commentLinesToShow.Clear();
            totalTime = 0;
        }

        internal void Add(TCommentLine line, float time, string? textLiteral)
        {
            int at = commentLinesToShow.Count;
            if (at == _spare.Count)
                _spare.Add(new());
            var shown = _spare[at];
            (shown.Line, shown.time, shown.textLiteral) = (line, time, textLiteral);
            commentLinesToShow.Add(shown);
            totalTime += time;
        }

        public sealed class TCommentLineToShow
        {
            public TCommentLine Line { get; internal set; } = null!;

            /// <summary>Seconds. The court lengthens a line when its players need longer.</summary>
            public float time { get; set; }

            /// <summary>The key of the phrase; null where nobody reads it.</summary>
            public string? textLiteral { get; internal set; }
        }
    }
}
