namespace Benchside.Database;

/// <summary>Contracts with sponsors, and open offers, which have no club yet.</summary>
public static class DAO_Finances_sponsor
{
    public static CFinances_sponsor? GetFinances_sponsor(long id_finances_sponsor) => DB.Finances_sponsor.GetId(id_finances_sponsor);

    public static DaoList<CFinances_sponsor> Fill() => DB.Finances_sponsor.Fill();

    public static List<CFinances_sponsor> GetSecondarySponsorsFromTeam(long id_team) =>
        [.. DB.Finances_sponsor.WithId_team(id_team).Where(contract => !contract.is_main_sponsor)];

    public static Rows<CFinances_sponsor> GetSponsorsNotHired() => DB.Finances_sponsor.WithId_team(0);

    /// <summary>The sponsor's offer to the user's club or contract with it; his only row, whoever has it.</summary>
    public static CFinances_sponsor? GetFinances_sponsorFromSponsor(long id_sponsor)
    {
        var rows = DB.Finances_sponsor.WithId_sponsor(id_sponsor);
        if (rows.Count == 1)
            return rows.First;
        return DAO_TEAM.GetMyTeam() is { } mine ? rows.FirstOrDefault(row => row.id_team == 0 || row.id_team == mine.id) : null;
    }

    /// <summary>What he pays this season: less when he came during it.</summary>
    public static long GetSponsorInvestment(CFinances_sponsor sponsor) =>
        DAO_Team_finances.Whole(sponsor.basic_investment * Math.Min(DaysOfSeason(sponsor) / 365f, 1));

    public static long GetCancellationFee(long id_finance_sponsor)
    {
        if (GetFinances_sponsor(id_finance_sponsor) is not { } sponsor)
            return 0;
        float left = (SeasonEnd - DAO_Save_game.GetCurrentDate()).Days / (float)DaysOfSeason(sponsor);
        return DAO_Team_finances.Whole((DAO_BALANCE.GetValue(N_BALANCE_KEY.Sponsors_Cancelation_Fee) + 1) * (left * GetSponsorInvestment(sponsor)));
    }

    /// <summary>What the main sponsor adds when the club reaches more than its goal.</summary>
    public static long GetSponsorBonusObjective(CFinances_sponsor sponsor) =>
        DAO_Team_finances.Whole(DAO_BALANCE.GetValue(N_BALANCE_KEY.Sponsors_Bonus_Percentage) * GetSponsorInvestment(sponsor));

    /// <summary>The first day of the next season.</summary>
    private static DateTime SeasonEnd => DAO_Save_game.GetInitialSeasonDate().AddYears(1);

    /// <summary>The days of the season that the contract covers, or would cover from today on.</summary>
    private static int DaysOfSeason(CFinances_sponsor sponsor)
    {
        var start = DAO_Save_game.GetInitialSeasonDate();
        var first = sponsor.id_team == 0 ? DAO_Save_game.GetCurrentDate() : sponsor.init_date;
        return (SeasonEnd - (first > start ? first : start)).Days;
    }
}
