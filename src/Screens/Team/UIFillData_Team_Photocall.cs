namespace Benchside.Screens;

/// <summary>The wall behind a club's people: its shield, again and again.</summary>
public sealed class UIFillData_Team_Photocall : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public required IReadOnlyList<Image> imagesLogoShield { get; init; }

    public void FillData(CTEAM? team) => managerImages.SetTeamLogo(null, team, logo =>
    {
        foreach (var shield in imagesLogoShield)
            shield.Picture = logo;
    });
}
