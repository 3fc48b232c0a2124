using System.Collections;

namespace Benchside.Screens;

/// <summary>The flight through an arena before a match: shot after shot, each from one camera to another.</summary>
public sealed class ArenaIntro : VarnoClass
{
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    private readonly IReadOnlyList<Shot> shots;
    private Routine? flight;
    private Action? onIntroEnded;

    /// <param name="hasShirts">Without numbers that hang below the roof nobody looks up there.</param>
    public ArenaIntro(int rings, bool hasShirts) => shots = [.. Shots(rings).Where(shot => hasShirts || !shot.ShowsShirts)];

    private readonly record struct Shot(Camera3D From, Camera3D To, float Seconds, bool ShowsShirts = false);

    /// <summary>It ends with its last shot, or as soon as the player has seen enough.</summary>
    /// <param name="onEnded">Runs once.</param>
    public void Play(Action onEnded)
    {
        onIntroEnded = onEnded;
        EventManager.AddListener<GameEvent_Skip_Intro_Prematch>(OnSkipIntro);
        flight = module_Update.StartRoutine(Fly());
    }

    private static Shot[] Shots(int rings)
    {
        // The higher the stands, the farther the cameras.
        float size = rings switch { 1 => 1, 2 => 1.35f, _ => 1.7f }, roof = Ring.Of(rings).Top + 5;
        return
        [
            new(new(new(-20 * size, 10 * size, 14 * size), new(0, 1, 0), 52), new(new(-4 * size, 12 * size, 20 * size), new(0, 0.5f, -2), 52), 2.8f),
            new(new(new(-9, roof - 3, 3), new(-7, roof - 2.5f, -20 * size), 42), new(new(9, roof - 3, 3), new(7, roof - 2.5f, -20 * size), 42), 2.6f, true),
            new(new(new(13, 1.2f, 6.5f), new(-2, 2.6f, -6), 58), new(new(5, 2.4f, 9), new(-9, 2.6f, -4), 58), 2.6f),
            new(new(new(0, 3.4f, 10), new(0, 2, -4), 60), new(new(0, 10 * size, 22 * size), new(0, 1.4f, -2.5f), 54), 2.8f),
        ];
    }

    private IEnumerator Fly()
    {
        foreach (var shot in shots)
        {
            module_Cameras.View.Camera = shot.From;
            module_Cameras.View.MoveTo(shot.To, shot.Seconds);
            while (module_Cameras.View.IsBlending)
                yield return null;
        }
        End();
    }

    private void OnSkipIntro(GameEvent_Skip_Intro_Prematch e)
    {
        flight?.Stop();
        End();
    }

    private void End()
    {
        EventManager.RemoveListener<GameEvent_Skip_Intro_Prematch>(OnSkipIntro);
        var ended = onIntroEnded;
        onIntroEnded = null;
        ended?.Invoke();
    }
}
