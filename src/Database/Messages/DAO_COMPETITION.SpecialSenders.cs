namespace Benchside.Database;

public static partial class DAO_COMPETITION
{
    /// <summary>The competitions that the sender covers.</summary>
    public static List<CCOMPETITION> GetCompetitionsFromSpecialSender(CSOCIAL_SPECIAL_SENDER sender) =>
        [.. DB.SOCIAL_SPECIAL_SENDER_COMPETITION.WithId_social_special_sender(sender.id)
            .Select(link => GetCompetition(link.id_competition)).OfType<CCOMPETITION>()];
}
