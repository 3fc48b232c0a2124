using SkiaSharp;

namespace Benchside.Game;

internal static class Program
{
    /// <param name="arguments">
    /// "--mode mobile" starts with the phone's look, "--seed N" repeats a run's chance, "--data" and "--user" name other
    /// folders, "--software" paints without the graphics card, "--first-day CLUB" plays one by itself and ends,
    /// "--scene NAME" starts one of the workshop's scenes, with a user folder of its own, "--debug" adds the panel of those
    /// who build the game to its frame.
    /// </param>
    private static void Main(string[] arguments)
    {
        try
        {
            Play(arguments);
        }
        catch (Exception e)
        {
            Log.Error(e.ToString());
            GameLog.Finish();
            Environment.ExitCode = 1;
            Device.Tell($"{AppInfo.Name} had to end: {e.Message}\n{GameLog.Path}");
        }
    }

    private static void Play(string[] arguments)
    {
        string? Value(string name) => Array.IndexOf(arguments, name) is >= 0 and var at ? arguments.ElementAtOrDefault(at + 1) : null;
        AppInfo.DataFolder = Value("--data") ?? AppInfo.DataFolder;
        AppInfo.UserFolder = Value("--user") ?? AppInfo.UserFolder;
        string? scene = Value("--scene");
        if (scene is not null)
            AppInfo.UserFolder = Path.Combine(AppInfo.UserFolder, "Workshop");
        if (!Directory.Exists(AppInfo.DataFolder))
            throw new DirectoryNotFoundException($"A part of the game is missing, {AppInfo.DataFolder}. Was it unpacked as a whole?");
        using var folder = TakeFolder();
        if (folder is null)
        {
            Device.Tell(LocaleManager.getLiteral("_ui_start_running"));
            return;
        }
        GameLog.Begin();
        var user = new Configuration_User();
        var reading = Task.Run(user.InitConfiguration);
        Randoms.Begin(long.TryParse(Value("--seed"), out long seed) ? seed : Clock.Device.Ticks);

        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        reading.Wait();
        using var window = new GameWindow(AppInfo.Name, stage, canvas, user.WindowWidthResolution, user.WindowHeightResolution,
            arguments.Contains("--software"));
        // Windows and Macs take it from the program itself. The first picture doesn't wait for it.
        void ShowIcon()
        {
            window.Painted -= ShowIcon;
            window.SetIcon(Picture.Of(SKImage.FromEncodedData(typeof(Program).Assembly.GetManifestResourceStream("icon"))));
        }
        if (OperatingSystem.IsLinux())
            window.Painted += ShowIcon;
        if (SoundOutput.Open())
            AssetsLoader.AddSource(new Sounds());
        GameScenes.Begin(canvas.Object, Value("--mode") == "mobile" ? PLATFORM_MODE.MOBILE : PLATFORM_MODE.PC, scene, arguments.Contains("--debug"));
        if (long.TryParse(Value("--first-day"), out long club))
            stage.Root.Add(new SceneObject("First day")).Add(new FirstDay(club));
        window.Run();
        // The last scene ends as all others do: what the player changed beside the options is kept.
        DependencyManager.Reset();
        SoundOutput.Close();
    }

    /// <summary>Two games at once would write over each other's saves. However the program ends, the system then lets go of the file.</summary>
    /// <returns>Null while another game has the folder.</returns>
    private static FileStream? TakeFolder()
    {
        Directory.CreateDirectory(AppInfo.UserFolder);
        string path = Path.Combine(AppInfo.UserFolder, "running");
        try
        {
            return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
    }
}
