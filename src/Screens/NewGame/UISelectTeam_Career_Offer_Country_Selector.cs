namespace Benchside.Screens;

/// <summary>The clubs that offer the manager a job, of all countries or of one. His own club stands apart.</summary>
public sealed class UISelectTeam_Career_Offer_Country_Selector : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Team managerTeam = null!;

    private List<CTEAM> allTeams = [];
    private CCOUNTRY? selectedCountry;

    public required Button Button_Country { get; init; }

    public required Component separatorMyTeam { get; init; }

    public required Component separatorNewOffers { get; init; }

    public required UIPart_TeamList_Row myTeamRow { get; init; }

    public required UIPart_TeamList teamListSection { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Country.Clicked += () => module_Popups.ShowPopup_SelectCountry(country =>
        {
            selectedCountry = country;
            RefreshCountry();
        }, selectedCountry, DAO_COUNTRY.GetCountriesFromTeams(allTeams), allCountries: true);
    }

    /// <summary>Each time there are other offers.</summary>
    public void SetUp()
    {
        allTeams = managerTeam.GenerateOffersCareerMode();
        selectedCountry = null;
        RefreshCountry();
    }

    public void RefreshCountry()
    {
        foreach (var binder in Button_Country.Object.All<UIFillData_Country_Info>())
        {
            if (selectedCountry is null)
                binder.FillAsAllCountries();
            else
                binder.FillData(selectedCountry);
        }
        var countryTeams = allTeams.FindAll(team => selectedCountry is null || team.id_country == selectedCountry.id);
        var myTeam = DAO_TEAM.GetMyTeam() is { } mine && allTeams.Contains(mine) ? mine : null;
        if (countryTeams.Count == 0)
            return;
        if (myTeam is not null)
            countryTeams.Remove(myTeam);
        separatorMyTeam.Object.Active = myTeamRow.Object.Active = myTeam is not null;
        separatorNewOffers.Object.Active = myTeam is not null && countryTeams.Count > 0;
        if (myTeam is not null)
        {
            myTeamRow.SetUp(myTeam, team =>
            {
                teamListSection.Unselect();
                OnTeamSelected(team);
            }, true);
            OnTeamSelected(myTeam);
        }
        teamListSection.SetUp(countryTeams, OnTeamSelected, myTeam ?? countryTeams[0], false, false);
    }

    private static void OnTeamSelected(CTEAM? team)
    {
        if (team is not null)
            EventManager.TriggerEvent(new GameEvent_TeamSelected(team.id));
    }
}
