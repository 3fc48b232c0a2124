namespace Benchside.Database;

public static class DAO_Training_individual
{
    public static DaoList<CTraining_individual> Fill() => DB.Training_individual.Fill();

    /// <summary>Null for a player who trains with his squad.</summary>
    public static CTraining_individual? GetIndividualTrainingFromPlayer(long id_player) =>
        DB.Training_individual.WithId_bplayer(id_player).First;

    /// <summary>Only of players who are in that squad today.</summary>
    public static List<CTraining_individual> GetIndividualTrainingsFromTeam(long id_team, bool junior) =>
    [
        .. DB.Training_individual.WithId_team(id_team).Where(row =>
            DAO_Bplayer.GetBplayer(row.id_bplayer)?.Data is { } data && data.id_team == id_team && data.junior == junior),
    ];
}
