namespace Benchside.Screens;

/// <summary>A page about one player. Opened without one it goes on with the last.</summary>
public sealed class UIBPlayer : UIScreen_Base
{
    private CBplayer? player;

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        Fill();
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
        UIPart_Recruit.GoOnFrom(this);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI refresh) => Fill();

    private void Fill()
    {
        player = GetScreenData<UIData_Bplayer>().bplayer ?? player;
        this.AutoFill(player);
        this.AutoFill(player is null ? null : DAO_TEAM.GetTeam(player.Data.id_team));
    }
}
