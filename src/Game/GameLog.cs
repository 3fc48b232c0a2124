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
        if (File.Exists(Path))
            File.Move(Path, System.IO.Path.Combine(AppInfo.UserFolder, "log-before.txt"), overwrite: true);
        var file = new StreamWriter(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        // Paths hold the player's name.
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        void Write(string text)
        {
            try
            {
                if (file.BaseStream.Length < Most)
                    file.WriteLine($"{Clock.Device:HH:mm:ss} {(home.Length > 1 ? text.Replace(home, "~") : text)}");
            }
            catch (IOException)
            {
                // A full disc is told where the game is saved.
            }
        }
        Write($"{AppInfo.Name} {AppInfo.Version}, {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {Clock.Device:d}");
        Log.Written += (_, text) => Write(text);
    }
}
