namespace Benchside.Screens;

/// <summary>What can be done with the number of the chosen player.</summary>
public sealed class UIFillData_team_JerseyNumbers_Actions : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;

    private CTEAM? team;
    private CBplayer? selectedBplayer;

    public required Button Button_UnlockNumber { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_UnlockNumber.Clicked += () => manager_Bplayer.JerseyNumber_Unlock(team!, selectedBplayer!.Data.dorsal);
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);

    public void FillData(CTEAM? team)
    {
        this.team = team;
        OnBplayerSelected(new(null));
    }

    private void OnBplayerSelected(GameEvent_Bplayer_Selected e)
    {
        selectedBplayer = e.bplayer;
        Button_UnlockNumber.IsInteractable = e.bplayer is { Data.dorsal: >= 0 } player && player.Data.id_team == team?.id;
    }
}
