using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// Base of phone screens made of sections as wide as the screen. A quick drag or the dots below lead from one to the
/// next; the screen's data remember which one was shown.
/// </summary>
public abstract class UIScreen_Swipe : UIScreen_Base
{
    private UIScreen_Swipe_Section_Base[] sections = [];
    private int selectedSection = -1;

    public required DragSwipeHandler swipeHandler { get; init; }

    /// <summary>Where it opens; a page that is come back to shows what it showed before.</summary>
    public int FirstSection { get; set; }

    /// <summary>What the sections are given; set in <see cref="PreOpen"/>, before the base's.</summary>
    protected UIData? sectionData { get; set; }

    /// <summary>Only the first section, without dots; set in <see cref="PreOpen"/>.</summary>
    protected bool InvalidateSwipes_OpenOnlyFirstScreen { get; set; }

    /// <summary>What the frame calls the page in place of its usual title; null = as usual.</summary>
    protected virtual string? Subject => null;

    /// <summary>The section on show; its name is the key of its title.</summary>
    public SceneObject? CurrentSection => sections.ElementAtOrDefault(selectedSection)?.Object;

    public override IEnumerator Init()
    {
        swipeHandler.OnSwipeRight += SwipeRight;
        swipeHandler.OnSwipeLeft += SwipeLeft;
        yield return base.Init();
    }

    public override void PreOpen()
    {
        base.PreOpen();
        sections = [.. Object.All<UIScreen_Swipe_Section_Base>()];
        if (sectionData is not { } data)
            return;
        foreach (var section in sections)
        {
            section.OnPreOpenScreen(data);
            section.Object.Active = !section.removeSection;
        }
        sections = [.. sections.Where(section => !section.removeSection)];
    }

    public override void SendTabHeaderInfo()
    {
        if (Subject is { } subject)
            EventManager.TriggerEvent(new GameEvent_UITabInfo(this, null, GetScreenData<UIData>(), subject));
        else
            base.SendTabHeaderInfo();
    }

    protected override void OpenSections()
    {
        if (InvalidateSwipes_OpenOnlyFirstScreen)
        {
            EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(0));
            if (sections.Length > 0)
                sections[0].OnOpenScreen(sectionData);
            Show(0);
            return;
        }
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(sections.Length));
        EventManager.AddListener<GameEvent_Swipe_Dots_Changed>(OnSwipeDotsChanged);
        foreach (var section in sections)
            section.OnOpenScreen(sectionData);
        int stored = sectionData is { } data && (data.commingFromBack || data.screenSectionIndex > 0) ? data.screenSectionIndex : FirstSection;
        Show(stored < sections.Length ? stored : 0);
        EventManager.TriggerEvent(new GameEvent_Swiped_Section(selectedSection));
    }

    public override void Close()
    {
        EventManager.RemoveListener<GameEvent_Swipe_Dots_Changed>(OnSwipeDotsChanged);
        foreach (var section in sections)
            section.OnCloseScreen();
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Hide());
        base.Close();
    }

    /// <summary>Slides to another section; the one that leaves goes first.</summary>
    public void OpenNewSection(int newSection)
    {
        if (newSection == selectedSection || newSection < 0 || newSection >= sections.Length)
            return;
        if (sectionData is { } data)
            data.screenSectionIndex = newSection;
        StartRoutine(OpenNewSectionRoutine(newSection));
    }

    /// <summary>Towards the first section.</summary>
    public void SwipeRight() => Swipe(-1);

    public void SwipeLeft() => Swipe(1);

    private void Swipe(int step)
    {
        if (!InvalidateSwipes_OpenOnlyFirstScreen)
            OpenNewSection(selectedSection + step);
    }

    private void OnSwipeDotsChanged(GameEvent_Swipe_Dots_Changed e) => OpenNewSection(e.selectedDot);

    /// <summary>At once, without sliding.</summary>
    private void Show(int index)
    {
        selectedSection = index;
        for (int i = 0; i < sections.Length; i++)
            StartRoutine(i == index ? sections[i].ShowSection(false, false) : sections[i].HideSection(false, false));
    }

    private IEnumerator OpenNewSectionRoutine(int newSection)
    {
        bool right = newSection < selectedSection;
        var old = sections[selectedSection];
        selectedSection = newSection;
        yield return old.HideSection(right, true);
        EventManager.TriggerEvent(new GameEvent_Swiped_Section(selectedSection));
        yield return sections[selectedSection].ShowSection(right, true);
    }
}
