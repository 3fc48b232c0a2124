namespace Benchside.Screens;

/// <summary>
/// The club of the new game, or of the next season. A manager takes any club of a league that is played; in a career only
/// some clubs offer him a job. Every choice is told by <see cref="GameEvent_TeamSelected"/>.
/// </summary>
public sealed class UISelectTeam : UIScreen_Base
{
    private CCOMPETITION? competition;

    /// <summary>A conference of the colleges; 0 for all clubs of the competition.</summary>
    private int group;

    public required string textSecondaryTitle { get; init; }

    /// <summary>In a career.</summary>
    public required string textSecondaryTitle_Career { get; init; }

    public required Component Panel_Manager { get; init; }

    public required Component Panel_Career { get; init; }

    public required UISelectTeam_Career_Offer_Country_Selector countrySelector { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        bool isManager = DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Manager;
        Panel_Manager.Object.Active = isManager;
        Panel_Career.Object.Active = !isManager;
        EventManager.TriggerEvent(new GameEvent_UI_TextSecondaryTitle(LocaleManager.getLiteral(isManager ? textSecondaryTitle : textSecondaryTitle_Career)));
        if (!isManager)
        {
            countrySelector.SetUp();
            return;
        }
        EventManager.AddListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);
        if (competition is not { Data.is_playable: true })
            (competition, group) = (DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true).FirstOrDefault(), 0);
        Panel_Manager.AutoFill(competition, null, group);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_ChangeCompetition>(OnChangeCompetition);

    private void OnChangeCompetition(GameEvent_UI_ChangeCompetition e)
    {
        (competition, group) = (e.newCompetition, e.group);
        Panel_Manager.AutoFill(competition, null, group);
    }
}
