namespace Benchside.Screens.Tests;

public sealed class StaffScreenTests
{
    [Fact]
    public void A_hard_game_begins_without_staff_and_the_market_fills_every_post()
    {
        using var game = new ShownGame(isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        var posts = game.Open(UI_TYPE.Team_Employees).Object.All<UIFillData_Team_Employee>();
        var physician = posts.Single(post => post.employee_type == N_EMPLOYEE_TYPE.TeamPhysician);
        Assert.True(physician.Panel_NoEmployee.Object.Active);

        game.Canvas.Click(physician.Button_Market.Object);
        game.Settle();
        var market = ShownGame.Get<Module_UI>().GetCurrentScreen()!.Object.All<UIPart_Employees_Market>().Single();
        Assert.Equal(20, market.Rows.Items.Count);
        var candidate = market.Rows.Items[^1];
        market.Hire(candidate);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(game.Team.id, candidate.id_team);
        Assert.DoesNotContain(candidate, market.Rows.Items);

        game.Open(UI_TYPE.Team_Employees);
        Assert.True(physician.Panel_Employee.Object.Active);
        game.Canvas.Click(physician.Button_Dismiss.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.True(physician.Panel_NoEmployee.Object.Active);
        Assert.Empty(game.Errors);
    }
}
