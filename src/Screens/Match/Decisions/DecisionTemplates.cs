using static Benchside.Engine.Build;
using static Benchside.Simulator.CEnums;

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

    public static UIPart_Simulator_Equipo_Actions Actions()
    {
        static Button Small(string key, params Component[] more) => ButtonWith("button", [Text(key, "button"), .. more]).Pad((10, 0)).Grow();
        var (left, requested) = (Text(style: "note"), Icon("whistle", 14, "accent").Hidden());
        var (change, pause, tactics) = (Small("_ui_simulator_substitutions").Explained("_ui_simulator_substitutions_help"), Small("_ui_simulator_time_out", left, requested), Small("_ui_popup_info_simulatortactics"));
        var order = Small("_ui_simulator_orders");
        return new UIPart_Simulator_Equipo_Actions
        {
            Button_Replacements = change, Button_Time_Out = pause, Button_Tactics = tactics, Button_Individual_Orders = order, Text_DeadTimes = left, Obj_RequestedDeadTime = requested,
        }.On(Grid(2, 8, change, pause, tactics, order));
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
        var (position, rating, number, photo, name) = (PlayerPieces.Position(), PlayerPieces.Rating(), Text(style: "note").Aligned(Align.End).Size(26), PlayerPieces.Photo(42), Text(style: "name"));
        var (energy, faults, points) = (Bar(99).Size(110), Bar(5, look: SliderLook.Dots, colour: "bad"), Text(style: "strong").Aligned(Align.End).Size(34));
        var row = ButtonWith("choice", position, number, photo, name.Grow(), rating, faults, energy, points).Pad((12, 6));
        new UIFillData_Bplayer_Info { Text_bPlayerDorsal = number, Image_bPlayerPhoto = photo, Text_bPlayerSurName = name }.On(row);
        var info = new UIPart_Simulator_Jugador_Info { Slider_PhysicalState = energy, Slider_Faltas = faults, Pts_Text = points }.On(row);
        return new UIPopup_Simulator_Substitutions_Slot { Button_SelectSlot = row, Image_Selected = row.Object.Get<Panel>()!, Box_position = position, IsOnCourt = isOnCourt, Info = info }.On(row);
    }

    public static UIPopup_Simulator_Tactics Tactics()
    {
        var confirm = Button("_ui_common_accept", "main");
        var (close, defence, special) = (Button(null, "quiet", "close"), Defence(), Special());
        var offence = Offence();
        return new UIPopup_Simulator_Tactics { Button_Confirmation = confirm, Button_Close = close, Part_Tactics_Offensive = offence, Part_Tactics_Defensive = defence, Part_Tactics_Defensive_Defense_To = special }
            .On(ShellTemplates.Popup(1240,
                Row(12, Icon("tactics", 26, "accent"), Text("_ui_popup_info_simulatortactics", "title"), Space(), TacticsTemplates.SavedTactics(isInMatch: true), close),
                Row(28, Column(24, offence, special).Top().Grow(), defence.Top().Grow(1.2f)),
                confirm.Right()));
    }

    private static Dictionary<T, Toggle> Choices<T>(params (T Value, string Key)[] choices) where T : notnull
    {
        var group = new ToggleGroup();
        return choices.ToDictionary(choice => choice.Value, choice => Tab(choice.Key, group).Grow());
    }

    private static UIPart_Popup_Simulator_Tactics_Offensive Offence()
    {
        var pace = Choices((enTacticaOfensiva.enTOPosesionesLargas, "_ui_tactics_pace_slow"), (enTacticaOfensiva.enTONormal, "_ui_tactics_pace_normal"), (enTacticaOfensiva.enTOPosesionesRapidas, "_ui_tactics_pace_fast"));
        var (inside, inner, outer, star) = (Slider(0, 100, isWhole: true), Text(style: "strong").Aligned(Align.End).Size(46), Text(style: "strong").Size(46), DropDown());
        return new UIPart_Popup_Simulator_Tactics_Offensive { Toggles = pace, Slider_InnerGame = inside, Text_InnerGame_Interior = inner, Text_InnerGame_Exterior = outer, DropDown_Playfor = star }
            .On(Column(10, Text("_ui_tactics_ofensive_tactics", "title"),
                Text("_ui_tactics_pace", "caption"), Tabs([.. pace.Values]),
                Row(8, Text("_ui_tactics_exterior", "caption"), Space(), Text("_ui_tactics_interior", "caption")), Row(8, outer, inside.Grow(), inner),
                Text("_ui_tactics_play_for", "caption"), star));
    }

    private static UIPart_Popup_Simulator_Tactics_Defensive Defence()
    {
        var group = new ToggleGroup();
        string[] keys = ["full_court_press", "three_quarters_court_press", "mid_court_press", "normal_press", "131", "212", "32", "23"];
        var ways = keys.Index().ToDictionary(way => way.Index + 1, way => Tab("_ui_tactics_" + way.Item, group, style: "choice"));
        var aggressiveness = Choices((enNivelAgresividad.enNABajo, "_ui_tactics_aggressiveness_low"), (enNivelAgresividad.enNANormal, "_ui_tactics_aggressiveness_normal"), (enNivelAgresividad.enNAAlto, "_ui_tactics_aggressiveness_high"));
        var matchups = Enumerable.Range(0, 5).Select(_ => (Rival: Text(style: "name"), Marker: DropDown())).ToArray();
        return new UIPart_Popup_Simulator_Tactics_Defensive { Toggles = ways, Toggles_Aggressiveness = aggressiveness, Matchups = matchups }
            .On(Column(10, [Text("_ui_tactics_defensive_tactics", "title"),
                Grid(2, 8, [.. Enumerable.Range(0, 4).SelectMany(row => (Toggle[])[ways[4 - row], ways[UIPart_Popup_Simulator_Tactics_Defensive.FirstZone + row]])]),
                Text("_ui_tactics_aggressiveness", "caption"), Tabs([.. aggressiveness.Values]),
                Text("_ui_simulator_matchups", "caption"), .. matchups.Select(matchup => Box("", Flow.Columns(0, 220), matchup.Rival, matchup.Marker))]));
    }

    private static UIPart_Popup_Simulator_Tactics_Defensive_Defense_To Special()
    {
        var (target, times) = (DropDown(), Choices((100, "_ui_tactics_time_all"), (50, "_ui_tactics_time_half"), (25, "_ui_tactics_time_quarter")));
        return new UIPart_Popup_Simulator_Tactics_Defensive_Defense_To { DropDown_Defense_To = target, Toggles_Time = times }
            .On(Column(10, Text("_ui_tactics_special", "caption"), target, Tabs([.. times.Values])));
    }

    public static UIPopup_Simulator_KeySituation KeySituation()
    {
        var (title, conditions, confirm) = (Text("_ui_popup_info_simulatorkeysituations", "title"), Text(style: "strong", colour: "fair"), Button("_ui_common_accept", "main"));
        var (options, people, ways) = (Reactions(6), Players(10), Tactics(5));
        var (scoreA, scoreB, clock, nameA, nameB) = (Text(style: "number"), Text(style: "number"), Text(style: "title"), Text(style: "strong").Aligned(Align.End), Text(style: "strong"));
        var (clubA, clubB) = (new UIPart_Simulator_Equipo_Info { Text_TeamName = nameA }.On(nameA), new UIPart_Simulator_Equipo_Info { Text_TeamName = nameB }.On(nameB));
        var board = new UIPart_Simulator_Partido_Info { Text_ResultTeamA = scoreA, Text_ResultTeamB = scoreB, Text_QuarterTime = clock, Parent_TeamA = clubA, Parent_TeamB = clubB }
            .On(Box("inset", Flow.Row, nameA.Grow(), scoreA, clock, scoreB, nameB.Grow()).Gap(20));
        return new UIPopup_Simulator_KeySituation
        {
            Scoreboard = board, Text_Conditions = conditions, ReactionBoxes = options, BplayerBoxes = people, TacticBoxes = ways, Button_ApplyChange = confirm,
            AudioKey_Open = AudioType.Popup_Open_Confirmation,
        }.On(ShellTemplates.Popup(1240,
            Row(12, Icon("star", 26, "accent"), title, conditions), board,
            Row(24, Column(8, [.. options]).Top().Size(340), Column(6, [.. people, .. ways]).Top().Grow()).Size(0, 470),
            confirm.Right()));
    }

    public static UIPopup_Simulator_IndividualOrders IndividualOrders()
    {
        var (confirm, close) = (Button("_ui_simulator_give_order", "main"), Button(null, "quiet", "close"));
        var group = new ToggleGroup { AllowsAllOff = true };
        var (orders, players, plays) = (Reactions(6, group), Players(5), Enumerable.Range(0, 9).Select(_ => Play(group)).ToArray());
        var playbook = Column(6, [Text("_ui_simulator_playbook", "caption"), .. plays]).Top().Size(380);
        return new UIPopup_Simulator_IndividualOrders { ReactionBoxes = orders, BplayerBoxes = players, PlaybookBoxes = plays, Container_Playbook = playbook, Button_ApplyChange = confirm, Button_Close = close }
            .On(ShellTemplates.Popup(1400,
                Row(12, Icon("whistle", 26, "accent"), Text("_ui_popup_info_simulatorindividualorders", "title"), Space(), close),
                Row(24, Column(8, [.. orders]).Top().Size(280), Column(6, [.. players]).Top().Grow(), playbook).Size(0, 470),
                confirm.Right()));
    }

    private static UIPopup_Simulator_KeySituation_Reaction[] Reactions(int count, ToggleGroup? group = null)
    {
        group ??= new() { AllowsAllOff = true };
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            var toggle = Tab("", group, style: "choice").Size(0, 56);
            return new UIPopup_Simulator_KeySituation_Reaction { Toggle_Action = toggle }.On(toggle);
        })];
    }

    private static UIPopup_Simulator_KeySituation_Bplayer[] Players(int count)
    {
        var group = new ToggleGroup { AllowsAllOff = true };
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            static Text Title() => Text(style: "note").Aligned(Align.End);
            static Text Number() => Text(style: "strong").Aligned(Align.End).Size(30);
            var (position, rating, photo, name, energy) = (PlayerPieces.Position(), PlayerPieces.Rating(), PlayerPieces.Photo(38), Text(style: "name"), Bar(99).Size(110));
            var faults = Bar(5, look: SliderLook.Dots, colour: "bad");
            var (firstTitle, first, secondTitle, second) = (Title(), Number(), Title(), Number());
            var toggle = ToggleWith("choice", group, position, photo, name.Grow(), rating, faults, energy, firstTitle, first, secondTitle, second).Pad((12, 5));
            new UIFillData_Bplayer_Info { Image_bPlayerPhoto = photo, Text_bPlayerSurName = name }.On(toggle);
            return new UIPopup_Simulator_KeySituation_Bplayer
            {
                Toggle_Action = toggle, Info = new UIPart_Simulator_Jugador_Info { Slider_PhysicalState = energy, Slider_Faltas = faults }.On(toggle), Box_position = position,
                Text_Attribute_1_Title = firstTitle, Text_Attribute_1_Value = first, Text_Attribute_2_Title = secondTitle, Text_Attribute_2_Value = second,
            }.On(toggle);
        })];
    }

    private static UIPopup_Simulator_KeySituation_Tactic[] Tactics(int count)
    {
        var group = new ToggleGroup { AllowsAllOff = true };
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            var toggle = Tab("", group, style: "choice").Size(0, 56);
            return new UIPopup_Simulator_KeySituation_Tactic { Toggle_Action = toggle }.On(toggle);
        })];
    }

    private static UIPopup_Simulator_Playbook_Row Play(ToggleGroup group)
    {
        var (name, type, pace, player) = (Text(style: "name"), Text(style: "note"), Image(null, 18, 18), Text(style: "note").Aligned(Align.End));
        var toggle = ToggleWith("choice", group, pace, Column(0, name, type).Grow(), player).Pad((12, 5));
        return new UIPopup_Simulator_Playbook_Row { Toggle_Action = toggle, Text_Attack_Name = name, Text_Attack_Type = type, Image_AttackPossession = pace, Text_PositionAcronym = player }.On(toggle);
    }
}
