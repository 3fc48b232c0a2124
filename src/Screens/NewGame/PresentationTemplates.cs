using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The last step: the new coach is in the news.</summary>
public static class PresentationTemplates
{
    private const float StageHeight = 420;

    public static UICreateGame_Presentation Presentation()
    {
        var (headline, line, goal, president) = (Paragraph(style: "display"), Text(style: "title"), Paragraph(), Text(style: "note"));
        Text[] live = [Text(style: "strong", colour: "white")];
        var (start, decline) = (Button("_ui_presentation_press", "button", "news"), Button("_ui_presentation_no_press", "outline"));
        var press = Card("_ui_presentation_question", Paragraph("_ui_presentation_question_info", "soft"), Space(4), start, decline);
        var news = Box("card", Flow.Column,
            Stage(),
            Ticker(live[0]),
            Column(12, Row(12, CompetitionPieces.Line("soft"), Space(), president), headline, line, goal).Pad((32, 24, 32, 28))).Pad(0).Gap(0);
        news.Object.Clips = true;
        return new UICreateGame_Presentation
        {
            MainTitle = "_ui_tab_creategame_presentation",
            textSecondaryTitle = "_ui_presentation_subtitle",
            Text_liveTitle = live,
            Text_newsCoach = headline,
            Text_newsCoachTeam = line,
            Text_presindentName = president,
            Text_managerDescription = goal,
            Panel_Press = press,
            Button_StartPressConference = start,
            Button_DeclinePressConference = decline,
        }.On(ShellTemplates.Screen(Row(24, news.Grow().Top(), press.Size(420).Top())));
    }

    /// <summary>The coach before a wall in the club's colours.</summary>
    private static Panel Stage()
    {
        var (wall, male, female) = (Stack(), Coach(false), Coach(true));
        var shields = Enumerable.Range(0, 14).Select(_ => Image(null, 120, 120)).ToArray();
        var logos = Grid(7, 48, shields).Pad((40, 30)).Pinned(0, 0, 0, 0);
        logos.Object.Opacity = 0.28f;
        var shirt = Image(null, 210, 270).Pinned(left: 1010, bottom: 40);
        var stage = Stack(wall.Pinned(0, 0, 0, 0), logos, shirt, male, female).Size(0, StageHeight);
        stage.Object.Clips = true;
        new UIFillData_Team_Color { Image_ColorZones = [wall] }.On(stage);
        new UIFillData_Team_Shirt { Image_Shirt = shirt }.On(stage);
        foreach (var shield in shields)
            new UIFillData_Team_Info { Image_TeamLogo = shield }.On(shield);
        new UICreateGame_Presentation_PhotoGender { Image_Male = male, Image_Female = female }.On(stage);
        return stage;
    }

    private static Panel Ticker(Text text)
    {
        var strip = Row(0, text).Pinned(left: 0, top: 8);
        new UICreateGame_Presentation_Scroller().On(strip);
        var label = Box("", Flow.Row, Text("_ui_presentation_live", "chip", "white")).Pad((18, 0)).High();
        label.Fill = "bad";
        var window = Stack(strip).Grow().High();
        window.Object.Clips = true;
        var ticker = Row(0, label, window).Size(0, 40);
        ticker.Fill = "dark";
        return ticker;
    }

    private static Image Coach(bool isFemale) => Drawing(420, 400, (g, box) => PaintCoach(g, box, isFemale)).Pinned(left: 480, bottom: 0);

    /// <summary>Head and shoulders in a suit, on a canvas of 420 by 400.</summary>
    private static void PaintCoach(Painter g, SKRect box, bool isFemale)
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
