namespace Benchside.Logic.Tests;

public sealed class RecruitingTests : IDisposable
{
    private readonly TinyGame game = new("2025-08-01");
    private readonly CTEAM college;
    private readonly CBplayer prospect;

    public RecruitingTests()
    {
        // Two conferences of one region, and one of another.
        foreach (var (id, region) in new[] { (1, N_NCAA_REGION.South_Region), (2, N_NCAA_REGION.South_Region), (3, N_NCAA_REGION.West_Region) })
            game.World.Add(DB.NCAA_CONFERENCE, new() { id = id, n_ncaa_conference = (short)id, n_ncaa_region = (short)region });
        game.World.Balance(N_BALANCE_KEY.Team_MaxPlayers, 14);
        game.World.MyTeam = college = game.World.Team(55);
        game.World.Enter(game.World.Phase(game.World.Competition(id: 114)), college);
        game.World.Add(DB.Team_data_ncaa, new() { id_team = college.id, id_ncaa_conference = 1 });
        prospect = game.World.Player(null, born: "2007-03-01");
        Colleges.GenerateBplayerDataNCAA(prospect);
        Add(N_NCAA_RECRUITING_ACTIONS.Internet_Research, 2, 20);
        Add(N_NCAA_RECRUITING_ACTIONS.View_Highlights, 2, 20);
        Add(N_NCAA_RECRUITING_ACTIONS.Send_Flyer, 2, 20);
        Add(N_NCAA_RECRUITING_ACTIONS.Ask_Number, 0, 30);
        Add(N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship, 0, 99.9f);
    }

    public void Dispose() => game.Dispose();

    private static Manager_NCAA Colleges => TinyGame.Get<Manager_NCAA>();

    private void Add(N_NCAA_RECRUITING_ACTIONS action, int days, float points) => game.World.Add(DB.NCAA_RECRUITING_ACTIONS, new()
    {
        n_ncaa_recruiting_actions = (short)action, time_days = days, cost_1 = 10, cost_2 = 20, cost_3 = 30,
        negotiation_points_very_high = points, negotiation_points_high = points, negotiation_points_normal = points,
    });

    private void Do(N_NCAA_RECRUITING_ACTIONS action)
    {
        if (!DAO_Team_ncaa_recruiting.PlayerHasRecruitingNegotiation(prospect.id))
            Colleges.CreateRecruitingNegotation(prospect.id);
        Colleges.ConfirmCurrentNegotiation(prospect, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(prospect.id)!, action, 0, null);
    }

    [Theory]
    [InlineData(55, 1, 100, N_NCAA_INTEREST_TYPES.VERY_HIGH, 10)]
    [InlineData(85, 2, 70, N_NCAA_INTEREST_TYPES.HIGH, 20)]
    [InlineData(55, 3, 45, N_NCAA_INTEREST_TYPES.NORMAL, 30)]
    [InlineData(20, 3, 25, N_NCAA_INTEREST_TYPES.LOW, 30)]
    public void Prospects_prefer_a_known_college_near_home(short reputation, long conference, int interest, N_NCAA_INTEREST_TYPES type, int cost)
    {
        (college.Data.reputation, prospect.Data_NCAA!.id_ncaa_conference) = (reputation, conference);
        Assert.Equal((interest, type, cost), (Colleges.GetNCAAPlayerInterestBase(prospect), Colleges.GetTypePlayerInterest(prospect),
            Colleges.GetRecruitingCost(prospect, N_NCAA_RECRUITING_ACTIONS.Ask_Number)));
    }

    [Fact]
    public void A_decision_takes_enough_interest_and_uses_it_up()
    {
        prospect.Data_NCAA!.id_ncaa_conference = 1;
        Do(N_NCAA_RECRUITING_ACTIONS.Ask_Number);
        Assert.False(Colleges.DecideRecruiting(prospect, N_NCAA_RECRUITING_ACTIONS.Ask_Number));
        Assert.Equal((0, false), (Colleges.GetRecruitingStage(prospect), Colleges.PlayerWantsToNegotiate(prospect.id)));
        game.World.Today = "2025-08-06";
        Assert.True(Colleges.PlayerWantsToNegotiate(prospect.id));

        Do(N_NCAA_RECRUITING_ACTIONS.Internet_Research);
        Assert.Equal(0.4f, Colleges.GetRecruitingProgress(prospect, 0));
        Do(N_NCAA_RECRUITING_ACTIONS.Ask_Number);
        Assert.True(Colleges.DecideRecruiting(prospect, N_NCAA_RECRUITING_ACTIONS.Ask_Number));
        Assert.Equal(0, Colleges.GetNCAAPlayerInterestBasedInPerformedActions(prospect, 0));

        // Almost is not enough for a scholarship.
        Do(N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship);
        Assert.False(Colleges.DecideRecruiting(prospect, N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship));
    }

    /// <summary>He is nobody's recruit any more, whatever the assistants still had to tell.</summary>
    [Fact]
    public void Who_signs_elsewhere_is_told_of_once_and_never_again()
    {
        Do(N_NCAA_RECRUITING_ACTIONS.Internet_Research);
        var club = game.World.Team(60);
        prospect.Data.id_team = club.id;
        foreach (string today in new[] { "2025-08-02", "2025-08-03" })
        {
            game.World.Today = today;
            game.Run(Colleges.CheckNegotiationsMails());
        }
        var told = Assert.Single(game.Happenings);
        Assert.Equal((N_HAPPEN_EVENT.MyTeam_NCAA_Recruit_Lost, prospect.id, club.id), (told.happenEvent, told.id_bplayer, told.id_other_team));
    }

    [Fact]
    public void Assistants_report_each_step_on_the_day_after_and_show_interest_once()
    {
        Do(N_NCAA_RECRUITING_ACTIONS.Internet_Research);
        Do(N_NCAA_RECRUITING_ACTIONS.View_Highlights);
        Do(N_NCAA_RECRUITING_ACTIONS.Send_Flyer);
        Do(N_NCAA_RECRUITING_ACTIONS.Send_Flyer);
        game.Run(Colleges.CheckNegotiationsMails());
        Assert.Empty(game.Happenings);
        game.World.Today = "2025-08-02";
        game.Run(Colleges.CheckNegotiationsMails());
        Assert.Equal([N_HAPPEN_CHANGETYPE.High, N_HAPPEN_CHANGETYPE.Low, N_HAPPEN_CHANGETYPE.High, N_HAPPEN_CHANGETYPE.Low],
            game.Happenings.Select(happen => happen.changeType));
        Assert.EndsWith($": {Manager_NCAA.GetHomeName(prospect)}", game.Happenings[0].extraData2);
    }

    [Theory, InlineData(true, 5000), InlineData(false, 4100)]
    public void Courting_costs_money_but_in_simple_finances(bool isSimple, long left)
    {
        game.World.Add(DB.Creategame_setup, new() { n_creategame_setup_key = nameof(N_CREATEGAME_SETUP_KEY.Finances_Level_1), value = isSimple });
        var finances = game.World.Add(DB.Team_finances, new() { id_team = college.id, currency = 5000, budget_transfers = 5000 });
        Colleges.CreateRecruitingNegotation(prospect.id);
        Colleges.ConfirmCurrentNegotiation(prospect, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(prospect.id)!,
            N_NCAA_RECRUITING_ACTIONS.Send_Flyer, 900, null);
        Assert.Equal((left, 5000), (finances.currency, finances.budget_transfers));
    }

    /// <summary>His first team may need him meanwhile: that is no other club.</summary>
    [Fact]
    public void A_junior_finishes_his_season_before_he_comes_to_college()
    {
        prospect.Data.junior = true;
        prospect.Data.id_team = game.World.Team(60).id;
        Do(N_NCAA_RECRUITING_ACTIONS.Sign_Scholarship);
        Colleges.ConfirmPlayerRecruitingOffer(prospect, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(prospect.id)!);
        var offer = Assert.Single(DAO_Market_offer.Fill());
        Assert.InRange(offer.date_response, new(2026, 6, 24), new(2026, 6, 29));
        Assert.NotEqual(college.id, prospect.Data.id_team);
        TinyGame.Get<Manager_Juniors>().AscendTemporal_Junior(prospect);
        game.Run(Colleges.CheckNegotiationsMails());
        Assert.Empty(game.Happenings);
        game.World.Today = $"{offer.date_response:yyyy-MM-dd}";
        game.Run(TinyGame.Get<Manager_Market>().CheckMarketOffers_Daily());
        Assert.Equal((college.id, false), (prospect.Data.id_team, prospect.Data.junior));
    }
}
