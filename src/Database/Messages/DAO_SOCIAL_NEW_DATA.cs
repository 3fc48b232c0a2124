namespace Benchside.Database;

/// <summary>The templates that posts are made from.</summary>
public static class DAO_SOCIAL_NEW_DATA
{
    public static DaoList<CSOCIAL_NEW_DATA> Fill() => DB.SOCIAL_NEW_DATA.Fill();

    public static CSOCIAL_NEW_DATA? GetSOCIAL_NEW_DATA(long id_social_new_data) => DB.SOCIAL_NEW_DATA.GetId(id_social_new_data);

    /// <summary>The templates that a happening posts.</summary>
    public static List<CSOCIAL_NEW_DATA> GetAllAutoNewsFromHappen(N_HAPPEN_EVENT happenEvent, N_HAPPEN_CHANGETYPE changeType) =>
        [.. DB.SOCIAL_NEW_DATA.WithN_happen_event((short)happenEvent)
            .Where(post => post.happen_changetype == N_HAPPEN_CHANGETYPE.None || post.happen_changetype == changeType)];

    /// <summary>How high posts of that kind stand on their day; 0 for None.</summary>
    public static int GetImportanceNewFromType(N_SOCIAL_NEW_TYPE new_type)
    {
        N_BALANCE_KEY? key = new_type switch
        {
            N_SOCIAL_NEW_TYPE.Title => N_BALANCE_KEY.Social_New_Importance_Title,
            N_SOCIAL_NEW_TYPE.MonthAndSeasonAwards => N_BALANCE_KEY.Social_New_Importance_Month_Awards,
            N_SOCIAL_NEW_TYPE.Match => N_BALANCE_KEY.Social_New_Importance_Match,
            N_SOCIAL_NEW_TYPE.PlayerSign => N_BALANCE_KEY.Social_New_Importance_Player_Sign,
            N_SOCIAL_NEW_TYPE.PlayerSignRumor => N_BALANCE_KEY.Social_New_Importance_Player_Sign_Rumor,
            N_SOCIAL_NEW_TYPE.PlayerTransferable => N_BALANCE_KEY.Social_New_Importance_Player_Transferable,
            N_SOCIAL_NEW_TYPE.PlayerMood => N_BALANCE_KEY.Social_New_Importance_Player_Mood,
            N_SOCIAL_NEW_TYPE.CoachTrust => N_BALANCE_KEY.Social_New_Importance_Coach_Trust,
            N_SOCIAL_NEW_TYPE.TeammatesTrust => N_BALANCE_KEY.Social_New_Importance_Teammates_Trust,
            N_SOCIAL_NEW_TYPE.RemoveJersey => N_BALANCE_KEY.Social_New_Importance_Remove_Jersey,
            N_SOCIAL_NEW_TYPE.PlayerInjured => N_BALANCE_KEY.Social_New_Importance_Player_Injured,
            N_SOCIAL_NEW_TYPE.Fan_Comments => N_BALANCE_KEY.Social_New_Importance_Fan_Comments,
            N_SOCIAL_NEW_TYPE.Press => N_BALANCE_KEY.Social_New_Importance_Press,
            _ => null,
        };
        return key is { } known ? (int)DAO_BALANCE.GetValue(known) : 0;
    }
}
