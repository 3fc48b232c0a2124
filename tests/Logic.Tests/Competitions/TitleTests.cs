namespace Benchside.Logic.Tests;

public sealed class TitleTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    private static Manager_Competition Competitions => TinyGame.Get<Manager_Competition>();

    [Fact]
    public void A_record_goes_to_whoever_reaches_it()
    {
        var league = game.World.Competition();
        CBplayer first = game.World.Player(null), second = game.World.Player(null);
        foreach (var (player, points) in new[] { (first, 30), (second, 30), (first, 29) })
            Competitions.CheckAchievementHistoricalStat(league.id, new() { id_bplayer = player.id, id_team = 7 }, (short)points, BplayerStatType.Score);
        var record = Assert.Single(DAO_Competition_achievement_historical_stat.Fill());
        Assert.Equal((second.id, 7L, (short)30, "2025-2026"), (record.id_bplayer, record.id_team_bplayer, record.value_stat, record.season));
        Competitions.CheckAchievementHistoricalStatMyTeam(league.id, new() { id_bplayer = first.id }, 30, BplayerStatType.Score);
        Assert.Empty(game.Happenings);
        Competitions.CheckAchievementHistoricalStatMyTeam(league.id, new() { id_bplayer = second.id }, 30, BplayerStatType.Score);
        Assert.Equal(N_HAPPEN_EVENT.MyTeam_PlayerCompetititonAchievement, Assert.Single(game.Happenings).happenEvent);
    }

    [Fact]
    public void A_title_is_written_into_every_roll_and_celebrated_once()
    {
        var cup = new TinyCompetition(game, game.World.Competition(N_COMPETITION_TYPE.Cup));
        var final = cup.Ties(2);
        CTEAM mine = game.World.Team(), other = game.World.Team();
        cup.Clubs.AddRange([mine, other]);
        game.World.MyTeam = mine;
        game.World.Enter(final, other);
        game.World.Enter(final, mine);
        game.World.Add(DB.Competition_championship, new() { id_competition = cup.Row.id, id_team = mine.id, championships = 4 });
        var screens = new List<UI_TYPE>();
        EventManager.AddListener<GameEvent_UI_QueuePendingInfo>(e => screens.Add(e.uiType));

        TinyCompetition.Check(final);
        Assert.Empty(game.Happenings);
        cup.Win(final, 1);
        Assert.Equal([N_HAPPEN_EVENT.Team_WinCompetition, N_HAPPEN_EVENT.Manager_FirstTitle], game.Happenings.Select(happen => happen.happenEvent));
        Assert.Equal([UI_TYPE.Info_Competition_End], screens);
        var honour = Assert.Single(DAO_Competition_championship_champion.Fill());
        Assert.Equal(("2025-2026", mine.id, other.id), (honour.season, honour.id_team_champion, honour.id_team_finalist));
        Assert.Equal((5, 1), (Assert.Single(DAO_Competition_championship.Fill()).championships, mine.Data.extra_reputation));
        Assert.Equal((ulong)cup.Row.id, Assert.Single(TinyGame.Get<Manager_User>().GetCurrentUserInfo().achievements).id_competition);
    }

    [Theory]
    [InlineData(true, false, -1)]
    [InlineData(true, true, 1)]
    [InlineData(false, false, 1)]
    public void Coach_of_the_year_is_who_led_the_first_of_the_table(bool isMine, bool seasonFake, long expected)
    {
        var league = new TinyCompetition(game, game.World.Competition());
        var table = league.Table(4);
        game.World.Employee(league.Clubs[0], N_EMPLOYEE_TYPE.MainCoach);
        game.World.MyTeam = league.Clubs[isMine ? 0 : 1];
        Competitions.InsertBestCoachLeagueCompetitionAchievement(table,
            DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(table.id, false), seasonFake);
        var award = Assert.Single(DAO_Competition_achievement_coach.Fill());
        Assert.Equal((expected, league.Clubs[0].id, "3-0"), (award.id_employee, award.id_team_coach, award.wins));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_best_of_a_season_is_honoured_where_the_users_club_plays(bool isMine)
    {
        var league = new TinyCompetition(game, game.World.Competition());
        var table = league.Table(4);
        game.World.MyTeam = isMine ? league.Clubs[3] : game.World.Team();
        var best = game.World.Player(league.Clubs[2]);
        foreach (var (player, rating) in ((CBplayer, short)[])[(game.World.Player(league.Clubs[0]), 30), (best, 40)])
            game.World.Add(DB.Stats_phase_bplayer,
                new() { id_phase = table.id, id_bplayer = player.id, id_team = player.Data.id_team, matches = 2, performance_index_rating = rating });
        Competitions.InsertMVPLeagueCompetitionAchievement(table);
        Assert.Equal((best.id, 20), Assert.Single(DAO_Competition_achievement_bplayer.Fill()) is var row ? (row.id_bplayer_mvp, row.rating) : default);
        TinyGame.Get<Manager_Bplayer>().Achievements_AddCompetitionLeagueEndStats(
            DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(table.id, false));
        Assert.Equal(isMine ? [(best.id, league.Clubs[2].id)] : [], DB.Bplayer_achievement.Fill().Select(honour => (honour.id_bplayer, honour.id_team)));
    }
}
