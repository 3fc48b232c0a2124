using static Benchside.Simulator.CEnums;

namespace Benchside.Logic;

/// <summary>A key moment in the words of the assistant.</summary>
public static class KeySituationText
{
    /// <summary>What has happened.</summary>
    public static string Title(THighlightRule rule)
    {
        var player = SIMULATOR_LINKER.GetPlayerInFoulTrouble();
        return LocaleManager.getLiteral("_ui_simulator_key_condition_" + Topic(rule), new Dictionary<string, string>
        {
            ["bplayer_name"] = RichText.Escape(player?.wsApodo),
            ["num"] = LocaleManager.formatNumber(player?.GetEstadistica().GetPersonales() ?? 0),
        });
    }

    /// <summary>The score, and what there is to decide.</summary>
    public static string Question(THighlightRule rule)
    {
        int lead = SIMULATOR.PLAY_MATCH.getAdvantageOfTeam(SIMULATOR_LINKER.GetMyEquipo());
        string score = lead > 0 ? "leading" : lead < 0 ? "trailing" : "equal";
        return $"{LocaleManager.getLiteral("_ui_simulator_key_condition_" + score, "num", LocaleManager.formatNumber(Math.Abs(lead)))} {LocaleManager.getLiteral("_ui_simulator_key_question_" + Topic(rule))}";
    }

    /// <summary>The first condition says what the moment is about.</summary>
    private static string Topic(THighlightRule rule)
    {
        var (period, result) = rule.conditions[0];
        return (period == EPeriod.ANY_PERIOD ? result.ToString() : period.ToString()).ToLowerInvariant();
    }
}
