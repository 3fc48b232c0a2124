namespace Benchside.Foundation;

/// <summary>Where the table of texts lies.</summary>
public sealed class LocaleConfigData
{
    /// <summary>The folder below the built world; the table is its file "locales.txt".</summary>
    public string LocalesFolder { get; init; } = ".";

    public static LocaleConfigData GetConfig() => new();

    /// <summary>The whole table; empty when there is none, which is logged.</summary>
    public string GetLocaleTextData()
    {
        string path = Path.Combine(AppContext.BaseDirectory, "Data", LocalesFolder, "locales.txt");
        try
        {
            return File.ReadAllText(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Error in locales loader, nothing found on resources path: {path}");
            return "";
        }
    }
}
