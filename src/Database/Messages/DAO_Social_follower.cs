namespace Benchside.Database;

/// <summary>
/// What the user follows on the social network. His club, its players and its competitions are always followed; only
/// what he chose himself has a row.
/// </summary>
public static class DAO_Social_follower
{
    public static DaoList<CSocial_follower> Fill() => DB.Social_follower.Fill();

    /// <summary>The competitions of the user's club, then the others that he follows.</summary>
    public static List<CCOMPETITION> GetFollowedCompetitions() =>
        [.. MyCompetitions().Union(Chosen(N_FOLLOWER_TYPE.Competition, DAO_COMPETITION.GetCompetition))];

    /// <summary>Null when the user did not choose to follow it.</summary>
    public static CSocial_follower? GetFollowedCompetition(CCOMPETITION competition) => Get(N_FOLLOWER_TYPE.Competition, competition.id);

    /// <param name="ignoreIsTeamCompetition">Asks only for the user's own choice.</param>
    public static bool IsFollowingCompetition(CCOMPETITION competition, bool ignoreIsTeamCompetition) =>
        (!ignoreIsTeamCompetition && MyCompetitions().Contains(competition)) || GetFollowedCompetition(competition) is not null;

    /// <summary>The clubs that the user chose, then his own when asked.</summary>
    public static List<CTEAM> GetFollowedTeams(bool includeMyTeam)
    {
        List<CTEAM> teams = [.. Chosen(N_FOLLOWER_TYPE.Team, DAO_TEAM.GetTeam)];
        if (includeMyTeam && DAO_TEAM.GetMyTeam() is { } mine)
            teams.Add(mine);
        return teams;
    }

    /// <inheritdoc cref="GetFollowedCompetition"/>
    public static CSocial_follower? GetFollowedTeam(CTEAM team) => Get(N_FOLLOWER_TYPE.Team, team.id);

    public static bool IsFollowingTeam(long id_team) => id_team == MyTeamId || Get(N_FOLLOWER_TYPE.Team, id_team) is not null;

    public static bool IsFollowingPlayer(CBplayer player) => GetFollowedPlayer(player) is not null || player.Data.id_team == MyTeamId;

    /// <inheritdoc cref="GetFollowedCompetition"/>
    public static CSocial_follower? GetFollowedPlayer(CBplayer player) => Get(N_FOLLOWER_TYPE.Player, player.id);

    /// <summary>The players that the user chose, then those of his club when asked; someone may be both.</summary>
    public static List<CBplayer> GetFollowedPlayers(bool includeMyPlayers) =>
        [.. Chosen(N_FOLLOWER_TYPE.Player, DAO_Bplayer.GetBplayer), .. includeMyPlayers ? DAO_Bplayer.GetPlayersFromTeam(MyTeamId, false) : []];

    private static long MyTeamId => DAO_TEAM.GetMyTeam()?.id ?? -1;

    private static List<CCOMPETITION> MyCompetitions() => DAO_COMPETITION.GetCompetitionsFromTeam(MyTeamId, false);

    /// <summary>The things of one kind that the user chose, without those that are gone.</summary>
    private static IEnumerable<T> Chosen<T>(N_FOLLOWER_TYPE type, Func<long, T?> find) where T : DaoRow =>
        Fill().Where(row => row.follower_type == type).Select(row => find(row.id_follower)).OfType<T>();

    private static CSocial_follower? Get(N_FOLLOWER_TYPE type, long id) =>
        DB.Social_follower.WithId_follower(id).FirstOrDefault(row => row.follower_type == type);
}
