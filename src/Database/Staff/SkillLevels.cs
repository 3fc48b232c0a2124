namespace Benchside.Database;

/// <summary>Draws the skills of a staff member from his category, and tells what they are worth.</summary>
internal static class SkillLevels
{
    private const short Bad = (short)N_BONUS_LEVEL.Bad, Regular = (short)N_BONUS_LEVEL.Regular, Good = (short)N_BONUS_LEVEL.Good;

    public static short[] DrawTwo(CEmployee employee) => Shuffled(employee, employee.category switch
    {
        2 => [Bad, Regular],
        3 => [Regular, Regular],
        4 => [Good, Regular],
        5 => [Good, Good],
        _ => [Bad, Bad],
    });

    public static short[] DrawThree(CEmployee employee) => Shuffled(employee, employee.category switch
    {
        2 => [Bad, Regular, Regular],
        3 => [Bad, Good, Regular],
        4 => [Regular, Regular, Good],
        5 => [Good, Regular, Good],
        _ => [Bad, Bad, Regular],
    });

    /// <param name="bad">The constant for a bad skill; those for a regular and a good one follow it.</param>
    public static float Worth(short? level, N_BALANCE_KEY bad) => level is >= Bad and <= Good and var known ? DAO_BALANCE.GetValue(bad + known - Bad) : 0;

    /// <summary>Chance of his own: it makes no difference who looks at him, or when.</summary>
    private static short[] Shuffled(CEmployee employee, short[] levels)
    {
        ulong seed = DAO_Employee.GetEmployeeFullName(employee).Aggregate((ulong)employee.id, (seed, letter) => 31 * seed + letter);
        new RandomSource(seed).Shuffle(levels);
        return levels;
    }
}
