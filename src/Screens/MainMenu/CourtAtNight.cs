/*
 * Paints a basketball hall in code and keeps the image for the size last drawn. Draw reuses the
 * picture that PaintAhead began on another thread if its size fits, and otherwise calls Paint
 * itself. Paint works in a fixed space of 1920 by 1080 and goes from back to front: hall, floor,
 * lights, hoop, then shade and ball. At turns metres in the hall into points of that space. One
 * brush goes through all steps, so each has to leave it filling, without a shader and in SrcOver
 * mode.
 */
using SkiaSharp;

namespace Benchside.Screens;

/// <summary>
/// A full house with the lights on the floor. Behind the main menu flies the shot that decides the game. It is painted
/// once for each size of the window.
/// </summary>
/// <param name="hasBall">Also leaves the left in the dark, for the menu.</param>
internal sealed class CourtAtNight(bool hasBall = true) : Picture
{
    private const float Width = 1920, Height = 1080;

    // The viewer stands in front of the half-way line; metres from the middle of the near baseline.
    private const float EyeAcross = 1.1f, EyeAlong = 12, EyeHeight = 1.7f, Zoom = 1300, MiddleX = 1330, Horizon = 640;
    /// <summary>
    /// Metres along the hall, as At takes them: the far baseline lies at 28, and the ring's centre
    /// 1.575 in front of it.
    /// </summary>
    private const float Baseline = 28, HoopAlong = 26.425f, HoopHeight = 3.05f;

    /// <summary>
    /// Shared by all instances. Null when nothing was begun early, or once a Draw that needed a new
    /// image has been through.
    /// </summary>
    private static Task<SKImage>? ahead;

    private SKImage? image;

    static CourtAtNight() => Statics.OnReset(() => ahead = null);

    public override SKSize Size => new(Width, Height);

    /// <summary>Begins to paint it for the whole window beside what still loads: it takes longer than all else that the menu shows.</summary>
    public static void PaintAhead()
    {
        if (Clock.IsStepped)
            return;
        // It covers windows of any shape.
        float scale = Math.Max(Display.Width / Width, Display.Height / Height);
        // The larger ratio fills the window both ways: 2560 by 1080 gives 1.333 and a picture of
        // 2560 by 1440. Rounding is the same as in Draw, which takes the picture only if both
        // sizes are equal.
        ahead = Task.Run(() => new CourtAtNight().Paint((int)MathF.Round(Width * scale), (int)MathF.Round(Height * scale)));
    }

    public override void Draw(Painter g, SKRect box, Colour? tint)
    {
        // The box is measured in real pixels, so that the image can be painted at the size at
        // which it is shown.
        var (width, height) = ((int)MathF.Round(box.Width * g.PixelScale), (int)MathF.Round(box.Height * g.PixelScale));
        if (width <= 0 || height <= 0)
            return;
        if (image is null || image.Width != width || image.Height != height)
        {
            image?.Dispose();
            // Result waits for the other thread if it is still painting, and throws if the
            // painting failed. The early picture contains the ball, so without hasBall it is
            // neither waited for nor used.
            image = hasBall && ahead?.Result is { } ready && (ready.Width, ready.Height) == (width, height) ? ready : Paint(width, height);
            ahead = null;
        }
        // The image has as many pixels as the box covers, so no smoothing between them is needed.
        g.Canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    private SKImage Paint(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        var canvas = surface.Canvas;
        // From here on everything is measured in 1920 by 1080, whatever the real size. Both
        // directions scale on their own, so a box of another shape stretches the picture.
        canvas.Scale(width / Width, height / Height);
        using var brush = new SKPaint { IsAntialias = true, IsDither = true };
        // The fixed seed gives the same crowd and boards at each size, so resizing the window
        // doesn't reshuffle them. Hall and Floor draw from it in turn: one more number taken in
        // Hall changes the whole parquet.
        var random = new RandomSource(seed: 7);
        Hall(canvas, brush, random);
        Floor(canvas, brush, random);
        Lights(canvas, brush);
        Hoop(canvas, brush);
        if (hasBall)
        {
            Shade(canvas, brush);
            Ball(canvas, brush, new(1585, 420), 158);
        }
        // The snapshot outlives the surface disposed here; Draw keeps it and disposes it when the
        // size changes.
        return surface.Snapshot();
    }

    /// <summary>Where a point of the hall lies in the picture.</summary>
    private static SKPoint At(float across, float along, float height = 0)
    {
        // Size shrinks with the distance from the eye. The ring at 26.425 is 14.425 away, which
        // gives 90.1 units a metre, so its height of 3.05 lands at 640 - 1.35 * 90.1, about 518.
        // Whatever is at eye height lies on the horizon. The lower limit of 0.5 keeps points
        // beside or behind the viewer from dividing by zero or turning over.
        float scale = Zoom / Math.Max(0.5f, along - EyeAlong);
        return new(MiddleX + (across - EyeAcross) * scale, Horizon + (EyeHeight - height) * scale);
    }

    private static void Hall(SKCanvas canvas, SKPaint brush, RandomSource random)
    {
        Gradient(canvas, brush, SKRect.Create(Width, Height), new(0, 0), new(0, Horizon + 140), "#070b14", "#182236");
        // Behind the basket, then along both sides.
        Crowd(canvas, brush, random, 5200, (far, aside) => At(-17 + 34 * aside, 33 + 15 * far, 1.7f + 10.3f * far));
        // The side mirrors the stand. From front to back it moves out from 11 to 23 metres and
        // rises from 1.4 to 10.9.
        foreach (int side in new[] { -1, 1 })
            Crowd(canvas, brush, random, 3400, (far, aside) => At(side * (11 + 12 * far), 14.5f + 20 * aside, 1.4f + 9.5f * far));
        // Lit boards along the foot of the stands.
        foreach (int side in new[] { -1, 1 })
            Quad(canvas, brush, "#c2561c", 0.35f, At(side * 11, 32, 1), At(side * 11, 13, 1), At(side * 11, 13, 0.3f), At(side * 11, 32, 0.3f));
        // Opposite corners of the board behind the basket. At 20 metres from the eye a metre is 65
        // units, so the board is 45.5 high and the letters about 28.
        var (start, end) = (At(-11, 32, 1), At(11, 32, 0.3f));
        Gradient(canvas, brush, new(start.X, start.Y, end.X, end.Y), start, new(start.X, end.Y), "#e8692a", "#a33f14");
        var name = Fonts.Shape(AppInfo.Name.ToUpperInvariant(), new TextStyle((end.Y - start.Y) * 0.62f, Weight.Bold, 4));
        brush.Color = new Colour(255, 233, 214);
        // Each copy starts 70 after the measured end of the last; the gap also keeps the loop
        // moving if the name has no width.
        for (float x = start.X - 66; x < end.X; x += name.Width + 70)
            canvas.DrawText(name.Blob, x, end.Y - (end.Y - start.Y) * 0.28f, brush);
    }

    /// <summary>People out of focus, some of them with a flash.</summary>
    private static void Crowd(SKCanvas canvas, SKPaint brush, RandomSource random, int count, Func<float, float, SKPoint> place)
    {
        Colour[] coats = ["#5d6f94", "#8a97b5", "#b9714a", "#c9a27e", "#3f5a8c", "#d8dfee", "#a5472f"];
        for (int i = 0; i < count; i++)
        {
            // The power below 1 moves people towards the back, where the stand looks denser: 0.5
            // becomes 0.607, which the next step puts in row 13 of 22, at 0.591.
            float far = MathF.Pow(random.NextSingle(), 0.72f);
            // In rows.
            float row = MathF.Floor(far * 22) / 22;
            var point = place(row, random.NextSingle());
            // One in 170 on average, so about 30 among the 5200 behind the basket.
            bool isFlash = random.Next(170) == 0;
            // Coats in the front row get an opacity of 0.11 to 0.44, those in the last about 0.04
            // to 0.15, so the stands sink into the dark.
            float light = isFlash ? 0.95f : (0.1f + 0.3f * random.NextSingle()) * (1.1f - 0.75f * row);
            brush.Color = (isFlash ? Colour.White : coats[random.Next(coats.Length)]).WithAlpha(light);
            canvas.DrawCircle(point, isFlash ? 3.4f : 7.4f - 3 * row + 1.6f * random.NextSingle(), brush);
            if (isFlash)
                Glow(canvas, brush, point, 26, "#dfe9ff", 0.35f);
        }
    }

    private static void Floor(SKCanvas canvas, SKPaint brush, RandomSource random)
    {
        // The dark surround goes down first; the parquet then covers its middle.
        Quad(canvas, brush, "#101b33", 1, At(-11, 32), At(11, 32), At(11, 13), At(-11, 13));
        // Boards of the parquet, each a little different.
        const float board = 0.22f, far = Baseline + 1.2f;
        for (float x = -8.8f; x < 8.8f; x += board)
        {
            // Each strip starts up to 2 metres earlier than 12.8, so that the joints of neighbours
            // don't line up.
            float from = 12.8f - 2 * random.NextSingle();
            while (from < far)
            {
                float to = Math.Min(far, from + 1.4f + 1.2f * random.NextSingle());
                Colour wood = "#b97c45";
                wood = wood.Mix(random.Next(2) == 0 ? "#d79b60" : "#8f5a2e", 0.45f * random.NextSingle());
                // Wood nearer than 12.6 is cut off, because the eye stands at 12 and the
                // projection grows without measure there. A board from 11 to 12.9 is drawn from
                // 12.6 on; one that ends before is left out.
                if (to > 12.6f)
                    Quad(canvas, brush, wood, 1, At(x, Math.Max(12.6f, from)), At(x + board, Math.Max(12.6f, from)), At(x + board, to), At(x, to));
                from = to;
            }
        }
        Quad(canvas, brush, "#b3411b", 0.82f, At(-2.45f, Baseline), At(2.45f, Baseline), At(2.45f, Baseline - 5.8f), At(-2.45f, Baseline - 5.8f));
        Colour line = "#fff6ea";
        Stripe(-7.5f, Baseline, 7.5f, Baseline);
        Stripe(-7.5f, 12.6f, -7.5f, Baseline);
        Stripe(7.5f, 12.6f, 7.5f, Baseline);
        Stripe(-2.45f, Baseline - 5.8f, 2.45f, Baseline - 5.8f);
        Stripe(-2.45f, Baseline - 5.8f, -2.45f, Baseline);
        Stripe(2.45f, Baseline - 5.8f, 2.45f, Baseline);
        Stripe(-6.6f, Baseline - 2.99f, -6.6f, Baseline);
        Stripe(6.6f, Baseline - 2.99f, 6.6f, Baseline);
        Arc(Baseline - 5.8f, 1.8f, 180, 360);
        // The arc stops 12.1 degrees short on both sides to meet the straight lines: 6.75 * cos
        // 12.1° is 6.6 across, and 26.425 - 6.75 * sin 12.1° is 25.01 along, just where those
        // lines end. Angles from 180 to 360 bulge towards the viewer.
        Arc(HoopAlong, 6.75f, 180 + 12.1f, 360 - 12.1f);
        Arc(HoopAlong, 1.25f, 180, 360);
        // The floor lies in the light of the middle, its edges in the dark.
        Gradient(canvas, brush, SKRect.Create(0, Horizon + 90, Width, Height), new(0, Horizon + 90), new(0, Height), Colour.Black.WithAlpha(0.02f),
            Colour.Black.WithAlpha(0.62f));

        // Lines are laid on the floor as strips 7 centimetres wide and then projected, so they
        // thin out with distance as a stroke of fixed width would not. They have to run straight
        // across or straight along.
        void Stripe(float x1, float y1, float x2, float y2)
        {
            const float half = 0.035f;
            if (x1 == x2)
                Quad(canvas, brush, line, 0.92f, At(x1 - half, y1), At(x1 + half, y1), At(x2 + half, y2), At(x2 - half, y2));
            else
                Quad(canvas, brush, line, 0.92f, At(x1, y1 - half), At(x2, y1 - half), At(x2, y1 + half), At(x1, y1 + half));
        }

        void Arc(float along, float radius, float start, float end)
        {
            const int steps = 64;
            using var path = new SKPathBuilder();
            // Walks the outer edge from 0 to 64 and returns on the inner one: i = 65 is step 64
            // again and i = 129 is step 0. The fill closes the band between them.
            for (int i = 0; i <= 2 * steps + 1; i++)
            {
                bool isOuter = i <= steps;
                float angle = (start + (end - start) * (isOuter ? i : 2 * steps + 1 - i) / steps) * MathF.PI / 180, r = radius + (isOuter ? 0.035f : -0.035f);
                var point = At(r * MathF.Cos(angle), along + r * MathF.Sin(angle));
                if (i == 0)
                    path.MoveTo(point);
                else
                    path.LineTo(point);
            }
            using var shape = path.Detach();
            brush.Color = line.WithAlpha(0.92f);
            canvas.DrawPath(shape, brush);
        }
    }

    /// <summary>Lamps below the roof, their beams, and their shine on the polished floor.</summary>
    private static void Lights(SKCanvas canvas, SKPaint brush)
    {
        // Screen can only brighten what lies below, so lamps and beams add up like light. It is
        // set back at the end, or the hoop would be blended the same way.
        brush.BlendMode = SKBlendMode.Screen;
        foreach (int row in new[] { 0, 1 })
            for (int i = -3; i <= 3; i++)
            {
                // Row 0 hangs at 40 metres and row 1 at 32; the nearer row gets larger glows, and
                // the farther one alone sends beams.
                var lamp = At(i * 4.6f, 40 - row * 8, 13.5f);
                Glow(canvas, brush, lamp, 130 + row * 40, "#ffe3bd", 0.5f);
                Glow(canvas, brush, lamp, 16 + row * 5, "#ffffff", 1);
                if (row == 0)
                    Beam(lamp, At(i * 2.1f, 22 + Math.Abs(i)));
            }
        foreach (float x in new[] { -5.5f, -2.2f, 1.1f, 4.4f })
        {
            var shine = At(x, 19.5f);
            canvas.Save();
            canvas.Translate(shine.X, shine.Y);
            // Squeezes the round glow to about a third of its width, which makes an upright
            // streak. The origin was moved first, so the streak narrows around its own centre.
            canvas.Scale(0.34f, 1);
            Glow(canvas, brush, default, 230, "#ffdcae", 0.34f);
            canvas.Restore();
        }
        Glow(canvas, brush, At(0, HoopAlong, 1.2f), 640, "#ff9a4d", 0.2f);
        brush.BlendMode = SKBlendMode.SrcOver;

        void Beam(SKPoint from, SKPoint to)
        {
            // The beam widens from 8 units at the lamp to 300 at the floor and fades out on the
            // way.
            using var path = new SKPathBuilder();
            path.MoveTo(from.X - 4, from.Y);
            path.LineTo(from.X + 4, from.Y);
            path.LineTo(to.X + 150, to.Y);
            path.LineTo(to.X - 150, to.Y);
            path.Close();
            using var shape = path.Detach();
            using var shader = SKShader.CreateLinearGradient(from, to, [new Colour(255, 226, 186).WithAlpha(0.17f), new Colour(255, 226, 186, 0)],
                SKShaderTileMode.Clamp);
            (brush.Shader, brush.Color) = (shader, Colour.White);
            canvas.DrawPath(shape, brush);
            brush.Shader = null;
        }
    }

    private static void Hoop(SKCanvas canvas, SKPaint brush)
    {
        // The arm that holds it, the glass, its marks.
        const float board = HoopAlong + 0.375f;
        Quad(canvas, brush, "#0d1526", 1, At(-0.22f, Baseline + 1.4f), At(0.22f, Baseline + 1.4f), At(0.16f, Baseline + 1.2f, 3.4f),
            At(-0.16f, Baseline + 1.2f, 3.4f));
        Quad(canvas, brush, "#c74a1d", 1, At(-0.42f, Baseline + 1), At(0.42f, Baseline + 1), At(0.34f, Baseline + 1, 2), At(-0.34f, Baseline + 1, 2));
        // The glass faces the viewer at one depth, so it stays a plain rectangle, and two opposite
        // corners are enough: 1.8 metres wide and 1.05 high.
        var glass = new SKRect(At(-0.9f, board, 3.95f).X, At(0, board, 3.95f).Y, At(0.9f, board).X, At(0, board, 2.9f).Y);
        brush.Color = new Colour(214, 230, 255).WithAlpha(0.2f);
        canvas.DrawRoundRect(glass, 3, 3, brush);
        Outline("#f4f7ff", 4);
        canvas.DrawRoundRect(glass, 3, 3, brush);
        var target = new SKRect(At(-0.295f, board).X, At(0, board, 3.5f).Y, At(0.295f, board).X, At(0, board, 3.05f).Y);
        Outline("#ffffff", 3.2f);
        canvas.DrawRect(target, brush);
        // The net hangs from the ring.
        var ring = At(0, HoopAlong, HoopHeight);
        // At the ring's distance of 14.425 the radius is about 20.6 units and the net 38 long. The
        // ring is seen almost from its edge, so its height is a fifth of its width.
        float radius = 0.2286f * Zoom / (HoopAlong - EyeAlong), flat = radius * 0.2f, length = 0.42f * Zoom / (HoopAlong - EyeAlong);
        Outline(new Colour(255, 255, 255).WithAlpha(0.75f), 1.3f);
        for (int i = 0; i <= 8; i++)
            foreach (int lean in new[] { -1, 1 })
            {
                // From each of nine points one string leans left and one right, which crosses them
                // into a mesh. The clamp holds the outer ones in, and 0.6 narrows the foot: top 0
                // leaning right ends at 0.3, top 1 at 0.6.
                float top = -1 + i / 4f, foot = Math.Clamp(top + lean * 0.5f, -1, 1) * 0.6f;
                canvas.DrawLine(ring.X + top * radius, ring.Y + flat * MathF.Sqrt(Math.Max(0, 1 - top * top)), ring.X + foot * radius, ring.Y + length, brush);
            }
        // Drawn after the net, so that the ring covers the upper ends of the strings.
        Outline("#ff6a1f", 5);
        canvas.DrawOval(ring, new SKSize(radius, flat), brush);
        // Outline leaves the brush stroking, and what follows expects it to fill.
        brush.Style = SKPaintStyle.Fill;

        void Outline(Colour colour, float width) => (brush.Style, brush.StrokeWidth, brush.Color) = (SKPaintStyle.Stroke, width, colour);
    }

    /// <summary>The menu lies on the left, in the dark; the corners fall back.</summary>
    private static void Shade(SKCanvas canvas, SKPaint brush)
    {
        Colour night = "#070b14";
        // Left of 420 the dark is at its full 0.94, then it thins out until nothing is left at
        // 1180; the clamped gradient carries both ends on to the edges.
        Gradient(canvas, brush, SKRect.Create(Width, Height), new(420, 0), new(1180, 0), night.WithAlpha(0.94f), night.WithAlpha(0));
        Gradient(canvas, brush, SKRect.Create(Width, Height), new(0, Height - 210), new(0, Height), night.WithAlpha(0), night.WithAlpha(0.75f));
        Gradient(canvas, brush, SKRect.Create(Width, Height), new(1650, 0), new(Width, 0), night.WithAlpha(0), night.WithAlpha(0.5f));
    }

    /// <summary>Lit by the lamps behind it.</summary>
    private static void Ball(SKCanvas canvas, SKPaint brush, SKPoint centre, float radius)
    {
        canvas.Save();
        canvas.Translate(centre);
        // From here on the ball has radius 1 and all lengths are parts of it: at 158 a seam of
        // 0.036 is about 5.7 units wide.
        canvas.Scale(radius);
        brush.BlendMode = SKBlendMode.Screen;
        // Has to come before the clip, since this glow reaches beyond the ball.
        Glow(canvas, brush, new(0.05f, -0.1f), 1.75f, "#ff8a3c", 0.42f);
        brush.BlendMode = SKBlendMode.SrcOver;
        using var round = new SKPathBuilder();
        round.AddCircle(0, 0, 1);
        using var disc = round.Detach();
        // The layers after this are painted as squares, and the clip cuts them to the disc.
        canvas.ClipPath(disc, antialias: true);
        using (var skin = SKShader.CreateRadialGradient(new(-0.32f, -0.42f), 1.55f,
            [new SKColor(0xff, 0xa8, 0x5a), new SKColor(0xee, 0x75, 0x2a), new SKColor(0xa9, 0x43, 0x14), new SKColor(0x43, 0x16, 0x08)], [0, 0.34f, 0.7f, 1],
            SKShaderTileMode.Clamp))
            Cover(skin, SKBlendMode.SrcOver);
        // The grain of the leather.
        using (var noise = SKShader.CreatePerlinNoiseTurbulence(26, 26, 2, 7))
        using (var grey = SKShader.CreateColorFilter(noise,
            SKColorFilter.CreateColorMatrix([0.4f, 0.4f, 0.4f, 0, 0, 0.4f, 0.4f, 0.4f, 0, 0, 0.4f, 0.4f, 0.4f, 0, 0, 0, 0, 0, 0, 0.3f])))
            Cover(grey, SKBlendMode.Overlay);
        // The seams lie over skin and grain but under the light of the edge, which brightens them
        // too.
        Seams();
        // Its edge catches the light of the lamps.
        using (var edge = SKShader.CreateRadialGradient(new(-0.1f, 0.14f), 1.17f,
            [SKColors.Transparent, SKColors.Transparent, new SKColor(0xff, 0xd2, 0xa0, 0xb0)], [0, 0.9f, 1], SKShaderTileMode.Clamp))
            Cover(edge, SKBlendMode.Screen);
        canvas.Restore();

        void Cover(SKShader shader, SKBlendMode mode)
        {
            (brush.Shader, brush.Color, brush.BlendMode) = (shader, Colour.White, mode);
            canvas.DrawRect(-1, -1, 2, 2, brush);
            (brush.Shader, brush.BlendMode) = (null, SKBlendMode.SrcOver);
        }

        // Two great circles and one bow on each side, turned a little; only their front is seen.
        void Seams()
        {
            (brush.Style, brush.StrokeWidth, brush.Color, brush.StrokeCap) = (SKPaintStyle.Stroke, 0.036f, new Colour(0x24, 0x0d, 0x06), SKStrokeCap.Round);
            Ring(0, 0);
            Ring(1, 0);
            Ring(2, 0.62f);
            Ring(2, -0.62f);
            brush.Style = SKPaintStyle.Fill;
        }

        void Ring(int axis, float offset)
        {
            // The radius of the circle cut from the unit ball at that offset: 0.62 leaves 0.785.
            // An offset beyond 1 either way would give NaN.
            float r = MathF.Sqrt(1 - offset * offset);
            SKPoint? last = null;
            for (int i = 0; i <= 120; i++)
            {
                // Steps of 3 degrees; the last point repeats the first and closes the ring.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 120);
                var (x, y, z) = axis switch { 0 => (r * cos, offset, r * sin), 1 => (offset, r * cos, r * sin), _ => (offset, r * cos, r * sin) };
                // Three fixed turns, about the y, x and z axes in that order; another order would
                // tilt the seams differently.
                var (sinA, cosA) = MathF.SinCos(0.5f);
                (x, z) = (x * cosA + z * sinA, z * cosA - x * sinA);
                var (sinB, cosB) = MathF.SinCos(-0.42f);
                (y, z) = (y * cosB - z * sinB, z * cosB + y * sinB);
                var (sinC, cosC) = MathF.SinCos(-0.5f);
                (x, y) = (x * cosC - y * sinC, y * cosC + x * sinC);
                // Points on the far side become null, and a null at either end drops the segment,
                // so no line bridges the hidden stretch. The small margin below 0 lets seams reach
                // the rim.
                SKPoint? point = z > -0.02f ? new(x, y) : null;
                if (last is { } from && point is { } to)
                    canvas.DrawLine(from, to, brush);
                last = point;
            }
        }
    }

    /// <summary>
    /// The corners have to follow each other around the outline, or the shape crosses itself.
    /// </summary>
    private static void Quad(SKCanvas canvas, SKPaint brush, Colour colour, float alpha, SKPoint a, SKPoint b, SKPoint c, SKPoint d)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([a, b, c, d], true);
        using var shape = path.Detach();
        brush.Color = colour.WithAlpha(alpha);
        canvas.DrawPath(shape, brush);
    }

    private static void Gradient(SKCanvas canvas, SKPaint brush, SKRect box, SKPoint from, SKPoint to, Colour first, Colour last)
    {
        using var shader = SKShader.CreateLinearGradient(from, to, [first, last], SKShaderTileMode.Clamp);
        (brush.Shader, brush.Color) = (shader, Colour.White);
        canvas.DrawRect(box, brush);
        // The shader is disposed on return and would override the plain colour of the next shape.
        brush.Shader = null;
    }

    private static void Glow(SKCanvas canvas, SKPaint brush, SKPoint centre, float radius, Colour colour, float strength)
    {
        // The light ends at zero exactly on the radius, so the circle shows no edge. A strength of
        // 0.5 falls to 0.21 at a quarter of the way and 0.06 at 0.6. The blend mode is left to the
        // caller.
        using var shader = SKShader.CreateRadialGradient(centre, radius,
            [colour.WithAlpha(strength), colour.WithAlpha(strength * 0.42f), colour.WithAlpha(strength * 0.12f), colour.WithAlpha(0)], [0, 0.25f, 0.6f, 1],
            SKShaderTileMode.Clamp);
        (brush.Shader, brush.Color) = (shader, Colour.White);
        canvas.DrawCircle(centre, radius, brush);
        brush.Shader = null;
    }
}
