using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

/// <summary>How players grow up and old, and what they leave behind.</summary>
public sealed class CareerTests : IDisposable
{
    private readonly TinyWorld world = new();

    public CareerTests()
    {
        world.Balance(N_BALANCE_KEY.Bplayer_RetiredAge, 34);
        world.Balance(N_BALANCE_KEY.Bplayer_Margin_RetiredAge, 5);
        world.Balance(N_BALANCE_KEY.Bplayer_Junior_MaxAge, 18);
        world.Balance(N_BALANCE_KEY.Bplayer_YoungStar_MaxAge, 21);
        world.Balance(N_BALANCE_KEY.Bplayer_YoungStar_MinProgression, 85);
        world.Balance(N_BALANCE_KEY.RetiredBplayer_PointsPer_MonthMVP, 2.9f);
        world.Balance(N_BALANCE_KEY.RetiredBplayer_PointsPer_SeasonInTeam, 20);
    }

    public void Dispose() => world.Dispose();

    [Theory, InlineData(80, 88, 39), InlineData(80, 91, 40), InlineData(85, 85, 38), InlineData(70, 95, 37), InlineData(0, 95, 34)]
    public void Character_and_class_put_the_end_off(float character, float rating, int age)
    {
        var player = world.Player(null, born: "1995-12-01", position: N_BPLAYER_POSITION.Center, rating: rating);
        var data = player.Data;
        (data.ambition, data.loyalty, data.temper, data.experience, data.leadership) = (character, character, character, character, character);
        data.resistance = character;
        Assert.Equal(age, GetBplayerRetiredAge(player));
        Assert.Equal(age - 30, GetSeasonsLeftBeforeRetirement(player));
    }

    [Theory]
    [InlineData("2025-07-31", "2008-01-01", true, false, true)]
    [InlineData("2025-08-01", "2008-01-01", true, false, false)]
    [InlineData("2025-07-31", "2008-01-01", false, true, true)]
    [InlineData("2025-07-31", "2008-01-01", false, false, false)]
    [InlineData("2025-07-31", "2008-01-02", true, false, false)]
    public void Juniors_learn_early_that_it_is_their_last_season(string today, string born, bool junior, bool promoted, bool isEnding)
    {
        world.Today = today;
        var player = world.Player(null, junior, born);
        player.Data.temporal_ascension = promoted;
        Assert.Equal(isEnding, IsJuniorEndingAge(player));
    }

    [Theory, InlineData("2003-10-02", 85, true), InlineData("2003-10-01", 99, false), InlineData("2003-10-02", 84.9f, false)]
    public void Young_stars_are_young_and_gifted(string born, float talent, bool isStar)
    {
        var player = world.Player(null, born: born);
        player.Data.progression = talent;
        Assert.Equal(isStar, IsYoungStar(player));
    }

    [Theory, InlineData("2012-06-01", 18), InlineData("2011-12-31", 19), InlineData("2010-01-01", 20), InlineData("2003-01-01", 21),
        InlineData("2014-01-01", 18)]
    public void College_years_follow_the_year_of_birth(string born, int age)
    {
        world.Today = "2031-02-01";
        var year = DAO_Bplayer_data_ncaa.GetPlayerSeniority(world.Player(null, born: born));
        Assert.Equal((age, 99),
            (DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniorityNumeric(year), DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniorityNumeric(N_NCAA_BPLAYER_SENIORITY.None)));
    }

    [Fact]
    public void Merits_earn_points_until_the_shirt_is_retired()
    {
        var (team, other) = (world.Team(), world.Team());
        CRetired_jersey_number_points Merits(CTEAM club, long player) =>
            world.Add(DB.Retired_jersey_number_points, new() { id_team = club.id, id_bplayer = player, month_mvp = 3, seasons = 2, historic_extra_points = 7 });
        void Shirt(CTEAM club, long player, int number, bool isRetired) =>
            DAO_Insert.Retired_jersey_number(new() { id_team = club.id, id_bplayer = player, dorsal_retired = number, is_number_retired = isRetired });
        var (first, second, third) = (Merits(team, 1), Merits(team, 2), Merits(team, 3));
        Merits(other, 1);
        Shirt(other, 1, 5, true);
        Shirt(team, 2, 23, true);
        Shirt(team, 3, 4, false);
        Shirt(team, 9, 10, true);
        Assert.Equal((6, 53), (DAO_Retired_jersey_number_points.GetPoints_MonthMVP(first), DAO_Retired_jersey_number_points.GetPoints_Total(first)));
        Assert.Equal([first, third], DAO_Retired_jersey_number_points.GetExistingPlayersFromTeam_NotRetired(team.id));
        Assert.Equal(second, DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(team.id, 2));
        Assert.Equal([10, 23], DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, true).Select(row => row.dorsal_retired));
        Assert.Equal(4, DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(team.id, 3)?.dorsal_retired);
        Assert.Null(DAO_Retired_jersey_number.GetRetired_FromJerseyNumber(team.id, 4));
    }

    [Fact]
    public void Own_training_counts_where_the_player_is_today()
    {
        var (team, other) = (world.Team(), world.Team());
        CBplayer[] players = [world.Player(team), world.Player(team, junior: true), world.Player(other), world.Player(team)];
        CTraining_individual[] rows =
            [.. players.Select(player => world.Add(DB.Training_individual, new CTraining_individual { id_team = team.id, id_bplayer = player.id }))];
        DAO_Delete.Bplayer(players[3]);
        Assert.Equal([rows[0]], DAO_Training_individual.GetIndividualTrainingsFromTeam(team.id, false));
        Assert.Equal([rows[1]], DAO_Training_individual.GetIndividualTrainingsFromTeam(team.id, true));
        Assert.Empty(DAO_Training_individual.GetIndividualTrainingsFromTeam(other.id, false));
    }
}
