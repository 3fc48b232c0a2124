namespace Benchside.Screens;

/// <summary>The juniors whom the latest trips have found, the last one first.</summary>
public sealed class UIScoutingJunior_ScoutingList : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;

    private CBplayer? selectedBplayer;

    public required Button Button_DiscardBplayer { get; init; }

    public required Button Button_ShowBplayer { get; init; }

    public required UIPart_Bplayer_List bplayerList { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_ShowBplayer.Clicked += () => ScoutedJuniors.ShowProfile(selectedBplayer);
        Button_DiscardBplayer.Clicked += () =>
        {
            if (selectedBplayer is { } dropped)
                manager_Juniors.Scouting_RemoveBplayerFromSearch(dropped);
        };
    }

    public void SetUp(CEmployee? scout)
    {
        var found = scout is null ? [] : ScoutedJuniors.NewestFirst(DAO_Scouting_bplayer_record.GetBplayersFromActiveSearch_Discovered());
        bplayerList.Setup(found, OnList_BplayerSelected, sortListOnLoad: false);
        OnList_BplayerSelected(null);
    }

    private void OnList_BplayerSelected(CBplayer? bplayer)
    {
        selectedBplayer = bplayer;
        Button_DiscardBplayer.Object.Active = Button_ShowBplayer.Object.Active = bplayer is not null;
    }
}

/// <summary>All whom the scouts have ever found and who are juniors still, in a panel over the page.</summary>
public sealed class UIScoutingJunior_HistoryList : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;

    private CBplayer? selectedBplayer;

    public required Button Button_Close { get; init; }

    public required Button Button_DiscardBplayer { get; init; }

    public required Button Button_ShowBplayer { get; init; }

    public required UIPart_Bplayer_List bplayerList { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Close.Clicked += Hide;
        Button_ShowBplayer.Clicked += () =>
        {
            Hide();
            ScoutedJuniors.ShowProfile(selectedBplayer);
        };
        Button_DiscardBplayer.Clicked += () =>
        {
            if (selectedBplayer is not { } dropped)
                return;
            manager_Juniors.Scouting_RemoveBplayerFromSearch(dropped);
            FillList();
        };
    }

    public void Show()
    {
        FillList();
        Module_Popups.ScreenPopup_Show(Object);
    }

    private void Hide() => Module_Popups.ScreenPopup_Hide(Object);

    private void FillList()
    {
        bplayerList.Setup(ScoutedJuniors.NewestFirst(manager_Juniors.Scouting_GetCleanHistoricBplayerList()), OnList_BplayerSelected, sortListOnLoad: false);
        OnList_BplayerSelected(null);
    }

    private void OnList_BplayerSelected(CBplayer? bplayer)
    {
        selectedBplayer = bplayer;
        Button_DiscardBplayer.Object.Active = Button_ShowBplayer.Object.Active = bplayer is not null;
    }
}

/// <summary>What both lists do.</summary>
internal static class ScoutedJuniors
{
    public static List<CBplayer> NewestFirst(IEnumerable<CScouting_bplayer_record> records) =>
        [.. records.OrderByDescending(record => record.discovery_date).Select(record => DAO_Bplayer.GetBplayer(record.id_bplayer)).OfType<CBplayer>()];

    public static void ShowProfile(CBplayer? bplayer)
    {
        if (bplayer is not null)
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = bplayer }));
    }
}

/// <summary>The scout; without one, the way to the staff market.</summary>
public sealed class UIScoutingJunior_EmployeeDetail : VarnoBehaviour
{
    public required UIPart_Scouting_Employee Panel_Employee { get; init; }

    public required Component Panel_Empty { get; init; }

    public required Button Button_Market { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Market.Clicked += () =>
        {
            bool isCollege = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Employees_Market,
                new UIData { screenSectionIndex = (int)(isCollege ? N_EMPLOYEE_TYPE.NCAA_Assistant : N_EMPLOYEE_TYPE.Scouting) }));
        };
    }

    public void SetUp(CEmployee? scout)
    {
        (Panel_Employee.Object.Active, Panel_Empty.Object.Active) = (scout is not null, scout is null);
        Panel_Employee.FillEmployee(scout);
    }
}

/// <summary>A scout: who he is, how good the juniors are whom he can find, and where he looks.</summary>
public sealed class UIPart_Scouting_Employee : VarnoBehaviour
{
    public required Slider Slider_MaxProgression { get; init; }

    public required Text Text_Territory { get; init; }

    public void FillEmployee(CEmployee? scout)
    {
        this.Fill(scout);
        Slider_MaxProgression.SetQuietly(scout is null ? 0 : DAO_Employee.GetScoutingMaxProjection(scout));
        Text_Territory.Value = DAO_Employee_scouting.GetScoutingFromEmployee(scout) is { } scouting
            ? DAO_Employee_scouting.GetScoutingTerritoryText(scouting) : "";
    }
}
