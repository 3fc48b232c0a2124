namespace Benchside.Database;

public static partial class DAO_BALANCE
{
    public static class Arena
    {
        /// <summary>What it takes to raise an equipment to each level: money, days, and the seats that the arena must have.</summary>
        public sealed record Equipment(int Cost_Build_2, int Cost_Build_3, int Cost_Build_4, int Cost_Build_5,
            int Time_Build_2, int Time_Build_3, int Time_Build_4, int Time_Build_5,
            int MinStands_For_2 = 3000, int MinStands_For_3 = 5000, int MinStands_For_4 = 8000, int MinStands_For_5 = 15000)
        {
            public int Cost(int level) => OfLevel(level, Cost_Build_2, Cost_Build_3, Cost_Build_4, Cost_Build_5);

            public int Time(int level) => OfLevel(level, Time_Build_2, Time_Build_3, Time_Build_4, Time_Build_5);

            public int MinStands(int level) => OfLevel(level, MinStands_For_2, MinStands_For_3, MinStands_For_4, MinStands_For_5);

            private static int OfLevel(int level, params ReadOnlySpan<int> from2To5) => level is >= 2 and <= 5 ? from2To5[level - 2] : 0;
        }

        public static readonly IReadOnlyDictionary<N_ARENA_EQUIPMENT_TYPE, Equipment> Equipments = new Dictionary<N_ARENA_EQUIPMENT_TYPE, Equipment>
        {
            [N_ARENA_EQUIPMENT_TYPE.Parking] = new(50_000, 100_000, 200_000, 500_000, 21, 42, 84, 136),
            [N_ARENA_EQUIPMENT_TYPE.DressingRoom] = new(60_000, 120_000, 200_000, 300_000, 21, 42, 70, 105),
            [N_ARENA_EQUIPMENT_TYPE.Lighting] = new(50_000, 100_000, 200_000, 500_000, 21, 42, 84, 136),
            [N_ARENA_EQUIPMENT_TYPE.Scoreboard] = new(40_000, 80_000, 180_000, 500_000, 21, 42, 70, 105),
            [N_ARENA_EQUIPMENT_TYPE.Museum] = new(160_000, 220_000, 500_000, 3_000_000, 41, 82, 140, 205),
        };

        /// <summary>The museum's income as a fraction of the ticket money, from level 1.</summary>
        public static readonly IReadOnlyList<float> Arena_Museum_Ticket_Percentage = [0, 0, 0.03f, 0.05f, 0.10f];
    }
}
