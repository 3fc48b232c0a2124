namespace Benchside.Database;

public static class DAO_SPONSOR
{
    public static CSPONSOR? GetSPONSOR(long id_sponsor) => DB.SPONSOR.GetId(id_sponsor);

    public static DaoList<CSPONSOR> Fill() => DB.SPONSOR.Fill();

    /// <summary>Whether the user's club could still have the sponsor. Only the greatest sponsors keep to one club.</summary>
    public static bool IsSponsorFree(CSPONSOR sponsor)
    {
        var contracts = DB.Finances_sponsor.WithId_sponsor(sponsor.id);
        return contracts.Count == 0
            || (sponsor.reputation != 1000 && DAO_TEAM.GetMyTeam() is { } mine && contracts.All(contract => contract.id_team != mine.id));
    }

    public static List<CSPONSOR> GetFreeSponsors() => [.. Fill().Where(IsSponsorFree)];

    public static List<CSPONSOR> GetSecondarySponsorsFromTeam(long id_team) => SponsorsOf(DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(id_team));

    /// <summary>The sponsors with an open offer.</summary>
    public static List<CSPONSOR> GetSponsorsOffers() => SponsorsOf(DAO_Finances_sponsor.GetSponsorsNotHired());

    /// <summary>Draws a main sponsor of that standing or the next below; null when there is none.</summary>
    /// <param name="reputation">On the scale of the sponsors, 0 to 1000.</param>
    public static CSPONSOR? GetSponsorWithReputation(int reputation)
    {
        int level = (int)MathF.Floor(reputation / 200f) * 200;
        // Who has offered less for the boards does not pay for the shirt as well.
        return Draw(level, sponsor => IsSponsorFree(sponsor) && DB.Finances_sponsor.WithId_sponsor(sponsor.id).All(contract => contract.id_team != 0))
            ?? Draw(Math.Min(800, level), _ => true);
    }

    /// <summary>Draws free sponsors, the same number from each band of reputation as far as it has them.</summary>
    public static List<CSPONSOR> GetFreeSponsorsNumberPerReputation(int countForEachReputation)
    {
        var sponsors = new List<CSPONSOR>();
        foreach (var band in GetFreeSponsors().GroupBy(sponsor => Math.Clamp(sponsor.reputation / 200 - 1, 0, 4)).OrderBy(band => band.Key))
        {
            var drawn = band.ToList();
            Random.Shuffle(drawn);
            sponsors.AddRange(drawn.Take(countForEachReputation));
        }
        return sponsors;
    }

    private static RandomSource Random => Randoms.For(nameof(DAO_SPONSOR));

    private static List<CSPONSOR> SponsorsOf(IEnumerable<CFinances_sponsor> contracts) =>
        [.. contracts.Select(contract => GetSPONSOR(contract.id_sponsor)).OfType<CSPONSOR>()];

    /// <summary>One of the suitable sponsors of that reputation, or of the next below that has any.</summary>
    private static CSPONSOR? Draw(int level, Func<CSPONSOR, bool> suits)
    {
        for (; level >= 0; level -= 200)
        {
            var sponsors = Fill().Where(sponsor => sponsor.reputation == level && suits(sponsor)).ToList();
            if (sponsors.Count > 0)
                return Random.Pick(sponsors);
        }
        return null;
    }
}
