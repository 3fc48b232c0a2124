using System.Collections;

namespace Benchside.Shell;

/// <summary>Put beside a button, toggle or slider that shall sound otherwise than its kind and its look.</summary>
public sealed class AudioSource_AudioClip_Modifier : Component
{
    public AudioType SpecialAudioClip { get; init; }

    public bool PlayOnButtonDisabled { get; init; }
}

/// <summary>
/// The sound of a scene. Code asks for an <see cref="AudioType"/> or the ambience of a place; the configuration knows
/// the clips. What has no clip is silent.
/// </summary>
public sealed partial class Module_Audio : VarnoBehaviour
{
    /// <summary>How intense a match sounds.</summary>
    public enum Simulator_Intensity { Normal, Low, High }

    private const float SnapshotSeconds = 2, MuteSeconds = 0.4f;

    private static readonly float[] MusicalPitches = [0.89087f, 1, 1.18919f, 1.33482f, 1.49827f, 0.89087f];

    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups? module_Popups = null;

    /// <summary>When the last fade ends; null while there is something to hear.</summary>
    private double? silentAt;

    private readonly RandomSource random = Randoms.For(nameof(Module_Audio));
    private readonly Dictionary<string, AudioClip?> LoadedClips = [];
    private readonly Stack<AudioSource> audioSourcePool = new();
    private Canvas? canvas;
    private bool playedSoundThisFrame;

    public required Configuration_Audio configurationAudio { get; init; }

    public required Configuration_User configurationUser { get; init; }

    public override IEnumerator Init()
    {
        ApplyMusicVolume(configurationUser.MusicVolume);
        ApplySFXVolume(configurationUser.FxVolume);
        // Lifts the silence that the last scene left behind.
        configurationAudio.mixer_Main.TransitionTo(1, SnapshotSeconds);
        foreach (string key in configurationAudio.PreloadAssetsList)
            LoadClip(key, null);
        if (LoadingScreen.Sound.Clip is null)
            LoadClip(Configuration_Audio.LoadingBed, clip => LoadingScreen.Sound = (clip, configurationAudio.mixer_group_Loading));
        yield return base.Init();
        EventManager.AddListener<GameEvent_OnSceneLoaded>(OnSceneLoadedEvent);
        canvas = Object.GetAbove<Canvas>();
        if (canvas is not null)
            canvas.Released += OnClick;
    }

    protected override void OnDestroyed()
    {
        // The manager of the scene still knows this module until the scene comes again.
        LoadedClips.Clear();
        if (canvas is not null)
            canvas.Released -= OnClick;
    }

    private void OnSceneLoadedEvent(GameEvent_OnSceneLoaded loadedEvent) => module_Update.Add(this, () =>
    {
        playedSoundThisFrame = false;
        currentAmbient?.OnUpdate(this, random);
    });

    /// <summary>The slider's law: half way is much quieter than half as loud.</summary>
    private static float Decibels(float volume) => 20 * MathF.Log(volume);

    public void ApplyMusicVolume(float volume) => configurationAudio.Music.Decibels = Decibels(volume);

    public void ApplySFXVolume(float volume)
    {
        configurationAudio.mixer_Output_Base.Decibels = configurationAudio.mixer_Simulator["Simulator"].Decibels = Decibels(volume);
        configurationAudio.Ambience.Decibels = configurationAudio.mixer_group_Loading.Decibels = Decibels(0.75f * volume);
    }

    public void SaveMusicVolume(float volume)
    {
        ApplyMusicVolume(volume);
        configurationUser.SetMusicVolume(volume);
    }

    public void SaveSFXVolume(float volume)
    {
        ApplySFXVolume(volume);
        configurationUser.SetFxVolume(volume);
    }

    /// <summary>
    /// Fades everything out and ends when it is silent; the next scene's module brings it back. Whoever has long work
    /// before a change of scene begins with it, so that nobody waits for it at the end.
    /// </summary>
    public IEnumerator FullMute_Async()
    {
        if (silentAt is null)
        {
            configurationAudio.mixer_Main.TransitionTo(0, MuteSeconds);
            silentAt = Clock.Time + MuteSeconds;
        }
        while (Clock.Time < silentAt)
            yield return null;
    }

    public void Simulator_TransitionTo(Simulator_Intensity intensity) => configurationAudio.mixer_Simulator.TransitionTo(intensity switch
    {
        Simulator_Intensity.Low => 0.5f,
        Simulator_Intensity.High => 1,
        _ => 0.8f,
    }, SnapshotSeconds);

    /// <summary>The clip of a key, made once for the scene; null where there is none.</summary>
    public void LoadClip(string? key, Action<AudioClip?>? OnLoaded)
    {
        if (string.IsNullOrEmpty(key))
            OnLoaded?.Invoke(null);
        else if (LoadedClips.TryGetValue(key, out var known))
            OnLoaded?.Invoke(known);
        else
            StartRoutine(Load(key, OnLoaded), whileHidden: true);
    }

    /// <summary>A song takes a moment to make: the frame goes on meanwhile.</summary>
    private IEnumerator Load(string key, Action<AudioClip?>? OnLoaded)
    {
        AudioClip? clip = null;
        void Make() => AssetsLoader.LoadOneAssetFromKey<AudioClip>(key, loaded => clip = loaded);
        if (Clock.IsStepped)
        {
            Make();
        }
        else
        {
            var making = Task.Run(Make);
            yield return Wait.Until(() => making.IsCompleted);
        }
        LoadedClips[key] = clip;
        OnLoaded?.Invoke(clip);
    }

    /// <summary>Plays a short sound; of several effects in one frame only the first is heard.</summary>
    public void Sound2D_Play(AudioType audioType)
    {
        if (Find(audioType) is not { } pair || (playedSoundThisFrame && pair.AudioDef.Contains("/SFX/", StringComparison.Ordinal)))
            return;
        LoadClip(pair.AudioDef, clip => PlayAudioSource(clip, pair));
        playedSoundThisFrame = true;
    }

    /// <summary>Plays a sound of the place.</summary>
    public void Sond2D_PlayAmbient(string clip_asset_key, AudioGroup output_group)
    {
        if (!playedSoundThisFrame)
            LoadClip(clip_asset_key,
                clip => PlayAudioSource(clip, new(AudioType.None, clip_asset_key) { OutputGroup = output_group, AmbientExtraSettings = true }));
    }

    /// <summary>The row of a sound that has a clip; null when it has none.</summary>
    private AudioPair? Find(AudioType type) => FindRow(type) is { AudioDef.Length: > 0 } pair ? pair : null;

    private AudioPair? FindRow(AudioType type) => configurationAudio.AudioTypes.FirstOrDefault(pair => pair.Key == type);

    private void PlayAudioSource(AudioClip? clip, AudioPair pair)
    {
        if (clip is null)
            return;
        var source = audioSourcePool.TryPop(out var idle) ? idle : NewSource("TempAudio");
        (source.Clip, source.Group) = (clip, pair.OutputGroup ?? configurationAudio.mixer_Output_Base);
        source.Pitch = pair switch
        {
            { AmbientExtraSettings: false, DoPitchVariation: false } => 1,
            { AmbientExtraSettings: false, FixedMusicalPitch: true } => random.Pick(MusicalPitches),
            _ => random.Next(0.95f, 1.05f),
        };
        source.Volume = pair.AmbientExtraSettings ? random.Next(0.5f, 1) : pair.DoPitchVariation ? random.Next(0.8f, 1) : 1;
        source.Play();
        StartRoutine(WaitUntilEnd(source, clip.Seconds + 0.1));
    }

    private IEnumerator WaitUntilEnd(AudioSource source, double seconds)
    {
        yield return Wait.RealSeconds(seconds);
        source.Stop();
        audioSourcePool.Push(source);
    }

    private AudioSource NewSource(string name) => Object.Add(new SceneObject(name) { Anchor = Anchor.Fill }).Add(new AudioSource());

    /// <summary>What stands out on a page also sounds so; None for all else.</summary>
    private static AudioType SoundOfLook(Control control)
    {
        var style = control.Object.Get<Panel>()?.Style;
        return style is null ? AudioType.None
            : style == Theme.Box("main") ? AudioType.Click_Button_Important
            : style == Theme.Box("danger") ? AudioType.Click_Button_Negative
            : style == Theme.Box("nav") ? AudioType.Click_Button_LeftMenu
            : style == Theme.Box("toggle") ? AudioType.Click_Checkbox
            : AudioType.None;
    }

    /// <summary>The nearest control under the pointer sounds by its kind.</summary>
    private void OnClick(Pointer pointer)
    {
        if (module_Popups is { OnShowPopupProcess: true } || pointer.Over?.GetAbove<Control>() is not { Enabled: true } control)
            return;
        var modifier = control.Object.Get<AudioSource_AudioClip_Modifier>();
        if (!control.IsInteractable && modifier is not { PlayOnButtonDisabled: true })
            return;
        var usual = !control.IsInteractable ? AudioType.None : control switch
        {
            Slider => AudioType.Click_Slider_General,
            Toggle or Button when SoundOfLook(control) is not AudioType.None and var sound => sound,
            Toggle => AudioType.Click_Tab_Basic,
            Button => AudioType.Click_Button_Basic,
            _ => AudioType.None,
        };
        Sound2D_Play(modifier is { SpecialAudioClip: not AudioType.None } special ? special.SpecialAudioClip : usual);
    }
}
