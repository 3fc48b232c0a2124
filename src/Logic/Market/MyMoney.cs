namespace Benchside.Logic;

/// <summary>What the user's club can offer a player and his club: its cash, or in simple finances what is left of a budget.</summary>
public static class MyMoney
{
    public static long ForTransfers => Math.Max(0, DAO_Team_finances.GetMoneyForTransfers());

    public static long ForSalaries => !DAO_Team_finances.IsSimple ? ForTransfers
        : Math.Max(0, DAO_Team_finances.GetBudgetSalaries(DAO_Team_finances.GetTeamFinancesFromTeam(0)!));
}
