namespace Benchside.Probe;

/// <summary>
/// Plays whole matches between the clubs of one league, or the same two clubs again and again, and prints what a side averages;
/// or tells one match.
/// </summary>
internal sealed class MatchCommand : Command
{
    public override string Usage => "--rules fiba|nba|ncaa [--count 1000] [--seed 1] [--home ID --away ID] [--text] [--data FOLDER] [--json]";

    /// <summary>Matches until the program runs at its full speed; whole match days.</summary>
    private const int WarmUp = 20 * MatchDay, MatchDay = 100;

    public override bool Run(Arguments arguments)
    {
        if (!Enum.TryParse(arguments.Get("rules", "fiba"), true, out N_RULE_TYPE rules) || rules == N_RULE_TYPE.None)
        {
            Console.Error.WriteLine(Usage);
            return false;
        }
        AppInfo.DataFolder = arguments.Get("data", AppInfo.DataFolder);
        using var user = new UserFolder();
        Log.IsQuiet = true;
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                Console.Error.WriteLine(text);
        };
        var game = new HeadlessGame(new Stage());
        game.Run(SIMULATOR.Load());
        if (SIMULATOR.Rules.Faults.Count > 0)
            return false;
        Randoms.Begin(arguments.Number("seed", 1));

        var league = DAO_COMPETITION.GetAllCompetitions().First(row => row.n_rule_type == (short)rules && row.Type == N_COMPETITION_TYPE.League);
        var sides = new ClubSides(game, league);
        (long Home, long Away)? given = arguments.Has("home") && arguments.Has("away") ? (arguments.Number("home", 0), arguments.Number("away", 0)) : null;
        if (given is { } pair && (DAO_TEAM.GetTeam(pair.Home) is null || DAO_TEAM.GetTeam(pair.Away) is null))
        {
            Console.Error.WriteLine($"There is no club {pair.Home} or no club {pair.Away}");
            return false;
        }
        CMatch Pair(int id)
        {
            var (home, away) = given ?? sides.Draw();
            sides.Prepare(home, away);
            return new() { id = id, id_competition = league.id, id_team_a = home, id_team_b = away };
        }
        if (arguments.Has("text"))
            return new MatchTeller().Tell(Pair(1));

        int count = arguments.Number("count", 1000);
        var averages = new MatchAverages(DAO_COMPETITION.GetMatch_TotalMinutes(league));
        var time = TimeSpan.Zero;
        for (int first = 1 - WarmUp; first <= count; first += MatchDay)
        {
            // As on a match day: all are set up, and then all are played.
            AutoMatch[] matches = [.. Enumerable.Range(first, Math.Min(MatchDay, count - first + 1)).Select(id => new AutoMatch(Pair(id)))];
            var before = Environment.CpuUsage.TotalTime;
            if (!matches.All(match => match.Play()))
                return false;
            if (first < 1)
                continue;
            time += Environment.CpuUsage.TotalTime - before;
            foreach (var match in matches)
                averages.Add(match.Result!);
        }
        var report = averages.Report();
        // Of one core, whatever else the machine does meanwhile.
        report["msPerMatch"] = time.TotalMilliseconds / count;
        report.Print(arguments);
        return true;
    }
}

/// <summary>What one side does in a match, on average.</summary>
/// <param name="regularMinutes">Of all five together, without overtime.</param>
internal sealed class MatchAverages(int regularMinutes)
{
    private readonly clsEstadistica _sum = new();
    private int _matches, _homeWins, _overtimes;
    private double _margins, _squares;

    public void Add(clsPartido match)
    {
        foreach (var line in match.nEstadisticas)
            _sum.Sumar(line);
        int margin = match.GetPuntosLocal() - match.GetPuntosVisitante();
        _matches++;
        _homeWins += margin > 0 ? 1 : 0;
        _margins += margin;
        _squares += margin * margin;
        _overtimes += match.GetMinutosLocal() > regularMinutes + 1 ? 1 : 0;
    }

    public Report Report()
    {
        double Side(double sum) => sum / (2 * _matches);
        double Of(int made, int tried) => 100.0 * made / Math.Max(1, tried);
        return new()
        {
            ["points"] = Side(_sum.GetPuntos()),
            ["possessions"] = Side(_sum.iIntentos2 + _sum.iIntentos3 + 0.44 * _sum.iIntentos1 - _sum.iRebotesOfensivos + _sum.iPerdidas),
            ["fg2"] = Of(_sum.iCanastas2, _sum.iIntentos2),
            ["fg3"] = Of(_sum.iCanastas3, _sum.iIntentos3),
            ["ft"] = Of(_sum.iCanastas1, _sum.iIntentos1),
            ["fg3a"] = Side(_sum.iIntentos3),
            ["orb"] = Side(_sum.iRebotesOfensivos),
            ["drb"] = Side(_sum.iRebotesDefensivos),
            ["ast"] = Side(_sum.iAsistencias),
            ["stl"] = Side(_sum.iRecuperaciones),
            ["tov"] = Side(_sum.iPerdidas),
            ["blk"] = Side(_sum.iTapones),
            ["pf"] = Side(_sum.GetPersonales()),
            ["marginSd"] = Math.Sqrt(_squares / _matches - Math.Pow(_margins / _matches, 2)),
            ["overtime"] = 100.0 * _overtimes / _matches,
            ["homeWins"] = 100.0 * _homeWins / _matches,
        };
    }
}
