namespace Benchside.Screens.Tests;

public sealed class TacticsScreenTests
{
    [Fact]
    public void The_defence_faces_the_first_team_of_the_next_opponent()
    {
        using var game = new ShownGame();
        var match = DAO_Match.GetNextMatchWithOffset(game.Team.id, 0)!;
        long rival = match.id_team_a == game.Team.id ? match.id_team_b : match.id_team_a;
        var firstTeam = DAO_Bplayer.GetPlayersFromTeam(rival, false).Select(player => DAO_Bplayer.GetPlayerFullNameLink(player, LinkTargets.Player));

        var matchups = game.Open(UI_TYPE.Tactics_Defensive).Object.All<UIPart_Tactics_Matchup>();
        var shown = matchups.Select(matchup => Name(matchup.Info_Rival)).ToList();

        Assert.Equal(5, shown.Distinct().Count());
        Assert.Subset(firstTeam.ToHashSet(), shown.ToHashSet());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Scouting_sets_the_chosen_five_against_the_rivals_best()
    {
        using var game = new ShownGame(isNewGame: true);
        var benched = DAO_Team_lineup_position.GetMeetingFromTeam(game.Team.id).Find(row => row.num_position == 3)!;
        benched.UpdateId_bplayer(0);

        var page = game.Open(UI_TYPE.ScoutingOpponent).Object;
        var fives = page.All<UIPart_ScoutingOpponent_Team>().Select(five => five.Row_StartingBplayers.Select(Name).ToList()).ToList();
        var duel = page.All<UIPart_ScoutingOpponent_BplayerDuel>().Single();

        Assert.Equal([false, false, true, false, false], fives[0].Select(name => name == "-"));
        Assert.DoesNotContain("-", fives[1]);
        Assert.Equal(fives[0].IndexOf(Name(duel.Panel_Bplayer_A)), fives[1].IndexOf(Name(duel.Panel_Bplayer_B)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_click_on_a_name_chooses_for_whom_the_team_plays()
    {
        using var game = new ShownGame(isNewGame: true);
        var page = game.Open(UI_TYPE.Tactics_Offensive);
        var players = page.Object.All<UIPart_Bplayer_List>()[0];
        game.ClickName(players, 1);
        game.Settle();
        Assert.Same(page, ShownGame.Get<Module_UI>().GetCurrentScreen());
        Assert.Equal(players.GetOrderedPlayers()[1].id, DAO_Team_tactic.GetActiveTacticByTeam(game.Team.id)!.id_bplayer_play_for);
    }

    private static string Name(Component place) => place.Object.All<UIFillData_Bplayer_Info>()[0].Text_bPlayerFullName!.Value!;
}
