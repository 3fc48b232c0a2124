namespace Benchside.Shell;

/// <content>The way back: the requests themselves, with the data that their screens made of them.</content>
public sealed partial class Module_UI
{
    private readonly List<GameEvent_ShowUI> screenNavigationHistory = [];

    /// <summary>The entry that is shown; -1 before the first.</summary>
    private int screenNavigation_Cursor = -1;

    public bool HasPreviousScreen() => screenNavigationHistory.Count >= 2 && screenNavigation_Cursor > 0;

    /// <returns>The screen that opens, or None when there is no way back.</returns>
    public UI_TYPE ShowPreviousScreen()
    {
        if (!HasPreviousScreen())
            return UI_TYPE.None;
        if (GetCurrentScreen() is { HoldsBack: true } open)
        {
            open.AskToLeave(() => ShowPreviousScreen());
            return UI_TYPE.None;
        }
        var previous = screenNavigationHistory[--screenNavigation_Cursor];
        if (previous.data is { } data)
            data.commingFromBack = true;
        ULog.Log(this, ULogFilter.UI, "Back");
        ShowScreen(previous);
        return previous.uiType;
    }

    private void OnRequest_ShowNewScreen(GameEvent_ShowUI e)
    {
        if (GetCurrentScreen() is { HoldsBack: true } open && open.UIType != e.uiType)
        {
            open.AskToLeave(() => EventManager.TriggerEvent(e));
            return;
        }
        ShowScreen(e);
        // A refused request counts too.
        Record(e);
    }

    private void Record(GameEvent_ShowUI e)
    {
        var shown = screenNavigationHistory.ElementAtOrDefault(screenNavigation_Cursor);
        if (e.ignoreForBackNavigation)
            return;
        if (e.isTabGroupNavigation)
        {
            // A tab takes the place of the one before it.
            if (shown is not null)
                screenNavigationHistory[screenNavigation_Cursor] = e;
            return;
        }
        if (shown is not null && shown.uiType == e.uiType && ReferenceEquals(shown.data, e.data))
            return;
        screenNavigation_Cursor++;
        screenNavigationHistory.RemoveRange(screenNavigation_Cursor, screenNavigationHistory.Count - screenNavigation_Cursor);
        screenNavigationHistory.Add(e);
    }
}
