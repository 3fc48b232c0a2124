using System.Text.Json;

namespace Benchside.Foundation;

/// <summary>
/// The player's achievements, across all of his games. They are kept on this device: seven are reached by counting,
/// the others are unlocked by whoever sees them happen.
/// </summary>
public static class Achievements
{
    public const string
        KEY_Welcome = "achievement_key_welcome",
        KEY_FIRST_WIN = "achievement_key_first_win",
        KEY_50_WINS = "achievement_key_50_wins",
        KEY_100_WINS = "achievement_key_100_wins",
        KEY_500_WINS = "achievement_key_500_wins",
        KEY_LOST_BY_40 = "achievement_key_lost_by_40",
        KEY_WIN_BY_40 = "achievement_key_win_by_40",
        KEY_LOSER_STREAK = "achievement_key_loser_streak",
        KEY_WINNER_STREAK = "achievement_key_winner_streak",
        KEY_FULL_ARENA = "achievement_key_full_arena",
        KEY_EMPTY_ARENA = "achievement_key_empty_arena",
        KEY_STAR_IS_BORN = "achievement_key_star_is_born",
        KEY_TRIPLE_DOUBLE = "achievement_key_triple_double",
        KEY_ON_FIRE = "achievement_key_on_fire",
        KEY_FRANCHISE_PLAYER = "achievement_franchise_player",
        KEY_SCORING_MACHINE = "achievement_scoring_machine",
        KEY_ASSISTS_DELIVERY = "achievement_assists_delivery",
        KEY_REBOUNDER = "achievement_rebounder",
        KEY_FIRST_STAR_MANAGER = "achievement_first_star_manager",
        KEY_FIVE_STARS_MANAGER = "achievement_five_stars_manager",
        KEY_COACH_OF_THE_SEASON = "achievement_coach_of_the_season",
        KEY_FIRST_CHAMPIONSHIP = "achievement_first_championship",
        KEY_20_CHAMPIONSHIPS = "achievement_20_championships",
        KEY_INFINITE_PROGRESSION = "achievement_infinite_progression",
        KEY_JUNIOR_BEARD = "achievement_junior_beard",
        KEY_HALL_OF_FAME = "achievement_hall_of_fame",
        KEY_AMERICAN_CARREER = "achievement_american_carreer",
        KEY_MANAGERS_FAN = "achievement_managers_fan",
        KEY_WIN_EUROLEAGUE = "achievement_win_euroleague",
        KEY_WIN_NBA = "achievement_win_nba",
        KEY_WIN_NCAA = "achievement_win_ncaa",
        KEY_PLAYER_RECRUIT = "achievement_player_recruit";

    private const string CompletedSetting = "Achievements-Completed", ProgressSetting = "Achievements-StatsProgress", Broken = ".broken";

    private static readonly (string Key, Stats Stat, int Max)[] achievement_progress_def =
    [
        (KEY_FIRST_WIN, Stats.stat_wins, 1),
        (KEY_50_WINS, Stats.stat_wins, 50),
        (KEY_100_WINS, Stats.stat_wins, 100),
        (KEY_500_WINS, Stats.stat_wins, 500),
        (KEY_FIRST_CHAMPIONSHIP, Stats.stat_titles, 1),
        (KEY_20_CHAMPIONSHIPS, Stats.stat_titles, 20),
        (KEY_MANAGERS_FAN, Stats.stat_new_games, 20),
    ];

    public static IReadOnlyList<string> All { get; } =
    [
        KEY_Welcome, KEY_FIRST_WIN, KEY_50_WINS, KEY_100_WINS, KEY_500_WINS, KEY_LOST_BY_40,
        KEY_WIN_BY_40, KEY_LOSER_STREAK, KEY_WINNER_STREAK, KEY_FULL_ARENA, KEY_EMPTY_ARENA, KEY_STAR_IS_BORN,
        KEY_TRIPLE_DOUBLE, KEY_ON_FIRE, KEY_FRANCHISE_PLAYER, KEY_SCORING_MACHINE, KEY_ASSISTS_DELIVERY, KEY_REBOUNDER,
        KEY_FIRST_STAR_MANAGER, KEY_FIVE_STARS_MANAGER, KEY_COACH_OF_THE_SEASON, KEY_FIRST_CHAMPIONSHIP, KEY_20_CHAMPIONSHIPS, KEY_INFINITE_PROGRESSION,
        KEY_JUNIOR_BEARD, KEY_HALL_OF_FAME, KEY_AMERICAN_CARREER, KEY_MANAGERS_FAN, KEY_WIN_EUROLEAGUE, KEY_WIN_NBA,
        KEY_WIN_NCAA, KEY_PLAYER_RECRUIT,
    ];

    /// <summary>What is counted.</summary>
    public enum Stats { stat_matches, stat_wins, stat_loses, stat_titles, stat_new_games }

    public static bool IsAchievementUnlocked(string localAchievementID) => Read<bool>(CompletedSetting).ContainsKey(localAchievementID);

    /// <summary>How far the player is with what is reached by counting; null for the others.</summary>
    public static (int Count, int Max)? GetProgress(string key) =>
        Array.Find(achievement_progress_def, progress => progress.Key == key) is { Key: not null } known
            ? (Math.Min(Read<int>(ProgressSetting).GetValueOrDefault(known.Stat.ToString()), known.Max), known.Max) : null;

    /// <returns>False when it was unlocked before, or is reached by counting.</returns>
    public static bool UnlockAchievement(string localAchievementID)
    {
        if (!achievement_progress_def.Any(progress => progress.Key == localAchievementID))
            return Complete(localAchievementID);
        ULog.Error(ULogFilter.Achievements, "Trying to unlock directly an achivement with progress!! " + localAchievementID);
        return false;
    }

    public static void IncrementStat(Stats stat, int increment) => IncrementStats([stat], increment);

    /// <summary>What is counted together is written together: the player waits for the disc only once.</summary>
    public static void IncrementStats(Stats[] stats, int increment)
    {
        var counts = Read<int>(ProgressSetting);
        foreach (var stat in stats)
            counts[stat.ToString()] = counts.GetValueOrDefault(stat.ToString()) + increment;
        StoredSettingsCustom.SetString(ProgressSetting, JsonSerializer.Serialize(counts));
        foreach (var progress in achievement_progress_def)
            if (stats.Contains(progress.Stat) && counts[progress.Stat.ToString()] >= progress.Max)
                Complete(progress.Key);
    }

    private static bool Complete(string key)
    {
        var completed = Read<bool>(CompletedSetting);
        if (!completed.TryAdd(key, true))
            return false;
        StoredSettingsCustom.SetString(CompletedSetting, JsonSerializer.Serialize(completed));
        ULog.Log(ULogFilter.Achievements, "Unlocked " + key);
        return true;
    }

    private static Dictionary<string, T> Read<T>(string setting)
    {
        string text = StoredSettingsCustom.GetString(setting, "{}");
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, T>>(text) ?? [];
        }
        catch (JsonException e)
        {
            // The next achievement writes the list anew: what is in this one must not be lost.
            Log.Error($"{setting} can't be read and is kept as {setting}{Broken}: {e.Message}");
            StoredSettingsCustom.SetString(setting + Broken, text);
            StoredSettingsCustom.SetString(setting, "{}");
            return [];
        }
    }
}
