using SDL;
using static SDL.SDL3;

namespace Benchside.Engine;

/// <summary>
/// Mixes all sources. With a device it keeps a little ahead of what is heard; without one time goes on just the same,
/// in silence or into a recording.
/// </summary>
public static unsafe class SoundOutput
{
    /// <summary>How much is mixed ahead of the ear: enough for a slow frame, too little to notice.</summary>
    private const double Ahead = 0.08;

    private const int Block = AudioClip.Rate / 200;

    private static readonly List<AudioSource> Sources = [];
    private static SDL_AudioStream* _device;
    private static List<float>? _recording;
    private static long _mixed;
    private static double _owed;

    static SoundOutput() => Statics.OnReset(() =>
    {
        Sources.Clear();
        (_recording, _mixed, _owed) = (null, 0, 0);
    });

    /// <summary>The audio clock: seconds that were mixed so far.</summary>
    public static double Time => (double)_mixed / AudioClip.Rate;

    /// <summary>Opens the sound device; without one the game plays on silently.</summary>
    public static bool Open()
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = AudioClip.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            _device = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, null, 0);
        if (_device is null)
            Log.Info($"No sound: {SDL_GetError()}");
        else
            SDL_ResumeAudioStreamDevice(_device);
        return _device is not null;
    }

    public static void Close()
    {
        if (_device is not null)
            SDL_DestroyAudioStream(_device);
        _device = null;
    }

    public static void Record() => _recording = [];

    /// <summary>What was mixed since <see cref="Record"/>.</summary>
    public static float[] Recorded => [.. _recording ?? []];

    internal static void Add(AudioSource source)
    {
        if (!Sources.Contains(source))
            Sources.Add(source);
    }

    /// <summary>Called once a frame.</summary>
    internal static void Frame(double seconds)
    {
        if (_device is not null)
        {
            while (SDL_GetAudioStreamQueued(_device) < Ahead * AudioClip.Rate * sizeof(float))
                Mix();
            return;
        }
        for (_owed += seconds * AudioClip.Rate; _owed >= Block; _owed -= Block)
            Mix();
    }

    private static void Mix()
    {
        Span<float> output = stackalloc float[Block];
        output.Clear();
        for (int i = Sources.Count - 1; i >= 0; i--)
        {
            if (Sources[i].IsPlaying)
                Sources[i].Mix(output, Time);
            if (!Sources[i].IsPlaying)
                Sources.RemoveAt(i);
        }
        // Many sounds at once are pressed together rather than cut off.
        const float knee = 0.7f;
        foreach (ref float sample in output)
            if (MathF.Abs(sample) is > knee and var loud)
                sample = MathF.CopySign(knee + (1 - knee) * MathF.Tanh((loud - knee) / (1 - knee)), sample);
        _mixed += Block;
        _recording?.AddRange(output);
        if (_device is not null)
            fixed (float* samples = output)
                SDL_PutAudioStreamData(_device, (nint)samples, output.Length * sizeof(float));
    }
}
