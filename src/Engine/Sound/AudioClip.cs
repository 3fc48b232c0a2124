namespace Benchside.Engine;

/// <summary>A sound in memory: one channel of samples from -1 to 1, kept in 16 bits each, since a song has a million of them.</summary>
public sealed class AudioClip
{
    /// <summary>Samples a second, the same for every clip and the device.</summary>
    public const int Rate = 48_000;

    /// <summary>What stands for 1. Loud moments may be twice as loud, before the mixer lowers them.</summary>
    private const float Whole = 16_384;

    private readonly short[] _samples;

    public AudioClip(string name, float[] samples) =>
        (Name, _samples) = (name, Array.ConvertAll(samples, sample => (short)Math.Clamp(MathF.Round(sample * Whole), short.MinValue, short.MaxValue)));

    public string Name { get; }

    public int Length => _samples.Length;

    public double Seconds => (double)Length / Rate;

    public float this[int sample] => _samples[sample] / Whole;
}
