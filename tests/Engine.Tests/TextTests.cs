/*
 * Checks rich text from its marks to its layout: which marks are read, how links are found and
 * clicked, and when a line counts as truncated. The parsing tests call RichText directly, while
 * the layout tests hang a text below a canvas of a chosen width and need an arrange, or a read of
 * CanvasBox, before they ask for results.
 */
using static Benchside.Engine.Build;

namespace Benchside.Engine.Tests;

public sealed class TextTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Unknown or malformed marks stay as text, and an unclosed mark runs to the end. In the
    /// crossed case the closing b also ends the u inside it, so the later closing u has nothing to
    /// close and is shown.
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <b>b</b> <color=#ff0000>c</color> <link=Team#4>d</link> <size=20>e</size>", "a b c d e")]
    [InlineData("1 < 2 and <foo> stay, </b> too", "1 < 2 and <foo> stay, </b> too")]
    [InlineData("<color=nonsense>x</color> <link> <size=many> <", "<color=nonsense>x</color> <link> <size=many> <")]
    [InlineData("<b>never closed <color=red>at all", "never closed at all")]
    [InlineData("<b><u>crossed</b> over</u>", "crossed over</u>")]
    public void Marks_are_read_and_all_else_is_text(string text, string plain) => Assert.Equal(plain, RichText.Plain(text));

    [Fact]
    public void A_name_that_looks_like_a_mark_shows_as_it_is() =>
        Assert.Equal("by <b>Bob</b>", RichText.Plain($"by {RichText.Escape("<b>Bob</b>")}"));

    [Fact]
    public void A_link_in_a_wrapped_text_is_found_and_followed()
    {
        var text = Paragraph("Some words that fill the first line and then <link=Bplayer#9>Emre Yıldız</link> again. 苍鹭队以一分险胜，苍鹭队以一分险胜。");
        var canvas = game.Stage.Root.Add(new SceneObject()).Add(new Canvas(300, 300));
        canvas.Object.Add(Column(0, text).Object);
        var links = new List<string>();
        text.LinkClicked += links.Add;
        // The handler that throws stands between two that record, so two entries in the list prove
        // that one failing listener does not silence the next.
        text.LinkClicked += _ => throw new InvalidOperationException("on purpose");
        text.LinkClicked += links.Add;
        canvas.Arrange();
        var box = text.LinkBoxes("Bplayer#9").First();
        Assert.True(box.Top > 20);
        canvas.Click(box.MidX, box.MidY);
        // Same x but far below the text: this click must add no link, and it takes the pointer off
        // the link, hence the arrow cursor.
        canvas.Click(box.MidX, 290);
        Assert.Equal(["Bplayer#9", "Bplayer#9"], links);
        Assert.Equal(Cursor.Arrow, canvas.Cursor);
    }

    [Theory, InlineData(60, true), InlineData(600, false)]
    public void A_line_without_room_says_so(float width, bool isTruncated)
    {
        var text = Text("Port Halden Herons");
        game.Stage.Root.Add(new SceneObject()).Add(new Canvas(width, 100)).Object.Add(text.Object);
        // Read for its effect: IsTruncated is only asked once the box has been worked out.
        _ = text.Object.CanvasBox;
        Assert.Equal(isTruncated, text.IsTruncated);
    }

    /// <summary>Whatever the width, what sticks to a marked word wraps with it.</summary>
    [Fact]
    public void A_comma_behind_a_name_is_never_cut_off()
    {
        // Steps of 3 from 100 to 397 move the line break across the names and the commas behind
        // them.
        for (int width = 100; width < 400; width += 3)
        {
            var text = Paragraph("Beaten: <b>Halden</b>, <b>Northport</b>, <b>Lakeside</b>, <b>Ferrow</b> and, after a long evening, <b>Marshgate</b>.");
            game.Stage.Root.Add(new SceneObject()).Add(new Canvas(width, 600)).Object.Add(Column(0, text).Object);
            _ = text.Object.CanvasBox;
            Assert.False(text.IsTruncated, $"{width}");
        }
    }
}
