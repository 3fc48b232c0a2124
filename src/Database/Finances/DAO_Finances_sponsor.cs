namespace Benchside.Database;

/// <summary>Contracts with sponsors, and open offers, which have no club yet.</summary>
public static class DAO_Finances_sponsor
{
    public static CFinances_sponsor? GetFinances_sponsor(long id_finances_sponsor) => DB.Finances_sponsor.GetId(id_finances_sponsor);

    public static DaoList<CFinances_sponsor> Fill() => DB.Finances_sponsor.Fill();

    public static List<CFinances_sponsor> GetSecondarySponsorsFromTeam(long id_team) => throw new NotImplementedException();

    public static Rows<CFinances_sponsor> GetSponsorsNotHired() => DB.Finances_sponsor.WithId_team(0);

    /// <summary>The sponsor's offer to the user's club or contract with it; his only row, whoever has it.</summary>
    public static CFinances_sponsor? GetFinances_sponsorFromSponsor(long id_sponsor) => throw new NotImplementedException();

    /// <summary>What he pays this season: less when he came during it.</summary>
    public static long GetSponsorInvestment(CFinances_sponsor sponsor) => throw new NotImplementedException();

    public static long GetCancellationFee(long id_finance_sponsor) => throw new NotImplementedException();

    /// <summary>What the main sponsor adds when the club reaches more than its goal.</summary>
    public static long GetSponsorBonusObjective(CFinances_sponsor sponsor) => throw new NotImplementedException();
}
