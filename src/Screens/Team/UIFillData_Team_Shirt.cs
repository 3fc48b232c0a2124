namespace Benchside.Screens;

/// <summary>One of the club's two shirts; in a match the one that it plays in.</summary>
public sealed class UIFillData_Team_Shirt : VarnoBehaviour, IFIllData_TEAM
{
    public enum TeamShirtType { first, second }

    [GetDependency] private readonly Manager_Images managerImage = null!;

    private CTEAM? team;

    public bool AutoFill { get; init; } = true;

    public Image? Image_Shirt { get; init; }

    public TeamShirtType TeamShirt_Type { get; set; }

    /// <summary>Boxes in the colour of the shirt; texts on them stay readable.</summary>
    public IReadOnlyList<Panel> Image_ColorZones { get; init; } = [];

    public void FillData(CTEAM? shown)
    {
        team = shown;
        managerImage.SetTeamShirt(Image_Shirt, team, TeamShirt_Type == TeamShirtType.first);
        var (hue, saturation, value) = (team is null ? Colour.White : DAO_TEAM.GetShirtColor(team, TeamShirt_Type == TeamShirtType.first)).ToHsv();
        foreach (var zone in Image_ColorZones)
            zone.Fill = Colour.FromHsv(hue, saturation, Math.Clamp(value, 0.25f, 0.95f));
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_ChangeTeamShirt>(OnChangeTeamShirtEvent);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_ChangeTeamShirt>(OnChangeTeamShirtEvent);

    private void OnChangeTeamShirtEvent(GameEvent_UI_ChangeTeamShirt change)
    {
        if (team is null || change.idTeam != team.id)
            return;
        TeamShirt_Type = change.shirt == 0 ? TeamShirtType.first : TeamShirtType.second;
        FillData(team);
    }
}
