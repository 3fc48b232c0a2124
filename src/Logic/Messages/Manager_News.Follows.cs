namespace Benchside.Logic;

/// <content>Whom the player follows. His own club, its players and its competitions are always followed, without a row.</content>
public sealed partial class Manager_News
{
    public void FollowTeam(CTEAM? team)
    {
        if (team is not null && !DAO_Social_follower.IsFollowingTeam(team.id))
            Follow(N_FOLLOWER_TYPE.Team, team.id);
    }

    public void FollowPlayer(CBplayer? bplayer)
    {
        if (bplayer is not null && !DAO_Social_follower.IsFollowingPlayer(bplayer))
            Follow(N_FOLLOWER_TYPE.Player, bplayer.id);
    }

    /// <summary>A league, its cup and its super cup go together.</summary>
    /// <param name="ignoreIsTeamCompetition">Writes a row even where the club plays, so that it stays followed when the club leaves.</param>
    public void FollowCompetition(CCOMPETITION? competition, bool ignoreIsTeamCompetition)
    {
        foreach (var each in WithLinked(competition))
            if (!DAO_Social_follower.IsFollowingCompetition(each, ignoreIsTeamCompetition))
                Follow(N_FOLLOWER_TYPE.Competition, each.id);
    }

    /// <returns>False when the player did not follow it.</returns>
    public bool UnFollowTeam(CTEAM? team) => team is not null && UnFollow(DAO_Social_follower.GetFollowedTeam(team));

    /// <returns>False when the player did not follow him.</returns>
    public bool UnFollowPlayer(CBplayer? player) => player is not null && UnFollow(DAO_Social_follower.GetFollowedPlayer(player));

    /// <inheritdoc cref="UnFollowTeam"/>
    public bool UnFollowCompetition(CCOMPETITION? competition)
    {
        bool wasFollowed = competition is not null && DAO_Social_follower.GetFollowedCompetition(competition) is not null;
        foreach (var each in WithLinked(competition))
            UnFollow(DAO_Social_follower.GetFollowedCompetition(each));
        return wasFollowed;
    }

    private static void Follow(N_FOLLOWER_TYPE type, long id) =>
        DAO_Insert.Social_follower(new CSocial_follower { id_follower = id, follower_type = type });

    private static bool UnFollow(CSocial_follower? row)
    {
        DAO_Delete.Social_follower(row);
        return row is not null;
    }

    private static IEnumerable<CCOMPETITION> WithLinked(CCOMPETITION? competition) => competition is null ? [] : (competition.Type switch
    {
        N_COMPETITION_TYPE.SuperCup => [competition, DAO_COMPETITION.GetLeagueFromSupercup(competition), DAO_COMPETITION.GetCompetition(competition.cup)],
        N_COMPETITION_TYPE.Cup => [competition, DAO_COMPETITION.GetLeagueFromCup(competition), DAO_COMPETITION.GetSuperCupFromCompetition(competition, false)],
        N_COMPETITION_TYPE.League =>
            [competition, DAO_COMPETITION.GetCompetition(competition.cup), DAO_COMPETITION.GetSuperCupFromCompetition(competition, false)],
        _ => new CCOMPETITION?[] { competition },
    }).OfType<CCOMPETITION>();
}
