namespace Benchside.Screens.Tests;

public sealed class RecruitingScreenTests
{
    private static void Pass(int days)
    {
        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(DAO_Save_game.GetCurrentDate().AddDays(days));
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    private static void Hire(ShownGame game, N_EMPLOYEE_TYPE type)
    {
        var staff = ShownGame.Get<Manager_Employees>();
        staff.GenerateFreeEmployeesByType(type, 1);
        staff.HireEmployee(DAO_Employee.GetFreeEmployeesOfType(type).MaxBy(employee => employee.category), game.Team, null);
    }

    /// <summary>Makes moves one after another, some days apart, with a yes to every question.</summary>
    /// <param name="button">On the player's page.</param>
    private static void Court<T>(ShownGame game, CBplayer player, Func<UIBplayer_ActionButtons_Other, Button> button, params int[] cards)
        where T : UIPopup_Recruiting
    {
        foreach (int card in cards)
        {
            if (!ShownGame.Get<Module_Popups>().Object.All<T>().Any(popup => popup.Object.ActiveInTree))
                game.Canvas.Click(
                    button(game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = player }).Object.All<UIBplayer_ActionButtons_Other>().Single()).Object);
            game.Settle();
            Take<T>(game, card);
            // He thinks for up to three seconds.
            game.Settle(80);
            Pass(5);
        }
    }

    /// <summary>Chooses the move, the assistant if it takes one, and says that he is sure.</summary>
    private static void Take<T>(ShownGame game, int card) where T : UIPopup_Recruiting
    {
        game.Answer<T>(popup =>
        {
            Assert.False(popup.Parts.Confirm.IsInteractable);
            game.Canvas.Click(popup.Parts.Cards[card].Object);
            return popup.Parts.Confirm;
        });
        if (ShownGame.Get<Module_Popups>().Object.All<UIPopup_SelectAssistantNCAA>().Any(popup => popup.Object.ActiveInTree))
            game.Answer<UIPopup_SelectAssistantNCAA>(popup => popup.Button_Confirmation);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
    }

    [Fact]
    public void A_scout_finds_a_junior_who_then_joins_the_academy()
    {
        using var game = new ShownGame();
        Hire(game, N_EMPLOYEE_TYPE.Scouting);
        DAO_Team_finances.GetTeamFinancesFromTeam(game.Team.id)!.UpdateCurrency(10_000_000);
        var page = (UIScoutingJunior)game.Open(UI_TYPE.Junior_Scouting);
        page.countryDetail.Slider_TargetWeeks.Value = 2;
        game.Canvas.Click(page.actionButtons.Button_NewTarget.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.False(page.countryDetail.Slider_TargetWeeks.IsInteractable);
        Assert.True(page.actionButtons.Button_CancelTarget.Object.ActiveInTree);

        Pass(16);
        ShownGame.Get<Manager_Juniors>().Scouting_DayProcess();
        Pass(1);
        var found = page.scoutingList.bplayerList.GetOrderedPlayers();
        Assert.NotEmpty(found);
        Assert.True(page.actionButtons.Button_NewTarget.IsInteractable);

        Court<UIPopup_Junior_Negotiation>(game, found[0], buttons => buttons.Button_Scout, 0, 1, 2, 3, 4, 5);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal((game.Team.id, true), (found[0].Data.id_team, found[0].Data.junior));
        Assert.True(found[0].Contract!.end_date > DAO_Save_game.GetCurrentDate());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_college_wins_a_prospect_in_three_steps()
    {
        using var game = new ShownGame(114, "2025-07-10");
        Hire(game, N_EMPLOYEE_TYPE.NCAA_Assistant);
        var colleges = ShownGame.Get<Manager_NCAA>();
        colleges.GeneretareHighSchoolPlayers();
        var prospect = DAO_Bplayer.GetPlayersFromTeam(0, false, player => player.Data_NCAA?.id_ncaa_conference == game.Team.Data_ncaa!.id_ncaa_conference)[0];
        void Court(params int[] cards) => Court<UIPopup_NCAA_RecruitingNegotiation>(game, prospect, buttons => buttons.Recruiting.Button_Recruit, cards);

        // Too early: he says no, listens to nobody for some days, and forgets only the question.
        Court(0, 2, 5);
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        Assert.Equal((0, 3), (colleges.GetRecruitingStage(prospect), DAO_Team_ncaa_recruiting.GetAllBplayerRecruitingNegotiations(prospect.id).Count));

        Court(3, 5);
        game.Answer<UIPopup_Information>(popup => popup.Button_Close!);
        Court(0, 1, 2, 3, 5);
        game.Answer<UIPopup_Information>(popup => popup.Button_Close!);
        Assert.Equal(2, colleges.GetRecruitingStage(prospect));
        Court(0, 1, 2, 5);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(game.Team.id, prospect.Data.id_team);

        // He is there in the next season.
        DAO_COMPETITION.GetNCAA()!.Data.UpdateIs_playable(true);
        ShownGame.Get<Module_Update>().StartRoutine(colleges.OnSeasonEnd());
        game.Settle();
        Assert.Equal((game.Team.id, 0), (prospect.Data.id_team, DAO_Team_ncaa_recruiting.Fill().Count));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Who_has_to_wait_is_told_what_for()
    {
        using var game = new ShownGame(114, "2025-07-10", mode: PLATFORM_MODE.MOBILE);
        var colleges = ShownGame.Get<Manager_NCAA>();
        colleges.GeneretareHighSchoolPlayers();
        var prospect = DAO_Bplayer.GetPlayersFromTeam(0, false, player => player.Data_NCAA is not null)[0];
        colleges.CreateRecruitingNegotation(prospect.id);
        // All but the visit to a school game, and the question itself.
        foreach (var choice in colleges.GetRecruitingChoices(prospect).SkipLast(2).ToList())
            colleges.ConfirmCurrentNegotiation(prospect, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(prospect.id)!, choice.Action, 0, null);
        ShownGame.Get<Module_Popups>().ShowPopup_NCAA_RecruitingNegotiation(prospect);
        game.Settle();
        var parts = ShownGame.Get<Module_Popups>().Object.All<UIPopup_NCAA_RecruitingNegotiation>()[0].Parts;
        Assert.Equal(LocaleManager.getLiteral("_ui_recruiting_no_assistant"), parts.Cards[4].Text_State.Value);
        Assert.Equal((true, false), (parts.Cards[4].Toggle_Action.IsInteractable, parts.Cards[4].Toggle_Action.Value));

        game.Canvas.Click(parts.Close.Object);
        colleges.SetPlayerWantsToNegotiate(prospect.id, false);
        Pass(3);
        Assert.Contains(game.Open(UI_TYPE.Transfers_Market).Object.All<UIFillData_Bplayer_Recruiting>(),
            row => row.Text_Talks?.Value?.EndsWith(LocaleManager.getLiteral("_ui_recruiting_not_now"), StringComparison.Ordinal) is true);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_move_has_a_price_only_where_a_budget_pays_it(bool isSimple)
    {
        using var game = new ShownGame(114, "2025-07-10");
        ShownGame.Get<Manager_CreateGame>().SetValueCreateGameSetup(N_CREATEGAME_SETUP_KEY.Finances_Level_1, isSimple);
        var colleges = ShownGame.Get<Manager_NCAA>();
        var prospect = CourtSomebody(colleges);
        ShownGame.Get<Module_Popups>().ShowPopup_NCAA_RecruitingNegotiation(prospect);
        game.Settle();
        var parts = ShownGame.Get<Module_Popups>().Object.All<UIPopup_NCAA_RecruitingNegotiation>()[0].Parts;
        game.Canvas.Click(parts.Cards[3].Object);
        string price = isSimple ? LocaleManager.getLiteral("_ui_recruiting_free")
            : LocaleManager.formatMoney(colleges.GetRecruitingCost(prospect, N_NCAA_RECRUITING_ACTIONS.Talk_School_Coach));
        Assert.Equal(price, parts.Price.Value);
        game.Canvas.Click(parts.Confirm.Object);
        game.Settle();
        Assert.Contains(price, ShownGame.Get<Module_Popups>().Object.All<UIPopup_Confirmation>().Single(popup => popup.Object.ActiveInTree).Text_Message.Value);
    }

    /// <summary>An assistant's report leads to the next move, and the others stay under the player's thumb.</summary>
    [Fact]
    public void A_phone_leads_from_a_report_to_the_next_move()
    {
        using var game = new ShownGame(114, "2025-07-10", mode: PLATFORM_MODE.MOBILE);
        Hire(game, N_EMPLOYEE_TYPE.NCAA_Assistant);
        var colleges = ShownGame.Get<Manager_NCAA>();
        colleges.GeneretareHighSchoolPlayers();
        var recruits = game.Open(UI_TYPE.Transfers_Market).Object.All<UITransfers_Market_List>().Single().PlayerList.ActivePlayersList!;
        var prospect = recruits.GetOrderedPlayers()[20];
        recruits.Rows.View.ScrollTo(500);
        game.Settle();
        float scrolled = recruits.Rows.View.Scrolled;
        recruits.SelectBplayer_External(prospect, true);
        var recruit = ShownGame.Get<Module_UI>().GetCurrentScreen()!.Object.All<UIPart_Recruit>().Single().Button_Recruit;
        game.Canvas.Click(recruit.Object);
        Take<UIPopup_NCAA_RecruitingNegotiation>(game, 0);
        // The next one has to wait.
        Assert.Equal((1, scrolled, false), (DAO_Team_ncaa_recruiting.CountSteps(prospect.id), recruits.Rows.View.Scrolled, recruit.IsInteractable));

        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(DAO_Save_game.GetCurrentDate().AddDays(1));
        ShownGame.Get<Module_Update>().StartRoutine(colleges.CheckNegotiationsMails());
        game.Settle();
        game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = prospect, IsCourted = true });
        Take<UIPopup_NCAA_RecruitingNegotiation>(game, 1);
        Assert.Equal(2, DAO_Team_ncaa_recruiting.CountSteps(prospect.id));
        Assert.Empty(game.Errors);
    }

    [Theory, InlineData("2025-07-10", false, "_ui_draft_choose_first"), InlineData("2025-12-20", true, "_ui_bplayer_recruit_closed")]
    public void The_button_says_why_nobody_can_be_recruited(string today, bool isChosen, string reason)
    {
        using var game = new ShownGame(114, today);
        ShownGame.Get<Manager_NCAA>().GeneretareHighSchoolPlayers();
        var page = game.Open(UI_TYPE.Transfers_Market);
        var recruits = page.Object.All<UITransfers_Market_List>().Single().PlayerList.ActivePlayersList!;
        if (isChosen)
            recruits.SelectBplayer_External(recruits.GetOrderedPlayers()[0], true);
        game.Settle();
        var button = page.Object.All<UIPart_Recruit>().Single().Button_Recruit;
        game.Canvas.PointerMove(button.Object.CanvasBox.MidX, button.Object.CanvasBox.MidY);
        game.Settle();
        Assert.False(button.IsInteractable);
        Assert.Equal(LocaleManager.getLiteral(reason), game.Canvas.Object.All<UITooltip>(hiddenToo: false).Single().Text_tooltip.Value);
    }

    /// <summary>No pointer rests on a phone.</summary>
    [Fact]
    public void A_phone_writes_beside_the_button_why_nobody_can_be_recruited()
    {
        using var game = new ShownGame(114, "2025-12-20", mode: PLATFORM_MODE.MOBILE);
        ShownGame.Get<Manager_NCAA>().GeneretareHighSchoolPlayers();
        var prospect = DAO_Bplayer.GetPlayersFromTeam(0, false, player => player.Data_NCAA is not null)[0];
        var page = game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = prospect });
        var reason = page.Object.All<UIPart_Recruit>().Single().Text_Obstacle!;
        Assert.Equal((LocaleManager.getLiteral("_ui_bplayer_recruit_closed"), true), (reason.Value, reason.Object.ActiveInTree));
    }

    [Theory, InlineData("2025-09-20", 1), InlineData("2025-10-08", 0)]
    public void Nobody_waits_for_a_recruit_when_the_doors_are_closed(string today, int waiting)
    {
        using var game = new ShownGame(114, today);
        var colleges = ShownGame.Get<Manager_NCAA>();
        CourtSomebody(colleges);
        Assert.Equal(waiting, game.Open(UI_TYPE.Transfers_Market).Object.All<UIFillData_Bplayer_Recruiting>(hiddenToo: false)
            .Count(row => row.Text_Talks is { Value: not (null or "" or "-") }));
    }

    /// <summary>In autumn most colleges have won and lost, and nobody has a last game; in summer the wins are older than the points.</summary>
    [Theory, InlineData("2025-08-10", "_ui_competition_ranking_summer"), InlineData("2025-10-08", "_ui_competition_ranking_autumn"),
        InlineData("2026-01-10", "_ui_competition_ranking_hint")]
    public void The_ranking_says_what_its_figures_tell_at_that_time(string today, string hint)
    {
        using var game = new ShownGame(114, today);
        game.Team.Data_ncaa!.UpdateWins(11);
        Assert.Equal(LocaleManager.getLiteral(hint),
            game.Open(UI_TYPE.NCAA_Ranking).Object.All<UIFillData_NCAA_Competition_Leaderboard>().Single().Text_Hint.Value);
    }

    [Theory, InlineData(true, "_ui_common_scholarship"), InlineData(false, "_ui_common_no_scholarship")]
    public void All_pages_say_the_same_of_a_scholarship(bool hasOne, string expected)
    {
        using var game = new ShownGame(114, "2025-07-10");
        var student = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0];
        DAO_Bplayer_contract.GenerateBplayerContract(student.id, null, false)!.UpdateScholarship(hasOne);
        ShownGame.Get<Manager_Market>().GenerateNewBplayerTradeRegistry(0, game.Team.id, student);
        var data = new UIData_Bplayer { bplayer = student };
        string terms = game.Open(UI_TYPE.Bplayer_Contract, data).Object.All<UIFillData_Bplayer_Contract_Scholarship>().Single().Text_Title_Scholarship.Value!,
            move = game.Open(UI_TYPE.Bplayer_Transfer_History, data).Object.All<UIPart_Transfer_List_Row>().Single().Text_Type.Value!;
        Assert.Equal((LocaleManager.getLiteral(expected), terms), (terms, move));
    }

    /// <summary>Nobody buys or sells there, and there is no club.</summary>
    [Fact]
    public void A_college_has_words_of_its_own()
    {
        using var game = new ShownGame(114, "2025-07-10");
        Assert.Equal("_ui_competition_college", game.Open(UI_TYPE.Team_Employees).TabGroup!.MainText);
        string[] professional = [.. new[] { "_ui_rules_clubs", "_ui_lbl_fee", "_ui_lbl_club" }.Select(key => LocaleManager.getLiteral(key))];
        foreach (var page in new[] { UI_TYPE.Competition_Rules, UI_TYPE.Transfers_List, UI_TYPE.MockDraft_Competition })
            Assert.DoesNotContain(game.Open(page).Object.All<Text>(hiddenToo: false), text => professional.Contains(text.Value));
        Assert.Equal("Tournament - Final Four", OutcomeTexts.Of("_ui_common_teamgoal_playoff - _ui_championships_semifinalist", 114));
        Assert.Equal("Final Four", GoalTexts.League(TeamGoal.semifinal));
    }

    [Fact]
    public void Who_has_said_no_is_left_alone_for_some_days()
    {
        using var game = new ShownGame();
        var juniors = ShownGame.Get<Manager_Juniors>();
        var junior = ShownGame.Get<Manager_Bplayer>().GenerateBplayer_ForcedProjection(0, 1, game.Team.id_country, true, 60);
        juniors.CreateRecruitingNegotation(junior.id);
        juniors.SetPlayerWantsToNegotiate(junior.id, false);
        int Open()
        {
            ShownGame.Get<Module_Popups>().ShowPopup_Junior_RecruitingNegotiation(junior);
            game.Settle();
            return ShownGame.Get<Module_Popups>().Object.All<UIPopup_Junior_Negotiation>()[0].Parts.Cards.Count(card => card.Toggle_Action.IsInteractable);
        }
        Assert.Equal(0, Open());
        Pass(5);
        Assert.Equal(2, Open());
    }

    [Fact]
    public void Every_country_lies_on_the_globe_where_it_is_clicked()
    {
        using var game = new ShownGame();
        Hire(game, N_EMPLOYEE_TYPE.Scouting);
        var map = ((UIScoutingJunior)game.Open(UI_TYPE.Junior_Scouting)).countrySelector.module_WorldMap;
        Assert.Empty(DAO_COUNTRY.GetCountriesNationalities().Except(map.CountriesArray.Select(info => info.Country)));
        var seen = new HashSet<CCOUNTRY>();
        foreach (string iso in (string[])["ESP", "USA", "BRA", "CHN", "AUS", "COD"])
        {
            map.SelectCountry(DAO_COUNTRY.Fill().First(country => country.iso == iso));
            game.Settle();
            foreach (var country in map.CountriesArray.Select(info => info.Country))
                if (map.PointOf(country) is { X: > 0 and < 1, Y: > 0 and < 1 } at && seen.Add(country))
                    Assert.Equal(country, map.FindCountry(at.X, at.Y));
        }
        Assert.InRange(seen.Count, 120, 200);
    }

    /// <summary>A boy of the new class about whom the college has begun to find out.</summary>
    private static CBplayer CourtSomebody(Manager_NCAA colleges)
    {
        colleges.GeneretareHighSchoolPlayers();
        var prospect = DAO_Bplayer.GetPlayersFromTeam(0, false, player => player.Data_NCAA is not null)[0];
        colleges.CreateRecruitingNegotation(prospect.id);
        colleges.ConfirmCurrentNegotiation(prospect, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(prospect.id)!,
            N_NCAA_RECRUITING_ACTIONS.Internet_Research, 0, null);
        return prospect;
    }
}
