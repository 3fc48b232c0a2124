using SkiaSharp;

namespace Benchside.Screens;

/// <summary>A small dot in the middle of a toggle that is large enough for a thumb.</summary>
internal sealed class SectionDot : Widget
{
    protected override void OnPaint(Painter g, SKRect box) =>
        g.Circle(new(box.MidX, box.MidY), box.Height / 2, Object.GetAbove<Toggle>() is { Value: true } ? "accent" : "scrollbar");
}
