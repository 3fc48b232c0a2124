namespace Benchside.Screens;

/// <summary>Chooses a competition: of a country, or of a continent.</summary>
public sealed class UIPopup_SelectCompetition : UIPopup_Base
{
    private CCOUNTRY? selectedCountry;
    private CCOMPETITION? selectedCompetition;
    private bool isContinental;

    public required Toggle Button_NationalCompetitions { get; init; }

    public required Toggle Button_ContinentalCompetitions { get; init; }

    public required ScrollList<CCOUNTRY, ChoiceRow> Countries { get; init; }

    public required ScrollList<CCOMPETITION, ChoiceRow> Competitions { get; init; }

    public required Button Button_Confirmation { get; init; }

    private PopupData_SelectCompetition Data => popupBaseData as PopupData_SelectCompetition ?? new();

    protected override void OnInit()
    {
        Button_NationalCompetitions.Changed += _ => ChangeType();
        Button_Confirmation.Clicked += () =>
        {
            var (data, chosen) = (Data, selectedCompetition);
            Close();
            data.OnCompetitionSelected?.Invoke(chosen, 0);
        };
    }

    protected override void OnOpen()
    {
        var myLeague = DAO_TEAM.GetMyTeam() is { } team ? DAO_COMPETITION.GetCompetitionByTeamAndType(team.id, N_COMPETITION_TYPE.League, false) : null;
        selectedCompetition = Data.PreSelectedCompetition ?? myLeague;
        isContinental = selectedCompetition is { id_country: 0 };
        selectedCountry = DAO_COUNTRY.GetCOUNTRY((isContinental ? myLeague : selectedCompetition)?.id_country ?? 0);
        (isContinental ? Button_ContinentalCompetitions : Button_NationalCompetitions).SetQuietly(true);
        ChangeCountries();
    }

    protected override void OnClose() { }

    public void Fill(ChoiceRow row, CCOUNTRY country) => row.SetUp(DAO_COUNTRY.GetCountryName(country), country == selectedCountry, () =>
    {
        selectedCountry = country;
        ChangeCountries();
    });

    public void Fill(ChoiceRow row, CCOMPETITION competition) => row.SetUp(DAO_COMPETITION.GetCompetitionName(competition), competition == selectedCompetition, () =>
    {
        selectedCompetition = competition;
        Competitions.Refill();
    });

    private void ChangeType()
    {
        isContinental = !Button_NationalCompetitions.Value;
        ChangeCountries();
    }

    private void ChangeCountries()
    {
        Countries.View.Object.Active = !isContinental;
        Countries.Items = DAO_COUNTRY.GetCountriesWithCompetitionsLeague(Data.OnlyShowPlayables, false);
        var found = isContinental ? DAO_COMPETITION.GetAllCompetitionsContinentals()
            : selectedCountry is null ? []
            : Data.OnlyShowLeagues ? DAO_COMPETITION.GetLeaguesFromCountry(selectedCountry.id, Data.OnlyShowPlayables)
            : DAO_COMPETITION.GetAllCompetitionsFromCountry(selectedCountry.id, Data.OnlyShowPlayables);
        if (selectedCompetition is null || !found.Contains(selectedCompetition))
            selectedCompetition = found.FirstOrDefault();
        Competitions.Items = found;
        Button_Confirmation.IsInteractable = selectedCompetition is not null;
    }
}

/// <summary>Chooses a phase of a competition, and a group where it has several. Closing it keeps what is marked.</summary>
public sealed class UIPopup_SelectCompetitionPhase : UIPopup_Base
{
    private CCompetition_phase? selectedCompetitionPhase;
    private int selectedGroup = 1;

    public required ScrollList<CCompetition_phase, ChoiceRow> Phases { get; init; }

    public required ScrollList<int, ChoiceRow> Groups { get; init; }

    private PopupData_SelectCompetitionPhase? Data => popupBaseData as PopupData_SelectCompetitionPhase;

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        if (Data is not { } data)
            return;
        Phases.Items = data.OnlyShowRegularPhases
            ? [.. new[] { N_COMPETITION_PHASE_GLOBAL.RegularSeason, N_COMPETITION_PHASE_GLOBAL.RegularSeason2 }
                .Select(type => DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(data.id_competition, type)).OfType<CCompetition_phase>()]
            : DAO_Competition_phase.GetCompetitionPhases(data.id_competition);
        selectedGroup = Math.Max(1, data.PreSelectedGroup);
        Select(data.PreSelectedPhase ?? DAO_Competition_phase.GetActivePhaseFromCompetition(data.id_competition));
    }

    protected override void OnClose() => Data?.OnCompetitionPhaseSelected?.Invoke(selectedCompetitionPhase, selectedGroup);

    public void Fill(ChoiceRow row, CCompetition_phase phase) =>
        row.SetUp(LocaleManager.getLiteral(DAO_Competition_phase.GetPhaseLiteral(phase)), phase == selectedCompetitionPhase, () => Select(phase));

    public void Fill(ChoiceRow row, int group) =>
        row.SetUp(CompetitionView.GroupName(DAO_COMPETITION.GetCompetition(Data?.id_competition ?? 0), selectedCompetitionPhase, group), group == selectedGroup, () =>
        {
            selectedGroup = group;
            Groups.Refill();
        });

    private void Select(CCompetition_phase? phase)
    {
        selectedCompetitionPhase = phase;
        Phases.Refill();
        int count = phase is { num_groups: > 1 } && Data is { ShowGroups: true } ? phase.num_groups : 0;
        selectedGroup = Math.Min(selectedGroup, Math.Max(1, count));
        Groups.View.Object.Active = count > 0;
        Groups.Items = [.. Enumerable.Range(1, count)];
    }
}
