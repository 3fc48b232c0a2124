namespace Benchside.Content;

/// <summary>
/// The catalogue of competitions: leagues first, then what leads out of them. Phases and fixtures come later, when the
/// clubs are known.
/// </summary>
public sealed class MakeCompetitions : IContentStep
{
    public void Run(World world)
    {
        foreach (var line in world.Read("leagues.csv"))
            World.Add(world.Data.COMPETITION, League(world, line));
        foreach (var line in world.Read("cups.csv"))
            World.Add(world.Data.COMPETITION, Cup(world, line));
        foreach (var line in world.Read("continental.csv"))
            World.Add(world.Data.COMPETITION, Named(line, Level(line) switch
            {
                N_COMPETITION_TYPE.None => throw line.Fault("level", "not primary, secondary or third"),
                var type => new CCOMPETITION
                {
                    n_competition_type = (short)type,
                    reputation = line.Short("reputation"),
                    n_continent = (short)line.Name<N_CONTINENT>("continent"),
                    rule_type = N_RULE_TYPE.FIBA,
                    num_extras = Unlimited,
                },
            }));
        foreach (var line in world.Read("events.csv"))
            World.Add(world.Data.COMPETITION, Named(line, new CCOMPETITION
            {
                n_competition_type = (short)line.Name<N_COMPETITION_TYPE>("type"),
                n_rule_type = (short)line.Name<N_RULE_TYPE>("rules"),
                id_country = line.Has("country") ? world.Country(line, "country").id : 0,
                num_extras = Unlimited,
            }));
    }

    /// <summary>As many foreigners as a match squad has players.</summary>
    private const short Unlimited = 12;

    private static CCOMPETITION League(World world, Line line)
    {
        var country = world.Country(line, "country");
        var leagues = world.Read("leagues.csv");
        var above = leagues.FirstOrDefault(other => other["below"] == line["id"]);
        var rules = line["format"] switch { "nba" => N_RULE_TYPE.NBA, "ncaa" => N_RULE_TYPE.NCAA, _ => N_RULE_TYPE.FIBA };
        return Named(line, new CCOMPETITION
        {
            Type = N_COMPETITION_TYPE.League,
            n_rule_type = (short)rules,
            reputation = line.Short("reputation"),
            id_country = country.id,
            n_continent = country.n_continent,
            cup = world.Read("cups.csv").FirstOrDefault(cup => cup["kind"] == "cup" && cup["league"] == line["id"])?.Int("id") ?? 0,
            // Colleges are the division below the professionals, but nobody goes up or down between them.
            id_competition_top = rules == N_RULE_TYPE.NCAA ? leagues.First(other => other["format"] == "nba").Int("id") : above?.Int("id") ?? 0,
            id_competition_lower = line.Int("below"),
            num_ascendants = above?.Short("go_down") ?? 0,
            num_descendants = line.Short("go_down"),
            num_continental_primary = line.Short("primary"),
            num_continental_secondary = line.Short("secondary"),
            num_continental_third = line.Short("third"),
            num_nationals = line.Short("nationals"),
            num_extras = line.Short("foreigners"),
            arena_min_category = line.Short("arena_category"),
            arena_min_capacity = line.Int("seats"),
        });
    }

    /// <summary>A cup takes country, arena rules and quotas from its league; the lower division's clubs know the same quotas or harder ones.</summary>
    private static CCOMPETITION Cup(World world, Line line)
    {
        var league = world.Data.COMPETITION.GetId(line.Int("league")) ?? throw line.Fault("league", "no such league");
        bool super = line["kind"] == "super_cup";
        short entrants = line["entrants"] switch
        {
            "half_season" or "finalists" => 1,
            "last_table" => 2,
            "champions" => 3,
            "two_divisions" => 4,
            _ => throw line.Fault("entrants", "unknown name"),
        };
        return Named(line, new CCOMPETITION
        {
            n_competition_type = (short)(super ? N_COMPETITION_TYPE.SuperCup : N_COMPETITION_TYPE.Cup),
            n_rule_type = league.n_rule_type,
            reputation = line.Short("reputation"),
            id_country = league.id_country,
            n_continent = league.n_continent,
            n_cup_qualifying_type = super ? (short)0 : entrants,
            n_supercup_qualifying_type = super ? entrants : (short)0,
            num_cup_qualified_top = !super && entrants == 4 ? (short)(line.Int("clubs") / 2) : (short)0,
            num_nationals = league.num_nationals,
            num_extras = league.num_extras,
            arena_min_category = league.arena_min_category,
        });
    }

    private static CCOMPETITION Named(Line line, CCOMPETITION competition)
    {
        competition.id = line.Int("id");
        competition.name = line["name"];
        competition.name_short = line["short"];
        competition.logo = World.FileName(line["name"]);
        competition.color = line["colour"];
        return competition;
    }

    private static N_COMPETITION_TYPE Level(Line line) => line["level"] switch
    {
        "primary" => N_COMPETITION_TYPE.ContinentalPrimary,
        "secondary" => N_COMPETITION_TYPE.ContinentalSecondary,
        "third" => N_COMPETITION_TYPE.ContinentalThird,
        _ => N_COMPETITION_TYPE.None,
    };
}
