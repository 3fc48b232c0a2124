namespace Benchside.Engine;

/// <summary>Words that say where a part lies. Each answers the part again, so that they can be chained.</summary>
public static class Placing
{
    /// <summary>Takes its share of the room that is left.</summary>
    public static T Grow<T>(this T part, float share = 1) where T : Component => part.Set(o => o.Grow = share);

    /// <summary>0 = as before.</summary>
    public static T Size<T>(this T part, float width, float height = 0) where T : Component => part.Set(o =>
    {
        if (width > 0)
            o.Width = width;
        if (height > 0)
            o.Height = height;
    });

    public static T MaxSize<T>(this T part, float width, float height = float.PositiveInfinity) where T : Component =>
        part.Set(o => (o.MaxWidth, o.MaxHeight) = (width, height));

    public static T MinSize<T>(this T part, float width, float height = 0) where T : Component =>
        part.Set(o => (o.MinWidth, o.MinHeight) = (width, height));

    public static T Pad<T>(this T part, Edges padding) where T : Component => part.Set(o => o.Padding = padding);

    /// <summary>Room between its parts.</summary>
    public static Panel Gap(this Panel panel, float gap) => panel.Set(o => o.Gap = gap);

    /// <summary>Columns of a grid that it covers.</summary>
    public static T Span<T>(this T part, int columns) where T : Component => part.Set(o => o.Span = columns);

    public static T Left<T>(this T part) where T : Component => part.Set(o => o.Across = Align.Start);

    public static T Middle<T>(this T part) where T : Component => part.Set(o => o.Across = Align.Centre);

    public static T Right<T>(this T part) where T : Component => part.Set(o => o.Across = Align.End);

    /// <summary>As wide as the room.</summary>
    public static T Wide<T>(this T part) where T : Component => part.Set(o => o.Across = Align.Stretch);

    public static T Top<T>(this T part) where T : Component => part.Set(o => o.Down = Align.Start);

    public static T Bottom<T>(this T part) where T : Component => part.Set(o => o.Down = Align.End);

    /// <summary>As high as the room.</summary>
    public static T High<T>(this T part) where T : Component => part.Set(o => o.Down = Align.Stretch);

    /// <summary>In the middle of the room, both ways.</summary>
    public static T Centred<T>(this T part) where T : Component => part.Set(o => o.Across = o.Down = Align.Centre);

    /// <summary>Out of the flow, at distances from the parent's edges.</summary>
    public static T Pinned<T>(this T part, float? left = null, float? top = null, float? right = null, float? bottom = null) where T : Component =>
        part.Set(o => o.Anchor = new Anchor(left, top, right, bottom));

    /// <summary>Where the parts of this row or column lie when there is room left.</summary>
    public static Panel Pack(this Panel panel, Align align) => panel.Set(o => o.AlignContent = align);

    /// <summary>A name to find the object by, in code, tests and animations.</summary>
    public static T Named<T>(this T part, string name) where T : Component => part.Set(o => o.Name = name);

    public static T Tagged<T>(this T part, string tag) where T : Component => part.Set(o => o.Tag = tag);

    /// <summary>Not there until somebody sets its object active.</summary>
    public static T Hidden<T>(this T part) where T : Component => part.Set(o => o.Active = false);

    public static Text Aligned(this Text text, Align align)
    {
        text.Align = align;
        return text;
    }

    /// <summary>Written smaller where it would be cut.</summary>
    public static Text Shrinking(this Text text)
    {
        text.Shrinks = true;
        return text;
    }

    /// <summary>Sets anything else within a chain: <c>Paragraph("_ui_news").With(text => text.MaxLines = 2)</c>.</summary>
    public static T With<T>(this T part, Action<T> change) where T : Component
    {
        change(part);
        return part;
    }

    private static T Set<T>(this T part, Action<SceneObject> change) where T : Component
    {
        change(part.Object);
        return part;
    }
}
