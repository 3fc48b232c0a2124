using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// The engine that plays a match attack by attack. It owns all that belongs to the match, random numbers included, so that
/// any number of engines play side by side, and the same input and seed always give the same match.
/// </summary>
public sealed partial class CPlayMatch
{
    /// <summary>Filled anew by every attack that draws a comment; holds the opening lines at first.</summary>
    private readonly TComment.TCommentToShow _comment = new();

    private RandomSource _random = null!;

    public CPlayMatch(SimulatorRules rules)
    {
        if (rules.Faults.Count > 0)
            throw new SimulatorException($"No match can be played by rule files with {rules.Faults.Count} faults");
        Rules = rules;
    }

    internal SimulatorRules Rules { get; }

    /// <summary>The picture of the court; null where nobody watches.</summary>
    public CPlayMatchChapas? m_playMatchChapas { get; init; }

    public CInputMatch INPUT_MATCH { get; private set; } = null!;

    public COutputMatchWriter MATCH_WRITER { get; private set; } = null!;

    public clsPartido m_match { get; private set; } = null!;

    internal TAttackValues m_attackValues { get; } = new();

    public clsEquipo m_attackerTeam { get; private set; } = null!;

    public clsEquipo m_defenderTeam { get; private set; } = null!;

    /// <summary>The lines of the match are written, and the coach is asked; off for matches that nobody watches.</summary>
    public bool m_showComments { get; private set; }

    public bool m_localBelongsToUser { get; private set; }

    public bool m_visitingBelongsToUser { get; private set; }

    /// <summary>From 1; every overtime carries the number behind the last regular period. 0 before the first.</summary>
    public int m_currentQuarter { get; internal set; }

    /// <summary>Seconds left.</summary>
    public float m_currentQuarterSeconds { get; internal set; }

    /// <summary>Seconds left on the shot clock.</summary>
    public float m_chronometerSeconds { get; private set; }

    public ETeams m_winnerOfFirstJump { get; private set; }

    /// <summary>Raises all ratings in a match of weak squads, and lowers them in one of strong squads.</summary>
    public float m_correctionFactor { get; private set; }

    /// <summary>Set when a side can't put five players on court any more: the rival wins.</summary>
    public clsEquipo? m_winnerOfAnnulledMatch { get; private set; }

    /// <summary>The side and the player that decisions outside the attack are about.</summary>
    internal clsEquipo? m_queryTeam;

    private clsJugador? m_queryPlayer;

    internal clsEquipo QueryTeam => m_queryTeam ?? throw new SimulatorException("The rules ask about the query team where there is none");

    internal clsJugador QueryPlayer => m_queryPlayer ?? throw new SimulatorException("The rules ask about the query player where there is none");

    internal clsEquipo Home => m_match.nEquipoLocal;

    internal clsEquipo Away => m_match.nEquipoVisitante;

    internal InPlace Attacker1 => Attacker(m_attackValues.attackerSlot1);

    internal InPlace Attacker2 => Attacker(m_attackValues.attackerSlot2);

    internal InPlace Defender1 => Defender(m_attackValues.defenderSlot1);

    internal InPlace Attacker(enPosicion place) => new(m_attackerTeam, place, m_correctionFactor);

    internal InPlace Defender(enPosicion place) => new(m_defenderTeam, place, m_correctionFactor);

    /// <summary>The period as the decisions count it: the last regular one is 4 and overtime 5, also in games of two halves.</summary>
    internal int Quarter => m_currentQuarter > INPUT_MATCH.numQuartersMatch ? 5 : m_currentQuarter == INPUT_MATCH.numQuartersMatch ? 4 : m_currentQuarter;

    /// <summary>A rating from 0 to 100 as the formulas take it, from 0 to 1.</summary>
    internal float Corrected(float rating) => Scales.Clamp01(rating / 100 * m_correctionFactor);

    public float RandomValueInRange(float min, float max) => (max - min) * _random.NextSingle() + min;

    internal float Draw() => _random.NextSingle();

    public clsEquipo getOtherTeam(clsEquipo team) => team == Home ? Away : Home;

    public int getAdvantageOfTeam(clsEquipo team) => m_match.GetLead(team);

    /// <summary>The side that the user runs; null in a match of others.</summary>
    internal clsEquipo? UserTeam => m_visitingBelongsToUser ? Away : m_localBelongsToUser ? Home : null;

    internal bool BelongsToUser(clsEquipo team) => team == Home ? m_localBelongsToUser : m_visitingBelongsToUser;

    public void SeTeamBelongsToUser(long id_team)
    {
        if (id_team == Home.lID)
            m_localBelongsToUser = true;
        else
            m_visitingBelongsToUser = true;
    }

    /// <summary>Takes a match over. Nothing of the one before is left.</summary>
    public void LoadMatch(CInputMatch input, RandomSource random)
    {
        (INPUT_MATCH, _random) = (input, random);
        MATCH_WRITER = new(this);
        m_match = new(input.id_match, input.m_localTeam, input.m_visitingTeam);
        Reset();
        UpdateTacticsTeam(true);
        UpdateTacticsTeam(false);
        initializeMatch();
        (quarterLive, overtimeLive) = (1, 0);
    }

    private void Reset()
    {
        m_localBelongsToUser = m_visitingBelongsToUser = false;
        m_winnerOfAnnulledMatch = null;
        m_queryTeam = null;
        m_queryPlayer = null;
        m_winnerOfFirstJump = ETeams.NO_TEAM;
        m_currentQuarter = 0;
        m_currentQuarterSeconds = m_chronometerSeconds = m_currentMatchTimeNoStops = 0;
        m_timeIsRunning = m_inFreeThrows = false;
        _lastPhrases.Clear();
        m_localFaultsUntilLastQuarter = m_visitingFaultsUntilLastQuarter = 0;
        m_pendingPlayerChanges.Clear();
        m_inPlayer = m_outPlayer = lastplayer_makingFault = null;
        m_someoneHasRequestedDeadTime = ETeams.NO_TEAM;
        m_inDeadTime = false;
        m_localIndividualAction = m_visitingIndividualAction = default;
        lastOffensiveTactic = enTacticaOfensiva.enNone;
        SetUpHighlights();
        m_playMatchChapas?.Begin();
    }

    private void initializeMatch()
    {
        (m_attackerTeam, m_defenderTeam) = (Home, Away);
        m_pendingDeadTimesLocal = m_pendingDeadTimesVisiting = INPUT_MATCH.m_timeoutsBeginningFirstQuarter;

        // Two squads of 100 would be the limit, and any stronger ones count as those.
        float sum = Home.GetMediaConvocadosInscritos() + Away.GetMediaConvocadosInscritos();
        m_correctionFactor = Math.Max(
            1 + Rules.CorrectionSlope * (Rules.StandardSumMeanValues - sum),
            1 + Rules.CorrectionSlope * (Rules.StandardSumMeanValues - 200));

        SetEnergyRates(Home);
        SetEnergyRates(Away);
        initializeQuintetos(1);
        foreach (var starter in Home.nEquipoPartido.nQuinteto.jugadores.Concat(Away.nEquipoPartido.nQuinteto.jugadores))
            starter?.IsStarter = true;
        initAttackValues();
        Rules.InitialQuarterComment.getRandomComment(_comment, enTacticaOfensiva.enTONormal, 0, true, this);
    }

    /// <summary>
    /// Puts the five of a period on court. A side that substitutes by hand keeps its five. Whoever was sent off is replaced, and a
    /// place for which the plan has nobody is filled, as long as there is somebody.
    /// </summary>
    private void initializeQuintetos(int quarter)
    {
        foreach (bool isLocal in (ReadOnlySpan<bool>)[true, false])
        {
            var team = INPUT_MATCH.getTeam(isLocal);
            var five = team.nEquipoPartido.nQuinteto;
            if (quarter == 1 || team.bCambiosAutomaticos)
                foreach (var (position, id) in INPUT_MATCH.getInitialPlayersByQuarter(isLocal, quarter))
                {
                    if (Rests(id))
                    {
                        INPUT_MATCH.getPendingChangesByQuarter(isLocal, quarter).Add(new(position, 0, id));
                        continue;
                    }
                    var player = team.GetJugador(id);
                    if (player is null)
                        Log.Error($"The plan of {team.sNombre} for period {quarter} names player {id}, who isn't in the squad");
                    five.NuevoJugador(five.EstaJugador(player), null);
                    five.NuevoJugador(position, player);
                }
            for (var place = enPosicion.enPosBase; place <= enPosicion.enPosPivot; place++)
                if (five.jugadores[(int)place] is not { } player || IsSentOff(player) || Rests(player.lID))
                    five.NuevoJugador(place, getBestSubstituteForPosition(team, place, out _));
            if (IndividualAction(team).First == enPosicion.enPosFallo)
                deleteIndividualAction(team);
            foreach (var player in team.GetJugadores_List())
                player.IndividualOrder_Reset();
        }
    }

    private bool IsSentOff(clsJugador player) => player.GetEstadistica().GetPersonales() >= INPUT_MATCH.m_numFaultsToFouledOut;

    /// <summary>
    /// Chooses the players whom comment and court name without a role: three attackers that have none, the passer or another
    /// as the fourth, and three defenders. Once for each attack.
    /// </summary>
    private void fillDummies()
    {
        var values = m_attackValues;
        if (values.attackerDummies.Count > 0)
            return;
        Span<bool> taken = stackalloc bool[6];
        taken[0] = taken[(int)values.attackerSlot1] = taken[(int)values.attackerSlot2] = true;
        for (int i = 0; i < 3; i++)
            values.attackerDummies.Add(DrawFree(taken));
        values.attackerDummies.Add(taken.Contains(false) ? DrawFree(taken) : values.attackerSlot2);

        taken.Clear();
        taken[0] = taken[(int)values.defenderSlot1] = true;
        for (int i = 0; i < 3; i++)
            values.defenderDummies.Add(DrawFree(taken));
    }

    private enPosicion DrawFree(Span<bool> taken)
    {
        int place = (int)RandomValueInRange(0, 5);
        while (taken[place])
            place = (place + 1) % taken.Length;
        taken[place] = true;
        return (enPosicion)place;
    }
}
