using static Benchside.Engine.Build;

namespace Benchside.Shell;

/// <summary>What the shell itself shows, and the outer form of every screen and popup.</summary>
public static class ShellTemplates
{
    /// <summary>The room that a page has in a large window.</summary>
    private const float PageWidth = 1760;

    /// <summary>
    /// A screen: its parts below each other, and the curtain that opens and closes it. The frame around it paints the
    /// ground and leaves room at the edges.
    /// </summary>
    public static Panel Screen(params Component?[] inside) => Theme.IsHandheld
        // What is pinned lies over the page and doesn't scroll with it.
        ? Stack([Page([.. inside.Where(part => part?.Object.Anchor is null)]), .. inside.Where(part => part?.Object.Anchor is not null), Curtain()])
        : Stack(Column(16, inside), Curtain());

    /// <summary>Covers a page while it comes or goes.</summary>
    public static Panel Curtain() => Box("curtain", Flow.Stack).Tagged(AnimationByScript_Screen.Tag_Courtine).Hidden();

    /// <summary>The cards of a page for a small screen. It begins at its top whenever it is opened.</summary>
    public static ScrollView Page(params Component?[] inside)
    {
        var page = Cards(PageWidth, inside);
        new UIPart_ScrollRect_Reset().On(page);
        return page;
    }

    /// <summary>A popup: a window with its parts below each other, over the darkened page.</summary>
    public static Panel Popup(float width, params Component?[] inside) => Stack(
        Box("shade", Flow.Stack).Tagged(AnimationByScript_Popup.Tag_BackPanel),
        (Theme.IsHandheld ? SmallPopup(width, [.. inside.OfType<Component>()]) : Box("popup", Flow.Column, inside).Size(width)).Centred()
            .Tagged(AnimationByScript_Popup.Tag_Content));

    /// <summary>Its title and its buttons stay in view, whatever lies between them scrolls.</summary>
    private static Panel SmallPopup(float width, Component[] inside)
    {
        const float edge = 12, bar = 12;
        var design = Theme.HandheldDesign;
        bool hasTitle = inside.Length > 1 && !inside[0].Object.All<Text>().Exists(text => text.Wraps);
        bool hasButtons = inside.Length > 1 && inside[^1].Object.All<Button>().Count > 0 && inside[^1].Object.All<ScrollView>().Count == 0;
        var between = inside[(hasTitle ? 1 : 0)..^(hasButtons ? 1 : 0)];
        // The bar of what scrolls lies in the margin, beside all parts.
        static Panel BesideBar(Component part) => Stack(part).Pad((0, 0, bar, 0));
        Component?[] parts = [hasTitle ? BesideBar(inside[0]) : null, between.Length == 0 ? null : Cards(width, between).Pad((0, 0, bar, 0)), hasButtons
            ? BesideBar(inside[^1]) : null];
        float margin = Theme.Box("popup").Padding.Left;
        return Box("popup", Flow.Column, parts).Pad((margin, margin, margin - bar, margin)).Size(Math.Min(width, design.Width - edge * 2))
            .MaxSize(design.Width - edge * 2, design.Height - edge * 2);
    }

    /// <summary>A control whose click has a sound of its own.</summary>
    public static T Sounds<T>(this T control, AudioType click) where T : Control
    {
        control.Object.Add(new AudioSource_AudioClip_Modifier { SpecialAudioClip = click });
        return control;
    }

    /// <summary>A long text takes several lines.</summary>
    internal static UITooltip Tooltip()
    {
        var text = Paragraph();
        var panel = Box("tooltip", Flow.Column, text).MaxSize(Canvas.DesignWidth / 3).Pinned(0, 0).Hidden();
        panel.Object.IsDeaf = true;
        return new UITooltip { Text_tooltip = text }.On(panel);
    }

    /// <summary>The game's name alone, while it starts.</summary>
    public static Panel Splash() => Box("page", Flow.Stack, Brand());

    /// <summary>Stands in for every scene when none can start.</summary>
    internal static Panel Failure(string reason)
    {
        var text = Paragraph().Aligned(Align.Centre);
        text.Value = reason;
        var quit = Button("_ui_mainmenu_exit", "main").Middle();
        quit.Clicked += Device.Quit;
        return Box("page", Flow.Stack, Column(24, Icon("ball", 96, "accent").Middle(), text, quit).Size(720).Centred());
    }

    private static Panel Brand() => Column(12, Icon("ball", 96, "accent").Middle(), Text(AppInfo.Name, "display").Middle()).Centred();

    internal static LoadingScreen Loading()
    {
        const float width = 560;
        var platform = Loader.GetPlatformMode();
        var tip = Paragraph().Aligned(Align.Centre);
        tip.Style = tip.Style with { Size = platform == PLATFORM_MODE.MOBILE ? 26 : 18 };
        var tips = new LoadingScreen_Tips(platform) { Text_Tip = tip }.On(Column(0, tip).Size(width).Pinned(top: 700).Hidden());
        var bar = Stack().Left();
        bar.Fill = "accent";
        var track = Stack(bar).Size(width, 6).Pinned(top: 660);
        track.Fill = "raised";
        var panel = Box("page", Flow.Stack, Brand(), track, tips).Hidden();
        return new LoadingScreen
        {
            loadingPanel = panel.Object,
            loadingBar = bar.Object,
            loadingTips = tips,
            loadingAudio = panel.Object.Add(new AudioSource { Loop = true }),
        }.On(Stack(panel).Named("Loading"));
    }
}
