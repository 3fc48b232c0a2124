namespace Benchside.Database;

/// <summary>The planned substitutions. Rows are used again and again: one without a player is free.</summary>
public static class DAO_Team_quarter_change
{
    public static DaoList<CTeam_quarter_change> Fill() => DB.Team_quarter_change.Fill();

    /// <summary>The free rows too.</summary>
    public static Rows<CTeam_quarter_change> GetAllAvailableChangesFromTeam(long id_team) => DB.Team_quarter_change.WithId_team(id_team);

    public static List<CTeam_quarter_change> GetMatchChangesFromTeam(long id_team) =>
        [.. GetAllAvailableChangesFromTeam(id_team).Where(change => change.id_bplayer_in > 0)];
}
