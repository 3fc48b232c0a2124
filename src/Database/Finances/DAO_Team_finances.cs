namespace Benchside.Database;

/// <summary>
/// The club's money. Whatever names no club is about the user's; salaries are per season. Sums of players' salaries
/// write: a player without a contract gets one.
/// </summary>
public static class DAO_Team_finances
{
    public static DaoList<CTeam_finances> Fill() => DB.Team_finances.Fill();

    /// <param name="id_team">0 for the user's club.</param>
    public static CTeam_finances? GetTeamFinancesFromTeam(long id_team) => throw new NotImplementedException();

    public static long GetMyTeamMoney() => throw new NotImplementedException();

    public static long GetMyTeamBudget() => throw new NotImplementedException();

    /// <summary>What sponsors think of the club, from 0 to 1000.</summary>
    public static int GetSponsorsInterestFromTeam(CTEAM team) => throw new NotImplementedException();

    public static string GetLiteralTeamPerformance(int sponsors_interest) => throw new NotImplementedException();

    /// <param name="percentage">Of the season budget.</param>
    public static long GetMoneyFromPercentage(float percentage) => throw new NotImplementedException();

    /// <summary>In percent of the season budget.</summary>
    public static float GetPercentageFromMoney(float money) => throw new NotImplementedException();

    public static long GetPlayersCurrentSalaries() => throw new NotImplementedException();

    public static long GetEmployeesCurrentSalaries(bool excludeMainCoach) => throw new NotImplementedException();

    /// <summary>Players and staff, without the main coach.</summary>
    public static long GetTotalCurrentSalaries() => GetPlayersCurrentSalaries() + GetEmployeesCurrentSalaries(true);

    /// <summary>What the pay days left in the season will cost.</summary>
    public static long GetRemainingSalaries() => throw new NotImplementedException();

    /// <summary>The best-paid senior player; null when nobody earns anything.</summary>
    public static CBplayer? GetHighestSalary() => throw new NotImplementedException();

    public static long GetTotalBudgetSalaries(CTeam_finances finances) => throw new NotImplementedException();

    /// <summary>What is left of the salary budget.</summary>
    public static long GetBudgetSalaries(CTeam_finances finances) => throw new NotImplementedException();

    public static long GetTotalBudgetTransfers(CTeam_finances finances) => throw new NotImplementedException();

    /// <summary>What is left of the transfer budget.</summary>
    public static long GetBudgetTransfers(CTeam_finances finances) => throw new NotImplementedException();

    /// <param name="money">Its sign doesn't matter.</param>
    public static bool CheckEnoughMoney(long money) => throw new NotImplementedException();

    /// <param name="salary">Negative for what the player's contract says.</param>
    public static long GetBplayerContractBonus_WinLeague(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinCup(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinContinental(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_MVPMonth(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_MVPSeason(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinConference(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_AllStars(CBplayer bplayer, long salary) => throw new NotImplementedException();
}
