namespace Benchside.Database;

/// <summary>What the user promised his squad for reaching goals.</summary>
public static class DAO_Finances_player_bonus
{
    public static DaoList<CFinances_player_bonus> Fill() => DB.Finances_player_bonus.Fill();

    /// <param name="isActualGoal">False for the goal above the season's own.</param>
    public static CFinances_player_bonus? GetFinancesPlayerBonusFromTypeAndGoal(N_FINANCES_PLAYER_BONUS_TYPE bonus_type, bool isActualGoal) => throw new NotImplementedException();

    public static List<CFinances_player_bonus> GetFinancesPlayerBonusFromType(N_FINANCES_PLAYER_BONUS_TYPE bonus_type) => throw new NotImplementedException();

    public static List<CFinances_player_bonus> GetFinancesPlayerBonusFromCompetition(long id_competition) => throw new NotImplementedException();
}
