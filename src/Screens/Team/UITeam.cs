namespace Benchside.Screens;

/// <summary>A page about one club, the player's own unless another was asked for.</summary>
public sealed class UITeam : UIScreen_Base
{
    public CTEAM? Team { get; private set; }

    /// <summary>Each kind of club has tabs of its own.</summary>
    public override void PreOpen()
    {
        var mine = DAO_TEAM.GetMyTeam();
        Team = GetScreenData<UIData_TEAM>().team ?? mine;
        ForceTabGroup_MyTeam = Team is not null && Team.id == mine?.id;
        ForceTabGroup_NBA = Team is not null && DAO_TEAM.IsNBATeam(Team.id);
        ForceTabGroup_NCAA = Team is not null && DAO_TEAM.IsNCAATeam(Team.id);
    }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        this.AutoFill(Team);
        this.AutoFill();
        this.AutoFill(Team is null ? null : DAO_TEAM.GetTeamArena(Team));
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}
