namespace Benchside.Database;

/// <summary>The templates that posts are made from.</summary>
public static class DAO_SOCIAL_NEW_DATA
{
    public static DaoList<CSOCIAL_NEW_DATA> Fill() => DB.SOCIAL_NEW_DATA.Fill();

    public static CSOCIAL_NEW_DATA? GetSOCIAL_NEW_DATA(long id_social_new_data) => DB.SOCIAL_NEW_DATA.GetId(id_social_new_data);

    /// <summary>The templates that a happening posts.</summary>
    public static List<CSOCIAL_NEW_DATA> GetAllAutoNewsFromHappen(N_HAPPEN_EVENT happenEvent, N_HAPPEN_CHANGETYPE changeType) =>
        [.. Fill().Where(post => post.n_happen_event == (short)happenEvent
            && (post.n_happen_changetype == 0 || post.n_happen_changetype == (short)changeType))];

    /// <summary>How high posts of that kind stand on their day; 0 for None.</summary>
    public static int GetImportanceNewFromType(N_SOCIAL_NEW_TYPE new_type) => throw new NotImplementedException();
}
