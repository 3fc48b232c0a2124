namespace Benchside.Database;

/// <summary>How the manager stands with his board, fans and players, from 0 to 99; all but the first for the user's club.</summary>
public static class DAO_Team_relation
{
    public static DaoList<CTeam_relation> Fill() => DB.Team_relation.Fill();

    public static CTeam_relation? GetRelationFromTeam(long id_team) => DB.Team_relation.WithId_team(id_team).First;

    public static short GetRelationBoard() => Mine?.relation_board ?? 0;

    public static short GetRelationFans() => Mine?.relation_fans ?? 0;

    /// <summary>The senior players' mean trust in their coach; 0 without players.</summary>
    public static short GetRelationBplayers()
    {
        var players = DAO_TEAM.GetMyTeam() is { } team ? DAO_Bplayer.GetPlayersFromTeam(team.id, false) : [];
        return players.Length == 0 ? (short)0 : (short)players.Average(player => player.State.trust_coach);
    }

    public static short GetLastRelationBoard() => Mine?.last_relation_board ?? 0;

    public static short GetLastRelationFans() => Mine?.last_relation_fans ?? 0;

    public static short GetLastRelationBplayers() => Mine?.last_relation_bplayers ?? 0;

    private static CTeam_relation? Mine => DAO_TEAM.GetMyTeam() is { } team ? GetRelationFromTeam(team.id) : null;
}
