using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// A play of the playbook as the court acts it out when it works: where each of the five runs, and which way the ball takes.
/// Points lie as in the scripts, along the court and across it, from 0 to 1; the side attacks the basket at the far end.
/// </summary>
public sealed class CourtPlay
{
    private readonly List<(float Time, Vector2 Point)>[] _ways = [.. Enumerable.Range(0, 6).Select(_ => new List<(float, Vector2)>())];
    private readonly List<(float Time, enPosicion Player)> _passes = [];

    private CourtPlay(TAttackVersion script, TComment comment, enTacticaOfensiva tempo, enPosicion actor, enPosicion passer, TAttackVersion? start)
    {
        Actor = actor;
        foreach (var key in start?.commentLines[0].keys ?? [])
            _ways[(int)key.player].Add((0, key.position));
        _passes.Add((0, enPosicion.enPosBase));
        float lineStart = 0;
        foreach (var (line, said) in script.commentLines.Zip(comment.commentLines[(int)tempo]))
        {
            foreach (var key in line.keys)
                Add(key, lineStart + key.percentage * said.minTime, passer);
            lineStart += said.minTime;
            if (ShotTime > 0)
                break;
        }
    }

    /// <summary>Who finishes the play.</summary>
    public enPosicion Actor { get; }

    /// <summary>When the ball drops through the basket, in seconds of the match.</summary>
    public float ShotTime { get; private set; }

    /// <summary>Where that player has to be at which moment; the first point is where he begins.</summary>
    public IReadOnlyList<(float Time, Vector2 Point)> Way(enPosicion player) => _ways[(int)player];

    /// <summary>Who has the ball from which moment on.</summary>
    public IReadOnlyList<(float Time, enPosicion Player)> Passes => _passes;

    private void Add(CKeys key, float time, enPosicion passer)
    {
        var player = key.player switch
        {
            enPosicion.enPosSlot1 => Actor,
            enPosicion.enPosSlot2 => passer,
            var place => place,
        };
        if (key.type == EKeyType.THROW_IN)
            ShotTime = time;
        else if (player is < enPosicion.enPosBase or > enPosicion.enPosPivot)
            return;
        else if (key.type == EKeyType.POSITION)
            _ways[(int)player].Add((time, key.position));
        else if (key.type == EKeyType.PASS && _passes[^1].Player != player)
            _passes.Add((time, player));
    }

    /// <summary>One of the ways in which a decision can end with a basket from open play; those after a pass come first.</summary>
    /// <param name="variant">Which of them, from 0.</param>
    /// <returns>Null when the court has no script for it.</returns>
    internal static CourtPlay? Of(SimulatorRules rules, CourtScripts scripts, string decision, int variant, enPosicion actor, enTacticaOfensiva tempo)
    {
        if (!TProbability.llamadas.TryGetValue(decision, out var key) || rules.Switches.Find(key) is not { } first)
            return null;
        var start = scripts.Find(CourtScripts.Attacking, enTacticaOfensiva.enTONormal, default, default);
        List<CourtPlay> plays = [.. Baskets(first).OrderByDescending(set => Books(set, EAttackCounter.addAssistenceToAttackerSlot2))
            .Select(set => Script(set.Comment!, Books(set, EAttackCounter.addAssistenceToAttackerSlot2))).OfType<CourtPlay>()];
        return plays.Count == 0 ? null : plays[variant % plays.Count];

        CourtPlay? Script(TComment comment, bool isAssisted)
        {
            var passer = !isAssisted ? enPosicion.enPosFallo : actor == enPosicion.enPosBase ? enPosicion.enPosEscolta : enPosicion.enPosBase;
            return scripts.Find(comment.name, tempo, actor, passer) is { } script ? new(script, comment, tempo, actor, passer, start) : null;
        }
    }

    private static bool Books(TActionSet set, EAttackCounter counter) => set.counters.Any(booked => booked.Counter == counter);

    /// <summary>From the nearest to the farthest.</summary>
    private static IEnumerable<TActionSet> Baskets(TSwitches first)
    {
        var (seen, waiting) = (new HashSet<TSwitches> { first }, new Queue<TSwitches>([first]));
        while (waiting.TryDequeue(out var decision))
            foreach (var way in decision.cases)
            {
                if (way.Actions is { Comment: not null, remainingFreeThrows: 0 } set && !Books(set, EAttackCounter.addDoneFaultToDefenderSlot1)
                    && (Books(set, EAttackCounter.addBasket2PointsToAttackerSlot1) || Books(set, EAttackCounter.addBasket3PointsToAttackerSlot1)))
                    yield return set;
                foreach (var next in way.Next.Where(seen.Add))
                    waiting.Enqueue(next);
            }
    }
}
