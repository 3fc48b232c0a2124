namespace Benchside.Database;

/// <summary>Training camps before the season, each hosted by a club.</summary>
public static class DAO_STAGE
{
    public static CSTAGE? GetSTAGE(long id_stage) => DB.STAGE.GetId(id_stage);

    public static DaoList<CSTAGE> Fill() => DB.STAGE.Fill();

    /// <summary>The country's camps, without one that the user's club hosts itself.</summary>
    public static List<CSTAGE> GetStagesFromCountry(long id_Country) => throw new NotImplementedException();

    /// <param name="duration">Days.</param>
    public static int GetStagePrice(CSTAGE stage, short duration) => throw new NotImplementedException();

    /// <summary>What the players gain in form and trust, from 1 to 20.</summary>
    public static int GetStageBonus(CSTAGE stage, short duration) => throw new NotImplementedException();

    /// <summary>The camp that the user booked last; null before the first.</summary>
    public static CSTAGE? GetCurrentActiveStage() => throw new NotImplementedException();

    public static bool IsStageDate(DateTime date, CSTAGE? currentActiveStage) => throw new NotImplementedException();

    public static bool IsStageTeam(long id_team) => DB.STAGE.WithId_team(id_team).Count > 0;
}
