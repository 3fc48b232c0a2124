using System.Text.Json;

namespace Benchside.Probe;

/// <summary>The numbers of a run: a list to read, or with "--json" one flat object on the last line.</summary>
internal sealed class Report
{
    private readonly Dictionary<string, double> _numbers = [];

    public double this[string name] { set => _numbers[name] = Math.Round(value, 3); }

    public void Print(Arguments arguments)
    {
        if (arguments.Has("json"))
        {
            Console.WriteLine(JsonSerializer.Serialize(_numbers));
            return;
        }
        foreach (var (name, value) in _numbers)
            Console.WriteLine($"{name,-18}{value,12:#,0.###}");
    }
}
