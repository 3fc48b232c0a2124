namespace Benchside.Screens;

/// <summary>What the player didn't want to see of his last match. The next one goes without it, also after a restart.</summary>
internal static class LeftOut
{
    /// <summary>Through the hall.</summary>
    public static bool Flight
    {
        get => StoredSettingsCustom.GetInt("MATCH_WITHOUT_FLIGHT", 0) == 1;
        set => StoredSettingsCustom.SetInt("MATCH_WITHOUT_FLIGHT", value ? 1 : 0);
    }

    /// <summary>The page of statistics before the first period.</summary>
    public static bool Stats
    {
        get => StoredSettingsCustom.GetInt("MATCH_WITHOUT_STATS", 0) == 1;
        set => StoredSettingsCustom.SetInt("MATCH_WITHOUT_STATS", value ? 1 : 0);
    }

    /// <summary>Every period was skipped from its beginning.</summary>
    public static bool Play
    {
        get => StoredSettingsCustom.GetInt("MATCH_WITHOUT_PLAY", 0) == 1;
        set => StoredSettingsCustom.SetInt("MATCH_WITHOUT_PLAY", value ? 1 : 0);
    }
}
