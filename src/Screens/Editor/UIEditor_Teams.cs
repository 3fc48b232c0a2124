namespace Benchside.Screens;

/// <summary>The clubs of a competition, and the form of the one that is chosen.</summary>
public sealed class UIEditor_Teams : UIEditor_Competition_Base
{
    private CTEAM? team;

    public required UIPart_TeamList PartList_teams { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        EventManager.AddListener<GameEvent_Editor_TeamUpdated>(OnTeamUpdated);
    }

    protected override void OnClickCompetitionButton() =>
        module_Popups.ShowPopup_SelectCompetition(OnCompetitionChanged, competition, nationalTeams: false, onlyLeagues: true, onlyPlayables: false);

    protected override void OnCompetitionChanged(CCOMPETITION? chosen, int chosenGroup)
    {
        base.OnCompetitionChanged(chosen, chosenGroup);
        var teams = CompetitionView.TeamsOf(competition!, null, group);
        PartList_teams.SetUp(teams, Show, teams.Find(known => known.id == team?.id) ?? teams.FirstOrDefault(), false, false);
    }

    private void Show(CTEAM? chosen)
    {
        team = chosen;
        foreach (var binder in Object.All<IFIllData_TEAM>())
            binder.AutoFillData(team);
    }

    private void OnTeamUpdated(GameEvent_Editor_TeamUpdated e)
    {
        Show(e.team);
        PartList_teams.RowsContainer.Refill();
    }
}

/// <summary>A club's names, its president and arena, its shield, shirts and colours.</summary>
public sealed class UIPart_Editor_Team_Info : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    private CTEAM? team;
    private EditedText[] texts = [];

    public required TextField Input_TeamName { get; init; }

    public required TextField Input_TeamName_Medium { get; init; }

    /// <summary>In capitals.</summary>
    public required TextField Input_TeamNameShort { get; init; }

    public required TextField Input_PresidentName { get; init; }

    public required TextField Input_ArenaName { get; init; }

    public required Button Button_TeamLogo { get; init; }

    public required Button Button_TeamShirt1 { get; init; }

    public required Button Button_TeamShirt2 { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        texts =
        [
            new(Input_TeamName, () => team is null ? null : DAO_TEAM.GetTeamName(team), text => Write(team!, text, "name", "name_invented")),
            new(Input_TeamName_Medium, () => team is null ? null : DAO_TEAM.GetTeamNameShort(team),
                text => Write(team!, text, "name_short", "name_invented_short")),
            new(Input_TeamNameShort, () => team is null ? null : team.acronym ?? "", text => Write(team!, text.ToUpper(), "acronym")),
            new(Input_PresidentName, () => team is null ? null : team.president ?? "", text => Write(team!, text, "president")),
            new(Input_ArenaName, () => Arena is null ? null : Arena.name ?? "", text => Write(Arena!, text, "name")),
        ];
        Button_TeamLogo.Clicked += () => manager_Editor.ChangeImage_Team(team!, Tell);
        Button_TeamShirt1.Clicked += () => manager_Editor.ChangeImage_TeamShirt1(team!, Tell);
        Button_TeamShirt2.Clicked += () => manager_Editor.ChangeImage_TeamShirt2(team!, Tell);
    }

    private CARENA? Arena => team is null ? null : DAO_TEAM.GetTeamArena(team);

    public void FillData(CTEAM? shown)
    {
        team = shown;
        foreach (var text in texts)
            text.Refresh();
        foreach (var button in (ReadOnlySpan<Button>)[Button_TeamLogo, Button_TeamShirt1, Button_TeamShirt2])
            button.IsInteractable = team is not null;
    }

    /// <summary>The invented name is the same, whichever of the two is shown.</summary>
    private void Write(DaoRow row, string text, params ReadOnlySpan<string> columns)
    {
        foreach (string column in columns)
            manager_Editor.AddModification(row, column, text);
        // A shield shows what the name tells of, and shirts the acronym.
        manager_Editor.ForgetPictures();
        Tell(true);
    }

    private void Tell(bool hasChanged) => EventManager.TriggerEvent(new GameEvent_Editor_TeamUpdated(team!));
}

/// <summary>One of a club's two colours. Shield, shirts and court follow it.</summary>
public sealed class UIEditor_Teams_Color_Picker : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    private CTEAM? team;

    public required Button Button_ChangeColor { get; init; }

    public required UIEditor_Teams_Color_Picker_Popup colorPickerPopup { get; init; }

    public required bool useFirstColor { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_ChangeColor.Clicked += () => colorPickerPopup.Open(DAO_TEAM.GetTeamColor(team!, useFirstColor), OnColorChanged);
    }

    public void FillData(CTEAM? shown)
    {
        team = shown;
        Button_ChangeColor.IsInteractable = team is not null;
    }

    private void OnColorChanged(Colour color)
    {
        manager_Editor.AddModification(team!, useFirstColor ? "team_color_1" : "team_color_2", UIEditor_Teams_Color_Picker_Popup.Hexa(color));
        manager_Editor.ForgetPictures();
        EventManager.TriggerEvent(new GameEvent_Editor_TeamUpdated(team!));
    }
}

/// <summary>The name and the photo of a club's main coach.</summary>
public sealed class UIPart_Editor_Employee_Info : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private CEmployee? employee;
    private EditedText[] texts = [];

    public required TextField Input_EmployeeName { get; init; }

    public required TextField Input_EmployeeSurname { get; init; }

    public required Image Image_EmployeePhoto { get; init; }

    public required Button Button_EmployeePhoto { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        texts =
        [
            new(Input_EmployeeName, () => employee is null ? null : employee.name ?? "", text => manager_Editor.AddModification(employee!, "name", text)),
            new(Input_EmployeeSurname, () => employee is null ? null : employee.surname ?? "",
                text => manager_Editor.AddModification(employee!, "surname", text)),
        ];
        Button_EmployeePhoto.Clicked += () => manager_Editor.ChangeImage_Employee(employee!, _ => RefreshImage());
    }

    public void FillData(CTEAM? team)
    {
        employee = team is null ? null : DAO_Employee.GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.MainCoach);
        foreach (var text in texts)
            text.Refresh();
        Button_EmployeePhoto.IsInteractable = employee is not null;
        RefreshImage();
    }

    private void RefreshImage() => manager_Images.SetEmployeePhoto(Image_EmployeePhoto, employee);
}
