using System.Globalization;

namespace Benchside.Probe;

/// <summary>Drives the real program without a window. Ends with 0 only when all is well.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        var commands = Command.All.ToList();
        if (commands.Find(command => command.Name == arguments.FirstOrDefault()) is { } chosen)
            return chosen.Run(new Arguments(arguments.Skip(1))) ? 0 : 1;
        Console.Error.WriteLine("usage: probe COMMAND [--json]");
        foreach (var command in commands)
            Console.Error.WriteLine($"  {command.Name} {command.Usage}");
        Console.Error.WriteLine(
            "--check names the faults of each picture: texts that were cut, letters that no font has, keys and places left over; on phones also letters below 11 pixels and buttons below 36");
        return 2;
    }
}
