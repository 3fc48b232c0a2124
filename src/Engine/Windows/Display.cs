namespace Benchside.Engine;

public readonly record struct Resolution(int Width, int Height, float RefreshRate);

/// <summary>The player's display. Without a window it remembers what it is told.</summary>
public static class Display
{
    /// <summary>For who has not chosen.</summary>
    public const int UsualQuality = 2;

    private static GameWindow? _window;
    private static (int Width, int Height, bool IsFullScreen) _size;

    static Display()
    {
        Statics.OnReset(Forget);
        Forget();
    }

    /// <summary>Of the window, or of the whole display while it is full.</summary>
    public static int Width => _size.Width;

    public static int Height => _size.Height;

    public static bool IsFullScreen => _size.IsFullScreen;

    /// <summary>For 3D scenes, from 0 (fastest) to 3 (finest).</summary>
    public static int QualityLevel { get; set; }

    /// <summary>What the display can show, largest first; one size may come with several refresh rates.</summary>
    public static IReadOnlyList<Resolution> Resolutions => _window?.Resolutions ?? [new(1920, 1080, 60), new(1600, 900, 60), new(1280, 720, 60)];

    public static void SetResolution(int width, int height, bool isFullScreen)
    {
        _size = (Math.Max(640, width), Math.Max(360, height), isFullScreen);
        _window?.SetSize(_size.Width, _size.Height, isFullScreen);
    }

    internal static GameWindow? Window => _window;

    internal static void Join(GameWindow? window) => _window = window;

    internal static void Report(int width, int height, bool isFullScreen) => _size = (width, height, isFullScreen);

    private static void Forget()
    {
        _window = null;
        _size = ((int)Canvas.DesignWidth, (int)Canvas.DesignHeight, false);
        QualityLevel = UsualQuality;
    }
}
