namespace Benchside.Screens;

/// <summary>An area of the game that has a button of its own in the frame.</summary>
/// <param name="Button">Its button.</param>
/// <param name="Screen">The page that it opens; None for one that leads to another scene.</param>
/// <param name="Music">Which of the frame's tunes goes on; -1 for none.</param>
public sealed record FrameArea(Button Button, UI_TYPE Screen, int Music = -1)
{
    /// <summary>The data that the page gets; it fills them itself.</summary>
    public Func<UIData>? Data { get; init; }

    /// <summary>Leads to another scene.</summary>
    public Action<Manager_Scene_Game>? Open { get; init; }

    /// <summary>Whether the player's club has it at all.</summary>
    public Func<CTEAM?, bool> IsOffered { get; init; } = _ => true;
}
