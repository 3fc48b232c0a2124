using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Benchside.Probe;

/// <summary>
/// Finds what nobody should see on a finished picture: texts that were cut, letters that are boxes, keys and places that
/// were not filled, and on phones whatever is too small to be read or pressed. Each fault is told once.
/// </summary>
internal sealed partial class PictureCheck(Canvas canvas)
{
    /// <summary>In pixels of the picture.</summary>
    private const float LeastLetter = 11, LeastButton = 36, Slack = 1;

    private const int LongestQuote = 70;

    private readonly HashSet<string> told = [];

    public bool HasFaults => told.Count > 0;

    /// <summary>Prints what is wrong now, and was not told before.</summary>
    /// <param name="page">What the picture shows.</param>
    public void Tell(string page)
    {
        foreach (var same in Faults().GroupBy(fault => fault))
            if (told.Add(same.Key))
                Console.WriteLine($"  {page}: {same.Key}{(same.Count() > 1 ? $" (×{same.Count()})" : "")}");
        canvas.PointerLeave();
    }

    private List<string> Faults()
    {
        var faults = new List<string>();
        foreach (var text in canvas.Object.All<Text>(hiddenToo: false))
            if (!string.IsNullOrWhiteSpace(text.Value) && IsSeen(text.Object, text.CanvasInk))
                faults.AddRange(FaultsOf(text));
        if (Theme.IsHandheld)
            foreach (var control in canvas.Object.All<Control>(hiddenToo: false)
                .Where(control => control is not Slider && control.IsRunning && control.IsInteractable && !IsDeaf(control.Object)))
                if (PixelsOf(control) is var (wide, high) && Math.Min(wide, high) < LeastButton - Slack && IsSeen(control.Object, control.Object.CanvasBox))
                    faults.Add($"small button, {wide:0} by {high:0} pixels: {NameOf(control)}");
        return faults;
    }

    private IEnumerable<string> FaultsOf(Text text)
    {
        string plain = RichText.Plain(text.Value!);
        string quote = $"\"{(plain.Length > LongestQuote ? plain[..LongestQuote] + "…" : plain).ReplaceLineEndings(" ")}\"";
        if (text.IsTruncated && !IsPreview(text))
            yield return "cut: " + quote;
        else if (IsClipped(text))
            yield return "cut by an edge: " + quote;
        if (Unreadable().Match(plain) is { Success: true } left)
            yield return $"left over, {left.Value}: {quote}";
        if (string.Concat(plain.EnumerateRunes()
            .Where(letter => letter.Value >= ' ' && !Rune.IsWhiteSpace(letter) && !Fonts.IsShipped(letter.Value)).Distinct()) is { Length: > 0 } boxes)
            yield return $"no letters for {boxes}: {quote}";
        if (Theme.IsHandheld && text.SmallestLetter * canvas.Scale is var size and < LeastLetter - 0.1f)
            yield return $"small letters, {size:0.0} pixels: {quote}";
    }

    /// <summary>The beginning of a mail or post, which is read whole elsewhere.</summary>
    private static bool IsPreview(Text text) =>
        text.Object.GetAbove<UIFillData_Mail_Info>()?.Text_Content_Short == text || text.Object.GetAbove<UISocialNetwork_News_Row>()?.Text_SocialNew == text;

    private (float Wide, float High) PixelsOf(Control control) =>
        (control.Object.CanvasBox.Width * canvas.Scale, control.Object.CanvasBox.Height * canvas.Scale);

    private static string NameOf(Control control) =>
        control.Object.All<Text>(hiddenToo: false).Select(text => text.Value).FirstOrDefault(value => !string.IsNullOrWhiteSpace(value)) is { } label
            ? $"\"{label}\"" : $"{control.GetType().Name} in {control.Object.Parent?.GetAbove<VarnoBehaviour>()?.GetType().Name}";

    /// <summary>It reaches beyond what shows it, and no scrolling brings it back.</summary>
    private bool IsClipped(Text text)
    {
        var ink = text.CanvasInk;
        for (var around = text.Object.Parent; around is not null; around = around.Parent)
        {
            // What runs past is read on its way.
            if (around.Offset.X != 0)
                return false;
            if (!around.Clips && around != canvas.Object)
                continue;
            var (window, scrolls) = (around.CanvasBox, around.Get<ScrollView>() is not null);
            // What waits beside the picture comes later.
            if (!scrolls && !window.IntersectsWith(ink))
                return false;
            if (ink.Left < window.Left - Slack || ink.Right > window.Right + Slack
                || !scrolls && (ink.Top < window.Top - Slack || ink.Bottom > window.Bottom + Slack))
                return true;
            if (scrolls)
                return false;
        }
        return false;
    }

    /// <summary>Not hidden, and not behind anything else: a page below a popup was looked at without it.</summary>
    private bool IsSeen(SceneObject o, SKRect box)
    {
        var (x, y) = (box.MidX, box.MidY);
        for (var around = o; around is not null; around = around.Parent)
        {
            if (!around.Visible || around.Opacity < 0.05f)
                return false;
            // What was scrolled away counts as long as its window is seen.
            if (around.Clips && around.CanvasBox is var window)
                (x, y) = (Math.Max(window.Left, Math.Min(x, window.Right - 1)), Math.Max(window.Top, Math.Min(y, window.Bottom - 1)));
        }
        canvas.PointerMove(x, y);
        return canvas.Pointer.Over is not { } over || !IsInFrontOf(over, o);
    }

    private static bool IsDeaf(SceneObject o) => o.IsDeaf || o.Parent is { } parent && IsDeaf(parent);

    /// <summary>Whether it is painted after the other and apart from it.</summary>
    private static bool IsInFrontOf(SceneObject front, SceneObject back)
    {
        var (fronts, backs) = (Way(front), Way(back));
        int fork = fronts.Zip(backs).TakeWhile(pair => pair.First == pair.Second).Count();
        return fork < fronts.Count && fork < backs.Count && fronts[fork].SiblingIndex > backs[fork].SiblingIndex;
    }

    private static List<SceneObject> Way(SceneObject to)
    {
        var way = new List<SceneObject>();
        for (var o = to; o is not null; o = o.Parent)
            way.Insert(0, o);
        return way;
    }

    [GeneratedRegex(@"_ui_|\bui_|_common_|NaN|Infinity|∞|\{\d|\[[a-z_0-9]+\]|\$[a-z]+_")]
    public static partial Regex Unreadable();
}
