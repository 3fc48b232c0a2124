using SkiaSharp;

namespace Benchside.Screens;

/// <summary>The banner of a number that nobody at the club wears any more: below the roof of the arena, and in the museum.</summary>
internal static class RetiredShirts
{
    /// <summary>10 by 13, whatever its size.</summary>
    public static Picture Paint(CTEAM team, CRetired_jersey_number row, Team_JerseyNumbers_Helper numbers)
    {
        var (first, second) = (DAO_TEAM.GetTeamColor1(team), DAO_TEAM.GetTeamColor2(team));
        var ink = Kit.OnTop(first, DAO_TEAM.GetTeamColorShirtText(team));
        var (tens, units) = numbers.GetSpritesForNumber(row.dorsal_retired);
        var (name, surname) = NameOf(row);
        return Picture.Drawn(260, 338, (g, box) =>
        {
            float unit = box.Width / 260;
            SKRect Part(float left, float top, float width, float height) =>
                SKRect.Create(box.Left + left * unit, box.Top + top * unit, width * unit, height * unit);
            g.Gradient(box, first.Mix(Colour.White, 0.08f), first.Mix(Colour.Black, 0.16f));
            g.Outline(Part(9, 9, 242, 320), second, 0, 5 * unit);
            g.Text(surname.ToUpperInvariant(), Part(24, 62, 212, 34), new TextStyle(27 * unit, Weight.Bold, unit), ink, Align.Centre);
            g.Text(name, Part(24, 32, 212, 26), new TextStyle(18 * unit, Weight.SemiBold), ink, Align.Centre);
            Colour tint = numbers.GetJerseyNumbersColor();
            if (row.dorsal_retired < 10)
            {
                units?.Draw(g, Part(55, 108, 150, 150), tint);
            }
            else
            {
                tens?.Draw(g, Part(14, 108, 132, 150), tint);
                units?.Draw(g, Part(114, 108, 132, 150), tint);
            }
            g.Text(row.years ?? "", Part(24, 276, 212, 28), new TextStyle(20 * unit, Weight.SemiBold), ink, Align.Centre);
        });
    }

    /// <summary>Of the man himself, or of what is known of him since he has retired.</summary>
    private static (string Name, string Surname) NameOf(CRetired_jersey_number row) =>
        row.RetiredBplayer is { } retired ? (retired.name ?? "", retired.surname ?? "")
        : DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player ? (player.name ?? "", player.surname ?? "") : ("", "");
}
