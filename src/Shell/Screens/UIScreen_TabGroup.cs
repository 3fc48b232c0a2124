namespace Benchside.Shell;

/// <summary>Screens that share one bar of tabs.</summary>
/// <param name="mainText">Key of the title that stands above all of them.</param>
/// <param name="screens">In the order of the tabs.</param>
public sealed class UIScreen_TabGroup(string mainText, params UI_TYPE[] screens)
{
    public string MainText { get; } = mainText;

    public IReadOnlyList<UI_TYPE> GroupScreens { get; } = screens;
}
