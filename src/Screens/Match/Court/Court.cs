using SkiaSharp;

namespace Benchside.Screens;

/// <summary>The floor on which the match is played: of the host's arena, or of the competition on neutral ground.</summary>
public sealed class Court(Action changed) : VarnoClass
{
    /// <summary>Radius of its corners, in parts of its height.</summary>
    private const float Corner = 0.02f;

    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private Picture? floor, shield;
    private Bitmap? painted;

    /// <param name="team">The club that owns the arena; null leaves the court as it is.</param>
    public void Setup(CTEAM? team, CMatch? match)
    {
        if (team is null)
            return;
        var competition = match is null ? null : DAO_COMPETITION.GetCompetition(match.id_competition);
        shield = null;
        if (DAO_COMPETITION.IsCompetitionMatchNeutral(competition, match))
            manager_Images.GetCompetitionCourt(competition, Show);
        else
            manager_Images.ExistsTeamCourt(team, exists =>
            {
                manager_Images.GetTeamCourt(team, Show);
                if (!exists)
                    manager_Images.SetTeamLogo(null, team, logo => shield = logo);
            });
    }

    private void Show(Picture? picture)
    {
        (floor, painted) = (picture, null);
        changed();
    }

    /// <summary>It is rich in detail, so it is painted once for each size.</summary>
    public void Draw(Painter g, SKRect box)
    {
        if (floor is null)
            return;
        int width = (int)MathF.Round(box.Width * g.PixelScale), height = (int)MathF.Round(box.Height * g.PixelScale);
        if (painted?.Image.Width != width || painted.Image.Height != height)
            painted = Picture.Drawn(width, height, Paint).ToBitmap(width, height);
        // Pixel on pixel: nothing has to be smoothed.
        g.Canvas.DrawImage(painted.Image, SKRect.Create(g.Snap(box.Left), g.Snap(box.Top), width / g.PixelScale, height / g.PixelScale),
            new SKSamplingOptions(SKFilterMode.Nearest));
        float size = box.Height * 0.2f;
        shield?.Draw(g, SKRect.Create(box.MidX - size / 2, box.MidY - size / 2, size, size), null);
    }

    private void Paint(Painter g, SKRect box)
    {
        using var corners = new SKRoundRect(box, box.Height * Corner);
        g.Canvas.ClipRoundRect(corners, antialias: true);
        floor!.Draw(g, box, null);
    }
}
