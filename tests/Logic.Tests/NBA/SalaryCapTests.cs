using static Benchside.Database.N_NBA_EXCEPTION_TYPE;

namespace Benchside.Logic.Tests;

public sealed class SalaryCapTests : IDisposable
{
    private readonly TinyGame game = new("2026-10-01");
    private readonly CTEAM club;

    public SalaryCapTests()
    {
        foreach (var (key, value) in new[]
        {
            (N_BALANCE_KEY.NBA_Salary_Cap, 100), (N_BALANCE_KEY.NBA_Apron, 130), (N_BALANCE_KEY.NBA_Mid_Level_Max_Salary, 20),
            (N_BALANCE_KEY.NBA_Biannual_Max_Salary, 10), (N_BALANCE_KEY.NBA_Minimum_Salary_Max_Salary, 5),
        })
            game.World.Balance(key, value);
        club = game.World.Team();
        game.World.MyTeam = club;
    }

    public void Dispose() => game.Dispose();

    private void Sign(int salary, N_NBA_EXCEPTION_TYPE exception, string since)
    {
        var player = game.World.Player(club);
        game.World.Add(DB.Bplayer_contract,
            new() { id_bplayer = player.id, salary = salary, init_date = DateTime.Parse(since), end_date = new(2028, 6, 30), n_bplayer_role = 1 });
        game.World.Add(DB.Bplayer_contract_nba, new() { id_bplayer = player.id, n_nba_exception_type = (short)exception });
    }

    [Theory]
    [InlineData(40, false, true)]
    [InlineData(41, false, false)]
    [InlineData(70, true, true)]
    [InlineData(71, true, false)]
    public void Only_an_exception_leads_over_the_cap_and_nothing_over_the_apron(int salary, bool hasException, bool expected)
    {
        Sign(60, None, "2026-07-01");
        Assert.Equal(expected, TinyGame.Get<Manager_NBA>().CanTeamAddSalary(club.id, salary, hasException));
    }

    [Theory]
    [InlineData(5, 2, "None Mid_Level Biannual Minimum_Salary Bird_Rights")]
    [InlineData(5, 3, "None Mid_Level Minimum_Salary Bird_Rights")]
    [InlineData(5, 5, "None")]
    [InlineData(10, 2, "None Mid_Level Biannual Bird_Rights")]
    [InlineData(13, 2, "None Bird_Rights")]
    [InlineData(71, 2, "None")]
    public void Length_and_pay_decide_which_exceptions_are_left(int salary, int years, string expected)
    {
        Sign(52, None, "2026-07-01");
        Sign(8, Mid_Level, "2026-07-01");
        Assert.Equal(expected, string.Join(' ', TinyGame.Get<Manager_NBA>().GetAvailableExceptionsNBA(club.id, salary, years, true)));
    }

    [Theory]
    [InlineData("2025-07-01", false)]
    [InlineData("2024-07-01", true)]
    public void The_biannual_exception_rests_for_a_season(string since, bool expected)
    {
        Sign(1, Biannual, since);
        Assert.Equal(expected, TinyGame.Get<Manager_NBA>().GetAvailableExceptionsNBA(club.id, 2, 1, false).Contains(Biannual));
    }
}
