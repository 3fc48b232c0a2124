using static Benchside.Logic.MainCoachGoalReputation;

namespace Benchside.Logic.Tests;

/// <summary>A league of eight clubs, the first four of which play semifinals and a final.</summary>
public sealed class MainCoachTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-30");
    private readonly List<CTEAM> teams = [];
    private readonly List<CEmployee> coaches = [];

    public MainCoachTests()
    {
        World.Balance(N_BALANCE_KEY.MainCoachGoalReputation_team_goal, 15);
        World.Balance(N_BALANCE_KEY.MainCoachGoalReputation_best_coach_month, 3);
        var league = World.Competition();
        var regular = World.Phase(league, teams: 8);
        var semifinals = World.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.PlayOff, N_COMPETITION_PHASE_FORMAT.c, teams: 4);
        World.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.Final, N_COMPETITION_PHASE_FORMAT.c, teams: 2);
        for (short place = 1; place <= 8; place++)
        {
            // The smallest club won the league, and the greatest came last.
            teams.Add(World.Team((short)(50 + 5 * place)));
            World.Enter(regular, teams[^1], ranking: place).played = 14;
            coaches.Add(World.Employee(teams[^1], N_EMPLOYEE_TYPE.MainCoach, 3));
            World.Add(DB.Employee_maincoach_historical, new() { id_employee = coaches[^1].id, reputation = 410 });
        }
        for (short seed = 1; seed <= 4; seed++)
            World.Enter(semifinals, teams[seed - 1], ranking: seed);
    }

    private static Manager_Employees Staff => TinyGame.Get<Manager_Employees>();

    private TinyWorld World => game.World;

    public void Dispose() => game.Dispose();

    private short Reputation(int coach) => DAO_Employee_maincoach_historical.GetEmployee_maincoach_historicalFromIdEmployee(coaches[coach].id)!.reputation;

    [Theory, InlineData(team_goal, 425, 2), InlineData(team_goal_fail_1, 385, 1), InlineData(team_goal_fail_2, 360, 1), InlineData(NCAA_champion, 560, 2)]
    public void A_name_moves_with_results_and_the_category_with_it(MainCoachGoalReputation goal, int reputation, int category)
    {
        Staff.UpdateMainCoachReputationFromTeam(goal, teams[0].id);
        Assert.Equal((reputation, category), (Reputation(0), coaches[0].category));
    }

    [Fact]
    public void Great_clubs_that_fail_look_for_another_coach()
    {
        // Nobody is fired from the player's own club. The best coach's club has the first choice, and there is only one to choose.
        coaches[6].category = 5;
        World.MyTeam = teams[7];
        World.Save.UpdateN_season_goal_league((short)TeamGoal.title);
        var free = World.Employee(null, N_EMPLOYEE_TYPE.MainCoach, 4);
        World.Add(DB.Employee_maincoach_historical, new() { id_employee = free.id, reputation = 700 });
        World.Add(DB.Team_historical_coach, new() { id_team = teams[6].id, years = "2015-2021" });
        game.Run(Staff.OnSeasonEnd());
        Assert.Equal((coaches[6].id, "2021-2026"),
            DAO_Team_historical_coach.GetTeamHistoricCoach(teams[6].id)[^1] is var past ? (past.id_employee, past.years) : default);
        Assert.Equal(teams[7].id, coaches[7].id_team);
        Assert.Equal([true, true, true, true], coaches.Take(4).Select((coach, i) => coach.id_team == teams[i].id));
        Assert.Equal(0, coaches[6].id_team);
        Assert.Equal(teams[6].id, free.id_team);
        Assert.All(teams, team => Assert.Single(DAO_Employee.GetEmployeesFromTeamByType(team.id, N_EMPLOYEE_TYPE.MainCoach)));
        var told = game.Happenings.Where(happen => happen.happenEvent == N_HAPPEN_EVENT.MainCoach_Fired).ToList();
        Assert.Contains(teams[6].id, told.Select(happen => happen.id_other_team));
        Assert.InRange(told.Count, 1, 2);
        Assert.Equal(425, Reputation(0));
        Assert.Equal(700 - 50, DAO_Employee_maincoach_historical.GetEmployee_maincoach_historicalFromIdEmployee(free.id)!.reputation);
        Assert.Equal(teams.Count, Staff.GetMainCoachesHistoricalRanking().Count);
    }

    [Fact]
    public void The_coach_of_the_month_may_be_the_player()
    {
        World.MyTeam = teams[0];
        var phase = DAO_Competition_phase.Fill()[0];
        foreach (int day in (int[])[1, 8, 15])
        {
            World.Result(World.Match(phase, teams[0], teams[1], $"2026-03-{day:00}"), 80, 70);
            World.Result(World.Match(phase, teams[2], teams[3], $"2026-04-{day:00}"), 70, 80);
        }
        foreach (int month in (int[])[3, 4, 5])
            Staff.UpdateReputationsBestCoachesMonth(month);
        Assert.Equal((410, 413), (Reputation(0), Reputation(3)));
        Assert.Equal((ushort)ManagerAchievementType.CoachMonth,
            Assert.Single(TinyGame.Get<Manager_User>().GetCurrentUserAchievements()).n_manager_achievement_type);
    }
}
