/*
 * Checks the popups of Module_Popups: their order, closing, input and animation. The constructor
 * starts a shell and calls Hear once, which empties the record, so that a test hears only its own
 * popups: "+" for one that opens and "-" for one that closes. Popups reads them as children of the
 * module's object, where a later child lies above an earlier one. Clicks and keys go through the
 * canvas, so what covers what matters to the result.
 */
using static Benchside.Engine.Build;

namespace Benchside.Shell.Tests;

public sealed class PopupTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestShell shell;

    public PopupTests()
    {
        shell = new TestShell(game);
        shell.Start();
        shell.Hear();
    }

    public void Dispose() => game.Dispose();

    private SceneObject[] Popups => [.. shell.Popups.Object.Children];

    /// <summary>
    /// Clicks the middle of the popup's first button through the canvas instead of calling the
    /// button, so a button that is covered is not reached.
    /// </summary>
    private void ClickClose(SceneObject popup)
    {
        var box = popup.All<Button>()[0].Object.CanvasBox;
        shell.Canvas.Click(box.MidX, box.MidY);
    }

    [Fact]
    public void Popups_lie_above_each_other_in_the_order_in_which_they_were_shown()
    {
        shell.Popups.ShowPopup_Alert("first");
        // Added at once but not yet visible; it appears only after the game has been stepped.
        Assert.False(Popups[0].Visible);
        shell.Popups.ShowPopup_Confirmation("second", null);
        shell.Settle();
        Assert.True(shell.Popups.IsPopupOpen(UI_POPUP.Confirmation));
        shell.Popups.ShowPopup_Alert("third");
        shell.Settle();
        Assert.Equal("+Alert first, +Confirmation, +Alert third", shell.Hear());
        // There are three showings but two objects: the Alert is used again for "third" and moves
        // from below the Confirmation to above it.
        Assert.Equal(["Confirmation", "Alert"], Popups.Select(popup => popup.Name));

        // Escape reaches only the uppermost popup, so the Confirmation stays active.
        shell.Canvas.KeyDown(Key.Escape);
        shell.Settle();
        Assert.Equal("-Alert", shell.Hear());
        Assert.Equal([true, false], Popups.Select(popup => popup.Active));
        shell.Popups.ShowPopup(UI_POPUP.PauseMenu);
        shell.Popups.ShowPopup(UI_POPUP.None);
        Assert.Equal("", shell.Hear());
    }

    [Fact]
    public void A_popup_answers_once_and_may_show_itself_again()
    {
        shell.Popups.ShowPopup_Alert("first", () => shell.Popups.ShowPopup_Alert("second"));
        shell.Settle();
        ClickClose(Popups[0]);
        // The answer runs after the closing has been told, so the Alert can open again from inside
        // its own callback.
        Assert.Equal("+Alert first, -Alert, +Alert second", shell.Hear());
        shell.Settle();
        Assert.True(Popups[0] is { ActiveInTree: true, Visible: true });

        // A second click and Escape while the popup closes must not close it again: one "-Alert"
        // is heard for three tries.
        ClickClose(Popups[0]);
        game.Step();
        ClickClose(Popups[0]);
        shell.Canvas.KeyDown(Key.Escape);
        Assert.Equal("-Alert", shell.Hear());
        // Shown again while it still closes: the end of closing must not take it away.
        shell.Popups.ShowPopup_Alert("third");
        shell.Settle();
        Assert.True(Popups[0] is { ActiveInTree: true, Visible: true });
    }

    /// <summary>A second key or click in the frame in which days begin to pass saved a game that was changing.</summary>
    [Fact]
    public void Nothing_behind_a_popup_is_reached_while_it_opens()
    {
        int clicks = 0;
        var behind = new Button();
        behind.Clicked += () => clicks++;
        var scene = shell.Popups.Object.Parent!;
        scene.Add(new SceneObject("Behind")).Add(behind);
        // The button was added last and would lie above the popups; this moves them to the end
        // again.
        shell.Popups.Object.SiblingIndex = int.MaxValue;
        // Proves that the button can be reached at this spot. Otherwise the count below would stay
        // at 1 for the wrong reason.
        shell.Canvas.Click(100, 100);
        Assert.Equal(1, clicks);

        // No step follows, so click and key come in the very frame in which the popup was asked
        // for.
        shell.Popups.ShowPopup_Alert("first");
        shell.Canvas.Click(100, 100);
        shell.Canvas.KeyDown(Key.Enter);
        Assert.Equal(1, clicks);
    }

    /// <summary>It would lie over everything, deaf to every click.</summary>
    [Fact]
    public void A_popup_with_nothing_to_show_goes_at_once()
    {
        shell.Configuration.UI.PopupDefinitions.Add(UI_POPUP.Select_Team, () => new EmptyPopup().On(ShellTemplates.Popup(400)));
        // The second round shows the same object again, so closing during opening must leave it
        // fit for the next showing.
        for (int i = 0; i < 2; i++)
        {
            shell.Popups.ShowPopup(UI_POPUP.Select_Team);
            shell.Settle();
            Assert.False(Popups[0].Active);
        }
    }

    /// <summary>
    /// Closes itself from inside OnOpen, before its opening is over.
    /// </summary>
    private sealed class EmptyPopup : UIPopup_Base
    {
        protected override void OnInit() { }

        protected override void OnOpen() => Close();

        protected override void OnClose() { }
    }

    [Fact]
    public void Popups_grow_and_shrink_in_real_time()
    {
        // Game time stands still, so only an animation that runs on real time can get anywhere.
        Clock.Scale = 0;
        var content = Stack().Tagged(AnimationByScript_Popup.Tag_Content);
        var panel = Stack(Stack().Tagged(AnimationByScript_Popup.Tag_BackPanel), content);
        game.Stage.Root.Add(panel.Object);
        float[] Watch(AnimationByScript_Base animation)
        {
            animation.Play();
            var sizes = new List<float>();
            for (int i = 0; i < 5; i++)
            {
                // Read before the step, so the five sizes belong to 0, 0.0625, 0.125, 0.1875 and
                // 0.25 s.
                sizes.Add(content.Object.Scale.X);
                game.Step(1, 0.0625);
            }
            return [.. sizes];
        }
        bool ended = false;
        // With t as the share of 0.25 s the size is 1 - (1 - t)²: a quarter of the time gives 1 -
        // 0.5625 = 0.4375. Closing runs through (1 - t)², so there the same moment gives 0.5625.
        Assert.Equal([0, 0.4375f, 0.75f, 0.9375f, 1], Watch(new AnimationByScript_Popup_Open(panel.Object, () => ended = true)));
        Assert.True(ended);
        Assert.Equal([1, 0.5625f, 0.25f, 0.0625f, 0], Watch(new AnimationByScript_Popup_Close(panel.Object, null)));
        Assert.DoesNotContain(game.Lines, line => line.Contains("No child gameobject"));
    }

    [Fact]
    public void A_panel_of_a_screen_comes_and_goes_like_a_popup()
    {
        var panel = Stack(Stack().Tagged(AnimationByScript_Popup.Tag_BackPanel), Stack().Tagged(AnimationByScript_Popup.Tag_Content)).Hidden().Object;
        shell.UI.GetCurrentScreen()!.Object.Add(panel);
        // A missing panel must simply be passed over, without an exception.
        Module_Popups.ScreenPopup_Show(null);
        Module_Popups.ScreenPopup_Show(panel, () => shell.Heard.Add("shown"));
        shell.Settle();
        Module_Popups.ScreenPopup_Hide(panel, () => shell.Heard.Add("hidden"));
        // Hiding only begins here: the panel stays active while it shrinks and goes when the
        // animation has ended.
        Assert.True(panel.ActiveInTree);
        shell.Settle();
        Assert.Equal("shown, hidden", shell.Hear());
        Assert.False(panel.Active);
    }
}
