namespace Benchside.Screens;

/// <summary>Which frames, pages and popups have a form of their own on phones.</summary>
internal static class PhoneTables
{
    public static void Replace(Configuration_UI ui)
    {
        ui.UIHomeDefinitions[SCENE_TYPE.Scene_Game] = new(nameof(SCENE_TYPE.Scene_Game), () => PhoneFrame.Game(ui));
    }
}
