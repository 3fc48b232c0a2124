using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

public sealed class SquadTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_promoted_junior_plays_with_the_seniors()
    {
        var team = world.Team();
        var (junior, promoted, senior, gone) = (world.Player(team, junior: true), world.Player(team), world.Player(team), world.Player(team));
        promoted.Data.temporal_ascension = true;
        DAO_Delete.Bplayer(gone);
        Assert.Equal([promoted, senior], GetPlayersFromTeam(team.id, false));
        Assert.Equal([promoted, junior], GetPlayersFromTeam_JuniorsAndTemporalAscended(team.id));
        Assert.Equal([junior, promoted, senior], GetPlayersFromTeam_JuniorAndSenior(team.id));
        Assert.Equal((3, 1), (NumPlayersFromTeam(team.id, false), GetNumPlayersFromTeams([team], true)));
        // A condition may ask for a squad itself.
        Assert.Equal([senior], GetPlayersFromTeam(team.id, false, player => GetPlayersFromTeam(team.id, false)[^1] == player));
    }

    [Theory]
    [InlineData("2005-06-15", "2026-06-14", 20)]
    [InlineData("2005-06-15", "2026-06-15", 21)]
    [InlineData("2004-03-01", "2026-03-01", 21)] // Days of the year are compared: in a common year the 61st comes a day later.
    [InlineData("2004-03-01", "2026-03-02", 22)]
    [InlineData("2005-06-15", "0001-01-01", 20)]
    public void Birthdays_count_whole_years(string born, string today, int age)
    {
        world.Today = today;
        Assert.Equal(age, GetBplayerAgeNumeric(world.Player(null, born: born)));
    }

    [Fact]
    public void A_shirt_is_found_in_its_squad()
    {
        var team = world.Team();
        var (senior, junior, without) = (world.Player(team), world.Player(team, junior: true), world.Player(team));
        (senior.Data.dorsal, junior.Data.dorsal, without.Data.dorsal) = (7, 7, -1);
        Assert.Equal(junior.Data, DAO_Bplayer_data.GetBplayer_dataFromJerseyNumber(team.id, 7, true));
        Assert.Null(DAO_Bplayer_data.GetBplayer_dataFromJerseyNumber(team.id, -1, false));
        Assert.Equal(without, GetBplayer_FromJerseyNumber(team, -1, false));

        DAO_Insert.Retired_jersey_number(new() { id_team = team.id, dorsal_retired = 23, is_number_retired = true });
        DAO_Insert.Retired_jersey_number(new() { id_team = team.id, dorsal_retired = 24 });
        Assert.Equal([23, 7, -1], DAO_TEAM.GetTeam_UsedTeamNumbers(team.id, false, true));
    }
}
