/*
 * Checks the numbers that decide where clubs play in the next season. Neighbours compares a league
 * with the division below it, and Places compares its continental and play-off places with its
 * clubs. Field adds up what the leagues of a continent send to one of its competitions, and Cup
 * looks for the league that fills a cup and checks the size. Run calls them and puts the name of
 * the competition before each fault.
 */
namespace Benchside.Content;

/// <summary>Who goes up, who goes down and who goes abroad: each summer every place is filled once.</summary>
public sealed class Check_Divisions : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        // A league whose id_competition_top is 0 is a top division, and a country may have only
        // one.
        foreach (var country in data.Leagues().Where(league => league.id_competition_top == 0)
            .GroupBy(league => league.id_country).Where(group => group.Count() > 1))
            yield return $"{country.Last().Named()}: the country {country.Key} has {country.Count()} top divisions";
        foreach (var league in data.Leagues())
            foreach (string fault in Neighbours(data, league).Concat(Places(data, league)))
                yield return $"{league.Named()}: {fault}";
        foreach (var competition in data.COMPETITION.lst.Where(row => row.IsContinental()))
            foreach (string fault in Field(data, competition))
                yield return $"{competition.Named()}: {fault}";
        foreach (var cup in data.COMPETITION.lst.Where(row => row.Type is N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup))
            foreach (string fault in Cup(data, cup))
                yield return $"{cup.Named()}: {fault}";
        // The holders of the continental trophies take the places of these leagues' semi-finalists.
        foreach (var (id, places) in ((long, int)[])[(2, 4), (8, 3)])
            if (data.COMPETITION.GetId(id) is { } league && league.num_continental_primary != places)
                yield return $"{league.Named()}: num_continental_primary is {league.num_continental_primary}, it must be {places}";
    }

    /// <summary>
    /// Looks only downwards: each pair of divisions is checked once, from the upper one.
    /// </summary>
    private static IEnumerable<string> Neighbours(BasketData data, CCOMPETITION league)
    {
        if (league.id_competition_lower == 0)
        {
            if (league.num_descendants != 0)
                yield return $"num_descendants is {league.num_descendants}, but there is no division below";
            yield break;
        }
        if (data.COMPETITION.GetId(league.id_competition_lower) is not { } lower)
            yield break;
        // The link must be the same from both sides, as either league can be the starting point.
        if (lower.id_competition_top != league.id)
            yield return $"id_competition_lower is {lower.id}, but that league's id_competition_top is {lower.id_competition_top}";
        if (lower.id < league.id)
            yield return $"the division below has the smaller id {lower.id}: the wrong clubs would go up";
        // As many clubs must come up as go down, or the divisions would grow and shrink from year
        // to year. An equal 3 and 3 is refused as well.
        if (league.num_descendants != lower.num_ascendants || league.num_descendants is not (1 or 2))
            yield return $"num_descendants is {league.num_descendants} and num_ascendants below {lower.num_ascendants}: both must be 1 or both 2";
        if (data.Clubs(league.id).Count < 9)
            yield return "a league from which clubs go down needs 9 clubs or more";
        if (lower.cup != 0)
            yield return $"{lower.Named()} has a cup of its own, which would be drawn twice";
    }

    private static IEnumerable<string> Places(BasketData data, CCOMPETITION league)
    {
        int primary = league.num_continental_primary, secondary = league.num_continental_secondary, third = league.num_continental_third;
        // The second phase of a league is its play-off. A league with a single phase gets 0 here
        // and can send no club to the primary competition.
        int playOff = data.Phases(league.id).Skip(1).FirstOrDefault()?.num_teams ?? 0, clubs = data.Clubs(league.id).Count;
        if (league.n_continent != data.COUNTRY.GetId(league.id_country)?.n_continent)
            yield return $"n_continent is {league.n_continent}, not that of its country: nobody would qualify for Europe";
        // With 4 primary and 2 secondary places the play-off needs 8 teams, and with 3 third
        // places on top the league needs 4 + 2 + 3 + 2 = 11 clubs. A league without primary places
        // is not held to these two limits.
        if (primary > 4 || (primary > 0 && primary + secondary > playOff - 2) || (primary > 0 && primary + secondary + third + 2 > clubs))
            yield return $"{primary}, {secondary} and {third} continental places are too many for {clubs} clubs and a play-off of {playOff}";
        if (league.n_cup_qualifying_type != 0)
            yield return $"n_cup_qualifying_type is {league.n_cup_qualifying_type}, which is for cups";
        // Below the top division one club more is needed than the play-off takes: for 8 teams a
        // top division needs 8 clubs, a lower one 9.
        int above = league.id_competition_top == 0 ? 0 : 1;
        if (playOff + above > clubs)
            yield return $"{clubs} clubs cannot fill a play-off of {playOff}";
    }

    private static IEnumerable<string> Field(BasketData data, CCOMPETITION competition)
    {
        var leagues = data.Leagues().Where(league => league.n_continent == competition.n_continent);
        // Each league has one column for each of the three levels; any type that is neither
        // primary nor secondary counts as the third. The sum must match the clubs entered exactly,
        // as too few leave places open.
        int places = leagues.Sum(league => competition.Type switch
        {
            N_COMPETITION_TYPE.ContinentalPrimary => league.num_continental_primary,
            N_COMPETITION_TYPE.ContinentalSecondary => league.num_continental_secondary,
            _ => league.num_continental_third,
        });
        var clubs = data.Clubs(competition.id);
        if (places != clubs.Count)
            yield return $"the leagues send {places} clubs for {clubs.Count} places";
        // Rows of junior teams are left out, so a club may have its juniors in one competition and
        // its first team in another.
        foreach (var club in clubs)
            if (data.Competition_phase_team.WithId_team(club.id).Where(row => !row.junior)
                .Count(row => data.COMPETITION.GetId(row.id_competition)?.IsContinental() == true) > 1)
                yield return $"{club.Named()} plays in two continental competitions";
    }

    private static IEnumerable<string> Cup(BasketData data, CCOMPETITION cup)
    {
        bool super = cup.Type == N_COMPETITION_TYPE.SuperCup;
        // A super cup belongs to the top division of its country. Any other cup belongs to the
        // league that names it in its cup column, so a cup that no league names is reported as
        // unfilled.
        var league = super
            ? data.Leagues().FirstOrDefault(row => row.id_country == cup.id_country && row.id_competition_top == 0)
            : data.Leagues().FirstOrDefault(row => row.cup == cup.id);
        int clubs = data.Phases(cup.id).FirstOrDefault()?.num_teams ?? 0;
        // The remaining checks compare the cup with its league, so they end here without one.
        if (league is null)
        {
            yield return "no league fills it";
            yield break;
        }
        // A country may have one cup and one super cup, but not two of the same type.
        if (data.COMPETITION.lst.Count(row => row.Type == cup.Type && row.id_country == cup.id_country) > 1)
            yield return "the country has another one of its kind";
        if (super)
        {
            // Each way of qualifying fills a fixed number of places: type 1 four, type 2 two or
            // four, type 3 two. An unknown type has no valid size and is reported whatever the
            // number.
            int[] sizes = cup.n_supercup_qualifying_type switch { 1 => [4], 2 => [2, 4], 3 => [2], _ => [] };
            if (!sizes.Contains(clubs))
                yield return $"n_supercup_qualifying_type {cup.n_supercup_qualifying_type} does not fill {clubs} places";
            // Types 1 and 3 also ask for a cup in the same league; type 2 does without.
            if (cup.n_supercup_qualifying_type is 1 or 3 && league.cup == 0)
                yield return $"n_supercup_qualifying_type {cup.n_supercup_qualifying_type} needs a cup in {league.Named()}";
            yield break;
        }
        if (cup.n_cup_qualifying_type is not (1 or 2 or 4))
            yield return $"n_cup_qualifying_type {cup.n_cup_qualifying_type} brings no new clubs";
        if (clubs > data.Clubs(league.id).Count)
            yield return $"{clubs} places are more than the clubs of {league.Named()}";
        // Type 4 draws half of the field from each of two divisions. For 16 places
        // num_cup_qualified_top must be 8, and the division below needs at least 8 clubs. An odd
        // number of places fails too, since twice a whole number is even.
        if (cup.n_cup_qualifying_type == 4 && (cup.num_cup_qualified_top * 2 != clubs || data.Clubs(league.id_competition_lower).Count < clubs / 2))
            yield return $"num_cup_qualified_top is {cup.num_cup_qualified_top}, but each division must send half of {clubs} clubs";
    }
}
