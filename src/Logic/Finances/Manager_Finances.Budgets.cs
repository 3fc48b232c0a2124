using System.Collections;
using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

/// <content>What the board gives for a season.</content>
public sealed partial class Manager_Finances
{
    /// <summary>What a squad costs is multiplied by this to find the budget that it needs.</summary>
    private const double SalaryMargin = 1.55;

    /// <summary>With easy finances a budget is larger by this.</summary>
    private const double BudgetBonus = 1.2;

    /// <summary>The row of the player's club, made where it has none. Its budget comes with the next season.</summary>
    public CTeam_finances? GenerateTeamFinances()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return null;
        if (DAO_Team_finances.GetTeamFinancesFromTeam(team.id) is { } known)
            return known;
        var finances = new CTeam_finances { id_team = team.id, sponsors_interest = DAO_TEAM.GetTeamReputation(team) * 10 / 2 };
        DAO_Insert.Team_finances(finances);
        return finances;
    }

    /// <summary>The budget of the new season moves towards the ideal, by a fifth of it at most.</summary>
    public CTeam_finances? RenewTeamFinances()
    {
        var finances = Mine;
        long budget = NextBudget(GetWithoutBonus(finances), GetMyTeamIdealBudget());
        finances.UpdateDecremental_safe_budget(Whole(0.95 * finances.decremental_safe_budget));
        finances.UpdateBudget(budget);
        if (DAO_Team_finances.IsSimple)
            DivideBudget(finances);
        finances.UpdateAchieved_sponsor_bonus(false);
        DAO_Delete.Finances_player_bonus_ALL_DATA();
        return finances;
    }

    /// <param name="budget">0 for a new club, which gets the ideal at once.</param>
    public static long NextBudget(long budget, long ideal)
    {
        long step = Whole(0.2 * ideal);
        return budget == 0 ? ideal : budget < ideal ? Math.Min(budget + step, ideal) : Math.Max(budget - step, ideal);
    }

    private static bool HasBudgetBonus(CTeam_finances finances) => DAO_Team_finances.IsSimple && !DAO_TEAM.IsNBATeam(finances.id_team);

    /// <summary>The bonus is no part of what the board compares, or it would grow on itself from season to season.</summary>
    private static long GetWithoutBonus(CTeam_finances finances) => HasBudgetBonus(finances) ? Whole(finances.budget / BudgetBonus) : finances.budget;

    /// <summary>Splits the budget between transfers and salaries, and moves to the salaries what the squad costs more than that.</summary>
    private void DivideBudget(CTeam_finances finances)
    {
        if (HasBudgetBonus(finances))
            finances.UpdateBudget(Whole(BudgetBonus * finances.budget));
        long forSalaries = DAO_Team_finances.GetBudgetSalaries(finances);
        finances.UpdateBudget_transfers(finances.budget_transfers + DAO_Team_finances.GetTotalBudgetTransfers(finances));
        finances.UpdateCurrency(DAO_Team_finances.GetTotalCurrentSalaries());
        long adjustable = Whole(DAO_BALANCE.GetValue(Finances_Budget_Adjustable) * (double)(forSalaries + finances.budget_transfers));
        if (forSalaries < 0)
            adjustable = Math.Max(adjustable, -forSalaries);
        finances.UpdateAdjustable_budget(adjustable);
        if (forSalaries < 100)
            finances.UpdatePercentage_salaries(adjustable == 0 ? 0 : (float)(-forSalaries / (double)adjustable));
    }

    /// <summary>What both budgets have left is for transfers in the next season.</summary>
    public IEnumerator ReadjustBudgetsBeforeEndSeason()
    {
        var finances = Mine;
        long left = DAO_Team_finances.GetBudgetSalaries(finances) + DAO_Team_finances.GetBudgetTransfers(finances);
        finances.UpdateExtra_budget_salaries(0);
        finances.UpdateExtra_budget_transfers(0);
        finances.UpdatePercentage_salaries(0);
        finances.UpdateBudget_transfers(left);
        yield break;
    }

    /// <summary>A harder game has poorer boards. In tenths of what the club should spend.</summary>
    private static int BoardTenths => DAO_Save_game.GetGameDifficulty() switch
    {
        N_GAME_DIFFICULTY.MEDIUM => 10,
        N_GAME_DIFFICULTY.HARD => 8,
        _ => 12,
    };

    /// <summary>What the board gives this season, before it was made larger or smaller: only that compares with an ideal.</summary>
    private static long GetIdealBehind(CTeam_finances finances) => GetWithoutBonus(finances) * 10 / BoardTenths;

    public long GetMyTeamIdealBudget() => GetTeamIdealBudget(DAO_TEAM.GetMyTeam()!, false) * BoardTenths / 10;

    /// <summary>What the player would have for his first season with that club, as the new game is set up now.</summary>
    public long GetFirstBudget(CTEAM team)
    {
        // A college pays its staff only, who come with the game.
        long budget = (DAO_TEAM.IsNCAATeam(team.id) ? IdealBudget(team) : GetTeamIdealBudget(team, true)) * BoardTenths / 10;
        return DAO_Team_finances.IsSimple && !DAO_TEAM.IsNBATeam(team.id) ? Whole(BudgetBonus * budget) : budget;
    }

    /// <summary>What a club of that name should spend in a season.</summary>
    /// <param name="readOnly">Otherwise the club's row remembers what the answer rests on.</param>
    public long GetTeamIdealBudget(CTEAM team, bool readOnly)
    {
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(team.id);
        if (DAO_TEAM.IsNBATeam(team.id))
            return GetIdealBudgetNBA(finances);

        long ideal = IdealBudget(team);
        long safe = Whole((1 + (double)DAO_BALANCE.GetValue(Finances_Percentage_Budget_Margin)) * Whole(SalaryMargin * GetSalaryNeed(team)));
        if (finances is null or { budget: 0 })
        {
            if (ideal >= safe)
                return ideal;
            if (!readOnly)
                RememberSafeBudget(finances, ideal, safe);
            return safe;
        }
        if (finances.last_ideal_budget == 0)
            return ideal;
        if (ideal >= safe || ideal >= finances.decremental_safe_budget)
        {
            if (!readOnly)
                RememberSafeBudget(finances, 0, 0);
            return ideal;
        }
        long grown = ideal + GetIdealBehind(finances) - finances.last_ideal_budget;
        if (!readOnly)
            finances.UpdateLast_ideal_budget(ideal);
        return Math.Min(finances.decremental_safe_budget, grown);
    }

    private static long IdealBudget(CTEAM team) => IdealBudget(DAO_TEAM.GetTeamReputation(team), DAO_TEAM.GetLeague(team.id)?.reputation ?? 0);

    /// <summary>Nothing below a reputation of about 65, then steeply more.</summary>
    public static long IdealBudget(int reputation, int leagueReputation)
    {
        float r = reputation;
        float worth = Math.Max(4, 0.043779947f * r * r * r - 9.100262f * r * r + 630.3722f * r - 14544.737f);
        return Whole((double)worth * 100 * leagueReputation * leagueReputation);
    }

    /// <summary>What the players would ask for today; colleges pay their staff only.</summary>
    private static long GetSalaryNeed(CTEAM team) => DAO_TEAM.IsNCAATeam(team.id)
        ? DAO_Team_finances.GetEmployeesCurrentSalaries(true)
        : DAO_Bplayer.GetPlayersFromTeam(team.id, false).Sum(player => DAO_Bplayer_contract.GenerateSalaryContract(player, team.id));

    /// <summary>A squad that costs more than its club's name would pay for is paid all the same, for some seasons.</summary>
    private static void RememberSafeBudget(CTeam_finances? finances, long ideal, long safe)
    {
        finances?.UpdateLast_ideal_budget(ideal);
        finances?.UpdateDecremental_safe_budget(safe);
    }

    /// <summary>All these clubs may spend the same on players; the salaries are those of the player's club.</summary>
    private static long GetIdealBudgetNBA(CTeam_finances? finances)
    {
        double part = 1 - (double)DAO_BALANCE.GetValue(Finances_Percentage_Budget_Margin);
        long staff = DAO_Team_finances.GetEmployeesCurrentSalaries(true);
        if (staff == 0)
            staff = (long)DAO_BALANCE.GetValue(NBA_Finances_Budget_Margin);
        long ideal = Whole((DAO_BALANCE.GetValue(NBA_Salary_Cap) + (double)staff) / part);
        return Math.Max(ideal, finances is { budget: not 0 }
            ? Whole(0.95 * GetIdealBehind(finances))
            : Whole(DAO_Team_finances.GetTotalCurrentSalaries() / part));
    }

    public void AskMoreSalariesBudget()
    {
        long amount = AskMoreMoney(LocaleManager.getLiteral("_ui_finances_budget_salaries"));
        if (amount <= 0)
            return;
        AddTransactionEasyFinances(0, amount);
        Mine.UpdateExtra_budget_salaries(amount);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    public void AskMoreTransfersBudget()
    {
        long amount = AskMoreMoney(LocaleManager.getLiteral("_ui_finances_budget_transfers"));
        if (amount <= 0)
            return;
        AddTransactionEasyFinances(amount, 0);
        Mine.UpdateExtra_budget_transfers(amount);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    /// <summary>The board answers in a popup, by its relation with the manager.</summary>
    /// <param name="budget_type">The name of the budget, for the answer.</param>
    /// <returns>What it grants; 0 for nothing.</returns>
    public long AskMoreMoney(string budget_type)
    {
        int relation = DAO_Team_relation.GetRelationBoard();
        float deny = DAO_BALANCE.GetValue(Finances_Threshold_Deny_Money), accept = DAO_BALANCE.GetValue(Finances_Threshold_Accept_Money);
        float low = DAO_BALANCE.GetValue(Finances_Percentage_Money_Low), mid = DAO_BALANCE.GetValue(Finances_Percentage_Money_Mid),
            high = DAO_BALANCE.GetValue(Finances_Percentage_Money_High);
        var (answer, percent) = relation <= deny ? ("_ui_finances_popup_deny", 0)
            : relation <= accept ? ("_ui_finances_popup_accept_low", low + (relation - deny) / (accept - deny) * (mid - low))
            : ("_ui_finances_popup_accept_high", mid + (relation - accept) / (100 - accept) * (high - mid));
        long amount = Whole(percent / 100.0 * Mine.budget);
        if (module_Popups.Exists())
            module_Popups.ShowPopup_Answer(
                LocaleManager.getLiteral(answer, "budget_type", LocaleManager.InSentence(budget_type), "money", LocaleManager.formatMoney(amount)), amount > 0);
        return amount;
    }
}
