namespace Benchside.Logic.Tests;

public class SponsorTests
{
    [Theory]
    [InlineData(0, 850_000, 1)]
    [InlineData(1, 1_300_000, 3)]
    public void Television_offers_less_for_success_the_more_it_pays_at_once(long league, long first, int playoffFactor)
    {
        using var club = new TinyClub(league);
        club.World.Balance(N_BALANCE_KEY.Television_Percentage_Playoff, 0.25f);
        for (int i = 0; i < 5; i++)
            club.World.Add(DB.TELEVISION, new() { name = "Channel" });
        club.Finances.budget = 10_000_000;
        var offers = TinyClub.Money.GenerateTelevisionOffers(4);
        Assert.Equal([first, first + 100_000, first + 200_000, first + 300_000], offers.Select(offer => offer.basic_investment));
        Assert.Equal([5750, 5250, 4750, 4250], offers.Select(offer => offer.continent_third));
        Assert.Equal(287_500 * playoffFactor, offers[0].playoff);
        Assert.Equal([1, 1, 2, 2], offers.Select(offer => offer.contract_duration));
        Assert.Equal(4, offers.DistinctBy(offer => offer.id_television).Count());
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    public void A_television_contract_pays_in_each_of_its_seasons(int seasons, int payments)
    {
        using var club = new TinyClub();
        TinyClub.Money.AddTelevisionOffer(club.Team.id,
            club.World.Add(DB.Finances_television_offer, new() { contract_duration = seasons, basic_investment = 1000, continent_primary = 10 }));
        var home = club.World.Match(club.World.Phase(club.World.Competition(N_COMPETITION_TYPE.ContinentalPrimary)), club.Team, null);
        TinyClub.Money.CheckTVLocalPayment(home);
        foreach (int year in new[] { 2026, 2027 })
        {
            club.World.Today = $"{year}-07-01";
            TinyClub.Money.GenerateTelevisionOffers(4);
            TinyClub.Money.RecieveSponsorsAndTvsInvestment();
        }
        Assert.Equal(1000 * payments, TinyClub.Money.GetSumTransactionsOfTypeSeason(N_FINANCES_TRANSACTION_TYPE.TelevisionRights));
        Assert.Equal(10, TinyClub.Money.GetSumTransactionsOfTypeSeason(N_FINANCES_TRANSACTION_TYPE.Television));
        Assert.Empty(DB.Finances_television_offer.Fill());
    }

    [Fact]
    public void A_sponsor_signs_with_a_known_club_and_leaves_after_his_time()
    {
        using var club = new TinyClub(today: "2025-07-01");
        var (small, great) = (club.World.Add(DB.SPONSOR, new() { name = "Small", reputation = 200 }),
            club.World.Add(DB.SPONSOR, new() { name = "Great", reputation = 1000 }));
        club.Finances.budget = 10_000_000;
        TinyClub.Money.GenerateSponsors();
        Assert.Equal([100_000, 500_000], DB.Finances_sponsor.Fill().Select(offer => offer.basic_investment));
        DB.Finances_sponsor.Fill()[0].duration = 1;
        Assert.Equal((true, false, false), (TinyClub.Money.AskForSponsorship(club.Team.id, small), TinyClub.Money.AskForSponsorship(club.Team.id, small),
            TinyClub.Money.AskForSponsorship(club.Team.id, great)));
        Assert.Equal(100_000, club.Finances.currency);

        club.World.Today = "2026-07-01";
        TinyClub.Money.RecieveSponsorsAndTvsInvestment();
        Assert.Empty(DAO_SPONSOR.GetSecondarySponsorsFromTeam(club.Team.id));
        Assert.Equal(100_000, TinyClub.Money.GetSumTransactionsOfTypeAndSubtypeSeason(N_FINANCES_TRANSACTION_TYPE.Sponsor, 3));
    }

    [Fact]
    public void Contracts_of_a_club_that_the_player_has_left_bind_nobody()
    {
        using var club = new TinyClub();
        long left = club.World.Team().id;
        club.World.Add(DB.Finances_television_offer,
            new() { id_team = left, id_television = club.World.Add(DB.TELEVISION, new()).id, end_contract = new(2030, 6, 30) });
        var sponsor = club.World.Add(DB.SPONSOR, new() { reputation = 1000 });
        club.World.Add(DB.Finances_sponsor, new() { id_team = left, id_sponsor = sponsor.id });
        Assert.Single(TinyClub.Money.GenerateTelevisionOffers(4));
        TinyClub.Money.GenerateSponsors();
        Assert.Equal([sponsor], DAO_SPONSOR.GetSponsorsOffers());
    }

    [Theory]
    [InlineData(300, 100, 400, "")]
    [InlineData(300, 300, 600, " Wanted\n")]
    [InlineData(1090, 30, 1100, "")]
    public void More_interest_brings_greater_sponsors_into_reach(int interest, int more, int now, string names)
    {
        using var club = new TinyClub(reputation: 60);
        foreach (var (name, reputation) in new[] { ("Known", 400), ("Wanted", 600), ("Far", 800) })
            club.World.Add(DB.Finances_sponsor, new() { id_sponsor = club.World.Add(DB.SPONSOR, new() { name = name, reputation = reputation }).id });
        club.Finances.sponsors_interest = interest;
        TinyClub.Money.AddSponsorsInterest(club.Team.id, more);
        Assert.Equal(now, club.Finances.sponsors_interest);
        Assert.Equal(names, string.Concat(club.Game.Happenings.Select(happen => happen.extraData1)));
    }

    [Theory]
    [InlineData(1, 2, -1)]
    [InlineData(2, 4, -2)]
    [InlineData(3, 7, -4)]
    [InlineData(5, 16, -11)]
    public void Streaks_draw_or_scare_sponsors(int streak, int won, int lost) =>
        Assert.Equal((won, lost), (Manager_Finances.InterestOfWins(streak), Manager_Finances.InterestOfLosses(streak)));

    /// <summary>Above the title there is no goal: there the sponsor wants what the board wants.</summary>
    [Theory, InlineData(TeamGoal.playoff, TeamGoal.semifinal), InlineData(TeamGoal.title, TeamGoal.title)]
    public void The_main_sponsor_pays_with_the_budget_and_more_for_the_next_goal(TeamGoal goal, TeamGoal reached)
    {
        using var club = new TinyClub(today: "2025-07-01");
        club.World.Balance(N_BALANCE_KEY.Sponsors_Bonus_Percentage, 0.2f);
        club.World.Add(DB.SPONSOR, new() { reputation = 400 });
        club.World.Save.n_season_goal_league = (short)goal;
        club.Finances.budget = 1_000_000;
        TinyClub.Money.GenerateMainSponsor();
        TinyClub.Money.RecieveSponsorsAndTvsInvestment();
        TinyClub.Money.PayPlayerBonusAchievedTeamGoal(club.League, reached, true);
        club.Game.Run(TinyClub.Money.PayMainSponsorBonusGoalAchieved());
        Assert.Equal([(N_FINANCES_TRANSACTION_TYPE.Sponsor, 1, 300_000L), (N_FINANCES_TRANSACTION_TYPE.Sponsor, 2, 60_000)], TinyClub.Ledger);
        Assert.Single(DB.Finances_sponsor.Fill());
    }

    /// <summary>A new club is chosen by what is shown before it has any account.</summary>
    [Theory, InlineData(N_GAME_DIFFICULTY.EASY), InlineData(N_GAME_DIFFICULTY.HARD)]
    public void The_main_sponsor_pays_what_was_shown_before_the_game(N_GAME_DIFFICULTY difficulty)
    {
        using var club = new TinyClub(reputation: 80, today: "2025-07-01");
        club.World.Save.game_difficulty = difficulty;
        club.World.Add(DB.SPONSOR, new() { reputation = 400 });
        long shown = TinyClub.Money.GetMainSponsorInvestment(club.Team);
        TinyClub.Money.RenewTeamFinances();
        TinyClub.Money.GenerateMainSponsor();
        Assert.Equal(shown, Assert.Single(DB.Finances_sponsor.Fill()).basic_investment);
        Assert.True(shown > 0);
    }
}
