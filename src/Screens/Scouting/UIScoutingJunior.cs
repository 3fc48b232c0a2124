namespace Benchside.Screens;

/// <summary>
/// The page from which scouts are sent to find juniors. Clubs have one scout; at a college each assistant travels by
/// himself, and all parts of the page show the one who is chosen.
/// </summary>
public sealed class UIScoutingJunior : UIMyTeam
{
    private CEmployee? scout;

    public required UIScoutingJunior_CountryDetail countryDetail { get; init; }

    public required UIScoutingJunior_EmployeeDetail employeeDetail { get; init; }

    public required UIScoutingJunior_ScoutingList scoutingList { get; init; }

    public required UIScoutingJunior_CountrySelector countrySelector { get; init; }

    public required UIScoutingJunior_HistoryList historyList { get; init; }

    public required UIScoutingJunior_ActionButtons actionButtons { get; init; }

    public override void PreOpen()
    {
        base.PreOpen();
        ForceTabGroup_NCAA = DAO_TEAM.IsNCAATeam(Team.id);
        ForceTabGroup_MyTeam = !ForceTabGroup_NCAA;
    }

    protected override void OnInit()
    {
        base.OnInit();
        countrySelector.Selected += countryDetail.RefreshCountryData;
        actionButtons.ScoutChanged += chosen =>
        {
            scout = chosen;
            Show();
        };
        actionButtons.HistoryAsked += historyList.Show;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        EventManager.AddListener<GameEvent_ScoutingTarget_Update>(OnTripChanged);
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        base.OnClose(isBeingDestroyed);
        EventManager.RemoveListener<GameEvent_ScoutingTarget_Update>(OnTripChanged);
    }

    private void OnTripChanged(GameEvent_ScoutingTarget_Update e) => Show();

    protected override void Fill()
    {
        base.Fill();
        Show();
    }

    private void Show()
    {
        // The one who was chosen may have left the club since.
        if (scout?.id_team != Team.id)
            scout = DAO_Employee_scouting.GetScoutingFromTeam(Team.id)?.Employee;
        var trip = scout is null ? null : DAO_Scouting_target.GetActiveScoutingTargetByEmployee(scout.id);
        employeeDetail.SetUp(scout);
        countryDetail.SetUp(scout, trip);
        countrySelector.SetUp(scout, trip);
        scoutingList.SetUp(scout);
        actionButtons.SetUp(scout, trip, countryDetail);
    }
}

/// <summary>Sends the scout, calls him back, and chooses among a college's assistants.</summary>
public sealed class UIScoutingJunior_ActionButtons : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;

    private CEmployee? scout;
    private UIScoutingJunior_CountryDetail? detail;

    public event Action<CEmployee>? ScoutChanged;

    public event Action? HistoryAsked;

    public required Button Button_History { get; init; }

    public required Button Button_CancelTarget { get; init; }

    public required Button Button_NewTarget { get; init; }

    public required Button Button_ChangeScout { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_History.Clicked += () => HistoryAsked?.Invoke();
        Button_CancelTarget.Clicked += OnButton_CancelTarget;
        Button_NewTarget.Clicked += OnButton_NewTarget;
        Button_ChangeScout.Clicked += OnButton_ChangeScout;
    }

    public void SetUp(CEmployee? employee, CScouting_target? trip, UIScoutingJunior_CountryDetail countryDetail)
    {
        (scout, detail) = (employee, countryDetail);
        bool isCollege = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);
        Button_CancelTarget.Object.Active = trip is not null;
        Button_NewTarget.Object.Active = trip is null;
        Button_NewTarget.IsInteractable = employee is not null && !UIPopup_SelectAssistantNCAA.IsRecruiting(employee);
        Button_ChangeScout.Object.Active = isCollege && employee is not null;
    }

    private void OnButton_NewTarget()
    {
        if (detail?.SelectedCountry is not { } country || scout is not { } sent)
            return;
        int weeks = detail.Duration_Weeks;
        long cost = DAO_Scouting_target.GetScoutingTargetCost(country, weeks);
        string money = LocaleManager.formatMoney(cost);
        if (!DAO_Team_finances.CheckEnoughMoney(cost))
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_junior_scouting_popup_alert_limit_money", "money", money));
            return;
        }
        string question = LocaleManager.getLiteral("_ui_junior_scouting_confirmation_text", "country_name", DAO_COUNTRY.GetCountryName(country), "days",
            LocaleManager.formatNumber(weeks * 7), "money", money);
        module_Popups.ShowPopup_Confirmation(question, isSure =>
        {
            if (isSure)
                manager_Juniors.Scouting_SetNewTarget(country.id, weeks, sent);
        });
    }

    private void OnButton_CancelTarget() =>
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_junior_scouting_cancel_target_confirmation_text"), isSure =>
        {
            if (isSure && scout is not null)
                manager_Juniors.Scouting_CancelCurrentTarget(scout);
        });

    private void OnButton_ChangeScout()
    {
        var free = DAO_Employee.GetEmployeesFromTeamByType(DAO_TEAM.GetMyTeam()!.id, N_EMPLOYEE_TYPE.NCAA_Assistant)
            .Where(assistant => !UIPopup_SelectAssistantNCAA.IsRecruiting(assistant)).ToList();
        if (free.Count == 0 || scout is null)
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_NCAA_alert_no_assistants"));
            return;
        }
        module_Popups.ShowPopup_SelectAssistantNCAA(chosen =>
        {
            if (chosen is not null)
                ScoutChanged?.Invoke(chosen);
        }, free.Contains(scout) ? scout : free[0], scouting: false, negotiations: true);
    }
}

/// <summary>The country of the next trip, on the globe and in a list.</summary>
public sealed class UIScoutingJunior_CountrySelector : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private List<CCOUNTRY> countriesAvailableForScouting = [];
    private CCOUNTRY? selectedCountry;

    public event Action<CCOUNTRY?>? Selected;

    public required Module_WorldMap module_WorldMap { get; init; }

    public required Button Button_Country { get; init; }

    /// <summary>How to use the globe.</summary>
    public required Component Text_Help { get; init; }

    /// <summary>The country that was clicked lies outside the scout's territory.</summary>
    public required Component Panel_CountryError { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Country.Clicked += () => module_Popups.ShowPopup_SelectCountry(country => OnNewcountrySelected(country), selectedCountry,
            countriesAvailableForScouting);
        module_WorldMap.Refused += () => OnNewcountrySelected(null);
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_WorldMap_Country_Selected>(OnPickedOnMap);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_WorldMap_Country_Selected>(OnPickedOnMap);

    private void OnPickedOnMap(GameEvent_WorldMap_Country_Selected picked) => OnNewcountrySelected(picked.country);

    /// <summary>A scout begins at home, or with the first country of his continent. Where somebody is, the trip's country stays.</summary>
    public void SetUp(CEmployee? scout, CScouting_target? trip)
    {
        var scouting = DAO_Employee_scouting.GetScoutingFromEmployee(scout);
        bool isBound = scout is not null && DAO_Employee.GetScoutingTerritory(scout) == N_SCOUTING_TERRITORY.Continent;
        countriesAvailableForScouting = scouting is null ? [] : isBound ? DAO_COUNTRY.GetCountriesByContinent(scouting.continent, true)
            : DAO_COUNTRY.GetCountriesNationalities();
        var home = DAO_COUNTRY.GetCOUNTRY(DAO_TEAM.GetMyTeam()?.id_country ?? 0);
        var chosen = trip is not null ? DAO_COUNTRY.GetCOUNTRY(trip.id_country)
            : selectedCountry is not null && countriesAvailableForScouting.Contains(selectedCountry) ? selectedCountry
            : home is null || countriesAvailableForScouting.Contains(home) ? home : countriesAvailableForScouting.FirstOrDefault();
        module_WorldMap.SetAvailableCountries(countriesAvailableForScouting);
        Select(chosen);
        bool isFree = scouting is not null && trip is null;
        Button_Country.IsInteractable = Text_Help.Object.Active = isFree;
        module_WorldMap.SetInteractable(isFree);
    }

    public void OnNewcountrySelected(CCOUNTRY? country)
    {
        if (country is not null && countriesAvailableForScouting.Contains(country))
            Select(country);
        else
            Panel_CountryError.Object.Active = true;
    }

    private void Select(CCOUNTRY? country)
    {
        selectedCountry = country;
        Panel_CountryError.Object.Active = false;
        Button_Country.Fill(country);
        module_WorldMap.SelectCountry(country);
        Selected?.Invoke(country);
    }
}

/// <summary>The trip that is planned, or that is under way: how long, what it costs, and when it brings whom.</summary>
public sealed class UIScoutingJunior_CountryDetail : VarnoBehaviour
{
    private const int DaysOfWeek = 7;

    private CEmployee? scout;
    private CScouting_target? currentTarget;

    public required Slider Slider_Prestige { get; init; }

    public required Slider Slider_TargetWeeks { get; init; }

    public required Text Text_TargetWeeks { get; init; }

    public required Text Text_TargetWeeks_Total { get; init; }

    public required Text Text_Total_Cost { get; init; }

    /// <summary>How long the scout is away.</summary>
    public required Text Text_DaysBetweenJuniors { get; init; }

    public required Text Text_DaysNextJunior { get; init; }

    /// <summary>Why nobody can be sent.</summary>
    public required Text Text_Blocked { get; init; }

    public CCOUNTRY? SelectedCountry { get; private set; }

    public int Duration_Weeks => (int)Slider_TargetWeeks.Value;

    protected override void OnCreated()
    {
        base.OnCreated();
        int longest = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Scouting_Target_MaxWeekDuration);
        Slider_TargetWeeks.SetRange(1, Math.Max(1, longest));
        Slider_TargetWeeks.Changed += _ => Show();
        Text_TargetWeeks_Total.Value = LocaleManager.Counted("_ui_common_week", "_ui_common_weeks", longest);
    }

    public void SetUp(CEmployee? employee, CScouting_target? trip)
    {
        (scout, currentTarget) = (employee, trip);
        Slider_TargetWeeks.IsInteractable = employee is not null && trip is null;
        if (trip is not null)
            Slider_TargetWeeks.SetQuietly(trip.duration_weeks);
        Text_Blocked.Value = employee is not null && trip is null && UIPopup_SelectAssistantNCAA.IsRecruiting(employee)
            ? LocaleManager.getLiteral("_ui_scouting_is_recruiting") : "";
        Text_Blocked.Object.Active = Text_Blocked.Value.Length > 0;
        Show();
    }

    public void RefreshCountryData(CCOUNTRY? country)
    {
        SelectedCountry = country;
        this.Fill(country);
        Slider_Prestige.SetQuietly(country?.prestige ?? 0);
        Show();
    }

    private void Show()
    {
        int weeks = Duration_Weeks;
        Text_TargetWeeks.Value = LocaleManager.Counted("_ui_common_week", "_ui_common_weeks", weeks);
        Text_Total_Cost.Value = currentTarget is { } trip ? LocaleManager.formatMoney(trip.money_cost)
            : SelectedCountry is { } country ? LocaleManager.formatMoney(DAO_Scouting_target.GetScoutingTargetCost(country, weeks)) : "-";
        Text_DaysBetweenJuniors.Value = scout is null ? "-"
            : Days(currentTarget is null ? weeks * DaysOfWeek : (float)(currentTarget.end_date - DAO_Save_game.GetCurrentDate()).TotalDays);
        Text_DaysNextJunior.Value = scout is null ? "-" : currentTarget is null ? Preview(weeks)
            : OrToday(DAO_Scouting_bplayer_record.GetNextBplayerDiscovery_DaysLeft(currentTarget));
    }

    /// <summary>A short trip to a small country may find nobody.</summary>
    private string Preview(int weeks) =>
        SelectedCountry is null ? "-" : DAO_Scouting_target.GetScoutingTargetNumBplayers(SelectedCountry, weeks) is > 0 and var count
            ? Days(weeks * DaysOfWeek / (float)count) : LocaleManager.getLiteral("_ui_scouting_perhaps_nobody");

    private static string Days(float days) => OrToday(LocaleManager.formatDaysLeft(days));

    private static string OrToday(string days) => days.Length > 0 ? days : LocaleManager.getLiteral("_ui_scouting_today");
}
