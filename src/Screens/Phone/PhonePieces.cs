using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>What takes the place of parts that are too wide for a phone.</summary>
internal static class PhonePieces
{
    /// <summary>What the first view of a table shows even if another one has it, too.</summary>
    private static readonly BplayerOrder?[] Always = [PlayerTables.Position.Order, PlayerTables.Age.Order, PlayerTables.Rating.Order, PlayerTables.Skill.Order, PlayerTables.Potential.Order, PlayerTables.State.Order];

    /// <summary>The first view leaves out what another one shows.</summary>
    public static IReadOnlyList<(string Title, PlayerColumn[] Columns)> Shorten(IReadOnlyList<(string Title, PlayerColumn[] Columns)> views)
    {
        var elsewhere = views.Skip(1).SelectMany(view => view.Columns).Select(column => column.Order).ToHashSet();
        return [(views[0].Title, [.. views[0].Columns.Where(column => Always.Contains(column.Order) || !elsewhere.Contains(column.Order))]), .. views.Skip(1)];
    }

    /// <summary>One button in place of a strip of tabs: it opens them as a list.</summary>
    public static UIPart_Tabs_Selector ViewSelector(IReadOnlyList<Toggle> tabs)
    {
        var label = Text(style: "button");
        var button = ButtonWith("button", label, Icon("down", 14, "muted"));
        return new UIPart_Tabs_Selector { Tabs = tabs, Button_Open = button, Text_Chosen = label }.On(Row(0, Row(0, [.. tabs]).Hidden(), button));
    }
}
