/*
 * Holds one choice out of a list of strings and lets the player change it by pointer or keys. Open
 * makes a row for each option and hands them to a Menu, which passes its key presses to Keys. A
 * click on a row or Enter ends in Choose, which closes the menu and sets Index. The marked row is
 * kept apart from the chosen index, so moving through the open list changes nothing yet.
 */
namespace Benchside.Engine;

/// <summary>One choice out of a list that opens below it.</summary>
public sealed class DropDown : Control, IPointerClick
{
    private IReadOnlyList<string> _options = [];
    private int _index = -1, _marked;
    private Menu? _menu;
    private readonly List<Panel> _rows = [];
    private ScrollView? _list;

    public event Action<int>? Changed;

    /// <summary>Shows the choice.</summary>
    public required Text Label { get; init; }

    /// <summary>A new list keeps the choice if it still has that place.</summary>
    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = value;
            // Only an index past the new end moves: 5 becomes 2 when three options are left, and
            // -1 when none are. Changed stays silent here.
            _index = Math.Min(_index, value.Count - 1);
            Label.Value = Value;
        }
    }

    /// <summary>-1 = nothing.</summary>
    public int Index { get => _index; set => Change(value, true); }

    public string Value => _index >= 0 && _index < _options.Count ? _options[_index] : "";

    public void SetQuietly(int index) => Change(index, false);

    private void Change(int index, bool tell)
    {
        // With three options, 7 becomes 2 and -4 becomes -1.
        index = Math.Clamp(index, -1, _options.Count - 1);
        if (index == _index)
            return;
        _index = index;
        Label.Value = Value;
        if (tell)
            Raise(Changed, index);
    }

    void IPointerClick.OnPointerClick(Pointer pointer) => Open();

    public override bool OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space or Key.Down))
            return false;
        Open();
        return true;
    }

    public void Open()
    {
        // Without options, Mark would clamp between 0 and -1, which throws.
        if (!IsInteractable || !IsRunning || _options.Count == 0)
            return;
        _rows.Clear();
        for (int i = 0; i < _options.Count; i++)
            _rows.Add(MakeRow(i));
        _list = Build.Scroll(2, [.. _rows]);
        _menu = Menu.Open(this, Build.Box("menu", Flow.Column, _list), Keys);
        Mark(Math.Max(0, _index));
    }

    private Panel MakeRow(int index)
    {
        var row = Build.Box("option", Flow.Row, Build.Text(null, "button"));
        row.Object.Children[0].Get<Text>()!.Value = _options[index];
        var button = row.Object.Add(new Button());
        button.Clicked += () => Choose(index);
        return row;
    }

    private void Choose(int index)
    {
        // Closed first, so whoever hears Changed finds the menu gone.
        _menu?.Close();
        Index = index;
    }

    private void Mark(int index)
    {
        // The mark stops at both ends and doesn't wrap round.
        _marked = Math.Clamp(index, 0, _rows.Count - 1);
        for (int i = 0; i < _rows.Count; i++)
            _rows[i].IsOn = i == _marked;
        _list!.Reveal(_rows[_marked].Object);
    }

    private bool Keys(KeyPress press)
    {
        switch (press.Key)
        {
            case Key.Up:
                Mark(_marked - 1);
                return true;
            case Key.Down:
                Mark(_marked + 1);
                return true;
            case Key.Enter or Key.Space:
                Choose(_marked);
                return true;
            default:
                return false;
        }
    }
}
