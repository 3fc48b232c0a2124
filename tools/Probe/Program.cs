namespace Benchside.Probe;

/// <summary>Drives the real program without a window. Ends with 0 only when all is well.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        Console.Error.WriteLine("usage: probe COMMAND [--json]");
        return arguments.Length == 0 ? 2 : 1;
    }
}
