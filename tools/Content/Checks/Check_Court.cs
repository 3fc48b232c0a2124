/*
 * Compares the attacks of the match rules with the court scripts. Breaches takes each action set
 * that has a comment and asks for a script for each tempo and each fitting pair of positions.
 */
using Benchside.Simulator;
using static Benchside.Simulator.CEnums;

namespace Benchside.Content;

/// <summary>An attack without a script, or with one that has other lines than its comment, would stand still on the court.</summary>
public class Check_Court : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var rules = Check_MatchRules.Load(built);
        var court = new CourtScripts(built.Files.GetValueOrDefault($"{SimulatorFiles.Folder}/{SimulatorFiles.Court}", ""));
        // If the rules have faults of their own, only those of the scripts are returned, since the
        // action sets can't be relied on.
        return rules.Faults.Count > 0 ? court.Faults : [.. court.Faults, .. rules.ActionSets.All.SelectMany(set => Breaches(set, court))];
    }

    private static IEnumerable<string> Breaches(TActionSet set, CourtScripts court)
    {
        if (set.Comment is not { } comment)
            yield break;
        bool isAssisted = set.counters.Any(entry => entry.Counter == EAttackCounter.addAssistenceToAttackerSlot2);
        for (var first = enPosicion.enPosBase; first <= enPosicion.enPosPivot; first++)
            for (var second = enPosicion.enPosFallo; second <= enPosicion.enPosPivot; second++)
            {
                // An assisted attack needs two different players; without an assist enPosFallo is
                // the only second position asked for.
                if (isAssisted ? second == enPosicion.enPosFallo || second == first : second != enPosicion.enPosFallo)
                    continue;
                // A script that isn't found gives null, which differs from any count, even 0.
                for (var tempo = enTacticaOfensiva.enTONormal; tempo < enTacticaOfensiva.enNone; tempo++)
                    if (court.Find(comment.name, tempo, first, second)?.commentLines.Count != comment.commentLines[(int)tempo].Count)
                        yield return $"{SimulatorFiles.Court}: '{comment.name}' needs a script of {comment.commentLines[(int)tempo].Count} lines for {first} and {second}";
            }
    }
}
