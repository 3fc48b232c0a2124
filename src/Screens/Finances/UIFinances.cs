namespace Benchside.Screens;

/// <summary>A page about the money of the player's club. Colleges have fewer of them.</summary>
public sealed class UIFinances : UIMyTeam
{
    public override void PreOpen()
    {
        base.PreOpen();
        ForceTabGroup_NCAA = DAO_TEAM.IsNCAATeam(Team.id);
        ForceTabGroup_MyTeam = false;
    }
}
