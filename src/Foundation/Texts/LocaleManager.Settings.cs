namespace Benchside.Foundation;

/// <summary>Stands in for the stored settings until they are there: remembers for the run.</summary>
public static partial class LocaleManager
{

    private static class StoredSettingsCustom
    {
        private static readonly Dictionary<string, object> Values = [];

        public static string GetString(string key, string other) => Values.GetValueOrDefault(key) as string ?? other;

        public static int GetInt(string key, int other) => Values.GetValueOrDefault(key) as int? ?? other;

        public static void SetString(string key, string value) => Values[key] = value;

        public static void SetInt(string key, int value) => Values[key] = value;
    }
}
