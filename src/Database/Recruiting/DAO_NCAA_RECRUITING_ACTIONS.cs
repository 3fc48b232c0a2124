namespace Benchside.Database;

/// <summary>What each step of college recruiting costs, lasts and brings.</summary>
public static class DAO_NCAA_RECRUITING_ACTIONS
{
    public static DaoList<CNCAA_RECRUITING_ACTIONS> Fill() => DB.NCAA_RECRUITING_ACTIONS.Fill();

    /// <summary>Null for a step that needs no data, such as None.</summary>
    public static CNCAA_RECRUITING_ACTIONS? GetRecruitingActionData(N_NCAA_RECRUITING_ACTIONS action) =>
        Fill().FirstOrDefault(row => row.ncaa_recruiting_actions == action);
}
