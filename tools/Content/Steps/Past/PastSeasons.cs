namespace Benchside.Content;

/// <summary>How a competition ended.</summary>
/// <param name="Order">The clubs from the first to the last, as far as they are known.</param>
public sealed record PastSeason(CCOMPETITION Competition, int Season, List<ClubSource> Order)
{
    public ClubSource Champion => Order[0];

    public ClubSource Finalist => Order[1];

    public string Label => $"{Season}-{Season + 1}";
}

/// <summary>
/// The last twenty seasons of every competition. Clubs have good and bad years that come and go slowly, so that there
/// are eras, and now and then somebody wins whom nobody expected.
/// </summary>
public sealed class PastSeasons
{
    public const int Seasons = 20;

    private const int MostPromoted = 2;

    private readonly World _world;
    private readonly Dictionary<(long Club, int Season), double> _form = [];

    public PastSeasons(World world)
    {
        _world = world;
        foreach (var club in world.Clubs.Values)
        {
            var random = World.Random("form", club.Team.id);
            double drift = 0;
            for (int season = world.FirstSeason - 1; season >= world.FirstSeason - Seasons; season--)
                _form[(club.Team.id, season)] = club.Rating + (drift = drift * 0.84 + PlayerMaker.Normal(random) * 1.2);
        }
        for (int season = world.FirstSeason - Seasons; season < world.FirstSeason; season++)
            All.AddRange(Play(season));
    }

    public List<PastSeason> All { get; } = [];

    private IEnumerable<PastSeason> Play(int season)
    {
        var champions = new Dictionary<long, List<ClubSource>>();
        foreach (var competition in _world.Data.COMPETITION.lst.Where(row => row.Type() is not (N_COMPETITION_TYPE.AllStars or N_COMPETITION_TYPE.Friendly or N_COMPETITION_TYPE.Training or N_COMPETITION_TYPE.NonConferenceNCAA)))
        {
            var random = World.Random("champion " + competition.id, season);
            bool last = season == _world.FirstSeason - 1;
            var order = competition.Type() == N_COMPETITION_TYPE.SuperCup
                ? SuperCup(competition, champions, random)
                : last && _world.LastTable.TryGetValue(competition.id, out var table) ? table
                : Entrants(competition).Select(club => (club, strength: _form[(club.Team.id, season)] + PlayerMaker.Normal(random) * 2.4)).OrderByDescending(x => x.strength).Select(x => x.club)
                    .Where((club, place) => place < MostPromoted || club.League == competition.id || !DAO_COMPETITION.IsCompetitionLower(competition.id)).ToList();
            champions[competition.id] = order;
            yield return new PastSeason(competition, season, order);
        }
    }

    private static List<ClubSource> SuperCup(CCOMPETITION competition, Dictionary<long, List<ClubSource>> champions, RandomSource random)
    {
        var league = DAO_COMPETITION.GetLeagueFromSupercup(competition)!;
        var (first, second) = (champions[league.id][0], champions[league.cup][0]);
        if (first == second)
            second = champions[league.id][1];
        return random.Chance(58) ? [first, second] : [second, first];
    }

    private IEnumerable<ClubSource> Entrants(CCOMPETITION competition) => competition.Type() switch
    {
        N_COMPETITION_TYPE.Cup => _world.Clubs.Values.Where(club => _world.Data.COMPETITION.GetId(club.League)!.cup == competition.id),
        // Who won the second division has played above it since, or is still on his way. The others of the first were not there.
        N_COMPETITION_TYPE.League when DAO_COMPETITION.IsCompetitionLower(competition.id) => _world.Clubs.Values.Where(club => club.League == competition.id)
            .Concat(_world.Clubs.Values.Where(club => club.League == competition.id_competition_top).OrderBy(club => club.Rating).Take(6)),
        N_COMPETITION_TYPE.League => _world.Clubs.Values.Where(club => club.League == competition.id),
        var level => Europeans(level),
    };

    /// <summary>The best play for the first trophy, those behind them for the second and the third.</summary>
    private IEnumerable<ClubSource> Europeans(N_COMPETITION_TYPE level)
    {
        var best = _world.Clubs.Values.Where(club => _world.Data.COMPETITION.GetId(club.League) is { } league && league.Rules() == N_RULE_TYPE.FIBA && league.id_competition_top == 0)
            .OrderByDescending(club => club.Rating).ThenBy(club => club.Team.id);
        return level switch { N_COMPETITION_TYPE.ContinentalPrimary => best.Take(18), N_COMPETITION_TYPE.ContinentalSecondary => best.Skip(14).Take(24), _ => best.Skip(30).Take(30) };
    }
}
