namespace Benchside.Database;

public static class DAO_Training_team
{
    public static DaoList<CTraining_team> Fill() => DB.Training_team.Fill();

    /// <summary>Null for a computer club, and until the user's club has first needed the plan.</summary>
    public static CTraining_team? GetTrainingFromTeam(long id_team, bool junior) =>
        DB.Training_team.WithId_team(id_team).FirstOrDefault(row => row.junior == junior);
}
