using System.Globalization;
using static SDL.SDL3;

namespace Benchside.Engine;

/// <summary>The player's machine.</summary>
public static class Device
{
    /// <summary>The system's language, such as "pt-BR", whatever culture the game runs in.</summary>
    public static string Language { get; } = CultureInfo.InstalledUICulture.Name;

    public static int Cores => Environment.ProcessorCount;

    public static int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Set when the program shall end after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Told that the player wants to end the program. Answers true when it doesn't end yet, because he is asked first.</summary>
    public static Func<bool>? AsksBeforeClosing { get; set; }

    static Device() => Statics.OnReset(() => (IsQuitting, AsksBeforeClosing) = (false, null));

    public static void Quit() => IsQuitting = true;

    /// <summary>Tells the player what he has to know, in a box of the system's, while there is no page to do it on.</summary>
    public static unsafe void Tell(string text) => SDL_ShowSimpleMessageBox(SDL.SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, AppInfo.Name, text, null);

    /// <summary>Shows a page in the player's browser; anything but a web address is refused.</summary>
    public static bool OpenAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp)
            && SDL_OpenURL(uri.AbsoluteUri);
}
