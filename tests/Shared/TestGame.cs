using System.Collections;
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
    public TestGame()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        Statics.Reset();
        Clock.IsStepped = true;
        Log.IsQuiet = true;
        Log.Written += (_, text) => Lines.Add(text);
        AppInfo.UserFolder = Folder;
        Stage = new Stage();
    }

    public Stage Stage { get; }

    /// <summary>What the program wrote to its log.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>The player's folder, empty at first.</summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("benchside-").FullName;

    public void Step(int frames = 1, double seconds = 1 / 60.0)
    {
        for (int i = 0; i < frames; i++)
            Stage.Frame(seconds);
    }

    /// <summary>Runs a routine to its end.</summary>
    public Routine Run(IEnumerator steps)
    {
        var routine = Stage.StartRoutine(steps);
        for (int i = 0; !routine.HasEnded; i++)
        {
            if (i == 1_000_000)
                throw new InvalidOperationException("The routine never ends");
            Step();
        }
        return routine.Failure is { } failure ? throw new InvalidOperationException("The routine failed", failure) : routine;
    }

    public void Dispose()
    {
        // What still writes into the folder ends first.
        Statics.Reset();
        Directory.Delete(Folder, true);
    }
}
