/*
 * Describes the key moments of a match as data: a rule joins conditions on period and score with
 * options, and an option holds the typed changes that carry out the answer. The static factories
 * build the rules through private chained helpers, so a new key moment is one more entry in the
 * automatic list, at a place that suits its order. Rules and options also hold state, the answered
 * mark and the user's pick, and each factory call makes new objects that start without either.
 * TPlaybookOption expresses plays of the playbook in the same change types and converts tempos to
 * and from plain numbers.
 */
using static Benchside.Simulator.CEnums;
using static Benchside.Simulator.CEnums.ECurrentResult;
using static Benchside.Simulator.CEnums.EPeriod;
using static Benchside.Simulator.CEnums.ETypeTacticChange;

namespace Benchside.Simulator;

/// <summary>A key moment in which the user's side may be asked what to do, with what can be answered.</summary>
/// <param name="isComplex">Only for users who want to decide much.</param>
public sealed class THighlightRule(bool isComplex)
{
    /// <summary>
    /// False for the rules about a last possession, true for those about a big deficit, the close
    /// last minute and a player's fouls.
    /// </summary>
    public bool IsComplex { get; } = isComplex;

    /// <summary>It was answered, and isn't offered again.</summary>
    public bool alreadyTriggered { get; internal set; }

    /// <summary>All of them must hold.</summary>
    public List<TCondition> conditions { get; } = [];

    /// <summary>
    /// Kept in the order in which Offer received them.
    /// </summary>
    public List<THighlightOption> options { get; } = [];

    /// <summary>
    /// The result belongs to its own period: a rule with two conditions can ask for a certain score
    /// in one and ANY_RESULT in the other.
    /// </summary>
    public sealed record TCondition(EPeriod period, ECurrentResult currentResult);

    /// <param name="value">As the type takes it; with a pick of pressure or zone that pick takes its place.</param>
    public sealed record THighlightChange(ETypeTacticChange type, int value);

    /// <param name="option_name">The key of its text.</param>
    public sealed class THighlightOption(string option_name)
    {
        public string option_name { get; } = option_name;

        /// <summary>
        /// One answer can bring several changes: the aggressive individual defence sets both
        /// DEFENSIVE_TACTIC and AGGRESSIVENESS.
        /// </summary>
        public List<THighlightChange> changes { get; } = [];

        /// <summary>What the user picked: a player's id, or the number of a pressure or zone.</summary>
        public long selectedChangeToApply { get; set; } = -1;

        /// <summary>One on court; for a substitution one from the bench.</summary>
        public bool hasToSelect_Bplayer { get; init; }

        /// <summary>
        /// The rules here set it only together with a DEFENSIVE_TACTIC change of 0.
        /// </summary>
        public bool hasToSelect_DefensivePressure { get; init; }

        /// <summary>
        /// The counterpart for the zone, set together with a DEFENSIVE_TACTIC change of 1.
        /// </summary>
        public bool hasToSelect_DefensiveZone { get; init; }

        /// <summary>
        /// Changes this option and returns the same one, so that calls can be chained inside the
        /// rule list. Nothing is replaced: a second change of the same type stands beside the
        /// first.
        /// </summary>
        public THighlightOption AddChange(ETypeTacticChange type, int value)
        {
            changes.Add(new(type, value));
            return this;
        }
    }

    /// <summary>
    /// Looks at the period alone and ignores the result beside it. One matching condition is
    /// enough, so a true answer doesn't mean that the rule holds; without conditions it is false.
    /// </summary>
    public bool HasCondition(EPeriod period) => conditions.Any(condition => condition.period == period);

    /// <summary>
    /// Each call narrows the rule, because the conditions are joined by "and".
    /// </summary>
    private THighlightRule AddCondition(EPeriod period, ECurrentResult result)
    {
        conditions.Add(new(period, result));
        return this;
    }

    /// <summary>
    /// Appends to what is already offered, so a second call would add options and not replace the
    /// first ones.
    /// </summary>
    private THighlightRule Offer(params THighlightOption[] offered)
    {
        options.AddRange(offered);
        return this;
    }

    /// <summary>
    /// The name is only the end of the text key: "dead_time" becomes
    /// "_ui_simulator_key_option_dead_time". The option asks for no pick and has no change yet, so
    /// the caller adds one.
    /// </summary>
    private static THighlightOption Option(string name) => new("_ui_simulator_key_option_" + name);

    /// <summary>
    /// An option that needs a player: selectedChangeToApply stays at -1 until one is picked. It
    /// already carries one change, of the given type with value 1.
    /// </summary>
    private static THighlightOption Play(string name, ETypeTacticChange type) =>
        new THighlightOption("_ui_simulator_key_option_" + name) { hasToSelect_Bplayer = true }.AddChange(type, 1);

    /// <summary>
    /// A method and not a shared array, because options store the user's pick: shared ones would
    /// carry a pick from one rule into another.
    /// </summary>
    private static THighlightOption[] Attacks() => [Play("penetration", PENETRATION), Play("throw_2", POINTS_2), Play("throw_3", POINTS_3)];

    /// <summary>
    /// The same three plays with the fast change types. At three points down the rule adds a normal
    /// three-pointer as a fourth choice; at four to six down only these are offered.
    /// </summary>
    private static THighlightOption[] FastAttacks() =>
        [Play("fast_penetration", PENETRATION_FAST), Play("fast_throw_2", POINTS_2_FAST), Play("fast_throw_3", POINTS_3_FAST)];

    /// <summary>
    /// The first option asks for a pressure, which takes the place of the 0, and raises the
    /// aggressiveness as well; the second asks for the player who commits the foul.
    /// </summary>
    private static THighlightOption[] HardDefence() =>
    [
        new THighlightOption("_ui_simulator_key_option_defend_individual_agressive") { hasToSelect_DefensivePressure = true }
            .AddChange(DEFENSIVE_TACTIC, 0).AddChange(AGGRESSIVENESS, (int)enNivelAgresividad.enNAAlto),
        Play("fault", DEFENSIVE_FAULT),
    ];

    /// <summary>
    /// Only the time-out needs no player; the shout and the cheer are each aimed at one.
    /// </summary>
    private static THighlightOption[] WakeUp() =>
        [Option("dead_time").AddChange(DEAD_TIME, 1), Play("shout", SHOUT_ANGRY), Play("cheer", CHEER_POSITIVE)];

    /// <summary>The first that holds is offered.</summary>
    public static List<THighlightRule> GenerateAndGet_AutoRules() =>
    [
        new THighlightRule(false).AddCondition(OWN_LAST_POSSESSION, ANY_RESULT).AddCondition(FIRST_3_QUARTERS, ANY_RESULT).Offer(Attacks()),
        LastPossession(OWN_LAST_POSSESSION, EQUAL_OR_WIN_2).Offer(Attacks()),
        LastPossession(OWN_LAST_POSSESSION, LOSE_1_TO_2).Offer(Attacks()),
        LastPossession(OWN_LAST_POSSESSION, LOSE_3).Offer([.. FastAttacks(), Play("hold_throw_3", POINTS_3)]),
        LastPossession(OWN_LAST_POSSESSION, LOSE_4_TO_6).Offer(FastAttacks()),
        LastPossession(RIVAL_LAST_POSSESSION, EQUAL_OR_WIN_2).Offer(
            new THighlightOption("_ui_simulator_key_option_defend_individual") { hasToSelect_DefensivePressure = true }.AddChange(DEFENSIVE_TACTIC, 0),
            new THighlightOption("_ui_simulator_key_option_defend_zone") { hasToSelect_DefensiveZone = true }.AddChange(DEFENSIVE_TACTIC, 1),
            Play("fault", DEFENSIVE_FAULT)),
        LastPossession(RIVAL_LAST_POSSESSION, LOSE_1_TO_2).Offer(HardDefence()),
        LastPossession(RIVAL_LAST_POSSESSION, LOSE_3).Offer(HardDefence()),
        LastPossession(RIVAL_LAST_POSSESSION, LOSE_4_TO_6).Offer(HardDefence()),
        new THighlightRule(true).AddCondition(FIRST_HALF, LOSE_11_TO_25).Offer(WakeUp()),
        new THighlightRule(true).AddCondition(FIRST_HALF, LOSE_MORE_THAN_25).Offer(WakeUp()),
        new THighlightRule(true).AddCondition(LAST_MINUTE, LESS_DIFF_THAN_5).AddCondition(LAST_QUARTER_AND_EXTRA, LESS_DIFF_THAN_5)
            .Offer(Option("dead_time").AddChange(DEAD_TIME, 1), Option("keep_playing").AddChange(NONE, 1)),
    ];

    /// <summary>
    /// Ties the score to the possession and limits the rule to the last quarter and overtime. With
    /// OWN_LAST_POSSESSION and LOSE_3 the conditions are (OWN_LAST_POSSESSION, LOSE_3) and
    /// (LAST_QUARTER_AND_EXTRA, ANY_RESULT).
    /// </summary>
    private static THighlightRule LastPossession(EPeriod whose, ECurrentResult result) =>
        new THighlightRule(false).AddCondition(whose, result).AddCondition(LAST_QUARTER_AND_EXTRA, ANY_RESULT);

    /// <summary>Offered when a player of the user's side has many fouls early.</summary>
    public static THighlightRule GenerateAndGet_FaultLimitRule() => new THighlightRule(true).AddCondition(ANY_PERIOD, PLAYER_FAULTS)
        .Offer(Play("substitution", SUBSTITUTUION), Option("keep_playing").AddChange(NONE, 1));

    /// <summary>A play of the club's playbook as an order: who carries it out, and the tempo it is played in.</summary>
    /// <param name="sprite_name">The key of its picture.</param>
    /// <param name="value">0 normal, 1 long possessions, 2 fast ones.</param>
    public sealed record TPlaybookOption(string option_name, string sprite_name, N_TACTICS_ATTACK_TYPE_VERSION attackTypeVersion,
        clsJugador? jugador, int value)
    {
        /// <summary>
        /// Takes part in the record's equality by reference, so two options with equal parameters
        /// still differ. A copy made by "with" shares this list.
        /// </summary>
        public List<THighlightChange> changes { get; } = [];

        public void AddChange(ETypeTacticChange type, int value) => changes.Add(new(type, value));

        /// <summary>
        /// A pair without an entry gives NONE and no exception: a ThreePointThrow with POSTUPLOW is
        /// one. A new type or version therefore stays without effect here until it gets its own
        /// line.
        /// </summary>
        public static ETypeTacticChange GetETypeTacticChangeByTypeAndVersion(N_TACTICS_ATTACK_TYPE type, N_TACTICS_ATTACK_TYPE_VERSION version) =>
            (type, version) switch
            {
                (N_TACTICS_ATTACK_TYPE.TwoPointThrow, N_TACTICS_ATTACK_TYPE_VERSION.NORMAL) => POINTS_2,
                (N_TACTICS_ATTACK_TYPE.TwoPointThrow, N_TACTICS_ATTACK_TYPE_VERSION.PICKANDROLL) => POINTS_2_PICK_AND_ROLL,
                (N_TACTICS_ATTACK_TYPE.TwoPointThrow, N_TACTICS_ATTACK_TYPE_VERSION.ISOLATION) => POINTS_2_ISOLATION,
                (N_TACTICS_ATTACK_TYPE.TwoPointThrow, N_TACTICS_ATTACK_TYPE_VERSION.POSTUPLOW) => POINTS_2_POST_UP_LOW,
                (N_TACTICS_ATTACK_TYPE.TwoPointThrow, N_TACTICS_ATTACK_TYPE_VERSION.POSTUPHIGH) => POINTS_2_POST_UP_HIGH,
                (N_TACTICS_ATTACK_TYPE.ThreePointThrow, N_TACTICS_ATTACK_TYPE_VERSION.NORMAL) => POINTS_3,
                (N_TACTICS_ATTACK_TYPE.ThreePointThrow, N_TACTICS_ATTACK_TYPE_VERSION.PICKANDROLL) => POINTS_3_PICK_AND_ROLL,
                (N_TACTICS_ATTACK_TYPE.ThreePointThrow, N_TACTICS_ATTACK_TYPE_VERSION.ISOLATION) => POINTS_3_ISOLATION,
                (N_TACTICS_ATTACK_TYPE.ThreePointThrow, N_TACTICS_ATTACK_TYPE_VERSION.POSTUPHIGH) => POINTS_3_POST_UP_HIGH,
                (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_TYPE_VERSION.NORMAL) => PENETRATION,
                (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_TYPE_VERSION.PICKANDROLL) => PENETRATION_PICK_AND_ROLL,
                (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_TYPE_VERSION.ISOLATION) => PENETRATION_ISOLATION,
                (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_TYPE_VERSION.POSTUPLOW) => PENETRATION_POST_UP_LOW,
                (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_TYPE_VERSION.POSTUPHIGH) => PENETRATION_POST_UP_HIGH,
                _ => NONE,
            };

        /// <summary>
        /// The version plays no part in the name. The three keys are the ones that Attacks puts
        /// together from its prefix, so a renamed key has to change in both places.
        /// </summary>
        public static string GetOptionNameByType(N_TACTICS_ATTACK_TYPE type) => type switch
        {
            N_TACTICS_ATTACK_TYPE.TwoPointThrow => "_ui_simulator_key_option_throw_2",
            N_TACTICS_ATTACK_TYPE.ThreePointThrow => "_ui_simulator_key_option_throw_3",
            N_TACTICS_ATTACK_TYPE.Penetration => "_ui_simulator_key_option_penetration",
            _ => "",
        };

        /// <summary>
        /// The position's number is used directly as the index into the five, which the match
        /// indexes by enPosicion; the two numberings must agree. A number outside the list gives
        /// null, as does a place with nobody in it.
        /// </summary>
        public static clsJugador? GetJugadorEquipoByPosition(clsEquipo team, N_BPLAYER_POSITION position) =>
            team.nEquipoPartido.nQuinteto.jugadores.ElementAtOrDefault((int)position);

        /// <summary>
        /// Any possession other than Slow and Fast, Medium included, becomes the normal tempo.
        /// </summary>
        public static int GetValueFromPossessionType(N_TACTICS_ATTACK_POSSESSION possession) => possession switch
        {
            N_TACTICS_ATTACK_POSSESSION.Slow => (int)enTacticaOfensiva.enTOPosesionesLargas,
            N_TACTICS_ATTACK_POSSESSION.Fast => (int)enTacticaOfensiva.enTOPosesionesRapidas,
            _ => (int)enTacticaOfensiva.enTONormal,
        };

        /// <summary>
        /// The way back from GetValueFromPossessionType: Slow, Medium and Fast each return as
        /// themselves. A number that is none of the three tempos gives the possession numbered 0,
        /// whichever that is.
        /// </summary>
        public static N_TACTICS_ATTACK_POSSESSION GetPossessionTypeFromValue(int value) => (enTacticaOfensiva)value switch
        {
            enTacticaOfensiva.enTONormal => N_TACTICS_ATTACK_POSSESSION.Medium,
            enTacticaOfensiva.enTOPosesionesLargas => N_TACTICS_ATTACK_POSSESSION.Slow,
            enTacticaOfensiva.enTOPosesionesRapidas => N_TACTICS_ATTACK_POSSESSION.Fast,
            _ => 0,
        };
    }
}
