/*
 * Edits one line of text held in _value, with _caret and _anchor marking the selection. Typing,
 * pasting and deleting go through Insert, which filters and limits the text; values set by code,
 * and Escape, go through Change, which does neither. Text still being composed stays in
 * _composing, is only painted at the caret, and enters the value when OnText delivers it. OnPaint
 * works out _scrolled, which TextLeft reads to relate places to letters, so a pointer is judged by
 * the last painting. OnFrame blinks the caret while the field has the focus.
 */
using System.Globalization;

namespace Benchside.Engine;

/// <summary>One line to type into, with selection, clipboard and the input methods of Chinese and Japanese.</summary>
public sealed class TextField : Control, IPointerDrag, IPointerClick, ICursor, IFocus, IFrame
{
    private const double BlinkSeconds = 0.55;
    private string _value = "", _hint = "", _composing = "", _valueAtFocus = "";
    private TextStyle _style = Theme.Text("text");
    private Align _align;
    /// <summary>
    /// _caret and _anchor are indexes into _value in UTF-16 units, from 0 to its length. The
    /// selection lies between them in either order, and there is none when they are equal.
    /// _composingCaret counts within _composing instead.
    /// </summary>
    private int _caret, _anchor, _composingCaret;
    private float _scrolled;
    private bool _hasFocus, _showsCaret;
    private double _blinkFrom;

    /// <summary>Each change made by typing, or by setting <see cref="Value"/>.</summary>
    public event Action<string>? Changed;

    /// <summary>The player is done: Enter, or the field lost the keyboard.</summary>
    public event Action<string>? Ended;

    /// <summary>Enter was pressed; after <see cref="Ended"/>.</summary>
    public event Action<string>? Submitted;

    public string Value { get => _value; set => Change(value ?? "", true); }

    /// <summary>Shown while it is empty.</summary>
    public string Hint { get => _hint; set => SetLook(ref _hint, value); }

    public TextStyle Style { get => _style; set => Set(ref _style, value); }

    public Align Align { get => _align; set => SetLook(ref _align, value); }

    /// <summary>0 = any.</summary>
    public int MaxLength { get; set; }

    /// <summary>Letters that may be typed; null = all.</summary>
    public Func<char, bool>? Accepts { get; set; }

    /// <summary>The selected text, or "".</summary>
    public string Selection => _value[Math.Min(_caret, _anchor)..Math.Max(_caret, _anchor)];

    public void SetQuietly(string? value) => Change(value ?? "", false);

    public void SelectAll() => Move(_value.Length, 0);

    /// <summary>Gives it the keyboard.</summary>
    public void Focus() => Canvas.Of(Object)?.Focus(this);

    private void Change(string value, bool tell)
    {
        if (_value == value)
            return;
        _value = value;
        // A shorter text pulls both ends in before Changed is raised, or Selection would reach
        // past the end: a caret at 5 goes to 2 when "hello" becomes "hi".
        _caret = Math.Min(_caret, value.Length);
        _anchor = Math.Min(_anchor, value.Length);
        Redraw();
        if (tell)
            Raise(Changed, value);
    }

    /// <summary>
    /// Without an anchor the selection collapses to the caret. Only the caret is clamped, so an
    /// anchor must already be an index into the present text.
    /// </summary>
    private void Move(int caret, int? anchor = null)
    {
        _caret = Math.Clamp(caret, 0, _value.Length);
        _anchor = anchor ?? _caret;
        ShowCaret();
    }

    private void ShowCaret()
    {
        (_showsCaret, _blinkFrom) = (true, Clock.RealTime);
        Redraw();
    }

    /// <summary>Puts text in the place of the selection.</summary>
    private void Insert(string text)
    {
        // Line breaks and tabs are control characters, so pasted lines run together into one.
        // Accepts is asked about single chars, which means twice for an emoji made of two.
        text = string.Concat(text.Where(c => !char.IsControl(c) && Accepts?.Invoke(c) != false));
        int from = Math.Min(_caret, _anchor), to = Math.Max(_caret, _anchor);
        if (MaxLength > 0)
        {
            // The selection makes room, as it is about to go: with a MaxLength of 5 and two
            // letters of "hello" selected, pasting "abc" has room for 5 - (5 - 2) = 2 and puts in
            // "ab". The lower bound of 0 serves a value set by code that is longer than the limit.
            int room = Math.Clamp(MaxLength - (_value.Length - (to - from)), 0, text.Length);
            // Half an emoji is no text.
            text = text[..(room > 0 && char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];
        }
        // Empty text goes on while something is selected: that is how Backspace, Delete and
        // cutting remove it.
        if (text.Length == 0 && from == to)
            return;
        string value = _value[..from] + text + _value[to..];
        _caret = _anchor = from + text.Length;
        _value = value;
        ShowCaret();
        Raise(Changed, value);
    }

    bool IFocus.CanFocus => IsInteractable;

    bool IFocus.TakesText => IsInteractable;

    void IFocus.OnText(string text)
    {
        _composing = "";
        Insert(text);
    }

    void IFocus.OnComposing(string text, int caret)
    {
        (_composing, _composingCaret) = (text, Math.Clamp(caret, 0, text.Length));
        ShowCaret();
    }

    /// <summary>
    /// Stays where the composed text begins, as _composing is not counted.
    /// </summary>
    SKRect IFocus.CaretBox
    {
        get
        {
            var inner = Object.Inner;
            return SKRect.Create(TextLeft(inner) + Fonts.Width(_value[.._caret], _style), inner.Top, 1, inner.Height);
        }
    }

    public override void OnFocus()
    {
        (_hasFocus, _valueAtFocus) = (true, _value);
        Show(PanelState.On, true);
        ShowCaret();
    }

    /// <summary>
    /// Text still being composed is dropped, not inserted. The state is settled before Ended is
    /// raised, and a field left after Enter raises it a second time.
    /// </summary>
    public override void OnBlur()
    {
        _hasFocus = false;
        _composing = "";
        _anchor = _caret;
        Show(PanelState.On, false);
        Raise(Ended, _value);
    }

    public override bool OnKey(KeyPress press)
    {
        if (!IsInteractable)
            return false;
        // Until its letters are chosen, keys belong to the input method.
        if (_composing.Length > 0)
            return true;
        int? anchor = press.Shift ? _anchor : null;
        switch (press.Key)
        {
            // This case and the next must stand before the plain arrows: with 2 to 5 selected,
            // Left goes to 2 and Right to 5, without a further step.
            case Key.Left when _caret != _anchor && !press.Shift:
                Move(Math.Min(_caret, _anchor));
                return true;
            case Key.Right when _caret != _anchor && !press.Shift:
                Move(Math.Max(_caret, _anchor));
                return true;
            case Key.Left:
                Move(press.Control ? WordBefore(_caret) : Before(_caret), anchor);
                return true;
            case Key.Right:
                Move(press.Control ? WordAfter(_caret) : After(_caret), anchor);
                return true;
            case Key.Home:
                Move(0, anchor);
                return true;
            case Key.End:
                Move(_value.Length, anchor);
                return true;
            case Key.Backspace:
                // With nothing selected, the letter or word before the caret is selected first and
                // then removed. At the start of the text the selection stays empty and Insert does
                // nothing.
                if (_caret == _anchor)
                    _anchor = press.Control ? WordBefore(_caret) : Before(_caret);
                Insert("");
                return true;
            case Key.Delete:
                if (_caret == _anchor)
                    _anchor = press.Control ? WordAfter(_caret) : After(_caret);
                Insert("");
                return true;
            case Key.A when press.Control:
                SelectAll();
                return true;
            case Key.C or Key.X when press.Control:
                if (Selection.Length > 0)
                    Clipboard.Text = Selection;
                if (press.Key == Key.X)
                    Insert("");
                return true;
            case Key.V when press.Control:
                Insert(Clipboard.Text);
                return true;
            case Key.Enter:
                Raise(Ended, _value);
                Raise(Submitted, _value);
                return true;
            // Taken only while there is a change to undo; the setter raises Changed for it.
            case Key.Escape when _value != _valueAtFocus:
                Value = _valueAtFocus;
                return true;
            default:
                // Letters come as text; they are no short cuts while somebody types.
                return press.Key is >= Key.A and <= Key.Digit9 or Key.Space && !press.Control;
        }
    }

    /// <summary>Where the letter before it begins; accents and emoji are one letter.</summary>
    private int Before(int at)
    {
        // The indexes at which letters start, in rising order, so the last one below the given
        // place wins. For "a" and an emoji of two chars they are 0 and 1: from 3 it goes to 1, not
        // to 2.
        int[] starts = StringInfo.ParseCombiningCharacters(_value);
        int before = 0;
        foreach (int start in starts)
            if (start < at)
                before = start;
        return before;
    }

    /// <summary>
    /// Array.Find gives 0 when no letter starts later, which the test for more than 0 tells apart
    /// from a find; the end of the text is then next.
    /// </summary>
    private int After(int at) => Array.Find(StringInfo.ParseCombiningCharacters(_value), start => start > at) is > 0 and int next ? next : _value.Length;

    /// <summary>
    /// Passes the spaces first and then the word: in "ab cd " it goes from 6 to 3. Only the plain
    /// space parts words.
    /// </summary>
    private int WordBefore(int at)
    {
        while (at > 0 && _value[at - 1] == ' ')
            at--;
        while (at > 0 && _value[at - 1] != ' ')
            at--;
        return at;
    }

    /// <summary>
    /// Stops where the next word starts, not where this one ends: in "ab cd" it goes from 0 to 3.
    /// </summary>
    private int WordAfter(int at)
    {
        while (at < _value.Length && _value[at] != ' ')
            at++;
        while (at < _value.Length && _value[at] == ' ')
            at++;
        return at;
    }

    bool IPointerDrag.DragsAtOnce => true;

    Cursor ICursor.Cursor => IsInteractable ? Cursor.Text : Cursor.Arrow;

    void IPointerDrag.OnDragBegin(Pointer pointer) => Move(CaretAt(pointer));

    void IPointerDrag.OnDrag(Pointer pointer) => Move(CaretAt(pointer), _anchor);

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        // The word is found from the caret, not from the pointer: in "ab cd" with the caret at 1
        // it selects 0 to 3, the space included. After steps into the word first; from 3,
        // WordBefore alone would go back to 0.
        if (pointer.ClickCount == 2)
            Move(WordAfter(_caret), WordBefore(After(_caret)));
        else if (pointer.ClickCount > 2)
            SelectAll();
    }

    private int CaretAt(Pointer pointer)
    {
        float x = pointer.In(Object).X - TextLeft(Object.Inner);
        int best = 0;
        float nearest = Math.Abs(x);
        // Only starts of letters and the end are tried, so the caret does not land inside an
        // emoji. With two letters 10 wide each and x at 14, the distances are 14, 4 and 6, and
        // index 1 wins; a tie keeps the earlier place.
        foreach (int at in StringInfo.ParseCombiningCharacters(_value).Append(_value.Length))
        {
            float distance = Math.Abs(x - Fonts.Width(_value[..at], _style));
            if (distance < nearest)
                (best, nearest) = (at, distance);
        }
        return best;
    }

    void IFrame.OnFrame()
    {
        if (!_hasFocus)
            return;
        // Visible for the first half of each 1.1 seconds since ShowCaret last ran: hidden at 0.6,
        // back at 1.2.
        bool shows = (Clock.RealTime - _blinkFrom) % (BlinkSeconds * 2) < BlinkSeconds;
        if (shows == _showsCaret)
            return;
        _showsCaret = shows;
        Redraw();
    }

    protected internal override bool HasSize => true;

    protected internal override float LeastWidth => 40;

    protected internal override SKSize OnMeasure(float width) => new(200, _style.Size * 1.4f);

    private float TextLeft(SKRect room)
    {
        float width = Fonts.Width(_value, _style);
        return width > room.Width ? room.Left - _scrolled : _align switch
        {
            Align.Centre => room.MidX - width / 2,
            Align.End => room.Right - width,
            _ => room.Left,
        };
    }

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        var p = Object.Padding;
        var room = new SKRect(box.Left + p.Left, box.Top + p.Top, box.Right - p.Right, box.Bottom - p.Bottom);
        var ink = IsInteractable ? _style.Colour.Alpha > 0 ? _style.Colour : g.Ink : "muted";
        if (_value.Length == 0 && _composing.Length == 0)
            g.Text(_hint, room, _style, "muted", _align);
        string shown = _value.Insert(_caret, _composing);
        int caret = _caret + (_composing.Length > 0 ? _composingCaret : 0);
        float At(int letters) => Fonts.Width(shown[..letters], _style);
        // The text scrolls just as far as the caret needs. In a room of 100 with a text of 150 and
        // the caret at 120, it moves from 0 to 120 - 100 + 2 = 22; when the caret then goes to 10,
        // it moves back to 10. The 2 keeps space for the caret at the right edge, and a text that
        // fits is not scrolled.
        float caretX = At(caret), width = At(shown.Length);
        // Not Math.Clamp: letters that are joined, as in Arabic, can be wider before the caret than all together.
        _scrolled = width <= room.Width ? 0
            : Math.Min(Math.Max(_scrolled, caretX - room.Width + 2), Math.Min(caretX, Math.Max(0, width - room.Width + 2)));
        float left = _composing.Length > 0 && _scrolled == 0 && _align == Align.Start ? room.Left : TextLeft(room);
        g.Canvas.Save();
        // The margin lets the line under composed text show, which reaches 1.5 below the letters'
        // band.
        g.Canvas.ClipRect(SKRect.Inflate(room, 2, 4));
        float top = room.MidY - _style.Size * 0.7f, bottom = room.MidY + _style.Size * 0.7f;
        if (_hasFocus && _caret != _anchor)
            g.Fill(new(left + At(Math.Min(_caret, _anchor)), top, left + At(Math.Max(_caret, _anchor)), bottom), ((Colour)"accent").WithAlpha(0.4f), 2);
        g.Run(Fonts.Shape(shown, _style), left, room.MidY + _style.Size * Fonts.MiddleOfCapitals, ink);
        if (_composing.Length > 0)
            g.Fill(new(left + At(_caret), bottom, left + At(_caret + _composing.Length), bottom + 1.5f), "accent");
        if (_hasFocus && _showsCaret)
            g.Fill(SKRect.Create(left + caretX, top, 1.5f, bottom - top), "accent");
        g.Canvas.Restore();
    }
}
