namespace Benchside.Shell;

/// <summary>
/// An award of a league's season. A new one is a line here: its cup, the happening that tells of it, and what its winner
/// may achieve all come from that.
/// </summary>
/// <param name="Name">Ends the key of its picture.</param>
/// <param name="Stat">In which the winner leads; none for the coach, whom the table chooses.</param>
/// <param name="Happening">None where others tell of it.</param>
public sealed record SeasonAward(string Name, BplayerStatType Stat, N_HAPPEN_EVENT Happening = N_HAPPEN_EVENT.None)
{
    /// <summary>In the order in which they are presented.</summary>
    public static IReadOnlyList<SeasonAward> All { get; } =
    [
        new("mvp_season", BplayerStatType.Performance_Index_Rating, N_HAPPEN_EVENT.Player_MVP_Season)
        {
            Title = "_ui_common_MVP",
            GenericName = "mvp",
            Emblem = "star",
            Metal = Metal.Gold,
            Achievement = Achievements.KEY_FRANCHISE_PLAYER,
        },
        new("best_coach", BplayerStatType.None) { Title = "_ui_common_best_year_coach_no_gender", Emblem = "crown", Metal = Metal.Gold },
        new("young", BplayerStatType.Performance_Index_Rating, N_HAPPEN_EVENT.Player_Junior_Season)
        {
            Title = "_ui_honours_young_player",
            IsUnder23 = true,
            Emblem = "rocket",
            Metal = Metal.Bronze,
        },
        new("score", BplayerStatType.Score, N_HAPPEN_EVENT.Player_Score_Season)
        {
            Title = "_ui_honours_most_points",
            Emblem = "ball",
            MonthTitle = "Best Points",
            Achievement = Achievements.KEY_SCORING_MACHINE,
        },
        new("rebounds", BplayerStatType.Rebounds, N_HAPPEN_EVENT.Player_Rebounds_Season)
        {
            Title = "_ui_honours_most_rebounds",
            Emblem = "fist",
            MonthTitle = "Best Rebounds",
            Achievement = Achievements.KEY_REBOUNDER,
        },
        new("assists", BplayerStatType.Assists, N_HAPPEN_EVENT.Player_Assists_Season)
        {
            Title = "_ui_honours_most_assists",
            Emblem = "arrows",
            MonthTitle = "Best Pases",
            Achievement = Achievements.KEY_ASSISTS_DELIVERY,
        },
    ];

    /// <summary>Without that of the coach.</summary>
    public static IEnumerable<SeasonAward> OfPlayers => All.Where(award => award.Stat != BplayerStatType.None);

    public static SeasonAward Coach { get; } = All.First(award => award.Stat == BplayerStatType.None);

    /// <summary>After the most valuable player: who leads in one statistic is honoured too, also each month.</summary>
    public static IEnumerable<SeasonAward> Leaders => All.Where(award => award.MonthTitle is not null);

    /// <summary>The key of its name.</summary>
    public required string Title { get; init; }

    /// <summary>Ends the key of the picture that no league has for itself.</summary>
    public string GenericName { get; init; } = Name;

    public bool IsUnder23 { get; init; }

    /// <summary>On the cup.</summary>
    public required string Emblem { get; init; }

    public Metal Metal { get; init; } = Metal.Silver;

    /// <summary>The name of the month's award in the counts of what is played; null where months have none.</summary>
    public string? MonthTitle { get; init; }

    /// <summary>For a winner in the player's own club.</summary>
    public string? Achievement { get; init; }

    /// <summary>Null where the best in this have no award.</summary>
    public static SeasonAward? Of(BplayerStatType stat, bool isUnder23) =>
        OfPlayers.FirstOrDefault(award => award.Stat == stat && award.IsUnder23 == (isUnder23 && stat == BplayerStatType.Performance_Index_Rating));
}

/// <summary>Light and shadow of a cup.</summary>
public sealed record Metal(Colour Light, Colour Deep)
{
    public static readonly Metal Gold = new("#ffe39a", "#b27a1e"), Silver = new("#f2f5fa", "#808c9f"), Bronze = new("#f0b98a", "#8c4f24");
}
