using System.Diagnostics;
using System.Text.Json;

namespace Benchside.Probe;

/// <summary>Times what the player waits for. Each <see cref="Measurement"/> adds its values.</summary>
internal sealed class BenchCommand : Command
{
    public override string Usage => "[--save FILE] [--json]";

    public override bool Run(Arguments arguments)
    {
        var values = new Dictionary<string, double>();
        foreach (var type in typeof(Measurement).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Measurement))).OrderBy(type => type.Name))
        {
            var measurement = (Measurement)Activator.CreateInstance(type)!;
            measurement.SaveFile = arguments.Has("save") ? arguments.Get("save") : null;
            measurement.Run(values);
        }
        foreach (var (name, value) in values)
            Console.WriteLine($"{name,-16} {value:0.00}");
        if (arguments.Has("json"))
            Console.WriteLine(JsonSerializer.Serialize(values.ToDictionary(value => value.Key, value => Math.Round(value.Value, 3))));
        return true;
    }
}

/// <summary>A part of <c>probe bench</c>, found by its class.</summary>
internal abstract class Measurement
{
    /// <summary>A game with a long history, to save and load; null for a new one.</summary>
    public string? SaveFile { get; set; }

    /// <summary>Adds its values under their names.</summary>
    public abstract void Run(Dictionary<string, double> values);

    /// <summary>Milliseconds for one call: the middle of many, after some to warm up, so that other programs disturb it little.</summary>
    protected static double Middle(int times, Action<int> action)
    {
        for (int i = 0; i < times; i++)
            action(i);
        var took = new double[times];
        for (int i = 0; i < times; i++)
        {
            long start = Stopwatch.GetTimestamp();
            action(i);
            took[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(took);
        return took[times / 2];
    }
}
