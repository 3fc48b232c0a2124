/*
 * Answers clip keys by synthesising them from a table of recipes. The table starts with the single
 * sounds, and the constructor adds the numbered families: menu songs, balls and shoes. Exists
 * tells whether a key has a recipe; Load cuts the "Audio/" prefix, runs the recipe with the full
 * key as its name, and turns the resulting Synth into a clip. Whistle, Cheer and Song build the
 * sounds that several keys share or vary. The table is only read once the constructor is done, and
 * clips are not kept here: Module_Audio holds them for its scene.
 */
namespace Benchside.Shell;

/// <summary>
/// Sounds are made, not stored: a key such as "Audio/SFX/audio_sfx_tick.wav" answers a clip that is synthesised when it
/// is first asked for. What has no recipe here is silence.
/// </summary>
public sealed class Sounds : IAssetSource
{
    /// <summary>
    /// Keys lack the "Audio/" prefix and are compared exactly, so "Match_bed" and "training_bed"
    /// must keep their different capitals. Each entry is a function, so filling the table
    /// synthesises nothing.
    /// </summary>
    private readonly Dictionary<string, Func<string, Synth>> _recipes = new()
    {
        ["SFX/audio_sfx_select_1.wav"] = name => new Synth(name, 0.09).Tone(0, 520, 0.08, 0.25f, glideTo: 700),
        ["SFX/audio_sfx_select_2.wav"] = name => new Synth(name, 0.1).Tone(0, 640, 0.09, 0.22f, 0.1f),
        ["SFX/audio_sfx_select_3.wav"] = name => new Synth(name, 0.2).Tone(0, 440, 0.1, 0.25f).Tone(0.06, 660, 0.13, 0.25f),
        ["SFX/audio_sfx_select_submenus.wav"] = name => new Synth(name, 0.08).Tone(0, 780, 0.07, 0.18f, 0.1f),
        ["SFX/audio_sfx_accept_1_v2.wav"] = name => new Synth(name, 0.4).Tone(0, 523, 0.2, 0.3f).Tone(0.08, 784, 0.3, 0.3f),
        ["SFX/audio_sfx_accept_2.wav"] = name => new Synth(name, 0.5).Tone(0, 392, 0.2, 0.3f).Tone(0.07, 523, 0.2, 0.3f).Tone(0.14, 784, 0.35, 0.3f),
        ["SFX/audio_sfx_accept_3.wav"] = name => new Synth(name, 0.35).Tone(0, 330, 0.2, 0.3f, 0.4f, 220),
        ["SFX/audio_sfx_popup_1.wav"] = name => new Synth(name, 0.3).Noise(0, 0.25, 0.15f, 3000, 400, 0.1).Tone(0.04, 392, 0.22, 0.2f, glideTo: 523),
        ["SFX/audio_sfx_popup_2.wav"] = name => new Synth(name, 0.3).Noise(0, 0.2, 0.12f, 2500, 400, 0.02).Tone(0, 523, 0.2, 0.18f, glideTo: 349),
        ["SFX/audio_sfx_popup_3.wav"] = name => new Synth(name, 0.5).Tone(0, 233, 0.4, 0.3f, 0.5f).Tone(0.12, 220, 0.35, 0.3f, 0.5f),
        ["SFX/audio_sfx_cash.wav"] = name => new Synth(name, 0.5).Tone(0, 2093, 0.3, 0.2f).Tone(0.06, 2637, 0.4, 0.2f).Noise(0, 0.06, 0.2f, 9000, 3000),
        ["SFX/audio_sfx_page.wav"] = name => new Synth(name, 0.25).Noise(0, 0.22, 0.25f, 6000, 1200, 0.08),
        ["SFX/audio_sfx_tick.wav"] = name => new Synth(name, 0.05).Tone(0, 1500, 0.03, 0.2f),
        ["SFX/audio_sfx_tick_box_1.wav"] = name => new Synth(name, 0.08).Tone(0, 880, 0.06, 0.2f),
        ["SFX/audio_sfx_slider_1_v2.wav"] = name => new Synth(name, 0.05).Tone(0, 990, 0.04, 0.15f),
        ["SFX/audio_sfx_drum_hit.wav"] = name => new Synth(name, 0.9).Tone(0, 110, 0.8, 0.7f, 0.3f, 45).Noise(0, 0.15, 0.3f, 1500),
        ["SFX/audio_sfx_raffle_a.wav"] = name => new Synth(name, 0.1).Tone(0, 700, 0.06, 0.2f, 0.4f),
        ["SFX/audio_sfx_negociación_end.mp3"] = name => new Synth(name, 1).Tone(0, 392, 0.9, 0.3f).Tone(0, 494, 0.9, 0.25f).Tone(0, 587, 0.9, 0.25f),
        ["SFX/audio_sfx_travelling_start.wav"] = name => new Synth(name, 0.8).Noise(0, 0.75, 0.3f, 1800, 200, 0.35, 3),
        ["SFX/audio_sfx_stats_in.wav"] = name => new Synth(name, 0.6).Noise(0, 0.4, 0.2f, 3200, 500, 0.25).Tone(0.22, 98, 0.35, 0.4f, 0.3f, 60),
        ["SFX/audio_sfx_stats_out.wav"] = name => new Synth(name, 0.5).Noise(0, 0.4, 0.2f, 3200, 500, 0.05),
        ["Simulator/audio_ambient_whistle.wav"] = Whistle,
        ["Simulator/audio_ambient_buzzer.wav"] = name => new Synth(name, 1.1).Hold(0, 174, 1, 0.35f, 0.9f).Hold(0, 233, 1, 0.25f, 0.9f),
        ["Simulator/audio_ambient_throw_in.mp3"] = name => new Synth(name, 0.6).Noise(0.02, 0.35, 0.5f, 5000, 1500, 0.03).Tone(0.2, 95, 0.25, 0.4f),
        ["Simulator/audio_ambient_throw_out.mp3"] = name => new Synth(name, 0.7).Tone(0, 290, 0.2, 0.35f, 0.8f)
            .Tone(0.24, 270, 0.25, 0.25f, 0.8f).Tone(0.45, 90, 0.2, 0.3f),
        ["Simulator/audio_ambient_cheers_throw_in.mp3"] = name => Cheer(name, 2.6, 0.9f),
        ["Simulator/audio_ambient_cheers_throw_in_opponent.mp3"] = name => Cheer(name, 1.6, 0.35f),
        ["Simulator/audio_ambient_cheers_throw_out.mp3"] = name => Cheer(name, 1.5, 0.4f),
        ["Simulator/audio_ambient_cheers_throw_out_opponent.mp3"] = name => Cheer(name, 1.8, 0.5f),
        ["Simulator/audio_ambient_cheers_fault.mp3"] = name => Cheer(name, 1.8, 0.45f),
        ["Ambient/audio_ambient_Match_bed.wav"] = name => new Synth(name, 9).Crowd(0.5f),
        ["Ambient/audio_ambient_training_bed.wav"] = name => new Synth(name, 7).Crowd(0.12f),
        ["Ambient/audio_ambient_Loading_bed.wav"] = name => new Synth(name, 6).Crowd(0.2f),
        ["Songs/audio_music_main_menu_intro_song.mp3"] = name => Song(name, 0, 4, 12),
        ["Songs/audio_music_match_song_SHORT_v2.mp3"] = name => Song(name, 1, 4, 2),
        ["Songs/audio_music_match_song_v2.mp3"] = name => Song(name, 1, 4, 6),
        ["Songs/audio_music_champion_song.mp3"] = name => Song(name, 3, 4, 8),
        ["Songs/audio_music_negociación_song_Minimal.wav"] = name => Song(name, 2, 1, 8),
        ["Songs/audio_music_arena_song_v2.wav"] = name => Song(name, 1, 2, 8),
    };

    public Sounds()
    {
        // Four parts in three sets make twelve songs. The part number is also the energy, so part
        // 1 has chords alone and part 4 has everything.
        for (int part = 1; part <= 4; part++)
            foreach (var (set, key) in new[] { ("a", 0), ("b", 2), ("Devotion", 1) })
            {
                // The copy is needed because a "for" loop has one variable for all its rounds and
                // the recipe runs much later. Capturing part itself would give each song the value
                // 5 that ended the loop, and so full energy. The foreach variables are new in each
                // round and can be captured as they are.
                int energy = part;
                // Eight bars of 3 seconds last 24 seconds; the Devotion set, with bars of 10/3,
                // lasts about 26.7.
                _recipes[$"Songs/audio_music_menu_home_{set}_{part}.wav"] = name => Song(name, key, energy, 8, set == "Devotion" ? 10 / 3.0 : 3);
            }
        // The range must cover the numbers that Configuration_Audio asks for, which are 1 to 5 for
        // both families.
        foreach (int i in Enumerable.Range(1, 5))
        {
            // The number shifts the pitch a little, from 86 for the first ball to 110 for the
            // fifth, so that repeated bounces differ.
            _recipes[$"Ambient/audio_ambient_ball_{i}.mp3"] = name => new Synth(name, 0.4).Tone(0, 80 + 6 * i, 0.25, 0.5f, 0.2f, 55).Noise(0, 0.03, 0.2f, 2500);
            // Starts at 2030 for the first shoe and 2550 for the fifth, while the second pitch
            // falls from 2400 to 2000.
            _recipes[$"Ambient/audio_ambient_shoe_{i}.mp3"] = name => new Synth(name, 0.25).Tone(0, 1900 + 130 * i, 0.14, 0.12f, 0.6f, 2500 - 100 * i, 0.03);
        }
        _recipes["Ambient/audio_ambient_whistle.mp3"] = Whistle;
    }

    /// <summary>
    /// The prefix is tested first, which also keeps the cut from failing on a key shorter than
    /// "Audio/".
    /// </summary>
    public bool Exists(string key) => key.StartsWith("Audio/", StringComparison.Ordinal) && _recipes.ContainsKey(key["Audio/".Length..]);

    /// <summary>
    /// Expects a key that Exists accepts; an unknown one throws. "Audio/SFX/audio_sfx_tick.wav" is
    /// looked up as "SFX/audio_sfx_tick.wav". Each call synthesises the clip anew.
    /// </summary>
    public object Load(string key) => _recipes[key["Audio/".Length..]](key).Clip(key);

    /// <summary>
    /// Serves both the referee's sound in the match and the distant one of the ambience.
    /// </summary>
    private static Synth Whistle(string name)
    {
        var whistle = new Synth(name, 0.7).Noise(0, 0.6, 0.08f, 6000, 2500, 0.02, 1);
        // The trill comes from sixteen short notes that alternate between two pitches. Each lasts
        // 0.05 seconds but the next begins after 0.036, so they overlap without gaps. The last
        // starts at 0.54 and ends at 0.59, within the 0.7 seconds of the clip.
        for (int i = 0; i < 16; i++)
            whistle.Hold(i * 0.036, i % 2 == 0 ? 2350 : 2210, 0.05, 0.16f, 0.1f);
        return whistle;
    }

    /// <summary>
    /// Two layers of noise, the brighter one at 40 per cent of the loudness: 0.9 gives 0.36. It
    /// enters 0.1 seconds late and is shorter by as much, so both end together; the length must
    /// therefore be above 0.1.
    /// </summary>
    private static Synth Cheer(string name, double seconds, float loudness) =>
        new Synth(name, seconds).Noise(0, seconds, loudness, 1600, 250, 0.3, 3).Noise(0.1, seconds - 0.1, loudness * 0.4f, 4500, 1500, 0.4, 4);

    /// <summary>Music in bars of one length, so that its parts can follow one another at any bar.</summary>
    /// <param name="key">Half tones above A.</param>
    /// <param name="energy">From 1, chords alone, to 4, with bass, melody and drums.</param>
    private static Synth Song(string name, int key, int energy, int bars, double bar = 3)
    {
        // Half tones from the song's key, one chord to a bar. The round repeats every four bars,
        // so songs of 8 or 12 bars end on a complete one.
        int[][] chords = [[0, 3, 7], [-4, 0, 3], [3, 7, 10], [-2, 2, 5]];
        int[] melody = [12, 15, 19, 17, 15, 12, 10, 15];
        // With key 0, half tone 0 is 220 Hz and 12 is 440; with key 3, half tone 0 is about 262.
        float Pitch(int halfTones) => 220 * MathF.Pow(2, (key + halfTones) / 12f);
        var song = new Synth(name, bar * bars);
        for (int i = 0; i < bars; i++)
        {
            double at = i * bar;
            int[] chord = chords[i % chords.Length];
            foreach (int tone in chord)
                song.Hold(at, Pitch(tone), bar, 0.045f, 0.25f);
            // Sixteen steps to a bar, 0.1875 seconds each in a bar of 3. The parts below are added
            // as energy grows, each with its own pattern of steps.
            for (int step = 0; step < 16; step++)
            {
                double time = at + step * bar / 16;
                // The pattern "is 0 or 3" tests the remainder against both values, so the bass
                // falls on steps 0, 3, 4, 7, 8, 11, 12 and 15. It plays the chord's first tone two
                // octaves down: 55 Hz for the first chord in key 0.
                if (energy >= 2 && step % 4 is 0 or 3)
                    song.Tone(time, Pitch(chord[0] - 24), bar / 8, 0.16f, 0.4f);
                // Eight notes a bar, one on each even step. Adding the bar number starts each bar
                // one note further on: bar 0 opens with 12, bar 1 with 15. The tune is thus back
                // at its start after eight bars.
                if (energy >= 3 && step % 2 == 0)
                    song.Tone(time, Pitch(melody[(step / 2 + i) % melody.Length]), bar / 6, 0.06f, 0.15f);
                // A low beat on steps 0, 4, 8 and 12.
                if (energy >= 4 && step % 4 == 0)
                    song.Tone(time, 120, 0.18, 0.28f, 0.1f, 45);
                // Only steps 4 and 12, the second and fourth beats.
                if (energy >= 4 && step % 8 == 4)
                    song.Noise(time, 0.14, 0.14f, 7000, 900);
                // Comes in at energy 3, before the other drums. Odd steps are the louder ones.
                if (energy >= 3)
                    song.Noise(time, 0.03, step % 2 == 0 ? 0.02f : 0.035f, 12000, 6000);
            }
        }
        return song;
    }
}
