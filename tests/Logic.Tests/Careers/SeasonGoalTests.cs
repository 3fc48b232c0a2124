namespace Benchside.Logic.Tests;

/// <summary>A league of eight clubs, the first four of which play semifinals and a final; the last goes down.</summary>
public sealed class SeasonGoalTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-30");
    private readonly List<CTEAM> teams = [];

    public SeasonGoalTests()
    {
        World.Balance(N_BALANCE_KEY.MainCoachGoalReputation_team_goal, 40);
        var league = World.Competition();
        league.num_descendants = 1;
        var regular = World.Phase(league, teams: 8);
        var semifinals = World.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.PlayOff, N_COMPETITION_PHASE_FORMAT.c, teams: 4);
        var final = World.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.Final, N_COMPETITION_PHASE_FORMAT.c, teams: 2);
        for (short place = 1; place <= 8; place++)
        {
            teams.Add(World.Team());
            World.Enter(regular, teams[^1], ranking: place).played = 14;
        }
        for (short seed = 1; seed <= 4; seed++)
            World.Enter(semifinals, teams[seed - 1], ranking: seed);
        World.Enter(final, teams[0], ranking: 1).wins = 1;
        World.Enter(final, teams[1], ranking: 2);
    }

    private static Manager_User Manager => TinyGame.Get<Manager_User>();

    private TinyWorld World => game.World;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, TeamGoal.title, 0), InlineData(2, TeamGoal.title, -1), InlineData(3, TeamGoal.title, -1), InlineData(5, TeamGoal.title, -3)]
    [InlineData(1, TeamGoal.semifinal, 2), InlineData(2, TeamGoal.semifinal, 1), InlineData(4, TeamGoal.semifinal, 0), InlineData(8, TeamGoal.semifinal, -4)]
    [InlineData(1, TeamGoal.quiet_zone, 3), InlineData(4, TeamGoal.permanence, 3), InlineData(6, TeamGoal.quiet_zone, 0)]
    [InlineData(8, TeamGoal.quiet_zone, -2)]
    public void The_season_is_measured_by_its_goal(int place, TeamGoal goal, int expected)
    {
        World.MyTeam = teams[place - 1];
        World.Save.UpdateN_season_goal_league((short)goal);
        Assert.Equal(expected, Manager.CheckUserTeamGoal_Difference());
    }

    [Theory]
    [InlineData(1, N_GAME_DIFFICULTY.EASY, 50), InlineData(1, N_GAME_DIFFICULTY.HARD, 30)]
    [InlineData(2, N_GAME_DIFFICULTY.MEDIUM, 0), InlineData(2, N_GAME_DIFFICULTY.HARD, -18), InlineData(8, N_GAME_DIFFICULTY.HARD, -37)]
    public void The_goal_is_settled_once(int place, N_GAME_DIFFICULTY difficulty, int reputation)
    {
        World.MyTeam = teams[place - 1];
        World.Save.UpdateN_season_goal_league((short)TeamGoal.title);
        World.Save.UpdateN_game_difficulty((short)difficulty);
        Assert.Equal(place == 1, Manager.SetUserTeamGoal());
        Assert.Equal(place == 1, Manager.SetUserTeamGoal());
        Assert.Equal(reputation, Manager.GetCurrentUserReputation());
        Assert.Empty(Manager.GetCurrentUserAchievements());
    }

    /// <summary>He leads the table, and goes out before the semifinals.</summary>
    [Theory, InlineData(TeamGoal.title, -1), InlineData(TeamGoal.semifinal, 0), InlineData(TeamGoal.playoff, 2)]
    public void An_early_end_is_no_better_than_a_late_one(TeamGoal goal, int expected)
    {
        var leader = World.Team();
        World.MyTeam = leader;
        World.Enter(DB.Competition_phase.Fill()[0], leader, ranking: 1).played = 14;
        World.Save.UpdateN_season_goal_league((short)goal);
        Assert.Equal(expected, Manager.CheckUserTeamGoal_Difference());
    }

    /// <summary>"Top four" is missed in place 5, whatever the play-offs; who is in them can still win, until he goes out.</summary>
    [Theory]
    [InlineData(5, 0, TeamGoal.semifinal, false), InlineData(4, 0, TeamGoal.semifinal, true), InlineData(2, 0, TeamGoal.title, true)]
    [InlineData(4, 1, TeamGoal.title, true), InlineData(5, 1, TeamGoal.title, false)]
    [InlineData(2, 2, TeamGoal.title, false), InlineData(1, 2, TeamGoal.title, true), InlineData(4, 2, TeamGoal.semifinal, true)]
    public void The_mark_beside_a_goal_says_what_the_review_will_say(int place, int phase, TeamGoal goal, bool isMet)
    {
        if (phase < 2)
            foreach (var row in DB.Competition_phase_team.Fill().Where(row => row.id_phase > phase + 1).ToList())
                DAO_Delete.Competition_phase_team(row);
        DB.Competition_phase.Fill()[phase].UpdateIs_active(true);
        World.MyTeam = teams[place - 1];
        World.Save.UpdateN_season_goal_league((short)goal);
        Assert.Equal(isMet, TinyGame.Get<Manager_Employees>().IsMeetingGoal(teams[place - 1], DB.COMPETITION.Fill()[0], goal));
    }

    /// <summary>After he has gone his club wins the title, which is his only when he was there.</summary>
    /// <param name="phase">The regular season, the semifinals, or the end.</param>
    [Theory]
    [InlineData(1, 0, TeamGoal.title, -1), InlineData(1, 0, TeamGoal.permanence, -1), InlineData(8, 0, TeamGoal.quiet_zone, -2)]
    [InlineData(1, 1, TeamGoal.title, -1), InlineData(4, 1, TeamGoal.semifinal, 0), InlineData(1, 2, TeamGoal.title, 0)]
    public void Whoever_resigns_is_judged_by_the_season_that_he_had(int place, int phase, TeamGoal goal, int expected)
    {
        World.MyTeam = teams[place - 1];
        World.Save.UpdateN_season_goal_league((short)goal);
        DB.Competition_phase.Fill()[phase].UpdateIs_active(true);
        if (phase < 2)
            foreach (var row in DB.Competition_phase_team.Fill().Where(row => row.id_phase > phase + 1).ToList())
                DAO_Delete.Competition_phase_team(row);
        Manager.LeaveSeason();
        if (phase < 2)
            World.Enter(DB.Competition_phase.Fill()[2], teams[place - 1], ranking: 1).wins = 1;
        Assert.Equal((expected, expected >= 0), (Manager.CheckUserTeamGoal_Difference(), Manager.SetUserTeamGoal()));
        Assert.Equal(phase == 2 ? 1 : 0, Manager.GetTimesManagerAchievementAchieved(ManagerEvaluationAchievement.CompetitionWin));
        Assert.Equal(phase == 2, Manager.GetWonCompetitions().Count > 0);

        // The next season is a new one.
        World.Today = "2026-07-01";
        Assert.Single(Manager.GetWonCompetitions());
    }

    /// <summary>There the leader is champion already, and the others play for the other place above.</summary>
    [Theory]
    [InlineData(1, TeamGoal.title, true), InlineData(2, TeamGoal.title, false)]
    [InlineData(7, TeamGoal.semifinal, true), InlineData(10, TeamGoal.semifinal, false)]
    public void Who_plays_on_in_a_lower_division_has_missed_only_its_title(int place, TeamGoal goal, bool isMet)
    {
        var division = World.Competition(top: DB.COMPETITION.Fill()[0].id);
        var table = World.Phase(division, teams: 10);
        var playoffs = ((short[])[8, 4, 2]).Select(clubs => World.Phase(division, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.PlayOff,
            N_COMPETITION_PHASE_FORMAT.c, teams: clubs)).ToList();
        for (short i = 1; i <= 10; i++)
        {
            var club = World.Team();
            World.Enter(table, club, ranking: i).played = 18;
            if (i is > 1 and < 10)
                World.Enter(playoffs[0], club, ranking: (short)(i - 1));
            if (i == place)
                World.MyTeam = club;
        }
        playoffs[0].UpdateIs_active(true);
        World.Save.UpdateN_season_goal_league((short)goal);
        Assert.Equal(isMet, TinyGame.Get<Manager_Employees>().IsMeetingGoal(DAO_TEAM.GetMyTeam()!, division, goal));
    }

    /// <summary>Some profiles hold a number beside the goal of their season.</summary>
    [Fact]
    public void A_goal_that_was_settled_with_a_number_is_settled()
    {
        World.MyTeam = teams[0];
        World.Save.UpdateN_season_goal_league((short)TeamGoal.title);
        Manager.InsertCurrentUserAchievement(-1, "2", ManagerAchievementType.TeamGoalCompleted);
        Assert.True(Manager.SetUserTeamGoal());
        Assert.Equal(0, Manager.GetCurrentUserReputation());
    }

    [Theory]
    [InlineData(N_GAME_DIFFICULTY.HARD, 40, 40, N_GAME_OVER.None), InlineData(N_GAME_DIFFICULTY.MEDIUM, 0, 0, N_GAME_OVER.None)]
    [InlineData(N_GAME_DIFFICULTY.HARD, 0, 0, N_GAME_OVER.Objectives), InlineData(N_GAME_DIFFICULTY.HARD, 1, 0, N_GAME_OVER.Trust_fans)]
    public void Only_a_hard_game_is_over_when_the_club_has_had_enough(N_GAME_DIFFICULTY difficulty, short board, short fans, N_GAME_OVER expected)
    {
        World.MyTeam = teams[0];
        World.Player(teams[0]).State.trust_coach = 50;
        World.Save.UpdateN_game_difficulty((short)difficulty);
        World.Add(DB.Team_relation, new() { id_team = teams[0].id, relation_board = board, relation_fans = fans });
        Assert.Equal(expected != N_GAME_OVER.None, Manager.CheckCurrentUserGameOver());
        Assert.Equal(expected, DAO_Save_game.GetGameOverType());
    }
}
