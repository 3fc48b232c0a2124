namespace Benchside.Engine;

/// <summary>
/// A fixed place in the parent: distances from its edges. Two opposite ones stretch the object; one pins it to that
/// side; none centres it.
/// </summary>
public sealed record Anchor(float? Left = null, float? Top = null, float? Right = null, float? Bottom = null)
{
    public static readonly Anchor Fill = new(0, 0, 0, 0);

    internal SKRect Place(SceneObject o, SKRect room)
    {
        float width = Left is { } l && Right is { } r ? Math.Max(0, room.Width - l - r) : Math.Min(o.NaturalWidth(), room.Width);
        float height = Top is { } t && Bottom is { } b ? Math.Max(0, room.Height - t - b) : o.HeightAt(width);
        float x = Left ?? (Right is { } right ? room.Width - right - width : (room.Width - width) / 2);
        float y = Top ?? (Bottom is { } bottom ? room.Height - bottom - height : (room.Height - height) / 2);
        return SKRect.Create(room.Left + x, room.Top + y, width, height);
    }
}
