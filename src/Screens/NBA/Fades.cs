using System.Collections;

namespace Benchside.Screens;

/// <summary>Lets what is revealed come slowly.</summary>
internal static class Fades
{
    private const float Seconds = 0.2f;

    public static IEnumerator To(Component part, float opacity)
    {
        float from = part.Object.Opacity;
        for (float passed = Clock.Delta; passed < Seconds; passed += Clock.Delta)
        {
            part.Object.Opacity = from + (opacity - from) * passed / Seconds;
            yield return null;
        }
        part.Object.Opacity = opacity;
    }
}
