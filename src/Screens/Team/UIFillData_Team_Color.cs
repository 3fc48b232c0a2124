namespace Benchside.Screens;

/// <summary>Paints boxes in one of the club's colours.</summary>
public sealed class UIFillData_Team_Color : VarnoBehaviour, IFIllData_TEAM
{
    public enum TeamColor { first, second }

    public bool AutoFill { get; init; } = true;

    public TeamColor TeamShirt_Type { get; init; }

    public IReadOnlyList<Panel> Image_ColorZones { get; init; } = [];

    public void FillData(CTEAM? team)
    {
        Colour colour = team is null ? "raised" : DAO_TEAM.GetTeamColor(team, TeamShirt_Type == TeamColor.first);
        foreach (var zone in Image_ColorZones)
            (zone.Fill, zone.FillBelow) = (colour, colour.Mix(Colour.Black, 0.35f));
    }
}
