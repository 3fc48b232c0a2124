using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    private Canvas Show(Component screen, float width = 1000, float height = 600)
    {
        var canvas = game.Stage.Root.Add(new SceneObject("canvas")).Add(new Canvas(width, height));
        canvas.Object.Add(screen.Object);
        canvas.Arrange();
        return canvas;
    }

    private static Panel Part(string name, float width = 0, float height = 0) => Column(0).Size(width, height).Named(name);

    private static string Boxes(SceneObject o) => string.Join(" ", o.Children.Select(child =>
    {
        var box = child.CanvasBox;
        return $"{child.Name}:{box.Left:0.#},{box.Top:0.#},{box.Width:0.#}x{box.Height:0.#}";
    }));

    public static TheoryData<string, Func<Panel>, string> Cases => new()
    {
        { "a row centres, shares out what is left and keeps gaps", () => Row(10, Part("a", 100, 20), Part("b", 0, 40).Grow(), Part("c", 0, 10).Grow(3)),
            "a:0,290,100x20 b:110,280,220x40 c:340,295,660x10" },
        { "a column fills its width and gives the rest to what grows", () => Column(10, Part("a", 0, 20), Part("b").Grow(), Part("c", 50, 20).Right()),
            "a:0,0,1000x20 b:0,30,1000x540 c:950,580,50x20" },
        { "a stack pins, fills and centres", () => Stack(Part("a"), Part("b", 100, 100).Centred(), Part("c", 10, 10).Pinned(right: 5, top: 5),
            Part("d").Pinned(10, 20, 30, 40)),
            "a:0,0,1000x600 b:450,250,100x100 c:985,5,10x10 d:10,20,960x540" },
        { "a grid keeps its columns in every row", () => Grid(4, 20, Part("a", 0, 50).Span(3), Part("b", 0, 80), Part("c", 0, 30).Span(2),
            Part("d").Span(2).Grow()),
            "a:0,0,745x50 b:765,0,235x80 c:0,100,490x30 d:510,100,490x500" },
        { "a wrapping row goes on below", () => Wrap(10, Part("a", 600, 20), Part("b", 390, 30), Part("c", 20, 20)),
            "a:0,5,600x20 b:610,0,390x30 c:0,40,20x20" },
        { "what is hidden leaves no gap", () => Row(10, Part("a", 10, 10), Part("b", 10, 10).Hidden(), Part("c", 10, 10)).Top(),
            "a:0,0,10x10 b:0,0,0x0 c:20,0,10x10" },
        { "of too many parts the largest gives way, as far as it can", () => Row(0, Part("a", 700, 10),
            Text("A long text that is wider than the room beside it").Named("b"), Text("12,480").Named("c")),
            "a:0,295,700x10 b:700,288.5,243x23 c:943,288.5,57x23" },
    };

    [Theory, MemberData(nameof(Cases))]
    public void Boxes_lie_where_the_words_say(string why, Func<Panel> build, string expected)
    {
        var panel = build();
        Show(panel);
        Assert.Equal((why, expected), (why, Boxes(panel.Object)));
    }

    [Fact]
    public void A_change_deep_inside_moves_what_depends_on_it()
    {
        var text = Text("one");
        var below = Part("below", 0, 10);
        text.Wraps = true;
        var canvas = Show(Column(0, Card("caption", text), below));
        float before = below.Object.CanvasBox.Top;
        text.Value = "one\ntwo\nthree";
        Assert.Equal(before + 2 * MathF.Ceiling(text.Style.Size * text.Style.LineHeight), below.Object.CanvasBox.Top);
        text.Object.Parent!.Active = false;
        Assert.Equal(0, below.Object.CanvasBox.Top);
        canvas.Draw(new SKCanvas(new SKBitmap(10, 10)));
        Assert.False(canvas.NeedsDrawing);
        text.Colour = "good";
        Assert.True(canvas.NeedsDrawing);
    }

    [Fact]
    public void A_long_list_scrolls_in_the_room_it_has()
    {
        var list = Scroll(0, [.. Enumerable.Range(0, 50).Select(i => Part($"{i}", 0, 40))]);
        var button = Button("below");
        var canvas = Show(Box("card", Flow.Column, list, button));
        Assert.Equal(600 - 20, button.Object.CanvasBox.Bottom);
        canvas.PointerMove(100, 100);
        canvas.Wheel(-1);
        game.Step(60);
        Assert.Equal(108, list.Scrolled);
        list.Position = 0;
        Assert.Equal(list.Object.CanvasBox.Bottom, list.Content.Children[^1].CanvasBox.Bottom);
    }
}
