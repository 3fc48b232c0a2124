using static Benchside.Simulator.CEnums;

namespace Benchside.Logic;

/// <summary>What a key moment is about, in the words of the coach.</summary>
public static class KeySituationText
{
    public static string Of(THighlightRule rule) => string.Join("  ·  ", Conditions(rule).Distinct());

    private static IEnumerable<string> Conditions(THighlightRule rule)
    {
        foreach (var condition in rule.conditions)
        {
            if (condition.period != EPeriod.ANY_PERIOD)
                yield return Condition(Shown(condition.period).ToString());
            if (condition.currentResult == ECurrentResult.PLAYER_FAULTS && SIMULATOR_LINKER.GetPlayerInFoulTrouble() is { } player)
                yield return $"{Condition(condition.currentResult.ToString())}: {RichText.Escape(player.wsApodo)} ({LocaleManager.formatNumber(player.GetEstadistica().GetPersonales())})";
            else if (condition.currentResult != ECurrentResult.ANY_RESULT)
                yield return Condition(condition.currentResult.ToString());
        }
    }

    private static string Condition(string name) => LocaleManager.getLiteral("_ui_simulator_key_condition_" + name.ToLowerInvariant());

    /// <summary>A match of two halves has no quarters to speak of.</summary>
    private static EPeriod Shown(EPeriod period) => SIMULATOR.numQuartersMatch != 2 ? period : period switch
    {
        EPeriod.QUARTER_2 => EPeriod.QUARTER_1,
        EPeriod.QUARTER_3 or EPeriod.QUARTER_4 => EPeriod.QUARTER_2,
        EPeriod.FIRST_3_QUARTERS => EPeriod.FIRST_HALF,
        _ => period,
    };
}
