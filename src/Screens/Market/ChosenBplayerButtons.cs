namespace Benchside.Screens;

/// <summary>What can be done with the player who is chosen on a page.</summary>
public abstract class ChosenBplayerButtons : VarnoBehaviour
{
    public Button? Button_Player_Profile { get; init; }

    protected CBplayer? selectedPlayer { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Player_Profile?.Clicked += () =>
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = selectedPlayer }));
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
        Select(null);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);
    }

    private void OnRefreshUI(GameEvent_RefreshUI e) => Refresh();

    private void OnBplayerSelected(GameEvent_Bplayer_Selected e) => Select(e.bplayer);

    private void Select(CBplayer? player)
    {
        selectedPlayer = player;
        Button_Player_Profile?.IsInteractable = player is not null;
        Button_Player_Profile?.Explain(player is null ? LocaleManager.getLiteral("_ui_draft_choose_first") : "");
        Refresh();
    }

    /// <summary>Another player is chosen, or nobody.</summary>
    protected abstract void Refresh();
}

/// <summary>From the market to a player, or at once to an offer for him.</summary>
public sealed class UIFillData_Team_MarketTransfer_ActionButtons : ChosenBplayerButtons
{
    /// <summary>Null for colleges, who recruit.</summary>
    public UIPart_Hire? Hire { get; init; }

    /// <summary>Null for all others.</summary>
    public UIPart_Recruit? Recruiting { get; init; }

    protected override void Refresh()
    {
        Hire?.FillData(selectedPlayer);
        if (selectedPlayer is null)
            Recruiting?.FillEmpty();
        else
            Recruiting?.FillData(selectedPlayer);
    }
}

/// <summary>From a search to a player, and to his club or the one that is chosen beside him.</summary>
public sealed class UITransfers_Search_Players_Action_Buttons : ChosenBplayerButtons
{
    private CTEAM? selectedTeam;

    public required Button Button_Team_Profile { get; init; }

    private CTEAM? Team => selectedPlayer is null ? selectedTeam : DAO_TEAM.GetTeam(selectedPlayer.Data.id_team);

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Team_Profile.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Team_Information, new UIData_TEAM { team = Team }));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EventManager.AddListener<GameEvent_TeamSelected>(OnTeamSelected);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        EventManager.RemoveListener<GameEvent_TeamSelected>(OnTeamSelected);
    }

    private void OnTeamSelected(GameEvent_TeamSelected e)
    {
        selectedTeam = DAO_TEAM.GetTeam(e.idTeam);
        Refresh();
    }

    protected override void Refresh() => Button_Team_Profile.IsInteractable = Team is not null;
}
