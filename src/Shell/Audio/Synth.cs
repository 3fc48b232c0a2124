namespace Benchside.Shell;

/// <summary>A sound in the making: layers are added to it at their time, in seconds.</summary>
internal sealed class Synth
{
    private readonly float[] _samples;
    private readonly RandomSource _random;

    /// <param name="name">Also the seed of its noise, so that a sound is the same every time.</param>
    public Synth(string name, double seconds)
    {
        _samples = new float[(int)(seconds * AudioClip.Rate)];
        _random = new RandomSource((ulong)name.Length * 7919 + name[^5]);
    }

    /// <summary>A tone that dies away, with some of its upper octave; it may glide to another pitch.</summary>
    public Synth Tone(double at, float hertz, double seconds, float loudness = 0.4f, float brightness = 0.2f, float glideTo = 0, double attack = 0.004)
    {
        double phase = 0;
        return Layer(at, seconds, (time, part) =>
        {
            phase += (glideTo > 0 ? hertz + (glideTo - hertz) * part : hertz) / AudioClip.Rate * Math.Tau;
            double wave = Math.Sin(phase) + brightness * Math.Sin(2 * phase) + brightness * 0.5 * Math.Sin(3 * phase);
            return loudness * wave * Math.Min(1, time / attack) * Math.Exp(-5 * part);
        });
    }

    /// <summary>A tone that is held, as a string or a horn does.</summary>
    public Synth Hold(double at, float hertz, double seconds, float loudness, float brightness = 0.3f) =>
        Layer(at, seconds, (time, part) =>
        {
            double phase = time * hertz * Math.Tau, slow = Math.Sin(time * 5 * Math.Tau) * 0.003;
            double wave = Math.Sin(phase * (1 + slow / 50)) + brightness * Math.Sin(2 * phase + 1) + brightness * 0.6 * Math.Sin(3 * phase);
            return loudness * wave * Math.Min(1, Math.Min(time / 0.05, (1 - part) * seconds / 0.12));
        });

    /// <summary>Noise below a pitch, and above another one; it swells and dies away.</summary>
    public Synth Noise(double at, double seconds, float loudness, float below = 8000, float above = 0, double attack = 0.002, double decay = 5)
    {
        double low = 0, lower = 0;
        // The narrower the band, the less is left of the noise.
        double gain = loudness * Math.Sqrt(AudioClip.Rate / (3.0 * below));
        double a = 1 - Math.Exp(-Math.Tau * below / AudioClip.Rate), b = 1 - Math.Exp(-Math.Tau * above / AudioClip.Rate);
        return Layer(at, seconds, (time, part) =>
        {
            low += a * (_random.NextDouble() * 2 - 1 - low);
            lower += b * (low - lower);
            return gain * (low - lower) * Math.Min(1, time / attack) * Math.Exp(-decay * part);
        });
    }

    /// <summary>A hall full of people: noise that breathes, with voices in it. It can be repeated without a seam.</summary>
    public Synth Crowd(float loudness)
    {
        double seconds = (double)_samples.Length / AudioClip.Rate;
        Noise(0, seconds, loudness, below: 900, above: 120, attack: 1e-9, decay: 0);
        for (int voice = 0; voice < seconds * 5; voice++)
            Tone(_random.NextDouble() * (seconds - 0.6), _random.Next(140, 420), 0.5, loudness * 0.05f, 0.5f, _random.Next(140, 420), 0.1);
        int seam = AudioClip.Rate / 2;
        for (int i = 0; i < seam; i++)
        {
            float part = (float)i / seam;
            int end = _samples.Length - seam + i;
            _samples[end] = _samples[end] * MathF.Sqrt(1 - part) + _samples[i] * MathF.Sqrt(part);
        }
        return this;
    }

    public AudioClip Clip(string name) => new(name, _samples);

    private Synth Layer(double at, double seconds, Func<double, double, double> wave)
    {
        int start = (int)(at * AudioClip.Rate), count = (int)(seconds * AudioClip.Rate);
        for (int i = 0; i < count; i++)
            if (start + i < _samples.Length)
                _samples[start + i] += (float)wave((double)i / AudioClip.Rate, (double)i / count);
        return this;
    }
}
