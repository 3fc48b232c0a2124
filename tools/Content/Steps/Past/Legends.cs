namespace Benchside.Content;

/// <summary>A player whom a club's people still talk about.</summary>
public sealed record Legend(CRetired_bplayer Row, ClubSource Club, int From, int To, int Shirt)
{
    /// <summary>Titles and awards that he had a part in.</summary>
    public int Honours { get; set; }
}

/// <summary>The retired players of the past, made when an honour needs somebody to hold it.</summary>
public sealed class Legends(World world)
{
    /// <summary>Ids that players of today don't have, and that no later one will be given.</summary>
    private const long FirstOriginal = 40_000;

    private readonly Dictionary<long, List<Legend>> _byClub = [];
    private readonly HashSet<string> _names = [];
    private readonly HashSet<(long Club, string Surname)> _shown = [];

    public IEnumerable<Legend> All => _byClub.Values.SelectMany(legends => legends);

    public IReadOnlyList<Legend> Of(ClubSource club) => _byClub.GetValueOrDefault(club.Team.id) ?? [];

    /// <summary>Somebody who played there in that season and has retired since.</summary>
    public Legend At(ClubSource club, int season)
    {
        var random = World.Random("legend", club.Team.id * 10_000 + season);
        var there = Of(club).Where(legend => legend.From <= season && season < legend.To).ToList();
        return there.Count > 0 && random.Chance(82) ? random.Pick(there) : Make(club, season, random);
    }

    private Legend Make(ClubSource club, int season, RandomSource random)
    {
        bool college = club.Conference > 0;
        int last = world.FirstSeason - 1;
        int from = season - random.Next(college ? 3 : 7), to = Math.Min(last, from + (college ? 4 : random.Next(6, 14)));
        long country = random.Chance(college ? 90 : 66) ? club.Team.id_country
            : MakePlayers.Origin(world, world.Data.COUNTRY.GetId(club.Team.id_country)!.name!, random);
        var (name, surname, pool) = world.Names.Draw(random, country);
        while (!_names.Add(name + surname) || !_shown.Add((club.Team.id, surname)))
            (name, surname, pool) = world.Names.Draw(random, country);
        var looks = new CBplayer();
        PlayerMaker.Looks(looks, 36, pool, random);
        var row = World.Add(world.Data.Retired_bplayer, new CRetired_bplayer
        {
            name = name,
            surname = surname.ToUpper(),
            nickname = surname.ToUpper(),
            average = (float)Math.Round(club.Rating + random.Next(-1.5f, 6f), 1),
            id_country = country,
            n_bplayer_position = (short)random.Next(1, 6),
            photo = "",
            id_bplayer_original = FirstOriginal + world.Data.Retired_bplayer.Count,
            n_bplayer_skin_color = looks.n_bplayer_skin_color,
            n_bplayer_hair_color = looks.n_bplayer_hair_color,
            n_bplayer_hair_type = looks.n_bplayer_hair_type,
            n_bplayer_beard_type = looks.n_bplayer_beard_type,
        });
        var legend = new Legend(row, club, from, Math.Max(to, season + 1), FreeShirt(club, random));
        if (!_byClub.TryGetValue(club.Team.id, out var legends))
            _byClub[club.Team.id] = legends = [];
        legends.Add(legend);
        return legend;
    }

    /// <summary>A number that nobody of today's squad wears, so that it can hang under the roof.</summary>
    private int FreeShirt(ClubSource club, RandomSource random)
    {
        var worn = world.Data.Bplayer_data.WithId_team(club.Team.id).Select(data => (int)data.dorsal)
            .Concat(Of(club).Select(legend => legend.Shirt)).ToHashSet();
        int shirt = random.Next(4, 16);
        while (worn.Contains(shirt))
            shirt = random.Next(0, 56);
        return shirt;
    }
}
