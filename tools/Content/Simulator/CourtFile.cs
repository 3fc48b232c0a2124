using System.Globalization;
using System.Xml.Linq;

namespace Benchside.Content;

/// <summary>
/// Writes a script for everything that an attack can lead to, and for each pair of players who can do it: what the ten chips and
/// the ball do on the court during each line. The spots come from "court.csv".
/// </summary>
internal sealed class CourtFile(World world, Outcomes outcomes)
{
    /// <summary>The ball leaves the passer's hand so many seconds before the time of its key.</summary>
    private const double PassLead = 1.4;

    private static readonly string[] Formations = ["start", "balance_defensivo", "balance_ofensivo", "zona_131", "zona_212", "zona_32", "zona_23"];

    private readonly Dictionary<string, Line> _spots = world.Read("simulator/court.csv").ToDictionary(line => line["spots"]);

    /// <param name="Player">A place from 0 to 4; -1 where the kind says whom it is about.</param>
    private sealed record Key(double Time, string Type, int Player = -1, string Spot = "");

    public XElement ToXml() => new("chapas",
        Formations.Select(name => Attack(name, [Script(-1, -1, [(name, Places(1, name))])])),
        outcomes.Attacks.Select((outcome, number) => Attack(outcome.Name, Pairs(outcome).Select(pair => Script(pair.Actor, pair.Passer,
            [.. outcome.Lines.Select((said, i) => (said.Phrase, Keys(outcome, i, pair.Actor, pair.Passer, number + pair.Actor)))])))));

    private static XElement Attack(string name, IEnumerable<XElement[]> scripts) => new("attack", new XAttribute("name", name), scripts);

    private static IEnumerable<(int Actor, int Passer)> Pairs(OutcomeOfAttack outcome) =>
        from actor in Enumerable.Range(0, 5)
        from passer in outcome.Books("add_assistence") ? Enumerable.Range(0, 5).Where(place => place != actor) : [-1]
        select (actor, passer);

    private XElement[] Script(int actor, int passer, List<(string Type, IEnumerable<Key> Keys)> lines) =>
    [
        new("players", Player("slot1", actor), Player("slot2", passer)),
        new("version", lines.Select(line => new XElement("comment_line", new XAttribute("type", line.Type),
            line.Keys.OrderBy(key => key.Time).Select(key => new XElement("key",
                new XAttribute("percentage", key.Time.ToString("0.###", CultureInfo.InvariantCulture)), new XAttribute("type", key.Type),
                Player("player", key.Player),
                key.Spot.Length == 0 ? null : new XAttribute("value", _spots[key.Spot][Decisions.Places[key.Player]])))))),
    ];

    private static XAttribute? Player(string name, int place) => place < 0 ? null : new(name, Decisions.Places[place]);

    private static IEnumerable<Key> Places(double time, string spots, int except = -1, string type = "posicion") =>
        Enumerable.Range(0, 5).Where(place => place != except).Select(place => new Key(time, type, place, spots));

    /// <param name="variety">Attacks with different numbers are set up in different ways.</param>
    private static IEnumerable<Key> Keys(OutcomeOfAttack outcome, int line, int actor, int passer, int variety)
    {
        var length = outcome.Lines[line].Length;
        string result = outcome.Books("add_block") ? "tapon" : outcome.Books("add_basket") ? "tiro_dentro" : "tiro_fuera";
        switch (length["line"])
        {
            case "build" or "quick" or "late" or "middle" or "early":
                return BuildUp(outcome, actor, passer, Shortest(length), variety);
            case "hold":
                return [new(PassLead / Shortest(length), "pase", actor)];
            case "wait":
                return [.. Places(0.5, SetUp(outcome, variety), actor), new(1, "posicion", actor, Spot(outcome))];
            case "shot2" or "shot3" or "drive":
                return [.. Places(0.9, "crash", actor), new(1, result)];
            case "steal":
                return [new(0, "robo")];
            case "lost":
                return [new(0, outcome.Books("add_done_fault") ? "falta_atacante" : "mal_pase")];
            case "whistle":
                return [new(0, "falta_defensiva")];
            case "line":
                return
                [
                    new(0, "stop_defensa"),
                    new(0.45, "posicion", actor, "free_throw"),
                    .. Places(0.45, "lane", actor),
                    .. Places(0.45, "lane_defence", type: "defense_position"),
                    new(PassLead / Shortest(length), "pase", actor),
                    new(1, result),
                ];
            case "free" or "free_last" or "free_live":
                return [new(0, "start_defensa")];
            case "rebound_attack":
                return [new(0, "rebote_atacante")];
            case "rebound_defence":
                return [new(0, "rebote_defensivo")];
            case "inbound":
                return Places(0.9, "balance_ofensivo");
            default:
                return [];
        }
    }

    private static double Shortest(Line length) => double.Parse(length["fast"].Split('-')[0], CultureInfo.InvariantCulture);

    /// <summary>The ball goes over the point guard and one more to the passer and the one who acts; in a hurry straight to them.</summary>
    private static List<Key> BuildUp(OutcomeOfAttack outcome, int actor, int passer, double shortest, int variety)
    {
        List<int> receivers = [.. (shortest < 6 ? [passer, actor] : (int[])[0, 1 + variety % 4, passer, actor]).Where(place => place >= 0)];
        for (int i = receivers.Count - 2; i >= 0; i--)
            if (receivers[i] == receivers[i + 1] || (i < receivers.Count - 2 && receivers[i] == actor))
                receivers.RemoveAt(i);
        // With a basket and a foul the ball drops as the whistle blows.
        bool isShotHere = outcome.Books("add_done_fault") && outcome.Books("add_basket");
        double first = Math.Min(1, PassLead / shortest), last = isShotHere ? Math.Max(first, 1 - 0.4 / shortest) : 1;
        string set = SetUp(outcome, variety);
        var keys = new List<Key>(Places(0.45, set));
        if (set.StartsWith("set_", StringComparison.Ordinal) && shortest >= 6)
            keys.AddRange(Places(0.85, "shift_" + set[4..], actor));
        keys.Add(new(1, "posicion", actor, Spot(outcome)));
        for (int i = 0; i < receivers.Count; i++)
            keys.Add(new(receivers.Count == 1 ? first : first + (last - first) * i / (receivers.Count - 1), "pase", receivers[i]));
        if (isShotHere)
            keys.Add(new(1, "tiro_dentro"));
        return keys;
    }

    private static string SetUp(OutcomeOfAttack outcome, int variety) => outcome.Entry.Play.Length > 0 ? outcome.Entry.Play[1..] : $"set_{1 + variety % 3}";

    private static string Spot(OutcomeOfAttack outcome) =>
        ((string[])["three", "layup", "dunk"]).FirstOrDefault(spot => outcome.Name.Contains(spot, StringComparison.Ordinal)) ?? "jumper";
}
