namespace Benchside.Screens;

/// <summary>Writes what the player chooses on a page into its data: the next tab, and the way back, show the same.</summary>
internal sealed class CompetitionChoice(UIData_COMPETITION data)
{
    public UIData_COMPETITION Data => data;

    public void Listen()
    {
        EventManager.AddListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);
        EventManager.AddListener<GameEvent_UI_ChangeCompetitionPhase>(OnChangePhase);
    }

    public void StopListening()
    {
        EventManager.RemoveListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);
        EventManager.RemoveListener<GameEvent_UI_ChangeCompetitionPhase>(OnChangePhase);
    }

    public void Remember(CompetitionView view) =>
        (data.competition, data.competitionPhase, data.group) = (view.Competition, view.Phase, view.Group);

    private void OnChangeCompetition(GameEvent_UI_ChangeCompetition e) => Remember(CompetitionView.Of(e.newCompetition, null, e.group));

    private void OnChangePhase(GameEvent_UI_ChangeCompetitionPhase e) =>
        Remember(new(DAO_COMPETITION.GetCompetition(e.newPhase.id_competition), e.newPhase, e.group));
}
