namespace Benchside.Screens;

/// <summary>Explains a page or popup in the words of somebody of the club.</summary>
public sealed class UIPopup_Info : UIPopup_Base
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;

    public required Text Text_Title { get; init; }

    public required Text Text_Info { get; init; }

    public required Component Panel_Employee { get; init; }

    /// <summary>Speaks where the club has nobody for it.</summary>
    public required Component Panel_President { get; init; }

    /// <summary>Whether pages explain themselves the first time they are opened.</summary>
    public required Toggle Toggle_ShowInfo { get; init; }

    protected override void OnInit() => Toggle_ShowInfo.Changed += manager_User.ChangeShowInfoScreens_ByUser;

    protected override void OnOpen()
    {
        if (popupBaseData is not PopupData_Info data)
            return;
        var info = configuration.InfoConfig;
        bool isScreen = data.uiType != UI_TYPE.None;
        Text_Title.Value = isScreen ? PageTitles.Of(data.uiType) : LocaleManager.getLiteral($"_ui_popup_info_{data.uiTypePopup}".ToLowerInvariant());
        Text_Info.Value = isScreen ? info.GetTranslatedInfoFromScreen(data.uiType, data.junior ? "_junior" : "")
            : info.GetTranslatedInfoFromPopup(data.uiTypePopup);
        var job = isScreen ? info.GetEmployeeFromScreen(data.uiType) : info.GetEmployeeFromPopup(data.uiTypePopup);
        var team = DAO_TEAM.GetMyTeam();
        var employee = team is null || job == N_EMPLOYEE_TYPE.None ? null : DAO_Employee.GetEmployeeFromTeamByType(team.id, job);
        Panel_Employee.Object.Active = employee is not null;
        Panel_President.Object.Active = employee is null;
        Panel_Employee.AutoFill(employee);
        Panel_President.AutoFill(team);
        Toggle_ShowInfo.SetQuietly(manager_User.ShowInfoScreens_ByUser());
    }

    protected override void OnClose() { }
}
