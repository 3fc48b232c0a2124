/*
 * Ties sound types to clip keys, playing options and mixer groups, and holds the mixers whose
 * levels Module_Audio moves. The constructor takes its groups from mixers that the property
 * initialisers have already made, then builds the rows, and last the ambiences, which name two bed
 * types from those rows. No clip is loaded here: Module_Audio looks a row up by its type and
 * passes the key to LoadClip, and Sounds has the recipes. The groups are shared, as Module_Audio
 * sets their decibels and hands the same objects to its sources.
 */
namespace Benchside.Shell;

/// <summary>One row of the audio table.</summary>
/// <param name="AudioDef">The clip's key; empty for none.</param>
public sealed record AudioPair(AudioType Key, string AudioDef)
{
    /// <summary>Null for the ordinary group of short sounds.</summary>
    public AudioGroup? OutputGroup { get; init; }

    /// <summary>
    /// Governs loudness as well as pitch. When on, PlayAudioSource draws a volume from 0.8 to 1 and
    /// a pitch near 1 or from the musical steps; when off, both are exactly 1, even if
    /// FixedMusicalPitch is set. Sounds with AmbientExtraSettings draw from ranges of their own and
    /// ignore it.
    /// </summary>
    public bool DoPitchVariation { get; init; } = true;

    /// <summary>Varies by musical steps instead of freely.</summary>
    public bool FixedMusicalPitch { get; init; }

    /// <summary>A sound of the place: now near, now far.</summary>
    public bool AmbientExtraSettings { get; init; }
}

/// <summary>Which clip stands for which sound, and the groups that they are heard through.</summary>
public sealed class Configuration_Audio : Configuration_Base
{
    /// <summary>
    /// Keys must match the recipes in Sounds letter for letter, case and accents included, once the
    /// leading "Audio/" is cut off. The "/SFX/" in Effect has a second use: Sound2D_Play looks for
    /// it to drop an effect when a sound was already played in the frame, and keys without it are
    /// not held back.
    /// </summary>
    private const string Effect = "Audio/SFX/audio_sfx_", Match = "Audio/Simulator/audio_ambient_", Song = "Audio/Songs/audio_music_",
        Place = "Audio/Ambient/audio_ambient_";

    /// <summary>The sound of a place, under everything else.</summary>
    public enum AmbientType { None, Match_BedOnly, Match_Full, Training_BedOnly, Training_Full, Conference }

    /// <summary>
    /// Has no row, because Module_Audio.Init fetches it by key, and only while LoadingScreen.Sound
    /// has no clip yet.
    /// </summary>
    public const string LoadingBed = Place + "Loading_bed.wav";

    /// <summary>
    /// Relies on the mixers being filled by their initialisers, which C# runs before this body. The
    /// groups must be taken before the rows and ambiences, which store Ambience by value: a null
    /// read too early would stay in them.
    /// </summary>
    public Configuration_Audio()
    {
        (Music, mixer_Output_Base, Ambience) = (mixer_Main["Music"], mixer_Main["SFX"], mixer_Main["Ambience"]);
        // ApplySFXVolume reaches this group by the same name, so the two spellings must stay
        // equal.
        var simulator = mixer_Simulator["Simulator"];
        // Fixed pitch and full volume, for sounds that should be the same at each hearing.
        AudioPair Plain(AudioType type, string key) => new(type, key) { DoPitchVariation = false };
        // Sends the sound through mixer_Simulator, so that Simulator_TransitionTo changes its
        // level apart from the menu sounds. Variation stays on unless the row turns it off by
        // "with", as the buzzers do.
        AudioPair InMatch(AudioType type, string key) => new(type, Match + key) { OutputGroup = simulator };
        // Types are searched from the top and the first match wins, so a second row for a type
        // would go unheard. Several types may share one clip. Music rows name no group because the
        // music sources already carry theirs. The empty key of Music_Silence counts: FindRow
        // returns that row, Find does not, and SecondaryMusic_Play reads it as an order to fade
        // the main music out.
        AudioTypes =
        [
            new(AudioType.Click_Button_Basic, Effect + "select_1.wav"),
            new(AudioType.Click_Tab_Basic, Effect + "select_2.wav"),
            new(AudioType.Click_Link, Effect + "select_3.wav"),
            new(AudioType.Click_Button_LeftMenu, Effect + "select_3.wav") { FixedMusicalPitch = true },
            new(AudioType.Click_Tab_Header_SubMenu, Effect + "select_submenus.wav"),
            Plain(AudioType.Click_Button_Continue, Effect + "accept_1_v2.wav"),
            Plain(AudioType.Click_Button_Important, Effect + "accept_2.wav"),
            Plain(AudioType.Click_Button_Negative, Effect + "accept_3.wav"),
            new(AudioType.Click_Checkbox, Effect + "tick_box_1.wav"),
            new(AudioType.Click_Slider_General, Effect + "slider_1_v2.wav"),
            new(AudioType.Click_Slider_Important, Effect + "slider_1_v2.wav"),
            Plain(AudioType.Popup_Open_General, Effect + "popup_1.wav"),
            Plain(AudioType.Popup_Open_Confirmation, Effect + "popup_1.wav"),
            Plain(AudioType.Popup_Open_Bad, Effect + "popup_3.wav"),
            Plain(AudioType.Popup_Close, Effect + "popup_2.wav"),
            new(AudioType.SFX_Raffle_Tick, Effect + "raffle_a.wav"),
            Plain(AudioType.SFX_Camera_Movement, Effect + "travelling_start.wav"),
            Plain(AudioType.SFX_Lottery_Result, Effect + "drum_hit.wav"),
            Plain(AudioType.SFX_Draft_Team_Pick, Effect + "drum_hit.wav"),
            Plain(AudioType.SFX_GameOver_Open, Effect + "drum_hit.wav"),
            new(AudioType.SFX_Money, Effect + "cash.wav"),
            new(AudioType.SFX_Page, Effect + "page.wav"),
            new(AudioType.SFX_Swipe, Effect + "page.wav"),
            new(AudioType.SFX_Time_Tick, Effect + "tick.wav"),
            Plain(AudioType.SFX_Negotiation_End, Effect + "negociación_end.mp3"),
            Plain(AudioType.SFX_Simulator_PreStats_In, Effect + "stats_in.wav"),
            Plain(AudioType.SFX_Simulator_PreStats_Out, Effect + "stats_out.wav"),
            InMatch(AudioType.Simulator_Whistle, "whistle.wav"),
            InMatch(AudioType.Simulator_Buzzer, "buzzer.wav") with { DoPitchVariation = false },
            InMatch(AudioType.Simulator_Possesion_End, "buzzer.wav") with { DoPitchVariation = false },
            InMatch(AudioType.Simulator_Throw_in, "throw_in.mp3"),
            InMatch(AudioType.Simulator_Throw_Out, "throw_out.mp3"),
            InMatch(AudioType.Simulator_Cheer_Throw_In, "cheers_throw_in.mp3"),
            InMatch(AudioType.Simulator_Cheer_Throw_In_Opponent, "cheers_throw_in_opponent.mp3"),
            InMatch(AudioType.Simulator_Cheer_Throw_Out, "cheers_throw_out.mp3"),
            InMatch(AudioType.Simulator_Cheer_Throw_Out_Opponent, "cheers_throw_out_opponent.mp3"),
            InMatch(AudioType.Simulator_Cheer_Foul, "cheers_fault.mp3"),
            Plain(AudioType.Ambient_Bed_Training, Place + "training_bed.wav") with { OutputGroup = Ambience },
            Plain(AudioType.Ambient_Bed_Match, Place + "Match_bed.wav") with { OutputGroup = Ambience },
            Plain(AudioType.Music_Main_Menu, Song + "main_menu_intro_song.mp3"),
            Plain(AudioType.Music_CreateGame, Song + "main_menu_intro_song.mp3"),
            Plain(AudioType.Music_Match_CinematicIntro, Song + "match_song_v2.mp3"),
            Plain(AudioType.Music_Match_CinematicIntro_Short, Song + "match_song_SHORT_v2.mp3"),
            Plain(AudioType.Music_Champions, Song + "champion_song.mp3"),
            Plain(AudioType.Music_myTeam_Champion, Song + "champion_song.mp3"),
            Plain(AudioType.Music_BestPlayers, Song + "champion_song.mp3"),
            Plain(AudioType.Music_AllStars, Song + "champion_song.mp3"),
            Plain(AudioType.Music_RisingStars, Song + "champion_song.mp3"),
            Plain(AudioType.Music_Lottery, Song + "match_song_v2.mp3"),
            Plain(AudioType.Music_Draft, Song + "match_song_v2.mp3"),
            Plain(AudioType.Music_Negotiation, Song + "negociación_song_Minimal.wav"),
            Plain(AudioType.Music_Arena, Song + "arena_song_v2.wav"),
            Plain(AudioType.Music_Museum, Song + "arena_song_v2.wav"),
            Plain(AudioType.Music_Silence, ""),
        ];
        // Numbers start at 1, as in Sounds: Some("ball", 5) gives the keys from ball_1.mp3 to
        // ball_5.mp3. A higher count needs more recipes there.
        string[] Some(string what, int count) => [.. Enumerable.Range(1, count).Select(i => $"{Place}{what}_{i}.mp3")];
        // One array serves both Full ambiences, so a change here is heard in the match and in
        // training.
        Audio_Ambient.Setting[] court =
        [
            new(Some("ball", 5)) { Chance = 70, TrigTime = 0.9f },
            new(Some("shoe", 5)) { Chance = 40, TrigTime = 1.3f },
            new([Place + "whistle.mp3"]) { Chance = 8, TrigTime = 7 },
        ];
        // None has no entry, since Ambient_Play turns it into a stop before it looks here. The
        // objects live as long as this configuration and carry state: Module_Audio switches
        // DoPlayOneShots on the very object stored here.
        Ambients = new()
        {
            [AmbientType.Match_BedOnly] = new(AudioType.Ambient_Bed_Match, Ambience, []),
            [AmbientType.Match_Full] = new(AudioType.Ambient_Bed_Match, Ambience, court),
            [AmbientType.Training_BedOnly] = new(AudioType.Ambient_Bed_Training, Ambience, []),
            [AmbientType.Training_Full] = new(AudioType.Ambient_Bed_Training, Ambience, court),
            [AmbientType.Conference] = new(AudioType.Ambient_Bed_Training, Ambience, []),
        };
    }

    /// <summary>
    /// FullMute_Async takes it down to 0 and the Init of the next Module_Audio back to 1, which
    /// covers music, effects and ambience together.
    /// </summary>
    public AudioMixer mixer_Main { get; } = new();

    /// <summary>The live match has a loudness of its own, which follows the game.</summary>
    public AudioMixer mixer_Simulator { get; } = new();

    /// <summary>
    /// Its level comes from the music slider alone, through ApplyMusicVolume.
    /// </summary>
    public AudioGroup Music { get; }

    /// <summary>
    /// Follows the effects slider at three quarters of its value: at full volume that is 20 *
    /// ln(0.75), about -5.8 decibels, where the effects themselves stand at 0.
    /// </summary>
    public AudioGroup Ambience { get; }

    /// <summary>Has a mixer of its own: it is heard while the scenes are silent.</summary>
    public AudioGroup mixer_group_Loading { get; } = new AudioMixer()["Loading"];

    /// <summary>Where short sounds go that name no group.</summary>
    public AudioGroup mixer_Output_Base { get; }

    public IReadOnlyList<AudioPair> AudioTypes { get; }

    /// <summary>
    /// A type missing here does not throw: Ambient_Play notes the type and leaves the present
    /// ambience running.
    /// </summary>
    public Dictionary<AmbientType, Audio_Ambient> Ambients { get; }

    /// <summary>Clips made at every scene start, so that the first click is heard at once.</summary>
    public IReadOnlyList<string> PreloadAssetsList { get; } = [Effect + "select_1.wav", Effect + "select_2.wav", Effect + "popup_1.wav"];
}
