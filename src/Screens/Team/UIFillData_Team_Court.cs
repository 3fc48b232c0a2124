namespace Benchside.Screens;

/// <summary>The floor of a club's arena.</summary>
public sealed class UIFillData_Team_Court : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    public required Image Image_Court { get; init; }

    public void FillData(CTEAM? team) => managerImages.GetTeamCourt(team, court => Image_Court.Picture = court);
}
