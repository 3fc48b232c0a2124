namespace Benchside.Content;

/// <summary>Countries with their names of people, cities, and the conferences of the colleges.</summary>
public sealed class MakePlaces : IContentStep
{
    public void Run(World world)
    {
        foreach (var line in world.Read("countries.csv"))
            MakeCountry(world, line);
        foreach (var line in world.Read("conferences.csv"))
            World.Add(world.Data.NCAA_CONFERENCE, new CNCAA_CONFERENCE
            {
                id = line.Int("id"),
                n_ncaa_conference = (short)line.Name<N_NCAA_CONFERENCE>("name"),
                n_ncaa_region = (short)Enum.Parse<N_NCAA_REGION>(line["region"] + "_Region"),
                reputation = line.Float("reputation"),
            });
    }

    private static void MakeCountry(World world, Line line)
    {
        var country = World.Add(world.Data.COUNTRY, new CCOUNTRY
        {
            id = line.Int("id"),
            name = line["name"],
            iso = line["iso"],
            prestige = line.Short("prestige"),
            n_continent = (short)line.Name<N_CONTINENT>("continent"),
            isUE = line.Flag("eu"),
            isCotonou = line.Flag("cotonou"),
            population_ratio = line.Int("population"),
        });
        world.Names.Assign(country.id, line["names"]);
        foreach (var (name, surname) in world.Names.Rows(country.id))
            World.Add(world.Data.NAME_GENERATION, new CNAME_GENERATION { name = name, surname = surname, id_country = country.id });
    }

    /// <summary>The city of that name, which is made when it is first asked for.</summary>
    public static CCITY City(World world, string name, long country)
    {
        string key = "_city_" + World.FileName(name);
        if (world.Data.CITY.lst.FirstOrDefault(city => city.name == key && city.id_country == country) is { } known)
            return known;
        if (!world.Texts.ContainsKey(key))
            world.Text(key, name);
        return World.Add(world.Data.CITY, new CCITY { name = key, id_country = country });
    }
}
