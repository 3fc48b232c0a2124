namespace Benchside.Screens;

/// <summary>Looks through the squads of the world: country, league, club.</summary>
public sealed class UITransfers_Search_Players_by_Team : UITransfers_Page
{
    public required UIPart_Country_Selector countrySelector { get; init; }

    protected override void Fill()
    {
        base.Fill();
        // Only the first opening begins with the own country.
        countrySelector.SetUp(countrySelector.selectedCountry is not null);
    }
}

/// <summary>The leagues of a country, and the clubs of one of them. The colleges show one conference at a time.</summary>
public sealed class UITransfers_Search_Players_by_Team_LeagueSelector : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CCOUNTRY? country;
    private CCOMPETITION? selectedCompetition;

    /// <summary>A college conference; else 0.</summary>
    private int group;
    private CTEAM? selectedTeam;

    public required Button Button_League { get; init; }

    public required UIPart_TeamList Teams { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_League.Clicked += OnButton_SelectLeague;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Selected_Country>(OnSelectedCountry);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Selected_Country>(OnSelectedCountry);

    private void OnSelectedCountry(GameEvent_Selected_Country e)
    {
        if (e.country == country && selectedCompetition is not null)
        {
            RefreshLeague(selectedCompetition, group);
            return;
        }
        country = e.country;
        // A college begins with its own conference.
        if (DAO_TEAM.GetMyTeam() is { } mine && DAO_TEAM.IsNCAATeam(mine.id) && DAO_COMPETITION.GetNCAA() is { } colleges && colleges.id_country == country?.id)
            RefreshLeague(colleges, (int)(mine.Data_ncaa?.id_ncaa_conference ?? 0));
        else
            RefreshLeague(country is null ? null : DAO_COMPETITION.GetCompetitionFromCountryAndType(country.id, N_COMPETITION_TYPE.League), 0);
    }

    private void OnButton_SelectLeague()
    {
        if (country is null)
            return;
        // No college gets anybody out of the NBA.
        bool isCollege = DAO_TEAM.GetMyTeam() is { } mine && DAO_TEAM.IsNCAATeam(mine.id);
        var leagues = DAO_COMPETITION.GetLeaguesFromCountry(country.id, false).FindAll(league => !isCollege || !DAO_COMPETITION.IsNBA(league.id));
        module_Popups.ShowPopup_SelectGeneric(LocaleManager.getLiteral("_ui_transfers_league"),
            [.. leagues.Select(league => new PopupData_SelectGeneric.Element(league.id, DAO_COMPETITION.GetCompetitionName(league)))], chosen =>
            {
                var league = DAO_COMPETITION.GetCompetition(chosen.value);
                if (league is not null && DAO_COMPETITION.IsNCAA(league.id))
                    module_Popups.ShowPopup_NCAA_SelectConference(conference => RefreshLeague(league, (int)(conference?.id ?? 0)), userConference: true);
                else
                    RefreshLeague(league, 0);
            }, selectedCompetition?.id ?? 0);
    }

    private void RefreshLeague(CCOMPETITION? competition, int newGroup)
    {
        (selectedCompetition, group) = (competition, newGroup);
        Button_League.Fill(competition, null, group);
        var teams = competition is null ? [] : CompetitionView.TeamsOf(competition, null, group);
        Teams.SetUp(teams, SelectTeam, selectedTeam is not null && teams.Contains(selectedTeam) ? selectedTeam : teams.FirstOrDefault(), false, false);
    }

    private void SelectTeam(CTEAM? team)
    {
        selectedTeam = team;
        EventManager.TriggerEvent(new GameEvent_TeamSelected(team?.id ?? -1));
    }
}

/// <summary>The first team of the club that is chosen, or its juniors.</summary>
public sealed class UITransfers_Search_Players_by_Team_List : VarnoBehaviour
{
    private CTEAM? team;
    private bool isJunior;

    public required UIPart_Bplayer_List PlayerList { get; init; }

    public required Component Team { get; init; }

    /// <summary>Of juniors: true.</summary>
    public required IReadOnlyDictionary<bool, Toggle> Toggles_Junior { get; init; }

    public required Component Panel_Junior { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggles_Junior.Mark(isJunior);
        Toggles_Junior.Hear(junior =>
        {
            isJunior = junior;
            ReloadPlayers();
        });
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_TeamSelected>(OnTeamSelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_TeamSelected>(OnTeamSelected);

    private void OnTeamSelected(GameEvent_TeamSelected e)
    {
        team = DAO_TEAM.GetTeam(e.idTeam);
        ReloadPlayers();
    }

    private void ReloadPlayers()
    {
        Team.Fill(team);
        // Colleges may recruit only the juniors of professional clubs.
        bool isCollege = DAO_TEAM.GetMyTeam() is { } mine && DAO_TEAM.IsNCAATeam(mine.id);
        bool hasJuniors = team is not null && !DAO_TEAM.IsNCAATeam(team.id) && !DAO_TEAM.IsNBATeam(team.id);
        Panel_Junior.Object.Active = hasJuniors && !isCollege;
        bool showsJuniors = hasJuniors && (isCollege || isJunior);
        PlayerList.Setup(team is null ? [] : DAO_Bplayer.GetPlayersFromTeam(team.id, showsJuniors), OnBplayerSelected);
        OnBplayerSelected(null);
    }

    private static void OnBplayerSelected(CBplayer? player) => EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(player));
}
