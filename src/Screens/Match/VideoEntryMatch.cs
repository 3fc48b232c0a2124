using System.Collections;
using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The opening of a European night: the sign of the competition, in its own light, before anything else is seen.</summary>
public sealed class VideoEntryMatch : VarnoBehaviour
{
    private const float Length = 3.2f, Rest = 0.5f;

    public required Component Container_Video { get; init; }

    /// <param name="competition">Whose evening it is.</param>
    /// <param name="logo">Null while there is no picture of it.</param>
    public static VideoEntryMatch Make(CCOMPETITION competition, Picture? logo)
    {
        double began = Clock.RealTime;
        var colour = Colour.TryParse(competition.color, out var own) ? own : (Colour)"accent";
        var film = new Film((g, box) => Paint(g, box, colour, logo, DAO_COMPETITION.GetCompetitionName(competition), (float)(Clock.RealTime - began)));
        var place = Stack().Pinned(0, 0, 0, 0);
        place.Object.Add(film);
        return new VideoEntryMatch { Container_Video = place.Hidden() }.On(Stack(place).Pinned(0, 0, 0, 0));
    }

    /// <summary>Runs beside whatever the scene still loads.</summary>
    public IEnumerator Play()
    {
        Container_Video.Object.Active = true;
        yield return Wait.RealSeconds(Length);
        yield return Wait.RealSeconds(Rest);
        Object.Destroy();
    }

    private static void Paint(Painter g, SKRect box, Colour colour, Picture? logo, string name, float seconds)
    {
        float part = Math.Clamp(seconds / Length, 0, 1), fade = Math.Clamp((Length + Rest - seconds) / Rest, 0, 1),
            rise = 1 - MathF.Pow(1 - Math.Min(1, part * 2.2f), 3);
        g.Fill(box, ((Colour)"#05070d").WithAlpha(fade));
        g.Glow(new(box.MidX, box.MidY), box.Width * (0.25f + 0.35f * part), colour.WithAlpha(0.55f * rise * fade));
        // Rays that open like a fan.
        for (int i = 0; i < 14; i++)
        {
            float angle = (i + part * 1.4f) * MathF.Tau / 14, reach = box.Width * 0.75f * rise;
            g.Line(box.MidX + MathF.Cos(angle) * 190, box.MidY + MathF.Sin(angle) * 190, box.MidX + MathF.Cos(angle) * reach,
                box.MidY + MathF.Sin(angle) * reach, Colour.White.WithAlpha(0.07f * fade), 16);
        }
        float size = 300 * (0.7f + 0.3f * rise) * (1 + 0.06f * part);
        if (fade == 1)
            logo?.Draw(g, SKRect.Create(box.MidX - size / 2, box.MidY - 60 - size / 2, size, size), null);
        g.Text(name.ToUpperInvariant(), SKRect.Create(box.Left, box.MidY + 140, box.Width, 80), new TextStyle(58, Weight.Bold, 8 * rise),
            Colour.White.WithAlpha(rise * fade), Align.Centre);
    }

    /// <summary>A drawing that is painted anew in every frame.</summary>
    private sealed class Film(Action<Painter, SKRect> paint) : Widget, IFrame
    {
        protected override bool IsSolid => true;

        void IFrame.OnFrame() => Redraw();

        protected override void OnPaint(Painter g, SKRect box) => paint(g, box);
    }
}
