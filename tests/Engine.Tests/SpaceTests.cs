/*
 * Checks the 3D side of the engine with software only: picking with a ray, painting into a canvas,
 * and letting go of a scene. A fresh TestGame per test supplies the stage, and Dispose closes it.
 * The painting tests put a Canvas under the stage root and a View3D below it, then read pixels
 * from the canvas's picture.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Benchside.Engine.Tests;

public sealed class SpaceTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_pointer_finds_the_nearest_thing_that_can_be_found()
    {
        var scene = new Scene3D();
        // Scaled by 2 and moved to z = 5, the box has its front face at z = 6, so the eye at z =
        // 20 is 14 away.
        var near = scene.Add(
            new Solid(Mesh.Box(new(1, 1, 1), "#ffffff")) { Target = "near", Place = Matrix4x4.CreateScale(2) * Matrix4x4.CreateTranslation(0, 0, 5) });
        var far = scene.Add(new Solid(Mesh.Box(new(4, 4, 1), "#ffffff")) { Target = "far" });
        // Without a Target this box must be passed over, although it stands in front of both
        // others.
        scene.Add(new Solid(Mesh.Box(new(9, 9, 1), "#ffffff")) { Place = Matrix4x4.CreateTranslation(0, 0, 9) });
        var camera = new Camera3D(new(0, 0, 20), Vector3.Zero);
        (Solid, float)? At(float x, float y) => scene.Pick(camera.Eye, camera.WayTo(x, y, 1));
        Assert.Equal((near, 14f), At(0.5f, 0.5f)!.Value, (a, b) => a.Item1 == b.Item1 && MathF.Abs(a.Item2 - b.Item2) < 0.01f);
        Assert.Equal(far, At(0.5f, 0.6f)!.Value.Item1);
        Assert.Null(At(0.9f, 0.5f));
        near.IsVisible = false;
        Assert.Equal(far, At(0.5f, 0.5f)!.Value.Item1);
    }

    /// <summary>Every side of a box is seen from outside only, and the nearer of two things covers the other.</summary>
    [Fact]
    public void Scenes_are_painted_without_a_graphics_card()
    {
        var canvas = game.Stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas(100, 100));
        var scene = new Scene3D { Background = Colour.Black };
        scene.Add(new Solid(Mesh.Box(new(2, 2, 2), "#00ff00")) { IsLight = true });
        scene.Add(new Solid(Mesh.Rectangle(new(0, 0, -3), new(20, 0, 0), new(0, -20, 0), "#ff0000")) { IsLight = true });
        var view = new View3D { Scene = scene, Camera = new(new(0, 0, 10), Vector3.Zero) };
        canvas.Object.Add(new SceneObject("view") { Anchor = Anchor.Fill }).Add(view);
        string Seen() => string.Join(" ", new[] { 50, 20 }.Select(x => Picture.Of(canvas.Picture()).Pixel(x, 50) is { Green: > 200 } ? "green"
            : Picture.Of(canvas.Picture()).Pixel(x, 50) is { Red: > 200 } ? "red" : "black"));
        game.Step();
        Assert.Equal("green red", Seen());
        // Seen from behind, the rectangle must vanish: it crosses the line from the new eye to the
        // box, yet green is expected in the middle.
        view.MoveTo(new(new(10, 0, -10), Vector3.Zero), 1);
        game.Step(4, 0.5);
        Assert.Equal("green black", Seen());
    }

    /// <summary>A hall takes more memory than the rest of the game, and whoever shows one may live on.</summary>
    [Fact]
    public void A_scene_is_forgotten_with_its_picture()
    {
        var canvas = game.Stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas(100, 100));
        var view = new View3D { Scene = new() };
        canvas.Object.Add(new SceneObject("view") { Anchor = Anchor.Fill }).Add(view);
        var scene = Show(canvas, view);
        view.Object.Destroy();
        GC.Collect();
        Assert.False(scene.TryGetTarget(out _));
        // Keeps the view reachable through the collection, so a dead scene proves that the view
        // let go of it.
        GC.KeepAlive(view);
    }

    /// <summary>
    /// Inlined, this could leave a strong reference to the scene in the caller's frame, and the
    /// collection would then spare it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference<Scene3D> Show(Canvas canvas, View3D view)
    {
        view.Scene = new();
        view.Scene.Add(new Solid(Mesh.Box(new(2, 2, 2), "#00ff00")));
        canvas.Picture().Dispose();
        return new(view.Scene);
    }
}
