using SkiaSharp;

namespace Benchside.Screens;

/// <summary>One basket in three places: the playground, the hall of a small club, the great arena.</summary>
internal static class DifficultyPictures
{
    private const int Width = 1120, Height = 520;
    private const float Floor = 430;

    public static Picture Of(N_GAME_DIFFICULTY difficulty) => Picture.Drawn(Width, Height, (g, box) =>
    {
        var random = new RandomSource(7);
        switch (difficulty)
        {
            case N_GAME_DIFFICULTY.EASY:
                Playground(g, random);
                break;
            case N_GAME_DIFFICULTY.MEDIUM:
                Hall(g, random);
                break;
            default:
                Arena(g, random);
                break;
        }
        Basket(g);
    }).ToBitmap(Width, Height);

    private static void Playground(Painter g, RandomSource random)
    {
        g.Gradient(new(0, 0, Width, Floor), "#2b2a57", "#f08a4b");
        g.Glow(new(820, Floor), 420, "#ffd27a");
        g.Circle(new(820, 372), 54, "#ffe3a3");
        for (float x = -20; x < Width; x += 74)
        {
            float top = 210 + random.Next(0, 130f);
            g.Fill(new(x, top, x + 70, Floor), "#2a2146");
            for (float y = top + 14; y < Floor - 20; y += 26)
                for (float at = x + 10; at < x + 58; at += 18)
                    if (random.Next(0, 100) < 35)
                        g.Fill(SKRect.Create(at, y, 8, 11), ((Colour)"#ffd27a").WithAlpha(0.75f));
        }
        var wire = Colour.White.WithAlpha(0.1f);
        for (float x = -Height; x < Width; x += 22)
        {
            g.Line(x, Floor, x + 150, Floor - 150, wire, 1.5f);
            g.Line(x, Floor - 150, x + 150, Floor, wire, 1.5f);
        }
        g.Gradient(new(0, Floor, Width, Height), "#4a3a55", "#2d2438");
        g.Arc(new(250, Floor - 40, 870, Height + 90), 0, 180, Colour.White.WithAlpha(0.35f), 5);
    }

    private static void Hall(Painter g, RandomSource random)
    {
        g.Gradient(new(0, 0, Width, Floor), "#233a5e", "#35527d");
        for (float x = 40; x < Width; x += 180)
            g.Gradient(new(x, 36, x + 140, 128), "#bcd9f2", "#7fa9d4", 4);
        for (int row = 0; row < 5; row++)
        {
            float y = 232 + row * 40;
            g.Fill(new(0, y + 16, Width, y + 40), row % 2 == 0 ? "#27436c" : "#213a60");
            Crowd(g, random, y, 11, 34, 55);
        }
        Parquet(g, "#d59a5c", "#a8703a");
    }

    private static void Arena(Painter g, RandomSource random)
    {
        g.Gradient(new(0, 0, Width, Floor), "#05070d", "#141d33");
        for (int row = 0; row < 15; row++)
            Crowd(g, random, 66 + row * 24.5f, 5 + row * 0.42f, 14 + row * 1.1f, 92);
        g.Fill(new(0, 196, Width, 210), "#ff7a29");
        for (int i = 0; i < 7; i++)
        {
            float x = 80 + i * 160;
            float foot = Width / 2f + (x - Width / 2f) * 0.4f;
            using var beam = new SKPathBuilder();
            beam.AddPoly([new(x - 5, 12), new(x + 5, 12), new(foot + 110, Height), new(foot - 110, Height)], true);
            using var path = beam.Detach();
            g.Path(path, Colour.White.WithAlpha(0.045f));
            g.Glow(new(x, 12), 70, Colour.White.WithAlpha(0.85f));
        }
        Parquet(g, "#e8ab66", "#8d5527");
        g.Glow(new(Width / 2f, Floor + 30), 420, Colour.White.WithAlpha(0.22f));
    }

    /// <param name="share">Of the seats that are taken, in per cent.</param>
    private static void Crowd(Painter g, RandomSource random, float y, float size, float step, int share)
    {
        Colour[] shirts = ["#ff7a29", "#e8edf7", "#5aa2e8", "#f5c542", "#b3bfd4", "#c2402f"];
        Colour[] skins = ["#f0c8a0", "#c98f62", "#8a5a3c", "#5d3b27"];
        for (float x = random.Next(0, step); x < Width; x += step)
        {
            if (random.Next(0, 100) >= share)
                continue;
            var shade = Colour.Black.WithAlpha(0.3f);
            g.Fill(SKRect.Create(x - size, y + size * 0.7f, size * 2, size * 2),
                shirts[random.Next(0, shirts.Length)].Mix(shade with { Alpha = 255 }, 0.35f), size * 0.6f);
            g.Circle(new(x, y), size * 0.72f, skins[random.Next(0, skins.Length)].Mix(Colour.Black, 0.2f));
        }
    }

    private static void Parquet(Painter g, Colour light, Colour dark)
    {
        g.Gradient(new(0, Floor, Width, Height), light, dark);
        for (int i = -14; i <= 14; i++)
            g.Line(Width / 2f + i * 52, Floor, Width / 2f + i * 110, Height, Colour.Black.WithAlpha(0.1f), 2);
        g.Line(0, Floor + 14, Width, Floor + 14, Colour.White.WithAlpha(0.75f), 4);
        g.Fill(new(0, Floor, Width, Floor + 3), Colour.Black.WithAlpha(0.35f));
    }

    private static void Basket(Painter g)
    {
        const float middle = Width / 2f;
        g.Fill(new(middle - 9, 250, middle + 9, Floor + 16), "#1a2336");
        var board = new SKRect(middle - 128, 92, middle + 128, 262);
        g.Shadow(board, 24, 8);
        g.Fill(board, ((Colour)"#f4f7fc").WithAlpha(0.92f), 8);
        g.Outline(board, "#1a2336", 8, 7);
        g.Outline(new(middle - 42, 164, middle + 42, 236), "#ff5a2c", 2, 6);
        var net = Colour.White.WithAlpha(0.9f);
        for (int i = 0; i <= 6; i++)
        {
            float at = i / 6f * 2 - 1;
            g.Line(middle + at * 46, 246, middle + at * 28 + 8, 318, net, 2.5f);
            g.Line(middle + at * 46, 246, middle + at * 28 - 8, 318, net, 2.5f);
        }
        g.Arc(new(middle - 50, 234, middle + 50, 258), 0, 360, "#ff5a2c", 8);
    }
}
