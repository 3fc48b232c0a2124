namespace Benchside.Database;

/// <summary>What the game asks about players.</summary>
public static partial class DAO_Bplayer
{
    public static DaoList<CBplayer> Fill() => DB.Bplayer.Fill();

    public static CBplayer? GetBplayer(long id_Bplayer) => DB.Bplayer.GetId(id_Bplayer);
}
