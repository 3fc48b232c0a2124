namespace Benchside.Logic.Tests;

/// <summary>
/// Plays whole seasons of all competitions in the shipped world, day by day, without a manager: only results, tables,
/// phases and the turn of the season. It notes everything that breaks the shape of a season.
/// </summary>
public sealed class SeasonRunner
{
    private readonly HeadlessGame _game;
    private readonly Manager_Competition _competitions;
    private readonly Dictionary<long, int> _titles = [];

    public SeasonRunner(Stage stage, long seed)
    {
        _game = new HeadlessGame(stage);
        Randoms.Begin(seed);
        _game.Run(Manager_Data.GetInstance().CreateDatabase(new CSave_game()));
        Today = DAO_Save_game.GetfirstSeasonDate();
        _competitions = HeadlessGame.Get<Manager_Competition>();
        foreach (var data in DB.Competition_data.Fill())
            if (DAO_Competition_phase.GetFirstPhaseFromCompetition(data.id_competition) is { } first)
            {
                data.UpdateIs_playable(true);
                first.UpdateIs_active(DAO_COMPETITION.GetCompetition(data.id_competition)!.Type != N_COMPETITION_TYPE.Cup);
            }
        EventManager.AddListener<GameEvent_CompetitionFinished>(e => _titles[e.competition.id] = _titles.GetValueOrDefault(e.competition.id) + 1);
    }

    public List<string> Faults { get; } = [];

    private static DateTime Today
    {
        get => DAO_Save_game.GetCurrentDate();
        set => DB.Save_game.Fill()[0].UpdateCurrent_date(value);
    }

    public void PlaySeason()
    {
        _titles.Clear();
        var end = DAO_Save_game.GetLastSeasonDate();
        for (; Today < end; Today = Today.AddDays(1))
            PlayDay();
        CheckSeason();
        Turn();
        Today = end.AddDays(1);
    }

    private void PlayDay()
    {
        Randoms.BeginDay(Today);
        var matches = DAO_Match.GetAllMatchesFromDate(Today);
        foreach (var club in matches.SelectMany(match => new[] { match.id_team_a, match.id_team_b }).CountBy(id => id).Where(club => club.Value > 1 || club.Key == 0))
            Fault($"club {club.Key} plays {club.Value} times");
        foreach (var match in matches)
            Play(match);
        var phases = matches.Select(match => match.id_phase).Distinct().ToList();
        _competitions.UpdatePhasesRanking(phases);
        _competitions.CheckPhases(phases, [.. matches.Select(match => (match.id_competition, (int)match.round)).Distinct()]);
    }

    private static void Play(CMatch match)
    {
        var random = Randoms.ForMatch(match.id + Today.Ticks);
        int lead = Strength(match.id_team_a) - Strength(match.id_team_b) + 3 + random.Next(-14, 15);
        short low = (short)random.Next(60, 90), high = (short)(low + Math.Max(1, Math.Abs(lead)));
        var (home, away) = lead > 0 ? (high, low) : (low, high);
        DAO_Insert.Stats_match(new() { id_match = match.id, result_a = home, result_b = away, ended = 1 });
        Count(match, match.id_team_a, home, away);
        Count(match, match.id_team_b, away, home);
    }

    private static int Strength(long id_team) => DAO_TEAM.GetTeam(id_team) is { } team ? DAO_TEAM.GetTeamReputation(team) / 2 : 0;

    private static void Count(CMatch match, long id_team, short own, short other)
    {
        var row = DAO_Competition_phase_team.GetTeamPhase(match.id_phase, id_team, false)!;
        row.UpdatePlayed((short)(row.played + 1));
        row.UpdateTotal_points_favour(row.total_points_favour + own);
        row.UpdateTotal_points_against(row.total_points_against + other);
        if (own > other)
            row.UpdateWins((short)(row.wins + 1));
        else
            row.UpdateLoses((short)(row.loses + 1));
    }

    private void Turn()
    {
        _game.Run(_competitions.CheckUserTeamClassifiedForContinentalCompetitions());
        _competitions.RemovePreseasonMatches();
        _game.Run(_competitions.UpdateCompetitionsDates(false));
        _game.Run(_competitions.UpdateCompetitionPhasesDates(false));
        _game.Run(_competitions.UpdateContinentalsPhaseTeams());
        _game.Run(_competitions.UpdateSuperCupsPhaseTeams());
        _game.Run(_competitions.UpdateCupsPhaseTeams());
        _game.Run(_competitions.UpdateCompetitionPhaseTeams());
        _game.Run(_competitions.UpdateAllMatchesData(false));
        _competitions.ResetAllStats();
    }

    private void CheckSeason()
    {
        foreach (var competition in DAO_COMPETITION.GetAllPlayableCompetitions())
            if (_titles.GetValueOrDefault(competition.id) != 1)
                Fault($"{competition.name} has {_titles.GetValueOrDefault(competition.id)} champions");
    }

    private void Fault(string text) => Faults.Add($"{Today:d MMM yyyy}: {text}");
}
