/*
 * Drives the engine's widgets as a player would, with pointer, wheel, keys and typed text sent to
 * a Canvas, and compares what their events reported. Show builds a canvas around the given parts,
 * handlers write into the shared list heard, and Heard returns that list as one string and empties
 * it. The order of events is therefore part of most expectations, and an assertion on Heard covers
 * only what came after the previous one. Time passes only through game.Step, which tests of
 * scrolling, dragging and closing menus call between inputs.
 */
using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Makes a new 800 by 600 canvas on every call and arranges it at once, so boxes can be read
    /// and clicked straight away. Handlers that should hear the first input have to be attached
    /// before that input, not before this call.
    /// </summary>
    private Canvas Show(params Component[] parts)
    {
        var canvas = game.Stage.Root.Add(new SceneObject("canvas")).Add(new Canvas(800, 600));
        canvas.Object.Add(Column(10, parts).Object);
        canvas.Arrange();
        return canvas;
    }

    /// <summary>
    /// Reading empties the list, so a second call straight after gives an empty string. Tests use
    /// that to prove that a step was silent.
    /// </summary>
    private string Heard()
    {
        string text = string.Join(", ", heard);
        heard.Clear();
        return text;
    }

    /// <summary>
    /// Exactly one toggle stays on while AllowsAllOff is false, so clicking the one that is already
    /// on does nothing. SetQuietly moves the choice to c and switches b off with no event from
    /// either. Once AllowsAllOff is set, a click on c leaves the group with no active toggle.
    /// </summary>
    [Fact]
    public void Of_a_group_one_is_on_and_the_old_one_tells_first()
    {
        var group = new ToggleGroup();
        var toggles = new[] { "a", "b", "c" }.Select(name =>
        {
            // Tab receives its first state before the handler is attached, so the initial "a"
            // being on is not heard.
            var toggle = Tab(name, group, name == "a");
            toggle.Changed += isOn => heard.Add($"{name} {isOn}");
            return toggle;
        }).ToArray();
        var canvas = Show(toggles);
        canvas.Click(toggles[1].Object);
        Assert.Equal("a False, b True", Heard());
        canvas.Click(toggles[1].Object);
        Assert.Equal("", Heard());
        toggles[2].SetQuietly(true);
        Assert.Equal("", Heard());
        Assert.Same(toggles[2], group.Active);
        group.AllowsAllOff = true;
        canvas.Click(toggles[2].Object);
        Assert.Equal("c False", Heard());
        // A toggle that is not interactable must ignore the click, so the group still has nothing
        // active.
        toggles[0].IsInteractable = false;
        canvas.Click(toggles[0].Object);
        Assert.Null(group.Active);
    }

    /// <summary>
    /// Pressing the middle of a 1 to 5 slider sets 3, and that change is told before the drag
    /// start. Dragging 300 past the right end stops at 5. The button around the slider must stay
    /// silent, since the slider has taken the press.
    /// </summary>
    [Fact]
    public void A_slider_tells_its_drag_and_is_no_click()
    {
        var slider = Slider(1, 5, 2, isWhole: true).Size(200);
        slider.Changed += value => heard.Add($"{value}");
        slider.DragStarted += value => heard.Add($"from {value}");
        slider.DragEnded += value => heard.Add($"to {value}");
        var row = Row(0, slider);
        row.Object.Add(new Button()).Clicked += () => heard.Add("clicked");
        var canvas = Show(row);
        var box = slider.Object.CanvasBox;
        canvas.PointerMove(box.MidX, box.MidY);
        canvas.PointerDown();
        canvas.PointerMove(box.Right + 300, box.MidY);
        canvas.PointerUp();
        Assert.Equal("3, from 3, 5, to 5", Heard());
        // The old value 5 lies below the new range and is pulled up to 10, without an event: the
        // next Heard is still empty.
        slider.SetRange(10, 20);
        Assert.Equal(10, slider.Value);
        slider.SetQuietly(float.NaN);
        Assert.Equal((10, ""), (slider.Value, Heard()));
        // Infinity is ignored rather than clamped to 20, as no "20" is heard. The 12.4 after it is
        // rounded because the slider is whole.
        slider.Value = float.PositiveInfinity;
        slider.Value = 12.4f;
        Assert.Equal("12", Heard());
    }

    /// <summary>
    /// Left of the bar is the text typed first, right of it the keys, parted by spaces: ^ adds
    /// Control, + adds Shift, and ! types the rest as text. In "one|Left +Left ^X" the caret goes
    /// before the e, Shift selects the n, and the cut leaves "oe". The accented e and the thumb
    /// with its skin tone each consist of several chars but count as one step for Left and
    /// Backspace.
    /// </summary>
    public static TheoryData<string, string> Typing => new()
    {
        { "one two|Home Delete Delete", "e two" },
        { "one two|^Backspace", "one " },
        { "one|^A ^C End ^V ^V", "oneoneone" },
        { "one|Left +Left ^X", "oe" },
        { "e\u0301a👍🏽|Left Backspace", "e\u0301👍🏽" },
        { "e\u0301a👍🏽|Backspace Backspace Backspace", "" },
        { "one|Left Left !-", "o-ne" },
    };

    [Theory, MemberData(nameof(Typing))]
    public void Keys_edit_a_text(string typed, string expected)
    {
        var field = Field();
        var canvas = Show(field);
        canvas.Click(field.Object);
        var parts = typed.Split('|');
        canvas.TextInput(parts[0]);
        // Splitting at spaces means that neither a key nor text after ! can contain one. TrimStart
        // removes the prefix before the name is parsed, so an unknown key name throws and fails
        // the case.
        foreach (string key in parts[1].Split(' '))
            if (key[0] == '!')
                canvas.TextInput(key[1..]);
            else
                canvas.KeyDown(Enum.Parse<Key>(key.TrimStart('^', '+')), key[0] == '^' ? Modifiers.Control : key[0] == '+' ? Modifiers.Shift : Modifiers.None);
        Assert.Equal(expected, field.Value);
    }

    /// <summary>
    /// Filtering, length limit and composing act together here. From "7", typing "a1b2" keeps the
    /// digits and gives "712"; of "345" only the 3 still fits into four places. Ended comes once,
    /// when Tab moves the focus on.
    /// </summary>
    [Fact]
    public void A_field_tells_each_change_and_once_that_the_player_is_done()
    {
        var field = Field();
        field.MaxLength = 4;
        field.Accepts = char.IsDigit;
        field.Changed += value => heard.Add(value);
        field.Ended += value => heard.Add($"done {value}");
        var canvas = Show(field, Button("elsewhere"));
        field.SetQuietly("7");
        // Tab brings the focus into the field, and End puts the caret behind the 7 that was set
        // quietly.
        canvas.KeyDown(Key.Tab);
        canvas.KeyDown(Key.End);
        canvas.TextInput("a1b2");
        // While "34" is still being composed, Backspace must not touch the text already entered,
        // so the value stays "712".
        canvas.Composing("34", 2);
        canvas.KeyDown(Key.Backspace);
        Assert.Equal("712", field.Value);
        canvas.TextInput("345");
        canvas.KeyDown(Key.Tab);
        Assert.Equal("712, 7123, done 7123", Heard());
    }

    /// <summary>
    /// The limit counts chars, and the thumb takes two of them. With "a" already in, one place is
    /// left, and the emoji is dropped whole instead of being split into half a surrogate pair.
    /// </summary>
    [Fact]
    public void A_field_takes_whole_letters_where_its_caret_is_and_none_while_greyed()
    {
        var field = Field();
        (field.MaxLength, field.Align) = (2, Align.Centre);
        var canvas = Show(field);
        canvas.Click(field.Object);
        // An empty centred field has its caret in the middle, with one unit of tolerance.
        Assert.Equal(field.Object.CanvasBox.MidX, canvas.CaretBox.Left, 1f);
        canvas.TextInput("a👍");
        Assert.Equal("a", field.Value);
        // The field was focused before it was greyed, so this shows that focus alone does not let
        // a key change the text.
        field.IsInteractable = false;
        canvas.KeyDown(Key.Backspace);
        Assert.Equal("a", field.Value);
    }

    /// <summary>There a letter takes less room before another than at the end: without the last one the text is wider.</summary>
    [Fact]
    public void A_field_is_drawn_while_the_caret_stands_in_a_long_Arabic_text()
    {
        var field = Field();
        var canvas = Show(field);
        canvas.Click(field.Object);
        canvas.TextInput(new string('س', 80) + "ا");
        // Puts the caret between the last two letters, so that the text before it is measured
        // without the letter that shaped its ending.
        canvas.KeyDown(Key.Left);
        canvas.Picture().Dispose();
        // An exception while painting ends up in the game's log instead of reaching the test, so
        // the log has to be searched for it.
        Assert.DoesNotContain(game.Lines, line => line.Contains(nameof(ArgumentException)));
    }

    /// <summary>
    /// Three ways to take an object out of play, each behind the same switch. IsDeaf has the
    /// opposite sense of the other two, hence the negation.
    /// </summary>
    public static TheoryData<string, Action<SceneObject, bool>> Hiding => new()
    {
        { "switched off", (o, isThere) => o.Active = isThere },
        { "invisible", (o, isThere) => o.Visible = isThere },
        { "deaf", (o, isThere) => o.IsDeaf = !isThere },
    };

    /// <summary>
    /// Enter after hiding must not press the button that had the focus, so "clicked" is heard once,
    /// from the real click. The field then tells "done" a single time for being hidden and for the
    /// click elsewhere, and showing it again does not give the focus back.
    /// </summary>
    [Theory, MemberData(nameof(Hiding))]
    public void What_is_hidden_loses_the_keyboard(string how, Action<SceneObject, bool> show)
    {
        var (button, field) = (Button("button"), Field());
        button.Clicked += () => heard.Add("clicked");
        field.Ended += _ => heard.Add("done");
        var popup = Column(0, button, field);
        var canvas = Show(popup);
        canvas.Click(button.Object);
        show(popup.Object, false);
        canvas.KeyDown(Key.Enter);
        // Carrying the name of the case on both sides changes nothing in the comparison but shows
        // it in the failure message.
        Assert.Equal((how, "clicked"), (how, Heard()));
        show(popup.Object, true);
        canvas.Click(field.Object);
        show(popup.Object, false);
        canvas.Click(790, 590);
        show(popup.Object, true);
        Assert.Equal((null, "done"), (canvas.Focused, Heard()));
    }

    /// <summary>
    /// A right press and release in the middle of a left press neither completes the click nor
    /// cancels it.
    /// </summary>
    [Fact]
    public void Only_the_button_that_went_down_ends_a_click()
    {
        var button = Button("button");
        button.Clicked += () => heard.Add("clicked");
        var canvas = Show(button);
        canvas.PointerMove(button.Object.CanvasBox.MidX, button.Object.CanvasBox.MidY);
        canvas.PointerDown();
        canvas.PointerDown(PointerButton.Right);
        canvas.PointerUp(PointerButton.Right);
        Assert.Equal("", Heard());
        canvas.PointerUp(PointerButton.Left);
        Assert.Equal("clicked", Heard());
    }

    /// <summary>
    /// Switches another object on from within the pointer-enter call, which changes the layout
    /// while input is being handled.
    /// </summary>
    private sealed class Shower(SceneObject shown) : Widget, IPointerMove
    {
        void IPointerMove.OnPointerEnter(Pointer pointer) => shown.Active = true;
    }

    /// <summary>
    /// The pointer is already in place when the card appears, and it does not move again. Asking
    /// for the picture therefore has to notice what is now under the pointer, let Shower act, and
    /// lay out the note before painting. A height above zero shows that the note got its place in
    /// time.
    /// </summary>
    [Fact]
    public void What_shows_because_something_came_under_the_pointer_is_in_the_same_picture()
    {
        var (place, note) = (Box("card", Flow.Column).Size(100, 100), Text("note").Hidden());
        place.Object.Add(new Shower(note.Object));
        place.Object.Active = false;
        var canvas = Show(place, note);
        canvas.PointerMove(50, 50);
        place.Object.Active = true;
        canvas.Picture().Dispose();
        Assert.True(note.Object.Box.Height > 0);
    }

    /// <summary>
    /// The open menu is an object named "Menu" below the canvas, so finding it or not tells whether
    /// the list is open. Changed carries the index, not the text: "two" is heard as 1.
    /// </summary>
    [Fact]
    public void A_drop_down_opens_above_all_and_takes_one_choice()
    {
        var choice = DropDown("one", "two", "three");
        choice.Changed += index => heard.Add($"{index}");
        var canvas = Show(choice, Button("behind").Size(0, 300));
        canvas.Click(choice.Object);
        canvas.Click(canvas.Object.Find("Menu")!.All<Text>().Single(text => text.Value == "two").Object);
        Assert.Equal(("two", "1"), (choice.Value, Heard()));
        Assert.Null(canvas.Object.Find("Menu"));
        // The drop-down still has the focus after the choice. Enter opens it at "two", Down goes
        // to "three", and the second Enter takes it, which gives index 2.
        canvas.KeyDown(Key.Enter);
        canvas.KeyDown(Key.Down);
        canvas.KeyDown(Key.Enter);
        Assert.Equal("2", Heard());
        canvas.Click(choice.Object);
        // A click outside closes the menu without a choice, which the empty Heard at the end
        // confirms.
        canvas.Click(780, 590);
        Assert.Null(canvas.Object.Find("Menu"));
        canvas.Click(choice.Object);
        // Switching the owner off must take its menu along, although the menu does not hang below
        // it. One step is needed before that shows.
        choice.Object.Active = false;
        game.Step();
        Assert.Null(canvas.Object.Find("Menu"));
        Assert.Equal("", Heard());
    }

    /// <summary>
    /// The text and its button share one area. A click 5 inside the left edge hits the link and
    /// must not reach the button, while one near the right edge hits plain text and does.
    /// </summary>
    [Fact]
    public void A_link_is_followed_where_it_is_and_the_rest_of_the_text_is_a_button()
    {
        var text = Text("<link=Bplayer#1>Hale</link> scored").Left();
        text.LinkClicked += heard.Add;
        text.Object.Add(new Button()).Clicked += () => heard.Add("clicked");
        var canvas = Show(text);
        var box = text.Object.CanvasBox;
        canvas.Click(box.Left + 5, box.MidY);
        canvas.Click(box.Right - 5, box.MidY);
        Assert.Equal("Bplayer#1, clicked", Heard());
    }

    /// <summary>
    /// Keeps the label of a row at hand, so that filling the row again needs no search through its
    /// children.
    /// </summary>
    private sealed class Line : Component
    {
        public required Text Label { get; init; }
    }

    /// <summary>
    /// At 40 a row, 600 of height shows rows 0 to 14. Rows are reused while scrolling, so the
    /// template may be built 15 to 17 times for a thousand items. Rows is keyed by item index, not
    /// by place on the screen.
    /// </summary>
    [Fact]
    public void A_long_list_has_rows_only_for_what_is_in_view()
    {
        int built = 0;
        var template = new Template<Line>("line", () =>
        {
            built++;
            var label = Text();
            return new Line { Label = label }.On(Box("row", Flow.Row, label));
        });
        var list = List<int, Line>(template, (row, item) => row.Label.Value = $"item {item}", rowHeight: 40);
        list.Items = [.. Enumerable.Range(0, 1000)];
        var canvas = Show(list);
        Assert.Equal(Enumerable.Range(0, 15), list.Rows.Keys);
        // Reveal scrolls no further than needed: coming from above, item 500 ends up as the lowest
        // row, with its bottom at 600.
        list.Reveal(500);
        canvas.Arrange();
        Assert.Equal("item 500", list.Rows[500].Label.Value);
        Assert.Equal(600, list.Rows[500].Object.CanvasBox.Bottom);
        // Position runs from the end, so 0 is the bottom of the list.
        list.View.Position = 0;
        Assert.Equal(999, list.Rows.Keys.Max());
        Assert.InRange(built, 15, 17);
        // A shorter list must leave surplus rows inactive and scroll back to 0, or the two items
        // would lie outside the view.
        list.Items = [1, 2];
        canvas.Arrange();
        Assert.Equal((2, 0f), (list.View.Content.Children.Count(row => row.Active), list.View.Scrolled));
    }

    /// <summary>Its room ends in the middle of the fifteenth line, and neither a wheel nor a touchpad stops on lines.</summary>
    [Theory, InlineData(-1f, 120), InlineData(-0.5f, 40), InlineData(-1000f, 40 * (100 - 14))]
    public void A_list_shows_whole_lines_wherever_it_rests(float wheel, float at)
    {
        // Of 600, the space takes 20 and the column's gap 10, which leaves 570, or 14 rows of 40
        // and a remainder. One wheel notch moves 120, three rows; half a notch would be 60 and
        // comes to rest at 40. The last case stops at 40 * (100 - 14) = 3440, where the last row
        // is shown whole.
        var list = List<int, Text>(new Template<Text>("line", () => Text()), (row, item) => row.Value = $"{item}", rowHeight: 40);
        list.Items = [.. Enumerable.Range(0, 100)];
        var canvas = Show(Space().Size(0, 20).Grow(0), list);
        Assert.Equal(Enumerable.Range(0, 14), list.Rows.Keys);
        canvas.PointerMove(400, 300);
        canvas.Wheel(wheel);
        // Lets the scrolling run out, since only the resting place has to fall on a row.
        game.Step(60, 1);
        Assert.Equal((at, 14), (list.View.Scrolled, list.Rows.Count));
    }

    /// <summary>
    /// At a width of 150 the shrinking text fits and its twin is truncated. At 40 even the
    /// shrinking one is cut, so there is a limit to how small it gets.
    /// </summary>
    [Fact]
    public void A_long_name_is_written_smaller_before_it_is_cut()
    {
        var (name, other) = (Text("Konstantinopoulos", "title").Shrinking(), Text("Konstantinopoulos", "title"));
        Show(Column(0, name, other).Size(150).Left());
        Assert.Equal((false, true), (name.IsTruncated, other.IsTruncated));
        name.Object.Parent!.Width = 40;
        // Moves the same panel to a new canvas, where it is arranged again with the narrower
        // width.
        Show(name.Object.Parent.Get<Panel>()!);
        Assert.True(name.IsTruncated);
    }

    /// <summary>
    /// Both cases drag upwards by 200 in steps of 20 with a game step after each, so the view has
    /// speed. A rest of half a second before the release must take that speed away; without it, the
    /// view keeps scrolling after the finger is up.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(0.5, false)]
    public void A_drag_goes_on_unless_the_pointer_rested(double rest, bool goesOn)
    {
        var view = Scroll(0, Box("card", Flow.Column).Size(0, 5000));
        var canvas = Show(view);
        game.Step();
        canvas.PointerMove(400, 500);
        canvas.PointerDown();
        for (int y = 480; y >= 300; y -= 20)
        {
            canvas.PointerMove(400, y);
            game.Step();
        }
        game.Step(1, rest);
        float dragged = view.Scrolled;
        canvas.PointerUp();
        game.Step(5);
        // The bound of 150 leaves some slack below the 200 travelled.
        Assert.Equal((true, goesOn), (dragged > 150, view.Scrolled > dragged));
    }

    /// <summary>
    /// The target that accepts nothing stays silent, so "shut" is never heard. Neither drop counts
    /// as a click on the carried button, and an ordinary click still works afterwards.
    /// </summary>
    [Fact]
    public void What_is_carried_lands_where_it_fits()
    {
        var player = Button("player");
        player.Object.Add(new Draggable());
        player.Clicked += () => heard.Add("clicked");
        var (shut, open) = (Box("inset", Flow.Column).Size(0, 50), Box("inset", Flow.Column).Size(0, 50));
        shut.Object.Add(new DropTarget { Accepts = _ => false }).Dropped += _ => heard.Add("shut");
        open.Object.Add(new DropTarget()).Dropped += o => heard.Add(o == player.Object ? "open" : "wrong");
        var canvas = Show(player, shut, open);
        foreach (var target in new[] { shut, open })
        {
            // Both boxes are read anew in each round, so the second drag starts from wherever the
            // button is after the refused drop.
            var (from, to) = (player.Object.CanvasBox, target.Object.CanvasBox);
            canvas.PointerMove(from.MidX, from.MidY);
            canvas.PointerDown();
            canvas.PointerMove(to.MidX, to.MidY);
            canvas.PointerMove(to.MidX + 1, to.MidY);
            canvas.PointerUp();
        }
        canvas.Click(player.Object);
        Assert.Equal("open, clicked", Heard());
    }

    [Theory, InlineData("choice"), InlineData("option"), InlineData("tab"), InlineData("nav")]
    public void What_is_chosen_looks_so_under_the_pointer(string style)
    {
        var panel = Box(style, Flow.Row);
        panel.State = PanelState.On;
        var chosen = panel.Look;
        // Adds Hover to On instead of replacing it, which is the mix that a pointer over a chosen
        // item produces.
        panel.State |= PanelState.Hover;
        Assert.Equal((chosen.Fill, chosen.Border, chosen.Ink), (panel.Look.Fill, panel.Look.Border, panel.Look.Ink));
    }

    /// <summary>By the middle of the handle, which is touched and moved that far.</summary>
    [Theory]
    [InlineData("slider", 0, -200, 0, 50, true)]
    [InlineData("slider", 0, 60, 0, 65, false)]
    [InlineData("slider", 100, 60, 0, 50, false)]
    [InlineData("slider", 100, 0, 0, 51, false)]
    [InlineData("player", 0, -200, 0, 50, true)]
    [InlineData("player", 0, -200, 0.5, 50, false)]
    public void A_finger_that_scrolls_changes_nothing(string part, float beside, float way, double rest, float expected, bool scrolls)
    {
        // A negative way moves the finger up and a positive one to the right; beside is the
        // distance from the slider's middle. The slider is 418 wide, and a move of 60 raises the
        // value by 15, so 4 make one step. Dragging from 100 beside the handle changes nothing,
        // while a mere tap there moves the value by one, to 51. For the player, half a second of
        // rest turns the upward swipe from scrolling into lifting.
        Theme.IsHandheld = true;
        var (slider, player) = (Slider(0, 100, 50, isWhole: true).Size(418), Button("player"));
        player.Object.Add(new Draggable()).Started += () => heard.Add("lifted");
        var view = Scroll(0, Column(0, slider, player, Box("card", Flow.Column).Size(0, 5000)));
        var canvas = Show(view);
        game.Step();
        var box = (part == "slider" ? slider.Object : player.Object).CanvasBox;
        // Half of 418 is 209, where the handle stands at value 50.
        var (x, y) = (part == "slider" ? box.Left + 209 + beside : box.MidX, box.MidY);
        canvas.PointerMove(x, y);
        canvas.PointerDown();
        game.Step(1, rest);
        // A way of 0 skips the loop and leaves a plain tap. Otherwise ten small moves, each with a
        // game step, imitate a finger instead of one jump.
        for (int i = 1; i <= 10 && way != 0; i++)
        {
            canvas.PointerMove(x + Math.Max(0, way) * i / 10, y + Math.Min(0, way) * i / 10);
            game.Step();
        }
        canvas.PointerUp();
        Assert.Equal((expected, scrolls, rest > 0 ? "lifted" : ""), (slider.Value, view.Scrolled > 0, Heard()));
        // A finger that is lifted is over nothing, unlike a mouse, which would still hover.
        Assert.Null(canvas.Pointer.Over);
    }

    /// <summary>
    /// Walks through several dialogs in a row and checks the collected answers at the end, so a
    /// wrong answer early on shows only there. Paths are recorded relative to the game's folder,
    /// and a cancelled dialog, which answers null, is recorded as "nothing".
    /// </summary>
    [Fact]
    public void A_file_is_chosen_below_a_folder_or_named_anew()
    {
        string folder = Path.Combine(game.Folder, "mods");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "old.zmod"), "");
        File.WriteAllText(Path.Combine(folder, "other.txt"), "");
        var behind = Button("behind");
        behind.Clicked += () => heard.Add("behind");
        var canvas = Show(behind);
        void Ask(string? newName) => FileDialog.Ask(canvas.Object, new FileRequest("title", game.Folder, "zmod", newName),
            path => heard.Add(Path.GetRelativePath(game.Folder, path ?? "nothing")));
        // Arranges first, because the list of files changes after each press. Single makes the
        // test fail if the label is missing or visible twice.
        void Press(string text)
        {
            canvas.Arrange();
            canvas.Click(canvas.Object.All<Text>(hiddenToo: false).Single(label => label.Value == text).Object);
        }

        canvas.Click(behind.Object);
        Ask(null);
        // The button behind had the focus. With the dialog open, Enter must not reach it, so
        // "behind" is heard only from the click.
        canvas.KeyDown(Key.Enter);
        Assert.Equal("behind", Heard());
        // Accepting with nothing chosen gives no answer and leaves the dialog open, which is why
        // the next press still finds "mods".
        Press("_ui_common_accept");
        Press("mods");
        Press("old.zmod");
        Press("_ui_common_accept");
        // A new name is returned with the extension added: "new" becomes "new.zmod".
        Ask("new");
        canvas.KeyDown(Key.Tab);
        Press("_ui_common_accept");
        // A typed path without its extension is completed and answers at once. A typed folder is
        // only entered, so the second dialog stays open and the file is picked from its list after
        // the loop.
        foreach (string typed in (string[])[Path.Combine(folder, "old"), folder])
        {
            Ask(null);
            canvas.Click(canvas.Object.All<TextField>().Single().Object);
            canvas.TextInput(typed);
            canvas.KeyDown(Key.Enter);
        }
        Press("old.zmod");
        Press("_ui_common_accept");
        Ask(null);
        // The folder disappears while the dialog still lists it. Opening it must neither log the
        // exception nor keep the dialog from being cancelled.
        Directory.Delete(folder, true);
        Press("mods");
        Assert.DoesNotContain(game.Lines, line => line.Contains(nameof(DirectoryNotFoundException)));
        Press("_ui_common_cancel");
        string old = Path.Combine("mods", "old.zmod");
        Assert.Equal($"{old}, new.zmod, {old}, {old}, {Path.GetRelativePath(game.Folder, "nothing")}", Heard());
    }

    /// <summary>
    /// Fails with a Save that is never matched by a Restore, so the caller has to bring the canvas
    /// state back itself before it paints anything else.
    /// </summary>
    private sealed class Broken : Widget
    {
        protected override void OnPaint(Painter g, SKRect box)
        {
            g.Canvas.Save();
            throw new InvalidOperationException("on purpose");
        }
    }

    /// <summary>
    /// The pictures are compared as encoded bytes, so any shift or clip left behind by the failed
    /// widget would show. Two pictures are taken after the failure, yet the log may hold one line
    /// only, which keeps a broken widget from filling it.
    /// </summary>
    [Fact]
    public void A_widget_that_fails_leaves_a_gap_and_the_same_picture_comes_again()
    {
        var canvas = Show(Button("one", "main", "play"), Text("Şahin <b>Kovač</b>"));
        byte[] Png()
        {
            using var picture = canvas.Picture();
            return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }
        byte[] before = Png();
        canvas.Object.Children[0].Add(new Broken());
        Assert.Equal(before, Png());
        Assert.Equal(before, Png());
        Assert.Single(game.Lines, line => line.Contains("on purpose"));
    }
}
