namespace Benchside.Screens;

/// <summary>One rating of a player over the last twelve months, and what the last week has brought.</summary>
public sealed class UIFillData_Bplayer_Training_Record : VarnoBehaviour
{
    private const int Months = 12, Steps = 8;
    private const short StartOfWeek = -1;

    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Chart Training_Record_Columns { get; init; }

    public required Text Text_ThisWeek { get; init; }

    public required Text Text_LastWeek { get; init; }

    public required Text Text_Increment { get; init; }

    public void SetUp(CBplayer? player, BplayerParamType parameter)
    {
        if (player is null)
            return;
        float? Recorded(int month) => DAO_Training_record.GetTraining_RecordByPlayerMonthParam(player.id, (short)month, (short)parameter)?.value;
        var (values, labels, month) = (new float[Months], new string[Months], DAO_Save_game.GetCurrentDate());
        float now = DAO_Bplayer_data.GetBplayerParameterValue(player, parameter);
        for (int i = Months - 1; i >= 0; i--, month = month.AddMonths(-1))
        {
            values[i] = i == Months - 1 ? now : Recorded(month.Month) ?? values[i + 1];
            labels[i] = LocaleManager.getLiteral($"_ui_common_{LocaleManager.months[month.Month - 1]}_short");
        }
        // His overall rating may be a secret of the game; single ratings never are.
        bool isHidden = parameter == BplayerParamType.None && DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level);
        string Number(float value) => isHidden ? "-" : LocaleManager.formatNumber(value, 2, LocaleManager.RoundNumberType.round);
        var (min, max, _) = AdjustIntervals(values.Min(), values.Max());
        Training_Record_Columns.Format = value => isHidden ? "" : Numbers.Scale(value);
        Training_Record_Columns.Labels = labels;
        Training_Record_Columns.Range = (min, max);
        Training_Record_Columns.Series = [new(values, ColourOf(parameter))];
        Training_Record_Columns.Selected = isHidden ? -1 : Months - 1;
        // The change is that of the two numbers beside it.
        var (shown, before) = (TwoDecimals(now), TwoDecimals(Recorded(StartOfWeek) ?? now));
        Text_ThisWeek.Value = Number(shown);
        Text_LastWeek.Value = Number(before);
        Text_Increment.Value = (shown > before && !isHidden ? "+" : "") + Number(shown - before);
        Text_Increment.Colour = shown > before ? "good" : shown < before ? "bad" : "muted";
    }

    private static float TwoDecimals(float value) => MathF.Floor(value * 100) / 100;

    private Colour ColourOf(BplayerParamType parameter) => DAO_Bplayer.GetAverageTypeFromParameter(parameter) switch
    {
        BplayerAverageType.attack => configuration.Colors.Color_Offensive,
        BplayerAverageType.defense => configuration.Colors.Color_Defensive,
        _ => configuration.Colors.Color_Physical,
    };

    /// <summary>The ends of the scale, which has eight steps of a handy size.</summary>
    public static (float Min, float Max, float Step) AdjustIntervals(float min, float max)
    {
        (min, max) = (MathF.Truncate(2 * (min - 0.5f)) / 2, max + 0.5f);
        float step = (max - min) / Steps;
        if (step > 0.5f)
            (min, step) = (MathF.Truncate(min), step > 1 ? MathF.Ceiling(step) : 1);
        else
            step = step > 0.25f ? 0.5f : 0.25f;
        max = min + Steps * step;
        return max > 100 ? (100 - Steps * step, 100, step) : (min, max, step);
    }
}
