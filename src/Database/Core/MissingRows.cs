namespace Benchside.Database;

/// <summary>
/// Older saves, and mods that bring clubs of their own, lack rows that every club, arena and competition has.
/// They are added once, when a database becomes current, so that nobody who reads has to write.
/// </summary>
public static class MissingRows
{
    private const short Reputation = 50;
    private const int Seats = 5000;

    public static void Add()
    {
        foreach (var team in DB.TEAM.Fill())
            if (DAO_Team_data.GetTeam_dataFromIdTeam(team.id) is null)
                DAO_Insert.Team_data(new() { id_team = team.id, reputation = Reputation });
        foreach (var arena in DB.ARENA.Fill())
            if (DAO_Arena_data.GetArena_dataFromIdArena(arena.id) is null)
                DAO_Insert.Arena_data(new() { id_arena = arena.id, stands_capacity = Seats });
        // Not playable, for the whole season.
        foreach (var competition in DB.COMPETITION.Fill())
            if (DAO_Competition_data.GetCompetition_dataFromIdCompetition(competition.id) is null)
                DAO_Insert.Competition_data(
                    new() { id_competition = competition.id, date = DAO_Save_game.GetInitialSeasonDate(), date_signings = DAO_Save_game.GetLastSeasonDate() });
    }
}
