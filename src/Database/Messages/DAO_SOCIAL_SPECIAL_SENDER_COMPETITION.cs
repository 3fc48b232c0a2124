namespace Benchside.Database;

/// <summary>Which competitions the special senders cover.</summary>
public static class DAO_SOCIAL_SPECIAL_SENDER_COMPETITION
{
    public static DaoList<CSOCIAL_SPECIAL_SENDER_COMPETITION> Fill() => DB.SOCIAL_SPECIAL_SENDER_COMPETITION.Fill();
}
