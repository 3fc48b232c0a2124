namespace Benchside.Logic.Tests;

public sealed class ClubHistoryTests : IDisposable
{
    private readonly TinyGame game = new("2026-03-10");
    private readonly List<CTEAM> teams;

    public ClubHistoryTests() => teams = [.. Enumerable.Range(0, 8).Select(_ => game.World.Team())];

    public void Dispose() => game.Dispose();

    private static Manager_Team Clubs => TinyGame.Get<Manager_Team>();

    /// <summary>Each pair of letters is a match, won by the first; in lower case he plays away.</summary>
    /// <param name="matches">Winner and loser of each, as they were played; a small letter won away.</param>
    [Theory]
    [InlineData("", "-00")]
    [InlineData("AB", "A11")]
    [InlineData("AB CD BC", "A11")]
    [InlineData("AB aB AB CD CD CD CD", "A33")]
    [InlineData("AB CD BA CD", "C22")]
    [InlineData("AB CD BA", "A21")]
    public void Whoever_wins_and_has_lost_less_becomes_the_club_of_the_month(string matches, string expected)
    {
        var league = game.World.Competition();
        var phase = game.World.Phase(league);
        foreach (string pair in matches.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            CTEAM winner = teams[char.ToUpper(pair[0]) - 'A'], loser = teams[pair[1] - 'A'];
            if (char.IsUpper(pair[0]))
                game.World.Result(game.World.Match(phase, winner, loser), 80, 70);
            else
                game.World.Result(game.World.Match(phase, loser, winner), 70, 80);
        }
        var (best, id_team) = Clubs.GetBestTeamOfMonth(league, 10, 1);
        Assert.Equal(expected, $"{(id_team == 0 ? '-' : (char)('A' + teams.FindIndex(team => team.id == id_team)))}{best.matches}{best.wins}");
    }

    [Fact]
    public void Only_who_beats_the_season_can_beat_all_time()
    {
        var (club, player) = (teams[0], game.World.Player(teams[0]));
        game.Run(Clubs.HistoricRecords_PreGenerate());
        Assert.Equal(9 * teams.Count, DAO_Team_achievement_historical_stat.Fill().Count);
        CTeam_achievement_historical_stat Record(bool isAllTime) =>
            DAO_Team_achievement_historical_stat.GetHistoric_ByTeam(club.id, BplayerStatType.Score, isAllTime)!;
        var row = new CStats_match_bplayer { id_team = club.id, id_bplayer = player.id };
        Clubs.CheckAchievementHistoricalStats(row, 35, BplayerStatType.Score);
        game.Run(Clubs.HistoricRecords_CleanSeasonData());
        Assert.Equal((0, 35), (Record(false).value_stat, Record(true).value_stat));
        foreach (short points in (short[])[28, 30, 29])
            Clubs.CheckAchievementHistoricalStats(row, points, BplayerStatType.Score);
        Assert.Equal((30, player.id, 35), (Record(false).value_stat, Record(false).id_bplayer, Record(true).value_stat));
    }

    /// <summary>Of eight clubs four play on; the leader of a lower division goes up, so the fifth comes too.</summary>
    [Theory, InlineData(0, "5 6 7 8"), InlineData(1, "6 7 8")]
    public void The_season_ends_for_who_misses_the_play_off(long top, string places)
    {
        var league = game.World.Competition(top: top);
        var regular = game.World.Phase(league, teams: 8);
        var semifinals = game.World.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.PlayOff, N_COMPETITION_PHASE_FORMAT.c, teams: 4);
        var rows = teams.Select((team, i) => game.World.Enter(regular, team, ranking: (short)(i + 1))).ToList();
        (rows[7].played, rows[7].wins, rows[7].loses) = (14, 3, 11);
        Clubs.InsertSeasonAwardsRegularLeague(league.id, rows);
        var awards = DAO_Team_achievement_season_award.Fill();
        Assert.Equal(places, string.Join(' ', awards.Select(award => teams.FindIndex(team => team.id == award.id_team) + 1)));
        Assert.Equal((14, 3, 11, "2025-2026"), (awards[^1].games_played, awards[^1].wins, awards[^1].loses, awards[^1].season));

        var four = teams.Take(4).Select(team => game.World.Enter(semifinals, team)).ToList();
        four[0].wins = four[1].wins = 1;
        int before = awards.Count;
        Clubs.InsertSeasonAwardsPlayoff(semifinals, four);
        Assert.Equal([teams[2].id, teams[3].id], awards.Skip(before).Select(award => award.id_team));
    }
}
