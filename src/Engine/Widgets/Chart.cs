/*
 * Draws bars or lines for several series over a shared scale, and small trend lines without one.
 * In Chart, painting begins with Scale, whose ends and step OnPaint turns into a plot rectangle
 * and a function from value to height; the other painting methods work from these. The same pass
 * stores the plot in _plot, which the pointer handlers read to find the place under the pointer,
 * so a place can be hit only after a paint. Spark shares nothing with Chart and stretches its own
 * lowest and highest value over its box.
 */
namespace Benchside.Engine;

/// <summary>Values of one kind, in the order of the chart's labels. Not-a-number leaves a gap.</summary>
public sealed record Series(IReadOnlyList<float> Values, Colour Colour, string Name = "");

/// <summary>Bars or lines over a scale that fits them.</summary>
public sealed class Chart : Widget, IPointerMove, IPointerClick
{
    private static readonly TextStyle Small = Theme.Text("note");
    private IReadOnlyList<Series> _series = [];
    private IReadOnlyList<string> _labels = [];
    private bool _isLine;
    /// <summary>
    /// Both _over and _selected are indexes of places, with -1 for none. While the pointer is over
    /// a place, that place is marked instead of the selected one.
    /// </summary>
    private int _over = -1, _selected = -1, _steps;
    private (float Low, float High)? _range;
    /// <summary>
    /// Measured from the corner of the painted box. Until the first paint it is empty, and PlaceAt
    /// then answers -1 everywhere.
    /// </summary>
    private SKRect _plot;

    public IReadOnlyList<Series> Series { get => _series; set => SetLook(ref _series, value); }

    /// <summary>Below the chart; as many as there is room for. An empty one leaves its room to the others.</summary>
    public IReadOnlyList<string> Labels { get => _labels; set => SetLook(ref _labels, value); }

    public bool IsLine { get => _isLine; set => SetLook(ref _isLine, value); }

    /// <summary>The ends of the scale; null = by the values, with 0 in it.</summary>
    public (float Low, float High)? Range { get => _range; set => SetLook(ref _range, value); }

    /// <summary>The equal steps of a given range, whose ends then stay as they are, as far as there is room; 0 = round numbers around it.</summary>
    public int Steps { get => _steps; set => SetLook(ref _steps, value); }

    /// <summary>The place that stands out; -1 = none.</summary>
    public int Selected { get => _selected; set => SetLook(ref _selected, value); }

    /// <summary>How numbers are written.</summary>
    public Func<float, string> Format { get; set; } = value => value.ToString("#,0.#");

    /// <summary>Hears the place that was clicked.</summary>
    public event Action<int>? Clicked;

    /// <summary>
    /// The longest series decides how many places there are; shorter ones simply end earlier.
    /// </summary>
    private int Count => _series.Count == 0 ? 0 : _series.Max(series => series.Values.Count);

    protected internal override bool HasSize => true;

    protected internal override float LeastWidth => 120;

    protected internal override SKSize OnMeasure(float width) => new(320, 180);

    void IPointerMove.OnPointerMove(Pointer pointer) => SetLook(ref _over, PlaceAt(pointer));

    void IPointerMove.OnPointerExit(Pointer pointer) => SetLook(ref _over, -1);

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (PlaceAt(pointer) is >= 0 and int place)
            Raise(Clicked, place);
    }

    /// <summary>
    /// Only the horizontal position counts, so the labels below a place belong to it too. With a
    /// plot 400 wide and 8 places, x = 130 gives 130 / 400 * 8 = 2.6, place 2. At x = 400 the
    /// result would be 8, one past the end, so the right edge is excluded.
    /// </summary>
    private int PlaceAt(Pointer pointer)
    {
        float x = pointer.In(Object).X - _plot.Left;
        return Count == 0 || x < 0 || x >= _plot.Width ? -1 : (int)(x / _plot.Width * Count);
    }

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        int count = Count;
        if (count == 0 || box.Width < 40 || box.Height < 40)
            return;
        // About one step for each 48 of height, but at least 2: a height of 180 asks for 3.
        var (low, high, step) = Scale(Math.Max(2, (int)(box.Height / 48)));
        float numbers = 0;
        // The widest number decides where the plot begins. The half step of tolerance keeps the
        // top line when adding up steps lands slightly above high.
        for (float v = low; v <= high + step / 2; v += step)
            numbers = Math.Max(numbers, Fonts.Width(Format(v), Small));
        var plot = new SKRect(box.Left + numbers + 10, box.Top + 10, box.Right, box.Bottom - (_labels.Count > 0 ? 24 : 8));
        _plot = SKRect.Create(plot.Left - box.Left, plot.Top - box.Top, plot.Width, plot.Height);
        // Y grows downwards, so low lies at the bottom of the plot. Values beyond a given range
        // are held at its edge instead of being drawn outside the plot.
        float Y(float value) => plot.Bottom - (Math.Clamp(value, low, high) - low) / (high - low) * plot.Height;
        for (float v = low; v <= high + step / 2; v += step)
        {
            // The line at zero gets a stronger look. It is found by nearness, as repeated adding
            // of step may miss exact 0.
            g.Fill(SKRect.Create(plot.Left, Y(v), plot.Width, 1 / g.PixelScale), Math.Abs(v) < step / 100 ? "scrollbar" : "line");
            g.Text(Format(v), new(box.Left, Y(v) - 9, plot.Left - 10, Y(v) + 9), Small, align: Align.End);
        }
        float room = plot.Width / count;
        PaintLabels(g, plot, box.Bottom, room);
        int marked = _over >= 0 ? _over : _selected;
        if (marked >= 0 && marked < count)
            g.Fill(SKRect.Create(plot.Left + marked * room, plot.Top, room, plot.Height), ((Colour)"hover").WithAlpha(0.45f), 4);
        // A bar that doesn't begin at 0 would lie about what it measures.
        bool hasPoints = !_isLine && (low > 0 || high < 0);
        if (_isLine || hasPoints)
            foreach (var series in _series)
                PaintLine(g, series, plot.Left, room, Y, hasPoints);
        else
            PaintBars(g, plot.Left, room, Y, Math.Clamp(0, low, high), marked);
        // Comes last so that the values lie on top of bars and lines.
        if (marked >= 0 && marked < count)
            PaintValues(g, plot, room, marked, Y);
    }

    private void PaintLabels(Painter g, SKRect plot, float bottom, float room)
    {
        if (_labels.Count == 0)
            return;
        float widest = _labels.Max(label => Fonts.Width(label, Small)) + 8;
        // Labels wider than a place are thinned out: with widest = 60 and room = 25, every third
        // is written. An empty label is passed over without moving free, so the next one with text
        // can be written at once.
        int every = Math.Max(1, (int)MathF.Ceiling(widest / room));
        for (int i = 0, free = 0; i < _labels.Count; i++)
        {
            if (i < free || _labels[i].Length == 0)
                continue;
            free = i + every;
            float middle = plot.Left + (i + 0.5f) * room;
            g.Text(_labels[i], new(middle - widest, bottom - 18, middle + widest, bottom), Small, align: Align.Centre);
        }
    }

    private void PaintBars(Painter g, float left, float room, Func<float, float> y, float zero, int marked)
    {
        // The bars of one place share 70% of its room, each at most 46 wide. With room = 100 and
        // two series they are 35 wide and start at -35 and 0 from the middle, which centres the
        // group.
        float width = Math.Min(46, room * 0.7f / _series.Count);
        for (int s = 0; s < _series.Count; s++)
            for (int i = 0; i < _series[s].Values.Count; i++)
            {
                float value = _series[s].Values[i];
                if (!float.IsFinite(value))
                    continue;
                float x = left + (i + 0.5f) * room + (s - _series.Count / 2f) * width;
                // Min and Max keep the top above the bottom for values below zero, whose bars hang
                // down from it.
                var bar = new SKRect(x + 1, Math.Min(y(value), y(zero)), x + width - 1, Math.Max(y(value), y(zero)));
                var colour = i == marked ? _series[s].Colour.Mix(Colour.White, 0.2f) : _series[s].Colour;
                var faded = colour.WithAlpha(0.45f);
                g.Gradient(bar, value >= zero ? colour : faded, value >= zero ? faded : colour, Math.Min(4, bar.Height / 2));
            }
    }

    private static void PaintLine(Painter g, Series series, float left, float room, Func<float, float> y, bool hasPoints)
    {
        using var line = new SKPathBuilder();
        bool isDrawing = false;
        SKPoint last = default;
        for (int i = 0; i < series.Values.Count; i++)
        {
            if (!float.IsFinite(series.Values[i]))
            {
                // The next finite value starts a new stretch with MoveTo, so the gap isn't
                // bridged.
                isDrawing = false;
                continue;
            }
            last = new(left + (i + 0.5f) * room, y(series.Values[i]));
            if (isDrawing)
                line.LineTo(last);
            else
                line.MoveTo(last);
            isDrawing = true;
            if (hasPoints)
                g.Circle(last, 4, series.Colour);
        }
        using var path = line.Detach();
        g.Path(path, series.Colour, 2.5f);
        // Still default when the series had no finite value, and then there is no end to mark.
        if (last != default)
            g.Circle(last, 4, series.Colour);
    }

    private void PaintValues(Painter g, SKRect plot, float room, int place, Func<float, float> y)
    {
        var style = Theme.Text("chip");
        foreach (var series in _series)
        {
            if (place >= series.Values.Count || !float.IsFinite(series.Values[place]))
                continue;
            float value = series.Values[place], middle = plot.Left + (place + 0.5f) * room;
            string text = Format(value);
            float width = Fonts.Width(text, style) + 14;
            // Keeps the box within the sides of the plot. The inner Max matters when the box is
            // wider than the plot: Math.Clamp throws if its upper limit is below its lower one.
            var box = SKRect.Create(Math.Clamp(middle - width / 2, plot.Left, Math.Max(plot.Left, plot.Right - width)),
                Math.Max(plot.Top - 8, y(value) - 30), width, 22);
            g.Fill(box, "scrollbar", 6);
            g.Text(text, box, style, Colour.White, Align.Centre);
        }
    }

    /// <summary>Round numbers around all values, with about that many steps.</summary>
    private (float Low, float High, float Step) Scale(int steps)
    {
        float low, high;
        if (_range is { } range)
        {
            // At most twice the steps that the height asks for: 10 wanted steps become 6 when
            // steps is 3.
            if (_steps > 0)
                return (range.Low, range.High, (range.High - range.Low) / Math.Min(_steps, 2 * steps));
            (low, high) = range;
        }
        else
        {
            // The 0 stands in when there is no finite value, as Min and Max throw on an empty
            // list.
            var values = _series.SelectMany(series => series.Values).Where(float.IsFinite).DefaultIfEmpty(0).ToList();
            (low, high) = (Math.Min(0, values.Min()), Math.Max(0, values.Max()));
        }
        // Without a span, raw would be 0 and its logarithm useless.
        if (high <= low)
            high = low + 1;
        float raw = (high - low) / steps, power = MathF.Pow(10, MathF.Floor(MathF.Log10(raw)));
        // Rounds the raw step up to 1, 2, 2.5, 5 or 10 times a power of ten. For 0 to 87 in 3
        // steps, raw is 29 and power 10, so 2.9 becomes 5 and the step 50; the scale then runs
        // from 0 to 100.
        float step = (raw / power) switch { <= 1 => 1, <= 2 => 2, <= 2.5f => 2.5f, <= 5 => 5, _ => 10 } * power;
        // The 0.001 keeps an end that already lies on a step from being pushed a whole step
        // outwards by rounding errors.
        return (MathF.Floor(low / step + 0.001f) * step, MathF.Ceiling(high / step - 0.001f) * step, step);
    }
}

/// <summary>A small line without a scale, green when it ends higher than it began.</summary>
public sealed class Spark : Widget
{
    private IReadOnlyList<float> _values = [];
    private Colour? _colour;

    public IReadOnlyList<float> Values { get => _values; set => SetLook(ref _values, value); }

    /// <summary>Null = by its way up or down.</summary>
    public Colour? Colour { get => _colour; set => SetLook(ref _colour, value); }

    protected internal override bool HasSize => true;

    protected internal override float LeastWidth => 30;

    protected internal override SKSize OnMeasure(float width) => new(72, 22);

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        // A single value has no way to go, and At would divide by zero.
        if (_values.Count < 2)
            return;
        // Leaves room for the thickness of the line and the dot at its end.
        box = SKRect.Inflate(box, -4, -4);
        // The least height avoids dividing by zero when all values are equal; the line then runs
        // flat along the bottom.
        float low = _values.Min(), height = Math.Max(0.0001f, _values.Max() - low);
        using var line = new SKPathBuilder();
        SKPoint At(int i) => new(box.Left + box.Width * i / (_values.Count - 1), box.Bottom - (_values[i] - low) / height * box.Height);
        line.MoveTo(At(0));
        for (int i = 1; i < _values.Count; i++)
            line.LineTo(At(i));
        using var path = line.Detach();
        // Ending exactly where it began counts as good.
        var colour = _colour ?? (_values[^1] >= _values[0] ? "good" : "bad");
        g.Path(path, colour.WithAlpha(0.8f), 1.6f);
        g.Circle(At(_values.Count - 1), 2.6f, colour);
    }
}
