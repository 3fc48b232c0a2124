namespace Benchside.Screens;

/// <summary>Who plays where in the next match, who is called up, and how long each one plays. Always the user's club.</summary>
public sealed class UILineup : UIScreen_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => this.AutoFill(DAO_TEAM.GetMyTeam());

    protected override void OnClose(bool isBeingDestroyed) { }
}
