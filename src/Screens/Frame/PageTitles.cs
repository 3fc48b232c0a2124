namespace Benchside.Screens;

/// <summary>What a page is called. Colleges have their own words for some.</summary>
internal static class PageTitles
{
    public static string Of(UI_TYPE page) => LocaleManager.getLiteral(FrameTemplates.Worded($"_ui_tab_{page}".ToLowerInvariant()));
}
