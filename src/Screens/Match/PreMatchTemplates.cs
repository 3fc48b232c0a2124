using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class PreMatchTemplates
{
    private const float Width = 1560;

    public static UIPreMatch Screen()
    {
        var (competition, stadium, income) = (Text(style: "title", colour: "soft").Aligned(Align.Centre), Text(style: "strong").Aligned(Align.Centre), Text(style: "note").Aligned(Align.Centre));
        var (clubA, shirtA) = Club();
        var (clubB, shirtB) = Club();
        var (bestA, bestB) = (BestPlayer(), BestPlayer());
        var goesOn = Button("_ui_simulator_to_court", "main", "play").MinSize(300);
        var meeting = Card(null, Row(24, clubA.Grow(), Text("_ui_simulator_versus", "display", "muted"), clubB.Grow())).Pad((40, 36));
        new UIPart_Simulator_Partido_Info { Parent_TeamA = clubA, Parent_TeamB = clubB }.On(meeting);
        new UIFillData_Match_Shirt_Color { Button_ChangeShirt_TeamA = shirtA, Button_ChangeShirt_TeamB = shirtB }.On(meeting);
        var page = Column(20,
            competition,
            meeting,
            Row(20, bestA.Grow(), bestB.Grow()),
            Row(20, Icon("arena", 28, "muted"), Column(2, stadium.Aligned(Align.Start), income.Aligned(Align.Start)), Space(), goesOn)).Size(Width).Centred();
        new UIFillData_Match_Info { Text_CompetitionAndJornada = competition, Parent_TeamA = bestA, Parent_TeamB = bestB }.On(page);
        // The hall lies behind: it must not shine through the words.
        var shade = Stack().Pinned(-24, -24, -24, -24);
        shade.Fill = Colour.Black.WithAlpha(0.6f);
        var content = Stack(shade, page);
        var hint = Chip(Text("_ui_prematch_skip")).Centred();
        var skip = Stack(hint.Pinned(bottom: 60)).Hidden();
        new UIPreMatch_SkipIntro { fadeGroup_PanelSkip = hint }.On(skip);
        return new UIPreMatch
        {
            Text_StadiumTitle = stadium, Text_IncomeTitle = income, Button_Continue = goesOn, MainTitle = "_ui_tab_prematch", HasAutoAnimation = false, Panel_Prematch = content, Panel_SkipIntro = skip,
        }.On(Stack(content, skip));
    }

    private static (UIPart_Simulator_Equipo_Info Club, Button Shirt) Club()
    {
        var (logo, name, colour) = (Image(null, 260, 260).Middle(), Text(style: "page").Aligned(Align.Centre), Box("chip", Flow.Stack).Size(26, 26));
        var shirt = ButtonWith("quiet", colour, Text("_ui_simulator_change_shirt", "button")).Middle();
        var band = Box("chip", Flow.Stack).Pad(0).Size(120, 6).Middle();
        return (new UIPart_Simulator_Equipo_Info { Image_TeamLogo = logo, Text_TeamName = name, Image_TintEquipoColor_1 = band, Image_TintShirtColorSelected = colour }.On(Column(16, logo, name, band, shirt)), shirt);
    }

    private static Panel BestPlayer()
    {
        static Panel Figure(Text value, params Component[] titles) => Column(0, value.Aligned(Align.Centre), Stack(titles)).Grow();
        static Text Title(string key) => Text(key, "note").Aligned(Align.Centre);
        var (photo, number, name) = (Image(null, 144, 144), Text(style: "note"), Text(style: "club"));
        var (points, second, rating) = (Text(style: "number"), Text(style: "number"), Text(style: "number"));
        var (rebounds, assists) = (Title("_ui_simulator_rebounds_average"), Title("_ui_simulator_assists_average"));
        var card = Card(null, Row(20, photo,
            Column(10, Text("_ui_simulator_to_watch", "caption"), Row(10, name, number),
                Row(10, Figure(points, Title("_ui_simulator_points_average")), Figure(second, rebounds, assists), Figure(rating, Title("_ui_simulator_rating_average")))).Grow()));
        new UIFillData_Bplayer_Info { Image_bPlayerPhoto = photo, Text_bPlayerDorsal = number, Text_bPlayerSurName = name }.On(card);
        new UIFillData_Team_Prematch_Best_Player
        {
            Text_Average_Points = points,
            Text_Average_Assists_Rebounds = second,
            Text_Average_Val = rating,
            Transform_Title_Average_Assists = assists,
            Transform_Title_Average_Rebounds = rebounds,
        }.On(card);
        return card;
    }
}
