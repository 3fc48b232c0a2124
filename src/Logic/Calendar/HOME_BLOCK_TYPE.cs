namespace Benchside.Logic;

/// <summary>Why the calendar may not move on. The names end the keys of the texts that tell the player.</summary>
public enum HOME_BLOCK_TYPE
{
    None,
    UnassignedMinutes,
    InjuriedPlayer,
    LowAlignedNumber,
    HighAlignedNumber,
    HighForeignNumber,
    LowNationalNumber,
    EmptyFirstTime,
    JerseyNumbersIncidence,
    AnswerMail,
    ReadMail,
    TooManyPlayers,
    UnassignedNonConferenceMatch,
}
