namespace Benchside.Database.Tests;

public sealed class StandingsTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// D, E and F are level, and so are G and H. Of the first three each won once against the others: F by ten points,
    /// D by eight, E by two. H beat G. The juniors had it the other way round.
    /// </summary>
    [Theory]
    [InlineData(8, false, "ABCFDEHG")]
    [InlineData(7, false, "ABCDEFGH")]
    [InlineData(8, true, "ABCEDFGH")]
    public void Clubs_with_equal_wins_are_ranked_by_their_own_matches(short played, bool junior, string order)
    {
        var phase = world.Phase(world.Competition(), teams: 8);
        var teams = "ABCDEFGH".ToDictionary(name => name, _ => world.Team());
        var rows = teams.Values.Zip([20, 18, 17, 15, 15, 15, 5, 5], (team, wins) =>
        {
            var row = world.Enter(phase, team, junior: junior);
            (row.wins, row.played, row.total_points_favour) = ((short)wins, played, (int)(1000 - team.id));
            return row;
        }).ToList();
        void Play(char home, char away, short margin, bool ended = true)
        {
            var match = world.Match(phase, teams[home], teams[away]);
            world.Result(match, (short)(80 + margin), 80, ended: ended);
            world.Result(match, 80, (short)(80 + margin), junior: true, ended);
        }
        Play('F', 'D', 10);
        Play('D', 'E', 8);
        Play('E', 'F', 2);
        Play('H', 'G', 1);
        Play('G', 'H', 30, ended: false);
        Play('G', 'A', 30);
        world.Match(phase, teams['G'], teams['H']);

        rows.Reverse();
        DAO_Competition_phase_team.SortPhaseTeamsByStats(rows);
        Assert.Equal(order, string.Concat(rows.Select(row => teams.Single(team => team.Value.id == row.id_team).Key)));
    }

    /// <summary>As the page of the rules says. In the NBA some have played more than others.</summary>
    [Fact]
    public void Two_wins_are_more_than_one_however_high()
    {
        var phase = world.Phase(world.Competition(), teams: 4);
        var rows = new List<CCompetition_phase_team>();
        foreach (var (wins, loses, difference) in ((short, short, int)[])[(1, 0, 12), (2, 0, 9), (0, 0, 0), (1, 1, 1), (0, 1, -5)])
        {
            rows.Add(world.Enter(phase, world.Team()));
            (rows[^1].wins, rows[^1].loses, rows[^1].played, rows[^1].total_points_favour) = (wins, loses, (short)(wins + loses), difference);
        }
        DAO_Competition_phase_team.SortPhaseTeamsByStats(rows);
        Assert.Equal([(2, 0), (1, 0), (1, 1), (0, 0), (0, 1)], rows.Select(row => ((int)row.wins, (int)row.loses)));
    }

    /// <summary>Their other matches say nothing about the two of them.</summary>
    [Theory]
    [InlineData(50, 60, 0, "BA")]
    [InlineData(50, 60, -1, "BA")]
    [InlineData(50, 50, 9, "AB")]
    public void Clubs_that_have_not_met_are_ranked_by_their_name(short first, short second, int difference, string order)
    {
        var phase = world.Phase(world.Competition(), teams: 3);
        var leader = world.Enter(phase, world.Team());
        leader.wins = leader.played = 9;
        CCompetition_phase_team a = world.Enter(phase, world.Team(first)), b = world.Enter(phase, world.Team(second));
        b.total_points_favour = difference;
        List<CCompetition_phase_team> rows = [b, a, leader];
        DAO_Competition_phase_team.SortPhaseTeamsByStats(rows);
        Assert.Equal([leader, .. order == "AB" ? new[] { a, b } : [b, a]], rows);
        // With everybody level all matches decide.
        (leader.wins, a.total_points_favour) = (0, 100);
        DAO_Competition_phase_team.SortPhaseTeamsByStats(rows);
        Assert.Equal(a, rows[0]);
    }

    [Fact]
    public void A_table_has_one_order_wherever_it_starts()
    {
        var random = Randoms.For("test");
        var phase = world.Phase(world.Competition(), teams: 12);
        var rows = Enumerable.Range(0, 12).Select(_ => world.Enter(phase, world.Team())).ToList();
        foreach (var home in rows)
            foreach (var away in rows.Where(row => row != home))
            {
                short a = (short)random.Next(70, 73), b = (short)(a + random.Pick([-1, 1]));
                world.Result(world.Match(phase, DAO_TEAM.GetTeam(home.id_team), DAO_TEAM.GetTeam(away.id_team)), a, b);
                foreach (var (row, own, other) in new[] { (home, a, b), (away, b, a) })
                {
                    row.played++;
                    row.wins += (short)(own > other ? 1 : 0);
                    row.total_points_favour += own;
                    row.total_points_against += other;
                }
            }
        var order = rows.ToList();
        DAO_Competition_phase_team.SortPhaseTeamsByStats(order);
        Assert.Equal(order.Select(row => row.wins).OrderDescending(), order.Select(row => row.wins));
        for (int i = 0; i < 20; i++)
        {
            random.Shuffle(rows);
            DAO_Competition_phase_team.SortPhaseTeamsByStats(rows);
            Assert.Equal(order, rows);
        }
    }

    [Theory]
    [InlineData(0, false, "A", "C")]
    [InlineData(0, true, "D", "C")]
    [InlineData(7, false, "A", "B")]
    [InlineData(7, true, "A", "D")]
    public void A_competition_has_a_champion_and_a_finalist(long top, bool isFinalPlayed, string champion, string finalist)
    {
        var league = world.Competition(top: top);
        CCompetition_phase season = world.Phase(league),
            final = world.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.Final, N_COMPETITION_PHASE_FORMAT.c);
        var teams = "ABCD".ToDictionary(name => name.ToString(), _ => world.Team());
        short ranking = 0;
        foreach (var team in teams.Values)
            world.Enter(season, team, ranking: ++ranking);
        world.Enter(final, teams["C"]);
        world.Enter(final, teams["D"]).wins = (short)(isFinalPlayed ? 1 : 0);
        Assert.Equal((teams[champion].id, teams[finalist].id),
            (DAO_Competition_phase_team.GetChampionFromCompetition(league.id)?.id_team,
                DAO_Competition_phase_team.GetFinalistFromCompetition(league.id)?.id_team));
        Assert.Equal(top == 0 && !isFinalPlayed, world.Lines.Contains("[Generation] GetChampionFromCompetition:: champion NULL in competition " + league.name));
        Assert.Null(DAO_Competition_phase_team.GetChampionFromCompetition(99));
    }

    [Fact]
    public void Groups_are_counted_from_one_but_for_a_league_in_conferences()
    {
        CCompetition_phase groups = world.Phase(world.Competition(), groups: 2), conferences = world.Phase(world.Competition(id: 1), groups: 2);
        var team = world.Team();
        world.MyTeam = team;
        foreach (var phase in new[] { groups, conferences })
        {
            world.Enter(phase, world.Team(), ranking: 2);
            world.Enter(phase, world.Team(), ranking: 1);
            world.Enter(phase, team, group: 2);
            world.Enter(phase, team, group: 2, junior: true);
        }
        int[] Rankings(CCompetition_phase phase, int group) =>
            [.. DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseAndGroup_Sorted(phase.id, group, false).Select(row => (int)row.ranking)];
        Assert.Equal([1, 2], Rankings(groups, 0));
        Assert.Equal([0], Rankings(groups, 2));
        Assert.Equal([0, 1, 2], Rankings(conferences, 0));
        Assert.Equal([1, 2], Rankings(conferences, 1));
        Assert.Equal((2, 1), (DAO_Competition_phase_team.GetGroupTeamFromCompetitionPhase(groups.id, -1, true),
            DAO_Competition_phase_team.GetGroupTeamFromCompetitionPhase(groups.id, 99, false)));
        Assert.Null(DAO_Competition_phase_team.GetTeamsClassificationRegular(world.Competition(N_COMPETITION_TYPE.Cup)));
    }

    /// <summary>P: promoted, o: plays on, r: relegated.</summary>
    [Theory]
    [InlineData(0, 0, 18, 1, 8, 2, "oooooooo........rr")]
    [InlineData(0, 0, 15, 2, 16, 0, "oooooooo.......")]
    [InlineData(0, 0, 10, 1, 7, 1, "oooooooo.r")]
    [InlineData(0, 9, 10, 1, 4, 0, "Poooo.....")]
    [InlineData(0, 9, 10, 2, 4, 0, "Pooo......")]
    [InlineData(114, 0, 10, 32, 64, 0, "o.........")]
    public void Places_lead_on_up_or_down(long id, long top, int clubs, short groups, short playOffTeams, short relegated, string expected)
    {
        var competition = world.Competition(id: id, top: top);
        competition.num_descendants = relegated;
        var table = world.Phase(competition, groups: groups);
        world.Phase(competition, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.PlayOff, teams: playOffTeams);
        int playOff = DAO_Competition_phase_team.GetPlayOffPlaces(table, table);
        Assert.Equal(expected, string.Concat(
            Enumerable.Range(0, clubs).Select(place => DAO_Competition_phase_team.GetPlaceOutcome(competition, table, place, clubs, playOff, 1) switch
            {
                TableOutcome.Promotion => 'P',
                TableOutcome.PlayOff => 'o',
                TableOutcome.Relegation => 'r',
                _ => '.',
            })));
    }
}
