namespace Benchside.Screens;

/// <summary>A page on which the player runs his own club. Whatever he signs or ends there shows at once.</summary>
public abstract class UIMyTeam : UIScreen_Base
{
    protected CTEAM Team { get; private set; } = null!;

    public override void PreOpen()
    {
        Team = DAO_TEAM.GetMyTeam()!;
        ForceTabGroup_MyTeam = true;
        ForceTabGroup_NCAA = DAO_TEAM.IsNCAATeam(Team.id);
    }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        Fill();
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI e) => Fill();

    protected virtual void Fill()
    {
        this.AutoFill(Team);
        this.AutoFill();
    }
}
