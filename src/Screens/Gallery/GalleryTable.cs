/*
 * Shows made-up players in a table whose heads sort it. Page makes the players and gives them to
 * the list, BuildRow makes the widgets of a row, and Fill writes a player into them. A click on a
 * head replaces the list's items with a newly sorted copy. The sixteen columns are known by
 * position only: the widths, the heads, the order in BuildRow and the numbers in Key must change
 * together.
 */
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The heaviest thing that screens show: a sorted table of players with sixteen columns.</summary>
public static class GalleryTable
{
    /// <summary>
    /// Used by the head and by the rows alike, which is what keeps the titles over their values.
    /// </summary>
    private static readonly Flow Columns = Flow.Columns(40, 0, 44, 54, 46, 74, 56, 112, 118, 64, 84, 56, 56, 56, 104, 64);

    private static readonly string[] Heads =
    [
        "#", "Player", "Nat", "Pos", "Age", "Height", "Ovr", "Potential", "Energy", "Morale", "Form", "Pts", "Reb", "Ast", "Salary",
        "Until",
    ];

    private static readonly Template<GalleryRow> Row = new("player", BuildRow);

    public static Panel Page(int players = 50)
    {
        var list = List<GalleryPlayer, GalleryRow>(Row, (row, player) => row.Fill(player));
        var all = GalleryPlayer.Make(players);
        list.Items = all;
        // Each head keeps its own direction. The first click on it sorts from high to low, the
        // next from low to high, and clicks on other heads leave that state alone.
        var heads = Heads.Select((title, column) =>
        {
            var head = Text(title, "head").Aligned(column is 1 ? Align.Start : column == 14 ? Align.End : Align.Centre);
            bool down = false;
            head.Object.Add(new Button()).Clicked += () =>
            {
                down = !down;
                // Sorts from the untouched list, and LINQ's sorting is stable, so equal players
                // stay in the order of their numbers whatever was sorted before. Nat and Form have
                // no key of their own and sort by Overall, as Ovr does.
                list.Items = [.. down ? all.OrderByDescending(player => player.Key(column)) : all.OrderBy(player => player.Key(column))];
            };
            return head;
        });
        return Box("card", Flow.Column, Box("head", Columns, [.. heads]), list.Named("players")).Pad(8).Gap(4);
    }

    private static GalleryRow BuildRow()
    {
        static Text Number(string style = "table") => Text(null, style).Aligned(Align.Centre);
        var row = new GalleryRow
        {
            Number = Number("note"),
            Name = Text(null, "name"),
            Nation = Image(null, 24, 16).Middle(),
            Position = Number(),
            Age = Number(),
            Height = Number(),
            Overall = Number("name"),
            Potential = Stars().Middle(),
            Energy = Bar(),
            EnergyNumber = Number("note").Aligned(Align.End),
            Morale = Image(null, 20, 20).Middle(),
            Form = Spark(),
            Points = Number(),
            Rebounds = Number(),
            Assists = Number(),
            Salary = Text(null, "table").Aligned(Align.End),
            Until = Number("note"),
        };
        // The text sits inside a chip, and the row keeps both: Fill sets the value on the one and
        // the background on the other. Both boxes must be set before Fill runs, which relies on
        // them not being null.
        var position = Chip(row.Position).Middle().Pad((8, 2)).Size(42);
        row.PositionChip = position;
        row.OverallBox = Chip(row.Overall).Middle().Size(42);
        // Sixteen children in the order of the heads. Energy's bar and number share one cell, and
        // that needs the full name Engine.Build.Row, since the field Row hides the imported method
        // here.
        var line = Box("row", Columns,
            row.Number, row.Name, row.Nation, position, row.Age, row.Height, row.OverallBox, row.Potential,
            Engine.Build.Row(8, row.Energy.Grow(), row.EnergyNumber.Size(26)), row.Morale, row.Form, row.Points, row.Rebounds, row.Assists,
            row.Salary, row.Until);
        line.Object.Add(new Button());
        return row.On(line);
    }
}

/// <summary>
/// Holds the widgets of one table row, so that Fill can change them without building or searching
/// for anything.
/// </summary>
public sealed class GalleryRow : Component
{
    public required Text Number { get; init; }
    public required Text Name { get; init; }
    public required Image Nation { get; init; }
    public required Text Position { get; init; }
    public required Text Age { get; init; }
    public required Text Height { get; init; }
    public required Text Overall { get; init; }
    public required Slider Potential { get; init; }
    public required Slider Energy { get; init; }
    public required Text EnergyNumber { get; init; }
    public required Image Morale { get; init; }
    public required Spark Form { get; init; }
    public required Text Points { get; init; }
    public required Text Rebounds { get; init; }
    public required Text Assists { get; init; }
    public required Text Salary { get; init; }
    public required Text Until { get; init; }
    public Panel? PositionChip { get; set; }
    public Panel? OverallBox { get; set; }

    /// <summary>
    /// Sets every value and colour that depends on the player, with no branch that leaves one out.
    /// A row filled a second time thus keeps nothing of the player before; a new widget must be set
    /// here too.
    /// </summary>
    public void Fill(GalleryPlayer player)
    {
        Number.Value = player.Number.ToString();
        Name.Value = player.Name;
        Nation.Picture = player.Nation;
        Position.Value = player.Position;
        Age.Value = player.Age.ToString();
        Height.Value = $"{player.Height} cm";
        Overall.Value = player.Overall.ToString();
        // Turns potential into stars: 95 gives 5, 70 gives 2.5, and 45 would give none.
        Potential.SetQuietly((player.Potential - 45) / 10f);
        Energy.SetQuietly(player.Energy);
        // Energy goes up to 100, so the limit of 101 keeps it from being graded "elite".
        Energy.Colour = Grade(player.Energy, 50, 75, 101);
        EnergyNumber.Value = player.Energy.ToString();
        Morale.Picture = player.Morale switch { 0 => "sad", 1 => "calm", _ => "happy" };
        Morale.Tint = player.Morale switch { 0 => "bad", 1 => "fair", _ => "good" };
        Form.Values = player.Form;
        Points.Value = player.Points.ToString("0.0");
        Rebounds.Value = player.Rebounds.ToString("0.0");
        Assists.Value = player.Assists.ToString("0.0");
        // Salary counts in thousands: 640 becomes "€ 640 K" and 7980 becomes "€ 7.98 M".
        Salary.Value = player.Salary >= 1000 ? $"€ {player.Salary / 1000f:0.00} M" : $"€ {player.Salary} K";
        Until.Value = player.Until.ToString();
        Colour position = player.Position switch { "PG" or "SG" => "blue", "C" => "#b78bff", _ => "#7fd88f" };
        PositionChip!.Fill = position.WithAlpha(0.15f);
        Position.Colour = position;
        OverallBox!.Fill = Grade(player.Overall, 63, 74, 84);
    }

    /// <summary>
    /// The limits belong to the higher grade and are tried from the top, so they must rise from
    /// fair to elite. With 63, 74 and 84, a value of 84 is elite, 83 good, 73 fair and 62 bad.
    /// </summary>
    private static Colour Grade(int value, int fair, int good, int elite) => value >= elite ? "elite" : value >= good ? "good" : value >= fair ? "fair" : "bad";
}

/// <summary>
/// One made-up player, with Key giving the value for each column and Make creating the list. The
/// record is not changed after that, so sorted lists can share the same players.
/// </summary>
public sealed record GalleryPlayer(int Number, string Name, Picture Nation, string Position, int Age, int Height, int Overall, int Potential,
    int Energy, int Morale, float[] Form, float Points, float Rebounds, float Assists, int Salary, int Until)
{
    private static readonly string[] First =
    [
        "Marcus", "Jonas", "Darius", "Owen", "Şahin", "Erik", "Malik", "Emre", "Tomás", "Andrej", "Rui", "Lukas", "Mateo", "Theo",
    ];

    private static readonly string[] Last =
    [
        "Brandt", "Yıldız", "Zieliński", "Castellano", "Kovač", "Duarte", "Lindqvist", "Adeyemi", "Hale", "Sorensen", "Nakamura",
        "Ferreira", "Văn Minh", "Whitlock",
    ];

    private static readonly Picture[] Nations =
    [
        Flag("#1f3fa0", "#ffffff", "#e3343f"),
        Flag("#0f9150", "#ffffff", "#d3303a"),
        Flag("#15171c", "#dd1f26", "#ffce2e"),
        Flag("#108a52", "#ffffff", "#108a52"),
    ];

    /// <summary>What the column sorts by.</summary>
    public IComparable Key(int column) => column switch
    {
        0 => Number,
        1 => Name,
        3 => Position,
        4 => Age,
        5 => Height,
        7 => Potential,
        8 => Energy,
        9 => Morale,
        11 => Points,
        12 => Rebounds,
        13 => Assists,
        14 => Salary,
        15 => Until,
        _ => Overall,
    };

    /// <summary>
    /// Fills the whole box with the middle colour first, then covers the left and right thirds, 8
    /// of 24 pixels each.
    /// </summary>
    private static Picture Flag(Colour a, Colour b, Colour c) => Picture.Drawn(24, 16, (g, box) =>
    {
        float third = box.Width / 3;
        g.Fill(box, b, 3);
        g.Fill(box with { Right = box.Left + third }, a, 0);
        g.Fill(box with { Left = box.Right - third }, c, 0);
    });

    /// <summary>
    /// Starts from the same number each time, so equal counts give equal players. The draws are
    /// taken in the order they are written, so one more or one less changes everything that
    /// follows.
    /// </summary>
    public static List<GalleryPlayer> Make(int count)
    {
        var random = new RandomSource(5);
        return [.. Enumerable.Range(1, count).Select(i =>
        {
            // Quality falls as the number rises. The product is divided in whole numbers, so of 50
            // players the first starts from 92 and the last from 54, before a small random shift
            // and the limits of 50 and 95. A count of 0 gives an empty list and does not reach the
            // division.
            int overall = Math.Clamp(92 - i * 38 / count + random.Next(-2, 3), 50, 95), place = random.Next(5);
            // Runs from about 0.11 at 50 to 1.11 at 95 and scales points, rebounds and assists.
            // Salary takes its third power, so it climbs steeply: an overall of 90 gives 1 and a
            // salary of 7980.
            float star = (overall - 45) / 45f;
            return new GalleryPlayer(i, $"{random.Pick(First)} {random.Pick(Last)}", random.Pick(Nations),
                new[] { "PG", "SG", "SF", "PF", "C" }[place], random.Next(18, 36),
                184 + place * 6 + random.Next(-4, 6), overall, Math.Min(95, overall + random.Next(12)), random.Next(35, 101), random.Next(3),
                [.. Enumerable.Range(0, 8).Select(_ => random.NextSingle())],
                star * random.Next(15f, 26f), star * random.Next(3f, 11f), star * random.Next(1f, 9f), (int)(star * star * star * 780 + 18) * 10,
                random.Next(2027, 2032));
        })];
    }
}
