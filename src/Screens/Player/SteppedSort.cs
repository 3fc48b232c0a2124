using System.Collections;

namespace Benchside.Screens;

/// <summary>Puts a long list in order over several frames, so that none of them waits for it. Equals keep their places.</summary>
internal static class SteppedSort
{
    private const int ComparisonsPerFrame = 8000;

    /// <summary>The first round finds out the values that the others compare again.</summary>
    private const int CostOfFirst = 8;

    /// <summary>A short list is ready within the first step.</summary>
    /// <param name="done">Gets the new order.</param>
    public static IEnumerator Sort<T>(IReadOnlyList<T> items, Comparison<T> compare, Action<List<T>> done)
    {
        T[] from = [.. items], to = new T[from.Length];
        int left = ComparisonsPerFrame;
        for (int width = 1; width < from.Length; width *= 2)
        {
            for (int start = 0; start < from.Length; start += 2 * width)
            {
                int middle = Math.Min(start + width, from.Length), end = Math.Min(middle + width, from.Length);
                for (int i = start, a = start, b = middle; i < end; i++)
                {
                    to[i] = b == end || (a < middle && compare(from[a], from[b]) <= 0) ? from[a++] : from[b++];
                    left -= width == 1 ? CostOfFirst : 1;
                    if (left > 0)
                        continue;
                    left = ComparisonsPerFrame;
                    yield return null;
                }
            }
            (from, to) = (to, from);
        }
        done([.. from]);
    }
}
