namespace Benchside.Engine;

/// <summary>
/// Groups of sounds, each with its volume in decibels, below one master level that snapshots move. Minus infinity is
/// silence.
/// </summary>
public sealed class AudioMixer
{
    private readonly Dictionary<string, AudioGroup> _groups = [];
    private float _from = 1, _to = 1;
    private double _begin, _seconds;

    /// <summary>The group of that name, made when it is first asked for.</summary>
    public AudioGroup this[string name] => _groups.TryGetValue(name, out var group) ? group : _groups[name] = new AudioGroup(this);

    internal float Level => _seconds <= 0 ? _to : _from + (_to - _from) * (float)Math.Clamp((Clock.RealTime - _begin) / _seconds, 0, 1);

    /// <summary>Moves everything to another loudness, from 0 to 1, over some time.</summary>
    public void TransitionTo(float level, float seconds) => (_from, _to, _begin, _seconds) = (Level, level, Clock.RealTime, seconds);

    public static float FromDecibels(float decibels) => float.IsNegativeInfinity(decibels) ? 0 : MathF.Pow(10, decibels / 20);
}

public sealed class AudioGroup(AudioMixer mixer)
{
    public float Decibels { get; set; }

    internal float Level => AudioMixer.FromDecibels(Decibels) * mixer.Level;
}
