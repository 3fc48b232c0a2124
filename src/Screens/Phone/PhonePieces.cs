using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>What takes the place of parts that are too wide for a phone.</summary>
internal static class PhonePieces
{
    /// <summary>What the first view of a table shows even if another one has it, too.</summary>
    private static readonly BplayerOrder?[] Always =
    [
        PlayerTables.Position.Order, PlayerTables.Age.Order, BplayerOrder.Average, BplayerOrder.Skill,
        PlayerTables.Potential.Order, PlayerTables.State.Order,
    ];

    /// <summary>What the columns may need beside face and name.</summary>
    private const float ColumnsWidth = 640;

    /// <summary>The first view leaves out what another one shows, and then what has no room.</summary>
    public static IReadOnlyList<PlayerView> Shorten(IReadOnlyList<PlayerView> views)
    {
        var elsewhere = views.Skip(1).SelectMany(view => view.Columns).Select(column => column.Order).ToHashSet();
        var first = views[0].Columns.Where(column => Always.Contains(column.Order) || !elsewhere.Contains(column.Order)).ToList();
        // A secret rating leaves two numbers in place of one.
        float most = PlayerPieces.HidesRatings ? ColumnsWidth - PlayerTables.Rating.Width : ColumnsWidth;
        while (first.Sum(column => column.Width) > most && first.FindLastIndex(column => !Always.Contains(column.Order)) is >= 0 and var least)
            first.RemoveAt(least);
        return [views[0] with { Columns = [.. first] }, .. views.Skip(1).Select(view => view with { Columns = [.. view.Columns.Select(Narrow)] })];
    }

    /// <summary>Numbers in place of bars, a year in place of a date.</summary>
    private static PlayerColumn Narrow(PlayerColumn column) =>
        column == PlayerTables.Position ? PlayerTables.FirstPosition
        : column.Order == BplayerOrder.Attack ? PlayerTables.Attack
        : column.Order == BplayerOrder.Defence ? PlayerTables.Defence
        : column.Order == BplayerOrder.Years ? PlayerTables.YearsShort
        : column == PlayerTables.State ? column with { Width = 84 }
        : column.Order == BplayerOrder.Salary || column.Order == BplayerOrder.Clause ? column with { Width = 130 }
        : column;

    /// <summary>Two entries beside each other below the one that goes on.</summary>
    public static Panel MainMenu(Button next, Button[] entries, Button exit, Button credits, Text version) => Stack(
        Column(10,
            Text(AppInfo.Name, "brand"), Text("_ui_mainmenu_claim", "title", "soft"), Space(), next.Size(560),
            Grid(2, 10, entries).Size(560).Left(),
            Space(), Row(12, exit, credits, Space(), version)),
        ShellTemplates.Curtain());

    /// <summary>The clubs, and the chosen one in a column that scrolls by itself.</summary>
    public static Panel SelectTeam(Component manager, Component offers, UISelectTeam_TeamSelected selected, Component squad) => Stack(
        Row(10, manager.Grow().High(), offers.Grow().High(), (selected.View = Scroll(0, selected)).Grow(0).Size(330)), ShellTemplates.Curtain(), squad);

    /// <summary>The next match, and below it what was played last and what comes after.</summary>
    public static Panel Calendar(Component next, (Text Title, Text Note) noMatch)
    {
        Panel[] matches = [.. Enumerable.Range(0, 5).Select(_ => HomeTemplates.OtherMatch("choice").Grow().High())];
        var place = Column(12, next, Row(8, [.. matches]));
        new UIFillData_Team_TopCalendar { nextMatch1 = next, Texts_NoMatch = noMatch }.On(place);
        new UIHome_Mobile_Calendar { matches = matches }.On(place);
        return place;
    }

    /// <summary>Parts that share one place, and the strip of tabs that chooses between them.</summary>
    private static (UIPart_TopNav_Popup Tabs, Panel Place) Tabbed(params (string Title, Component Part)[] parts)
    {
        var group = new ToggleGroup();
        Toggle[] tabs = [.. parts.Select((part, place) =>
        {
            var tab = Tab(part.Title, group);
            new UIPart_TopNav_Popup_Toggle { initialActive = place == 0, panelToShow = part.Part, m_toggle = tab }.On(tab);
            return tab;
        })];
        return (new UIPart_TopNav_Popup().On(Tabs(tabs)), Stack([.. parts.Select(part => part.Part.Top())]));
    }

    /// <summary>A popup whose parts have no room beside each other.</summary>
    public static (Panel Popup, UIPart_TopNav_Popup? Tabs) TabbedPopup(float width, Component close, Component foot,
        params (string Title, Component Part)[] parts)
    {
        var (tabs, place) = Tabbed(parts);
        return (ShellTemplates.Popup(width, Row(8, tabs, Space(), close), place, foot), tabs);
    }

    /// <summary>One button in place of a strip of tabs: it opens them as a list.</summary>
    /// <param name="title">Of the list.</param>
    public static UIPart_Tabs_Selector ViewSelector(IReadOnlyList<Toggle> tabs, string title = "_ui_popup_info_select_bplayers_info_list")
    {
        var label = Text(style: "button");
        var button = ButtonWith("button", label, Icon("down", 14, "muted"));
        return new UIPart_Tabs_Selector { Title = title, Tabs = tabs, Button_Open = button, Text_Chosen = label }
            .On(Row(0, Row(0, [.. tabs]).Hidden(), button));
    }
}
