/*
 * Checks that settings and achievements survive being stored, also when the stored text has gaps
 * or is cut off, and that assets are answered by key. The settings tests write raw JSON under the
 * keys the program uses and then load it again. The asset test adds its own source and template to
 * AssetsLoader and collects the answers of its callbacks in one list.
 */
namespace Benchside.Foundation.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_players_configuration_survives_and_bears_gaps_and_damage()
    {
        const string key = "/PersistentConfiguration/user";
        var first = new Configuration_User();
        first.InitConfiguration();
        Assert.Equal((-1, 0, false, 1, 0.75f), (first.GraphicQuality, first.WindowWidthResolution, first.FullScreen, first.SalariesYear, first.MusicVolume));
        first.SetWindowResolution(1920, 1080);
        first.SetMusicVolume(0.25f);

        // A fresh object sees the new resolution and volume, so the setters store their values
        // without a separate call to save.
        var second = new Configuration_User();
        second.InitConfiguration();
        Assert.Equal((1920, 1080, 0.25f, 0.75f), (second.WindowWidthResolution, second.WindowHeightResolution, second.MusicVolume, second.FxVolume));
        StoredSettingsCustom.SetString(key, """{"salariesYear":12,"unknown":1}""");
        second.InitConfiguration();
        // Unknown names are ignored, and a value missing from the text keeps what the object
        // already held: the music volume stays at the loaded 0.25 and doesn't fall back to 0.75.
        Assert.Equal((12, 0.25f), (second.SalariesYear, second.MusicVolume));
        // The lowest level counts once somebody has chosen it.
        StoredSettingsCustom.SetString(key, """{"graphicQuality":0}""");
        second.InitConfiguration();
        // A stored 0 without a recorded choice counts as not chosen and becomes the usual quality.
        // SetGraphicQuality(0) records the choice, so the same 0 survives the next load.
        Assert.Equal(Display.UsualQuality, second.GraphicQuality);
        second.SetGraphicQuality(0);
        second.InitConfiguration();
        Assert.Equal(0, second.GraphicQuality);
        // The text breaks off in the middle, so loading leaves the object as it was, with the 12
        // from before.
        StoredSettingsCustom.SetString(key, """{"salariesYear":""");
        second.InitConfiguration();
        Assert.Equal(12, second.SalariesYear);
    }

    [Fact]
    public void A_damaged_list_of_achievements_is_kept()
    {
        // This JSON is cut off too. Unlocking still succeeds, the unreadable text is kept under a
        // key ending in .broken, and a single line reports it.
        StoredSettingsCustom.SetString("Achievements-Completed", "{\"achievement_key");
        Assert.True(Achievements.UnlockAchievement(Achievements.KEY_Welcome));
        Assert.Equal("{\"achievement_key", StoredSettingsCustom.GetString("Achievements-Completed.broken", ""));
        Assert.Single(game.Lines, line => line.StartsWith("Achievements-Completed can't be read"));
    }

    [Fact]
    public void Achievements_are_unlocked_once_or_by_counting_across_runs()
    {
        Assert.True(Achievements.UnlockAchievement(Achievements.KEY_Welcome));
        Assert.False(Achievements.UnlockAchievement(Achievements.KEY_Welcome));
        // An achievement that is reached by counting can't be unlocked directly.
        Assert.False(Achievements.UnlockAchievement(Achievements.KEY_50_WINS));
        for (int win = 1; win <= 50; win++)
        {
            // Checked before the win is counted: in round 1 there are no wins yet, and in round 50
            // there are 49, so KEY_50_WINS must still be locked.
            Assert.Equal(win > 1, Achievements.IsAchievementUnlocked(Achievements.KEY_FIRST_WIN));
            Assert.False(Achievements.IsAchievementUnlocked(Achievements.KEY_50_WINS));
            Achievements.IncrementStat(Achievements.Stats.stat_wins, 1);
        }
        Assert.True(Achievements.IsAchievementUnlocked(Achievements.KEY_50_WINS));
        Assert.False(Achievements.IsAchievementUnlocked(Achievements.KEY_100_WINS));
        Assert.False(Achievements.IsAchievementUnlocked(Achievements.KEY_FIRST_CHAMPIONSHIP));
    }

    private sealed class Pictures : IAssetSource
    {
        public bool Exists(string key) => key.StartsWith("Teams/");

        /// <summary>
        /// Exists says yes to "Teams/broken" while loading it throws, which the loader has to turn
        /// into a null answer.
        /// </summary>
        public object? Load(string key) => key.EndsWith("broken") ? throw new InvalidDataException("on purpose") : "picture of " + key;
    }

    private sealed class Trophy : Component;

    [Fact]
    public void Assets_are_found_by_key_or_answered_with_nothing()
    {
        AssetsLoader.AddSource(new Pictures());
        AssetsLoader.AddTemplate(new Template<Trophy>("Trophy", () => new SceneObject("cup").Add(new Trophy())));
        var answers = new List<object?>();
        // Each key adds three answers, for existence, asset and template: "Trophy" gives true,
        // null and "cup", the name of the object that was made. Other letter case, an empty key
        // and null give false, null, null. Every callback is called, with null where nothing was
        // found.
        foreach (string? key in new[] { "Teams/1", "Teams/broken", "Trophy", "teams/1", "", null })
        {
            AssetsLoader.IfKeyExists(key, exists => answers.Add(exists));
            AssetsLoader.LoadOneAssetFromKey<string>(key, answers.Add);
            AssetsLoader.InstantiateTemplateFromKey(key, game.Stage.Root, made => answers.Add(made?.Name));
        }
        Assert.Equal(
            [true, "picture of Teams/1", null, true, null, null, true, null, "cup", false, null, null, false, null, null, false, null, null], answers);
        Assert.Equal(["cup"], game.Stage.Root.Children.Select(child => child.Name));
    }
}
