namespace Benchside.Database;

/// <summary>Who a player was on the day he retired. His own row is gone.</summary>
public static class DAO_Retired_bplayer
{
    public static DaoList<CRetired_bplayer> Fill() => DB.Retired_bplayer.Fill();

    public static CRetired_bplayer? GetRetired_ByRetiredId(long id_retired_bplayer) => DB.Retired_bplayer.GetId(id_retired_bplayer);

    /// <param name="id_bplayer">The id that he had as a player.</param>
    public static CRetired_bplayer? GetRetired_ByIdBplayerOriginal(long id_bplayer) =>
        id_bplayer == 0 ? null : DB.Retired_bplayer.WithId_bplayer_original(id_bplayer).First;

    public static string GetRetiredPlayerFullName(CRetired_bplayer? retired) => retired is null ? "" : $"{retired.name} {retired.surname}";
}
