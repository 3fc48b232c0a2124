/*
 * Checks the phone's swipe screens and the tooltips. The constructor registers a swipe screen of
 * four sections under UI_TYPE.Bplayer before the mobile shell starts; one of them, "left out",
 * asks to be removed when the screen opens. Drag plays a finger on the canvas and Shown reads
 * which sections are visible, so the tests go through real pointer input and events. The tooltip's
 * placing is checked apart from this, by plain calculation.
 */
using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Shell.Tests;

/// <summary>What only the phone's layout has, and what it shows otherwise than the desktop.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestShell shell;

    public PhoneTests()
    {
        shell = new TestShell(game, PLATFORM_MODE.MOBILE);
        shell.Configuration.UI.UIDefinitions.Add(UI_TYPE.Bplayer, () =>
        {
            var area = Stack();
            return new TestSwipeScreen { swipeHandler = new DragSwipeHandler().On(area) }
                .On(Stack(area, Section("a"), Section("left out"), Section("b"), Section("c")));
        });
        shell.Start();
    }

    public void Dispose() => game.Dispose();

    private static TestSection Section(string name) => new TestSection().On(Stack().Named(name));

    /// <summary>
    /// Names are joined by a space, so two sections visible at once would give "a b" and fail the
    /// comparison with one name.
    /// </summary>
    private string Shown() => string.Join(' ', shell.UI.GetCurrentScreen()!.Object.All<TestSection>(hiddenToo: false).Select(section => section.Object.Name));

    /// <summary>
    /// The way is a share of the design width, positive to the right. Time passes between the two
    /// moves, so it decides how fast the drag is.
    /// </summary>
    private void Drag(float way, double seconds)
    {
        shell.Canvas.PointerMove(900, 500);
        shell.Canvas.PointerDown();
        shell.Canvas.PointerMove(910, 500);
        game.Step(1, seconds);
        shell.Canvas.PointerMove(900 + way * Canvas.DesignWidth, 500);
        shell.Canvas.PointerUp();
        shell.Settle();
    }

    [Fact]
    public void Sections_follow_drags_and_dots_and_are_remembered()
    {
        var dots = new List<int>();
        EventManager.AddListener<GameEvent_Swipe_Dots_Setup>(e => dots.Add(e.numSections));
        EventManager.AddListener<GameEvent_Swiped_Section>(e => dots.Add(e.activeSection));
        // With "left out" removed the sections count a = 0, b = 1, c = 2, so index 1 opens b.
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Bplayer, new UIData { screenSectionIndex = 1 }));
        shell.Settle();
        Assert.Equal("b", Shown());

        // Neither 10 % of the width in 0.3 s nor 5 % in 0.1 s turns the page; 10 % in 0.1 s does.
        // At the first section a further drag to the right changes nothing.
        Drag(0.1f, 0.3);
        Drag(0.05f, 0.1);
        Assert.Equal("b", Shown());
        Drag(0.1f, 0.1);
        Assert.Equal("a", Shown());
        Drag(0.1f, 0.1);
        Assert.Equal("a", Shown());
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Changed(2));
        shell.Settle();
        Assert.Equal("c", Shown());
        // First the number of sections, then the active one after each change; the drags without
        // effect have sent nothing.
        Assert.Equal([3, 1, 0, 2], dots);

        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Game_Home));
        shell.Settle();
        shell.UI.ShowPreviousScreen();
        shell.Settle();
        Assert.Equal("c", Shown());
        // Coming back sends the setup again, then 2, the section that was left, and not the 1 of
        // the first request.
        Assert.Equal([3, 1, 0, 2, 3, 2], dots);
    }

    [Fact]
    public void A_tooltip_goes_by_itself_and_is_lent_again()
    {
        var tooltip = shell.UI.GetTooltip();
        tooltip.SetUp(shell.UI.GetCurrentScreen()!.Object, "a", shell.UI.ReturnTooltip);
        tooltip.AddShowTime();
        game.Step(1, 5.9);
        Assert.True(tooltip.Object.ActiveInTree);
        game.Step(1, 0.2);
        Assert.False(tooltip.Object.ActiveInTree);
        // The tooltip that has gone is handed out again; while it is out, the next caller gets
        // another one.
        Assert.Same(tooltip, shell.UI.GetTooltip());
        Assert.NotSame(tooltip, shell.UI.GetTooltip());
    }

    /// <summary>
    /// For a panel of 200 x 40, x is its middle and y lies 50 below the pointer, or 50 above if it
    /// would leave the screen: 1060 gives 1010. Sideways 50 stay free at the edge: 1920 - 50 - 100
    /// = 1770, and 50 + 100 = 150.
    /// </summary>
    [Theory]
    [InlineData(800, 500, 800, 550)]
    [InlineData(800, 1060, 800, 1010)]
    [InlineData(1900, 500, 1770, 550)]
    [InlineData(10, 500, 150, 550)]
    public void A_tooltip_stays_beside_the_pointer_and_on_the_screen(float x, float y, float panelX, float panelY) =>
        Assert.Equal(new SKPoint(panelX, panelY), UITooltip.BesidePointer(new(x, y), new(200, 40), new(1920, 1080)));

    /// <summary>
    /// Here above comes first: 500 - 50 = 450. At 60 that would be 10, too little for half the
    /// height of 20, so it goes below, to 110.
    /// </summary>
    [Theory]
    [InlineData(500, 450), InlineData(60, 110)]
    public void A_tooltip_stays_beside_its_element(float y, float panelY) =>
        Assert.Equal(new SKPoint(800, panelY), UITooltip.BesideElement(SKRect.Create(790, y - 10, 20, 20), new(200, 40), new(1920, 1080)));

    private sealed class TestSwipeScreen : UIScreen_Swipe
    {
        public override void PreOpen()
        {
            // Set before the base goes on, so that the sections' data is there during its PreOpen.
            sectionData = GetScreenData<UIData>();
            base.PreOpen();
        }

        protected override void OnInit() { }

        protected override void OnOpen() { }

        protected override void OnClose(bool isBeingDestroyed) { }
    }

    private sealed class TestSection : UIScreen_Swipe_Section<UIData>
    {
        public override void OnInitScreen() { }

        public override void OnPreOpenScreen(UIData _data) => removeSection = Object.Name == "left out";
    }
}
