/*
 * Reports the keys of N_BALANCE_KEY that have no row in BALANCE, and then the pairs of values that
 * break one of the chains in Orders. Run first puts the rows into a dictionary, which both passes
 * read. As an iterator it does its work only while the caller goes through the result. A new
 * constant needs a row, and a line in Orders only if its value is bound to others.
 */
namespace Benchside.Content;

/// <summary>Every constant has its value, and the values keep their order. A missing one would read as 0.</summary>
public sealed class Check_Balance : IContentCheck
{
    /// <summary>Each line is a chain: names, or numbers as bounds, between "&lt;" and "&lt;=".</summary>
    private static readonly string[] Orders =
    [
        "5 <= Team_MinMeetPlayers < Team_MaxMeetPlayers <= 12",
        "Team_MaxMeetPlayers < Team_MaxPlayers",
        "0 < Bplayer_Salary_Average_50 < Bplayer_Salary_Average_55 < Bplayer_Salary_Average_60 < Bplayer_Salary_Average_65 < Bplayer_Salary_Average_70 < Bplayer_Salary_Average_75 < Bplayer_Salary_Average_80 < Bplayer_Salary_Average_85 < Bplayer_Salary_Average_90 < Bplayer_Salary_Average_95 < Bplayer_Salary_Average_99",
        "500000 < NBA_Minimum_Salary_Max_Salary < NBA_Biannual_Max_Salary < NBA_Mid_Level_Max_Salary < NBA_Salary_Cap < NBA_Apron",
        "0 < Market_Transfers_Filter_Average_0 < Market_Transfers_Filter_Average_1 < Market_Transfers_Filter_Average_2 < Market_Transfers_Filter_Average_3 < Market_Transfers_Filter_Average_4 < 100",
        "Bplayer_Transfer_Request_Threshold < Bplayer_Transfer_Request_Limit < Bplayer_Morale_Low_New_Threshold < Bplayer_Transfer_Request_Recover <= 50",
        "Bplayer_Transfer_Request_Recover <= Bplayer_Morale_Initial < Bplayer_Morale_High_New_Threshold",
        "Bplayer_Mood_Threshold_Low < Bplayer_Mood_Threshold_Med < Bplayer_Mood_Threshold_High",
        "Finances_Threshold_Deny_Money < Finances_Threshold_Accept_Money < 100",
        "0 < Finances_Bank_Loan_Interest_5 <= Finances_Bank_Loan_Interest_4 <= Finances_Bank_Loan_Interest_3 <= Finances_Bank_Loan_Interest_2 <= Finances_Bank_Loan_Interest_1 < Finances_Bank_Loan_Interest_No_Manager",
        "0 < Finances_Budget_Adjustable <= 1",
        "0 <= Finances_Percentage_Budget_Margin < 1",
        "0 < TrainingFormula_YearlyPenalty",
        "0 < TrainingFormula_AgeInflexion",
        "0 < PhysicalCondition_Match_Minutes",
        "0 < Stage_daily_bonus_div",
        "RetiredBplayer_MinRetirePoints < RetiredBplayer_MaxPoints",
        "1 <= MarketOffer_ResponseDaysDelay_Min <= MarketOffer_ResponseDaysDelay_Max",
        "5 <= Bplayer_Junior_Generation_MinNumPerTeam <= Bplayer_Junior_Generation_MaxNumPerTeam",
        "1 <= Bplayer_StatIncrease_Experience",
        "1 <= Career_Mode_Offers_Min",
        "1 <= Mobile_Max_Playable_Leagues",
        "1 <= Scouting_Target_MaxWeekDuration",
        "7 <= Season_Initial_Month <= 7",
        "1 <= Season_Initial_Day <= 1",
        "Bplayer_Trust_Coach_Margin_Minutes_No_Affectation < Bplayer_Trust_Coach_Margin_Minutes_Low_Affectation",
        "Bplayer_Trust_Teammates_Over_Signing_2 < Bplayer_Trust_Teammates_Over_Signing_1 < 0",
    ];

    public IEnumerable<string> Run(BuiltContent built)
    {
        // If a key stands in several rows, the first one counts; a row without a key is filed
        // under the empty text. Grouping first keeps ToDictionary from throwing on a repeated key.
        var values = built.Data.BALANCE.lst.GroupBy(row => row.n_balance_key ?? "").ToDictionary(group => group.Key, group => group.First().value);
        foreach (string key in Enum.GetNames<N_BALANCE_KEY>().Except(values.Keys).Where(key => key != nameof(N_BALANCE_KEY.None)))
            yield return $"BALANCE: no row with n_balance_key {key}";

        // A word that can be read as a number is a bound, anything else is looked up as a key. An
        // unknown name gives 0, so a missing row can show up twice: as missing and as a broken
        // chain.
        float Value(string name) => float.TryParse(name, out float number) ? number : values.GetValueOrDefault(name);
        foreach (string order in Orders)
        {
            string[] words = order.Split(' ');
            // Operators stand at the odd places and values at the even ones, so the words must be
            // parted by exactly one space. In "0 < Finances_Budget_Adjustable <= 1" the pass with
            // i = 1 compares 0 with the key, and i = 3 the key with 1. Each broken pair is
            // reported by itself.
            for (int i = 1; i < words.Length; i += 2)
            {
                float left = Value(words[i - 1]), right = Value(words[i + 1]);
                if (!(words[i] == "<" ? left < right : left <= right))
                    yield return $"BALANCE: {words[i - 1]} ({left}) {words[i]} {words[i + 1]} ({right}) does not hold";
            }
        }
    }
}
