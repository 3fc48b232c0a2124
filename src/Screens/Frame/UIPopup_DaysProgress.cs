using System.Collections;

namespace Benchside.Screens;

/// <summary>Lets days pass, and shows how far the next match is. It goes when the days stop, and only then.</summary>
public sealed class UIPopup_DaysProgress : UIPopup_Base
{
    [GetDependency] private readonly Manager_Time managerTime = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Manager_Scene_Game managerSceneGame = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    private CMatch? nextMatch;

    /// <summary>Holds what shows the next match.</summary>
    public required Component Parent_NextMatch { get; init; }

    public required Text Text_PendingMatchTime { get; init; }

    public required Button Button_StopProgress { get; init; }

    protected override Button? WayBack => Button_StopProgress;

    protected override void OnInit() => Button_StopProgress.Clicked += () =>
    {
        managerTime.InitDayChange();
        Button_StopProgress.IsInteractable = false;
    };

    protected override void OnOpen()
    {
        var myTeam = DAO_TEAM.GetMyTeam();
        this.AutoFill(myTeam);
        nextMatch = myTeam is null ? null : DAO_Match.GetNextMatchWithOffset(myTeam.id, 0);
        Parent_NextMatch.Fill(nextMatch, false);
        Button_StopProgress.IsInteractable = true;
        ShowDaysLeft(DAO_Save_game.GetCurrentDate());
        EventManager.AddListener<GameEvent_UI_HideDailyProgress>(OnDaysEnded);
        EventManager.AddListener<GameEvent_TimeNewDay>(OnNewDay);
        managerTime.InitDayChange();
    }

    protected override void OnClose()
    {
        EventManager.RemoveListener<GameEvent_UI_HideDailyProgress>(OnDaysEnded);
        EventManager.RemoveListener<GameEvent_TimeNewDay>(OnNewDay);
        (popupBaseData as PopupData_DaysProgress)?.OnDaysProgressClosed?.Invoke();
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    private void OnDaysEnded(GameEvent_UI_HideDailyProgress e)
    {
        if (Theme.IsHandheld)
            StartRoutine(SaveAndClose());
        else
            Close();
    }

    /// <summary>A phone ends a game in the background without asking. The popup still lies over all that could change the data.</summary>
    private IEnumerator SaveAndClose()
    {
        Button_StopProgress.IsInteractable = false;
        // A page that the days stopped for reads the data while it opens.
        do
            yield return null;
        while (module_UI.OnShowScreenProcess);
        yield return new Attempt(manager_Global.SaveGameData());
        Close();
        managerSceneGame.CheckIfSavegameFailed();
    }

    private void OnNewDay(GameEvent_TimeNewDay e) => ShowDaysLeft(e.newDate);

    private void ShowDaysLeft(DateTime today)
    {
        int days = nextMatch is null ? 0 : (nextMatch.date - today).Days;
        Text_PendingMatchTime.Value = nextMatch is null ? ""
            : days < 1 ? LocaleManager.getLiteral("_ui_common_today")
            : LocaleManager.getLiteral("_ui_popup_daysprogress_faltan_dias", "days", $"{days}");
    }
}
