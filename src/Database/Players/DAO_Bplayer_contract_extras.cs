namespace Benchside.Database;

/// <summary>The clauses and bonuses of a contract, and which of them a player asks for. Juniors ask for nothing.</summary>
public static class DAO_Bplayer_contract_extras
{
    public static DaoList<CBplayer_contract_extras> Fill() => DB.Bplayer_contract_extras.Fill();

    public static CBplayer_contract_extras? GetContractExtras_FromBplayer(long id_bplayer) => DB.Bplayer_contract_extras.WithId_bplayer(id_bplayer).First;

    public static List<CBplayer_contract_extras> GetAllPlayersWithFirstRefusal() => [.. Fill().Where(row => row.cl_right_first_refusal)];

    public static bool Wants_Clause_FreedomRelegation(CBplayer bplayer, CTEAM teamToCheck, N_BPLAYER_ROLE roletocheck) => throw new NotImplementedException();

    public static bool Wants_Clause_FreedomNBAOffer(CBplayer bplayer) => throw new NotImplementedException();

    public static bool Wants_Clause_Diets(CBplayer bplayer) => throw new NotImplementedException();

    public static bool Wants_Clause_HouseCar(CBplayer bplayer) => throw new NotImplementedException();

    public static bool Wants_Clause_HouseCarLuxury(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>A coin decides, at every call anew.</summary>
    public static bool Wants_Clause_FirstRefusal(CBplayer bplayer) => throw new NotImplementedException();

    public static bool Wants_Bonus_WinLeague(CBplayer bplayer, CTEAM teamToCheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_WinCup(CBplayer bplayer, CTEAM teamToCheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_WinContinental(CBplayer bplayer, CTEAM teamToCheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_WinConference(CBplayer bplayer, CTEAM teamToCheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_MVPMonth(CBplayer bplayer, N_BPLAYER_ROLE roletocheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_MVPSeason(CBplayer bplayer, N_BPLAYER_ROLE roletocheck) => throw new NotImplementedException();

    public static bool Wants_Bonus_AllStars(CBplayer bplayer, N_BPLAYER_ROLE roletocheck) => throw new NotImplementedException();
}
