using System.Collections;

namespace Benchside.Screens;

/// <summary>What a squad works on: together, and one player alone. Whoever gets work of his own leads to it.</summary>
public sealed class UITraining_Mobile : UIScreen_Swipe
{
    private const double LookSeconds = 0.2;

    [GetDependency] private readonly Manager_Training manager_Training = null!;
    [GetDependency] private readonly Module_Update moduleUpdate = null!;

    public required bool Is_Junior { get; init; }

    public override void PreOpen()
    {
        var team = DAO_TEAM.GetMyTeam()!;
        sectionData = new UIData_TEAM { team = team, screenSectionIndex = GetScreenData<UIData>().screenSectionIndex };
        manager_Training.CheckExisitingTraining(team.id, Is_Junior);
        ForceTabGroup_MyTeam = true;
        base.PreOpen();
    }

    protected override void OnInit() { }

    protected override void OnOpen() => EventManager.AddListener<GameEvent_UI_ShowPlayerTraining>(OnPlayerTrainingIndividualSelected);

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_ShowPlayerTraining>(OnPlayerTrainingIndividualSelected);

    private void OnPlayerTrainingIndividualSelected(GameEvent_UI_ShowPlayerTraining e)
    {
        if (e.bplayer is null || DAO_Training_individual.GetIndividualTrainingFromPlayer(e.bplayer.id) is null)
            return;
        moduleUpdate.ExecuteDelayed(Wait.Seconds(LookSeconds), () =>
        {
            if (this.Exists())
                SwipeLeft();
        });
    }
}

/// <summary>The plan of the squad, and the squad.</summary>
public sealed class UIScreen_Swipe_Section_Training : UIScreen_Swipe_Section<UIData_TEAM>
{
    public override void OnInitScreen() { }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI e) => this.AutoFill(uiData?.team);

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        this.AutoFill(uiData?.team);
        return base.ShowSection(right, animate);
    }
}

/// <summary>The player who works alone. It hears who was chosen also while the other section is shown.</summary>
public sealed class UIScreen_Swipe_Section_Training_Individual : UIScreen_Swipe_Section<UIData_TEAM>
{
    private CBplayer? playerSelected;
    private bool limitAlert;

    public required UIPart_Training_Individual training_Individual { get; init; }

    public override void OnInitScreen() { }

    public override void OnOpenScreen(UIData? _data)
    {
        base.OnOpenScreen(_data);
        (playerSelected, limitAlert) = (null, false);
        EventManager.AddListener<GameEvent_UI_ShowPlayerTraining>(OnShowPlayer);
        EventManager.AddListener<GameEvent_RefreshUI>(OnAutomaticTraining);
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        EventManager.RemoveListener<GameEvent_UI_ShowPlayerTraining>(OnShowPlayer);
        EventManager.RemoveListener<GameEvent_RefreshUI>(OnAutomaticTraining);
    }

    private void OnShowPlayer(GameEvent_UI_ShowPlayerTraining e) => (playerSelected, limitAlert) = (e.bplayer, e.limitAlert);

    private void OnAutomaticTraining(GameEvent_RefreshUI e)
    {
        (playerSelected, limitAlert) = (null, false);
        training_Individual.RefreshPlayer(null, false);
    }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        this.AutoFill(uiData?.team);
        training_Individual.RefreshPlayer(playerSelected, limitAlert);
        return base.ShowSection(right, animate);
    }
}

/// <summary>Chooses the player who works alone, out of the squad.</summary>
public sealed class UIFillData_Team_Training_SelectPlayer_Mobile : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Training manager_Training = null!;

    private CBplayer? preselected;

    public required bool Is_Junior { get; init; }

    public required Button Button_Select_Player { get; init; }

    public required UIFillData_Team_Tactics_Popup_Players Popup_Players { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Select_Player.Clicked += () => Popup_Players.Open(LocaleManager.getLiteral("_ui_training_individual"),
            DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetMyTeam()!.id, Is_Junior), preselected, UpdateBplayerTraining);
    }

    /// <summary>He gets work of his own if the coaches have time for him.</summary>
    private void UpdateBplayerTraining(CBplayer player)
    {
        preselected = player;
        EventManager.TriggerEvent(new GameEvent_UI_ShowPlayerTraining(player, !manager_Training.CheckIndividualTraining(player)));
    }
}
