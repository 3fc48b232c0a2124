namespace Benchside.Engine;

/// <summary>
/// A text, with marks (<see cref="RichText"/>). One line that is shortened with an ellipsis, unless it
/// <see cref="Wraps"/>.
/// </summary>
public sealed class Text : Widget, IPointerMove, IPointerClick
{
    private const float SmallestPart = 0.7f, Steps = 0.06f;
    private string _value = "";
    private TextStyle _style = Theme.Text("text");
    private Colour? _colour;
    private Align _align;
    private bool _wraps;
    private int _maxLines;
    private bool _shrinks = Theme.IsHandheld, _isShrunk;
    private TextBlock? _block;
    private (string, TextStyle, float, bool, int) _blockOf;
    private string? _linkUnderPointer;

    /// <summary>What it says; null says nothing.</summary>
    public string? Value { get => _value; set => Set(ref _value, value ?? ""); }

    public TextStyle Style { get => _style; set => Set(ref _style, value); }

    /// <summary>Null = the colour of its style, or of the box around it.</summary>
    public Colour? Colour { get => _colour; set => SetLook(ref _colour, value); }

    /// <summary>Where its lines lie across a wider box.</summary>
    public Align Align { get => _align; set => SetLook(ref _align, value); }

    /// <summary>Breaks into as many lines as it needs.</summary>
    public bool Wraps { get => _wraps; set => Set(ref _wraps, value); }

    /// <summary>The last line is shortened; 0 = no limit.</summary>
    public int MaxLines { get => _maxLines; set => Set(ref _maxLines, value); }

    /// <summary>What has no room is written smaller before anything of it is left out: for names, and for everything on a phone.</summary>
    public bool Shrinks { get => _shrinks; set => Set(ref _shrinks, value); }

    /// <summary>Something is left out for lack of room, as of the last layout.</summary>
    public bool IsTruncated => Block(Object.Inner.Width).IsTruncated;

    /// <summary>The height of its smallest letters, in units, as of the last layout.</summary>
    public float SmallestLetter =>
        Block(Object.Inner.Width).Lines.SelectMany(line => line.Pieces).Select(piece => piece.Style.Size).DefaultIfEmpty(_style.Size).Min();

    /// <summary>Where its lines lie on the canvas.</summary>
    public SKRect CanvasInk
    {
        get
        {
            var (block, room, top) = Lay(SKRect.Create(Object.Box.Size));
            return Object.ToCanvas().MapRect(block.Lines.Select(line => SKRect.Create(room.Left + Shift(line, room.Width), top + line.Top, line.Width,
                line.Height)).Aggregate(SKRect.Union));
        }
    }

    /// <summary>Hears the target of a link that was clicked, before the <see cref="ILinkHandler"/> above does.</summary>
    public event Action<string>? LinkClicked;

    /// <summary>The target of the link under the pointer, or null.</summary>
    public string? LinkUnderPointer
    {
        get => _linkUnderPointer;
        private set => SetLook(ref _linkUnderPointer, value);
    }

    protected internal override bool HasSize => true;

    protected internal override float LeastWidth => Math.Min(OnMeasure(float.PositiveInfinity).Width, _style.Size * 2);

    protected internal override SKSize OnMeasure(float width)
    {
        var block = Block(width);
        return new(MathF.Ceiling(block.Width + 0.1f), block.Height);
    }

    private TextBlock Block(float width)
    {
        if (!_wraps && _maxLines == 0 && !_isShrunk && _block is { IsTruncated: false } known && known.Width <= width + 0.5f
            && _blockOf is var (text, style, _, wraps, lines) && (text, style, wraps, lines) == (_value, _style, _wraps, _maxLines))
            return known;
        var of = (_value, _style, width, _wraps, _maxLines);
        if (_block is not null && _blockOf == of)
            return _block;
        (_block, _blockOf, _isShrunk) = (new TextBlock(_value, _style, width, _wraps, _maxLines), of, false);
        for (float part = 1 - Steps; _shrinks && _block.IsTruncated && part >= SmallestPart && _style.Size * part >= Theme.LeastText; part -= Steps)
            (_block, _isShrunk) = (new TextBlock(_value, _style with { Size = _style.Size * part }, width, _wraps, _maxLines), true);
        return _block;
    }

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        if (_value.Length == 0)
            return;
        var (block, room, top) = Lay(box);
        var ink = _colour ?? (_style.Colour.Alpha > 0 ? _style.Colour : g.Ink);
        // A name that is nothing but a link looks like a name until the pointer comes.
        bool isAllLink = block.Lines.TrueForAll(line => line.Pieces.TrueForAll(piece => piece.Mark.Link is not null));
        foreach (var line in block.Lines)
        {
            float x = room.Left + Shift(line, room.Width);
            foreach (var piece in line.Pieces)
            {
                bool isOver = piece.Mark.Link is not null && piece.Mark.Link == _linkUnderPointer;
                var colour = piece.Mark.Colour ?? (isOver || piece.Mark.Link is not null && !isAllLink ? "link" : ink);
                g.Run(piece.Run, x + piece.X, top + line.Baseline, colour);
                if (piece.Mark.IsUnderlined || isOver)
                    g.Fill(SKRect.Create(x + piece.X, top + line.Baseline + piece.Style.Size * 0.15f, piece.Run.Width, Math.Max(1, piece.Style.Size / 14)),
                        colour);
            }
        }
    }

    private (TextBlock Block, SKRect Room, float Top) Lay(SKRect box)
    {
        var padding = Object.Padding;
        var room = new SKRect(box.Left + padding.Left, box.Top + padding.Top, box.Right - padding.Right, box.Bottom - padding.Bottom);
        var block = Block(room.Width);
        // One line stands in the middle of a higher box, a paragraph begins at its top.
        float top = room.Top + (block.Lines.Count == 1 ? (room.Height - block.Height) / 2 : 0);
        return (block, room, top);
    }

    private float Shift(TextBlock.Line line, float width) => _align switch
    {
        Align.Centre => (width - line.Width) / 2,
        Align.End => width - line.Width,
        _ => 0,
    };

    /// <summary>The boxes of a link's pieces, from the object's corner.</summary>
    public IEnumerable<SKRect> LinkBoxes(string link)
    {
        var (block, room, top) = Lay(SKRect.Create(Object.Box.Size));
        foreach (var line in block.Lines)
            foreach (var piece in line.Pieces)
                if (piece.Mark.Link == link)
                    yield return SKRect.Create(room.Left + Shift(line, room.Width) + piece.X, top + line.Top, piece.Run.Width, line.Height);
    }

    /// <summary>The target of the link at a point of the object, or null.</summary>
    public string? LinkAt(SKPoint point)
    {
        if (!_value.Contains("<link", StringComparison.Ordinal))
            return null;
        var (block, room, top) = Lay(SKRect.Create(Object.Box.Size));
        foreach (var line in block.Lines)
            foreach (var piece in line.Pieces)
                if (piece.Mark.Link is { } link
                    && SKRect.Create(room.Left + Shift(line, room.Width) + piece.X, top + line.Top, piece.Run.Width, line.Height).Contains(point))
                    return link;
        return null;
    }

    bool IPointerTarget.Takes(SKPoint point) =>
        LinkAt(point) is { } link && (LinkClicked is not null || Object.GetAbove<ILinkHandler>() is not { } handler || handler.Follows(link));

    void IPointerMove.OnPointerMove(Pointer pointer) => LinkUnderPointer = LinkAt(pointer.In(Object));

    void IPointerMove.OnPointerExit(Pointer pointer) => LinkUnderPointer = null;

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (LinkAt(pointer.In(Object)) is not { } link)
            return;
        Raise(LinkClicked, link);
        Object.GetAbove<ILinkHandler>()?.OnLink(link);
    }
}

/// <summary>Follows the links of all texts below its object.</summary>
public interface ILinkHandler
{
    /// <summary>A link that leads nowhere leaves the click to what lies under its text.</summary>
    bool Follows(string link);

    void OnLink(string link);
}
