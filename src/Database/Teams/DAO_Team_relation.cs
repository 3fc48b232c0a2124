namespace Benchside.Database;

/// <summary>How the manager stands with his board, fans and players, from 0 to 99; all but the first for the user's club.</summary>
public static class DAO_Team_relation
{
    public static DaoList<CTeam_relation> Fill() => DB.Team_relation.Fill();

    public static CTeam_relation? GetRelationFromTeam(long id_team) => DB.Team_relation.WithId_team(id_team).First;

    public static short GetRelationBoard() => throw new NotImplementedException();

    public static short GetRelationFans() => throw new NotImplementedException();

    /// <summary>The senior players' mean trust in their coach; 0 without players.</summary>
    public static short GetRelationBplayers() => throw new NotImplementedException();

    public static short GetLastRelationBoard() => throw new NotImplementedException();

    public static short GetLastRelationFans() => throw new NotImplementedException();

    public static short GetLastRelationBplayers() => throw new NotImplementedException();
}
