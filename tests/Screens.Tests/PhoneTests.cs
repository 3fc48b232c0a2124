using SkiaSharp;

namespace Benchside.Screens.Tests;

/// <summary>The game in the hand: a thumb instead of a pointer.</summary>
public sealed class PhoneTests
{
    /// <summary>No club's short name is longer.</summary>
    private const string LongName = "Boston Mountains State";

    [Theory, InlineData(2), InlineData(1), InlineData(114)]
    public void Every_phone_page_opens_and_its_buttons_fit_a_thumb(long idLeague)
    {
        using var game = new ShownGame(idLeague, "2025-07-01", mode: PLATFORM_MODE.MOBILE);
        string[] otherScenes = ["Negotiation", "MainMenu", "Credits", "CreateGame", "Simulator", "Editor", "Arena", "Museum"];
        var small = new List<string>();
        foreach (var screen in ShownGame.Get<Configuration_General>().UI.UIDefinitions.Keys.Where(
            screen => !otherScenes.Contains(screen.ToString().Split('_')[0])))
        {
            var page = game.Open(screen).Object;
            game.Canvas.Arrange();
            small.AddRange(page.All<Button>(hiddenToo: false)
                .Where(button => button.IsInteractable && Math.Min(button.Object.Box.Width, button.Object.Box.Height) < Theme.LeastControl - 1)
                .Select(button => $"{screen}: {button.Object.All<Text>().FirstOrDefault()?.Value} {button.Object.Box.Size}"));
        }
        Assert.Empty(game.Errors);
        Assert.Empty(small);
    }

    /// <summary>Who puts a card on a page of large windows finds it here, too.</summary>
    [Theory, InlineData(2), InlineData(1), InlineData(114)]
    public void Phones_have_the_cards_of_large_windows(long idLeague)
    {
        // The sections of a phone's page, and the pages that they come from.
        (UI_TYPE Phone, UI_TYPE[] Large)[] pages =
        [
            (UI_TYPE.Bplayer, [UI_TYPE.Bplayer, UI_TYPE.Bplayer_Contract, UI_TYPE.Bplayer_Statistics, UI_TYPE.Bplayer_Happiness, UI_TYPE.Bplayer_Progression,
                UI_TYPE.Bplayer_Achievements, UI_TYPE.Bplayer_Transfer_History, UI_TYPE.Bplayer_Stats_History]),
            (UI_TYPE.Team_Information, [UI_TYPE.Team_Information, UI_TYPE.Team_Bplayers, UI_TYPE.Junior_Bplayers, UI_TYPE.Team_Achievements,
                UI_TYPE.Team_Records, UI_TYPE.Team_Historical]),
            (UI_TYPE.Manager_Profile, [UI_TYPE.Manager_Profile, UI_TYPE.Manager_Achievements]),
            (UI_TYPE.Competition_Leaderboard, [UI_TYPE.Competition_Leaderboard, UI_TYPE.Competition_Results, UI_TYPE.Competition_Stats]),
            (UI_TYPE.Competition_SeasonAwards, [UI_TYPE.Competition_SeasonAwards, UI_TYPE.Competition_Achievements]),
            (UI_TYPE.Tactics_Offensive, [UI_TYPE.Tactics_Offensive, UI_TYPE.Tactics_Defensive, UI_TYPE.Tactics_Playbook]),
            .. ((UI_TYPE[])[UI_TYPE.Game_Home, UI_TYPE.Training, UI_TYPE.News, UI_TYPE.Team_Employees, UI_TYPE.Schedule])
                .Select(page => (page, (UI_TYPE[])[page])),
        ];
        static IEnumerable<string?> Cards(ShownGame game, UI_TYPE page) => game.Open(page).Object.All<Panel>()
            .Where(panel => panel.Style == Theme.Box("card")).Select(card => card.Object.Children is [var first, ..] ? first.Get<Text>()?.Value : null);
        List<string?[]> large;
        using (var game = new ShownGame(idLeague))
            large = [.. pages.Select(page => page.Large.SelectMany(part => Cards(game, part)).ToArray())];
        using var phone = new ShownGame(idLeague, mode: PLATFORM_MODE.MOBILE);
        // The month on a phone is itself a list of games.
        Assert.Equal("Next games", string.Join(", ", pages.Zip(large).SelectMany(pair => pair.Second.Except(Cards(phone, pair.First.Phone)))));
    }

    /// <summary>But for those that have no room in any of its views, or a shorter head there.</summary>
    [Theory, InlineData(2, "Morale, Attack, Defence, Seasons left"), InlineData(1, "Morale, Salary, Years, Attack, Defence"),
        InlineData(114, "Shape, Morale, Scholarship, Attack, Defence")]
    public void Phones_have_the_columns_of_large_windows(long idLeague, string others)
    {
        static string?[] Columns(ShownGame game) => [.. game.Open(UI_TYPE.Team_Bplayers, new UIData_TEAM()).Object.All<UIPart_Bplayer_List>()
            .SelectMany(view => view.Object.All<Text>()).Where(text => text.Style == Theme.Text("head")).Select(head => head.Value)];
        string?[] large;
        using (var game = new ShownGame(idLeague))
            large = Columns(game);
        using var phone = new ShownGame(idLeague, mode: PLATFORM_MODE.MOBILE);
        Assert.Equal(others, string.Join(", ", large.Except(Columns(phone))));
    }

    /// <summary>Their cards are higher than the window, and the frame's own way on is gone.</summary>
    [Fact]
    public void Pages_that_lead_on_themselves_show_how_from_the_start()
    {
        using var game = new ShownGame(2, "2025-07-01", mode: PLATFORM_MODE.MOBILE);
        foreach (var screen in (UI_TYPE[])[UI_TYPE.Draft, UI_TYPE.Draft_Lottery, UI_TYPE.All_Stars, UI_TYPE.Info_Competition_End,
            UI_TYPE.Info_Competition_End_Lineup, UI_TYPE.Info_Month_End])
        {
            var next = game.Open(screen).Object.All<Button>(hiddenToo: false)
                .First(button => button.Object.Get<Panel>()?.Style == Theme.Box("main")).Object.CanvasBox;
            Assert.True(SKRect.Create(game.Canvas.Size).Contains(next), $"{screen}: {next}");
        }
    }

    [Fact]
    public void A_trade_shows_who_is_in_it()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true, mode: PLATFORM_MODE.MOBILE);
        var other = DAO_TEAM.GetTeamsFromCompetition(1, false)[3];
        var player = DAO_Bplayer.GetPlayersFromTeam(other.id, false)[0];
        Assert.True(ShownGame.Get<Manager_NBA>().Trade_Request(other, player));
        var trade = (UINegotiation_NBA_Trade)game.Open(UI_TYPE.Negotiation_Team, new UIData_NBA_Trade { team = other, bplayer = player });
        Assert.Equal(DAO_Bplayer.GetPlayerFullName(player), trade.TeamBox_Other.Items[0].Text_ItemValue.Value);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_bar_beside_a_long_mail_covers_no_word()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        ShownGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.Trust_Fans, N_HAPPEN_CHANGETYPE.High);
        var text = game.Open(UI_TYPE.Mails, new UIData_Mail()).Object.All<UIFillData_Mail_Info>().First(mail => mail.Text_Content is not null).Text_Content!;
        text.Value = string.Join(' ', Enumerable.Repeat("word", 500));
        game.Settle();
        Assert.InRange(text.Object.GetAbove<ScrollView>()!.Object.CanvasBox.Right - text.Object.CanvasBox.Right, 9, 20);
    }

    [Fact]
    public void Each_dot_opens_its_own_section()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        var page = (UIScreen_Swipe)game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0] });
        var dots = ((UIScene_Game_Mobile)ShownGame.Get<Module_UI>().GetCurrentScene()!).Dots.Object.All<Toggle>(hiddenToo: false).ToList();
        var sections = page.Object.All<UIScreen_Swipe_Section_Base>().Where(section => !section.removeSection).Select(section => section.Object).ToList();
        Assert.Equal(sections.Count, dots.Count);
        foreach (int i in new[] { sections.Count - 1, 2, 0 })
        {
            game.Canvas.Click(dots[i].Object);
            game.Settle();
            Assert.Same(sections[i], page.CurrentSection);
        }
    }

    [Fact]
    public void An_area_opens_its_menu_and_a_page_out_of_it_closes_it()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        var frame = (UIScene_Game_Mobile)ShownGame.Get<Module_UI>().GetCurrentScene()!;
        var club = frame.Areas.First(area => area.Screen == UI_TYPE.Team_Information).Button;
        void Tap(SceneObject o)
        {
            game.Canvas.Click(o);
            game.Settle();
        }
        Tap(club.Object);
        Assert.True(frame.sliderMenu.IsOpen);
        Tap(club.Object);
        Assert.False(frame.sliderMenu.IsOpen);
        Tap(club.Object);
        Tap(frame.sliderMenu.Object.All<UIPart_TopNav_Toggle>(hiddenToo: false)[1].Object);
        Assert.Equal((UI_TYPE.Team_Bplayers, false), (ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType, frame.sliderMenu.IsOpen));
        Tap(club.Object);
        // Beside the menu a tap reaches nothing of the page.
        game.Canvas.Click(game.Canvas.Size.Width - 60, game.Canvas.Size.Height / 2);
        game.Settle();
        Assert.Equal((UI_TYPE.Team_Bplayers, false), (ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType, frame.sliderMenu.IsOpen));
    }

    /// <summary>As quick as a thumb.</summary>
    private static void Swipe(ShownGame game, float from, float way)
    {
        game.Canvas.PointerMove(from, 300);
        game.Canvas.PointerDown();
        game.Canvas.PointerMove(from + way / 2, 302);
        game.Canvas.PointerMove(from + way, 304);
        game.Canvas.PointerUp();
        game.Settle();
    }

    /// <summary>A list under the drag must not keep it.</summary>
    [Fact]
    public void A_swipe_turns_the_pages_of_a_player()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        var page = (UIBPlayer_Mobile)game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0] });
        string first = page.CurrentSection!.Name;
        Swipe(game, 700, -300);
        Assert.NotEqual(first, page.CurrentSection!.Name);
        Swipe(game, 700, 300);
        Assert.Equal(first, page.CurrentSection!.Name);
        // There is nothing before the first one.
        Swipe(game, 700, 300);
        Assert.Equal(first, page.CurrentSection!.Name);
    }

    /// <summary>Also on the way back, and when somebody begins anew.</summary>
    [Fact]
    public void The_search_says_what_it_has_found()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        var (ui, frame) = (ShownGame.Get<Module_UI>(), (UIScene_Game_Mobile)ShownGame.Get<Module_UI>().GetCurrentScene()!);
        var page = (UISearch)game.Open(UI_TYPE.Search_Global, new UIData_Search { search_text = "mar" });
        (string?, bool) Shown() => (page.Object.All<UIPart_SearchBox>().Single().Input_SearchBox.Value, page.Found!.Object.Active);
        game.Open(UI_TYPE.Team_Information);
        ui.ShowPreviousScreen();
        game.Settle();
        Assert.Equal(("mar", true), Shown());
        game.Canvas.Click(frame.Button_Search.Object);
        game.Settle();
        Assert.Equal(("", false), Shown());
    }

    [Fact]
    public void A_play_is_run_by_whoever_plays_at_its_position()
    {
        using var game = new ShownGame(isNewGame: true, mode: PLATFORM_MODE.MOBILE);
        var tactics = ShownGame.Get<Manager_Tactics>();
        var attack = SIMULATOR_LINKER.GetPlaybookAttacksByType(N_TACTICS_ATTACK_TYPE.Penetration)[0];
        tactics.InsertTeamPlaybook(new() { id_attack = attack.attack_id, n_bplayer_position = (short)N_BPLAYER_POSITION.PointGuard },
            tactics.GenerateTacticPlaybook(game.Team.id, false).id);
        var page = (UITactics_Mobile)game.Open(UI_TYPE.Tactics_Offensive);
        page.OpenNewSection(1);
        game.Settle();
        game.Canvas.Arrange();
        var plays = page.Object.All<UIFillData_Team_Playbook_List>()[0].Rows;
        game.Canvas.Click(plays.Rows[0].ActionButton.Object);
        game.Settle();
        string Runner() => string.Join(' ', page.Play.Info_Player.Object.All<Text>().Select(text => text.Value));
        string Named(N_BPLAYER_POSITION position) => DAO_Bplayer.GetPlayerSurName(DAO_Bplayer.GetBplayerFromLineUpByPos(game.Team.id, position)!);
        Assert.Contains(Named(N_BPLAYER_POSITION.PointGuard), Runner());

        game.Canvas.Click(page.Play.Button_Close!.Object);
        page.OpenNewSection(UITactics_Mobile.AllPlays);
        game.Settle();
        game.Canvas.Click(page.Object.All<UIFillData_Team_Playbook_TopFilter>()[0].Button_Position.Object);
        game.Settle();
        game.Canvas.Click(ShownGame.Get<Module_Popups>().Object.All<UIPopup_SelectPosition>()[0].RowsContainer.Rows[4].Object);
        game.Answer<UIPopup_SelectPosition>(popup => popup.Button_Confirmation);
        game.Canvas.Arrange();
        game.Canvas.Click(page.Object.All<UITactics_Playbook_List>()[0].Rows.Rows[0].Object);
        game.Settle();
        Assert.Contains(Named(N_BPLAYER_POSITION.Center), Runner());
        game.Canvas.Click(page.Play.AddTeamPlaybookButton.Object);
        game.Settle();
        Assert.Equal([N_BPLAYER_POSITION.PointGuard, N_BPLAYER_POSITION.Center], plays.Items.Select(play => play.bplayer_position));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_calendar_lists_match_days_alone_and_a_swipe_turns_the_month()
    {
        using var game = new ShownGame(today: "2025-10-01", isNewGame: true, mode: PLATFORM_MODE.MOBILE);
        var page = game.Open(UI_TYPE.Schedule).Object;
        void Shows(int month) => Assert.Equal(DAO_Match.GetAllMatchesMonthFromTeam(game.Team.id, month).OrderBy(match => match.date),
            page.All<UIFillData_Team_Schedule_Day>(hiddenToo: false).Select(day => day.Match!));
        Shows(10);
        Swipe(game, 500, -200);
        Shows(11);
        Swipe(game, 300, 200);
        Shows(10);
        var match = page.All<UIFillData_Team_Schedule_Day>(hiddenToo: false)[0];
        (match.Text_Rival.Value, match.Text_Result.Value) = (LongName, "Auswärts");
        game.Canvas.Arrange();
        Assert.False(match.Text_Rival.IsTruncated);
    }

    [Fact]
    public void A_whole_match_fits_into_its_statistics()
    {
        using var game = new ShownGame(mode: PLATFORM_MODE.MOBILE);
        game.Canvas.FitTo(900, 500);
        var match = DB.Match.WithId_competition(DAO_TEAM.GetLeague(game.Team.id)!.id).First(match => match.id_team_a == game.Team.id);
        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(match.date);
        DependencyManager.ClearScene();
        Scenes.Load(nameof(SCENE_TYPE.Scene_Match));
        do
            game.Settle();
        while (!ShownGame.Get<Module_UI>().IsScreenOpen(UI_TYPE.PreMatch));
        var page = (UISimulator_Statistics)game.Open(UI_TYPE.Simulator_Statistics);
        var (both, total) = (page.Object.All<UIPart_Simulator_Partido_Stats>()[0], page.equipoLocalStats.Row_Total);
        Text[] shots = [both.Local[1].Text, both.Local[2].Text, both.Local[3].Text, total.T2_Text!, total.T3_Text!, total.TL_Text!];
        foreach (var text in shots)
            text.Value = "28/46";
        total.Min_Text!.Value = "200:00";
        var name = both.Team_Local.Object.All<Text>()[0];
        name.Value = LongName;
        game.Canvas.Arrange();
        Assert.DoesNotContain([.. shots, total.Min_Text, name], text => text.IsTruncated);
        Assert.Empty(CutInSomeLanguage(game, UI_TYPE.Simulator_Statistics, text => text.Style == Theme.Text("head")));
    }

    /// <summary>Two titles of one player share a card, and secret ratings leave less room for the others.</summary>
    [Fact]
    public void The_squad_has_room_for_its_words()
    {
        using var game = new ShownGame(isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD, mode: PLATFORM_MODE.MOBILE);
        Assert.Empty(CutInSomeLanguage(game, UI_TYPE.Team_Bplayers, _ => true));
    }

    private static List<string> CutInSomeLanguage(ShownGame game, UI_TYPE screen, Predicate<Text> isMeant)
    {
        var cut = new List<string>();
        LocaleManager.loadCurrentLocale();
        foreach (string language in LocaleManager.available_languages.Keys.ToArray())
        {
            LocaleManager.ChangeLanguage(language);
            // One that is kept has its words already.
            ShownGame.Get<Module_UI>().GetCurrentScreen()!.Object.Destroy();
            var page = game.Open(screen).Object;
            Toggle?[] views = [.. page.All<UIPart_Bplayer_Toggle_List>().SelectMany(table => table.Toggles_List_Tabs)];
            foreach (var view in views.DefaultIfEmpty())
            {
                view?.Value = true;
                game.Canvas.Arrange();
                cut.AddRange(page.All<Text>(hiddenToo: false).Where(text => isMeant(text) && text.IsTruncated).Select(text => $"{language}: {text.Value}"));
            }
        }
        return cut;
    }

    [Fact]
    public void Each_club_to_choose_from_is_shown_from_its_top()
    {
        using var game = new ShownGame(isNewGame: true, scene: SCENE_TYPE.Scene_SeasonStart, mode: PLATFORM_MODE.MOBILE);
        var view = game.Open(UI_TYPE.CreateGame_SelectTeam).Object.All<UISelectTeam_TeamSelected>()[0].View!;
        view.ScrollTo(100);
        Assert.Equal(100, view.Scrolled);
        EventManager.TriggerEvent(new GameEvent_TeamSelected(game.Team.id));
        Assert.Equal(0, view.Scrolled);
    }
}
