namespace Benchside.Screens.Tests;

public sealed class TrainingScreenTests
{
    /// <summary>What one kind of work gains, the two others give in turn; a part that has nothing left gives nothing.</summary>
    [Theory]
    [InlineData("34 33 33", 40, "40 30 30")]
    [InlineData("33 33 33", 34, "34 33 33")]
    [InlineData("90 0 10", 95, "95 0 5")]
    [InlineData("20 40 40", 100, "100 0 0")]
    [InlineData("40 30 30", 10, "10 30 30")]
    public void The_squads_work_never_exceeds_the_whole(string before, int physical, string after)
    {
        using var game = new ShownGame();
        int[] shares = [.. before.Split(' ').Select(int.Parse)];
        ShownGame.Get<Manager_Training>().UpdateTeamTraining(game.Team.id, shares[0], shares[1], shares[2], false);
        var plan = game.Open(UI_TYPE.Training).Object.All<UIFillData_Team_Training>().Single();

        plan.Slider_Physical.Value = physical;

        var kept = DAO_Training_team.GetTrainingFromTeam(game.Team.id, false)!;
        Assert.Equal(after, $"{kept.physical} {kept.offensive} {kept.defensive}");
    }

    [Fact]
    public void Players_train_alone_while_their_coaches_have_time()
    {
        using var game = new ShownGame(isNewGame: true);
        var page = game.Open(UI_TYPE.Training).Object;
        var list = page.All<UIFillData_Team_Training_List>().Single();
        var panel = page.All<UIPart_Training_Individual>().Single();
        int capacity = ShownGame.Get<Manager_Training>().GetTrainingIndividualCapacity(game.Team.id, false);
        var rows = page.All<UITraining_Bplayer_List_Row>();
        Assert.InRange(capacity, 1, rows.Count - 1);

        foreach (var row in rows.Take(capacity + 1))
            row.Toggle_Individual.Value = true;
        game.Settle();
        Assert.Single(ShownGame.Get<Module_Popups>().Object.All<UIPopup_Alert>());

        Assert.EndsWith(" 0", list.Text_IndividualCounter.Value);
        Assert.False(rows[capacity].Toggle_Individual.Value);
        Assert.True(panel.Transform_Alert_Limit.Object.Active);

        rows[0].Toggle_Individual.Value = false;
        Assert.EndsWith(" 1", list.Text_IndividualCounter.Value);
        Assert.False(panel.Transform_Alert_Limit.Object.Active);
        Assert.Empty(game.Errors);
    }

    [Theory, InlineData(61.2f, 64.8f, 60, 68), InlineData(97, 99.6f, 96, 100), InlineData(50, 50, 49.5f, 51.5f)]
    public void The_chart_spans_eight_handy_steps(float lowest, float highest, float min, float max)
    {
        var scale = UIFillData_Bplayer_Training_Record.AdjustIntervals(lowest, highest);
        Assert.Equal((min, max), (scale.Min, scale.Max));
        Assert.Equal(8, (max - min) / scale.Step);
    }
}
