namespace Benchside.Database;

/// <summary>The questions of the press conferences.</summary>
public static class DAO_Press_conference_question
{
    public static DaoList<CPress_conference_question> Fill() => DB.Press_conference_question.Fill();

    /// <param name="isRecentlyUsed">Those that were asked lately, or those that were not.</param>
    public static List<CPress_conference_question> GetPressConferenceQuestionsOfType(N_PRESS_CONFERENCE_TYPE pressConferenceType, bool isRecentlyUsed) =>
        [.. Fill().Where(question => question.press_conference_type == pressConferenceType && question.is_recently_used == isRecentlyUsed)];
}
