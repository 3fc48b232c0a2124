namespace Benchside.Engine;

/// <summary>Plays one clip at a time. Times for the start and the end are those of <see cref="SoundOutput.Time"/>.</summary>
public sealed class AudioSource : Component
{
    private double _start, _end = double.PositiveInfinity;
    private double _position;
    private float _heard;

    public AudioClip? Clip { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    public AudioGroup? Group { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>The next sample of the clip to be heard.</summary>
    public int SamplePosition => (int)_position;

    public void Play() => PlayAt(0);

    /// <summary>From the beginning, at that time; a time that has passed means at once.</summary>
    public void PlayAt(double time)
    {
        (_start, _end, _position, _heard) = (time, double.PositiveInfinity, 0, Gain);
        if (Clip is null || !Object.ActiveInTree)
            return;
        IsPlaying = true;
        SoundOutput.Add(this);
    }

    public void StopAt(double time) => _end = time;

    public void Stop() => IsPlaying = false;

    protected override void OnDisabled() => Stop();

    protected override void OnDestroyed() => Clip = null;

    private float Gain => Volume * (Group?.Level ?? 1);

    /// <summary>Adds its part of what is heard from that time on.</summary>
    internal void Mix(Span<float> output, double time)
    {
        if (Clip is not { Length: > 0 } samples)
        {
            Stop();
            return;
        }
        // Loudness glides within a block, so that fades don't crackle.
        float gain = _heard, step = (Gain - gain) / output.Length;
        int first = Math.Max(0, (int)Math.Round((_start - time) * AudioClip.Rate));
        double last = Math.Min(output.Length, Math.Round((_end - time) * AudioClip.Rate));
        for (int i = first; i < last; i++)
        {
            if (_position >= samples.Length)
            {
                if (!Loop)
                {
                    Stop();
                    return;
                }
                _position -= samples.Length;
            }
            int at = (int)_position;
            float next = samples[at + 1 < samples.Length ? at + 1 : Loop ? 0 : at];
            output[i] += (samples[at] + (next - samples[at]) * (float)(_position - at)) * (gain + step * i);
            _position += Pitch;
        }
        _heard = Gain;
        if (last < output.Length)
            Stop();
    }
}
