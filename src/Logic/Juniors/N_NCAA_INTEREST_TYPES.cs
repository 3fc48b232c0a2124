namespace Benchside.Logic;

/// <summary>How much a youngster would like to play for the user's club.</summary>
public enum N_NCAA_INTEREST_TYPES { VERY_HIGH = 1, HIGH, NORMAL, LOW, VERY_LOW }

/// <summary>Where a recruit lives, seen from the user's college. The value is what that adds to his interest.</summary>
public enum RecruitProximity { FarAway = 15, SameRegion = 20, SameConference = 70 }

internal static class RecruitingInterest
{
    public const int LongestRefusal = 4;

    /// <summary>How many days a youngster who has said no doesn't listen.</summary>
    public static int DrawRefusal(RandomSource random) => random.Next(3, LongestRefusal + 1);

    /// <summary>What a report says about a thing that was found out.</summary>
    public static string Learned(string title, string value) => $"{LocaleManager.getLiteral(title)}: {value}";

    /// <summary>Where ratings are secret, how he attacks and defends.</summary>
    public static string LearnedAverage(CBplayer player)
    {
        static string Of(string title, float average) => Learned(title, $"{MathF.Round(average)}");
        return DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level)
            ? $"{Of("_ui_lbl_view_attack", DAO_Bplayer.GetBplayerAverageAttackByPosition(player, N_BPLAYER_POSITION.None))}, {Of("_ui_lbl_view_defence", DAO_Bplayer.GetBplayerAverageDefenseByPosition(player, N_BPLAYER_POSITION.None))}"
            : Of("_ui_common_average", DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player));
    }

    public static string LearnedPotential(CBplayer player) =>
        Learned("_ui_training_proyection", LocaleManager.getLiteral("_ui_common_" + DAO_Bplayer.GetProjectionBand(player.Data.progression)));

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
