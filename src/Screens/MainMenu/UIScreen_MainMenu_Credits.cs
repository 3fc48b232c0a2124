using System.Text.RegularExpressions;

namespace Benchside.Screens;

/// <summary>Who made the game, and whose work is in it.</summary>
public sealed partial class UIScreen_MainMenu_Credits : UIScreen_Base
{
    private static readonly (string Name, string Author, string Licence)[] Fonts =
    [
        ("Inter", "The Inter Project Authors", "SIL Open Font License 1.1"),
        ("Noto Sans JP, SC, TC", "Adobe", "SIL Open Font License 1.1"),
    ];

    private static readonly (string Name, string Author, string Licence)[] Libraries =
    [
        (".NET", ".NET Foundation and contributors", "MIT"),
        ("SDL", "Sam Lantinga and contributors", "zlib"),
        ("SDL3-CS", "ppy Pty Ltd", "MIT"),
        ("Skia", "Google", "BSD 3-Clause"),
        ("SkiaSharp, HarfBuzzSharp", "Microsoft", "MIT"),
        ("HarfBuzz", "The HarfBuzz authors", "Old MIT"),
        ("Silk.NET", ".NET Foundation and contributors", "MIT"),
    ];

    public required Text Text_CreditsContent { get; init; }

    public required Button Button_Back { get; init; }

    public override Button? WayBack => Button_Back;

    protected override void OnInit() => Button_Back.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.MainMenu));

    protected override void OnOpen() =>
        Text_CreditsContent.Value = string.Join("\n\n", Heading().Replace(LocaleManager.getLiteral("_ui_credits_content"), key => HeadOf(key.Groups[1].Value)),
            ListOf("_ui_credits_fonts", Fonts), ListOf("_ui_credits_libraries", Libraries));

    private static string HeadOf(string key) => $"<size=120%><b>{LocaleManager.getLiteral(key)}</b></size>";

    private static string ListOf(string key, IEnumerable<(string Name, string Author, string Licence)> works) =>
        HeadOf(key) + "\n" + string.Join('\n', works.Select(work => $"<b>{work.Name}</b>  ·  {work.Author}  ·  {work.Licence}"));

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>The key of a heading in brackets.</summary>
    [GeneratedRegex(@"\[([^\]]*)\]")]
    private static partial Regex Heading();
}
