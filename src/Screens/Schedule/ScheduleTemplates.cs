using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class ScheduleTemplates
{
    private static readonly string[] WeekDays = ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"];

    public static UISchedule Schedule()
    {
        var (previous, next, month) = (Button(null, "quiet", "left"), Button(null, "quiet", "right"), Text(style: "title").Aligned(Align.Centre));
        UIFillData_Team_Schedule_Day[] days = [.. Enumerable.Range(0, 42).Select(_ => Day())];
        var calendar = new UIFillData_Team_Schedule { ScheduleDaysContainer = days, Text_CurrentMonthYear = month, Button_PreviousMonth = previous, Button_NextMonth = next }
            .On(Card(null,
                Row(8, previous, month.Size(260), next).Middle(),
                Grid(7, 8, [.. WeekDays.Select(day => Text("_ui_common_" + day, "head").Aligned(Align.Centre))]),
                Grid(7, 8, days).Grow()).Pad(16));
        return new UISchedule().On(ShellTemplates.Screen(Grid(12, 16, calendar.Span(9).Grow(), Info().Span(3)).Grow()));
    }

    private static UIFillData_Team_Schedule_Day Day()
    {
        var (number, result, competition) = (Text(style: "note"), Text(style: "chip"), Text(style: "note"));
        var rival = TeamPieces.Shield(38);
        var match = Column(4, Row(8, rival, Space(), result), competition);
        return new UIFillData_Team_Schedule_Day
        {
            Button_Select = ButtonWith("choice", Column(4, number, Space(), match).Grow().High()).High().Pad((10, 6)),
            Text_Day = number,
            Parent_Match = match,
            Parent_RivalTeam = rival,
            Text_Result = result,
            Text_Competition = competition,
        }.OnItsButton();
    }

    private static UIFillData_Team_Schedule_Day OnItsButton(this UIFillData_Team_Schedule_Day day) => day.On(day.Button_Select.Grow());

    private static UISchedule_Info_Panel Info()
    {
        static Panel Fact(string icon, Text value) => Row(12, Icon(icon, 18, "muted"), value.Grow());
        var (home, away, result) = (TeamPieces.Line(true, "title", 56), TeamPieces.Line(true, "title", 56), Text(style: "number"));
        var (date, competition, round, arena) = (Text(style: "text"), Text(style: "text"), Text(style: "text"), Text(style: "text"));
        var match = Column(16, home, away, result, Line(), Fact("calendar", date), Fact("trophy", competition), Fact("clock", round), Fact("arena", arena));
        return new UISchedule_Info_Panel
        {
            Parent_Match = match,
            Parent_TeamA = home,
            Parent_TeamB = away,
            Text_Result = result,
            Text_Date = date,
            Text_Competition = competition,
            Text_Round = round,
            Text_Arena = arena,
        }.On(Card("_ui_schedule_match", match));
    }
}
