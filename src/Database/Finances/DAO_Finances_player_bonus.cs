/*
 * Finds promised bonuses by type, goal or competition. The type filter scans the whole table, and
 * the other two lookups build on it: one picks the first row for the goal, the other first turns
 * the competition's type into a bonus type.
 */
namespace Benchside.Database;

/// <summary>What the user promised his squad for reaching goals.</summary>
public static class DAO_Finances_player_bonus
{
    public static DaoList<CFinances_player_bonus> Fill() => DB.Finances_player_bonus.Fill();

    /// <param name="isActualGoal">False for the goal above the season's own.</param>
    public static CFinances_player_bonus? GetFinancesPlayerBonusFromTypeAndGoal(N_FINANCES_PLAYER_BONUS_TYPE bonus_type, bool isActualGoal) =>
        GetFinancesPlayerBonusFromType(bonus_type).FirstOrDefault(bonus => bonus.is_actual_goal == isActualGoal);

    /// <summary>
    /// The result is a new list, so bonuses can be deleted from the table while a caller goes
    /// through it.
    /// </summary>
    public static List<CFinances_player_bonus> GetFinancesPlayerBonusFromType(N_FINANCES_PLAYER_BONUS_TYPE bonus_type) =>
        [.. Fill().Where(bonus => bonus.finances_player_bonus_type == bonus_type)];

    /// <summary>
    /// An unknown competition gives a null type, which falls to None like any type not listed; the
    /// result is then the rows stored as None, never null.
    /// </summary>
    public static List<CFinances_player_bonus> GetFinancesPlayerBonusFromCompetition(long id_competition) =>
        GetFinancesPlayerBonusFromType(DAO_COMPETITION.GetCompetition(id_competition)?.Type switch
        {
            N_COMPETITION_TYPE.League => N_FINANCES_PLAYER_BONUS_TYPE.League,
            N_COMPETITION_TYPE.Cup => N_FINANCES_PLAYER_BONUS_TYPE.Cup,
            N_COMPETITION_TYPE.ContinentalPrimary => N_FINANCES_PLAYER_BONUS_TYPE.ContinentalPrimary,
            N_COMPETITION_TYPE.ContinentalSecondary => N_FINANCES_PLAYER_BONUS_TYPE.ContinentalSecondary,
            N_COMPETITION_TYPE.ContinentalThird => N_FINANCES_PLAYER_BONUS_TYPE.ContinentalThird,
            _ => N_FINANCES_PLAYER_BONUS_TYPE.None,
        });
}
