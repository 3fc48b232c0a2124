using System.Collections;

namespace Benchside.Screens;

/// <summary>
/// Explains what it lies on: on desktops while the pointer rests there for a second, on phones after a long press. Words
/// of it: <c>Icon("star").Explained("_ui_bplayer_star")</c>.
/// </summary>
public abstract class UIPart_Tooltip_Base : VarnoBehaviour, IPointerMove
{
    private const double Tooltip_LongClick_MinTime = 1;

    [GetDependency] private readonly Module_UI module_UI = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    private Routine? timer;
    private UITooltip? currentTooltip;

    public bool IsShowing => currentTooltip is not null;

    protected abstract string GetContentText();

    public void OnPointerEnter(Pointer pointer)
    {
        timer?.Stop();
        timer = StartRoutine(ShowAfterRest());
    }

    /// <summary>On phones it hides itself.</summary>
    public void OnPointerExit(Pointer pointer)
    {
        timer?.Stop();
        if (configuration.PlatformMode == PLATFORM_MODE.PC)
            Hide(currentTooltip);
    }

    protected override void OnDisabled() => Hide(currentTooltip);

    private IEnumerator ShowAfterRest()
    {
        yield return Wait.RealSeconds(Tooltip_LongClick_MinTime);
        if (IsShowing || GetContentText() is not { Length: > 0 } text || !module_UI.Exists())
            yield break;
        currentTooltip = module_UI.GetTooltip();
        currentTooltip.SetUp(Object, text, Hide);
    }

    private void Hide(UITooltip? tooltip)
    {
        currentTooltip = null;
        if (tooltip.Exists() && module_UI.Exists())
            module_UI.ReturnTooltip(tooltip);
    }
}

/// <summary>Its text is set while the game runs: a key, or plain text.</summary>
public sealed class UIPart_Tooltip_Manual : UIPart_Tooltip_Base
{
    private string text = "";

    public void SetText(string newText) => text = newText;

    protected override string GetContentText() => LocaleManager.getLiteral(text);
}

/// <param name="locale_key">Says always the same.</param>
public sealed class UIPart_Tooltip_Locale(string locale_key) : UIPart_Tooltip_Base
{
    protected override string GetContentText() => LocaleManager.getLiteral(locale_key);
}

public static class Tooltips
{
    /// <summary>For templates.</summary>
    public static T Explained<T>(this T part, string key) where T : Component
    {
        part.Object.Add(new UIPart_Tooltip_Locale(key));
        return part;
    }

    /// <summary>For binders: what the part shows now.</summary>
    public static void Explain(this Component part, string? text) =>
        (part.Object.Get<UIPart_Tooltip_Manual>() ?? part.Object.Add(new UIPart_Tooltip_Manual())).SetText(text ?? "");
}
