using System.Collections;

namespace Benchside.Screens;

/// <summary>A press conference, from the first question to what the club makes of it.</summary>
public sealed class UIPressConference : UIScreen_Base, ILeadsOn
{
    [GetDependency] private readonly Manager_Scene_Game? manager_Scene_Game = null;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private bool _isHeld;

    /// <summary>The conference that goes on when the page is opened again.</summary>
    private UIData_PressConference? _waiting;

    /// <summary>The occasion.</summary>
    public required Text Text_SecondaryTitle { get; init; }

    public required Button Button_Continue { get; init; }

    public required UIPart_PressConference_Questions questionsSection { get; init; }

    public required UIPart_PressConference_Relations relationsSection { get; init; }

    public override bool HoldsBack => _isHeld;

    protected override void OnInit() => Button_Continue.Clicked += () => module_Update.StartRoutine(Continue());

    protected override void OnOpen()
    {
        var data = GetScreenData<UIData_PressConference>();
        var team = DAO_TEAM.GetMyTeam();
        Text_SecondaryTitle.Value = LocaleManager.getLiteral($"_ui_creategame_pressconference_secondary_title_{data.pressConferenceType}");
        this.AutoFill(team);
        relationsSection.Object.Active = false;
        questionsSection.Object.Active = true;
        EventManager.AddListener<GameEvent_PressConference_Ended>(OnEnded);
        _isHeld = true;
        if (data == _waiting)
            questionsSection.Resume();
        else
            questionsSection.Setup(data.pressConferenceType, data.mail);
        _waiting = null;
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        EventManager.RemoveListener<GameEvent_PressConference_Ended>(OnEnded);
        if (_isHeld && !isBeingDestroyed)
        {
            questionsSection.Stop();
            _waiting = GetScreenData<UIData_PressConference>();
        }
        _isHeld = false;
        relationsSection.Object.Active = false;
    }

    /// <summary>The questions wait meanwhile. The button that stands out costs nothing.</summary>
    public override void AskToLeave(Action leave)
    {
        questionsSection.Stop();
        module_Popups.ShowPopup(UI_POPUP.Confirmation, new PopupData_Confirmation(UIPart_PressConference_Questions.GetPrice(),
            LocaleManager.getLiteral("_ui_frame_back"), LocaleManager.getLiteral("_ui_press_leave"), isBack =>
            {
                if (isBack)
                {
                    questionsSection.Resume();
                    return;
                }
                _isHeld = false;
                questionsSection.WalkAway();
                leave();
            })
        { IsYesWayBack = true });
    }

    private void OnEnded(GameEvent_PressConference_Ended e)
    {
        if (!_isHeld)
            return;
        _isHeld = false;
        questionsSection.Object.Active = false;
        relationsSection.Object.Active = true;
        EventManager.TriggerEvent(new GameEvent_PressConference(false, false));
        relationsSection.Setup();
    }

    /// <summary>The game is saved first; then comes what else waits to be seen, or the home page.</summary>
    private IEnumerator Continue()
    {
        manager_Scene_Game?.SaveGame();
        yield return Wait.Until(() => !LoadingScreen.IsOpen());
        EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());
    }
}
