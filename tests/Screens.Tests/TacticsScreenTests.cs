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
        var shown = matchups.Select(matchup => matchup.Info_Rival.Object.All<UIFillData_Bplayer_Info>()[0].Text_bPlayerFullName!.Value!).ToList();

        Assert.Equal(5, shown.Distinct().Count());
        Assert.Subset(firstTeam.ToHashSet(), shown.ToHashSet());
        Assert.Empty(game.Errors);
    }
}
