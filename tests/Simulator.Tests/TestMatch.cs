/*
 * Builds the squads, line-ups and engines that the other tests start from, and turns told lines
 * into readable text. Input makes the match, Load puts it into an engine, and the same id and seed
 * give the same match again. Rule files and texts are resources inside the test assembly.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

/// <summary>A match between two made-up squads, by the small rule files of these tests.</summary>
internal static class TestMatch
{
    /// <summary>
    /// Only the first equals sign splits a line, so a text may contain more of them. This field
    /// stays above Rules, which is given Text while it is being set.
    /// </summary>
    private static readonly Dictionary<string, string> Texts =
        File("texts.txt").Split('\n').Select(line => line.Split('=', 2)).Where(pair => pair.Length == 2).ToDictionary(pair => pair[0], pair => pair[1]);

    public static readonly SimulatorRules Rules = new(File, Text);

    public static string File(string name)
    {
        using var stream = typeof(TestMatch).Assembly.GetManifestResourceStream(name);
        // Line endings are made the same everywhere, because the texts are split at \n and tests
        // search these files for exact pieces.
        return stream is null ? "" : new StreamReader(stream).ReadToEnd().ReplaceLineEndings("\n");
    }

    public static string Text(string key) => Texts.GetValueOrDefault(key, key);

    /// <summary>Ten players a side, ids 1 to 10 and 11 to 20; the five best fitting start, the others come in half way through.</summary>
    /// <param name="rating">What each player is rated in everything; null for ratings that differ.</param>
    public static CInputMatch Input(N_RULE_TYPE rules = N_RULE_TYPE.FIBA, int players = 10, float? rating = null, long id = 1)
    {
        var random = new RandomSource((ulong)id);
        var input = new CInputMatch(rules == N_RULE_TYPE.NCAA ? 2 : 4) { id_match = id };
        // Comes before the plan is filled in below, which reads m_quarterMinutes.
        input.setParams(rules, rules != N_RULE_TYPE.NCAA ? [] : [new() { n_rule_type = 3, key = "quarter_minutes", value = "20" }]);
        foreach (bool isLocal in (bool[])[true, false])
        {
            var team = input.getTeam(isLocal);
            (team.lID, team.sNombre) = isLocal ? (100, "Owls") : (200, "Foxes");
            // Places repeat every five players: i = 7 gives 7 % 5 + 1 = 3, so 8 and 18 are the
            // second small forwards. A fixed rating draws no random numbers.
            for (int i = 0; i < players; i++)
                team.Insert(Player((isLocal ? 1 : 11) + i, (enPosicion)(i % 5 + 1), () => rating ?? random.Next(50f, 90f)));
            for (int quarter = 1; quarter <= input.numQuartersMatch + 1; quarter++)
                for (int place = 1; place <= 5; place++)
                {
                    input.getInitialPlayersByQuarter(isLocal, quarter).Add(new((enPosicion)place, (isLocal ? 0 : 10) + place));
                    // In a period of ten minutes the changes come at 4.5 for place 1, then every
                    // half minute up to 6.5 for place 5. Other squad sizes get no planned changes.
                    if (players == 10)
                        input.getPendingChangesByQuarter(isLocal, quarter)
                            .Add(new((enPosicion)place, input.m_quarterMinutes / 2 + place / 2f - 1, (isLocal ? 5 : 15) + place));
                }
            var tactics = input.getTactics(isLocal);
            (tactics.innerGame, tactics.aggressiveness, tactics.defensivePressure) = (50, enNivelAgresividad.enNANormal, enPresionDefensiva.enPDNormal);
        }
        return input;
    }

    private static clsJugador Player(long id, enPosicion position, Func<float> rating)
    {
        var player = new clsJugador { lID = id, wsApodo = $"P{id}", nPosicion = position, iAltura = 185 + 5 * (int)position };
        // Every rating and bonus is a field of its own.
        foreach (var field in typeof(clsJugador).GetFields().Where(field => field.FieldType == typeof(float)))
            field.SetValue(player, rating());
        // These have to follow the loop, which has just put a rating into each public float field.
        player.dMinutoDesdeQueJuega = player.dLastMoralChange = 0;
        player.SetBase(0);
        player.SetEscolta(0);
        player.SetAlero(0);
        player.SetAlaPivot(0);
        player.SetPivot(0);
        return player;
    }

    /// <summary>An engine with that match loaded, before its first period.</summary>
    public static CPlayMatch Load(CInputMatch input, ulong seed = 1)
    {
        var engine = new CPlayMatch(Rules);
        engine.LoadMatch(input, new(seed));
        return engine;
    }

    /// <summary>The line as a reader sees it.</summary>
    public static string Read(COutputMatchWriter.TLine line) => Read(line, Text);

    /// <summary>
    /// Tokens of these two types hold a key that is looked up first; the others are put in as they
    /// are.
    /// </summary>
    public static string Read(COutputMatchWriter.TLine line, Func<string, string> find) => line.tokens.Aggregate(find(line.text), (text, token) =>
        text.Replace(token.name, token.type is "literal" or "player_position" ? find(token.wStrValue) : token.wStrValue));

    public static IEnumerable<clsEstadistica> Lines(clsEquipo team) => team.GetJugadores_List().Select(player => player.GetEstadistica());
}
