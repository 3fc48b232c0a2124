namespace Benchside.Logic.Tests;

public sealed class SocialNetworkTests : IDisposable
{
    private readonly TinyGame game = new();
    private readonly CTEAM mine, other;
    private readonly CCOMPETITION league, abroad;

    public SocialNetworkTests()
    {
        (mine, other) = (World.Team(), World.Team());
        World.MyTeam = mine;
        (league, abroad) = (World.Competition(), World.Competition());
        World.Enter(World.Phase(league), mine);
        World.Balance(N_BALANCE_KEY.Social_News_Max_Number, 5);
        World.Balance(N_BALANCE_KEY.Social_News_Max_Daily_Number, 3);
        game.Run(News.Init());
    }

    private TinyWorld World => game.World;

    private static Manager_News News => TinyGame.Get<Manager_News>();

    public void Dispose() => game.Dispose();

    private CSOCIAL_NEW_DATA Template(N_HAPPEN_EVENT happening, N_SOCIAL_NEW_TYPE type = N_SOCIAL_NEW_TYPE.Match) =>
        World.Add(DB.SOCIAL_NEW_DATA, new()
        {
            content = "post",
            n_happen_event = (short)happening,
            n_social_new_type = (short)type,
            social_new_sender_type = N_SOCIAL_NEW_SENDER_TYPE.Team,
        });

    /// <summary>Of whom it is: m the player's own club, o another, f another that he follows; - nobody.</summary>
    [Theory]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, 'm', '-', '-', true)]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, 'o', '-', '-', false)]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, 'o', 'f', '-', true)]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, 'o', 'o', 'm', true)]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, '-', '-', 'o', false)]
    [InlineData(N_HAPPEN_EVENT.Player_Injured, '-', '-', '-', true)]
    [InlineData(N_HAPPEN_EVENT.Player_MVP_Match, 'm', '-', '-', true)]
    [InlineData(N_HAPPEN_EVENT.Player_MVP_Match, 'o', 'm', 'm', false)]
    [InlineData(N_HAPPEN_EVENT.MainCoach_Fired, '-', 'o', '-', true)]
    public void Only_what_the_player_follows_is_written_about(N_HAPPEN_EVENT happening, char player, char team, char competition, bool isPosted)
    {
        Template(happening);
        if (team == 'f')
            News.FollowTeam(other);
        TinyGame.Get<Manager_Happens>().TriggerHappen(happening,
            id_bplayer: player == '-' ? 0 : World.Player(player == 'm' ? mine : other).id,
            id_other_team: team switch { '-' => 0, 'm' => mine.id, _ => other.id },
            id_competition: competition switch { '-' => 0, 'm' => league.id, _ => abroad.id });
        Assert.Equal(isPosted ? 1 : 0, DAO_Social_new.Fill().Count);
    }

    [Fact]
    public void A_day_keeps_its_most_important_posts_and_the_feed_its_newest()
    {
        World.Balance(N_BALANCE_KEY.Social_New_Importance_Title, 9);
        World.Balance(N_BALANCE_KEY.Social_New_Importance_Match, 1);
        Template(N_HAPPEN_EVENT.SeasonStart);
        Template(N_HAPPEN_EVENT.SeasonEnd, N_SOCIAL_NEW_TYPE.Title);
        void Post(N_HAPPEN_EVENT happening) => TinyGame.Get<Manager_Happens>().TriggerHappen(happening);
        foreach (var happening in new[] { N_HAPPEN_EVENT.SeasonStart, N_HAPPEN_EVENT.SeasonEnd, N_HAPPEN_EVENT.SeasonStart, N_HAPPEN_EVENT.SeasonEnd })
            Post(happening);
        Assert.Equal([1, 2, 4], DAO_Social_new.Fill().Select(post => post.id));
        World.Today = "2026-06-30";
        for (int i = 0; i < 4; i++)
            Post(N_HAPPEN_EVENT.SeasonStart);
        Assert.Equal([4, 5, 6, 7, 8], DAO_Social_new.Fill().Select(post => post.id));
    }

    /// <summary>In the club that he had when he wrote.</summary>
    [Fact]
    public void A_post_keeps_the_club_of_its_author()
    {
        Template(N_HAPPEN_EVENT.FollowedPlayer_Good_Streak).social_new_sender_type = N_SOCIAL_NEW_SENDER_TYPE.Bplayer;
        var player = World.Player(mine);
        TinyGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.FollowedPlayer_Good_Streak, id_bplayer: player.id);
        player.Data.id_team = other.id;
        Assert.Equal(mine.id, Assert.Single(DAO_Social_new.Fill()).id_other_team);
    }

    [Fact]
    public void A_league_is_followed_and_forgotten_with_its_cups()
    {
        var country = World.Country("home");
        CCOMPETITION first = World.Competition(country: country), cup = World.Competition(N_COMPETITION_TYPE.Cup, country: country),
            super = World.Competition(N_COMPETITION_TYPE.SuperCup, country: country);
        first.cup = super.cup = cup.id;
        World.Phase(super);
        News.FollowCompetition(cup, false);
        News.FollowCompetition(first, false);
        Assert.Equal([first.id, cup.id, super.id], DAO_Social_follower.Fill().Select(row => row.id_follower).Order());
        Assert.True(News.UnFollowCompetition(super));
        Assert.False(News.UnFollowCompetition(first));
        Assert.Empty(DAO_Social_follower.Fill());
        News.FollowTeam(mine);
        Assert.Empty(DAO_Social_follower.Fill());
    }
}
