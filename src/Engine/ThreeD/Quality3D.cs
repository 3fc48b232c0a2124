namespace Benchside.Engine;

/// <summary>How much of 3D scenes is drawn, by the level that the player has chosen.</summary>
/// <param name="Samples">Of each point, by a graphics card.</param>
/// <param name="IsHalvedMoving">What moves is painted half as large, without a graphics card.</param>
/// <param name="IsSmooth">What stands still has smooth edges, without a graphics card.</param>
internal sealed record Quality3D(int Samples, bool IsHalvedMoving, bool IsSmooth)
{
    private static readonly Quality3D[] Levels = [new(1, true, false), new(2, true, true), new(4, false, true), new(8, false, true)];

    public static Quality3D Now => Levels[Math.Clamp(Display.QualityLevel, 0, Levels.Length - 1)];
}
