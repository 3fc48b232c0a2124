using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class OptionTemplates
{
    private const float ControlWidth = 420;

    public static UIScreen_MainMenu_Options Screen()
    {
        var back = Button(null, "quiet", "left");
        return new UIScreen_MainMenu_Options { Button_Back = back }
            .On(ShellTemplates.Screen(Row(14, back, Text("_ui_tab_mainmenu_options", "page")), Card(null, Form()).Size(860).Left().Top()));
    }

    public static UIPopup_GameOptions Popup()
    {
        var (close, done) = (Button(null, "quiet", "close"), Button("_ui_common_accept", "main"));
        return new UIPopup_GameOptions { Button_Close = close, Button_Confirm = done }
            .On(ShellTemplates.Popup(820, Row(12, Text("_ui_popup_info_optionsmenu", "title"), Space(), close), Form(), done.Right()));
    }

    private static UIPart_GameOptions Form()
    {
        var (full, window) = Pair("_ui_options_fullscreen", "_ui_options_window");
        var (year, month) = Pair("_ui_common_yearly", "_ui_common_monthly");
        var levels = new ToggleGroup();
        Toggle[] quality = [.. new[] { "lowest", "low", "high", "highest" }.Select(level => Tab("_ui_options_quality_" + level, levels))];
        var (music, effects, reset) = (Slider(0, 1), Slider(0, 1), Button("_ui_options_reset", "quiet"));
        var (size, language, money) = (DropDown(), DropDown(), DropDown());
        return new UIPart_GameOptions
        {
            Toggle_Fullscreen = full,
            Toggle_WindowMode = window,
            gameOptions_Resolution = new UIPart_GameOptions_Resolution { Button_Resolution = size }.On(size),
            gameOptions_Language = new UIPart_GameOptions_Language { Button_Language = language }.On(language),
            gameOptions_Money = new UIPart_GameOptions_Money { Button_Money = money }.On(money),
            Toggle_Salary_Year = year,
            Toggle_Salary_Month = month,
            Toggles_Quality = quality,
            Slider_Music = music,
            Slider_SFX = effects,
            Button_Reset_Values = reset,
        }.On(Column(10,
            Text("_ui_options_display", "caption"),
            Line("_ui_options_mode", Even(full, window)),
            Line("_ui_options_resolution", size),
            Line("_ui_options_quality", Even(quality)),
            Space(6),
            Text("_ui_options_sound", "caption"),
            Line("_ui_options_music", music),
            Line("_ui_options_effects", effects),
            Space(6),
            Text("_ui_options_language_money", "caption"),
            Line("_ui_options_language", language),
            Line("_ui_options_money", money),
            Line("_ui_options_salaries", Even(year, month)),
            reset.Left()));
    }

    private static (Toggle, Toggle) Pair(string first, string second)
    {
        var group = new ToggleGroup();
        return (Tab(first, group), Tab(second, group));
    }

    private static Panel Even(params Toggle[] tabs) => Tabs([.. tabs.Select(tab => tab.Grow())]);

    private static Panel Line(string key, Component control) => Row(16, Text(key).Grow(), control.Size(ControlWidth)).Size(0, 46);
}
