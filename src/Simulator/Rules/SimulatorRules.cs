/*
 * Turns the texts of six rule files into linked objects and gathers what is wrong with them in one
 * list. The constructor parses all files first, then looks up the switches, values, comments and
 * numbers that the config names, then lets Link replace names by objects. RuleCheck follows only
 * if the list is still empty, because it relies on all those links. A failed lookup adds a fault
 * and leaves null behind even where the type says otherwise, so Faults must be empty before
 * anything else here is used.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// All rule files, read once and then only read from: every match on every thread shares them. What is wrong with them is
/// told all at once, and no match starts on rules with a fault.
/// </summary>
public sealed class SimulatorRules
{
    /// <summary>
    /// Names of config entries, not of switches: the entry's text is the key under which the switch
    /// is then found.
    /// </summary>
    private const string PlayForSwitch = "switch_cambiar_jugar_para_equipo_no_de_usuario", TacticsSwitch = "switch_cambiar_tacticas_equipo_no_de_usuario";

    /// <summary>Where an attack starts that the coach ordered.</summary>
    private static readonly (EIndividualActions, string)[] OrderSwitches =
    [
        (EIndividualActions.POINTS_2, "switch_tira_de_2_ahora"),
        (EIndividualActions.POINTS_3, "switch_tira_de_3_ahora"),
        (EIndividualActions.PENETRATION, "switch_penetra_ahora"),
        (EIndividualActions.FAULT, "switch_haz_falta_defensiva_ahora"),
        (EIndividualActions.POINTS_2_FAST, "switch_tira_de_2_ahora_corto"),
        (EIndividualActions.POINTS_3_FAST, "switch_tira_de_3_ahora_corto"),
        (EIndividualActions.PENETRATION_FAST, "switch_penetra_ahora_corto"),
        (EIndividualActions.POINTS_2_PICK_AND_ROLL, "switch_tira_de_2_ahora_pickandroll"),
        (EIndividualActions.POINTS_2_ISOLATION, "switch_tira_de_2_ahora_isolation"),
        (EIndividualActions.POINTS_2_POST_UP_LOW, "switch_tira_de_2_ahora_postuplow"),
        (EIndividualActions.POINTS_2_POST_UP_HIGH, "switch_tira_de_2_ahora_postuphigh"),
        (EIndividualActions.POINTS_3_PICK_AND_ROLL, "switch_tira_de_3_ahora_pickandroll"),
        (EIndividualActions.POINTS_3_ISOLATION, "switch_tira_de_3_ahora_isolation"),
        (EIndividualActions.POINTS_3_POST_UP_HIGH, "switch_tira_de_3_ahora_postuphigh"),
        (EIndividualActions.PENETRATION_PICK_AND_ROLL, "switch_penetra_ahora_pickandroll"),
        (EIndividualActions.PENETRATION_ISOLATION, "switch_penetra_ahora_isolation"),
        (EIndividualActions.PENETRATION_POST_UP_LOW, "switch_penetra_ahora_postuplow"),
        (EIndividualActions.PENETRATION_POST_UP_HIGH, "switch_penetra_ahora_postuphigh"),
    ];

    /// <summary>
    /// Five names of config entries in the order of the places 1 to 5; the constructor relies on
    /// that order when it fills _positionValues.
    /// </summary>
    private static readonly string[] PositionValues =
        [.. Enumerable.Range(1, 5).Select(place => $"prob_valoracion_de_jugador_a_consultar_como_{PlaceWords.Of((enPosicion)place)}_ahora")];

    /// <summary>
    /// One list for the parsers, the lookups, Link and RuleCheck; its count decides whether
    /// RuleCheck runs.
    /// </summary>
    private readonly List<string> _faults = [];
    /// <summary>
    /// Indexed by the number of the order, while the length is the count of enum members: the
    /// members must run from 0 without gaps. An order without a row in OrderSwitches stays null.
    /// </summary>
    private readonly TSwitches?[] _orders = new TSwitches?[Enum.GetValues<EIndividualActions>().Length];
    /// <summary>
    /// Six entries: index 0 is an unused null, so that a place from 1 to 5 is its own index.
    /// </summary>
    private readonly TProbability?[] _positionValues;

    /// <param name="file">The text of a rule file; "" when there is none.</param>
    /// <param name="literal">The text of a key in the language of the game; an unknown key is answered with itself.</param>
    public SimulatorRules(Func<string, string> file, Func<string, string?> literal)
    {
        // Comes first, since the comments are parsed with it.
        Locale = new(literal);
        Config.XmlParseString(file(SimulatorFiles.Config), _faults);
        Switches.XmlParseString(file(SimulatorFiles.Switches), _faults);
        Comments.XmlParseString(file(SimulatorFiles.Comments), Locale, _faults);
        ActionSets.XmlParseString(file(SimulatorFiles.ActionSets), _faults);
        ValueFactors.XmlParseString(file(SimulatorFiles.ValueFactors), _faults);
        Zones.XmlParseString(file(SimulatorFiles.Zones), _faults);

        // From here on names are looked up in what was parsed above, so the parsing can't move
        // below these lines.
        StartOfQuarter = Switch("switch_start_of_quarter");
        RequestDeadTime = Switch("switch_pedir_tiempo_muerto");
        ChangeTactics = Switch(TacticsSwitch);
        ChangePlayFor = Switch(PlayForSwitch);
        foreach (var (order, name) in OrderSwitches)
            _orders[(int)order] = Switch(name);
        SecondsUntilThinkInDeadTime = Value("prob_segundos_hasta_pensar_en_hacer_tiempo_muerto");
        // The leading null shifts the five values by one: place 1 is found at index 1, place 5 at
        // index 5.
        _positionValues = [null, .. PositionValues.Select(Value)];
        InitialQuarterComment = Comment("comment_initial_quarter");
        DeadTimeComment = Comment("comment_tiempo_muerto");
        DeadTimeRequestedComment = Comment("comment_tiempo_muerto_pedido");
        PlayerChangeComment = Comment("comment_cambio_de_jugador");
        StandardSumMeanValues = Number("suma_de_medias_de_valoraciones_de_equipos_normales", 164);
        CorrectionSlope = Number("pendiente_de_variacion_para_correccion_de_tiro", 0.008f);
        // The cast cuts off decimals: 50.9 in the file would count as 50.
        BasketsOfAnnulledMatch = (int)Number("numero_canastas_en_partido_anulado", 50);

        // Needs the comments, action sets and switches parsed, and must come before RuleCheck,
        // which follows the Next and Actions set there.
        Link();
        // After a fault RequestDeadTime and its like may be null, and RuleCheck would fail on them
        // instead of reporting.
        if (_faults.Count == 0)
            new RuleCheck(this, _faults).Run();
    }

    /// <summary>Every slip in the files, each with its place. Empty: matches may start.</summary>
    public IReadOnlyList<string> Faults => _faults;

    public CConfig Config { get; } = new();

    public CSwitches Switches { get; } = new();

    public CComments Comments { get; } = new();

    public CActionSets ActionSets { get; } = new();

    public CValueFactorsByPositions ValueFactors { get; } = new();

    public CthrowZones Zones { get; } = new();

    public CLocaleManager Locale { get; }

    internal TSwitches StartOfQuarter { get; }

    internal TSwitches RequestDeadTime { get; }

    internal TSwitches ChangeTactics { get; }

    internal TSwitches ChangePlayFor { get; }

    internal TProbability SecondsUntilThinkInDeadTime { get; }

    internal TComment InitialQuarterComment { get; }

    internal TComment DeadTimeComment { get; }

    internal TComment DeadTimeRequestedComment { get; }

    internal TComment PlayerChangeComment { get; }

    /// <summary>What the average ratings of two ordinary squads add up to.</summary>
    internal float StandardSumMeanValues { get; }

    /// <summary>How much each point above or below that sum lowers or raises all ratings of the match.</summary>
    internal float CorrectionSlope { get; }

    internal int BasketsOfAnnulledMatch { get; }

    /// <summary>Null for <see cref="EIndividualActions.NONE"/>.</summary>
    internal TSwitches? StartOfOrder(EIndividualActions order) => _orders[(int)order];

    /// <summary>The value of the query player in a place from 1 to 5.</summary>
    internal TProbability PositionValue(enPosicion place) => _positionValues[(int)place]!;

    // Whatever is missing is a fault, and then nobody uses the rules.

    private TSwitches Switch(string name)
    {
        // Goes in two steps, from the config entry to a key and from the key to the switch. A key
        // that exists but belongs to no switch is a fault as well, with the same message.
        string key = Config.getString(name, "");
        if (TProbability.llamadas.TryGetValue(key, out var found) && Switches.Find(found) is { } start)
            return start;
        _faults.Add($"{SimulatorFiles.Config}: '{name}' must name a switch of {SimulatorFiles.Switches}, not '{key}'");
        return null!;
    }

    /// <summary>
    /// Asks less than Switch: the key has to be known, but needn't belong to a switch. Returns null
    /// after adding the fault.
    /// </summary>
    private TProbability Value(string name)
    {
        string key = Config.getString(name, "");
        if (!TProbability.llamadas.TryGetValue(key, out var found))
            _faults.Add($"{SimulatorFiles.Config}: '{name}' must name a key, not '{key}'");
        return found!;
    }

    /// <summary>
    /// Comments are found by their own name, without the detour over a key. Returns null after
    /// adding the fault, so that the constructor goes on and tells of further slips.
    /// </summary>
    private TComment Comment(string name)
    {
        string comment = Config.getString(name, "");
        if (!Comments.Has(comment))
        {
            _faults.Add($"{SimulatorFiles.Config}: '{name}' must name a comment of {SimulatorFiles.Comments}, not '{comment}'");
            return null!;
        }
        return Comments.find(comment)!;
    }

    /// <summary>
    /// Text that is no number becomes a fault, and the default is returned only so that reading can
    /// go on; the rules are faulty all the same.
    /// </summary>
    private float Number(string name, float def)
    {
        try
        {
            return Config.getFloat(name, def);
        }
        catch (FormatException)
        {
            _faults.Add($"{SimulatorFiles.Config}: '{name}' must be a number");
            return def;
        }
    }

    /// <summary>Puts things in the place of their names.</summary>
    private void Link()
    {
        // A set without a comment name is no fault and its Comment isn't touched here; only a name
        // that the comments file lacks is reported.
        foreach (var set in ActionSets.All)
        {
            if (set.commentType.Length > 0 && !Comments.Has(set.commentType))
                _faults.Add($"{SimulatorFiles.ActionSets}: '{set.name}' plays the comment '{set.commentType}', which {SimulatorFiles.Comments} lacks");
            else if (set.commentType.Length > 0)
                set.Comment = Comments.find(set.commentType);
            // Assigns and tests in one go: Next receives the switch found, or null together with a
            // fault. Without a startSwitchOfNextAttack the right side isn't evaluated and Next
            // isn't touched.
            if (set.startSwitchOfNextAttack is { } next && (set.Next = Switches.Find(next)) is null)
                _faults.Add($"{SimulatorFiles.ActionSets}: '{set.name}' goes on with '{next.name}', which {SimulatorFiles.Switches} lacks");
        }
        foreach (var decision in Switches.All)
        {
            foreach (var way in decision.cases)
            {
                // The same pattern: a case with an empty actionSet is allowed and skips the
                // assignment, while an unknown name sets Actions to null and adds a fault.
                if (way.actionSet.Length > 0 && (way.Actions = ActionSets.Find(way.actionSet)) is null)
                    _faults.Add($"{SimulatorFiles.Switches}: '{decision.name}' does '{way.actionSet}', which {SimulatorFiles.ActionSets} lacks");
                // One fault for each unknown key, so a case with two of them is reported twice.
                foreach (var key in way.enterSwitches.Where(key => Switches.Find(key) is null))
                    _faults.Add($"{SimulatorFiles.Switches}: '{decision.name}' enters '{key.name}', which is no switch of the file");
                // Keeps the order of enterSwitches but drops what wasn't found: of three keys with
                // one unknown, two switches remain, beside the fault from above.
                way.Next = [.. way.enterSwitches.Select(Switches.Find).OfType<TSwitches>()];
            }
            // Stands behind the inner loop because each Way is made from a case, which must have
            // its Actions and Next by then. Decisions later in the list have no Ways from here
            // yet, though Next may already point to them.
            decision.Ways = [.. decision.cases.Select(way => new TSwitches.Way(way))];
        }
    }
}
