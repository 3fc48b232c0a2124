using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>What the coach decides while the match runs.</summary>
public static class DecisionTemplates
{
    public static UIPopup_Simulator_Confirmation Confirmation()
    {
        var (title, message) = (Text(style: "title"), Paragraph());
        var (confirm, cancel) = (Button("_ui_simulator_decide", "main"), Button("_ui_simulator_leave_to_assistant", "outline"));
        return new UIPopup_Simulator_Confirmation { Text_Title = title, Text_Message = message, Button_Confirm = confirm, Button_Cancel = cancel, AudioKey_Open = AudioType.Popup_Open_Confirmation }
            .On(ShellTemplates.Popup(620, Row(12, Icon("whistle", 28, "accent"), title), message, Row(12, Space(), cancel, confirm)));
    }

    public static UIPopup_Simulator_Settings Settings()
    {
        static Panel Choice<T>(string key, Func<T, string> name, out Dictionary<T, Toggle> toggles) where T : struct, Enum
        {
            var group = new ToggleGroup();
            toggles = Enum.GetValues<T>().ToDictionary(value => value, value => Tab(name(value), group).Grow());
            return Column(8, Text(key, "caption"), Tabs([.. toggles.Values]));
        }
        var explanation = Paragraph(style: "note");
        var (confirm, close) = (Button("_ui_common_accept", "main"), Button(null, "quiet", "close"));
        var popup = ShellTemplates.Popup(640,
            Row(12, Text("_ui_popup_info_simulatorsettings", "title"), Space(), close),
            Choice<SettingsSpeed>("_ui_simulator_settings_speed", speed => $"{(int)speed}×", out var speeds),
            Choice<SettingsReplacements>("_ui_simulator_settings_replacements", replacements => "_ui_simulator_settings_replacements_" + replacements, out var replacing),
            Choice<SettingsCoachIntervention>("_ui_simulator_settings_coach_intervention", intervention => "_ui_simulator_settings_coach_intervention_" + intervention.ToString().ToLowerInvariant(), out var interventions),
            explanation,
            Row(12, Space(), confirm));
        return new UIPopup_Simulator_Settings
        {
            Toggles_Speed = speeds,
            Toggles_Replacement = replacing,
            Toggles_CoachIntervention = interventions,
            Text_CoachIntervention = explanation,
            Button_Confirmation = confirm,
            Button_Close = close,
        }.On(popup);
    }
}
