using System.Text.RegularExpressions;

namespace Benchside.Screens;

/// <summary>Who made the game.</summary>
public sealed partial class UIScreen_MainMenu_Credits : UIScreen_Base
{
    public required Text Text_CreditsContent { get; init; }

    public required Button Button_Back { get; init; }

    protected override void OnInit() => Button_Back.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.MainMenu));

    protected override void OnOpen() => Text_CreditsContent.Value = "\n\n" + Heading().Replace(LocaleManager.getLiteral("_ui_credits_content"),
        key => $"<size=120%><b><u>{LocaleManager.getLiteral(key.Groups[1].Value)}</u></b></size>");

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>The key of a heading in brackets.</summary>
    [GeneratedRegex(@"\[([^\]]*)\]")]
    private static partial Regex Heading();
}
