namespace Benchside.Screens;

/// <summary>How fast the match runs, who makes the substitutions, and how often the coach is asked.</summary>
public sealed class UIPopup_Simulator_Settings : UIPopup_Simulator_Base
{
    /// <summary>What the player has chosen so far; it never joins the game's data.</summary>
    private readonly CSimulator_settings simulatorSettings = new();
    private PopupData_SimulatorSettings? data;

    public required IReadOnlyDictionary<SettingsSpeed, Toggle> Toggles_Speed { get; init; }

    public required IReadOnlyDictionary<SettingsReplacements, Toggle> Toggles_Replacement { get; init; }

    public required IReadOnlyDictionary<SettingsCoachIntervention, Toggle> Toggles_CoachIntervention { get; init; }

    /// <summary>What the chosen one means.</summary>
    public required Text Text_CoachIntervention { get; init; }

    public required Button Button_Confirmation { get; init; }

    protected override void OnInit()
    {
        Button_Confirmation.Clicked += OnButton_Confirmation;
        foreach (var (speed, toggle) in Toggles_Speed)
            WhenOn(toggle, () => simulatorSettings.Speed = speed);
        foreach (var (replacements, toggle) in Toggles_Replacement)
            WhenOn(toggle, () => simulatorSettings.Replacements = replacements);
        foreach (var (intervention, toggle) in Toggles_CoachIntervention)
            WhenOn(toggle, () =>
            {
                simulatorSettings.CoachIntervention = intervention;
                Explain(intervention);
            });
    }

    private static void WhenOn(Toggle toggle, Action action) => toggle.Changed += isOn =>
    {
        if (isOn)
            action();
    };

    protected override void OnOpen()
    {
        base.OnOpen();
        data = popupBaseData as PopupData_SimulatorSettings;
        if (data is null)
        {
            Close();
            return;
        }
        var now = data.simulatorSettings;
        simulatorSettings.UpdateSpeed(now.speed);
        simulatorSettings.UpdateReplacements(now.replacements);
        simulatorSettings.UpdateCoachIntervention(now.coachIntervention);
        foreach (var (speed, toggle) in Toggles_Speed)
            toggle.SetQuietly(now.Speed == speed);
        foreach (var (replacements, toggle) in Toggles_Replacement)
            toggle.SetQuietly(now.Replacements == replacements);
        foreach (var (intervention, toggle) in Toggles_CoachIntervention)
            toggle.SetQuietly(now.CoachIntervention == intervention);
        Explain(now.CoachIntervention);
    }

    private void Explain(SettingsCoachIntervention intervention) =>
        Text_CoachIntervention.Value = LocaleManager.getLiteral("_ui_simulator_settings_coach_intervention_" + intervention switch
        {
            SettingsCoachIntervention.none => "none_def",
            SettingsCoachIntervention.keyMoves => "key_move_def",
            _ => "extensive_def",
        });

    private void OnButton_Confirmation()
    {
        data?.OnSimulatorSettings?.Invoke(simulatorSettings);
        Close();
    }
}
