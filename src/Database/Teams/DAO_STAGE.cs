namespace Benchside.Database;

/// <summary>Training camps before the season, each hosted by a club.</summary>
public static class DAO_STAGE
{
    public static CSTAGE? GetSTAGE(long id_stage) => DB.STAGE.GetId(id_stage);

    public static DaoList<CSTAGE> Fill() => DB.STAGE.Fill();

    /// <summary>The country's camps, without one that the user's club hosts itself.</summary>
    public static List<CSTAGE> GetStagesFromCountry(long id_Country) =>
        [.. Fill().Where(stage => !DAO_TEAM.IsMyTeam(stage.id_team) && DAO_CITY.GetCITY(stage.id_city)?.id_country == id_Country)];

    /// <param name="duration">Days.</param>
    public static int GetStagePrice(CSTAGE stage, int duration) =>
        DAO_TEAM.GetTeam(stage.id_team) is { } host ? DAO_TEAM.GetTeamReputation(host) * duration * (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Stage_daily_price)
            : 0;

    /// <summary>What the players gain in form and trust, from 1 to 20.</summary>
    public static int GetStageBonus(CSTAGE stage, int duration)
    {
        int divisor = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Stage_daily_bonus_div);
        return Math.Clamp(divisor == 0 ? 0 : GetStagePrice(stage, duration) / divisor / 2, 1, 20);
    }

    /// <summary>The camp that the user booked last; null before the first.</summary>
    public static CSTAGE? GetCurrentActiveStage() => DAO_Stage_data.GetCurrentActiveStageData() is { } stay ? GetSTAGE(stay.id_stage) : null;

    public static bool IsStageDate(DateTime date, CSTAGE? currentActiveStage) =>
        currentActiveStage?.Data is { } stay && stay.end_date.AddDays(-stay.duration) < date && date <= stay.end_date;

    public static bool IsStageTeam(long id_team) => DB.STAGE.WithId_team(id_team).Count > 0;
}
