namespace Benchside.Foundation;

public enum AnalyticsCategoty { Game, Match, Modes, GameSettings, GameProgress, Features, Market, Editor, Screens, Stage }

/// <summary>Where the game says what the player uses. By design nothing is kept and nothing leaves the device.</summary>
public static class AnalyticsTracker
{
    public static void TrackEvent(AnalyticsCategoty main_category, string main_section, string main_label, long value) { }
}
