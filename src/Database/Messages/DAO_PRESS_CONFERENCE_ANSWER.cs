namespace Benchside.Database;

/// <summary>The answers that the user may give at a press conference.</summary>
public static class DAO_PRESS_CONFERENCE_ANSWER
{
    public static CPRESS_CONFERENCE_ANSWER? GetPRESS_CONFERENCE_ANSWER(long id_press_conference_answer) =>
        DB.PRESS_CONFERENCE_ANSWER.GetId(id_press_conference_answer);
}
