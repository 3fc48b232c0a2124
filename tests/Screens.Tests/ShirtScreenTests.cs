namespace Benchside.Screens.Tests;

public sealed class ShirtScreenTests : IDisposable
{
    private readonly ShownGame game = new(isNewGame: true);

    public void Dispose() => game.Dispose();

    private void Click(Component part)
    {
        game.Canvas.Click(part.Object);
        game.Settle(10);
        game.Canvas.Arrange();
    }

    private CBplayer[] Squad => DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false);

    /// <summary>Two without a number look the same to the page that must tell them apart.</summary>
    [Fact]
    public void Whoever_was_chosen_gets_the_free_number()
    {
        var (first, second) = (Squad[0], Squad[1]);
        first.Data.UpdateDorsal(-1);
        second.Data.UpdateDorsal(-1);
        var page = game.Open(UI_TYPE.JerseyNumbers).Object;
        game.Canvas.Arrange();
        var (grid, list) = (page.All<UIFillData_team_JerseyNumbers_List>()[0], page.All<UIPart_Bplayer_List>()[0]);
        Assert.False(grid.Boxes[77].Button_Select.IsInteractable);

        game.ClickName(list, Array.IndexOf(list.GetOrderedPlayers(), second));
        Click(grid.Boxes[77]);
        Assert.Equal((-1, 77, second), (first.Data.dorsal, second.Data.dorsal, grid.Boxes[77].Wearer));

        Click(grid.Boxes[77]);
        Click(page.All<UIFillData_team_JerseyNumbers_Actions>()[0].Button_UnlockNumber);
        Assert.Equal((-1, (CBplayer?)null), (second.Data.dorsal, grid.Boxes[77].Wearer));
        Assert.Empty(game.Errors);
    }

    /// <summary>Red shirts with dark grey letters: painted shirts have white ones, too.</summary>
    [Fact]
    public void Numbers_can_be_read_in_the_colours_of_any_club()
    {
        (game.Team.team_color_1, game.Team.team_color_shirt_text) = ("ce1141", "373a36");
        var numbers = game.Open(UI_TYPE.JerseyNumbers).Object.All<UIFillData_team_JerseyNumbers_List>()[0];
        var worn = numbers.Boxes.First(box => box.Wearer is not null).Text_dorsal_Label;
        Assert.True(worn.Colour!.Value.Brightness > 0.9f);
    }

    [Fact]
    public void A_retired_number_is_worn_by_nobody_until_it_comes_down_again()
    {
        var (manager, coach) = (ShownGame.Get<Manager_Bplayer>(), ShownGame.Get<Manager_Coach>());
        var wearer = Squad.First(player => player.Data.dorsal > 0);
        short number = wearer.Data.dorsal;
        var legend = DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetTeamsFromCompetition(2, false).First(team => team.id != game.Team.id).id, false)[0];
        var points = manager.RetireNumber_GetOrCreateNewPointsRegistry(game.Team.id, legend.id);
        points.UpdateLast_dorsal(number);
        points.UpdateSeasons(25);

        var page = game.Open(UI_TYPE.JerseyNumbers_Retired).Object.All<UIFillData_Team_JerseyNumbers_Retired>()[0];
        game.Canvas.Arrange();
        Click(page.Candidates.Rows[page.Candidates.Items.ToList().FindIndex(candidate => candidate.Player == legend)]);
        Click(page.Details.Button_RetireJerseyNumber);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        game.Answer<UIPopup_RetiredJerseyCeremony>(popup => popup.Button_Close!);
        Assert.Equal(-1, wearer.Data.dorsal);

        manager.JerseyNumber_Assign(wearer, number);
        Assert.Equal(-1, wearer.Data.dorsal);
        for (int i = 0; i < 20; i++)
            Squad[i % Squad.Length].Data.UpdateDorsal(-1);
        coach.JerseyNumbers_Repair(game.Team.id);
        wearer.dorsal_favorite = number;
        manager.JerseyNumber_AssignAuto(wearer);
        Assert.DoesNotContain(number, Squad.Select(player => player.Data.dorsal));
        Assert.DoesNotContain((short)-1, Squad.Select(player => player.Data.dorsal));

        Click(page.Details.Button_UnlockNumber);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        game.Answer<UIPopup_RetiredJerseyCeremony>(popup => popup.Button_Close!);
        manager.JerseyNumber_Assign(wearer, number);
        Assert.Equal(number, wearer.Data.dorsal);
        Assert.Empty(game.Errors);
    }
}
