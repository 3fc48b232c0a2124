namespace Benchside.Screens;

/// <summary>A page of the transfer market. Colleges have tabs of their own, and the NBA its word for it.</summary>
public abstract class UITransfers_Page : UIMyTeam
{
    public override void PreOpen()
    {
        base.PreOpen();
        (ForceTabGroup_MyTeam, ForceTabGroup_NBA, ForceTabGroup_NCAA) = (false, DAO_TEAM.IsNBATeam(Team.id), DAO_TEAM.IsNCAATeam(Team.id));
    }
}

/// <summary>Who is to be had: for money, on loan or for nothing.</summary>
public sealed class UITransfers : UITransfers_Page;

/// <summary>The moves of a season.</summary>
public sealed class UITransfers_List : UITransfers_Page;

/// <summary>What the player's club has under way.</summary>
public sealed class UITransfers_Offer_Status : UITransfers_Page;

/// <summary>Whom the general manager watches.</summary>
public sealed class UITransfers_Portfolio : UITransfers_Page;
