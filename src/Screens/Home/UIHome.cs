namespace Benchside.Screens;

/// <summary>The first page of the game: what comes next, and what needs the manager. Always the user's club.</summary>
public sealed class UIHome : UIScreen_Base
{
    private UIPart_Manager_Team_Relations? uIPart_Manager_Team_Relations;

    protected override void OnInit() => uIPart_Manager_Team_Relations = Object.All<UIPart_Manager_Team_Relations>().FirstOrDefault();

    protected override void OnOpen()
    {
        Fill();
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI e) => Fill();

    private void Fill()
    {
        var myTeam = DAO_TEAM.GetMyTeam();
        var competition = DAO_COMPETITION.GetTodayCompetition();
        var phase = competition is null ? null : DAO_Competition_phase.GetActivePhaseFromCompetition(competition.id);
        int group = phase is null || myTeam is null ? 0 : DAO_COMPETITION.GetTeamGroupFromCompetitionPhase(phase.id, myTeam.id);
        this.AutoFill();
        this.AutoFill(competition, phase, group);
        this.AutoFill(myTeam);
        uIPart_Manager_Team_Relations?.Setup(false);
    }
}
