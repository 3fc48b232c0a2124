namespace Benchside.Screens;

/// <summary>How the squad shares out its work. What one kind gains beyond the whole, the two others lose in turn.</summary>
public sealed class UIFillData_Team_Training : VarnoBehaviour, IFIllData_TEAM
{
    private const int Whole = 100;

    private CTraining_team? training_Team;
    private bool flipflop = true;

    public required bool Is_Junior { get; init; }

    public required Slider Slider_Physical { get; init; }

    public required Slider Slider_Offensive { get; init; }

    public required Slider Slider_Defensive { get; init; }

    public required Text Text_Physical { get; init; }

    public required Text Text_Offensive { get; init; }

    public required Text Text_Defensive { get; init; }

    /// <summary>Work that nothing has been decided for.</summary>
    public required Text Text_Total { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Slider_Physical.Changed += _ => BalanceSliderValues(Slider_Offensive, Slider_Defensive);
        Slider_Offensive.Changed += _ => BalanceSliderValues(Slider_Physical, Slider_Defensive);
        Slider_Defensive.Changed += _ => BalanceSliderValues(Slider_Physical, Slider_Offensive);
    }

    public void FillData(CTEAM? team)
    {
        training_Team = team is null ? null : DAO_Training_team.GetTrainingFromTeam(team.id, Is_Junior);
        if (training_Team is null)
            return;
        Slider_Physical.SetQuietly(training_Team.physical);
        Slider_Offensive.SetQuietly(training_Team.offensive);
        Slider_Defensive.SetQuietly(training_Team.defensive);
        ShowShares(training_Team);
    }

    private void BalanceSliderValues(Slider sliderA, Slider sliderB)
    {
        if (training_Team is null)
            return;
        int total = (int)(Slider_Physical.Value + Slider_Offensive.Value + Slider_Defensive.Value);
        while (total > Whole)
        {
            var giving = flipflop ? sliderA : sliderB;
            flipflop = !flipflop;
            if (giving.Value <= 0)
                continue;
            giving.SetQuietly(giving.Value - 1);
            total--;
        }
        training_Team.UpdatePhysical((int)Slider_Physical.Value);
        training_Team.UpdateOffensive((int)Slider_Offensive.Value);
        training_Team.UpdateDefensive((int)Slider_Defensive.Value);
        ShowShares(training_Team);
    }

    private void ShowShares(CTraining_team plan)
    {
        Text_Physical.Value = $"{LocaleManager.formatNumber(plan.physical)}%";
        Text_Offensive.Value = $"{LocaleManager.formatNumber(plan.offensive)}%";
        Text_Defensive.Value = $"{LocaleManager.formatNumber(plan.defensive)}%";
        int left = Whole - plan.physical - plan.offensive - plan.defensive;
        Text_Total.Value = $"{LocaleManager.getLiteral("_ui_training_points_remaining")}  {LocaleManager.formatNumber(left)}/{Whole}";
    }
}
