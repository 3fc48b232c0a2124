namespace Benchside.Screens;

/// <summary>The squad beside its numbers. Whoever has none stands out.</summary>
public sealed class UIFillData_Team_JerseyNumbers_AllPlayers : VarnoBehaviour, IFIllData_TEAM
{
    private CTEAM? team;

    public required UIPart_Bplayer_List Panel_bplayersList { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.AddListener<GameEvent_JerseyNumber_Updated>(OnJerseyNumberUpdated);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.RemoveListener<GameEvent_JerseyNumber_Updated>(OnJerseyNumberUpdated);
    }

    public void FillData(CTEAM? team)
    {
        this.team = team;
        var squad = team is null ? [] : DAO_Bplayer.GetPlayersFromTeam(team.id, false);
        Panel_bplayersList.Setup(squad, chosen => EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(chosen)));
        Panel_bplayersList.SetDangerRows(squad.Where(player => player.Data.dorsal < 0));
    }

    private void OnBplayerSelected(GameEvent_Bplayer_Selected e) => Panel_bplayersList.Select(e.bplayer);

    private void OnJerseyNumberUpdated(GameEvent_JerseyNumber_Updated e) => FillData(team);
}
