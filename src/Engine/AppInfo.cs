using System.Reflection;

namespace Benchside.Engine;

/// <summary>What the program is called, and where its files lie.</summary>
public static class AppInfo
{
    public const string Name = "Benchside";

    static AppInfo()
    {
        Statics.OnReset(Reset);
        Reset();
    }

    /// <summary>The version that players see, and that mod packs carry.</summary>
    public static string Version { get; } = typeof(AppInfo).Assembly.GetCustomAttribute<AssemblyFileVersionAttribute>()?.Version ?? "1.0.0.0";

    /// <summary>The built world: read only.</summary>
    public static string DataFolder { get; set; } = "";

    /// <summary>Everything that the player's game writes.</summary>
    public static string UserFolder { get; set; } = "";

    public static void Reset()
    {
        DataFolder = Path.Combine(AppContext.BaseDirectory, "Data");
        UserFolder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Name);
    }
}
