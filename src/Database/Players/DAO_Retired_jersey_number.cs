namespace Benchside.Database;

/// <summary>Shirt numbers that a club has retired, or may retire.</summary>
public static class DAO_Retired_jersey_number
{
    public static DaoList<CRetired_jersey_number> Fill() => DB.Retired_jersey_number.Fill();

    public static CRetired_jersey_number? GetRetired_jersey_number(long id_retired_jersey_number) =>
        DB.Retired_jersey_number.GetId(id_retired_jersey_number);

    /// <param name="sorted">By number instead of in row order.</param>
    public static List<CRetired_jersey_number> GetRetiredbplayers_FromTeam(long id_team, bool sorted)
    {
        var retired = DB.Retired_jersey_number.WithId_team(id_team).Where(row => row.is_number_retired);
        return [.. sorted ? retired.OrderBy(row => row.dorsal_retired) : retired];
    }

    /// <summary>Whether or not the number is retired.</summary>
    public static CRetired_jersey_number? GetRetiredbplayer_FromBplayerAndTeam(long id_team, long id_bplayer) =>
        GetRetired_FromBplayerOriginal(id_bplayer).FirstOrDefault(row => row.id_team == id_team);

    /// <summary>Who made the club retire that number; null when it may be worn.</summary>
    public static CRetired_jersey_number? GetRetired_FromJerseyNumber(long id_team, int dorsal) =>
        GetRetiredbplayers_FromTeam(id_team, false).Find(row => row.dorsal_retired == dorsal);

    /// <summary>At every club, whether or not the numbers are retired.</summary>
    public static Rows<CRetired_jersey_number> GetRetired_FromBplayerOriginal(long id_bplayer) =>
        DB.Retired_jersey_number.WithId_bplayer(id_bplayer);
}
