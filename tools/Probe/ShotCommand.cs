namespace Benchside.Probe;

/// <summary>Saves the picture of a screen.</summary>
internal sealed class ShotCommand : Command
{
    public override string Usage => "SCREEN [--size 1920x1080] --out FILE.png";

    public override bool Run(Arguments arguments)
    {
        if (arguments.Words is not [var screen] || !arguments.Has("out"))
        {
            Console.Error.WriteLine(Usage);
            return false;
        }
        int errors = 0;
        Log.Written += (level, _) => errors += level == LogLevel.Error ? 1 : 0;
        Clock.IsStepped = true;
        var (width, height) = arguments.Size("size", 1920, 1080);
        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        float scale = canvas.FitTo(width, height);
        if (Open(screen) is not { } shown)
        {
            Console.Error.WriteLine($"No screen is called {screen}");
            return false;
        }
        canvas.Object.Add(shown.Object);
        // Bars and fades take up to two seconds to settle; "--first" shows what the player sees first.
        for (int i = arguments.Has("first") ? 119 : 0; i < 120; i++)
            stage.Frame(1 / 60.0);
        canvas.Save(arguments.Get("out"), scale);
        return errors == 0;
    }

    /// <summary>"gallery", or one of its pages as "gallery/table".</summary>
    private static Component? Open(string screen)
    {
        var parts = screen.Split('/');
        return parts[0] != "gallery" ? null : parts.Length == 1 ? Gallery.Screen() : Gallery.Pages.ContainsKey(parts[1]) ? Gallery.Screen(parts[1]) : null;
    }
}
