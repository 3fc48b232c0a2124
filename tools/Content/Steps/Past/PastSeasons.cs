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
/// are eras, and now and then somebody wins whom nobody expected. The first of a second division go up, the last above them go down.
/// </summary>
public sealed class PastSeasons
{
    public const int Seasons = 20;

    private readonly World _world;
    private readonly Dictionary<(long Club, int Season), double> _form = [];
    private readonly Dictionary<(long Club, int Season), long> _league = [];

    /// <summary>Of the last season, among the clubs of today's league.</summary>
    private readonly Dictionary<long, int> _lastPlace = [];

    public PastSeasons(World world)
    {
        _world = world;
        foreach (var club in world.Clubs.Values)
        {
            var random = World.Random("form", club.Team.id);
            double drift = 0;
            for (int season = world.FirstSeason - 1; season >= world.FirstSeason - Seasons; season--)
                _form[(club.Team.id, season)] = club.Rating + (drift = drift * 0.84 + PlayerMaker.Normal(random) * 1.2);
            _league[(club.Team.id, world.FirstSeason)] = club.League;
        }
        foreach (var table in world.LastTable.Values)
            foreach (var (place, club) in table.Index())
                _lastPlace[club.Team.id] = place;
        for (int season = world.FirstSeason - 1; season >= world.FirstSeason - Seasons; season--)
            Divide(season);
        for (int season = world.FirstSeason - Seasons; season < world.FirstSeason; season++)
            All.AddRange(Play(season));
    }

    public List<PastSeason> All { get; } = [];

    /// <summary>Who plays in which league. Seen from the season after it: who came up was below, and who went down was above.</summary>
    private void Divide(int season)
    {
        foreach (var club in _world.Clubs.Values)
            _league[(club.Team.id, season)] = _league[(club.Team.id, season + 1)];
        foreach (var top in _world.Data.COMPETITION.lst.Where(row => row.num_descendants > 0))
        {
            var random = World.Random("divisions " + top.id, season);
            var risen = ByPlace(Members(top.id, season), season, random).TakeLast(top.num_descendants).ToList();
            var fallen = ByPlace(Members(top.id_competition_lower, season), season, random).Take(top.num_descendants).ToList();
            risen.ForEach(club => _league[(club.Team.id, season)] = top.id_competition_lower);
            fallen.ForEach(club => _league[(club.Team.id, season)] = top.id);
        }
    }

    private IEnumerable<ClubSource> Members(long league, int season) => _world.Clubs.Values.Where(club => _league[(club.Team.id, season)] == league);

    /// <summary>A league as it ended, but for those who rise or fall.</summary>
    private IEnumerable<ClubSource> ByPlace(IEnumerable<ClubSource> clubs, int season, RandomSource random) =>
        season == _world.FirstSeason - 1 ? clubs.OrderBy(club => _lastPlace[club.Team.id]) : ByStrength(clubs, season, random);

    private IEnumerable<ClubSource> ByStrength(IEnumerable<ClubSource> clubs, int season, RandomSource random) =>
        clubs.Select(club => (club, strength: _form[(club.Team.id, season)] + PlayerMaker.Normal(random) * 2.4))
            .OrderByDescending(x => x.strength).Select(x => x.club);

    private IEnumerable<PastSeason> Play(int season)
    {
        var champions = new Dictionary<long, List<ClubSource>>();
        foreach (var competition in _world.Data.COMPETITION.lst.Where(row => row.Type is not (N_COMPETITION_TYPE.AllStars or N_COMPETITION_TYPE.Friendly
            or N_COMPETITION_TYPE.Training or N_COMPETITION_TYPE.NonConferenceNCAA)))
        {
            var random = World.Random("champion " + competition.id, season);
            var order = competition.Type == N_COMPETITION_TYPE.SuperCup
                ? SuperCup(competition, champions, random)
                : (competition.Type == N_COMPETITION_TYPE.League ? ByPlace(Entrants(competition, season), season, random)
                    : ByStrength(Entrants(competition, season), season, random)).OrderByDescending(club => Rise(competition, club, season)).ToList();
            champions[competition.id] = order;
            yield return new PastSeason(competition, season, order);
        }
    }

    /// <summary>1 for who goes up after the season and so is among the first, -1 for who goes down.</summary>
    private int Rise(CCOMPETITION league, ClubSource club, int season)
    {
        long next = _league[(club.Team.id, season + 1)];
        return next == league.id_competition_top ? 1 : next == league.id_competition_lower ? -1 : 0;
    }

    private static List<ClubSource> SuperCup(CCOMPETITION competition, Dictionary<long, List<ClubSource>> champions, RandomSource random)
    {
        var league = DAO_COMPETITION.GetLeagueFromSupercup(competition)!;
        var (first, second) = (champions[league.id][0], champions[league.cup][0]);
        if (first == second)
            second = champions[league.id][1];
        return random.Chance(58) ? [first, second] : [second, first];
    }

    private IEnumerable<ClubSource> Entrants(CCOMPETITION competition, int season) => competition.Type switch
    {
        N_COMPETITION_TYPE.Cup => _world.Clubs.Values.Where(club => _world.Data.COMPETITION.GetId(club.League)!.cup == competition.id),
        N_COMPETITION_TYPE.League => Members(competition.id, season),
        var level => Europeans(level),
    };

    /// <summary>The best play for the first trophy, those behind them for the second and the third.</summary>
    private IEnumerable<ClubSource> Europeans(N_COMPETITION_TYPE level)
    {
        var best = _world.Clubs.Values.Where(club => _world.Data.COMPETITION.GetId(club.League) is { } league && league.rule_type == N_RULE_TYPE.FIBA
            && league.id_competition_top == 0)
            .OrderByDescending(club => club.Rating).ThenBy(club => club.Team.id);
        return level switch
        {
            N_COMPETITION_TYPE.ContinentalPrimary => best.Take(18),
            N_COMPETITION_TYPE.ContinentalSecondary => best.Skip(14).Take(24),
            _ => best.Skip(30).Take(30),
        };
    }
}
