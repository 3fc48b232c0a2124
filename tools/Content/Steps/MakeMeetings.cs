namespace Benchside.Content;

/// <summary>Where clubs meet outside the fixtures: pre-season camps, and whom they cannot stand.</summary>
public sealed class MakeMeetings : IContentStep
{
    public void Run(World world)
    {
        foreach (var line in world.Read("camps.csv"))
            World.Add(world.Data.STAGE, new CSTAGE
            {
                id = line.Int("id"),
                id_city = MakePlaces.City(world, line["city"], world.Country(line, "country").id).id,
                id_team = line.Int("club"),
                id_arena = line.Int("club"),
                photo = World.FileName(line["city"]),
            });
        foreach (var table in world.LastTable.Values)
            AddRivals(world, table);
    }

    /// <summary>Neighbours in a city play derbies; the best have fought each other for titles as long as anybody can remember.</summary>
    private static void AddRivals(World world, List<ClubSource> table)
    {
        foreach (var (place, club) in table.Index())
            foreach (var (distance, other) in table.Skip(place + 1).Index())
            {
                bool derby = club.City.Length > 0 && club.City == other.City;
                bool old = distance == 0 && place % 2 == 0 && place < table.Count / 2 && (club.Conference == 0 || club.Conference == other.Conference);
                if (derby || old || (place == 0 && distance == 1))
                    World.Add(world.Data.RIVALRY, new CRIVALRY
                    {
                        id_team_a = club.Team.id,
                        id_team_b = other.Team.id,
                        n_rivalry_type = (short)(derby ? N_RIVALRY_TYPE.Derbi : N_RIVALRY_TYPE.Historical),
                    });
            }
    }
}
