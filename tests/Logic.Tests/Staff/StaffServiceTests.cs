namespace Benchside.Logic.Tests;

public sealed class StaffServiceTests : IDisposable
{
    private readonly TinyGame game = new();
    private readonly CTEAM mine;

    public StaffServiceTests()
    {
        World.MyTeam = mine = World.Team();
        foreach (int category in (int[])[2, 5])
        {
            World.Balance(N_BALANCE_KEY.Bonus_GeneralManager_Portfolio_1 + category - 1, category);
            World.Balance(N_BALANCE_KEY.Bonus_GeneralManager_ReportsTime_Min_1 + category - 1, 3);
            World.Balance(N_BALANCE_KEY.Bonus_GeneralManager_ReportsTime_Max_1 + category - 1, 3);
        }
        World.Balance(N_BALANCE_KEY.PhysicalCondition_Injuries_Bad, 25);
        World.Balance(N_BALANCE_KEY.PhysicalCondition_Injuries_Regular, 25);
    }

    private static Manager_Employees Staff => TinyGame.Get<Manager_Employees>();

    private TinyWorld World => game.World;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_general_manager_watches_so_many_and_reports_in_time()
    {
        var players = Enumerable.Range(0, 6).Select(_ => World.Player(null)).ToList();
        Assert.False(Staff.AddPlayerToPortfolio(players[0]).added);
        var manager = World.Employee(mine, N_EMPLOYEE_TYPE.GeneralManager, 5);
        players[1].State.transferable = true;
        Assert.Equal([true, true, true, true, true, false], players.Select(player => Staff.AddPlayerToPortfolio(player).added));
        Assert.Equal([4, 1, 4, 4, 4], DAO_Employee_general_manager_portfolio_player.Fill().Select(row => row.end_scouting.Day));
        // About who is on offer he knows enough to tell at once.
        Assert.Equal(players[1].id, Assert.Single(game.Happenings).id_bplayer);
        foreach (string today in new[] { "2025-10-02", "2025-10-04" })
        {
            World.Today = today;
            game.Run(Staff.CheckPortfolioPlayersDaily());
        }
        Assert.Equal([players[1].id, players[0].id, players[2].id, players[3].id, players[4].id], game.Happenings.Select(happen => happen.id_bplayer));

        var successor = World.Employee(null, N_EMPLOYEE_TYPE.GeneralManager, 2);
        Staff.HireEmployee(successor, mine, manager);
        Assert.Equal([players[3].id, players[4].id], DAO_Employee_general_manager_portfolio_player.Fill().Select(row => row.id_bplayer));
        Staff.DismissEmployee(successor, true, null, true);
        Assert.Empty(DAO_Employee_general_manager_portfolio_player.Fill());
    }

    [Fact]
    public void A_physician_shortens_the_injuries_of_so_many()
    {
        var squad = Enumerable.Range(0, 4).Select(_ => World.Player(mine)).ToList();
        foreach (var player in squad.Skip(1))
            (player.State.id_injury, player.State.date_injury) = (1, new(2025, 10, 21));
        Staff.Injury_TreatmentStart(squad[1]);
        World.Employee(mine, N_EMPLOYEE_TYPE.TeamPhysician, 2);
        foreach (var player in squad.Append(squad[1]))
            Staff.Injury_TreatmentStart(player);
        Assert.Equal([1, 16, 16, 21], squad.Select(player => player.State.date_injury.Day));
        Assert.Equal([squad[1].id, squad[2].id], DAO_Bplayer_injury_treatment.Fill().Select(row => row.id_bplayer));
    }

    /// <summary>His page says "4 days" for four and a half.</summary>
    [Fact]
    public void Who_was_treated_is_back_when_his_page_says()
    {
        World.Employee(mine, N_EMPLOYEE_TYPE.TeamPhysician, 2);
        var squad = Enumerable.Range(0, 2).Select(_ => World.Player(mine)).ToList();
        foreach (var player in squad)
            (player.State.id_injury, player.State.date_injury) = (1, new(2025, 10, 7));
        Staff.Injury_TreatmentStart(squad[0]);
        World.Today = "2025-10-05";
        game.Run(TinyGame.Get<Manager_Bplayer>().CheckInjuries_End());
        Assert.Equal([false, true], squad.Select(DAO_Bplayer_state.IsBplayer_injured));
    }
}
