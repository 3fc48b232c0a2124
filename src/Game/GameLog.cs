using System.Runtime.InteropServices;

namespace Benchside.Game;

/// <summary>Keeps the log of this start and of the one before in the player's folder, for whoever looks into what he reports.</summary>
internal static class GameLog
{
    /// <summary>Bytes; a fault in every frame must not fill the disc.</summary>
    private const long Most = 20 << 20;

    public static string Path => System.IO.Path.Combine(AppInfo.UserFolder, "log.txt");

    private static Task s_writing = Task.CompletedTask;

    /// <summary>Another thread writes it, one line after another: neither the window nor a frame waits for the disc.</summary>
    public static void Begin()
    {
        StreamWriter? file = null;
        // Paths hold the player's name.
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Log.Written += (_, text) =>
        {
            var now = Clock.Device;
            s_writing = s_writing.ContinueWith(_ =>
            {
                file ??= Open();
                if (file.BaseStream.Length < Most)
                    file.WriteLine($"{now:HH:mm:ss} {(home.Length > 1 ? text.Replace(home, "~") : text)}");
            }, TaskScheduler.Default);
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();
    }

    /// <summary>Waits until all lines are in the file.</summary>
    public static void Finish() => Task.WaitAny(s_writing);

    private static StreamWriter Open()
    {
        if (File.Exists(Path))
            File.Move(Path, System.IO.Path.Combine(AppInfo.UserFolder, "log-before.txt"), overwrite: true);
        var file = new StreamWriter(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        file.WriteLine(
            $"{AppInfo.Name} {AppInfo.Version}, {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {Clock.Device:yyyy-MM-dd}");
        return file;
    }
}
