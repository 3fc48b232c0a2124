using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>A line of a list of which one is chosen.</summary>
public sealed class ChoiceRow : Component
{
    private Action? choose;

    public required Button Button_Choose { get; init; }

    public required Text Text_Name { get; init; }

    /// <summary>A flag or an emblem before the name.</summary>
    public Image? Image_Choice { get; init; }

    public static Template<ChoiceRow> Template { get; } = new("choice", () =>
    {
        var name = Text(style: "button");
        var button = ButtonWith("row", name.Grow());
        return new ChoiceRow { Button_Choose = button, Text_Name = name }.On(button);
    });

    public static Template<ChoiceRow> Pictured { get; } = new("choice", () =>
    {
        var (picture, name) = (Image(null, 28, 22), Text(style: "button"));
        var button = ButtonWith("row", picture, name.Grow());
        return new ChoiceRow { Button_Choose = button, Image_Choice = picture, Text_Name = name }.On(button);
    });

    protected override void OnCreated() => Button_Choose.Clicked += () => choose?.Invoke();

    public void SetUp(string name, bool isChosen, Action onChoose)
    {
        (choose, Text_Name.Value) = (onChoose, name);
        Object.Get<Panel>()!.IsOn = isChosen;
    }
}
