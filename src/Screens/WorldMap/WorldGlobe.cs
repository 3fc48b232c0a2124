using System.Globalization;
using System.Numerics;

namespace Benchside.Screens;

/// <summary>The world as a ball with tiles for its land, each of which belongs to a country. Made once, when it is first shown.</summary>
internal sealed class WorldGlobe
{
    public const float Radius = 10;

    /// <summary>Between two tiles of a row, and between two rows, in degrees.</summary>
    private const float Step = 0.95f, RowStep = Step * 0.866f;

    /// <summary>Degrees of latitude within which each piece of land has a place.</summary>
    private const float FarthestPlace = 16;

    private const string Sea = "", Nobody = "-";

    private static WorldGlobe? _made;

    private readonly string[][] _owners = new string[(int)(180 / RowStep)][];

    static WorldGlobe() => Statics.OnReset(() => _made = null);

    private WorldGlobe()
    {
        var shapes = Lines(WorldShapes.Coasts).Select(line => new Shape(line.StartsWith('~'), [.. Points(line.TrimStart('~'))])).ToArray();
        var places = Lines(WorldShapes.Places).SelectMany(line =>
            Points(line[(line.IndexOf(' ') + 1)..]).Select(at => (Owner: line[..line.IndexOf(' ')], At: at, Way: WayTo(at.X, at.Y)))).ToArray();
        Parallel.For(0, _owners.Length, row =>
        {
            _owners[row] = new string[TilesOf(row)];
            var shores = Array.ConvertAll(shapes, shape => (shape.IsWater, shape.ShoresAt(LatitudeOf(row))));
            var near = Array.FindAll(places, place => MathF.Abs(place.At.Y - LatitudeOf(row)) < FarthestPlace);
            for (int tile = 0; tile < _owners[row].Length; tile++)
            {
                var at = PlaceOf(row, tile);
                _owners[row][tile] = IsLand(shores, at.X) ? Nearest(near, WayTo(at.X, at.Y)) : Sea;
            }
        });
        // Islands are smaller than a tile, and so are some countries. The middle of a country is always its own.
        foreach (var place in places)
        {
            ref string owner = ref OwnerOf(place.At);
            if (owner == Sea)
                owner = place.Owner;
        }
        foreach (var place in places.Where(place => place.Owner != Nobody).DistinctBy(place => place.Owner))
            OwnerOf(place.At) = place.Owner;
        var middles = places.DistinctBy(place => place.Owner).ToDictionary(place => place.Owner, place => place.At);
        var tilesOf = Enumerable.Range(0, _owners.Length).SelectMany(row => Enumerable.Range(0, _owners[row].Length).Select(tile => (row, tile)))
            .Where(at => _owners[at.row][at.tile] != Sea).ToLookup(at => _owners[at.row][at.tile]);
        Lands = [.. tilesOf.AsParallel().AsOrdered().Select(tiles => new Land(tiles.Key == Nobody ? "" : tiles.Key, Build(tiles),
            middles[tiles.Key], tiles.Count()))];
    }

    /// <param name="Iso">The three letters of the country; empty for land that belongs to none of the game's.</param>
    /// <param name="Middle">Longitude and latitude.</param>
    public sealed record Land(string Iso, Mesh Mesh, Vector2 Middle, int Tiles);

    public static WorldGlobe Shared => _made ??= new();

    public IReadOnlyList<Land> Lands { get; }

    /// <summary>From the middle of the world to a place on it.</summary>
    public static Vector3 WayTo(float longitude, float latitude)
    {
        var (sin, cos) = MathF.SinCos(latitude * MathF.PI / 180);
        var (east, north) = MathF.SinCos(longitude * MathF.PI / 180);
        return new(cos * east, sin, cos * north);
    }

    /// <summary>The country at a place, or one whose shore is near; null on the open sea.</summary>
    public string? OwnerAt(Vector3 way)
    {
        const float reach = 1.6f;
        float longitude = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, latitude = MathF.Asin(Math.Clamp(way.Y, -1, 1)) * 180 / MathF.PI;
        var (own, tile) = TileAt(longitude, latitude);
        if (_owners[own][tile] is not (Sea or Nobody) and var owner)
            return owner;
        if (_owners[own][tile] == Nobody)
            return null;
        string? nearest = null;
        float best = MathF.Cos(reach * MathF.PI / 180);
        for (int row = Math.Max(0, own - 2); row <= Math.Min(_owners.Length - 1, own + 2); row++)
            for (int i = 0; i < _owners[row].Length; i++)
                if (_owners[row][i] is not (Sea or Nobody) and var near && PlaceOf(row, i) is var at
                    && Vector3.Dot(WayTo(at.X, at.Y), way) is var closeness && closeness > best)
                    (nearest, best) = (near, closeness);
        return nearest;
    }

    private ref string OwnerOf(Vector2 at)
    {
        var (row, tile) = TileAt(at.X, at.Y);
        return ref _owners[row][tile];
    }

    private static IEnumerable<string> Lines(string text) => text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private static IEnumerable<Vector2> Points(string text) => text.Split(',').Select(point =>
    {
        string[] numbers = point.Trim().Split(' ');
        return new Vector2(float.Parse(numbers[0], CultureInfo.InvariantCulture), float.Parse(numbers[1], CultureInfo.InvariantCulture));
    });

    private static float LatitudeOf(int row) => (row + 0.5f) * RowStep - 90;

    private static int TilesOf(int row) => Math.Max(1, (int)MathF.Round(360 * MathF.Cos(LatitudeOf(row) * MathF.PI / 180) / Step));

    /// <summary>Every other row is moved by half a tile, as in a honeycomb.</summary>
    private static Vector2 PlaceOf(int row, int tile) => new((tile + row % 2 * 0.5f) * 360 / TilesOf(row) - 180, LatitudeOf(row));

    private static (int Row, int Tile) TileAt(float longitude, float latitude)
    {
        int row = Math.Clamp((int)((latitude + 90) / RowStep), 0, (int)(180 / RowStep) - 1), count = TilesOf(row);
        int tile = (int)MathF.Round((longitude + 180) / 360 * count - row % 2 * 0.5f) % count;
        return (row, tile < 0 ? tile + count : tile);
    }

    private static string Nearest((string Owner, Vector2 At, Vector3 Way)[] places, Vector3 way)
    {
        string nearest = Nobody;
        float best = -2;
        foreach (var (owner, _, place) in places)
            if (Vector3.Dot(place, way) is var closeness && closeness > best)
                (nearest, best) = (owner, closeness);
        return nearest;
    }

    /// <param name="shores">Of each shape, where its outline crosses the latitude.</param>
    private static bool IsLand((bool IsWater, float[] Shores)[] shores, float longitude)
    {
        bool isLand = false;
        foreach (var (isWater, crossings) in shores)
        {
            // An outline may go on beyond the line where the date changes.
            if (!IsBetween(crossings, longitude) && !IsBetween(crossings, longitude + 360))
                continue;
            if (isWater)
                return false;
            isLand = true;
        }
        return isLand;
    }

    private static bool IsBetween(float[] crossings, float longitude)
    {
        bool isBetween = false;
        foreach (float crossing in crossings)
            isBetween ^= longitude < crossing;
        return isBetween;
    }

    /// <summary>Six-sided tiles just above the ball, with a little room between them.</summary>
    private static Mesh Build(IEnumerable<(int Row, int Tile)> tiles)
    {
        const float size = Step / 1.732f * 0.97f * MathF.PI / 180 * Radius, height = Radius * 1.003f;
        var builder = new MeshBuilder();
        var turns = Enumerable.Range(0, 6).Select(i => MathF.SinCos((i + 0.5f) * MathF.PI / 3)).ToArray();
        Span<Vertex> corners = stackalloc Vertex[6];
        foreach (var (row, tile) in tiles)
        {
            var at = PlaceOf(row, tile);
            var up = WayTo(at.X, at.Y);
            var east = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, up));
            var north = Vector3.Cross(up, east);
            for (int i = 0; i < 6; i++)
                corners[i] = new(up * height + (east * turns[i].Cos + north * turns[i].Sin) * size, up, Vector3.One, default);
            builder.Face(corners[0], corners[1], corners[2], corners[3]).Face(corners[0], corners[3], corners[4], corners[5]);
        }
        return builder.Build();
    }

    private sealed record Shape(bool IsWater, Vector2[] Points)
    {
        /// <summary>The longitudes at which the outline crosses a latitude.</summary>
        public float[] ShoresAt(float latitude)
        {
            var shores = new List<float>();
            for (int i = 0, last = Points.Length - 1; i < Points.Length; last = i++)
                if (Points[i].Y > latitude != Points[last].Y > latitude)
                    shores.Add((Points[last].X - Points[i].X) * (latitude - Points[i].Y) / (Points[last].Y - Points[i].Y) + Points[i].X);
            return [.. shores];
        }
    }
}
