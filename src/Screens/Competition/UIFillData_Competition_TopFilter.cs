namespace Benchside.Screens;

/// <summary>Chooses what a page about competitions shows: the competition, its phase and group, a club, a position.</summary>
public sealed class UIFillData_Competition_TopFilter : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Manager_Images managerImages = null!;
    [GetDependency] private readonly Module_Popups modulePopups = null!;

    private CompetitionView view = new(null, null, 0);
    private CTEAM? team;
    private N_BPLAYER_POSITION position;

    public bool onlyShowLeagues { get; init; }

    public bool onlyShowRegularPhases { get; init; }

    /// <summary>Off where a page shows all groups of a phase together.</summary>
    public bool showGroups { get; init; } = true;

    public required Button Button_Competition { get; init; }

    public required Text Text_CompetitionName { get; init; }

    public required Image Image_CompetitionLogo { get; init; }

    /// <summary>Pages about whole competitions have none.</summary>
    public Button? Button_Phase { get; init; }

    public Text? Text_PhaseName { get; init; }

    public Button? Button_Team { get; init; }

    public Text? Text_TeamName { get; init; }

    public Button? Button_Position { get; init; }

    public Text? Text_Position { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Competition.Clicked += OnButton_ChangeCompetition;
        Button_Phase?.Clicked += OnButton_ChangePhase;
        Button_Team?.Clicked += OnButton_ChangeTeam;
        Button_Position?.Clicked += OnButton_ChangePosition;
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);
        EventManager.AddListener<GameEvent_UI_ChangeCompetitionPhase>(OnChangePhase);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);
        EventManager.RemoveListener<GameEvent_UI_ChangeCompetitionPhase>(OnChangePhase);
    }

    private void OnChangeCompetition(GameEvent_UI_ChangeCompetition e) => Show(CompetitionView.Of(e.newCompetition,
        onlyShowRegularPhases ? CompetitionView.RegularSeason(e.newCompetition) : null, e.group));

    /// <summary>A bracket offers its regions, too.</summary>
    private void OnChangePhase(GameEvent_UI_ChangeCompetitionPhase e) => Show(new(view.Competition, e.newPhase, e.group));

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        position = N_BPLAYER_POSITION.None;
        Show(CompetitionView.Of(competition, phase, group));
    }

    private void OnButton_ChangeCompetition() => modulePopups.ShowPopup_SelectCompetition((competition, group) =>
    {
        if (competition is null)
            return;
        EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetition(competition, group));
        // The page shows the active phase by itself.
        if (onlyShowRegularPhases && CompetitionView.RegularSeason(competition) is { is_active: false } regular)
            EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetitionPhase(regular, CompetitionView.Of(competition, regular, group).Group));
    }, view.Competition, nationalTeams: false, onlyShowLeagues, onlyPlayables: true, selectConference: showGroups && Button_Phase is not null);

    private void OnButton_ChangePhase() => modulePopups.ShowPopup_SelectCompetitionPhase((phase, group) =>
    {
        if (phase is not null && (phase != view.Phase || group != view.Group))
            EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetitionPhase(phase, group));
    }, view.Competition?.id ?? 0, view.Phase, view.Group, showGroups, onlyShowRegularPhases);

    private void OnButton_ChangeTeam() => modulePopups.ShowPopup_SelectTeam(chosen =>
    {
        team = chosen;
        ShowPlayers();
        EventManager.TriggerEvent(new GameEvent_UI_ChangeTeam(team));
    }, view.Competition?.id ?? 0, view.Phase, team, allTeams: true);

    private void OnButton_ChangePosition() => modulePopups.ShowPopup_SelectPosition(chosen =>
    {
        position = chosen;
        ShowPlayers();
        EventManager.TriggerEvent(new GameEvent_UI_ChangePosition(position));
    }, position);

    /// <summary>Another competition or phase has other clubs; positions are the same everywhere.</summary>
    private void Show(CompetitionView shown)
    {
        (view, team) = (shown, null);
        managerImages.SetCompetitionLogo(Image_CompetitionLogo, view.Competition);
        Text_CompetitionName.Value = view.Competition is null ? "-" : DAO_COMPETITION.GetCompetitionName(view.Competition);
        string name = view.Phase is null ? "-" : DAO_Competition_phase.GetPhaseTitle(view.Phase);
        Text_PhaseName?.Value = showGroups && view.Phase is { num_groups: > 1 }
            ? $"{name}, {CompetitionView.GroupName(view.Competition, view.Phase, view.Group)}" : name;
        ShowPlayers();
    }

    private void ShowPlayers()
    {
        bool isCollege = view.Competition is not null && DAO_COMPETITION.IsNCAA(view.Competition.id);
        Text_TeamName?.Value = team is null ? LocaleManager.getLiteral(isCollege ? "_ui_competition_all_colleges" : "_ui_competition_all_clubs")
            : DAO_TEAM.GetTeamName(team);
        Text_Position?.Value = LocaleManager.getLiteral(position == N_BPLAYER_POSITION.None ? "_ui_competition_all_positions"
            : "_ui_bplayer_position_" + position);
    }
}
