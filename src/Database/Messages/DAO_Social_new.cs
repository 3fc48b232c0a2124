namespace Benchside.Database;

/// <summary>The posts of the social network, oldest first.</summary>
public static class DAO_Social_new
{
    public static DaoList<CSocial_new> Fill() => DB.Social_new.Fill();

    /// <summary>The posts of a day, the most important first.</summary>
    public static List<CSocial_new> GetSocialNewsFromDateSorted(DateTime date) => throw new NotImplementedException();

    /// <summary>Every post, the newest first.</summary>
    public static List<CSocial_new> GetSocialNewsSorted() => [.. Fill().OrderByDescending(post => post.send_date)];

    /// <summary>Negative when <paramref name="x"/> is the more important post; 0 only for the same one.</summary>
    public static int OrderNewsImportance(CSocial_new x, CSocial_new y) => throw new NotImplementedException();

    /// <summary>The text key of a post; a special sender may have words of his own. Empty when that sender is gone.</summary>
    public static string GetSocialNewLiteral(CSocial_new post) => throw new NotImplementedException();

    public static List<CSocial_new> GetSocialNewsNotRead() => [.. Fill().Where(post => !post.read)];

    public static int GetSocialNewsNotRead_Number() => Fill().Count(post => !post.read);
}
