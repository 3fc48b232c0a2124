using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class CompetitionTemplates
{
    private static readonly Flow TableColumns = Flow.Columns(34, 16, 0, 44, 44, 44, 64, 64, 60, 56);

    /// <summary>The table, and the round that was played last.</summary>
    public static UICompetition Leaderboard() => new UICompetition().On(ShellTemplates.Screen(
        Filter(),
        Grid(12, 16, Table().Span(8), Results().Span(4)).Grow()));

    private static UIFillData_Competition_TopFilter Filter()
    {
        var (competition, phase) = (Text(style: "button"), Text(style: "button"));
        var (changeCompetition, changePhase) = (ButtonWith("button", Icon("trophy", 18, "accent"), competition, Icon("down", 14, "muted")), ButtonWith("button", phase, Icon("down", 14, "muted")));
        return new UIFillData_Competition_TopFilter { Button_Competition = changeCompetition, Text_CompetitionName = competition, Button_Phase = changePhase, Text_PhaseName = phase }
            .On(Row(12, changeCompetition, changePhase));
    }

    private static UIFillData_Competition_Leaderboard Table()
    {
        static Text Head(string key) => Text(key, "head").Aligned(Align.End);
        UIFillData_Competition_Leaderboard table = null!;
        var rows = List<UIFillData_Competition_Leaderboard.Place, UIFillData_Competition_Leaderboard_Row>(new("club", TableRow), (row, place) => table.Fill(row, place), 39, empty: "_ui_competition_no_table");
        return table = new UIFillData_Competition_Leaderboard { Rows = rows }.On(Card(null,
            Box("head", TableColumns, Head("_ui_competition_place"), Text(), Text("_ui_competition_club", "head"), Head("_ui_competition_played"), Head("_ui_competition_won"), Head("_ui_competition_lost"),
                Head("_ui_competition_for"), Head("_ui_competition_against"), Head("_ui_competition_difference"), Head("_ui_competition_streak")),
            rows).Pad(12));
    }

    private static UIFillData_Competition_Leaderboard_Row TableRow()
    {
        static Text Number(string style = "table") => Text(style: style).Aligned(Align.End);
        var (place, change, played, won, lost) = (Number("name"), Image(null, 12, 12), Number(), Number("name"), Number());
        var (scored, conceded, difference, streak) = (Number(), Number(), Number(), Number());
        return new UIFillData_Competition_Leaderboard_Row
        {
            Text_Ranking = place,
            Image_RankingChange = change,
            Text_Played = played,
            Text_Wins = won,
            Text_Defeats = lost,
            Text_Points_Favour = scored,
            Text_Points_Against = conceded,
            Text_Points_Diff = difference,
            Text_Streak = streak,
        }.On(Box("row", TableColumns, place, change, TeamPieces.Line(), played, won, lost, scored, conceded, difference, streak));
    }

    private static UIFillData_Competition_Results Results()
    {
        var (previous, next, round) = (Button(null, "quiet", "left"), Button(null, "quiet", "right"), Text(style: "title").Aligned(Align.Centre));
        var rounds = new UIFillData_Competition_RoundSelector { Button_PreviousRound = previous, Button_NextRound = next, Text_Round = round }
            .On(Row(8, previous, round.Grow(), next));
        UIFillData_Competition_Results results = null!;
        var boxes = List<CMatch, UIFillData_Competition_Results_Box>(new("match", ResultBox), (box, match) => results.Fill(box, match), 64, 4, "_ui_competition_no_matches");
        return results = new UIFillData_Competition_Results { Boxes = boxes }.On(Card(null, rounds, boxes).Pad(12));
    }

    private static UIFillData_Competition_Results_Box ResultBox()
    {
        var (home, away, result) = (TeamPieces.Line(true), TeamPieces.Line(true), Text(style: "strong").Aligned(Align.End));
        return new UIFillData_Competition_Results_Box { Parent_TeamA = home, Parent_TeamB = away, Text_Result = result }
            .On(Box("row", Flow.Columns(0, 96), Column(2, home, away), result));
    }

    public static UIPopup_SelectCompetition SelectCompetition()
    {
        UIPopup_SelectCompetition popup = null!;
        var group = new ToggleGroup();
        var (national, continental) = (Tab("_ui_competition_national", group), Tab("_ui_competition_continental", group));
        var (close, confirm) = (Button(null, "quiet", "close"), Button("_ui_common_accept", "main"));
        var countries = List<CCOUNTRY, ChoiceRow>(ChoiceRow.Template, (row, country) => popup.Fill(row, country), 40);
        var competitions = List<CCOMPETITION, ChoiceRow>(ChoiceRow.Template, (row, competition) => popup.Fill(row, competition), 40, empty: "_ui_competition_none");
        return popup = new UIPopup_SelectCompetition
        {
            Button_Close = close,
            Button_NationalCompetitions = national,
            Button_ContinentalCompetitions = continental,
            Countries = countries,
            Competitions = competitions,
            Button_Confirmation = confirm,
        }.On(ShellTemplates.Popup(820,
            Row(16, Text("_ui_popup_info_selector_competition", "title"), Tabs(national, continental), Space(), close),
            Row(16, countries.Size(320).High(), competitions.Grow().High()).Size(0, 480),
            confirm.Right()));
    }

    public static UIPopup_SelectCompetitionPhase SelectPhase()
    {
        UIPopup_SelectCompetitionPhase popup = null!;
        var confirm = Button("_ui_common_accept", "main");
        var phases = List<CCompetition_phase, ChoiceRow>(ChoiceRow.Template, (row, phase) => popup.Fill(row, phase), 40);
        var groups = List<int, ChoiceRow>(ChoiceRow.Template, (row, number) => popup.Fill(row, number), 40);
        return popup = new UIPopup_SelectCompetitionPhase { Button_Close = confirm, Phases = phases, Groups = groups }.On(ShellTemplates.Popup(640,
            Text("_ui_popup_info_select_competitionphase", "title"),
            Row(16, phases.Grow().High(), groups.Size(240).High()).Size(0, 360),
            confirm.Right()));
    }
}
