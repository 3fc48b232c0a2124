namespace Benchside.Screens;

/// <summary>Display, sound, language and money. Each change holds at once, and is stored.</summary>
public sealed class UIPart_GameOptions : VarnoBehaviour, IFrame
{
    private const float DefaultVolume = 0.75f;
    private const int AYear = 1, AMonth = 12;

    [GetDependency] private readonly Manager_SceneLoader manager_SceneLoader = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Module_Audio manager_Audio = null!;

    public required Toggle Toggle_Fullscreen { get; init; }

    public required Toggle Toggle_WindowMode { get; init; }

    public required UIPart_GameOptions_Resolution gameOptions_Resolution { get; init; }

    public required UIPart_GameOptions_Language gameOptions_Language { get; init; }

    public required UIPart_GameOptions_Money gameOptions_Money { get; init; }

    public required Toggle Toggle_Salary_Year { get; init; }

    public required Toggle Toggle_Salary_Month { get; init; }

    /// <summary>From the fastest to the finest.</summary>
    public required IReadOnlyList<Toggle> Toggles_Quality { get; init; }

    public required Slider Slider_Music { get; init; }

    public required Slider Slider_SFX { get; init; }

    public required Button Button_Reset_Values { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Fullscreen.Changed += SetFullScreen;
        Toggle_Salary_Year.Changed += SetSalariesOfAYear;
        foreach (var (level, toggle) in Toggles_Quality.Index())
            toggle.Changed += isOn =>
            {
                if (isOn)
                    SetQuality(level);
            };
        Slider_Music.Changed += manager_Audio.SaveMusicVolume;
        Slider_SFX.Changed += manager_Audio.SaveSFXVolume;
        Button_Reset_Values.Clicked += ResetValues;
    }

    protected override void OnEnabled() => ShowStored();

    /// <summary>A key and the window's own edges change the display too.</summary>
    void IFrame.OnFrame()
    {
        if (Toggle_Fullscreen.Value != Display.IsFullScreen || !gameOptions_Resolution.Shows(Display.Width, Display.Height))
            ShowDisplay();
    }

    private void ShowDisplay()
    {
        Choose(Toggle_Fullscreen, Toggle_WindowMode, Display.IsFullScreen);
        gameOptions_Resolution.Setup(Display.Width, Display.Height);
        configuration.UserConfig.SetFullScreen(Display.IsFullScreen);
    }

    private void ShowStored()
    {
        var stored = configuration.UserConfig;
        ShowDisplay();
        gameOptions_Language.Setup(LocaleManager.currentLanguage);
        gameOptions_Money.Setup(LocaleManager.GetMoneySymbol());
        Choose(Toggle_Salary_Year, Toggle_Salary_Month, stored.SalariesYear == AYear);
        Toggles_Quality[stored.GraphicQuality is >= 0 and var level && level < Toggles_Quality.Count ? level : ^1].SetQuietly(true);
        Slider_Music.SetQuietly(stored.MusicVolume);
        Slider_SFX.SetQuietly(stored.FxVolume);
    }

    private static void Choose(Toggle first, Toggle second, bool isFirst) => (isFirst ? first : second).SetQuietly(true);

    private void SetFullScreen(bool isOn)
    {
        var (width, height) = (Display.Width, Display.Height);
        var sizes = UIPart_GameOptions_Resolution.GetResolutions(isOn);
        // The whole display is sharpest in its own size; a window as wide as it would hide its own edges.
        if (isOn)
            (width, height) = sizes[^1];
        else if (width == sizes[^1].width)
            (width, height) = sizes.LastOrDefault(size => size.width < width, sizes[0]);
        if (Display.IsFullScreen != isOn)
            Display.SetResolution(width, height, isOn);
        ShowDisplay();
    }

    private void SetQuality(int level)
    {
        Display.QualityLevel = level;
        configuration.UserConfig.SetGraphicQuality(level);
    }

    private void SetSalariesOfAYear(bool isOn)
    {
        configuration.UserConfig.SetSalariesYear(isOn ? AYear : AMonth);
        RefreshAmounts();
    }

    /// <summary>Every page shows amounts in the new way.</summary>
    public static void RefreshAmounts()
    {
        EventManager.TriggerEvent(new GameEvent_RefreshScene());
        EventManager.TriggerEvent(new GameEvent_RefreshScreen());
    }

    private void ResetValues()
    {
        Toggle_Fullscreen.Value = true;
        Toggles_Quality[^1].Value = true;
        Slider_Music.Value = Slider_SFX.Value = DefaultVolume;
        var (language, money, wasYear) = (LocaleManager.currentLanguage, LocaleManager.GetMoneySymbol(), Toggle_Salary_Year.Value);
        // The language brings its own symbol.
        LocaleManager.SetMoneySymbol("");
        LocaleManager.ChangeLanguage("");
        Toggle_Salary_Year.Value = true;
        if (LocaleManager.currentLanguage != language)
        {
            manager_SceneLoader.ReloadCurrentScene();
            return;
        }
        if (wasYear && LocaleManager.GetMoneySymbol() == money)
            return;
        RefreshAmounts();
        ShowStored();
    }
}
