using System.Collections;

namespace Benchside.Screens;

/// <summary>Looks back at a season, page by page, and then begins the next.</summary>
public sealed class UIScene_SeasonEnd : UIScene_Base
{
    private const double Lock = 0.1;

    [GetDependency] private readonly Manager_Scene_SeasonEnd managerSceneSeasonEnd = null!;

    private int currentScreenIndex;

    /// <summary>The first is <see cref="UIScene_Base.InitialScreen"/>.</summary>
    public required IReadOnlyList<UI_TYPE> screensSeasonEnd { get; init; }

    public required Text Text_MainTitle { get; init; }

    public required Text Text_Season { get; init; }

    public required Button Button_Continue { get; init; }

    private bool IsLast => currentScreenIndex + 1 == screensSeasonEnd.Count;

    protected override void OnInit()
    {
        Button_Continue.Clicked += OnButton_Continue;
        EventManager.AddListener<GameEvent_UITabInfo>(e => Text_MainTitle.Value = LocaleManager.getLiteral(e.MainTitle));
    }

    protected override void OnOpen()
    {
        Text_Season.Value = $"{LocaleManager.getLiteral("_ui_common_season")} {DAO_Save_game.GetCurrentSeasonStringFormat()}";
        ShowLabel();
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnButton_Continue()
    {
        if (IsLast)
        {
            Button_Continue.Enabled = false;
            if (managerSceneSeasonEnd.CheckGameOver())
                return;
            managerSceneSeasonEnd.SeasonEndAndChangeScene();
            return;
        }
        StartRoutine(cDisableButton());
        Text_MainTitle.Value = "";
        currentScreenIndex++;
        managerSceneSeasonEnd.ShowNextScreen(screensSeasonEnd[currentScreenIndex]);
        ShowLabel();
    }

    private void ShowLabel() => Button_Continue.Label!.Value = LocaleManager.getLiteral(IsLast ? "_ui_finalseason_next_season" : "_ui_common_continue");

    /// <summary>A double press turns one page only.</summary>
    private IEnumerator cDisableButton()
    {
        Button_Continue.Enabled = false;
        yield return Wait.RealSeconds(Lock);
        Button_Continue.Enabled = true;
    }
}
