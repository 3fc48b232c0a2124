namespace Benchside.Engine;

/// <param name="Folder">Where it begins; "" = the player's documents.</param>
/// <param name="Extension">Only such files are listed; without the dot.</param>
/// <param name="NewName">The name proposed for a file to write; null = choose one that exists.</param>
public sealed record FileRequest(string Title, string Folder, string Extension, string? NewName = null);

/// <summary>Lets the player choose a file, in a panel of the game's own that is the same on every system.</summary>
public static class FileDialog
{
    static FileDialog() => Statics.OnReset(() => Answer = null);

    /// <summary>Answers in the player's place, in the same call; for tools and tests.</summary>
    public static Func<FileRequest, string?>? Answer { get; set; }

    /// <param name="place">Any object on the canvas that shall show the panel.</param>
    /// <param name="answer">Hears the whole path, or null when the player chose nothing.</param>
    public static void Ask(SceneObject place, FileRequest request, Action<string?> answer)
    {
        if (Answer is { } chosen)
            answer(chosen(request));
        else
            FilePanel.Show(Canvas.Of(place)!, request, answer);
    }
}
