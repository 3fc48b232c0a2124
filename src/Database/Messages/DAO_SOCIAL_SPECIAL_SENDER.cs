namespace Benchside.Database;

/// <summary>The public figures who post on the social network.</summary>
public static class DAO_SOCIAL_SPECIAL_SENDER
{
    public static DaoList<CSOCIAL_SPECIAL_SENDER> Fill() => DB.SOCIAL_SPECIAL_SENDER.Fill();

    public static CSOCIAL_SPECIAL_SENDER? GetSOCIAL_SPECIAL_SENDER(long id_social_special_sender) => DB.SOCIAL_SPECIAL_SENDER.GetId(id_social_special_sender);

    /// <summary>Someone who covers the competition, else another of its country, else anyone. Null when the world has no senders.</summary>
    public static CSOCIAL_SPECIAL_SENDER? GetRandomSocialSpecialSender(long id_competition)
    {
        var links = Links(id_competition);
        if (links.Count == 0 && DAO_COMPETITION.GetCompetition(id_competition) is { } competition)
            links = DAO_COMPETITION.GetAllCompetitionsFromCountry(competition.id_country, onlyPlayables: false)
                .Select(other => Links(other.id)).FirstOrDefault(found => found.Count > 0);
        var random = Randoms.For(nameof(DAO_SOCIAL_SPECIAL_SENDER));
        return links.Count > 0 ? GetSOCIAL_SPECIAL_SENDER(random.Pick(links).id_social_special_sender)
            : Fill().Count > 0 ? random.Pick(Fill())
            : null;
    }

    /// <summary>The name as a link that opens the popup on that person.</summary>
    public static string GetSpecialSenderNameLink(CSOCIAL_SPECIAL_SENDER influencer, string popupType) =>
        LocaleManager.FormatTextWithLink(popupType, influencer.name, influencer.id);

    /// <summary>The person who posts for the medium with that picture; null when the medium posts under its own name.</summary>
    public static CSOCIAL_SPECIAL_SENDER? GetSpecialSenderFromPhotoPress(string? photoPress) => Fill().FirstOrDefault(sender => sender.photo == photoPress);

    private static Rows<CSOCIAL_SPECIAL_SENDER_COMPETITION> Links(long id_competition) =>
        DB.SOCIAL_SPECIAL_SENDER_COMPETITION.WithId_competition(id_competition);
}
