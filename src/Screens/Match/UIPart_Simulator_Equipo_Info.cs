namespace Benchside.Screens;

/// <summary>A club in the match: its names, its shield and its colours, and the shirt that it wears today.</summary>
public sealed class UIPart_Simulator_Equipo_Info : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images managerImages = null!;
    [GetDependency] private readonly Manager_Scene_Match? manager_Scene_Match = null;

    private CTEAM? daoTeam;

    public Text? Text_TeamName { get; init; }

    public Text? Text_TeamNameShort { get; init; }

    public Image? Image_TeamLogo { get; init; }

    public Panel? Image_TintEquipoColor_1 { get; init; }

    public Panel? Image_TintEquipoColor_2 { get; init; }

    public Panel? Image_TintShirtColorSelected { get; init; }

    public UIPart_Simulator_Equipo_Quinteto? Part_Quinteto { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_ChangeTeamShirt>(OnChangeTeamShirt);
        SetSelectedShirtColor();
    }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_ChangeTeamShirt>(OnChangeTeamShirt);

    private void OnChangeTeamShirt(GameEvent_UI_ChangeTeamShirt e) => SetSelectedShirtColor();

    public void SetUp(clsEquipo? team)
    {
        daoTeam = team is null ? null : DAO_TEAM.GetTeam(team.lID);
        Text_TeamName?.Value = RichText.Escape(DAO_TEAM.GetTeamName(daoTeam));
        Text_TeamNameShort?.Value = DAO_TEAM.GetTeamAcronym(daoTeam);
        managerImages.SetTeamLogo(Image_TeamLogo, daoTeam);
        Image_TintEquipoColor_1?.Fill = daoTeam is null ? Colour.White : DAO_TEAM.GetTeamColor1(daoTeam);
        Image_TintEquipoColor_2?.Fill = daoTeam is null ? Colour.White : DAO_TEAM.GetTeamColor2(daoTeam);
        SetSelectedShirtColor();
        Part_Quinteto?.SetUp(team);
    }

    public void FillEmpty() => SetUp(null);

    public void SetSelectedShirtColor()
    {
        if (daoTeam is not null && manager_Scene_Match is not null)
            Image_TintShirtColorSelected?.Fill = DAO_TEAM.GetShirtColor(daoTeam, manager_Scene_Match.GetShirtTeam(daoTeam.id) == 0);
    }
}
