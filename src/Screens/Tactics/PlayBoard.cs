using System.Numerics;
using SkiaSharp;
using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>A coach's board: it runs one play again and again, with the ways of the players and of the ball drawn in.</summary>
public sealed class PlayBoard : Component, IFrame
{
    /// <summary>What the board shows of the court, in metres from the end line, and the room around the lines.</summary>
    public const float Width = 15, Length = 14, Margin = 0.5f;

    /// <summary>Seconds of the match that pass in a second, that a pass flies, and that the board rests after the basket.</summary>
    private const float Speed = 2, Flight = 0.9f, Rest = 3;

    private const float ChipRadius = 0.72f;

    private static readonly Vector2 Basket = new(7.5f, 1.575f);
    private static readonly TextStyle Letters = new(1, Weight.Bold), Names = new(1, Weight.SemiBold);

    /// <summary>By place: what stands on the chip, and who plays there.</summary>
    private readonly (string Position, string Player)[] names = new (string, string)[6];
    private CourtPlay? play;
    private double startedAt;

    public required Image Image_Board { get; init; }

    public static PlayBoard Make()
    {
        PlayBoard? board = null;
        var image = Build.Image(Picture.Drawn(Width + 2 * Margin, Length + Margin, (g, box) => board!.Draw(g, box)));
        return board = new PlayBoard { Image_Board = image }.On(image);
    }

    /// <param name="shown">Null leaves the court empty.</param>
    /// <param name="id_team">Whose five run it.</param>
    public void Show(CourtPlay? shown, long id_team)
    {
        (play, startedAt) = (shown, Clock.RealTime);
        for (var position = N_BPLAYER_POSITION.PointGuard; position <= N_BPLAYER_POSITION.Center; position++)
            names[(int)position] = (DAO_Bplayer.GetPositionAcronym(position), DAO_Bplayer.GetBplayerFromLineUpByPos(id_team, position) is { } player
                ? DAO_Bplayer.GetPlayerSurName(player) : "");
        Image_Board.Object.Redraw();
    }

    public void OnFrame()
    {
        if (play is not null)
            Image_Board.Object.Redraw();
    }

    private void Draw(Painter g, SKRect box)
    {
        float metre = box.Width / (Width + 2 * Margin);
        g.Canvas.Save();
        g.Canvas.ClipRect(box);
        g.Canvas.Translate(box.Left + Margin * metre, box.Top + Margin * metre);
        DrawLines(g, metre);
        if (play is not null)
        {
            float time = (float)((Clock.RealTime - startedAt) * Speed % (play.ShotTime + Rest));
            DrawWays(g, metre, play);
            DrawPlayers(g, metre, play, time);
            DrawBall(g, metre, play, time);
        }
        g.Canvas.Restore();
    }

    private static void DrawLines(Painter g, float metre)
    {
        var (line, floor) = (Theme.Colour("scrollbar"), Theme.Colour("raised"));
        float width = Math.Max(1, metre * 0.06f);
        SKRect Area(float left, float top, float right, float bottom) => new(left * metre, top * metre, right * metre, bottom * metre);
        g.Fill(Area(5.05f, 0, 9.95f, 5.8f), floor.WithAlpha(0.7f));
        g.Canvas.DrawRect(Area(5.05f, 0, 9.95f, 5.8f), g.Paint(line, width));
        g.Arc(Area(5.7f, 4, 9.3f, 7.6f), 0, 180, line, width);
        // Three points: 6.75 metres from the basket, and 0.9 from the side lines.
        g.Line(0.9f * metre, 0, 0.9f * metre, 2.99f * metre, line, width);
        g.Line(14.1f * metre, 0, 14.1f * metre, 2.99f * metre, line, width);
        g.Arc(Area(0.75f, Basket.Y - 6.75f, 14.25f, Basket.Y + 6.75f), 12, 156, line, width);
        g.Line(0, 0, Width * metre, 0, line, width);
        g.Line(0, 0, 0, Length * metre, line, width);
        g.Line(Width * metre, 0, Width * metre, Length * metre, line, width);
        g.Line(0, Length * metre, Width * metre, Length * metre, line, width);
        g.Line(6.6f * metre, 1.2f * metre, 8.4f * metre, 1.2f * metre, Theme.Colour("soft"), width * 1.5f);
        g.Circle(new(Basket.X * metre, Basket.Y * metre), 0.3f * metre, Theme.Colour("accent"), width * 1.4f);
    }

    private static void DrawWays(Painter g, float metre, CourtPlay play)
    {
        for (var place = enPosicion.enPosBase; place <= enPosicion.enPosPivot; place++)
        {
            bool isActor = place == play.Actor;
            // What follows the shot is the fight for the rebound.
            float end = LeavesHand(play);
            Vector2[] points = [.. play.Way(place).Where(point => point.Time <= end + 0.01f).Select(point => Metres(point.Point))];
            Arrow(g, metre, points, isActor ? Theme.Colour("accent") : Theme.Colour("muted").WithAlpha(0.55f), isActor ? 0.13f : 0.08f);
        }
        using var dashes = SKPathEffect.CreateDash([0.3f * metre, 0.3f * metre], 0);
        var paint = g.Paint(Theme.Colour("link").WithAlpha(0.6f), 0.07f * metre);
        paint.PathEffect = dashes;
        for (int i = 1; i < play.Passes.Count; i++)
        {
            var (from, to) = (At(play, play.Passes[i - 1].Player, play.Passes[i].Time - Flight), At(play, play.Passes[i].Player, play.Passes[i].Time));
            g.Canvas.DrawLine(from.X * metre, from.Y * metre, to.X * metre, to.Y * metre, paint);
        }
        paint.PathEffect = null;
    }

    private static void Arrow(Painter g, float metre, Vector2[] points, Colour colour, float width)
    {
        if (points.Length < 2)
            return;
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X * metre, points[0].Y * metre);
        foreach (var point in points.AsSpan(1))
            path.LineTo(point.X * metre, point.Y * metre);
        var (tip, way) = (points[^1], points[^1] - points[^2]);
        if (way.Length() > ChipRadius)
        {
            var ahead = Vector2.Normalize(way);
            var aside = new Vector2(-ahead.Y, ahead.X);
            foreach (float side in (float[])[-0.3f, 0.3f])
            {
                var wing = tip - ahead * 0.45f + aside * side;
                path.MoveTo(wing.X * metre, wing.Y * metre);
                path.LineTo(tip.X * metre, tip.Y * metre);
            }
        }
        using var arrow = path.Detach();
        g.Path(arrow, colour, width * metre);
    }

    private void DrawPlayers(Painter g, float metre, CourtPlay play, float time)
    {
        float radius = ChipRadius * metre;
        SKPoint Middle(enPosicion place)
        {
            var at = At(play, place, time) * metre;
            return new(at.X, at.Y);
        }

        // No name may lie over a chip.
        for (var place = enPosicion.enPosBase; place <= enPosicion.enPosPivot; place++)
        {
            DrawDefender(g, metre, At(play, place, time));
            DrawName(g, names[(int)place].Player, Middle(place).X, Middle(place).Y + radius * 1.06f, radius * 0.42f);
        }
        for (var place = enPosicion.enPosBase; place <= enPosicion.enPosPivot; place++)
        {
            var middle = Middle(place);
            bool isActor = place == play.Actor;
            g.Circle(middle, radius, isActor ? Theme.Colour("accent") : Theme.Colour("hover"));
            g.Circle(middle, radius, isActor ? Colour.White : Theme.Colour("soft"), 0.07f * metre);
            g.Text(names[(int)place].Position, new(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius),
                Letters with { Size = radius * 0.82f }, Colour.White, Align.Centre);
        }
    }

    private static void DrawName(Painter g, string name, float x, float top, float size)
    {
        var style = Names with { Size = size };
        float half = Fonts.Width(name, style) / 2 + size * 0.4f;
        var box = new SKRect(x - half, top, x + half, top + size * 1.4f);
        g.Canvas.DrawRoundRect(box, size * 0.5f, size * 0.5f, g.Paint(Theme.Colour("card").WithAlpha(0.85f)));
        g.Text(name, box, style, Theme.Colour("soft"), Align.Centre);
    }

    /// <summary>Between his man and the basket.</summary>
    private static void DrawDefender(Painter g, float metre, Vector2 man)
    {
        var way = Basket - man;
        var at = (man + way * Math.Min(1.5f / Math.Max(0.1f, way.Length()), 0.8f)) * metre;
        float arm = 0.24f * metre;
        var colour = Theme.Colour("bad").WithAlpha(0.7f);
        g.Line(at.X - arm, at.Y - arm, at.X + arm, at.Y + arm, colour, 0.09f * metre);
        g.Line(at.X - arm, at.Y + arm, at.X + arm, at.Y - arm, colour, 0.09f * metre);
    }

    private static void DrawBall(Painter g, float metre, CourtPlay play, float time)
    {
        var (at, height) = Ball(play, time);
        float radius = 0.3f * metre * (1 + height * 0.5f);
        var middle = new SKPoint(at.X * metre, (at.Y - height * 0.6f) * metre);
        g.Circle(middle, radius, "#f07c26");
        g.Circle(middle, radius, "#4a2410", Math.Max(1, radius * 0.16f));
    }

    /// <summary>Where the ball is, and how high from 0 to 1.</summary>
    private static (Vector2 At, float Height) Ball(CourtPlay play, float time)
    {
        float leaves = LeavesHand(play);
        if (time >= leaves)
        {
            float way = Math.Min(1, (time - leaves) / (play.ShotTime - leaves));
            return (Vector2.Lerp(Held(play, play.Passes[^1].Player, leaves), Basket, way), MathF.Sin(MathF.PI * way));
        }
        int next = 1;
        while (next < play.Passes.Count && play.Passes[next].Time <= time)
            next++;
        var holder = Held(play, play.Passes[next - 1].Player, time);
        if (next == play.Passes.Count || play.Passes[next].Time - time > Flight)
            return (holder, 0);
        float share = 1 - (play.Passes[next].Time - time) / Flight;
        return (Vector2.Lerp(Held(play, play.Passes[next - 1].Player, play.Passes[next].Time - Flight),
            Held(play, play.Passes[next].Player, play.Passes[next].Time), share),
            0.3f * MathF.Sin(MathF.PI * share));
    }

    private static float LeavesHand(CourtPlay play) => Math.Max(play.Passes[^1].Time, play.ShotTime - TBall.TIROTIME);

    private static Vector2 Held(CourtPlay play, enPosicion player, float time) => At(play, player, time) + new Vector2(0.58f, -0.45f);

    /// <summary>Where a player is at a moment, in metres. He sets out and arrives gently.</summary>
    private static Vector2 At(CourtPlay play, enPosicion player, float time)
    {
        var way = play.Way(player);
        if (way.Count == 0)
            return Basket;
        for (int i = 1; i < way.Count; i++)
            if (time < way[i].Time)
            {
                float share = Math.Clamp((time - way[i - 1].Time) / (way[i].Time - way[i - 1].Time), 0, 1);
                return Vector2.Lerp(Metres(way[i - 1].Point), Metres(way[i].Point), share * share * (3 - 2 * share));
            }
        return Metres(way[^1].Point);
    }

    /// <summary>A point of a script, whose side attacks to the right, on a board with the basket at the top.</summary>
    private static Vector2 Metres(Vector2 point) => new(point.Y * Width, (1 - point.X) * 26.5f + 0.75f);
}
