namespace Benchside.Logic.Tests;

/// <summary>Every text of the shipped world, filled as the game fills it.</summary>
public sealed class WordingTests
{
    /// <summary>Whatever happens and however often, nobody reads an empty placeholder, a key or a hole in a sentence.</summary>
    [Fact]
    public void Everything_that_happens_can_be_told()
    {
        using var test = new TestGame();
        BuiltWorld.Load();
        CTEAM mine = DAO_TEAM.GetTeam(200)!, other = DAO_TEAM.GetTeam(205)!;
        var competition = DAO_COMPETITION.GetCompetition(2)!;
        DB.Save_game.Insert(new() { id_team = mine.id, current_date = new(2025, 12, 1) });
        long player = DAO_Bplayer.GetPlayersFromTeam(mine.id, false)[0].id, match = DAO_Match.GetAllMatchesFromTeam(mine.id)[5].id;
        DB.Stats_match.Insert(new() { id_match = match, result_a = 80, result_b = 79, ended = 1 });
        var mails = new Manager_Mails();
        var news = new Manager_News();
        var texts = DB.MAIL_DATA.Fill().SelectMany(template => Enumerable.Range(1, template.content_variations).Select(wording => new CMail
        {
            id_mail_data = template.id,
            content_variation_index = (short)wording,
            id_bplayer = player,
            id_other_team = other.id,
            id_competition = competition.id,
            id_match = match,
            id_country = mine.id_country,
            extra_data_1 = "one",
            extra_data_2 = "two",
        })).SelectMany(mail => new[] { mails.GetMailTitle(mail), mails.GetFormatedMailContent(mail) });
        CSocial_new Post(CSOCIAL_NEW_DATA template, int wording, long id_sender = 0) => new()
        {
            id_social_new_data = template.id,
            content_variation_index = (short)wording,
            id_social_special_sender = id_sender,
            id_bplayer = player,
            id_other_team = other.id,
            id_other_team2 = mine.id,
            id_competition = competition.id,
            id_match = match,
            extra_data_1 = "one",
            extra_data_2 = "two",
        };
        var posts = DB.SOCIAL_NEW_DATA.Fill().SelectMany(template => Enumerable.Range(1, template.content_variations).Select(wording => Post(template, wording))
            .Concat(DAO_SOCIAL_SPECIAL_SENDER.Fill().SelectMany(sender => DAO_Social_new.GetOwnWords(template, sender)
                .Select((_, number) => Post(template, template.content_variations + 1 + number, sender.id)))))
            .Select(news.GetFormatedSocialNewContent);
        Assert.DoesNotContain(texts.Concat(posts),
            text => text.Length < 5 || text[0] is ' ' or '_' || ((string[])["[", "  ", " .", " ,", "//", "_ui_", "\u201c\u201d"]).Any(text.Contains));
    }

    /// <summary>Recruits and traded players get their role by the strength of the squad: no coach has given his word.</summary>
    [Fact]
    public void Who_shares_his_role_with_a_newcomer_claims_no_promise()
    {
        using var test = new TestGame();
        BuiltWorld.Load();
        DB.Save_game.Insert(new() { id_team = 200, current_date = new(2025, 12, 1) });
        var mails = new Manager_Mails();
        var template = Assert.Single(DB.MAIL_DATA.Fill(), template => template.n_happen_event == (short)N_HAPPEN_EVENT.MyTeam_NewPlayer_SameRole);
        Assert.All(Enumerable.Range(1, template.content_variations).Select(wording => new CMail
        {
            id_mail_data = template.id,
            content_variation_index = (short)wording,
            id_bplayer = DAO_Bplayer.GetPlayersFromTeam(200, false)[0].id,
        }), mail => Assert.DoesNotContain("promise", mails.GetMailTitle(mail) + mails.GetFormatedMailContent(mail), StringComparison.OrdinalIgnoreCase));
    }
}
