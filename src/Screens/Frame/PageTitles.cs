namespace Benchside.Screens;

/// <summary>What a page is called. Colleges have their own words for some.</summary>
internal static class PageTitles
{
    public static string Of(UI_TYPE page)
    {
        string key = $"_ui_tab_{page}".ToLowerInvariant(), ofColleges = key + "_ncaa";
        return LocaleManager.getLiteral(FrameTemplates.IsCollege && LocaleManager.existsLiteral(ofColleges) ? ofColleges : key);
    }
}
