namespace Benchside.Logic;

/// <summary>How much a youngster would like to play for the user's club.</summary>
public enum N_NCAA_INTEREST_TYPES { VERY_HIGH = 1, HIGH, NORMAL, LOW, VERY_LOW }

internal static class RecruitingInterest
{
    public static N_NCAA_INTEREST_TYPES TypeOf(int interest) => interest switch
    {
        > 80 => N_NCAA_INTEREST_TYPES.VERY_HIGH,
        > 60 => N_NCAA_INTEREST_TYPES.HIGH,
        > 40 => N_NCAA_INTEREST_TYPES.NORMAL,
        > 20 => N_NCAA_INTEREST_TYPES.LOW,
        _ => N_NCAA_INTEREST_TYPES.VERY_LOW,
    };

    public static string TextOf(N_NCAA_INTEREST_TYPES interest) => LocaleManager.getLiteral("_ui_finances_secondary_sponsors_interest_" + interest switch
    {
        N_NCAA_INTEREST_TYPES.VERY_HIGH => "very_high",
        N_NCAA_INTEREST_TYPES.HIGH => "high",
        N_NCAA_INTEREST_TYPES.NORMAL => "medium",
        N_NCAA_INTEREST_TYPES.LOW => "low",
        _ => "very_low",
    });
}
