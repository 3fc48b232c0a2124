namespace Benchside.Database;

public static class DAO_Bplayer_state_notifications
{
    public static DaoList<CBplayer_state_notifications> Fill() => DB.Bplayer_state_notifications.Fill();

    public static CBplayer_state_notifications? GetBplayer_state_notificationsByBplayer(long id_bplayer) =>
        DB.Bplayer_state_notifications.WithId_bplayer(id_bplayer).First;
}
