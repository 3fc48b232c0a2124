namespace Benchside.Database;

public static class DAO_SPONSOR
{
    public static CSPONSOR? GetSPONSOR(long id_sponsor) => DB.SPONSOR.GetId(id_sponsor);

    public static DaoList<CSPONSOR> Fill() => DB.SPONSOR.Fill();

    /// <summary>Whether the user's club could still have the sponsor. Only the greatest sponsors keep to one club.</summary>
    public static bool IsSponsorFree(CSPONSOR sponsor) => throw new NotImplementedException();

    public static List<CSPONSOR> GetFreeSponsors() => throw new NotImplementedException();

    public static List<CSPONSOR> GetSecondarySponsorsFromTeam(long id_team) => throw new NotImplementedException();

    /// <summary>The sponsors with an open offer.</summary>
    public static List<CSPONSOR> GetSponsorsOffers() => throw new NotImplementedException();

    /// <summary>Draws a main sponsor of that standing or the next below; null when there is none.</summary>
    /// <param name="reputation">On the scale of the sponsors, 0 to 1000.</param>
    public static CSPONSOR? GetSponsorWithReputation(int reputation) => throw new NotImplementedException();

    /// <summary>Draws free sponsors, the same number from each band of reputation as far as it has them.</summary>
    public static List<CSPONSOR> GetFreeSponsorsNumberPerReputation(int countForEachReputation) => throw new NotImplementedException();
}
