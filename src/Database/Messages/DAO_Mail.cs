namespace Benchside.Database;

/// <summary>The user's inbox, oldest mail first.</summary>
public static class DAO_Mail
{
    public static DaoList<CMail> Fill() => DB.Mail.Fill();

    /// <summary>The newest mails, oldest of them first.</summary>
    public static List<CMail> GetMailsToShow(int max_rows) => [.. Fill().TakeLast(max_rows)];

    /// <summary>The newest mail; null when the inbox is empty.</summary>
    public static CMail? GetLastMail() => Fill() is [.., var newest] ? newest : null;

    /// <summary>The oldest mail that waits for an answer, or null.</summary>
    public static CMail? Get_MustAnswerMail_NotAnswered() => Fill().FirstOrDefault(WaitsForAnswer);

    /// <summary>The mails of one template that wait for an answer.</summary>
    public static List<CMail> Get_MustAnswerMails_ByMailDataId(long id_mail_data) => [.. DB.Mail.WithId_mail_data(id_mail_data).Where(WaitsForAnswer)];

    /// <summary>The important mail sent last among those not yet read, or null.</summary>
    public static CMail? GetLastImportantMail() => Fill().Where(IsImportantAndUnread).MaxBy(mail => mail.send_date);

    public static bool Exists_ImportantMail_NotRead() => Fill().Any(IsImportantAndUnread);

    public static bool Exists_MustAnswerMail_NotAnswered() => Fill().Any(WaitsForAnswer);

    public static int GetMailsNotRead_Number() => Fill().Count(mail => !mail.read);

    /// <summary>The text key of a mail's title or body.</summary>
    public static string GetMailLiteral(CMail mail, bool isTitle) => GetMailForcedLiteral(mail, mail.Data?.content ?? "", isTitle);

    /// <inheritdoc cref="GetMailLiteral"/>
    /// <param name="forced_literal">Stands in for the key stem of the template.</param>
    public static string GetMailForcedLiteral(CMail mail, string forced_literal, bool isTitle) =>
        $"{forced_literal}_{mail.content_variation_index}_{(isTitle ? "title" : "desc")}";

    /// <summary>The match that a mail is about. Null after its season: the fixture then belongs to the next one, with other clubs.</summary>
    public static CMatch? GetMatch(CMail mail) =>
        DAO_Match.GetMatch(mail.id_match) is { } match && DAO_Save_game.SeasonOf(match.date) == DAO_Save_game.SeasonOf(mail.send_date) ? match : null;

    private static bool WaitsForAnswer(CMail mail) => !mail.answered && mail.Data is { must_answer: true };

    private static bool IsImportantAndUnread(CMail mail) => !mail.read && mail.Data is { is_important: true };
}
