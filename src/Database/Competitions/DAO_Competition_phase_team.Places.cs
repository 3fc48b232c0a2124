namespace Benchside.Database;

/// <summary>What a place in a table leads to.</summary>
public enum TableOutcome
{
    None,
    /// <summary>The leader of a lower division goes up at once.</summary>
    Promotion,
    PlayOff,
    Relegation,
}

/// <summary>What the places of a table lead to.</summary>
public static partial class DAO_Competition_phase_team
{
    /// <summary>How many clubs of all groups go on from a table; always an even number.</summary>
    /// <param name="shown">The phase that is looked at; the table may be the one before it.</param>
    public static int GetPlayOffPlaces(CCompetition_phase table, CCompetition_phase shown)
    {
        if (table.Global != N_COMPETITION_PHASE_GLOBAL.RegularSeason && shown.Global == N_COMPETITION_PHASE_GLOBAL.Top16)
            return 0;
        int places = DAO_Competition_phase.GetCompetition_phase(table.id_phase_next)?.num_teams ?? 0;
        return places + places % 2;
    }

    /// <param name="place">In its group, from 0.</param>
    /// <param name="count">Clubs in the group.</param>
    /// <param name="playOff">As <see cref="GetPlayOffPlaces"/> says.</param>
    public static TableOutcome GetPlaceOutcome(CCOMPETITION competition, CCompetition_phase table, int place, int count, int playOff, int group)
    {
        var other = place >= count - competition.num_descendants ? TableOutcome.Relegation : TableOutcome.None;
        if (table.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason2 && DAO_COMPETITION.IsBnxtLeague(table.id_competition))
            return place < (group == 1 ? 5 : 1) ? TableOutcome.PlayOff : other;
        // The regions invite whom they want: no place of a conference but the first is safe.
        if (DAO_COMPETITION.IsNCAA(competition.id))
            return place == 0 ? TableOutcome.PlayOff : TableOutcome.None;
        if (competition.id_competition_top > 0)
        {
            // With a single group the next clubs play for the other place.
            if (place == 0)
                return TableOutcome.Promotion;
            return place < playOff + (table.num_groups == 1 ? 1 : 0) ? TableOutcome.PlayOff : other;
        }
        return table.num_groups > 0 && place < playOff / table.num_groups ? TableOutcome.PlayOff : other;
    }
}
