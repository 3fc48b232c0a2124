using System.Globalization;
using Benchside.Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Benchside.Tests;

/// <summary>
/// A fresh program: every static forgotten, time stepped by hand, the log heard, and a user folder of its own that
/// goes with the test.
/// </summary>
public sealed class TestGame : IDisposable
{
    private string? _folder;

    public TestGame()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        Statics.Reset();
        Clock.IsStepped = true;
        Log.IsQuiet = true;
        Log.Written += (_, text) => Lines.Add(text);
        Stage = new Stage();
    }

    public Stage Stage { get; }

    /// <summary>What the program wrote to its log.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>An empty folder for saves and settings.</summary>
    public string Folder => _folder ??= Directory.CreateTempSubdirectory("benchside-").FullName;

    public void Step(int frames = 1, double seconds = 1 / 60.0)
    {
        for (int i = 0; i < frames; i++)
            Stage.Frame(seconds);
    }

    public void Dispose()
    {
        if (_folder is not null)
            Directory.Delete(_folder, true);
    }
}
