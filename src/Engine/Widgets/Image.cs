namespace Benchside.Engine;

public enum Fit
{
    /// <summary>As large as the whole picture fits.</summary>
    Inside,

    /// <summary>Fills the box; what is too much is cut off.</summary>
    Cover,

    /// <summary>Fills the box, whatever its shape.</summary>
    Stretch,
}

/// <summary>A picture, which may arrive later. Without one it keeps its place and shows nothing.</summary>
public sealed class Image : Widget
{
    private Picture? _picture;
    private Colour? _tint;
    private Fit _fit;
    private float _radius;

    public Picture? Picture
    {
        get => _picture;
        set
        {
            bool resized = _picture?.Size != value?.Size;
            SetLook(ref _picture, value);
            if (resized && HasObject && (float.IsNaN(Object.Width) || float.IsNaN(Object.Height)))
                Relayout();
        }
    }

    /// <summary>Colours a light picture or an icon; null = as it is.</summary>
    public Colour? Tint { get => _tint; set => SetLook(ref _tint, value); }

    public Fit Fit { get => _fit; set => SetLook(ref _fit, value); }

    /// <summary>Rounds its corners; a large one makes a circle.</summary>
    public float Radius { get => _radius; set => SetLook(ref _radius, value); }

    protected internal override bool HasSize => true;

    protected internal override SKSize OnMeasure(float width)
    {
        var size = _picture?.Size ?? default;
        if (size.IsEmpty)
            return float.IsFinite(width) && !float.IsNaN(Object.Height) ? new(width, 0) : default;
        // With one side given, the other follows the picture's shape.
        if (float.IsInfinity(width))
            return float.IsNaN(Object.Height) ? size : new((Object.Height - Object.Padding.Down) * size.Width / size.Height, 0);
        return new(width, width * size.Height / size.Width);
    }

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        if (_picture is null)
            return;
        var p = Object.Padding;
        box = g.Snap(new SKRect(box.Left + p.Left, box.Top + p.Top, box.Right - p.Right, box.Bottom - p.Bottom));
        var (size, room) = (_picture.Size, box);
        if (!size.IsEmpty && _fit != Fit.Stretch)
        {
            float across = box.Width / size.Width, down = box.Height / size.Height;
            float scale = _fit == Fit.Inside ? Math.Min(across, down) : Math.Max(across, down);
            room = SKRect.Create(box.MidX - size.Width * scale / 2, box.MidY - size.Height * scale / 2, size.Width * scale, size.Height * scale);
        }
        if (_radius <= 0 && _fit != Fit.Cover)
        {
            _picture.Draw(g, room, _tint);
            return;
        }
        g.Canvas.Save();
        float radius = Math.Min(_radius, Math.Min(box.Width, box.Height) / 2);
        using (var corners = new SKRoundRect(box, radius))
            g.Canvas.ClipRoundRect(corners, antialias: true);
        _picture.Draw(g, room, _tint);
        g.Canvas.Restore();
    }
}
