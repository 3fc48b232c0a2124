namespace Benchside.Screens;

/// <summary>Toggles of one group, each for a value.</summary>
public static class ToggleChoices
{
    /// <summary>Turns on the toggle of a value, without telling anybody.</summary>
    public static void Mark<T>(this IReadOnlyDictionary<T, Toggle> toggles, T value) where T : struct
    {
        foreach (var (key, toggle) in toggles)
            toggle.SetQuietly(key.Equals(value));
    }

    public static void Hear<T>(this IReadOnlyDictionary<T, Toggle> toggles, Action<T> chosen) where T : struct
    {
        foreach (var (key, toggle) in toggles)
            toggle.Changed += isOn =>
            {
                if (isOn)
                    chosen(key);
            };
    }
}
