namespace Benchside.Logic;

/// <summary>How far the terms may go that the user's club writes into an offer. Salaries are per season.</summary>
public static class OfferBounds
{
    /// <summary>What a borrower pays of the salary, in per cent.</summary>
    public const int LeastShare = 50, MostShare = 100;

    public const long MostClause = 999_000_000;

    private const long LeastSalaryNBA = 500_000;

    /// <summary>From this age a player may be lent for two seasons.</summary>
    private const int AgeForLongLoan = 22;

    /// <summary>Nobody pays more than the release clause, if he knows it.</summary>
    public static long MostFee(CBplayer player) =>
        Math.Min(MyMoney.ForTransfers, player.Contract is { } contract && DAO_Bplayer.CanUserSeeBplayerData(player) ? contract.clause : long.MaxValue);

    /// <summary>Of what is agreed at the table.</summary>
    public static long LeastSalary(long id_team) =>
        DAO_TEAM.IsNBATeam(id_team) ? LeastSalaryNBA : Math.Max(1, (long)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Salary_Average_50) / 2);

    /// <summary>Nobody can be bought out for less than two years' salary.</summary>
    public static long LeastClause(long salary) => 2 * salary;

    public static int MostYears(CBplayer player, N_MARKET_OFFER_TYPE kind) =>
        kind != N_MARKET_OFFER_TYPE.Loan ? (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Contract_MaxYears)
        : DAO_Bplayer.GetBplayerAgeNumeric(player) < AgeForLongLoan ? 1 : 2;
}
