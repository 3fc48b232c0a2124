namespace Benchside.Database;

/// <summary>
/// What the user follows on the social network. His club, its players and its competitions are always followed; only
/// what he chose himself has a row.
/// </summary>
public static class DAO_Social_follower
{
    public static DaoList<CSocial_follower> Fill() => DB.Social_follower.Fill();

    /// <summary>The competitions of the user's club, then the others that he follows.</summary>
    public static List<CCOMPETITION> GetFollowedCompetitions() => throw new NotImplementedException();

    /// <summary>Null when the user did not choose to follow it.</summary>
    public static CSocial_follower? GetFollowedCompetition(CCOMPETITION competition) => Get(N_FOLLOWER_TYPE.Competition, competition.id);

    /// <param name="ignoreIsTeamCompetition">Asks only for the user's own choice.</param>
    public static bool IsFollowingCompetition(CCOMPETITION competition, bool ignoreIsTeamCompetition) => throw new NotImplementedException();

    /// <summary>The clubs that the user chose, then his own when asked.</summary>
    public static List<CTEAM> GetFollowedTeams(bool includeMyTeam) => throw new NotImplementedException();

    /// <inheritdoc cref="GetFollowedCompetition"/>
    public static CSocial_follower? GetFollowedTeam(CTEAM team) => Get(N_FOLLOWER_TYPE.Team, team.id);

    public static bool IsFollowingTeam(long id_team) => throw new NotImplementedException();

    public static bool IsFollowingPlayer(CBplayer player) => throw new NotImplementedException();

    /// <inheritdoc cref="GetFollowedCompetition"/>
    public static CSocial_follower? GetFollowedPlayer(CBplayer player) => Get(N_FOLLOWER_TYPE.Player, player.id);

    /// <summary>The players that the user chose, then those of his club when asked; someone may be both.</summary>
    public static List<CBplayer> GetFollowedPlayers(bool includeMyPlayers) => throw new NotImplementedException();

    private static CSocial_follower? Get(N_FOLLOWER_TYPE type, long id) =>
        DB.Social_follower.WithId_follower(id).FirstOrDefault(row => row.n_follower_type == (short)type);
}
