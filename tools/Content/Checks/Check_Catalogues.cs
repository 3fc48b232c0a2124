/*
 * Checks that the small tables have enough rows, and rows with values the game can use. Run deals
 * with sponsors, television, injuries and arenas itself, then passes on the faults of Recruiting,
 * MatchRules and Camps. The parts don't depend on each other and only read the data, so their
 * order merely decides the order of the messages.
 */
namespace Benchside.Content;

/// <summary>The small tables hold enough to draw from, in the steps that the rules know.</summary>
public sealed class Check_Catalogues : IContentCheck
{
    /// <summary>
    /// The list is used in both directions: a sponsor must have one of these reputations, and each
    /// of them needs 6 sponsors, which makes 36 rows at least.
    /// </summary>
    private static readonly int[] SponsorSteps = [0, 200, 400, 600, 800, 1000];

    /// <summary>What a match asks of its rules. A key that is missing or misspelt would leave it with a number of its own.</summary>
    private static readonly string[] MatchKeys =
    [
        "quarter_minutes", "extra_time_minutes", "quarter_rest_minutes", "half_time_rest_minutes", "possession_seconds", "possession_seconds_keep_possession",
        "time_out_minutes", "timeouts_beginning_first_quarter", "timeouts_beginning_second_half", "timeouts_beginning_extra_time",
        "fouls_number_send_off", "number_of_faults_for_bonus", "distance_basket_to_line", "court_width", "court_length",
    ];

    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        foreach (var row in data.SPONSOR.lst.Where(row => !SponsorSteps.Contains(row.reputation)))
            yield return $"SPONSOR {row.id}: reputation {row.reputation} is none of {string.Join(", ", SponsorSteps)}, nobody could sign it";
        foreach (int step in SponsorSteps.Where(step => data.SPONSOR.lst.Count(row => row.reputation == step) < 6))
            yield return $"SPONSOR: fewer than 6 rows have reputation {step}";
        if (data.TELEVISION.Count < 6)
            yield return $"TELEVISION: {data.TELEVISION.Count} channels, 6 are needed for the offers of a season";
        // Groups 1 to 5 must each offer three injuries; a group without rows is reported as well.
        for (short group = 1; group <= 5; group++)
            if (data.INJURY.lst.Count(row => row.group == group) < 3)
                yield return $"INJURY: fewer than 3 rows are in group {group}";
        // Neighbouring groups may overlap, but from two groups up an injury must last longer.
        // Beside one of 4 weeks in group 1, one of 3 weeks in group 2 passes, while one of 4 weeks
        // in group 3 is reported.
        foreach (var (milder, worse) in data.INJURY.lst.SelectMany(milder =>
            data.INJURY.lst.Where(worse => worse.group > milder.group + 1 && worse.weeks <= milder.weeks).Select(worse => (milder, worse))))
            yield return $"INJURY {worse.id}: {worse.weeks} weeks in group {worse.group}, but {milder.weeks} in group {milder.group}";
        // 1000 and 25000 themselves are allowed; 1500 fails for its remainder, 26000 for its size.
        foreach (var row in data.Arena_data.lst.Where(row => row.stands_capacity % 1000 != 0 || row.stands_capacity is < 1000 or > 25000))
            yield return $"arena_data {row.id}: stands_capacity {row.stands_capacity} is not 1 to 25 blocks of 1000 seats";
        foreach (var row in data.ARENA.lst.Where(row => data.Arena_data.WithId_arena(row.id).Count != 1))
            yield return $"ARENA {row.id} ({row.name}) needs exactly one row in arena_data";
        foreach (string fault in Recruiting(data).Concat(MatchRules(data)).Concat(Camps(data)))
            yield return fault;
    }

    /// <summary>
    /// Both tables need exactly one row for each value of their enum and none for None, so a new
    /// action in the code asks for a new row here.
    /// </summary>
    private static IEnumerable<string> Recruiting(BasketData data)
    {
        // A row for None would end the day's reports at the first fresh negotiation.
        foreach (var action in Enum.GetValues<N_JUNIOR_RECRUIT_ACTIONS>())
            if (data.JUNIOR_RECRUITING_ACTIONS.lst.Count(row => row.n_junior_recruit_actions == (short)action)
                != (action == N_JUNIOR_RECRUIT_ACTIONS.None ? 0 : 1))
                yield return $"JUNIOR_RECRUITING_ACTIONS: wrong number of rows with n_junior_recruit_actions {action}";
        foreach (var action in Enum.GetValues<N_NCAA_RECRUITING_ACTIONS>())
            if (data.NCAA_RECRUITING_ACTIONS.lst.Count(row => row.n_ncaa_recruiting_actions == (short)action)
                != (action == N_NCAA_RECRUITING_ACTIONS.None ? 0 : 1))
                yield return $"NCAA_RECRUITING_ACTIONS: wrong number of rows with n_ncaa_recruiting_actions {action}";
        // The pattern names the sum and tests it in one go. Whoever changes the points of one
        // action must balance them in another, so that the sum stays 60.
        if (data.JUNIOR_RECRUITING_ACTIONS.lst.Sum(row => row.recruiting_points) is var points and not 60)
            yield return $"JUNIOR_RECRUITING_ACTIONS: recruiting_points make {points}, one free place is worth 60";
        // Costs may stay equal from one step to the next, but they may not fall.
        foreach (var row in data.JUNIOR_RECRUITING_ACTIONS.lst.Where(row => row.cost_1 > row.cost_2 || row.cost_2 > row.cost_3))
            yield return $"JUNIOR_RECRUITING_ACTIONS {row.id}: the near costs more than the far";
        foreach (var row in data.NCAA_RECRUITING_ACTIONS.lst.Where(row => row.cost_1 > row.cost_2 || row.cost_2 > row.cost_3))
            yield return $"NCAA_RECRUITING_ACTIONS {row.id}: the near costs more than the far";
    }

    private static IEnumerable<string> MatchRules(BasketData data)
    {
        // The minutes are text because the table holds its values as text: "10.0" would be
        // reported although the number is the same.
        foreach (var (rules, minutes) in ((N_RULE_TYPE, string)[])[(N_RULE_TYPE.FIBA, "10"), (N_RULE_TYPE.NBA, "12"), (N_RULE_TYPE.NCAA, "20")])
        {
            var rows = data.SIMULATOR_CONFIG.lst.Where(row => row.n_rule_type == (short)rules).ToList();
            // Missing keys and repeated ones are both caught here. The check after it goes the
            // other way and finds rows whose key isn't in MatchKeys, such as a misspelt one, which
            // is thus reported twice: as missing and as unknown.
            foreach (string key in MatchKeys.Where(key => rows.Count(row => row.key == key) != 1))
                yield return $"SIMULATOR_CONFIG: {rules} needs exactly one row with key {key}";
            foreach (var row in rows.Where(row => !MatchKeys.Contains(row.key)))
                yield return $"SIMULATOR_CONFIG {row.id}: no match asks for {row.key}";
            // A missing quarter_minutes is passed over, as it has been reported above.
            if (rows.FirstOrDefault(row => row.key == "quarter_minutes") is { } quarter && quarter.value != minutes)
                yield return $"SIMULATOR_CONFIG {quarter.id}: quarter_minutes is {quarter.value} for {rules}, the line-ups reckon with {minutes}";
        }
    }

    private static IEnumerable<string> Camps(BasketData data)
    {
        // Countries are counted, not camps: two camps in different cities of one country give no
        // choice.
        var countries = data.STAGE.lst.Select(stage => data.CITY.GetId(stage.id_city)?.id_country).Distinct().Count();
        if (countries < 2)
            yield return $"STAGE: camps in {countries} countries, the user needs a choice";
        foreach (var stage in data.STAGE.lst.Where(stage => data.Squad(stage.id_team).Count < 8))
            yield return $"STAGE {stage.id}: its host {stage.id_team} has no squad to play against";
        // The smaller id comes first in the key, so the rows 3 against 5 and 5 against 3 fall into
        // one group and are found as a repeat. The second condition finds a club set against
        // itself. The message names the last row of the group.
        foreach (var pair in data.RIVALRY.lst.GroupBy(row => (Math.Min(row.id_team_a, row.id_team_b), Math.Max(row.id_team_a, row.id_team_b)))
            .Where(pair => pair.Count() > 1 || pair.Key.Item1 == pair.Key.Item2))
            yield return $"RIVALRY {pair.Last().id}: the clubs {pair.Key.Item1} and {pair.Key.Item2} must stand here once, as two clubs";
    }
}
