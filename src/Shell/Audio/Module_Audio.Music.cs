/*
 * Plays long sounds on three lasting sources: main music, secondary music laid over it, and a loop
 * that also serves as a sound bed. Clips arrive through LoadClip, at once or some frames later, so
 * the callbacks check what has changed meanwhile. Volume changes run as routines kept in slots,
 * and Fade stops the slot's old routine before it starts another. SecondaryMusic_Play fades from
 * main to secondary and SecondaryMusic_ReturnToMain fades back, while MusicLoops, once set up, is
 * faded and restarted alongside. Ambient_Play chooses the ambience that Module_Audio updates each
 * frame.
 */
using System.Collections;

namespace Benchside.Shell;

/// <content>Music, the music that a screen lays over it, and the ambience of the place.</content>
public sealed partial class Module_Audio
{
    /// <summary>
    /// Slots 0, 1 and 2 are main, secondary and loop. Each is made when its property is first read,
    /// so even a look at its volume creates the source.
    /// </summary>
    private readonly AudioSource?[] fixedSources = new AudioSource?[3];
    /// <summary>
    /// secondaryFade moves the main source too. Whoever starts it to fade the main music out stops
    /// mainFade first, or two routines would write the same volume.
    /// </summary>
    private Routine? mainFade, secondaryFade, loopFade;
    /// <summary>
    /// Null until MusicOneShot_Setup has begun, hence the conditional calls.
    /// </summary>
    private Audio_Music_Loops? MusicLoops;
    /// <summary>
    /// True from a request until its clip arrives. Clearing it in between calls the request off.
    /// </summary>
    private bool loadingSecondaryMusic;
    /// <summary>
    /// Keeps a repeated request from restarting the same music; SecondaryMusic_ReturnToMain clears
    /// it.
    /// </summary>
    private AudioType lastSecondaryMusic;
    private Audio_Ambient? currentAmbient;

    public Configuration_Audio.AmbientType CurrentAmbientType { get; private set; }

    private AudioSource AudioSource_Music_Main => fixedSources[0] ??= Music("Music");

    private AudioSource AudioSource_Music_Secondary => fixedSources[1] ??= Music("Secondary music");

    private AudioSource AudioSource_SFX_Loop => fixedSources[2] ??= Music("Loop");

    private AudioSource Music(string name)
    {
        // Starts at volume 0, so that a source is silent until a fade raises it.
        var source = NewSource(name);
        (source.Loop, source.Group, source.Volume) = (true, configurationAudio.Music, 0);
        return source;
    }

    public void Music_Play(AudioType audioType)
    {
        // A type without a clip leaves the present music as it is.
        if (Find(audioType) is not { } pair)
            return;
        // Read at the request, not when the clip arrives. If secondary music was loading then, the
        // main music starts unheard at volume 0 and waits for SecondaryMusic_ReturnToMain to raise
        // it.
        bool isCovered = loadingSecondaryMusic;
        LoadClip(pair.AudioDef, clip =>
        {
            if (clip is null)
                return;
            (AudioSource_Music_Main.Volume, AudioSource_Music_Main.Clip) = (0, clip);
            AudioSource_Music_Main.Play();
            if (!isCovered)
                Fade(ref mainFade, null, AudioSource_Music_Main, 3);
        });
    }

    public void Music_StopAll()
    {
        MusicLoops?.FadeOut(3);
        Fade(ref mainFade, AudioSource_Music_Main, null, 3);
        // Taking over this slot also ends a crossfade still running between the two sources. Only
        // the secondary source is stopped at the end; the main one plays on at volume 0.
        Fade(ref secondaryFade, AudioSource_Music_Secondary, null, 3, AudioSource_Music_Secondary.Stop);
    }

    /// <summary>Music that a screen or popup lays over the main music; the silent one only fades that out.</summary>
    public void SecondaryMusic_Play(AudioType audioType, bool doLoop)
    {
        // FindRow, not Find, because the silent row has an empty key and Find would hide it.
        if (loadingSecondaryMusic || audioType == lastSecondaryMusic || FindRow(audioType) is not { } pair)
            return;
        if (pair.AudioDef.Length == 0)
        {
            mainFade?.Stop();
            Fade(ref secondaryFade, AudioSource_Music_Main, null, 2);
            MusicLoops?.MusicOneShot_PlayMusic_ByIndex(-1);
            return;
        }
        (loadingSecondaryMusic, lastSecondaryMusic) = (true, audioType);
        // Both fields are set before this call, because a clip already known calls back at once.
        LoadClip(pair.AudioDef, clip =>
        {
            // False here means that SecondaryMusic_ReturnToMain came while the clip was loading,
            // so the clip is dropped.
            if (clip is not null && loadingSecondaryMusic)
            {
                (AudioSource_Music_Secondary.Loop, AudioSource_Music_Secondary.Clip) = (doLoop, clip);
                AudioSource_Music_Secondary.Play();
                mainFade?.Stop();
                Fade(ref secondaryFade, AudioSource_Music_Main, AudioSource_Music_Secondary, 2);
                MusicLoops?.FadeOut(1);
            }
            // Cleared without a clip as well, or the first guard would turn away all later
            // requests.
            loadingSecondaryMusic = false;
        });
    }

    public void SecondaryMusic_ReturnToMain()
    {
        // Main music that is playing above 0.9 counts as uncovered, so there is nothing to bring
        // back.
        if (AudioSource_Music_Main.Volume > 0.9f && AudioSource_Music_Main.IsPlaying)
            return;
        if (loadingSecondaryMusic)
        {
            loadingSecondaryMusic = false;
            return;
        }
        lastSecondaryMusic = AudioType.None;
        // The secondary source counts as playing until this fade ends and stops it, so IsCovered
        // holds for those two seconds.
        Fade(ref secondaryFade, AudioSource_Music_Secondary, AudioSource_Music_Main, 2, AudioSource_Music_Secondary.Stop);
        MusicLoops?.PlayFirstTime(3);
    }

    public void MusicIntro_Play()
    {
        if (!Audio_MainMenuMusic.IsPlaying)
            LoadClip(Find(AudioType.Music_Main_Menu)?.AudioDef, clip => Audio_MainMenuMusic.Play(clip, configurationAudio.Music));
    }

    public void MusicIntro_Stop() => Audio_MainMenuMusic.Stop();

    /// <summary>Prepares the music of the game's own screens, which follows the player through the menus.</summary>
    public IEnumerator MusicOneShot_Setup()
    {
        MusicLoops = Object.Add(new SceneObject(nameof(Audio_Music_Loops)) { Anchor = Anchor.Fill })
            .Add(new Audio_Music_Loops(this) { Group = configurationAudio.Music });
        // The field is already set while this waits, but the first playing comes only after the
        // set-up.
        yield return MusicLoops.SetUp();
        MusicLoops.PlayFirstTime(3);
    }

    public void MusicOneShot_PlayMusic_Next()
    {
        if (!IsCovered)
            MusicLoops?.MusicOneShot_PlayMusic_Next();
    }

    public void MusicOneShot_PlayMusic_ByIndex(int newIndex)
    {
        if (!IsCovered)
            MusicLoops?.MusicOneShot_PlayMusic_ByIndex(newIndex);
    }

    private bool IsCovered => loadingSecondaryMusic || AudioSource_Music_Secondary.IsPlaying;

    public void Ambient_Play(Configuration_Audio.AmbientType ambientType)
    {
        if (ambientType == Configuration_Audio.AmbientType.None)
        {
            Ambient_Stop();
            return;
        }
        // The hall is the same one: only its players come and go.
        if (CurrentAmbientType == Configuration_Audio.AmbientType.Training_Full
            && ambientType is Configuration_Audio.AmbientType.Training_Full or Configuration_Audio.AmbientType.Training_BedOnly)
        {
            // CurrentAmbientType stays Training_Full even when only the bed is asked for. A later
            // request for Training_Full thus lands here again and switches the single sounds back
            // on, without restarting the bed.
            currentAmbient!.DoPlayOneShots = ambientType == Configuration_Audio.AmbientType.Training_Full;
            return;
        }
        if (CurrentAmbientType == ambientType)
            return;
        CurrentAmbientType = ambientType;
        if (!configurationAudio.Ambients.TryGetValue(ambientType, out var ambient) || ambient == currentAmbient)
            return;
        currentAmbient = ambient;
        ambient.SetUp(this);
    }

    public void Ambient_Stop()
    {
        // Without an ambience the loop is left alone, as it may have been started by SFXLoop_Play
        // directly.
        if (currentAmbient is not null)
            SFXLoop_Stop();
        (CurrentAmbientType, currentAmbient) = (Configuration_Audio.AmbientType.None, null);
    }

    public void Ambient_DisableOneShots() => SetOneShots(false);

    public void Ambient_EnableOneShots() => SetOneShots(true);

    private void SetOneShots(bool on)
    {
        if (currentAmbient is not null)
            currentAmbient.DoPlayOneShots = on;
    }

    public void SFXLoop_Play(AudioType audioType)
    {
        if (audioType == AudioType.None)
            SFXLoop_Stop();
        else if (Find(audioType) is { } pair)
            LoadClip(pair.AudioDef, clip =>
            {
                if (clip is null)
                    return;
                (AudioSource_SFX_Loop.Group, AudioSource_SFX_Loop.Clip) = (pair.OutputGroup ?? configurationAudio.mixer_Output_Base, clip);
                AudioSource_SFX_Loop.Play();
                // Taking over the slot matters after a recent SFXLoop_Stop: its four-second fade
                // would otherwise end by stopping the new loop.
                Fade(ref loopFade, null, AudioSource_SFX_Loop, 2);
            });
    }

    public void SFXLoop_Stop() => Fade(ref loopFade, AudioSource_SFX_Loop, null, 4, AudioSource_SFX_Loop.Stop);

    /// <summary>
    /// A fade that is replaced does not reach its OnEnd; that runs only after a full fade.
    /// </summary>
    private void Fade(ref Routine? slot, AudioSource? from, AudioSource? to, float seconds, Action? OnEnd = null)
    {
        slot?.Stop();
        slot = StartRoutine(CrossFade_Async(from, to, seconds, OnEnd));
    }

    /// <summary>
    /// One second each way: the old music leaves in the first two thirds of the time, the new one comes after the first.
    /// </summary>
    private static IEnumerator CrossFade_Async(AudioSource? from, AudioSource? to, float length, Action? OnEnd)
    {
        if (to is not null)
            to.Volume = 0;
        // The fall is scaled by the volume found here, so a source at 0.5 loses 0.5 a second and
        // is silent after one second, like one at 1. With a length of 2, the new source starts to
        // rise at 0.67 seconds and has gained 1 by about 1.67.
        float loudness = from?.Volume ?? 0;
        for (float elapsed = 0; elapsed < length; elapsed += Clock.Delta)
        {
            if (from is not null && elapsed <= length * 2 / 3)
                from.Volume -= loudness * Clock.Delta;
            if (to is not null && elapsed >= length / 3)
                to.Volume += Clock.Delta;
            yield return null;
        }
        // Frame times rarely add up to exact seconds, so the end values are set outright.
        if (from is not null)
            from.Volume = 0;
        if (to is not null)
            to.Volume = 1;
        OnEnd?.Invoke();
    }
}
