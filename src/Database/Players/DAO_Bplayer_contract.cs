namespace Benchside.Database;

/// <summary>Contracts, and what a player is worth in one. Money is per season.</summary>
public static partial class DAO_Bplayer_contract
{
    public static DaoList<CBplayer_contract> Fill() => DB.Bplayer_contract.Fill();

    public static CBplayer_contract? GetBplayer_contract(long id_bplayer_contract) => DB.Bplayer_contract.GetId(id_bplayer_contract);

    /// <summary>A club's player who has none gets one here, so this writes; null for who has no club.</summary>
    public static CBplayer_contract? GetBplayer_contractFromIdPlayer(long id_bplayer) => throw new NotImplementedException();

    /// <summary>What it costs to send the player away today. He must have a contract.</summary>
    public static long GetCancellationFee(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>Seasons left, this one included; 0 without a contract.</summary>
    public static int GetBplayerYears(CBplayer? bplayer) => throw new NotImplementedException();

    /// <param name="SalariesYear">1 for the salary of a season, 12 for that of a month.</param>
    public static string GetBplayerSalary(CBplayer? bplayer, int SalariesYear) => throw new NotImplementedException();

    public static string GetBplayerClause(CBplayer? bplayer) => throw new NotImplementedException();

    /// <summary>Whether another club could have the player for far less than he is worth.</summary>
    public static bool IsClauseMuchLowerThanValue(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>The seasons for which he signs with a new club.</summary>
    public static int GetPossibleYearsTransfer(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>Whether the contract is in its last two years, and the player at home.</summary>
    public static bool CanResign(CBplayer_contract bplayerContract) => throw new NotImplementedException();
}
