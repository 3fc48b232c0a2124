namespace Benchside.Database;

public static class DAO_Bplayer_contract_nba
{
    /// <summary>For how long somebody signs with the club that has drafted him.</summary>
    public const int RookieSeasons = 2;

    public static DaoList<CBplayer_contract_nba> Fill() => DB.Bplayer_contract_nba.Fill();

    /// <param name="id_bplayer_contract">The row's own id, not the player's.</param>
    public static CBplayer_contract_nba? GetBplayer_contract_nba(long id_bplayer_contract) => DB.Bplayer_contract_nba.GetId(id_bplayer_contract);

    public static CBplayer_contract_nba? GetContract_Nba_From_Bplayer(long id_bplayer) =>
        DB.Bplayer_contract_nba.WithId_bplayer(id_bplayer).First;

    /// <param name="pick">From 1, through both rounds.</param>
    public static long GetRookieSalary(int pick)
    {
        var scale = DAO_BALANCE.NBA.rookie_salaries;
        return pick <= scale.Count ? scale[pick - 1] : (long)MathF.Round((float)scale.Count / pick * scale[^1]);
    }

    /// <summary>This season's salary and the next four; 0 where the contract has ended, or there is none.</summary>
    public static long[] GetPlayerSalariesByYears(CBplayer? bplayer)
    {
        long[] salaries = new long[5];
        if (bplayer?.Contract is not { } contract)
            return salaries;
        int seasons = DAO_Global.GetSeasonFromDate(contract.end_date) - DAO_Save_game.GetCurrentSeason() + 1;
        bool isVariable = GetContract_Nba_From_Bplayer(bplayer.id) is { is_salary_variable: true };
        for (int i = 0; i < Math.Min(seasons, salaries.Length); i++)
            salaries[i] = isVariable ? (long)Math.Round(Math.Pow(1.05, i) * contract.salary) : contract.salary;
        return salaries;
    }
}
