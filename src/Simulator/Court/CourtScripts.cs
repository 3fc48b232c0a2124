using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>What a key of a script, or an order made of it, has a player or the ball do.</summary>
public enum EKeyType
{
    POSITION,
    PASS,
    THROW_IN,
    THROW_OUT,
    BAD_PASS,
    ATTACKER_REBOUND,
    DEFENSIVE_REBOUND,
    BLOCK,
    STEAL,
    ATTACKER_FAULT,
    DEFENSIVE_FAULT,
    STOP_DEFENSE,
    START_DEFENSE,
    DEFENSE_POSITION,

    // Scripts can't name these; the court makes them itself.

    /// <summary>Go to the ball and take it.</summary>
    IR_A_BALL_Y_TOMARLA,

    /// <summary>Go to the ball, take it and throw it in.</summary>
    IR_A_BALL_Y_TOMARLA_Y_SACAR,

    /// <summary>Throw the ball in from the line.</summary>
    SACAR_DE_BANDA,

    /// <summary>Who has the ball throws it in, after a foul.</summary>
    SACAR_DE_BANDA_PLAYER_WITH_BALL,
    SAQUE_INICIAL,
    DEFENSE,
    TRANSITION_DEFENSIVA,
    TRANSITION_OFENSIVA,
    STOP,
    EMPTY,
}

/// <summary>A moment of a script.</summary>
/// <param name="percentage">How much of its line has passed then, from 0 to 1.</param>
/// <param name="player">Whom it is about; nobody where the kind of the key says it.</param>
/// <param name="position">For positions: along the court and across it, from 0 to 1.</param>
public sealed record CKeys(float percentage, EKeyType type, enPosicion player, Vector2 position);

/// <summary>What happens on the court during one line of the play-by-play.</summary>
public sealed record TCLine(string type, List<CKeys> keys);

/// <summary>One script: what the ten players and the ball do in one kind of attack.</summary>
/// <param name="dummies">Which of the script's players stand for those that the match draws for each attack.</param>
public sealed record TAttackVersion(string attackName, enPosicion[] dummies, List<TCLine> commentLines);

/// <summary>
/// All scripts of the court, "chapas.xml". One belongs to each comment that an attack can play, by the attackers' tempo, who
/// acts, and who passes to him when an assist is booked.
/// </summary>
public sealed class CourtScripts
{
    /// <summary>Formations: names of scripts whose only line says where each player stands.</summary>
    public const string Start = "start", Defending = "balance_defensivo", Attacking = "balance_ofensivo";

    private static readonly string[] Zones = ["zona_131", "zona_212", "zona_32", "zona_23"];

    private static readonly Dictionary<string, enPosicion> Players = new()
    {
        ["base"] = enPosicion.enPosBase, ["escolta"] = enPosicion.enPosEscolta, ["alero"] = enPosicion.enPosAlero,
        ["ala_pivot"] = enPosicion.enPosAlaPivot, ["pivot"] = enPosicion.enPosPivot, ["slot1"] = enPosicion.enPosSlot1,
        ["slot2"] = enPosicion.enPosSlot2, ["dummy1"] = enPosicion.enPosDummy1, ["dummy2"] = enPosicion.enPosDummy2,
        ["dummy3"] = enPosicion.enPosDummy3, ["dummy4"] = enPosicion.enPosDummy4,
    };

    private static readonly Dictionary<string, EKeyType> Keys = new()
    {
        ["posicion"] = EKeyType.POSITION, ["defense_position"] = EKeyType.DEFENSE_POSITION, ["pase"] = EKeyType.PASS,
        ["tiro_dentro"] = EKeyType.THROW_IN, ["tiro_fuera"] = EKeyType.THROW_OUT, ["tapon"] = EKeyType.BLOCK, ["mal_pase"] = EKeyType.BAD_PASS,
        ["robo"] = EKeyType.STEAL, ["rebote_atacante"] = EKeyType.ATTACKER_REBOUND, ["rebote_defensivo"] = EKeyType.DEFENSIVE_REBOUND,
        ["falta_atacante"] = EKeyType.ATTACKER_FAULT, ["falta_defensiva"] = EKeyType.DEFENSIVE_FAULT,
        ["stop_defensa"] = EKeyType.STOP_DEFENSE, ["start_defensa"] = EKeyType.START_DEFENSE,
    };

    private readonly Dictionary<(string, enTacticaOfensiva, enPosicion, enPosicion), TAttackVersion> _scripts = [];
    private readonly HashSet<string> _attacks = [];

    public CourtScripts(string text)
    {
        Read(text);
        foreach (string name in (string[])[Start, Defending, Attacking, .. Zones])
            if (Formation(name).AsSpan(1).Contains(default))
                Faults.Add($"{SimulatorFiles.Court}: '{name}' must place all five players");
    }

    /// <summary>Every slip in the file, with its place.</summary>
    public List<string> Faults { get; } = [];

    private void Read(string text)
    {
        string attack = "";
        var tempo = enTacticaOfensiva.enTONormal;
        enPosicion first = default, second = default;
        TAttackVersion? version = null;
        RuleFile.Read(SimulatorFiles.Court, text, Faults, file =>
        {
            switch (file.Element)
            {
                case "chapas":
                    return true;
                case "attack":
                    (attack, tempo) = (file.getString("name"), enTacticaOfensiva.enTONormal);
                    if (!_attacks.Add(attack))
                        file.Fault($"'{attack}' stands there twice");
                    return true;
                case "fast_attack":
                    tempo = enTacticaOfensiva.enTOPosesionesRapidas;
                    return true;
                case "medium_attack":
                    tempo = enTacticaOfensiva.enTONormal;
                    return true;
                case "slow_attack":
                    tempo = enTacticaOfensiva.enTOPosesionesLargas;
                    return true;
                case "players":
                    (first, second) = (Player(file, "slot1"), Player(file, "slot2"));
                    return true;
                case "version":
                    version = new(attack, [Player(file, "dummy1"), Player(file, "dummy2"), Player(file, "dummy3"), Player(file, "dummy4")], []);
                    if (!_scripts.TryAdd((attack, tempo, first, second), version))
                        file.Fault($"'{attack}' has two scripts for the same players");
                    return true;
                case "comment_line":
                    version?.commentLines.Add(new(file.getString("type"), []));
                    return true;
                case "key":
                    version?.commentLines[^1].keys.Add(Key(file));
                    return true;
                default:
                    return false;
            }
        });
    }

    private static enPosicion Player(RuleFile file, string attr)
    {
        string name = file.getString(attr);
        if (name.Length > 0 && !Players.ContainsKey(name))
            file.Fault($"'{attr}': there is no player '{name}'");
        return Players.GetValueOrDefault(name);
    }

    private static CKeys Key(RuleFile file)
    {
        if (!Keys.TryGetValue(file.getString("type"), out var type))
            file.Fault($"there is no key '{file.getString("type")}'");
        float percentage = file.getFloat("percentage", -1);
        if (percentage is not (>= 0 and <= 1))
            file.Fault("'percentage' lies from 0 to 1");
        var player = Player(file, "player");
        if (player == enPosicion.enPosFallo && type is EKeyType.POSITION or EKeyType.DEFENSE_POSITION or EKeyType.PASS)
            file.Fault("the key needs a 'player'");
        return new(percentage, type, player, Point(file));
    }

    private static Vector2 Point(RuleFile file)
    {
        string text = file.getString("value");
        if (text.Length == 0)
            return default;
        if (text.Split(' ') is [var along, var across]
            && float.TryParse(along, SIMULATOR.Culture, out float a) && float.TryParse(across, SIMULATOR.Culture, out float b))
            return new(a, b);
        file.Fault($"'value' is two numbers, not '{text}'");
        return default;
    }

    public bool Has(string attack) => _attacks.Contains(attack);

    /// <summary>The script of an attack. What has none in its tempo is played as at the normal one; null when there is none at all.</summary>
    /// <param name="second">Who passes; nobody when no assist is booked.</param>
    public TAttackVersion? Find(string attack, enTacticaOfensiva tempo, enPosicion first, enPosicion second) =>
        _scripts.GetValueOrDefault((attack, tempo, first, second)) ?? _scripts.GetValueOrDefault((attack, enTacticaOfensiva.enTONormal, first, second));

    /// <summary>Where each of the five stands, by place, for a side that defends the basket at the court's far end.</summary>
    public Vector2[] Formation(string name)
    {
        var places = new Vector2[6];
        foreach (var key in Find(name, enTacticaOfensiva.enTONormal, default, default)?.commentLines.FirstOrDefault()?.keys ?? [])
            if (key.player is >= enPosicion.enPosBase and <= enPosicion.enPosPivot)
                places[(int)key.player] = TChapa.Transform(key.position, false);
        return places;
    }

    public Vector2[] Formation(enDefensaZonal zone) => Formation(Zones[(int)zone]);
}
