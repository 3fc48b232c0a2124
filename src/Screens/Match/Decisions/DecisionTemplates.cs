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

    /// <summary>Three buttons side by side.</summary>
    public static UIPart_Simulator_Equipo_Actions Actions()
    {
        static Button Small(string key, params Component[] more) => ButtonWith("button", [Text(key, "button"), .. more]).Pad((10, 0)).Grow();
        var (left, requested) = (Text(style: "note"), Icon("whistle", 14, "accent").Hidden());
        var (change, pause, tactics) = (Small("_ui_simulator_substitutions").Explained("_ui_simulator_substitutions_help"), Small("_ui_simulator_time_out", left, requested), Small("_ui_popup_info_simulatortactics"));
        return new UIPart_Simulator_Equipo_Actions { Button_Replacements = change, Button_Time_Out = pause, Button_Tactics = tactics, Text_DeadTimes = left, Obj_RequestedDeadTime = requested }
            .On(Row(8, change, pause, tactics));
    }

    public static UIPopup_Simulator_Substitutions Substitutions()
    {
        var slots = Enumerable.Range(0, 15).Select(place => Slot(isOnCourt: place < 5)).ToArray();
        var (confirm, clear) = (Button("_ui_common_accept", "main"), Button("_ui_simulator_clear_changes", "outline"));
        var popup = ShellTemplates.Popup(1320,
            Row(12, Icon("squad", 26, "accent"), Text("_ui_popup_info_simulatorsubstitutions", "title"), Text("_ui_simulator_substitutions_hint", "note")),
            Row(24,
                Column(6, [Text("_ui_simulator_on_court", "caption"), .. slots[..5]]).Top().Grow(),
                Column(6, [Text("_ui_lineup_bench", "caption"), .. slots[5..]]).Top().Grow()),
            Row(12, clear, Space(), confirm));
        return new UIPopup_Simulator_Substitutions
        {
            Slots = slots,
            blocked_Colors = ["link", "fair", "good", "orange", "elite"],
            Button_ApplyChange = confirm,
            Button_ClearAllChanges = clear,
        }.On(popup);
    }

    private static UIPopup_Simulator_Substitutions_Slot Slot(bool isOnCourt)
    {
        var (position, number, photo, name) = (isOnCourt ? PlayerPieces.Position() : null, Text(style: "note").Aligned(Align.End).Size(26), PlayerPieces.Photo(42), Text(style: "name"));
        var (energy, faults, points) = (Bar(99).Size(110), Bar(5, look: SliderLook.Dots, colour: "bad"), Text(style: "strong").Aligned(Align.End).Size(34));
        var row = ButtonWith("choice", position, number, photo, name.Grow(), faults, energy, points).Pad((12, 6));
        new UIFillData_Bplayer_Info { Text_bPlayerDorsal = number, Image_bPlayerPhoto = photo, Text_bPlayerSurName = name }.On(row);
        var info = new UIPart_Simulator_Jugador_Info { Slider_PhysicalState = energy, Slider_Faltas = faults, Pts_Text = points }.On(row);
        return new UIPopup_Simulator_Substitutions_Slot { Button_SelectSlot = row, Image_Selected = row.Object.Get<Panel>()!, Box_position = position, Info = info }.On(row);
    }
}
