using SkiaSharp;

namespace Benchside.Screens;

/// <summary>Half of the club's own floor as a ground for players. The basket is at the top.</summary>
public sealed class HalfCourt : VarnoBehaviour, IFIllData_TEAM
{
    /// <summary>What is shown of the whole floor, which lies across: from behind the left basket to just before the middle.</summary>
    private static readonly SKRect Shown = new(64, 84, 636, 866);

    /// <summary>Wider than any screen shows it.</summary>
    private const int MostPixels = 4096;

    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private Picture? turnedFloor;

    public bool AutoFill { get; init; } = true;

    public required Image Image_Court { get; init; }

    /// <summary>It fills the room that the rest of a page leaves; on a phone the page has the room that it needs.</summary>
    public static HalfCourt Make()
    {
        var image = Build.Image(fit: Fit.Cover).With(image => image.Radius = 14);
        if (!Theme.IsHandheld)
            image.Pinned(0, 0, 0, 0);
        return new HalfCourt { Image_Court = image }.On(image);
    }

    public void FillData(CTEAM? team) => manager_Images.GetTeamCourt(team, floor =>
    {
        if (floor == turnedFloor)
            return;
        turnedFloor = floor;
        Image_Court.Picture = floor is null ? null : Turn(floor);
    });

    /// <summary>Turned once for each size, not each time it is drawn.</summary>
    private static Painting Turn(Picture floor) => new(Shown.Height, Shown.Width, (g, box) =>
    {
        g.Canvas.Translate(box.Right, box.Top);
        g.Canvas.RotateDegrees(90);
        g.Canvas.Scale(box.Width / Shown.Height);
        g.Canvas.Translate(-Shown.Left, -Shown.Top);
        floor.Draw(g, SKRect.Create(floor.Size), null);
    })
    {
        LargestKept = MostPixels,
    };
}
