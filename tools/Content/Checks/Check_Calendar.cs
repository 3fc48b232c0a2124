/*
 * Looks through the match days of the first season for what the calendar rules forbid. Rounds
 * takes one competition at a time and compares its matches with the season's limits, with the
 * order of the rounds and with the dates stored for phases and competition. Run then looks for
 * clubs that play twice on one day as the data stands. Meetings goes further and compares whole
 * competitions, because other clubs will qualify in later seasons.
 */
namespace Benchside.Content;

/// <summary>
/// The days on which matches are played. They move on by 364 days a year, by 371 every fifth, so they drift up to five
/// days back and three on against the calendar: what is tight in the first season breaks in a later one.
/// </summary>
public sealed class Check_Calendar : IContentCheck
{
    /// <summary>
    /// The round that a competition under NBA rules must have, as half of its season counts as over
    /// there.
    /// </summary>
    private const int HalfSeasonOfProfessionals = 88;

    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        int year = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Year_Initial_Season);
        foreach (var competition in data.COMPETITION.lst)
            foreach (string fault in Rounds(data, competition, year))
                yield return $"{competition.Named()}: {fault}";

        // A club's matches as team a and as team b are joined before grouping, so a clash is found
        // across competitions and whichever side the club is on.
        foreach (var club in data.TEAM.lst)
            foreach (var day in data.Match.WithId_team_a(club.id).Concat(data.Match.WithId_team_b(club.id))
                .GroupBy(match => match.date).Where(day => day.Count() > 1))
                yield return $"match {string.Join(" and ", day.Select(match => match.id))}: {club.Named()} plays {day.Count()} times on {day.Key:d MMM yyyy}";
        foreach (string fault in Meetings(data))
            yield return fault;
    }

    private static IEnumerable<string> Rounds(BasketData data, CCOMPETITION competition, int year)
    {
        var matches = data.Match.WithId_competition(competition.id);
        // A competition without matches has nothing to check, and Min further down would throw on
        // an empty list.
        if (matches.Count == 0)
            yield break;
        // Both ends are allowed days. With the drift of five days back and three on, the season
        // reaches from 1 September to 20 June.
        var (first, last) = (new DateTime(year, 9, 6), new DateTime(year + 1, 6, 17));
        foreach (var match in matches.Where(match => match.date < first || match.date > last))
            yield return $"match {match.id}: {match.date:d MMM yyyy} lies outside {first:d MMM yyyy} to {last:d MMM yyyy}";
        // This and the next check together tie one round to one day within a competition. The
        // phase belongs to the key because two phases can use the same round numbers.
        foreach (var day in matches.GroupBy(match => match.date).Where(day => day.DistinctBy(match => (match.id_phase, match.round)).Count() > 1))
            yield return $"match {day.First().id}: several rounds are played on {day.Key:d MMM yyyy}";
        foreach (var round in matches.GroupBy(match => (match.id_phase, match.round)).Where(round => round.DistinctBy(match => match.date).Count() > 1))
            yield return $"match {round.First().id}: round {round.Key.round} is spread over several days";
        foreach (var phase in matches.GroupBy(match => match.id_phase))
        {
            // The days are listed by round and must already be in ascending order. Rounds 1, 2 and
            // 3 on the 5th, 12th and 9th differ from the sorted 5th, 9th and 12th, so the phase is
            // reported.
            var days = phase.OrderBy(match => match.round).Select(match => match.date);
            if (!days.SequenceEqual(days.Order()))
                yield return $"competition_phase {phase.Key}: its rounds are not played in their order";
            // The stored dates must be exactly the first and last match day; whoever moves one of
            // those matches has to change the phase row too. A phase without a row is passed over.
            if (data.Competition_phase.GetId(phase.Key) is { } row
                && (row.initial_date != phase.Min(match => match.date) || row.end_date != phase.Max(match => match.date)))
                yield return $"competition_phase {phase.Key}: {row.initial_date:d MMM} to {row.end_date:d MMM} are not the days of its first and last match";
        }
        if (data.Competition_data.WithId_competition(competition.id).First is { } start && start.date != matches.Min(match => match.date))
            yield return $"competition_data {start.id}: date is {start.date:d MMM yyyy}, not the first match day";

        // Round 1 is taken from all phases, and its earliest day decides.
        if (competition.Type == N_COMPETITION_TYPE.ContinentalPrimary && matches.Where(match => match.round == 1).Min(match => match.date).Year != year)
            yield return "its first round must be played before the new year";
        // The rest applies to competitions under NBA rules only.
        if (competition.rule_type != N_RULE_TYPE.NBA)
            yield break;
        if (matches.All(match => match.round != HalfSeasonOfProfessionals))
            yield return $"it has no playing day {HalfSeasonOfProfessionals}, at which half of the season is over";
        // Around the new year a leap year puts two days on one.
        foreach (var match in matches.Where(match => match.date >= new DateTime(year, 12, 29) && match.date <= new DateTime(year + 1, 1, 6)))
            yield return $"match {match.id}: nothing may be played on {match.date:d MMM}";
    }

    /// <summary>Whoever qualifies: competitions that can share a club share no day.</summary>
    private static IEnumerable<string> Meetings(BasketData data)
    {
        // Sets of days make the comparison below a plain intersection. A competition without
        // matches has an empty set and clashes with nothing.
        var days = data.COMPETITION.lst.ToDictionary(row => row.id, row => data.Match.WithId_competition(row.id).Select(match => match.date).ToHashSet());
        foreach (var league in data.Leagues())
        {
            var cups = data.COMPETITION.lst.Where(row => row.id_country == league.id_country
                && row.Type is N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup).ToList();
            // The league's continent decides here, its country for the cups above.
            var abroad = data.COMPETITION.lst.Where(row => row.n_continent == league.n_continent && row.IsContinental()).ToList();
            // Paired are the league with each cup and each continental competition, and each cup
            // with each continental one. Two cups, or two continental competitions, are not
            // compared with each other. One shared day is reported for each pair, even if there
            // are more.
            foreach (var (one, other) in cups.Concat(abroad).Select(other => (league, other))
                .Concat(cups.SelectMany(cup => abroad.Select(other => (cup, other)))))
                foreach (var day in days[one.id].Intersect(days[other.id]).Take(1))
                    yield return $"{one.Named()} and {other.Named()} are both played on {day:d MMM yyyy}, and a club can be in both";
        }
    }
}
