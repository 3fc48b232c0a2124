namespace Benchside.Database;

/// <summary>The club's money. Whatever names no club is about the user's; salaries are per season.</summary>
public static class DAO_Team_finances
{
    public static DaoList<CTeam_finances> Fill() => DB.Team_finances.Fill();

    /// <summary>Whether the user has budgets to keep to, in place of sponsors, tickets and loans. Pages ask it before there is a game, too.</summary>
    public static bool IsSimple => DB.CurrentDB is not null && DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Finances_Level_1);

    /// <param name="id_team">0 for the user's club.</param>
    public static CTeam_finances? GetTeamFinancesFromTeam(long id_team) =>
        DB.Team_finances.WithId_team(id_team != 0 ? id_team : DAO_TEAM.GetMyTeam()?.id ?? 0).First;

    public static long GetMyTeamMoney() => Mine.currency;

    public static long GetMyTeamBudget() => Mine.budget;

    /// <summary>What sponsors think of the club, from 0 to 1000.</summary>
    public static int GetSponsorsInterestFromTeam(CTEAM team) =>
        Math.Min(1000, ((GetTeamFinancesFromTeam(team.id)?.sponsors_interest ?? 0) + 10 * DAO_TEAM.GetTeamReputation(team)) / 2);

    public static string GetLiteralTeamPerformance(int sponsors_interest) =>
        LocaleManager.getLiteral("_ui_finances_secondary_sponsors_interest_" + sponsors_interest switch
        {
            < 200 => "very_low",
            < 400 => "low",
            < 600 => "medium",
            < 800 => "high",
            < 1000 => "very_high",
            _ => "maximum",
        });

    /// <param name="percentage">Of the season budget.</param>
    public static long GetMoneyFromPercentage(float percentage) => Whole(Mine.budget * percentage) / 100;

    /// <summary>In percent of the season budget.</summary>
    public static float GetPercentageFromMoney(float money) => money / Mine.budget * 100;

    /// <summary>With the user's part of the pay of those whom he has borrowed or lent.</summary>
    public static long GetPlayersCurrentSalaries() =>
        DAO_TEAM.GetTeamTotalSalaries(MyId, false)
        - DAO_Bplayer_loan.GetAllActiveLoans_TeamIn(MyId).Sum(loan => PayOf(loan) - BorrowersPart(loan))
        + DAO_Bplayer_loan.GetAllActiveLoans_TeamOut(MyId).Sum(loan => PayOf(loan) - BorrowersPart(loan));

    private static long PayOf(CBplayer_loan loan) =>
        DAO_Bplayer.GetBplayer(loan.id_bplayer) is { Data.junior: false } player ? player.Contract?.salary ?? 0 : 0;

    private static long BorrowersPart(CBplayer_loan loan) => PayOf(loan) * Math.Clamp((int)loan.salary_percentage, 0, 100) / 100;

    public static long GetEmployeesCurrentSalaries(bool excludeMainCoach) =>
        DAO_Employee.GetEmployeesFromTeam(MyId, excludeMainCoach).Sum(employee => (long)employee.salary);

    /// <summary>Players and staff, without the main coach.</summary>
    public static long GetTotalCurrentSalaries() => GetPlayersCurrentSalaries() + GetEmployeesCurrentSalaries(true);

    /// <summary>What the pay days left in the season will cost.</summary>
    public static long GetRemainingSalaries() =>
        Whole((float)GetTotalCurrentSalaries() / 52 * CountMondays(DAO_Save_game.GetCurrentDate().AddDays(1), DAO_Save_game.GetLastSeasonDate()));

    /// <summary>The best-paid senior player; null when nobody earns anything.</summary>
    public static CBplayer? GetHighestSalary() =>
        DAO_Bplayer.GetPlayersFromTeam(MyId, false).Where(player => player.Contract?.salary > 0).MaxBy(player => player.Contract!.salary);

    public static long GetTotalBudgetSalaries(CTeam_finances finances) =>
        Whole(SalaryShare * finances.budget) + Moved(finances) + finances.extra_budget_salaries;

    /// <summary>What is left of the salary budget.</summary>
    public static long GetBudgetSalaries(CTeam_finances finances) => GetTotalBudgetSalaries(finances) - GetTotalCurrentSalaries();

    public static long GetTotalBudgetTransfers(CTeam_finances finances) =>
        Whole((1 - SalaryShare) * finances.budget + finances.extra_budget_transfers - finances.percentage_salaries * finances.adjustable_budget);

    /// <summary>What is left of the transfer budget.</summary>
    public static long GetBudgetTransfers(CTeam_finances finances) => finances.budget_transfers - Moved(finances);

    /// <summary>All that there was for transfers this season, with what was left from the last one and what players were sold for.</summary>
    public static long GetSpendableTransfers(CTeam_finances finances) =>
        GetBudgetTransfers(finances) + DAO_Scouting_target.GetCostOfSeason()
            - DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamAndType(N_FINANCES_TRANSACTION_TYPE.SignPlayer).Sum(row => row.money);

    /// <summary>What the user's club can spend on players today.</summary>
    public static long GetMoneyForTransfers() => IsSimple ? GetBudgetTransfers(Mine) : Mine.currency;

    /// <param name="money">Its sign doesn't matter.</param>
    public static bool CheckEnoughMoney(long money) => Math.Abs(money) <= GetMoneyForTransfers();

    /// <param name="salary">Negative for what the player's contract says.</param>
    public static long GetBplayerContractBonus_WinLeague(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_League);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinCup(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_Cup);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinContinental(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_Continental);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_MVPMonth(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_MVP_Month);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_MVPSeason(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_MVP_Season);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_WinConference(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_Conference);

    /// <inheritdoc cref="GetBplayerContractBonus_WinLeague"/>
    public static long GetBplayerContractBonus_AllStars(CBplayer bplayer, long salary) =>
        Bonus(bplayer, salary, N_BALANCE_KEY.BplayerContract_Bonus_Percentage_AllStars);

    /// <summary>Every game has it from its start.</summary>
    private static CTeam_finances Mine => GetTeamFinancesFromTeam(0)!;

    private static long MyId => DAO_TEAM.GetMyTeam()!.id;

    /// <summary>The fraction of a season budget that is meant for salaries.</summary>
    private static float SalaryShare => DAO_BALANCE.GetValue(N_BALANCE_KEY.Finances_Budget_Salaries);

    /// <summary>What the user has moved from the transfer budget to the salary budget.</summary>
    private static long Moved(CTeam_finances finances) => Whole(finances.percentage_salaries * finances.adjustable_budget);

    private static long Bonus(CBplayer bplayer, long salary, N_BALANCE_KEY percentage) =>
        Whole(DAO_BALANCE.GetValue(percentage) * (salary < 0 ? bplayer.Contract?.salary ?? 0 : salary) / 100);

    /// <summary>The pay days from one date to another, both included.</summary>
    private static int CountMondays(DateTime first, DateTime last)
    {
        int afterMonday = ((int)last.DayOfWeek + 6) % 7;
        int days = (last.Date - first.Date).Days - afterMonday;
        return days < 0 ? 0 : days / 7 + 1;
    }

    /// <summary>A calculated amount as money: the nearest whole number, the even one of two.</summary>
    internal static long Whole(float amount) => (long)MathF.Round(amount);
}
