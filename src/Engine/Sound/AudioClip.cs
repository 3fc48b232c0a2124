namespace Benchside.Engine;

/// <summary>A sound in memory: one channel of samples from -1 to 1.</summary>
public sealed record AudioClip(string Name, float[] Samples)
{
    /// <summary>Samples a second, the same for every clip and the device.</summary>
    public const int Rate = 48_000;

    public double Seconds => (double)Samples.Length / Rate;
}
