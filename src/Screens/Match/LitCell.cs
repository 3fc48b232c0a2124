using System.Collections;

namespace Benchside.Screens;

/// <summary>A number that has just changed lights up for a moment.</summary>
internal static class LitCell
{
    private const float Growth = 0.3f, GrowingSeconds = 0.15f, HeldSeconds = 1;

    public static void LightUp(this Text cell, Colour colour)
    {
        cell.StopRoutines();
        if (cell.IsRunning)
            // Cut short by another page it would stay lit.
            cell.StartRoutine(Glow(cell, colour), whileHidden: true);
    }

    private static IEnumerator Glow(Text cell, Colour colour)
    {
        cell.Colour = colour;
        for (float t = 0; t < GrowingSeconds; t += Clock.RealDelta)
        {
            cell.Object.Scale = Size(t / GrowingSeconds);
            yield return null;
        }
        cell.Object.Scale = Size(1);
        yield return Wait.RealSeconds(HeldSeconds);
        for (float t = GrowingSeconds; t > 0; t -= Clock.RealDelta)
        {
            cell.Object.Scale = Size(t / GrowingSeconds);
            yield return null;
        }
        cell.Object.Scale = Size(0);
        cell.Colour = null;

        static SkiaSharp.SKPoint Size(float t) => new(1 + Growth * t, 1 + Growth * t);
    }
}
