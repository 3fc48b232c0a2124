namespace Benchside.Content;

/// <summary>
/// One whole season of every competition: its phases, the clubs of the first one, and every match of all of them. The
/// game never draws up fixtures: each summer it moves these on by a year and fills the clubs in by their numbers.
/// </summary>
public sealed class MakeFixtures : IContentStep
{
    /// <summary>Room for the matches and phases of one competition under its id, so that another league renumbers nobody's.</summary>
    private const int MatchIds = 10_000, PhaseIds = 10;

    public void Run(World world)
    {
        foreach (var line in world.Read("leagues.csv"))
        {
            var league = world.Data.COMPETITION.GetId(line.Int("id"))!;
            string form = line["format"];
            var groups = Groups(world, league, form);
            var phases = form switch
            {
                "nba" => PhaseChains.Professional,
                "ncaa" => PhaseChains.College,
                _ => PhaseChains.League(groups.Values.Sum(clubs => clubs.Count), line.Int("play_off")),
            };
            new Season(world, league, form).Add(phases, groups);
        }
        foreach (var line in world.Read("cups.csv"))
            AddCup(world, line);
        AddContinental(world);
        foreach (var line in world.Read("events.csv"))
            World.Add(world.Data.Competition_data, new CCompetition_data
            {
                id = line.Int("id"),
                id_competition = line.Int("id"),
                is_playable = line.Flag("playable"),
                date = world.Calendar.Day(line["date"]),
                date_signings = world.Calendar.Day(line["date"]),
            });
    }

    /// <summary>The clubs by group in the order of their numbers, which says nothing about their strength.</summary>
    private static SortedDictionary<int, List<long>> Groups(World world, CCOMPETITION league, string form)
    {
        var clubs = world.Clubs.Values.Where(club => club.League == league.id).ToList();
        var groups = new SortedDictionary<int, List<long>>();
        foreach (var (place, club) in clubs.Index())
        {
            int group = form switch { "nba" => place * 2 / clubs.Count + 1, "ncaa" => (int)club.Conference, _ => 1 };
            if (!groups.TryGetValue(group, out var list))
                groups[group] = list = [];
            list.Add(club.Team.id);
        }
        if (form != "nba")
            foreach (var (group, list) in groups)
                World.Random("numbers " + league.id, group).Shuffle(list);
        return groups;
    }

    private static void AddCup(World world, Line line)
    {
        var cup = world.Data.COMPETITION.GetId(line.Int("id"))!;
        var league = world.Data.COMPETITION.GetId(line.Int("league"))!;
        int clubs = line.Int("clubs");
        IEnumerable<ClubSource> entrants = line["entrants"] switch
        {
            "half_season" => [],
            "two_divisions" => world.LastTable[league.id].Take(clubs / 2).Concat(world.LastTable[league.id_competition_lower].Take(clubs / 2)),
            // Who won last year, and behind them whoever came next in the league.
            "finalists" => Last(world, league, 2).Concat(Last(world, world.Data.COMPETITION.GetId(league.cup)!, 2))
                .Concat(world.LastTable[league.id]).Distinct().Take(clubs),
            "champions" => Last(world, league, 1).Concat(Last(world, world.Data.COMPETITION.GetId(league.cup)!, 1))
                .Concat(world.LastTable[league.id]).Distinct().Take(clubs),
            _ => world.LastTable[league.id].Take(clubs),
        };
        new Season(world, cup, line["kind"] == "super_cup" ? "super_cup" : "cup_" + clubs).Add(PhaseChains.Cup(clubs),
            new() { [1] = [.. entrants.Select(club => club.Team.id)] });
    }

    /// <summary>The best of last season's competition.</summary>
    private static IEnumerable<ClubSource> Last(World world, CCOMPETITION competition, int places) =>
        world.Past.All.Last(season => season.Competition == competition).Order.Take(places);

    private static void AddContinental(World world)
    {
        var leagues = world.Read("leagues.csv").Where(league => league["format"] == "table").ToList();
        var taken = leagues.ToDictionary(league => league.Int("id"), _ => 0);
        foreach (var line in world.Read("continental.csv"))
        {
            var clubs = new List<long>();
            foreach (var league in leagues)
            {
                int id = league.Int("id"), places = league.Int(line["level"]);
                clubs.AddRange(world.LastTable[id].Skip(taken[id]).Take(places).Select(club => club.Team.id));
                taken[id] += places;
            }
            World.Random("continental", line.Int("id")).Shuffle(clubs);
            bool primary = line["level"] == "primary";
            var groups = new SortedDictionary<int, List<long>> { [1] = clubs };
            if (!primary)
                groups = new() { [1] = clubs[..(clubs.Count / 2)], [2] = clubs[(clubs.Count / 2)..] };
            new Season(world, world.Data.COMPETITION.GetId(line.Int("id"))!, line["level"])
                .Add(primary ? PhaseChains.Primary(clubs.Count) : PhaseChains.Lower(clubs.Count), groups);
        }
    }

    /// <summary>Writes the season of one competition.</summary>
    /// <param name="form">How the competition is called in the calendar.</param>
    private sealed class Season(World world, CCOMPETITION competition, string form)
    {
        private readonly List<CMatch> _matches = [];

        public void Add(Phase[] phases, SortedDictionary<int, List<long>> clubs)
        {
            foreach (var (index, phase) in phases.Index())
            {
                long id = competition.id * PhaseIds + index + 1;
                int before = _matches.Count;
                if (phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff)
                    AddTies(id, phase, index == 0 ? clubs : []);
                else if (form == "nba")
                    AddProfessionalGames(id, clubs);
                else
                    AddRounds(id, clubs);
                if (index == 0)
                    AddClubs(id, phase, clubs);
                var dates = _matches.Skip(before).Select(match => match.date).ToList();
                World.Add(world.Data.Competition_phase, new CCompetition_phase
                {
                    id = id,
                    id_competition = competition.id,
                    id_phase_previous = index == 0 ? 0 : id - 1,
                    id_phase_next = index == phases.Length - 1 ? 0 : id + 1,
                    num_teams = (short)phase.Clubs,
                    n_competition_phase_type = (short)phase.Type,
                    teams_x_group = (short)(phase.Clubs / phase.Groups),
                    n_competition_phase_format = (short)phase.Format,
                    num_groups = (short)phase.Groups,
                    n_competition_phase_global = (int)phase.Kind,
                    initial_date = dates.Min(),
                    end_date = dates.Max(),
                });
            }
            foreach (var (index, match) in _matches.Index())
            {
                match.id = competition.id * MatchIds + index + 1;
                World.Add(world.Data.Match, match);
            }
            World.Add(world.Data.Competition_data, new CCompetition_data
            {
                id = competition.id,
                id_competition = competition.id,
                date = _matches.Min(match => match.date),
                date_signings = _matches.Max(match => match.date),
            });
        }

        /// <summary>The juniors of leagues and continental competitions play beside the seniors, on the same fixtures.</summary>
        private void AddClubs(long id, Phase phase, SortedDictionary<int, List<long>> clubs)
        {
            bool juniors = phase.Type != N_COMPETITION_PHASE_TYPE.PlayOff && form is not ("nba" or "ncaa");
            foreach (bool junior in juniors ? [false, true] : (bool[])[false])
                foreach (var (group, list) in clubs)
                    foreach (var (place, club) in list.Index())
                        World.Add(world.Data.Competition_phase_team, new CCompetition_phase_team
                        {
                            id_competition = competition.id,
                            id_phase = id,
                            num_team = (short)Number(group, place),
                            id_team = club,
                            group = (short)group,
                            junior = junior,
                        });
        }

        /// <summary>The professionals number their clubs through both conferences, 1 to 15 and 16 to 30.</summary>
        private int Number(int group, int place) => place + 1 + (form == "nba" && group == 2 ? 15 : 0);

        private void AddRounds(long id, SortedDictionary<int, List<long>> clubs)
        {
            var rounds = Rounds.Double(clubs.Values.Max(list => list.Count));
            var days = world.Calendar.Spread(form + "/round", rounds.Count);
            for (int round = 0; round < rounds.Count; round++)
                foreach (var (group, list) in clubs)
                    foreach (var (home, away) in rounds[round])
                        AddMatch(id, round + 1, days[round], group, home, away, list[home - 1], list[away - 1]);
        }

        /// <summary>All games that a tie can have, also those that its winner may make needless.</summary>
        private void AddTies(long id, Phase phase, SortedDictionary<int, List<long>> clubs)
        {
            string sides = phase.Format.ToString();
            var days = world.Calendar.Spread($"{form}/{phase.Clubs}", sides.Length);
            for (int game = 0; game < sides.Length; game++)
                for (int group = 1; group <= phase.Groups; group++)
                    foreach (var (better, other) in Rounds.Bracket(phase.Clubs / phase.Groups))
                    {
                        var (home, away) = sides[game] == 'c' ? (better, other) : (other, better);
                        var list = clubs.GetValueOrDefault(group) ?? [];
                        AddMatch(id, game + 1, days[game], group, home, away, list.ElementAtOrDefault(home - 1), list.ElementAtOrDefault(away - 1));
                    }
        }

        private void AddProfessionalGames(long id, SortedDictionary<int, List<long>> clubs)
        {
            var all = clubs.Values.SelectMany(list => list).ToList();
            foreach (var (round, (day, games)) in ProfessionalSchedule.Make(world.Calendar.Days("nba/round")).Index())
                foreach (var (home, away) in games)
                    AddMatch(id, round + 1, day, home <= 15 != away <= 15 ? 0 : home <= 15 ? 1 : 2, home, away, all[home - 1], all[away - 1]);
        }

        private void AddMatch(long id, int round, DateTime day, int group, int home, int away, long homeClub, long awayClub) => _matches.Add(new CMatch
        {
            id_competition = competition.id,
            id_phase = id,
            round = (short)round,
            num_team_a = (short)home,
            num_team_b = (short)away,
            id_team_a = homeClub,
            id_team_b = awayClub,
            date = day,
            group = (short)group,
        });
    }
}
