using System.Reflection;

namespace Benchside.Probe;

/// <summary>
/// One thing that Probe does. A class below this one is a command, by its name without the ending: <c>ShotCommand</c>
/// is <c>probe shot</c>.
/// </summary>
internal abstract class Command
{
    public string Name => GetType().Name.Replace(nameof(Command), "", StringComparison.Ordinal).ToLowerInvariant();

    /// <summary>Its arguments, for the help.</summary>
    public abstract string Usage { get; }

    /// <returns>True when all is well.</returns>
    public abstract bool Run(Arguments arguments);

    public static IEnumerable<Command> All => Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Command)) && !type.IsAbstract)
        .Select(type => (Command)Activator.CreateInstance(type)!)
        .OrderBy(command => command.Name);
}

/// <summary>Words, and values behind "--name".</summary>
internal sealed class Arguments
{
    private readonly Dictionary<string, string> _values = [];

    public Arguments(IEnumerable<string> arguments)
    {
        string? name = null;
        foreach (string argument in arguments)
        {
            if (argument.StartsWith("--", StringComparison.Ordinal))
                _values[name = argument[2..]] = "";
            else if (name is null)
                Words.Add(argument);
            else
                (_values[name], name) = (argument, null);
        }
    }

    public List<string> Words { get; } = [];

    public bool Has(string name) => _values.ContainsKey(name);

    public string Get(string name, string otherwise = "") => _values.GetValueOrDefault(name, otherwise);

    public int Number(string name, int otherwise) => Has(name) ? int.Parse(Get(name)) : otherwise;

    /// <summary>Width and height, written 1920x1080.</summary>
    public (int Width, int Height) Size(string name, int width, int height) =>
        Get(name).Split('x') is [var w, var h] ? (int.Parse(w), int.Parse(h)) : (width, height);
}
