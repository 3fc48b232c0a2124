namespace Benchside.Screens.Tests;

public sealed class MessageScreenTests
{
    [Fact]
    public void The_inbox_reads_answers_and_deletes()
    {
        using var game = new ShownGame();
        var happens = ShownGame.Get<Manager_Happens>();
        happens.TriggerHappen(N_HAPPEN_EVENT.Trust_Fans, N_HAPPEN_CHANGETYPE.High);
        happens.TriggerHappen(N_HAPPEN_EVENT.PressConference_end_first_loop);
        happens.TriggerHappen(N_HAPPEN_EVENT.Trust_Directors, N_HAPPEN_CHANGETYPE.High);
        var mails = DAO_Mail.Fill().ToList();
        var page = (UIMails)game.Open(UI_TYPE.Mails, new UIData_Mail());
        Assert.Equal((mails[2], 2), (page.Mail, DAO_Mail.GetMailsNotRead_Number()));

        var buttons = page.Object.All<UIFillData_Mail_ActionButtons>().Single();
        game.Canvas.Click(page.List.Rows.Rows[1].Object);
        game.Settle();
        Assert.Equal((mails[1], false, true), (page.Mail, buttons.Button_Delete.Object.Active, buttons.Button_Action_2.Object.Active));
        game.Canvas.Click(buttons.Button_Action_2.Object);
        game.Settle();
        Assert.Equal((true, true, false), (mails[1].answered, buttons.Button_Delete.Object.Active, buttons.Button_Action_2.Object.Active));

        foreach (var next in new[] { mails[0], mails[2], null })
        {
            game.Canvas.Click(buttons.Button_Delete.Object);
            game.Settle();
            Assert.Equal(next, page.Mail);
        }
        Assert.True(page.Panel_NoMail.Object.Active);
        Assert.Empty(game.Errors);
    }

    /// <summary>Who says no must know whether the man leaves or the club renews him.</summary>
    [Theory, InlineData(false, "Leave it to the club"), InlineData(true, "No offer")]
    public void An_ending_contract_is_left_to_the_club_only_where_it_renews(bool isManual, string answer)
    {
        using var game = new ShownGame();
        DB.Creategame_setup.Fill().Single(option => option.n_creategame_setup_key == nameof(N_CREATEGAME_SETUP_KEY.Renew_Manual)).UpdateValue(isManual);
        ShownGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.MyPlayer_Clause_NoRights_Offer,
            id_bplayer: DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetMyTeam()!.id, false)[0].id);
        var buttons = game.Open(UI_TYPE.Mails, new UIData_Mail()).Object.All<UIFillData_Mail_ActionButtons>().Single();
        Assert.Equal((true, answer), (buttons.Button_Action_2.Object.Active, buttons.Button_Action_2.Label!.Value));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_press_hears_one_answer_to_each_question(bool leaves)
    {
        using var game = new ShownGame(isNewGame: true);
        var relation = ShownGame.Get<Manager_Team>().GenerateMyTeamRelations()!;
        (relation.relation_board, relation.relation_fans) = (50, 50);
        var room = (UIPressConference)game.Open(UI_TYPE.PressConference,
            new UIData_PressConference { pressConferenceType = N_PRESS_CONFERENCE_TYPE.CoachPresentation });
        var answers = room.questionsSection.Answers;
        string first = room.questionsSection.Text_question.Value!;
        game.Canvas.Click(answers[0].Button_Answer.Object);
        game.Canvas.Click(answers[1].Button_Answer.Object);
        game.Settle();
        Assert.NotEqual(first, room.questionsSection.Text_question.Value);
        Assert.False(room.relationsSection.Object.Active);
        if (leaves)
            game.Canvas.Click(room.questionsSection.Button_DiscardPressConference.Object);
        else
            // Nobody says another word: two silences cost five points each.
            game.Settle(1400);
        game.Settle();
        Assert.True(room.relationsSection.Object.Active);
        if (leaves)
            Assert.Equal((45, 40), (relation.relation_board, relation.relation_fans));
        else
            Assert.InRange(relation.relation_board, 50 - 10 - 5, 50 - 10 + 5);
        var (board, fans) = (relation.relation_board, relation.relation_fans);
        game.Canvas.Click(room.Button_Continue.Object);
        game.Settle(700);
        Assert.Empty(game.Errors);
        Assert.Equal((false, UI_TYPE.Game_Home), (LoadingScreen.IsOpen(), ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType));
        Assert.Equal((board, fans), (relation.relation_board, relation.relation_fans));
        Assert.Empty(game.Errors);
    }

    /// <summary>Another page opens only once he has said that he means it. Nobody waits before he answers.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_turns_his_back_on_the_press_may_come_back(bool goesBack)
    {
        using var game = new ShownGame(isNewGame: true);
        var relation = ShownGame.Get<Manager_Team>().GenerateMyTeamRelations()!;
        (relation.relation_board, relation.relation_fans) = (50, 50);
        game.Open(UI_TYPE.Game_Home);
        game.Open(UI_TYPE.Team_Information);
        var room = (UIPressConference)game.Open(UI_TYPE.PressConference,
            new UIData_PressConference { pressConferenceType = N_PRESS_CONFERENCE_TYPE.CoachPresentation });
        string Asked() => $"{room.questionsSection.Text_nameMediaPress.Value}: {room.questionsSection.Text_question.Value}";
        string question = Asked();
        var (module, frame) = (ShownGame.Get<Module_UI>(), (UIScene_Game)ShownGame.Get<Module_UI>().GetCurrentScene()!);
        var target = goesBack ? UI_TYPE.Team_Information : UI_TYPE.Mails;
        var popup = () => ShownGame.Get<Module_Popups>().Object.All<UIPopup_Confirmation>()[0];
        Action[] answers =
        [
            () => game.Canvas.Click(popup().Button_Confirm.Object),
            () => game.Canvas.KeyDown(new(Key.Escape)),
            () => game.Canvas.KeyDown(new(Key.Enter)),
            () => game.Canvas.Click(popup().Button_Cancel.Object),
        ];
        foreach (var answer in answers)
        {
            game.Canvas.Click((goesBack ? frame.Button_Back : frame.Areas.First(area => area.Screen == UI_TYPE.Mails).Button).Object);
            game.Settle(2);
            Assert.Equal((UI_TYPE.PressConference, 50, 50), (module.GetCurrentScreen()!.UIType, relation.relation_board, relation.relation_fans));
            answer();
            game.Settle();
            bool hasLeft = answer == answers[^1];
            Assert.Equal((hasLeft ? target : UI_TYPE.PressConference, question, !hasLeft),
                (module.GetCurrentScreen()!.UIType, Asked(), room.questionsSection.Answers[0].Button_Answer.IsInteractable));
        }
        Assert.Equal((45, 40), (relation.relation_board, relation.relation_fans));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_club_that_is_followed_is_in_the_feed()
    {
        using var game = new ShownGame();
        var rival = DAO_TEAM.GetTeamsFromCompetition(2, false)[5];
        var follow = game.Open(UI_TYPE.Team_Information, new UIData_TEAM { team = rival }).Object.All<UIPart_Follow_Buttons>().Single();
        game.Canvas.Click(follow.Button_Follow.Object);
        Assert.Equal((false, true), (follow.Button_Follow.Object.Active, follow.Button_Following.Object.Active));

        ShownGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.FollowedTeam_Match_Results,
            id_other_team: DAO_TEAM.GetTeamsFromCompetition(2, false)[6].id, id_other_team2: rival.id);
        Assert.Equal(1, DAO_Social_new.GetSocialNewsNotRead_Number());
        var feed = game.Open(UI_TYPE.News);
        var post = feed.Object.All<UISocialNetwork_News_Row>().Single();
        Assert.Equal((DAO_TEAM.GetTeamName(rival), 0), (RichText.Plain(post.Text_Name.Value!), DAO_Social_new.GetSocialNewsNotRead_Number()));
        Assert.Equal([rival, game.Team], feed.Object.All<UISocialNetwork_Follow>().Single().teamList.Items);

        game.Canvas.Click(post.Button_Profile_Image.Object);
        game.Settle();
        Assert.Equal(UI_TYPE.Team_Information, ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType);
        game.Canvas.Click(follow.Button_Following.Object);
        Assert.Empty(DAO_Social_follower.Fill());
        Assert.Empty(game.Errors);
    }

    /// <summary>Talks need an offer, and have tests of their own.</summary>
    [Fact]
    public void Every_button_of_a_mail_opens_its_page()
    {
        using var game = new ShownGame(isNewGame: true);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0];
        foreach (var template in DAO_MAIL_DATA.Fill().Where(mail => mail.response1_action is { Length: > 0 } page
            && !page.StartsWith("Negotiation_", StringComparison.Ordinal)).DistinctBy(mail => mail.response1_action))
        {
            var mail = new CMail { id_mail_data = template.id, id_bplayer = player.id };
            DAO_Insert.Mail(mail);
            ShownGame.Get<Manager_Mails>().ExecuteMailAction1(mail);
            game.Settle();
            var page = ShownGame.Get<Module_UI>().GetCurrentScreen()!;
            Assert.Equal(template.response1_action, page.UIType.ToString());
            (page as UIPressConference)?.questionsSection.Button_DiscardPressConference.Click();
            game.Settle();
        }
        Assert.Empty(game.Errors);
    }
}
