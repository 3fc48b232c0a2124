namespace Benchside.Database.Tests;

public sealed class SponsorTests : IDisposable
{
    private readonly TinyWorld world = new("2025-10-01");
    private readonly CTEAM mine, other;

    public SponsorTests()
    {
        (mine, other) = (world.Team(), world.Team());
        world.MyTeam = mine;
    }

    public void Dispose() => world.Dispose();

    private CSPONSOR Sponsor(int reputation) => world.Add(DB.SPONSOR, new() { reputation = reputation });

    private CFinances_sponsor Sign(CSPONSOR sponsor, CTEAM? team, string? date = null, long money = 0) =>
        world.Add(DB.Finances_sponsor,
            new() { id_sponsor = sponsor.id, id_team = team?.id ?? 0, init_date = date is null ? default : DateTime.Parse(date), basic_investment = money });

    /// <param name="taken">Those whom the user's club has already.</param>
    [Theory]
    [InlineData(950, "600 800 1000", "", 800)]
    [InlineData(950, "600 800 1000", "800", 600)]
    [InlineData(950, "600 800 1000", "800 600", 800)]
    [InlineData(1000, "600 1000", "", 1000)]
    [InlineData(1000, "600 1000", "600 1000", 600)]
    [InlineData(500, "600 800", "", 0)]
    [InlineData(-10, "0", "", 0)]
    public void A_main_sponsor_fits_the_club(int reputation, string sponsors, string taken, int found)
    {
        foreach (string level in sponsors.Split(' '))
            if (Sponsor(int.Parse(level)) is var sponsor && taken.Split(' ').Contains(level))
                Sign(sponsor, mine);
        Assert.Equal(found, DAO_SPONSOR.GetSponsorWithReputation(reputation)?.reputation ?? 0);
    }

    [Fact]
    public void Offers_come_from_every_band_without_repeats()
    {
        foreach (int reputation in new[] { 0, 200, 200, 399, 0, 400, 800, 800, 1000 })
            Sponsor(reputation);
        Sign(DB.SPONSOR.GetId(9)!, other);
        for (int i = 0; i < 20; i++)
        {
            var drawn = DAO_SPONSOR.GetFreeSponsorsNumberPerReputation(3);
            Assert.Equal([0, 0, 0, 1, 3, 3], drawn.Select(sponsor => Math.Max(0, sponsor.reputation / 200 - 1)));
            Assert.Equal(6, drawn.Distinct().Count());
        }
        Assert.Empty(DAO_SPONSOR.GetFreeSponsorsNumberPerReputation(0));
    }

    [Theory]
    [InlineData(600, "", true)]
    [InlineData(600, "offer", true)]
    [InlineData(600, "other", true)]
    [InlineData(600, "mine", false)]
    [InlineData(600, "other mine", false)]
    [InlineData(1000, "", true)]
    [InlineData(1000, "offer", false)]
    public void Great_sponsors_keep_to_one_club(int reputation, string holders, bool isFree)
    {
        var sponsor = Sponsor(reputation);
        foreach (string holder in holders.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Sign(sponsor, holder == "mine" ? mine : holder == "other" ? other : null);
        Assert.Equal(isFree, DAO_SPONSOR.IsSponsorFree(sponsor));
    }

    [Fact]
    public void The_row_of_a_sponsor_is_the_users_or_the_only_one()
    {
        var sponsor = Sponsor(200);
        Assert.Null(DAO_Finances_sponsor.GetFinances_sponsorFromSponsor(sponsor.id));
        var contract = Sign(sponsor, other);
        Assert.Equal(contract, DAO_Finances_sponsor.GetFinances_sponsorFromSponsor(sponsor.id));
        var offer = Sign(sponsor, null);
        Assert.Equal(offer, DAO_Finances_sponsor.GetFinances_sponsorFromSponsor(sponsor.id));
        Assert.Equal([sponsor], DAO_SPONSOR.GetSponsorsOffers());
        Assert.Equal([sponsor], DAO_SPONSOR.GetSecondarySponsorsFromTeam(other.id));
    }

    /// <summary>The next season starts on 1 July 2026.</summary>
    [Theory]
    [InlineData(null, "2025-07-01", 36_500, 54_750)]
    [InlineData("2025-07-01", "2025-12-30", 36_500, 27_450)]
    [InlineData("2026-04-19", "2026-04-19", 7_300, 10_950)]
    public void A_sponsor_pays_for_the_days_of_the_season(string? signed, string today, long paid, long fee)
    {
        world.Balance(N_BALANCE_KEY.Sponsors_Cancelation_Fee, 0.5f);
        world.Balance(N_BALANCE_KEY.Sponsors_Bonus_Percentage, 0.1f);
        var contract = Sign(Sponsor(200), mine, signed, 36_500);
        world.Today = today;
        Assert.Equal((paid, paid / 10, fee), (DAO_Finances_sponsor.GetSponsorInvestment(contract), DAO_Finances_sponsor.GetSponsorBonusObjective(contract),
            DAO_Finances_sponsor.GetCancellationFee(contract.id)));
    }

    [Fact]
    public void A_channel_offers_once()
    {
        CTELEVISION[] channels = [world.Add(DB.TELEVISION, new()), world.Add(DB.TELEVISION, new())];
        var offer = world.Add(DB.Finances_television_offer, new() { id_television = channels[0].id });
        Assert.Equal([channels[1]], DAO_TELEVISION.GetFreeTelevisions());
        Assert.Equal([offer], DAO_Finances_television_offer.GetFreeTelevisionOffers());
        offer.UpdateId_team(mine.id);
        Assert.Empty(DAO_Finances_television_offer.GetFreeTelevisionOffers());
        Assert.Equal(offer, DAO_Finances_television_offer.GetTelevisionOfferFromTeam(mine.id));
    }
}
