using System.Runtime.InteropServices;

namespace Benchside.Game;

/// <summary>Keeps the log of this start and of the one before in the player's folder, for whoever looks into what he reports.</summary>
internal static class GameLog
{
    /// <summary>Bytes; a fault in every frame must not fill the disc.</summary>
    private const long Most = 20 << 20;

    public static string Path => System.IO.Path.Combine(AppInfo.UserFolder, "log.txt");

    public static void Begin()
    {
        // The window doesn't wait for it, only the first line does.
        var file = Task.Run(Open);
        // Paths hold the player's name.
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Log.Written += (_, text) =>
        {
            try
            {
                if (file.Result.BaseStream.Length < Most)
                    file.Result.WriteLine($"{Clock.Device:HH:mm:ss} {(home.Length > 1 ? text.Replace(home, "~") : text)}");
            }
            catch (Exception e) when (e is IOException or AggregateException)
            {
                // Whether the disc is full or locked, the player hears it when he saves.
            }
        };
    }

    private static StreamWriter Open()
    {
        if (File.Exists(Path))
            File.Move(Path, System.IO.Path.Combine(AppInfo.UserFolder, "log-before.txt"), overwrite: true);
        var file = new StreamWriter(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        file.WriteLine($"{AppInfo.Name} {AppInfo.Version}, {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {Clock.Device:yyyy-MM-dd}");
        return file;
    }
}
