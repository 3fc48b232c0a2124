namespace Benchside.Engine;

/// <summary>The one source of time. Frames move it; tests move it by hand.</summary>
public static class Clock
{
    static Clock() => Statics.OnReset(() =>
    {
        (Time, Delta, RealTime, RealDelta, Frame, Scale, IsStepped) = (0, 0, 0, 0, 0, 1, false);
        FixedDevice = null;
    });

    /// <summary>Seconds of game time since the start; stands still while <see cref="Scale"/> is 0.</summary>
    public static double Time { get; private set; }

    /// <summary>Game time that the last frame took, in seconds.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds since the start, whatever the scale.</summary>
    public static double RealTime { get; private set; }

    public static float RealDelta { get; private set; }

    public static long Frame { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>
    /// Set by whoever steps frames by hand: worker tasks then run in place, so that every run is the same.
    /// </summary>
    public static bool IsStepped { get; set; }

    /// <summary>Stands in for the device's date and time where a run must be repeatable; null = the real one.</summary>
    public static DateTime? FixedDevice { get; set; }

    /// <summary>The device's date and time: for seeds, save names and the menu. Never for game rules.</summary>
#pragma warning disable RS0030 // the one place that may ask
    public static DateTime Device => FixedDevice ?? DateTime.Now;
#pragma warning restore RS0030

    internal static void Advance(double seconds)
    {
        RealDelta = (float)seconds;
        Delta = (float)(seconds * Scale);
        RealTime += seconds;
        Time += seconds * Scale;
        Frame++;
    }
}
