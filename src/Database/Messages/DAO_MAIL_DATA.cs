namespace Benchside.Database;

/// <summary>The templates that mails are made from.</summary>
public static class DAO_MAIL_DATA
{
    public static DaoList<CMAIL_DATA> Fill() => DB.MAIL_DATA.Fill();

    public static CMAIL_DATA? GetMAIL_DATA(long id_mail_data) => DB.MAIL_DATA.GetId(id_mail_data);

    /// <summary>The templates that a happening sends by itself.</summary>
    public static List<CMAIL_DATA> GetAllAutoMailsFromHappen(N_HAPPEN_EVENT happenEvent, N_HAPPEN_CHANGETYPE changeType) =>
        [.. DB.MAIL_DATA.WithN_happen_event((short)happenEvent).Where(mail => mail.auto_send
            && (mail.happen_changetype == N_HAPPEN_CHANGETYPE.None || mail.happen_changetype == changeType))];
}
