using SkiaSharp;

namespace Benchside.Screens;

/// <summary>The player's own face: the same at his presentation and on every page after it.</summary>
public static class ManagerPortrait
{
    private static readonly Picture Man = Picture.Drawn(200, 200, (g, box) => PaintPhoto(g, box, false)),
        Woman = Picture.Drawn(200, 200, (g, box) => PaintPhoto(g, box, true));

    public static Picture Photo(UserInfo manager) => manager.sex == LocaleManager.ESex.Female ? Woman : Man;

    /// <summary>The head, before a wall, as large as those of players and staff.</summary>
    private static void PaintPhoto(Painter g, SKRect box, bool isFemale)
    {
        g.Canvas.Save();
        g.Canvas.ClipRect(box);
        g.Fill(box, "#3d4262");
        float scale = box.Width / 270;
        Paint(g, SKRect.Create(box.MidX - 210 * scale, box.Top - 10 * scale, 420 * scale, 400 * scale), isFemale);
        g.Canvas.Restore();
    }

    /// <summary>Head and shoulders in a suit, on a canvas of 420 by 400.</summary>
    public static void Paint(Painter g, SKRect box, bool isFemale)
    {
        g.Canvas.Save();
        g.Canvas.Translate(box.Left, box.Top);
        g.Canvas.Scale(box.Width / 420, box.Height / 400);
        void Fill(string shape, Colour colour)
        {
            using var path = SKPath.ParseSvgPathData(shape);
            g.Path(path, colour);
        }
        Colour skin = "#e2aa82", shade = "#c78c66", hair = isFemale ? "#5b3420" : "#33241c", suit = "#1d2637";
        if (isFemale)
            Fill("M128 130C118 40 302 40 292 130C300 190 306 236 282 262H138C114 236 120 190 128 130Z", hair);
        Fill("M20 400C22 316 70 286 150 268L210 300L270 268C350 286 398 316 400 400Z", suit);
        Fill("M178 214H242V282L210 312L178 282Z", shade);
        Fill("M160 266L210 318L260 266L244 400H176Z", "#f3f6fb");
        if (!isFemale)
            Fill("M198 314H222L230 400H190Z", "#ff7a29");
        Fill("M150 268L126 296L172 400H184ZM270 268L294 296L248 400H236Z", "#2a3650");
        Fill("M146 132C146 60 274 60 274 132C274 196 248 240 210 240C172 240 146 196 146 132Z", skin);
        Fill(isFemale
            ? "M140 142C134 48 286 48 280 142C262 128 244 108 232 84C212 112 176 132 140 142Z"
            : "M142 136C132 46 288 46 278 136C272 112 262 100 246 96C216 106 180 104 160 98C150 108 146 118 142 136Z", hair);
        foreach (float x in (float[])[184, 236])
        {
            g.Circle(new(x, 146), 6, "#2a1c16");
            g.Line(x - 13, 128, x + 13, 127, hair, 5);
        }
        g.Line(210, 152, 206, 174, shade, 5);
        g.Arc(new(186, 176, 234, 208), 25, 130, isFemale ? "#b9473f" : "#a4604a", 6);
        g.Canvas.Restore();
    }
}
