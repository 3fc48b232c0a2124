namespace Benchside.Database;

public static partial class DAO_BALANCE
{
    public static class Countries_Ids
    {
        /// <summary>Rows that stand for several countries, for leagues across borders. Nobody has such a nationality.</summary>
        public static IReadOnlyList<long> grouped_countries { get; } = [224, 107, 168];
    }
}
