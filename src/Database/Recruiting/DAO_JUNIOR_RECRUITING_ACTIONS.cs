namespace Benchside.Database;

/// <summary>What each step of junior recruiting costs, lasts and brings.</summary>
public static class DAO_JUNIOR_RECRUITING_ACTIONS
{
    public static DaoList<CJUNIOR_RECRUITING_ACTIONS> Fill() => DB.JUNIOR_RECRUITING_ACTIONS.Fill();

    /// <summary>Null for a step that needs no data, such as None.</summary>
    public static CJUNIOR_RECRUITING_ACTIONS? GetRecruitingActionData(N_JUNIOR_RECRUIT_ACTIONS action) =>
        Fill().FirstOrDefault(row => row.junior_recruit_actions == action);
}
