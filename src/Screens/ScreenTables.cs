namespace Benchside.Screens;

/// <summary>Which template stands behind each frame, screen and popup. A new one is one line here.</summary>
public static class ScreenTables
{
    /// <summary>Built once for the run.</summary>
    public static Configuration_General Configuration(PLATFORM_MODE mode) => new(mode) { UI = UI() };

    private static Configuration_UI UI() => new()
    {
        UIHomeDefinitions =
        {
            { SCENE_TYPE.Scene_MainMenu, () => new UIScene_Gallery().On(Gallery.Screen()) },
        },
        PopupDefinitions =
        {
            { UI_POPUP.Alert, MessageTemplates.Alert },
            { UI_POPUP.Confirmation, MessageTemplates.Confirmation },
            { UI_POPUP.Information, MessageTemplates.Information },
        },
    };
}
