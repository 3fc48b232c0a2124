namespace Benchside.Screens;

/// <summary>
/// Chooses one of a few values. It remembers the line that is on and answers when the player confirms; closed in any
/// other way, it answers nothing.
/// </summary>
public abstract class UIPopup_Select<T> : UIPopup_Base where T : notnull
{
    public required Text Text_Title { get; init; }

    public required ScrollList<T, UIPopup_Select_Box> RowsContainer { get; init; }

    public required Button Button_Confirmation { get; init; }

    /// <summary>What is chosen when the popup opens, and then what the player turned on.</summary>
    protected T? Selected { get; private set; }

    protected override void OnInit() => Button_Confirmation.Clicked += () =>
    {
        // The answer may show the next popup.
        var answer = Answer();
        Close();
        answer?.Invoke();
    };

    protected override void OnClose() { }

    protected void Open(IReadOnlyList<T> values, T? selected)
    {
        Selected = selected;
        SelectionTemplates.Fit(RowsContainer, values.Count);
        RowsContainer.Items = values;
        RowsContainer.Reveal(Math.Max(0, values.ToList().FindIndex(IsSelected)));
    }

    public void Fill(UIPopup_Select_Box box, T value)
    {
        Show(box, value);
        box.SetUp(() => Selected = value, IsSelected(value));
    }

    protected virtual bool IsSelected(T value) => EqualityComparer<T>.Default.Equals(value, Selected);

    /// <summary>The picture and text of a line.</summary>
    protected abstract void Show(UIPopup_Select_Box box, T value);

    /// <summary>Tells whoever asked what is selected now.</summary>
    protected abstract Action? Answer();
}

/// <summary>A line of such a popup.</summary>
public sealed class UIPopup_Select_Box : VarnoBehaviour
{
    private Action? onSelected;

    public required Toggle Toggle_Select { get; init; }

    public required Image Image_Element { get; init; }

    public required Text Text_Element { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Select.Changed += isOn =>
        {
            if (isOn)
                onSelected?.Invoke();
        };
    }

    /// <summary>Reports only what the player does.</summary>
    public void SetUp(Action select, bool isSelected)
    {
        onSelected = select;
        Toggle_Select.SetQuietly(isSelected);
    }

    public void Show(string? text, Picture? picture = null, bool isAvailable = true)
    {
        (Text_Element.Value, Image_Element.Picture) = (text, picture);
        Image_Element.Object.Active = picture is not null;
        Toggle_Select.IsInteractable = isAvailable;
    }
}
