/*
 * Checks how Module_Cameras moves between cameras: by arrow, by timed flight, and between sets
 * that replace each other. The constructor puts the module into the stage of a fresh TestGame; a
 * test hands it cameras made by At, asks for a move and steps the clock itself. Flight then
 * measures the move by stepping until the view no longer blends.
 */
using System.Numerics;

namespace Benchside.Shell.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly Module_Cameras module;

    public CameraTests() => module = game.Stage.Root.Add(new SceneObject("Cameras")).Add(new Module_Cameras());

    public void Dispose() => game.Dispose();

    private static VirtualCamera At(float x) => new(new(new(x, 0, 0), new(x, 0, -1)));

    /// <summary>Seconds until the picture stands still.</summary>
    private double Flight()
    {
        // The loop steps before it asks, so a move that is not blending after the first 0.01 s
        // counts as 0.
        double begun = Clock.RealTime;
        do
            game.Step(1, 0.01);
        while (module.View.IsBlending);
        return Math.Round(Clock.RealTime - begun, 1);
    }

    [Fact]
    public void Cameras_that_come_back_can_be_walked_through_again()
    {
        VirtualCamera[] hall = [At(0), At(1)];
        module.SetCamerasInScene(hall, 0, false);
        module.SetCamerasInScene([At(5)], 0, false);
        module.SetCamerasInScene(hall, 0, false);
        module.MoveToNextCamera(1);
        game.Step(20, 0.1);
        Assert.Equal(1, module.ActiveCameraIndex);
    }

    [Fact]
    public void The_longer_the_way_the_longer_the_flight()
    {
        VirtualCamera[] hall = [At(0), At(12)], near = [At(24)];
        module.SetCamerasInScene(hall, 0, false);
        Assert.False(module.View.IsBlending);
        bool hasArrived = false;
        module.TravelToCamera(1, () => hasArrived = true);
        // These 0.12 s pass before Flight begins to count, so they are not part of the 2.5 s.
        game.Step(12, 0.01);
        Assert.Equal(2.5, Flight(), 0.11);
        game.Step(12, 0.01);
        Assert.True(hasArrived);
        // To a close-up and back it goes more slowly.
        module.SetCamerasInScene(near, 0, true);
        Assert.Equal(4, Flight(), 0.11);
        module.BackToPreviousCameras();
        Assert.Equal(4, Flight(), 0.11);
        // The way back leads to the camera last active in the hall, index 1 at x = 12, not to the
        // index 0 it was set with.
        Assert.Equal(new Vector3(12, 0, 0), module.CameraActive.Eye);
    }

    [Fact]
    public void Nobody_waits_for_a_flight_across_a_large_hall()
    {
        module.SetCamerasInScene([At(0), At(90)], 0, false);
        module.TravelToCamera(1);
        game.Step(12, 0.01);
        Assert.Equal(2.5, Flight(), 0.11);
        module.SetCamerasInScene([At(0)], 0, true);
        Assert.Equal(4, Flight(), 0.11);
    }

    /// <summary>
    /// Camera 1 is off: from 0 forward comes 2, from 2 backward comes 0. At the ends, 3 leads on to
    /// 0 and 0 back to 3.
    /// </summary>
    [Theory, InlineData(1, 3, 0), InlineData(-1, 0, 3), InlineData(1, 0, 2), InlineData(-1, 2, 0)]
    public void Arrows_pass_over_cameras_that_are_off_and_go_round(int direction, int from, int to)
    {
        VirtualCamera[] hall = [At(0), At(1), At(2), At(3)];
        hall[1].IsActive = false;
        module.SetCamerasInScene(hall, from, false);
        module.MoveToNextCamera(direction);
        game.Step(20, 0.1);
        Assert.Equal((to, 1), (module.ActiveCameraIndex, hall[to].Priority));
    }
}
