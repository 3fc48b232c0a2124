namespace Benchside.Screens;

/// <summary>Chooses the competition, and the phase and group, that a page shows.</summary>
public sealed class UIFillData_Competition_TopFilter : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Module_Popups modulePopups = null!;

    private CompetitionView view = new(null, null, 0);

    public bool onlyShowLeagues { get; init; }

    public bool onlyShowRegularPhases { get; init; }

    public required Button Button_Competition { get; init; }

    public required Text Text_CompetitionName { get; init; }

    public required Button Button_Phase { get; init; }

    public required Text Text_PhaseName { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Competition.Clicked += () => modulePopups.ShowPopup_SelectCompetition((competition, group) =>
        {
            if (competition is null)
                return;
            FillData(competition, null, group);
            EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetition(competition, group));
        }, view.Competition, nationalTeams: false, onlyShowLeagues, onlyPlayables: true);
        Button_Phase.Clicked += () => modulePopups.ShowPopup_SelectCompetitionPhase((phase, group) =>
        {
            if (phase is null || (phase == view.Phase && group == view.Group))
                return;
            FillData(view.Competition, phase, group);
            EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetitionPhase(phase, group));
        }, view.Competition?.id ?? 0, view.Phase, view.Group, showGroups: true, onlyShowRegularPhases);
    }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        view = CompetitionView.Of(competition, phase, group);
        Text_CompetitionName.Value = view.Competition is null ? "-" : DAO_COMPETITION.GetCompetitionName(view.Competition);
        string name = view.Phase is null ? "-" : LocaleManager.getLiteral(DAO_Competition_phase.GetPhaseLiteral(view.Phase));
        Text_PhaseName.Value = view.Phase is { num_groups: > 1 } ? $"{name}, {GroupName(view.Competition, view.Group)}" : name;
    }

    /// <summary>"West", or "Group B".</summary>
    public static string GroupName(CCOMPETITION? competition, int group)
    {
        if (competition is not null && DAO_COMPETITION.IsNCAA(competition.id))
            return LocaleManager.getLiteral("_ui_NCAA_region_" + (N_NCAA_REGION)group);
        if (competition is not null && DAO_COMPETITION.IsNBA(competition.id) && group is 1 or 2)
            return LocaleManager.getLiteral(group == 1 ? "_ui_common_east" : "_ui_common_west");
        return LocaleManager.getLiteral("_common_group_name", "group", group is >= 1 and <= 8 ? ((char)('A' + group - 1)).ToString() : $"{group}");
    }
}
