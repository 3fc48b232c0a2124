using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class HomeTemplates
{
    private static readonly Template<UIHome_Team_Condition_Row> PlayerInNeed = new("player", () =>
    {
        var (name, reason) = (Text(style: "name").Grow(), Text(style: "note"));
        return new UIHome_Team_Condition_Row { Text_Name = name, Text_Reason = reason }.On(Box("row", Flow.Row, name, reason));
    });

    public static UIHome Screen() => new UIHome().On(ShellTemplates.Screen(
        Grid(12, 16, Condition().Span(4).Grow()).Grow()));

    /// <summary>What the manager should see to before the next match.</summary>
    private static Panel Condition()
    {
        var rows = List<CBplayer, UIHome_Team_Condition_Row>(PlayerInNeed, (row, bplayer) => row.SetUp(bplayer), rowHeight: 40, empty: "_ui_home_all_fit");
        var card = Card("_ui_home_squad", rows);
        new UIHome_Team_Condition { Rows = rows }.On(card);
        return card;
    }
}
