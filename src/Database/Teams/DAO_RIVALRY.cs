namespace Benchside.Database;

public static class DAO_RIVALRY
{
    public static DaoList<CRIVALRY> Fill() => DB.RIVALRY.Fill();

    public static N_RIVALRY_TYPE GetTeamsRivalry(long id_team_a, long id_team_b) => throw new NotImplementedException();

    public static bool IsTeamRival(long id_team_a, long id_team_b) => GetTeamsRivalry(id_team_a, id_team_b) != N_RIVALRY_TYPE.None;

    public static string GetRivalryName(N_RIVALRY_TYPE rivalry_type) => throw new NotImplementedException();

    public static List<(CTEAM? team, N_RIVALRY_TYPE type)> GetRivalsFromTeam(long id_team) => throw new NotImplementedException();
}
