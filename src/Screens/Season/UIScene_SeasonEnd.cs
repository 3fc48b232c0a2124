using System.Collections;

namespace Benchside.Screens;

/// <summary>The frame of the look back at a season: one page after another, and then on to the next season.</summary>
public sealed class UIScene_SeasonEnd : UIScene_Base
{
    private const double Lock = 0.1;

    [GetDependency] private readonly Manager_Scene_SeasonEnd managerSceneSeasonEnd = null!;

    private int currentScreenIndex;

    /// <summary>The first is <see cref="UIScene_Base.InitialScreen"/>.</summary>
    public required IReadOnlyList<UI_TYPE> screensSeasonEnd { get; init; }

    public required Text Text_MainTitle { get; init; }

    public required Button Button_Continue { get; init; }

    public required UIPart_Manager_Info uiPartManagerInfo { get; init; }

    private bool IsLastScreen => currentScreenIndex + 1 == screensSeasonEnd.Count;

    protected override void OnInit()
    {
        Button_Continue.Clicked += OnButton_Continue;
        EventManager.AddListener<GameEvent_UITabInfo>(e => Text_MainTitle.Value = LocaleManager.getLiteral(e.MainTitle));
        EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Setup(screensSeasonEnd.Count));
    }

    protected override void OnOpen()
    {
        uiPartManagerInfo.Setup();
        ShowStep();
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void ShowStep()
    {
        Button_Continue.Label!.Value = LocaleManager.getLiteral(IsLastScreen ? "_ui_finalseason_next_season" : "_ui_common_continue");
        EventManager.TriggerEvent(new GameEvent_Swiped_Section(currentScreenIndex));
    }

    private void OnButton_Continue()
    {
        if (IsLastScreen)
        {
            // A manager who is dismissed sees why.
            if (managerSceneSeasonEnd.CheckGameOver())
                Button_Continue.Object.Active = false;
            else
                managerSceneSeasonEnd.SeasonEndAndChangeScene();
            return;
        }
        StartRoutine(cDisableButton(Button_Continue));
        managerSceneSeasonEnd.ShowNextScreen(screensSeasonEnd[++currentScreenIndex]);
        ShowStep();
    }

    private static IEnumerator cDisableButton(Button button)
    {
        button.IsInteractable = false;
        yield return Wait.RealSeconds(Lock);
        button.IsInteractable = true;
    }
}
