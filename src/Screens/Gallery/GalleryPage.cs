/*
 * Puts together a player page from cards, and the same page with an offer popup over it. Page
 * takes one made-up player and hands him to the head and the contract card, while the attributes,
 * the season and the popup hold fixed sample values. The small helpers return finished panels and
 * keep no state, so each call gives a new page. The card spans of 4, 5 and 3 fill the twelve
 * columns, so widening one means narrowing another.
 */
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>A page as the game has many: a head, cards on twelve columns, a popup on top.</summary>
internal static class GalleryPage
{
    public static Panel Page()
    {
        // Index 3 is the player with number 4, as Make numbers from 1. The link Bplayer#4 in the
        // contract card holds the same number. At least four players must be made.
        var player = GalleryPlayer.Make(20)[3];
        var page = Column(16, Head(player), Grid(12, 16, Attributes().Span(4).Grow(), Season().Span(5), Contract(player).Span(3)).Grow());
        return page;
    }

    /// <summary>
    /// The order is the layering: the page at the bottom, the shade over it, the popup on top.
    /// </summary>
    public static Panel PageWithPopup() => Stack(Page(), Box("shade", Flow.Stack), Talks().Centred());

    /// <summary>
    /// Height is kept in whole centimetres, so 196 is shown as 1.96 m. The stars for potential are
    /// a fixed 4.5 and do not follow the player.
    /// </summary>
    private static Panel Head(GalleryPlayer player) => Box("card", Flow.Row,
        Photo(player.Name, 96),
        Column(6,
            Row(12, Text(player.Name, "page"), Image(player.Nation, 30, 20), Chip(Text("PG"), "blue"), Chip(Text("SG"), "#5aa2e833")),
            Row(10, Icon("shirt", 16, "muted"), Text("Port Halden Herons", "soft"), Text("·", "soft"), Text($"{player.Age} years", "soft"), Text("·", "soft"),
                Text($"{player.Height / 100f:0.00} m", "soft"))),
        Space(),
        Fact("Role", Text("Starter", "title")),
        Space(12),
        Fact("Potential", Stars(4.5f)),
        Space(12),
        Row(14, Bar(100, player.Overall, SliderLook.Ring, "good").Size(84, 84), Fact("Rating", Text(player.Overall.ToString(), "number"))));

    private static Panel Fact(string title, Component value) => Column(4, Text(title, "caption"), value);

    private static Component Photo(string name, float size)
    {
        // Takes the first letter of each part between spaces: Jonas Brandt gives JB, and a last
        // name of two words gives three letters. An empty name or a double space leaves an empty
        // part, and part[0] then throws.
        string initials = string.Concat(name.Split(' ').Select(part => part[0]));
        var photo = Stack(Text(initials, size > 60 ? "page" : "name").Centred()).Size(size, size);
        // A radius of half the size turns the square into a circle.
        photo.Style = new BoxStyle { Fill = "#2c4a75", FillBelow = "#1b2c48", Radius = size / 2, Ink = "text" };
        return photo;
    }

    private static Panel Attributes()
    {
        // Takes the place of the imported Line inside this method. The fixed widths of 120 and 28
        // give the bars the same start and end in all rows.
        static Panel Line(string name, int value, Colour colour) =>
            Row(14, Text(name, "table").Size(120), Bar(100, value, colour: colour).Grow(), Text(value.ToString(), "name").Aligned(Align.End).Size(28));
        return Card("Attributes",
            Text("Physical", "note", "#e8913a"), Line("Speed", 88, "#e8913a"), Line("Resistance", 71, "#e8913a"), Line("Power", 64, "#e8913a"),
            Line("Jump", 79, "#e8913a"), Space(4),
            Text("Attack", "note", "#5aa2e8"), Line("Two points", 84, "#5aa2e8"), Line("Three points", 91, "#5aa2e8"), Line("Free throws", 93, "#5aa2e8"),
            Line("Passing", 82, "#5aa2e8"), Line("Dribbling", 86, "#5aa2e8"), Space(4),
            Text("Defence", "note", "#3fb27f"), Line("Marking", 66, "#3fb27f"), Line("Rebound", 41, "#3fb27f"), Line("Steal", 74, "#3fb27f"));
    }

    private static Panel Season()
    {
        // The twelve values add up to 282, which is the 23.5 points a match written above the
        // chart. Change both together.
        var chart = Chart(false, new Series([21, 17, 30, 12, 25, 19, 33, 28, 22, 18, 26, 31], "accent"));
        chart.Labels = [.. Enumerable.Range(1, 12).Select(i => $"{i}")];
        static Panel Average(string title, string value) => Column(2, Text(value, "number"), Text(title, "caption")).Grow();
        return Card("This season",
            Row(12, Average("Points", "23.5"), Average("Rebounds", "4.1"), Average("Assists", "7.8"), Average("Minutes", "33")),
            Line(),
            Text("Points in the last matches", "note"),
            chart.Grow());
    }

    private static Panel Contract(GalleryPlayer player)
    {
        // Hides the Fact of the class within this method: here the name stands left and the value
        // is pushed to the right edge, instead of the title standing over the value.
        static Panel Fact(string name, string value) => Row(8, Text(name, "soft"), Space(), Text(value, "name"));
        return Card("Contract",
            Column(2, Text("€ 4,380,000", "number", "good"), Text("a year until 2029", "note")),
            Line(),
            Fact("Release clause", "€ 12,000,000"), Fact("Role", "Starter"), Fact("Bonus", "League title"), Fact("Happiness", "High"),
            Line(),
            Paragraph($"<link=Bplayer#4>{player.Name}</link> is happy here. His agent expects talks <b>before June</b>."),
            Space(),
            Column(8, Button("Talk about a new contract", "main"), Button("Put on the list", "outline"), Button("Release", "danger")));
    }

    private static Panel Talks()
    {
        // Puts the title over a field between minus and plus. The value is plain text that already
        // has its separators, so nothing is parsed or formatted here.
        static Panel Number(string title, string value)
        {
            var field = Field().With(field => field.Align = Align.Centre);
            field.Value = value;
            return Column(6, Text(title, "caption"), Row(6, Button(null, "button", "minus"), field.Grow(), Button(null, "button", "plus")));
        }
        return Box("popup", Flow.Column,
            Row(16, Photo("Jonas Brandt", 56), Column(2, Text("Offer to Jonas Brandt", "title"), Text("SF  ·  26 years  ·  Granite City", "note")), Space(),
                Button(null, "quiet", "close").Top()),
            Row(24, Number("Salary a year", "1,450,000").Grow(), Number("Seasons", "3").Grow()),
            Row(24, Number("Fee", "4,500,000").Grow(),
                Column(6, Text("Role", "caption"), DropDown("Starter", "Sixth man", "Bench").With(role => role.SetQuietly(0))).Grow()),
            Column(4, Switch("House and car", true), Switch("Travel allowance"), Switch("Bonus for the league title", true)),
            Row(12, Text("He smiles. You are getting close.", "soft"), Space(), Button("Close", "outline"), Button("Send the offer", "main"))).Size(760);
    }
}
