namespace Benchside.Logic;

/// <summary>
/// What the user's club can promise a player and his club: its cash, or in simple finances what is left of a budget, without
/// what it has agreed on for others.
/// </summary>
public static class MyMoney
{
    private static CTeam_finances Mine => DAO_Team_finances.GetTeamFinancesFromTeam(0)!;

    public static long ForTransfers(CBplayer player) =>
        Math.Max(0, DAO_Team_finances.GetMoneyForTransfers() - Promised(player).Fees);

    public static long ForSalaries(CBplayer player) =>
        DAO_Team_finances.IsSimple ? Math.Max(0, DAO_Team_finances.GetBudgetSalaries(Mine) - Promised(player).Salaries) : ForTransfers(player);

    /// <summary>Whether offers for others lower <see cref="ForTransfers"/>.</summary>
    public static bool HoldsFees(CBplayer player) => Promised(player).Fees > 0;

    /// <summary>Whether they lower <see cref="ForSalaries"/>.</summary>
    public static bool HoldsSalaries(CBplayer player) => DAO_Team_finances.IsSimple ? Promised(player).Salaries > 0 : HoldsFees(player);

    /// <summary>Salaries that the club owes until the season ends, with those of the players who are about to come.</summary>
    public static long GetDue(CBplayer player) => DAO_Team_finances.GetRemainingSalaries() + Promised(player).Salaries;

    private static (long Fees, long Salaries) Promised(CBplayer player) => DAO_Market_offer.GetPromised(Mine.id_team, player.id);
}
