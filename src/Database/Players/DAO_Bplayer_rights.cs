namespace Benchside.Database;

public static class DAO_Bplayer_rights
{
    public static DaoList<CBplayer_rights> Fill() => DB.Bplayer_rights.Fill();

    public static CBplayer_rights? GetBplayer_rights(long id_bplayer_rights) => DB.Bplayer_rights.GetId(id_bplayer_rights);

    public static CBplayer_rights? GetRightsFromBplayer(long id_bplayer) => DB.Bplayer_rights.WithId_bplayer(id_bplayer).First;

    /// <summary>Whether the club can't sign him since another one of the NBA has the rights to him.</summary>
    public static bool IsHeldFrom(long id_team, CBplayer player) => GetRightsFromBplayer(player.id) is { id_team_nba: > 0 } rights
        && rights.id_team_nba != id_team && DAO_TEAM.IsNBATeam(id_team);

    /// <summary>The players whom no other NBA club may sign.</summary>
    public static List<CBplayer> GetBplayersWithNbaRightsFromTeam(long id_team) =>
        [.. DB.Bplayer_rights.WithId_team_nba(id_team).Select(row => DAO_Bplayer.GetBplayer(row.id_bplayer)).OfType<CBplayer>()];
}
