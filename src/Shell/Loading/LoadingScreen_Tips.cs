namespace Benchside.Shell;

/// <summary>One piece of advice for each time of waiting. None comes again before all were shown.</summary>
public sealed class LoadingScreen_Tips : Component
{
    private readonly RandomSource random = Randoms.For(nameof(LoadingScreen_Tips));
    private readonly List<string> _pendingTips;
    private readonly List<string> _usedTips = [];

    public LoadingScreen_Tips(PLATFORM_MODE platformMode) => _pendingTips =
    [
        .. Enumerable.Range(1, 17).Select(number => $"_ui_loading_tip_{number:00}"),
        .. platformMode == PLATFORM_MODE.MOBILE ? ["_ui_loading_tip_20_mobile"] : new[] { "_ui_loading_tip_18_pc", "_ui_loading_tip_19_pc" },
    ];

    public required Text Text_Tip { get; init; }

    public void ShowNextHint()
    {
        if (_pendingTips.Count == 0)
        {
            _pendingTips.AddRange(_usedTips);
            _usedTips.Clear();
        }
        string key = random.Pick(_pendingTips);
        _pendingTips.Remove(key);
        _usedTips.Add(key);
        // In the words of the player's team, as on all pages.
        string text = Build.Translate?.Invoke(key) ?? LocaleManager.getLiteral(key);
        if (text.Length == 0 || text == key)
            return;
        Text_Tip.Value = text;
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;
}
