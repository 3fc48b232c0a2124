namespace Benchside.Database;

/// <summary>The trips of the user's scouts, those that are over included.</summary>
public static class DAO_Scouting_target
{
    public static DaoList<CScouting_target> Fill() => DB.Scouting_target.Fill();

    public static CScouting_target? GetScouting_target(long id_scouting_target) => DB.Scouting_target.GetId(id_scouting_target);

    /// <summary>The first running trip, or null.</summary>
    public static CScouting_target? GetActiveScoutingTarget() => Fill().FirstOrDefault(trip => trip.active);

    public static List<CScouting_target> GetAllActiveScoutingTarget() => [.. Fill().Where(trip => trip.active)];

    /// <summary>Null when the scout is at home.</summary>
    public static CScouting_target? GetActiveScoutingTargetByEmployee(long id_employee) =>
        DB.Scouting_target.WithId_employee(id_employee).FirstOrDefault(trip => trip.active);

    /// <summary>The price of a trip.</summary>
    public static long GetScoutingTargetCost(CCOUNTRY country, int weeks_duration) =>
        (long)weeks_duration * country.prestige * country.prestige * country.population_ratio;

    /// <summary>What the trips that began this season have cost.</summary>
    public static long GetCostOfSeason()
    {
        var start = DAO_Save_game.GetInitialSeasonDate();
        return Fill().Where(trip => trip.end_date.AddDays(-7 * trip.duration_weeks) >= start).Sum(trip => trip.money_cost);
    }

    /// <summary>How many prospects a trip finds; may be 0.</summary>
    public static int GetScoutingTargetNumBplayers(CCOUNTRY country, int weeks_duration) =>
        (int)MathF.Floor(country.population_ratio / 5f * weeks_duration);
}
