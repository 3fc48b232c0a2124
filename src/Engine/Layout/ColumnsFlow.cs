namespace Benchside.Engine;

/// <summary>
/// Side by side in columns of given widths. The head of a table and all its rows share one, so that they line up and
/// nothing has to be measured.
/// </summary>
internal sealed class ColumnsFlow(float[] widths) : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => widths.Sum(width => width > 0 ? width : 120) + o.Gap * (widths.Length - 1);

    protected internal override float LeastWidth(SceneObject o) => widths.Sum(width => Math.Max(0, width)) + o.Gap * (widths.Length - 1);

    protected internal override float HeightAt(SceneObject o, float width)
    {
        float highest = 0, share = Share(o, width);
        int column = 0;
        foreach (var child in o.Children)
            if (child.IsInFlow)
                highest = Math.Max(highest, child.HeightAt(Width(column++, share)));
        return highest;
    }

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        float x = room.Left, share = Share(o, room.Width);
        int column = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            float width = Width(column++, share);
            PlaceIn(child, SKRect.Create(x, room.Top, width, room.Height), Align.Stretch, Align.Centre);
            x += width + o.Gap;
        }
    }

    private float Width(int column, float share) => column >= widths.Length ? 0 : widths[column] > 0 ? widths[column] : share * Math.Max(1, -widths[column]);

    /// <summary>The room for one part of what is left.</summary>
    private float Share(SceneObject o, float width)
    {
        float left = width - o.Gap * (widths.Length - 1), parts = 0;
        foreach (float w in widths)
        {
            left -= Math.Max(0, w);
            parts += w > 0 ? 0 : Math.Max(1, -w);
        }
        return parts > 0 ? Math.Max(0, left / parts) : 0;
    }
}
