using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic.Tests;

public sealed class TrainingTests : IDisposable
{
    private readonly TinyGame game = new("2025-10-01");
    private readonly CTEAM mine, other;

    public TrainingTests()
    {
        foreach (var (key, value) in new[]
        {
            (TrainingFormula_GeneralPonderator, 1.6f), (TrainingFormula_YearlyPenalty, 2), (TrainingFormula_AgePonderator, 10),
            (TrainingFormula_AgeInflexion, 24),
            (PhysicalCondition_Training_Base, 7), (PhysicalCondition_Training_Intensity_Normal, 1), (Coach_TrainingBonus_RealImpact, 0.5f),
            (Bonus_Coach_Individual_1, 1), (Bonus_Coach_Individual_1 + 2, 3), (Bonus_Coach_Individual_1 + 4, 5), (Bplayer_Junior_MaxAge, 18),
        })
            game.World.Balance(key, value);
        (mine, other) = (game.World.Team(), game.World.Team());
        game.World.MyTeam = mine;
    }

    public void Dispose() => game.Dispose();

    private static Manager_Training Training => TinyGame.Get<Manager_Training>();

    private void PassDay()
    {
        game.Run(Training.Training_MyTeam());
        game.Run(Training.Training_ExecuteTeams_AI());
    }

    [Fact]
    public void Young_players_grow_old_ones_decline_and_the_good_have_little_to_learn()
    {
        CBplayer Player(CTEAM? team, string born, float rating) => game.World.Player(team, false, born, N_BPLAYER_POSITION.Forward, rating);
        CBplayer young = Player(mine, "2005-01-01", 60), rival = Player(other, "2005-01-01", 60), free = Player(null, "2005-01-01", 80),
            old = Player(other, "1990-01-01", 60), perfect = Player(mine, "1990-01-01", 99);
        foreach (var player in new[] { young, rival, free, old, perfect })
            (player.Data.progression, player.State.physical_state) = (70, 60);
        for (int day = 0; day < 100; day++)
            PassDay();
        float Gain(CBplayer player, float from) => DAO_Bplayer.GetBplayerAverage_Generic(player.Data) - from;
        Assert.InRange(Gain(young, 60), 0.5f, 2);
        Assert.True(Gain(rival, 60) > Gain(free, 80) && Gain(free, 80) > 0);
        Assert.True(Gain(old, 60) < 0);
        Assert.Equal(0, Gain(perfect, 99));
        Assert.Equal([99, 99, 99], new[] { young, rival, free }.Select(player => player.State.physical_state));
    }

    [Fact]
    public void Who_played_yesterday_rests_and_who_is_hurt_only_recovers()
    {
        var phase = game.World.Phase(game.World.Competition());
        game.World.Match(phase, mine, other, "2025-09-30");
        CBplayer tired = game.World.Player(mine, rating: 50), rival = game.World.Player(other, rating: 50), hurt = game.World.Player(mine, rating: 50);
        (hurt.State.id_injury, hurt.State.date_injury) = (1, new(2025, 11, 1));
        foreach (var player in new[] { tired, rival, hurt })
            (player.State.physical_state, player.State.played_last_match) = (70, true);
        PassDay();
        Assert.All([tired, rival, hurt],
            player => Assert.Equal((50, 70, true), (player.Data.speed, player.State.physical_state, player.State.played_last_match)));
        game.World.Today = "2025-10-02";
        PassDay();
        Assert.All([tired, rival], player => Assert.True(player.Data.speed > 50 && player.State.physical_state > 70 && !player.State.played_last_match));
        Assert.Equal((50, true), (hurt.Data.speed, hurt.State.physical_state > 70));
    }

    [Theory]
    [InlineData(BplayerParamType.throw3, "throw3")]
    [InlineData(BplayerParamType.recuperation, "steal")]
    [InlineData(BplayerParamType.center, "center")]
    [InlineData(BplayerParamType.leadership, "")]
    public void Who_trains_alone_works_on_one_thing(BplayerParamType parameter, string columns)
    {
        game.World.Employee(mine, N_EMPLOYEE_TYPE.Coach, 1);
        var player = game.World.Player(mine, born: "2004-01-01", rating: 50);
        player.Data.progression = 50;
        Assert.True(Training.CheckIndividualTraining(player));
        DAO_Training_individual.GetIndividualTrainingFromPlayer(player.id)!.bplayerParamType = (short)parameter;
        string?[] before = [.. player.Data.ToStringArray()];
        PassDay();
        string?[] after = player.Data.ToStringArray();
        Assert.Equal(columns, string.Join(' ', DB.Bplayer_data.Columns.Where((_, i) => before[i] != after[i]).Select(column => column.Name)));
    }

    [Theory]
    [InlineData(30, 40, 40, 90, 90)]
    [InlineData(30, 70, 60, 50, 50)]
    [InlineData(30, 50, 50, 50, 50.05f)]
    [InlineData(60, 70, 60, 90, 90)]
    [InlineData(95, 70, 60, 100, 100)]
    public void Nobody_masters_every_position(float guard, float power, float center, float almost, float most)
    {
        var player = game.World.Player(mine);
        var data = player.Data;
        (data.progression, data.point_guard, data.shooting_guard, data.forward, data.power_forward, data.center) = (100, guard, 95, 92, power, center);
        Assert.Equal(guard + 0.05f, Training.Training_UpdateBplayerPosition(player, data, N_BPLAYER_POSITION.PointGuard, guard), 0.001f);
        data.point_guard = almost;
        Assert.Equal(most, Training.Training_UpdateBplayerPosition(player, data, N_BPLAYER_POSITION.PointGuard, almost));
    }

    [Fact]
    public void A_coach_has_time_for_so_many()
    {
        var squad = Enumerable.Range(0, 6).Select(_ => game.World.Player(mine)).ToList();
        Assert.False(Training.CheckIndividualTraining(squad[0]));
        var coach = game.World.Employee(mine, N_EMPLOYEE_TYPE.Coach, 5);
        Assert.Equal([true, true, true, true, true, false], squad.Select(Training.CheckIndividualTraining));
        Training.CheckOldIndividualTrainings(coach, game.World.Employee(null, N_EMPLOYEE_TYPE.Coach));
        Assert.Equal(squad.Take(3).Select(player => player.id), DAO_Training_individual.Fill().Select(plan => plan.id_bplayer));
        Training.CheckOldIndividualTrainings(coach, null);
        Assert.Empty(DAO_Training_individual.Fill());
    }

    [Fact]
    public void A_month_that_brought_something_is_told()
    {
        CBplayer better = game.World.Player(mine, rating: 70), same = game.World.Player(mine, rating: 70), junior = game.World.Player(mine, true, rating: 70);
        game.World.Today = "2025-12-01";
        game.Run(Training.SaveMonthlyParametersValues());
        Assert.Empty(game.Happenings);
        foreach (var (player, speed) in new[] { (better, 85), (same, 71), (junior, 85) })
            player.Data.speed = speed;
        game.World.Today = "2026-01-01";
        game.Run(Training.SaveMonthlyParametersValues());
        game.Run(Training.SaveWeeklyParametersValues());
        var told = Assert.Single(game.Happenings);
        Assert.Equal((N_HAPPEN_EVENT.MyTeam_Bplayer_ImproveAttribute, better.id, 1),
            (told.happenEvent, told.id_bplayer, told.extraData1.Count(c => c == '\n')));
        Assert.Equal([11, 12, -1], DAO_Training_record.GetTraining_RecordsByBplayer(same.id).Select(record => (int)record.month).Distinct());
        Assert.Equal(71, DAO_Training_record.GetTraining_RecordByPlayerMonthParam(same.id, 12, (short)BplayerParamType.speed)!.value);
    }

    [Theory]
    [InlineData("1984-01-01", 2)]
    [InlineData("2005-01-01", 23)]
    [InlineData("1980-01-01", 1)]
    public void The_projection_ends_at_42(string born, int years) =>
        Assert.Equal(years, Training.Training_GetBplayerPrevision(game.World.Player(mine, born: born, rating: 50), mine).Count);
}
