namespace Benchside.Database;

public static class DAO_Bplayer_contract_nba
{
    public static DaoList<CBplayer_contract_nba> Fill() => DB.Bplayer_contract_nba.Fill();

    /// <param name="id_bplayer_contract">The row's own id, not the player's.</param>
    public static CBplayer_contract_nba? GetBplayer_contract_nba(long id_bplayer_contract) => DB.Bplayer_contract_nba.GetId(id_bplayer_contract);

    public static CBplayer_contract_nba? GetContract_Nba_From_Bplayer(long id_bplayer) => DB.Bplayer_contract_nba.WithId_bplayer(id_bplayer).First;

    /// <param name="pick">From 1, through both rounds.</param>
    public static long GetRookieSalary(int pick) => throw new NotImplementedException();

    /// <summary>This season's salary and the next four; 0 where the contract has ended. He must have a contract.</summary>
    public static long[] GetPlayerSalariesByYears(CBplayer? bplayer) => throw new NotImplementedException();
}
