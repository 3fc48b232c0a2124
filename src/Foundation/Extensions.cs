namespace Benchside.Foundation;

/// <summary>Small functions that many parts of the game share.</summary>
public static class Extensions
{
    public static void Shuffle<T>(this IList<T> list) => Randoms.For(nameof(Extensions)).Shuffle(list);

    /// <summary>
    /// Goes down from the parent, each time into the first child that has children, and answers the first child with
    /// the tag. It never turns back to the siblings that it left.
    /// </summary>
    public static SceneObject? GetChildTransformWithTag(SceneObject? parent, string _tag, bool reverseSearch = false)
    {
        while (parent is not null)
        {
            SceneObject? next = null;
            foreach (var child in reverseSearch ? parent.Children.Reverse() : parent.Children)
            {
                if (child.Tag == _tag)
                    return child;
                if (child.Children.Count == 0)
                    continue;
                next = child;
                break;
            }
            parent = next;
        }
        return null;
    }

    /// <summary>Carries a value from one range over to another, also beyond its ends.</summary>
    public static float Remap(this float value, float from1, float to1, float from2, float to2) =>
        (value - from1) / (to1 - from1) * (to2 - from2) + from2;

    public static float RemapClamped(this float value, float from1, float to1, float from2, float to2) =>
        Remap(Math.Min(Math.Max(value, from1), to1), from1, to1, from2, to2);

    public static bool IsSameDay(this DateTime date1, DateTime date2) => date1.Date == date2.Date;

    /// <summary>Slow, fast, slow: from 0 to 1.</summary>
    public static float CubicEasing(float x) => x < 0.5f ? 4 * x * x * x : 1 - MathF.Pow(2 - 2 * x, 3) / 2;
}
