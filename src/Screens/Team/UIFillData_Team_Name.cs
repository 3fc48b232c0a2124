namespace Benchside.Screens;

/// <summary>Only a club's name.</summary>
public sealed class UIFillData_Team_Name : VarnoBehaviour, IFIllData_TEAM
{
    public required Text Text_TeamName { get; init; }

    public void FillData(CTEAM? team) => Text_TeamName.Value = DAO_TEAM.GetTeamName(team);
}
