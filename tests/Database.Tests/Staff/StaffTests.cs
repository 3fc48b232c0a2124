using static Benchside.Database.DAO_Employee;

namespace Benchside.Database.Tests;

public sealed class StaffTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    private CTEAM College()
    {
        var college = world.Team();
        world.Enter(world.Phase(world.Competition(id: 114)), college);
        return college;
    }

    /// <param name="two">The levels of who has two skills, sorted.</param>
    [Theory]
    [InlineData(0, "1 1", "1 1 2")]
    [InlineData(1, "1 1", "1 1 2")]
    [InlineData(2, "1 2", "1 2 2")]
    [InlineData(3, "2 2", "1 2 3")]
    [InlineData(4, "2 3", "2 2 3")]
    [InlineData(5, "3 3", "2 3 3")]
    [InlineData(6, "1 1", "1 1 2")]
    public void Skills_follow_the_category_and_stay(short category, string two, string three)
    {
        static string Sorted(params short[] levels) => string.Join(" ", levels.Order());
        var team = world.Team();
        CEmployee Hire(N_EMPLOYEE_TYPE type) => world.Employee(team, type, category);

        var coach = DAO_Employee_coach.GetCoachFromEmployee(Hire(N_EMPLOYEE_TYPE.Coach))!;
        Assert.Equal((two, 0), (Sorted(coach.offensive, coach.defensive), coach.physical));
        Assert.Same(coach, DAO_Employee_coach.GetCoachFromTeamAndType(team.id));
        var junior = DAO_Employee_u18coach.GetU18CoachFromEmployeeId(Hire(N_EMPLOYEE_TYPE.U18Coach).id)!;
        Assert.Equal(two, Sorted(junior.offensive, junior.defensive));
        var physician = DAO_Employee_team_physician.GetTeamPhysicianFromEmployee(Hire(N_EMPLOYEE_TYPE.TeamPhysician))!;
        Assert.Equal(two, Sorted(physician.injuries, physician.physiotherapy));
        Assert.Contains($"{DAO_Employee_physical_trainer.GetPhysicalTrainerFromEmployee(Hire(N_EMPLOYEE_TYPE.PhysicalTrainer))!.physical}", two);

        var psychologist = DAO_Employee_psychologist.GetPsychologistFromEmployee(Hire(N_EMPLOYEE_TYPE.Psychologist))!;
        Assert.Equal(three, Sorted(psychologist.chemistry, psychologist.confidence, psychologist.motivation));
        var manager = DAO_Employee_financial_manager.GetFinancialManagerFromEmployee(Hire(N_EMPLOYEE_TYPE.FinancialManager))!;
        Assert.Equal(three, Sorted(manager.construction, manager.credits, manager.sponsors));
        var builder = DAO_Employee_arena_manager.GetArenaManagerFromEmployee(Hire(N_EMPLOYEE_TYPE.ArenaManager))!;
        Assert.Equal(three, Sorted(builder.stands, builder.equipment, builder.parking));

        Assert.Null(DAO_Employee_coach.GetCoachFromEmployee(junior.Employee));
        Assert.Null(DAO_Employee_coach.GetCoachFromTeamAndType(0));
        Assert.Single(DB.Employee_coach.Fill());
    }

    [Fact]
    public void It_makes_no_difference_who_is_looked_at_first()
    {
        CEmployee[] coaches = [.. Enumerable.Range(0, 20).Select(_ => world.Employee(null, N_EMPLOYEE_TYPE.Coach, 4))];
        Dictionary<long, short> Look(IEnumerable<CEmployee> order)
        {
            foreach (var row in DB.Employee_coach.Fill().ToList())
                DB.Employee_coach.Delete(row);
            return order.ToDictionary(coach => coach.id, coach => DAO_Employee_coach.GetCoachFromEmployee(coach)!.offensive);
        }
        var levels = Look(coaches);
        Assert.Equal(levels.OrderBy(row => row.Key), Look(coaches.Reverse()).OrderBy(row => row.Key));
        Assert.Equal(2, levels.Values.Distinct().Count());
    }

    [Fact]
    public void A_college_is_run_by_its_assistants()
    {
        var college = College();
        world.Employee(college, N_EMPLOYEE_TYPE.GeneralManager);
        world.Employee(college, N_EMPLOYEE_TYPE.Scouting);
        Assert.Null(GetEmployeeFromTeamByType(college.id, N_EMPLOYEE_TYPE.GeneralManager));
        Assert.Null(DAO_Employee_scouting.GetScoutingFromTeam(college.id));
        CEmployee[] assistants = [.. new[] { (3, 10), (4, 50), (4, 40), (4, 40), (3, 20), (3, 20) }
            .Select(one => world.Employee(college, N_EMPLOYEE_TYPE.NCAA_Assistant, (short)one.Item1, one.Item2))];
        Assert.Equal((assistants[2], assistants[4]),
            (GetEmployeeFromTeamByType(college.id, N_EMPLOYEE_TYPE.GeneralManager), GetWorstNCAAAssistantFromTeam(college.id)));
        Assert.Equal(assistants[0], DAO_Employee_scouting.GetScoutingFromTeam(college.id)!.Employee);
    }

    [Fact]
    public void The_retired_leave_the_market_but_not_their_club()
    {
        var team = world.Team();
        CEmployee[] staff =
            [world.Employee(null, N_EMPLOYEE_TYPE.Coach), world.Employee(null, N_EMPLOYEE_TYPE.Scouting), world.Employee(null, N_EMPLOYEE_TYPE.Coach),
                world.Employee(team, N_EMPLOYEE_TYPE.Coach), world.Employee(team, N_EMPLOYEE_TYPE.MainCoach)];
        staff[2].is_retired = staff[3].is_retired = true;
        Assert.Equal([staff[0]], GetFreeEmployeesOfType(N_EMPLOYEE_TYPE.Coach));
        Assert.Equal([staff[0]], GetEmployeesOfType(N_EMPLOYEE_TYPE.Coach));
        Assert.Equal([staff[4]], GetHiredEmployees());
        Assert.Equal([staff[3]], GetEmployeesFromTeam(team.id, true));
        Assert.Equal(staff[3], GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.Coach));
    }

    [Fact]
    public void Clubs_without_a_coach_are_found()
    {
        CTEAM[] teams = [world.Team(), world.Team(), world.Team()];
        world.MyTeam = teams[0];
        world.Employee(teams[1], N_EMPLOYEE_TYPE.MainCoach);
        Assert.Equal([teams[0], teams[2]], DAO_TEAM.GetAllTeamsWithoutEmployeeType(N_EMPLOYEE_TYPE.MainCoach));
        Assert.Equal([teams[1], teams[2]], DAO_TEAM.GetAllTeamsWithoutEmployeeType(N_EMPLOYEE_TYPE.Scouting));
    }

    /// <param name="category">0: without a financial manager.</param>
    [Theory, InlineData(0, 0, 9), InlineData(1, 3, 4.5f), InlineData(5, 1, 1.5f), InlineData(6, 2, 5), InlineData(4, 2, 2)]
    public void A_financial_manager_gets_better_loans(short category, short credits, float interest)
    {
        for (int i = 0; i < 5; i++)
            world.Balance(N_BALANCE_KEY.Finances_Bank_Loan_Interest_1 + i, 5 - i);
        world.Balance(N_BALANCE_KEY.Finances_Bank_Loan_Interest_No_Manager, 9);
        world.Balance(N_BALANCE_KEY.Bonus_FinancialManager_Credit_3, -0.5f);
        world.Balance(N_BALANCE_KEY.Bonus_FinancialManager_Credit_2, 0);
        world.Balance(N_BALANCE_KEY.Bonus_FinancialManager_Credit_1, 0.5f);
        var manager = category == 0 ? null
            : new CEmployee_financial_manager { id_employee = world.Employee(null, N_EMPLOYEE_TYPE.FinancialManager, category).id, credits = credits };
        Assert.Equal(interest, DAO_Employee_financial_manager.GetInterestRateFromFinancialManager(manager));
    }

    [Theory, InlineData(0, 0, 0), InlineData(1, 10, 0), InlineData(2, 20, 0.1f), InlineData(3, 30, 0.2f), InlineData(4, 0, 0)]
    public void A_skill_has_its_worth(short level, float worth, float saved)
    {
        var team = world.Team();
        world.MyTeam = team;
        Assert.Equal((0, 0),
            (DAO_Employee_team_physician.GetTeamPhysicianFromTeam_PhysiotherapistValue(team.id), DAO_ARENA.GetBonusCostBuildFinancialManager()));
        for (int i = 0; i < 3; i++)
        {
            world.Balance(N_BALANCE_KEY.Coach_TrainingBonus_Bad + i, 10 + 10 * i);
            world.Balance(N_BALANCE_KEY.PhysicalCondition_Fisio_Bad + i, 10 + 10 * i);
            world.Balance(N_BALANCE_KEY.PhysicalCondition_Injuries_Bad + i, 11 + 10 * i);
        }
        DAO_Insert.Employee_team_physician(
            new() { id_employee = world.Employee(team, N_EMPLOYEE_TYPE.TeamPhysician, 4).id, injuries = 3, physiotherapy = level });
        DAO_Insert.Employee_financial_manager(new() { id_employee = world.Employee(team, N_EMPLOYEE_TYPE.FinancialManager).id, construction = level });
        DAO_Insert.Employee_arena_manager(new() { id_employee = world.Employee(team, N_EMPLOYEE_TYPE.ArenaManager).id, stands = level, equipment = 1 });
        Assert.Equal((worth, worth, worth == 0 ? 0 : worth + 1, 4), (DAO_Employee_coach.GetCoachBonusValue(level),
            DAO_Employee_team_physician.GetTeamPhysicianFromTeam_PhysiotherapistValue(team.id),
            DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesPercentageReduction(team.id),
            DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesMaxPlayers(team.id)));
        Assert.Equal((saved, saved, 0),
            (DAO_ARENA.GetBonusCostBuildFinancialManager(), DAO_ARENA.GetBonusTimeBuildArenaManager(true), DAO_ARENA.GetBonusTimeBuildArenaManager(false)));
    }

    [Theory, InlineData(0, 0, 0), InlineData(1, 2, 1), InlineData(5, 6, 2), InlineData(6, 0, 0)]
    public void Categories_open_possibilities(short category, int portfolio, int territory)
    {
        for (int i = 0; i < 5; i++)
        {
            world.Balance(N_BALANCE_KEY.Bonus_GeneralManager_Portfolio_1 + i, 2.9f + i);
            world.Balance(N_BALANCE_KEY.Bonus_Scouting_Territory_1 + i, i < 3 ? 1 : 2);
        }
        var country = world.Country("here", N_CONTINENT.Asia);
        var scout = world.Employee(world.Team(), N_EMPLOYEE_TYPE.Scouting, category);
        scout.id_country = country.id;
        Assert.Equal((portfolio, (N_SCOUTING_TERRITORY)territory), (GetGeneralManagerPortfolio(scout), GetScoutingTerritory(scout)));
        var skills = DAO_Employee_scouting.GetScoutingFromEmployee(scout)!;
        Assert.Equal(territory == 1 ? (short)N_CONTINENT.Asia : 0, skills.n_continent);
        Assert.Equal(new[] { "", "_ui_junior_scouting_asia", "_ui_employees_bonus_territory_World" }[territory],
            DAO_Employee_scouting.GetScoutingTerritoryText(skills));
        Assert.Equal(0, GetGeneralManagerPortfolio(null));
    }

    [Theory, InlineData(100_000, 24_999), InlineData(11, 0)]
    public void Dismissal_costs_months_of_pay(int salary, long fee)
    {
        world.Balance(N_BALANCE_KEY.Employee_Cancellation_Fee_Months, 3);
        Assert.Equal(fee, GetCancellationFee(new() { salary = salary }));
        Assert.Equal(["_ui_employees_SecondCoach", "_ui_employees_MainCoach", "_ui_employees_info_Coach"],
            [GetRoleName(1), GetRoleName(N_EMPLOYEE_TYPE.MainCoach), GetInfoRoleFromType(N_EMPLOYEE_TYPE.Coach)]);
    }
}
