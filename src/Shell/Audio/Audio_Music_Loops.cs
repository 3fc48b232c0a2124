using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// The music of the game's screens: a song in four parts. The menus ask for parts; a new one begins at the next bar of
/// the one that plays, is held for a while and fades.
/// </summary>
public sealed class Audio_Music_Loops(Module_Audio module_Audio) : VarnoBehaviour
{
    private const float HoldSeconds = 12;

    private static int current_one_shot_clip_index = -1;

    private readonly AudioSource[] parts = new AudioSource[4];
    private AudioSource? source_playing;
    private Routine? fade;
    private int currentOneShotIndex = -1;
    private bool is_switching_loops;
    private double barSeconds;

    static Audio_Music_Loops() => Statics.OnReset(() => current_one_shot_clip_index = -1);

    public required AudioGroup Group { get; init; }

    /// <summary>Chooses a song: another one each time, and a special one before a night of the first continental cup.</summary>
    public IEnumerator SetUp()
    {
        current_one_shot_clip_index = current_one_shot_clip_index < 0 ? Randoms.For(nameof(Audio_Music_Loops)).Next(2) : (current_one_shot_clip_index + 1) % 2;
        bool isGreatNight = DAO_TEAM.GetMyTeam() is { } team && DAO_Match.GetNextMatchWithOffset(team.id, 0) is { } match
            && DAO_COMPETITION.GetCompetition(match.id_competition) is { } competition && DAO_COMPETITION.IsEuroLeague(competition);
        string song = isGreatNight ? "Devotion" : current_one_shot_clip_index == 0 ? "a" : "b";
        // Beats a minute, and the beats after which a part may be left.
        barSeconds = isGreatNight ? 60.0 / 144 * 8 : 60.0 / 140 * 7;
        int missing = parts.Length;
        for (int i = 0; i < parts.Length; i++)
        {
            var part = parts[i] = Object.Add(new SceneObject($"Part {i + 1}") { Anchor = Anchor.Fill }).Add(new AudioSource { Loop = true, Group = Group });
            // The scene waits for them, so they are made side by side.
            module_Audio.LoadClip($"Audio/Songs/audio_music_menu_home_{song}_{i + 1}.wav", clip =>
            {
                part.Clip = clip;
                missing--;
            });
        }
        if (missing > 0)
            yield return Wait.Until(() => missing == 0);
    }

    /// <summary>Begins with the first part, unless one plays.</summary>
    public void PlayFirstTime(float fade_duration)
    {
        if (currentOneShotIndex >= 0)
            return;
        fade?.Stop();
        (currentOneShotIndex, source_playing) = (0, parts[0]);
        parts[0].Volume = 0;
        parts[0].Play();
        fade = StartRoutine(FadeIn(fade_duration));
    }

    public void MusicOneShot_PlayMusic_Next() => MusicOneShot_PlayMusic_ByIndex((currentOneShotIndex + 1) % parts.Length);

    /// <param name="newIndex">A part from 0, or -1 for silence.</param>
    public void MusicOneShot_PlayMusic_ByIndex(int newIndex)
    {
        if (newIndex < 0)
        {
            FadeOut(2);
            return;
        }
        if (newIndex == currentOneShotIndex)
        {
            // Asked for again, it is held anew.
            source_playing!.Volume = 1;
            FadeOut(-1);
            return;
        }
        if (is_switching_loops)
            return;
        double phase = source_playing is { IsPlaying: true } playing ? (double)playing.SamplePosition / AudioClip.Rate % barSeconds : 0;
        bool waitsForBar = source_playing is { IsPlaying: true, Volume: > 0.2f };
        double start = waitsForBar ? SoundOutput.Time + barSeconds - phase : 0;
        source_playing?.StopAt(start);
        (source_playing, currentOneShotIndex) = (parts[newIndex], newIndex);
        source_playing.Volume = 1;
        source_playing.PlayAt(start);
        FadeOut(-1);
        StartRoutine(Switch(barSeconds - phase + 0.2));
    }

    /// <param name="forced_duration">Seconds; negative for the usual hold and a slow fade.</param>
    public void FadeOut(float forced_duration)
    {
        fade?.Stop();
        fade = StartRoutine(FadeOutAsync(forced_duration));
    }

    private IEnumerator Switch(double seconds)
    {
        is_switching_loops = true;
        yield return Wait.Seconds(seconds);
        is_switching_loops = false;
    }

    private IEnumerator FadeIn(float seconds)
    {
        for (; source_playing!.Volume < 1; source_playing.Volume += Clock.Delta / seconds)
            yield return null;
        yield return FadeOutAsync(-1);
    }

    private IEnumerator FadeOutAsync(float seconds)
    {
        if (source_playing is not { } fading)
            yield break;
        if (seconds < 0)
        {
            yield return Wait.RealSeconds(HoldSeconds);
            seconds = HoldSeconds;
        }
        for (; fading.Volume > 0; fading.Volume -= Clock.Delta / seconds)
            yield return null;
        fading.Stop();
        (source_playing, currentOneShotIndex, is_switching_loops) = (null, -1, false);
    }
}

/// <summary>The music of the splash and the main menu: it goes on across scenes until it is stopped.</summary>
public static class Audio_MainMenuMusic
{
    private static AudioSource? _instance;

    static Audio_MainMenuMusic() => Statics.OnReset(() => _instance = null);

    public static bool IsPlaying => _instance.Exists();

    public static void Play(AudioClip? clip, AudioGroup group)
    {
        if (clip is null || IsPlaying)
            return;
        _instance = new AudioSource { Clip = clip, Loop = true, Group = group };
        var player = new SceneObject(nameof(Audio_MainMenuMusic)) { Anchor = Anchor.Fill };
        player.Add(_instance);
        Scenes.Keep(player);
        _instance.Play();
    }

    public static void Stop()
    {
        if (_instance.Exists())
            _instance.Object.Destroy();
        _instance = null;
    }
}
