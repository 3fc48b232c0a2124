namespace Benchside.Logic;

/// <summary>A place in the rings that the player wants to build or improve.</summary>
/// <param name="StandType">What stands there now; None for an empty place.</param>
public readonly record struct StandOrder(int Ring, int Item, N_ARENA_STAND_TYPE StandType)
{
    public N_ARENA_STAND_TYPE Target => DAO_Arena_data_stand.GetLevelUpStandType(StandType);

    /// <summary>What the player's club pays, with the help of its financial manager.</summary>
    public long Cost => Manager_Arena.GetCost(Ring, Target);

    /// <summary>For this block alone, with the help of the arena manager.</summary>
    public int Days
    {
        get
        {
            int days = DAO_Arena_data_stand.GetTimeBuildStand(Target, 1);
            return days - (int)(days * DAO_ARENA.GetBonusTimeBuildArenaManager(true));
        }
    }
}
