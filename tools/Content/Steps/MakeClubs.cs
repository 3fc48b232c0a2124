namespace Benchside.Content;

/// <summary>The clubs of each league's list with their arenas, colours and presidents, and last season's tables.</summary>
public sealed class MakeClubs : IContentStep
{
    public void Run(World world)
    {
        var colours = world.Read("colours.csv").ToDictionary(line => line["name"], line => line["code"]);
        foreach (var league in world.Read("leagues.csv"))
        {
            var competition = world.Data.COMPETITION.GetId(league.Int("id"))!;
            var clubs = world.Read($"clubs/{league["clubs"]}.csv").Select(line => Make(world, competition, line, colours)).ToList();
            var random = World.Random("last table", competition.id);
            world.LastTable[competition.id] = [.. clubs.Select(club => (club, form: club.Rating + random.Next(-2f, 2f)))
                .OrderByDescending(x => x.form).Select(x => x.club)];
        }
    }

    private static ClubSource Make(World world, CCOMPETITION league, Line line, Dictionary<string, string> colours)
    {
        string Colour(string column) => colours.TryGetValue(line[column], out string? code) ? code : throw line.Fault(column, "no colour of that name");

        var data = world.Data;
        long id = line.Int("id");
        string first = Colour("colour"), second = Colour("second_colour");
        var arena = World.Add(data.ARENA, new CARENA { id = id, name = line["arena"] });
        World.Add(data.Arena_data, new CArena_data { id = id, id_arena = arena.id, stands_capacity = line.Int("seats") });
        var president = world.Names.Draw(World.Random("president", id), league.id_country);
        var team = World.Add(data.TEAM, new CTEAM
        {
            id = id,
            id_country = league.id_country,
            name = line["name"],
            name_short = line["short"],
            acronym = line["acronym"],
            image_folder = World.FileName(league.name_short!),
            image_name = World.FileName(line["name"]),
            team_color_1 = first,
            team_color_2 = second,
            team_color_shirt_text = Contrast(first, second) >= 2.2 ? second : Light(first) > 0.4 ? "1A1A1A" : "FFFFFF",
            // Away they play in white, or in their second colour when they are white themselves.
            team_color_second_shirt = Light(first) > 0.7 ? second : Light(second) > 0.7 ? second : "FFFFFF",
            id_arena = arena.id,
            president = $"{president.Name} {president.Surname}",
        });
        long conference = 0;
        if (line.Has("conference"))
        {
            conference = (long)line.Name<N_NCAA_CONFERENCE>("conference");
            float reputation = data.NCAA_CONFERENCE.GetId(conference)!.reputation;
            World.Add(data.Team_data_ncaa, new CTeam_data_ncaa
            {
                id = id,
                id_team = id,
                id_ncaa_conference = conference,
                season_reputation = (int)((reputation + line.Int("rating")) / 2),
            });
        }
        if (line["city"].Length > 0)
            MakePlaces.City(world, line["city"], league.id_country);
        return world.Clubs[id] = new ClubSource(team, line["city"], line.Int("rating"), league.id, conference);
    }

    private static double Contrast(string one, string other)
    {
        double a = Light(one) + 0.05, b = Light(other) + 0.05;
        return Math.Max(a, b) / Math.Min(a, b);
    }

    /// <summary>How bright a colour looks, from 0 to 1.</summary>
    private static double Light(string code)
    {
        double Part(int at) => Math.Pow(Convert.ToInt32(code.Substring(at, 2), 16) / 255.0, 2.2);
        return 0.2126 * Part(0) + 0.7152 * Part(2) + 0.0722 * Part(4);
    }
}
