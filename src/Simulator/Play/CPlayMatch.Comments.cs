using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>Stands in a text where a placeholder has no value.</summary>
    private const string m_error = "-ERROR-";

    private const string PlayerWord = "$player_", PositionWord = "position_";

    private static readonly string[] Ordinals = ["#COMENTARIO_PRIMER", "#COMENTARIO_SEGUNDO", "#COMENTARIO_TERCER", "#COMENTARIO_CUARTO"];

    private static readonly string[] PositionKeys =
    [
        "", "#COMENTARIO_POSICION_BASE", "#COMENTARIO_POSICION_ESCOLTA", "#COMENTARIO_POSICION_ALERO", "#COMENTARIO_POSICION_ALAPIVOT",
        "#COMENTARIO_POSICION_PIVOT",
    ];

    /// <summary>The number of the phrase that each type of line had last.</summary>
    private readonly Dictionary<string, int> _lastPhrases = [];

    /// <summary>As the lines that were told say; both stay off where nothing is told.</summary>
    private bool m_timeIsRunning, m_inFreeThrows;

    /// <summary>Seconds that all lines told so far take together.</summary>
    public float m_currentMatchTimeNoStops { get; private set; }

    /// <returns>The key of that phrase, or of the next where it was said the last time.</returns>
    internal string Vary(TComment.TCommentLine line, int phrase)
    {
        if (_lastPhrases.GetValueOrDefault(line.type) == phrase)
            phrase = phrase % line.numDifferentPhrases + 1;
        _lastPhrases[line.type] = phrase;
        return line.Phrase(phrase);
    }

    /// <summary>Tells one line.</summary>
    /// <param name="team">The side on whose part of the text it stands.</param>
    /// <param name="takesTime">False for what is said beside the play: the clocks wait for it.</param>
    private void applyCommentLine(TComment.TCommentToShow.TCommentLineToShow shown, clsEquipo team, bool takesTime = true)
    {
        var line = shown.Line;
        string key = shown.textLiteral ?? "";
        m_attackValues.playerHasAlreadyThrow |= line.playerThrows;
        if (line.startTime)
        {
            m_timeIsRunning = true;
        }
        else if (line.stopTime)
        {
            m_timeIsRunning = false;
            ResetChronometer(m_attackValues.swapAttackTeam);
        }
        m_inFreeThrows = line.inFreeThrows;

        MATCH_WRITER.insertLine(new()
        {
            is_time_running = m_timeIsRunning && takesTime,
            quarter_time = m_currentQuarterSeconds,
            possessions_time = m_chronometerSeconds,
            text = key,
            colorType = line.lineColourType + (team == Home ? "local" : "visitante"),
            matchTimeNoStops = m_currentMatchTimeNoStops,
        });
        m_currentMatchTimeNoStops += shown.time;
        if (Rules.Locale.getLiteral(key, out string phrase))
            parseCommentLine(phrase);
        if (line.throwAttempt)
            MATCH_WRITER.insertBasketThrowNote(line.throwPoints, EPointState.THROW_UNDEFINED, team, line.isPenetration);
    }

    /// <summary>Tells the one line of a comment that belongs to no attack, about a side.</summary>
    private void ShowComment(TComment comment, clsEquipo team)
    {
        if (!m_showComments)
            return;
        var script = new TComment.TCommentToShow();
        comment.getRandomComment(script, enTacticaOfensiva.enTONormal, 0, true, this);
        var before = m_queryTeam;
        m_queryTeam = team;
        applyCommentLine(script.commentLinesToShow[0], team, takesTime: false);
        m_queryTeam = before;
    }

    /// <summary>Gives the last line the values of a phrase's placeholders; the screens put them into the text.</summary>
    private void parseCommentLine(string phrase)
    {
        for (int start = phrase.IndexOf('$'); start >= 0; start = phrase.IndexOf('$', start))
        {
            int end = start + 1;
            while (end < phrase.Length && BelongsToWord(phrase[end]))
                end++;
            getValueOfSpecialWord(phrase[start..end]);
            start = end;
        }
    }

    /// <summary>Keys hold letters, digits and few signs. Anything else ends a word, the punctuation of every language included.</summary>
    private static bool BelongsToWord(char c) => char.IsAsciiLetterOrDigit(c) || c is '_' or '$' or '#' or '-' or '*' or '/';

    private void getValueOfSpecialWord(string word)
    {
        switch (word)
        {
            case "$attacker_team": Name(m_attackerTeam); return;
            case "$defender_team": Name(m_defenderTeam); return;
            case "$local_team": Name(Home); return;
            case "$visiting_team": Name(Away); return;
            case "$query_team" when m_queryTeam is { } team: Name(team); return;
            case "$query_player" when m_queryPlayer is { } player: NamePlayer(player); return;
            case "$in_change_player" when m_inPlayer is { } player: NamePlayer(player); return;
            case "$out_change_player" when m_outPlayer is { } player: NamePlayer(player); return;
            case "$cardinal_num_quarter": MATCH_WRITER.insertToken(word, "literal", Ordinals.ElementAtOrDefault(m_currentQuarter - 1) ?? ""); return;
        }
        if (word.StartsWith(PlayerWord, StringComparison.Ordinal))
        {
            string role = word[PlayerWord.Length..];
            bool isPosition = role.StartsWith(PositionWord, StringComparison.Ordinal);
            var (team, place) = Role(isPosition ? role[PositionWord.Length..] : role);
            if (place != enPosicion.enPosFallo && team.nEquipoPartido.nQuinteto.jugadores[(int)place] is { } player)
            {
                if (isPosition)
                    MATCH_WRITER.insertToken(word, "player_position", PositionKeys[(int)place], player.lID);
                else
                    NamePlayer(player);
                return;
            }
            Log.Error($"POSITION NOT FOUND ({LocaleManager.currentLanguage}) => {word}");
        }
        else if (TProbability.llamadas.TryGetValue(word, out var value))
        {
            MATCH_WRITER.insertToken(word, "value", value.f(this).ToString(SIMULATOR.Culture));
            return;
        }
        else
        {
            Log.Error($"SIMULATOR PROBABILITY KEY NOT FOUND ({LocaleManager.currentLanguage}) => {word}");
        }
        MATCH_WRITER.insertToken(word, "value", m_error);

        void Name(clsEquipo team) => MATCH_WRITER.insertToken(word, "team_name", team.sNombre, team.lID);
        void NamePlayer(clsJugador player) => MATCH_WRITER.insertToken(word, "player_name", player.wsApodo, player.lID);
    }

    /// <summary>Where the player of that role stands; place 0 for nobody.</summary>
    private (clsEquipo Team, enPosicion Place) Role(string role)
    {
        fillDummies();
        var values = m_attackValues;
        return role switch
        {
            "throw" or "attacker_rebound" or "attacker_agressor" or "attacker_attacked" or "attacker_badpasser" or "attacker_loser" =>
                (m_attackerTeam, values.attackerSlot1),
            "asistence" => (m_attackerTeam, values.attackerSlot2),
            "defender" or "defender_rebound" or "defender_agressor" or "defender_attacked" or "defender_stealer" => (m_defenderTeam, values.defenderSlot1),
            "attacker_dummy1" => (m_attackerTeam, values.attackerDummies[0]),
            "attacker_dummy2" => (m_attackerTeam, values.attackerDummies[1]),
            "attacker_dummy3" => (m_attackerTeam, values.attackerDummies[2]),
            "defender_dummy1" => (m_defenderTeam, values.defenderDummies[0]),
            "defender_dummy2" => (m_defenderTeam, values.defenderDummies[1]),
            "defender_dummy3" => (m_defenderTeam, values.defenderDummies[2]),
            _ => (m_attackerTeam, enPosicion.enPosFallo),
        };
    }
}
