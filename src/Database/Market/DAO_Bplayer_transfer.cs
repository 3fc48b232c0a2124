namespace Benchside.Database;

/// <summary>Where players have moved. A renewal stands as a transfer from a club to itself.</summary>
public static class DAO_Bplayer_transfer
{
    public static DaoList<CBplayer_transfer> Fill() => DB.Bplayer_transfer.Fill();

    public static Rows<CBplayer_transfer> GetBplayer_transfersByBplayer(long id_bplayer) => DB.Bplayer_transfer.WithId_bplayer(id_bplayer);

    public static bool HasAnyTransferRegistry(long id_bplayer) => GetBplayer_transfersByBplayer(id_bplayer).Count > 0;

    /// <summary>The arrivals at the clubs of a competition; loans are left out.</summary>
    /// <param name="season">The year in which the season starts.</param>
    /// <param name="group">0 for every group.</param>
    public static List<CBplayer_transfer> GetBplayer_transfersByCompetitionAndSeason(long id_competition, int season, int group, bool excludeResigns) =>
        throw new NotImplementedException();

    /// <summary>A club's arrivals and departures together; loans are left out.</summary>
    /// <param name="season">The year in which the season starts.</param>
    public static List<CBplayer_transfer> GetBplayer_transfersByTeamAndSeason(long id_team, int season, bool excludeResigns) =>
        throw new NotImplementedException();

    /// <summary>The latest transfer that brought the player to the club; null when none did.</summary>
    public static CBplayer_transfer? GetBplayer_transfer_BplayerArrivedAtTeam(long id_bplayer, long id_team) => throw new NotImplementedException();
}
