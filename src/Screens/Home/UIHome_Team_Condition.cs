namespace Benchside.Screens;

/// <summary>Who of the squad can't play or should rest: the injured first, then the most tired.</summary>
public sealed class UIHome_Team_Condition : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CBplayer, UIHome_Team_Condition_Row> Rows { get; init; }

    public void FillData(CTEAM? team) => Rows.Items = team is null ? [] :
    [
        .. DAO_Bplayer.GetPlayersFromTeam(team.id, false).Where(bplayer => DAO_Bplayer_state.IsBplayerShapeLow(bplayer.State))
            .OrderByDescending(bplayer => DAO_Bplayer_state.IsBplayer_injured(bplayer)).ThenBy(DAO_Bplayer.GetBPlayerPhysicalState),
    ];
}

public sealed class UIHome_Team_Condition_Row : Component
{
    public required Text Text_Name { get; init; }

    public required Text Text_Reason { get; init; }

    public void SetUp(CBplayer bplayer)
    {
        Text_Name.Value = DAO_Bplayer.GetPlayerFullNameLink(bplayer, LinkTargets.Player);
        float days = (float)(bplayer.State.date_injury - DAO_Save_game.GetCurrentDate()).TotalDays;
        Text_Reason.Value = DAO_Bplayer_state.IsBplayer_injured(bplayer)
            ? LocaleManager.getLiteral("_ui_home_back_in", "time", LocaleManager.formatDaysLeft(Math.Max(1, days)))
            : LocaleManager.getLiteral("_ui_home_tired");
    }
}
