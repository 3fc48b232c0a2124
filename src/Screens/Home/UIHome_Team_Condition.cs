namespace Benchside.Screens;

/// <summary>How the players are. Who needs care comes first: the injured, the tired, the unhappy, and then the best.</summary>
public sealed class UIHome_Team_Condition : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CBplayer, UIFillData_Bplayer_Info> Rows { get; init; }

    public void FillData(CTEAM? team) => Rows.Items = team is null ? [] :
    [
        .. DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, false, false).Select(player => player.bPlayer)
            .OrderByDescending(bplayer => DAO_Bplayer_state.IsBplayer_injured(bplayer))
            .ThenBy(bplayer => (int)DAO_Bplayer.GetBPlayerPhysicalState(bplayer)).ThenBy(DAO_Bplayer.GetBplayerMorale),
    ];
}
