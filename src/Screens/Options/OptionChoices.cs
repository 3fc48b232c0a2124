namespace Benchside.Screens;

/// <summary>The size of the window, or of the whole display while it is full.</summary>
public sealed class UIPart_GameOptions_Resolution : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <summary>Many displays name no size but their own, which is none for a window.</summary>
    private static readonly (int width, int height)[] UsualWindows = [(1280, 720), (1600, 900), (1920, 1080), (2560, 1440)];

    private IReadOnlyList<(int width, int height)> sizes = [];

    public required DropDown Button_Resolution { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Resolution.Changed += index =>
        {
            var (width, height) = sizes[index];
            Setup(width, height);
            Display.SetResolution(width, height, Display.IsFullScreen);
        };
    }

    /// <summary>Shows and stores it. A window may have been drawn to any size.</summary>
    public void Setup(int width, int height)
    {
        sizes = GetResolutions(Display.IsFullScreen);
        Button_Resolution.Options = [.. sizes.Select(size => Name(size.width, size.height))];
        Button_Resolution.SetQuietly(sizes.ToList().IndexOf((width, height)));
        Button_Resolution.Label.Value = Name(width, height);
        configuration.UserConfig.SetWindowResolution(width, height);
    }

    public bool Shows(int width, int height) => Button_Resolution.Label.Value == Name(width, height);

    /// <summary>Each size that the display can show, smallest first; for a window also the usual ones that fit on it.</summary>
    public static IReadOnlyList<(int width, int height)> GetResolutions(bool isFullScreen)
    {
        (int width, int height)[] whole = [.. Display.Resolutions.Select(one => (one.Width, one.Height))];
        var windows = UsualWindows.Where(window => !isFullScreen && whole.Any(one => one.width > window.width && one.height > window.height));
        return [.. whole.Concat(windows).Distinct().Order()];
    }

    private static string Name(int width, int height) => $"{width}x{height}";
}

/// <summary>The language of all texts. A new one starts the scene again.</summary>
public sealed class UIPart_GameOptions_Language : VarnoBehaviour
{
    [GetDependency] private readonly Manager_SceneLoader manager_SceneLoader = null!;

    public required DropDown Button_Language { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Language.Changed += index =>
        {
            LocaleManager.ChangeLanguage(LocaleManager.available_languages.Keys.ElementAt(index));
            manager_SceneLoader.ReloadCurrentScene();
        };
    }

    public void Setup(string locale)
    {
        Button_Language.Options = [.. LocaleManager.available_languages.Values];
        Button_Language.SetQuietly(LocaleManager.available_languages.Keys.ToList().IndexOf(locale));
    }

    public void SetVisibility(bool show) => Button_Language.IsInteractable = show;
}

/// <summary>The sign behind amounts of money; nothing is converted.</summary>
public sealed class UIPart_GameOptions_Money : VarnoBehaviour
{
    public required DropDown Button_Money { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Money.Changed += index =>
        {
            LocaleManager.SetMoneySymbol(LocaleManager.available_money_symbols[index]);
            UIPart_GameOptions.RefreshAmounts();
        };
    }

    public void Setup(string money_symbol)
    {
        Button_Money.Options = [.. LocaleManager.available_money_symbols.Select(symbol => $"{LocaleManager.getLiteral("_ui_common_" + symbol)} ({symbol})")];
        Button_Money.SetQuietly(LocaleManager.available_money_symbols.IndexOf(money_symbol));
    }

    public void SetVisibility(bool show) => Button_Money.IsInteractable = show;
}
