namespace Benchside.Screens.Tests;

public sealed class ScheduleScreenTests
{
    [Fact]
    public void A_college_arranges_a_match_in_its_calendar_and_cancels_it()
    {
        using var game = new ShownGame(idLeague: 114, today: "2025-10-10");
        var page = game.Open(UI_TYPE.Schedule);
        var day = page.Object.All<UIFillData_Team_Schedule_Day>().First(day => day.Button_Select_Team_NCAA.Object.ActiveInTree);
        int before = DB.Match.Count;
        game.Canvas.Click(day.Button_Select_Team_NCAA.Object);
        game.Answer<UIPopup_NCAA_SelectTeam>(popup => popup.Button_Confirmation);
        Assert.Equal(before + 1, DB.Match.Count);
        var match = DB.Match.Fill()[^1];
        // 10 October 2025 is a Friday: the first date is the Sunday after it.
        Assert.Equal((new DateTime(2025, 10, 12), match), (match.date.Date, day.Match));
        Assert.Contains(game.Team.id, new[] { match.id_team_a, match.id_team_b });

        game.Canvas.Click(day.Button_Select.Object);
        game.Settle();
        game.Canvas.Click(page.Object.All<UIFillData_Team_Schedule>()[0].Button_DeleteNCAA_Match.Object);
        game.Settle();
        Assert.Equal((before, null), (DB.Match.Count, day.Match));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_second_tap_does_not_cancel_the_next_match_too()
    {
        using var game = new ShownGame(idLeague: 114, today: "2025-10-10");
        var page = game.Open(UI_TYPE.Schedule);
        int before = DB.Match.Count;
        for (int i = 0; i < 2; i++)
        {
            game.Canvas.Click(page.Object.All<UIFillData_Team_Schedule_Day>().First(day => day.Button_Select_Team_NCAA.Object.ActiveInTree)
                .Button_Select_Team_NCAA.Object);
            game.Answer<UIPopup_NCAA_SelectTeam>(popup => popup.Button_Confirmation);
        }
        var cancel = page.Object.All<UIFillData_Team_Schedule>()[0].Button_DeleteNCAA_Match.Object;
        game.Canvas.Click(cancel);
        game.Settle();
        Assert.Equal((before + 1, false), (DB.Match.Count, cancel.ActiveInTree));
    }

    [Theory, InlineData(1, "28"), InlineData(2, "")]
    public void The_draft_stands_in_the_calendar_of_the_clubs_that_choose(long idLeague, string expected)
    {
        using var game = new ShownGame(idLeague, "2026-06-10");
        var days = game.Open(UI_TYPE.Schedule).Object.All<UIFillData_Team_Schedule_Day>();
        Assert.Equal(expected, string.Join(' ', days.Where(day => day.Text_Event!.Object.ActiveInTree).Select(day => day.Text_Day.Value)));
    }
}
