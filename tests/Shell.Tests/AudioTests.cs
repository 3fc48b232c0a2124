namespace Benchside.Shell.Tests;

/// <summary>Heard in a recording: time is stepped, and no device is needed.</summary>
public sealed class AudioTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly Configuration_Audio configuration = new();
    private readonly Module_Audio audio;

    public AudioTests()
    {
        DB.SetCurrentDB(new BasketData());
        AssetsLoader.AddSource(new Recorded());
        game.Stage.Root.Add(new EventManager());
        audio = game.Stage.Root.Add(new SceneObject("Audio")).Add(new Module_Audio { configurationAudio = configuration, configurationUser = new() });
        var update = game.Stage.Root.Add(new Module_Update());
        DependencyManager.RegisterDependency(update);
        audio.InitDependency();
        game.Run(update.Init());
        game.Run(audio.Init());
        EventManager.TriggerEvent(new GameEvent_OnSceneLoaded());
        game.Step(130);
        SoundOutput.Record();
    }

    public void Dispose() => game.Dispose();

    /// <summary>Every clip is a constant: effects 0.5, parts of songs 0.1 to 0.4.</summary>
    private sealed class Recorded : IAssetSource
    {
        public bool Exists(string key) => true;

        public object Load(string key)
        {
            float level = key.Contains("/Songs/") ? (key[^5] - '0') * 0.1f : 0.5f;
            float[] samples = new float[key.Contains("/Songs/") ? AudioClip.Rate * 24 : AudioClip.Rate / 10];
            Array.Fill(samples, level);
            return new AudioClip(key, samples);
        }
    }

    private static float At(double seconds) => SoundOutput.Recorded[(int)(seconds * AudioClip.Rate)];

    [Fact]
    public void A_new_part_of_the_song_begins_on_the_bar()
    {
        audio.ApplyMusicVolume(1);
        game.Run(audio.MusicOneShot_Setup());
        double begun = SoundOutput.Time;
        game.Step(474);
        SoundOutput.Record();
        double asked = SoundOutput.Time, bar = 3 - (asked - begun) % 3;
        audio.MusicOneShot_PlayMusic_ByIndex(2);
        audio.MusicOneShot_PlayMusic_ByIndex(3);
        game.Step(120);
        Assert.Equal((0.1f, 0.3f), (At(bar - 0.03), At(bar + 0.03)), Near);
        Assert.InRange(bar, 1, 1.2);
    }

    private static bool Near((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.01f;

    [Fact]
    public void Of_two_effects_in_a_frame_one_is_heard_and_the_slider_rules_its_loudness()
    {
        audio.ApplySFXVolume(0.5f);
        audio.Sound2D_Play(AudioType.Popup_Close);
        audio.Sound2D_Play(AudioType.Popup_Open_Bad);
        game.Step(3);
        Assert.Equal(0.5f * MathF.Pow(10, MathF.Log(0.5f)), At(0.03), 0.002f);
        audio.ApplySFXVolume(0);
        game.Step(10);
        Assert.Equal(0, SoundOutput.Recorded[^1]);
    }

    [Fact]
    public void Every_sound_with_a_recipe_can_be_heard()
    {
        var sounds = new Sounds();
        foreach (string key in configuration.AudioTypes.Select(pair => pair.AudioDef).Where(key => key.Length > 0 && !key.Contains("/Songs/")).Distinct())
        {
            Assert.True(sounds.Exists(key), key);
            var clip = (AudioClip)sounds.Load(key);
            Assert.InRange(Enumerable.Range(0, clip.Length).Max(i => MathF.Abs(clip[i])), 0.05f, 1.5f);
        }
    }
}
