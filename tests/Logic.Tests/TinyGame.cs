using System.Collections;

namespace Benchside.Logic.Tests;

/// <summary>All managers of the game over a world of a few rows, and what they say.</summary>
public sealed class TinyGame : IDisposable
{
    public TinyGame(string today = "2025-10-01", PLATFORM_MODE mode = PLATFORM_MODE.PC)
    {
        World = new(today);
        World.Stage.Root.Add(new EventManager());
        DependencyManager.RegisterDependency(new Configuration_General(mode) { UI = new() });
        DependencyManager.RegisterDependency(Manager_Data.GetInstance());
        DependencyManager.RegisterDependency(World.Stage.Root.Add(new Module_Update()));
        foreach (var manager in GameServices.Managers)
        {
            DependencyManager.RegisterDependency(manager);
            manager.OnRegisterDependency();
        }
        foreach (var manager in GameServices.Managers)
            manager.InitDependency();
        Get<Manager_Happens>().RegisterAllEvents(Happenings.Add);
    }

    public TinyWorld World { get; }

    /// <summary>What happened in the game's world, in order.</summary>
    public List<Happen> Happenings { get; } = [];

    public static T Get<T>() where T : class, IDependency => DependencyManager.Get<T>()!;

    /// <summary>Runs a routine to its end.</summary>
    public void Run(IEnumerator steps)
    {
        var routine = World.Stage.StartRoutine(steps);
        for (int frame = 0; !routine.HasEnded && frame < 100_000; frame++)
            World.Stage.Frame(1 / 60.0);
        Assert.True(routine.HasEnded);
        if (routine.Failure is { } failure)
            throw new InvalidOperationException("The routine failed", failure);
    }

    public void Dispose() => World.Dispose();
}
