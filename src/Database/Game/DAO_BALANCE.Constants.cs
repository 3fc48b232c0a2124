namespace Benchside.Database;

/// <summary>The constants that no data file changes.</summary>
public static partial class DAO_BALANCE
{
    public static class NBA
    {
        /// <summary>Lots of the clubs in the lottery, the worst first, out of 1001.</summary>
        public static IReadOnlyList<int> draft_lottery_numbers { get; } = [140, 140, 140, 115, 115, 90, 75, 45, 45, 45, 18, 18, 10, 5];

        /// <summary>A year's pay of the first thirty picks.</summary>
        public static IReadOnlyList<long> rookie_salaries { get; } =
        [
            8375100, 7493400, 6729300, 6067000, 5494100, 4990000, 4555300, 4173200, 3836000, 3644200,
            3462000, 3289000, 3124500, 2968500, 2819700, 2678900, 2544800, 2417700, 2308800, 2216400,
            2127700, 2042700, 1961100, 1882700, 1807200, 1747400, 1696900, 1686400, 1674300, 1662100,
        ];

        /// <summary>Countries that send more prospects to the draft than others.</summary>
        public static IReadOnlyList<long> best_countries_draft_outside_USA { get; } = [16, 60];
    }

    public static class Countries_Ids
    {
        /// <summary>Rows that stand for several countries, for leagues across borders. Nobody has such a nationality.</summary>
        public static IReadOnlyList<long> grouped_countries { get; } = [224, 107, 168];
    }

    public static class Arena
    {
        /// <summary>What a museum takes in, as a share of the match tickets, by its level from 1.</summary>
        public static IReadOnlyList<float> Arena_Museum_Ticket_Percentage { get; } = [0, 0, 0.03f, 0.05f, 0.10f];

        public static IReadOnlyDictionary<N_ARENA_EQUIPMENT_TYPE, Equipment> Equipments { get; } = new Dictionary<N_ARENA_EQUIPMENT_TYPE, Equipment>
        {
            [N_ARENA_EQUIPMENT_TYPE.Parking] = new(50_000, 100_000, 200_000, 500_000, 21, 42, 84, 136),
            [N_ARENA_EQUIPMENT_TYPE.DressingRoom] = new(),
            [N_ARENA_EQUIPMENT_TYPE.Lighting] = new(50_000, 100_000, 200_000, 500_000, 21, 42, 84, 136),
            [N_ARENA_EQUIPMENT_TYPE.Scoreboard] = new(40_000, 80_000, 180_000, 500_000, 21, 42, 70, 105),
            [N_ARENA_EQUIPMENT_TYPE.Museum] = new(160_000, 220_000, 500_000, 3_000_000, 41, 82, 140, 205),
        };

        /// <summary>What it takes to raise an equipment to the levels 2 to 5: money, days of building, and seats in the arena.</summary>
        public sealed record Equipment(
            int Cost_Build_2 = 60_000, int Cost_Build_3 = 120_000, int Cost_Build_4 = 200_000, int Cost_Build_5 = 300_000,
            int Time_Build_2 = 21, int Time_Build_3 = 42, int Time_Build_4 = 70, int Time_Build_5 = 105,
            int MinStands_For_2 = 3_000, int MinStands_For_3 = 5_000, int MinStands_For_4 = 8_000, int MinStands_For_5 = 15_000);
    }
}
