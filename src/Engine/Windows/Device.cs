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

    /// <summary>Asks the player who closes the window, and answers whether it did: then he decides. Null while there is nothing to lose.</summary>
    public static Func<bool>? AsksBeforeClosing { get; set; }

    static Device() => Statics.OnReset(() => (IsQuitting, AsksBeforeClosing) = (false, null));

    public static void Quit() => IsQuitting = true;

    /// <summary>Shows a page in the player's browser; anything but a web address is refused.</summary>
    public static bool OpenAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp) && SDL_OpenURL(uri.AbsoluteUri);
}
