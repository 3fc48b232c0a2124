namespace Benchside.Screens;

/// <summary>The players of a competition, of one of its clubs, or without a club.</summary>
public sealed class UIEditor_bPlayers : UIEditor_Competition_Base
{
    /// <summary>0 for those without a club, -1 for the whole competition.</summary>
    private long id_team = -1;

    /// <summary>Where the list stood when the player chose somebody. The next filling goes back there, once.</summary>
    private float scrolled;

    public required UIPart_TeamList PartList_teams { get; init; }

    public required UIPart_Bplayer_Toggle_List PartList_bplayers { get; init; }

    /// <summary>Everybody in the competition.</summary>
    public required Button Button_All { get; init; }

    public required Button Button_FreeAgents { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        Button_All.Clicked += () => ShowWithout(-1);
        Button_FreeAgents.Clicked += () => ShowWithout(0);
        EventManager.AddListener<GameEvent_Bplayer_Selected>(e =>
        {
            if (e.bplayer is not null && Object.ActiveInTree)
                EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Editor_Player_Profile, new UIData_Bplayer { bplayer = e.bplayer }));
        });
    }

    protected override void OnClose(bool isBeingDestroyed) => scrolled = PartList_bplayers.ActivePlayersList?.Rows.View.Scrolled ?? 0;

    protected override void OnClickCompetitionButton() => module_Popups.ShowPopup_SelectCompetition((chosen, chosenGroup) =>
    {
        id_team = -1;
        OnCompetitionChanged(chosen, chosenGroup);
    }, competition, nationalTeams: false, onlyLeagues: true, onlyPlayables: false);

    protected override void OnCompetitionChanged(CCOMPETITION? chosen, int chosenGroup)
    {
        base.OnCompetitionChanged(chosen, chosenGroup);
        ShowWithout(id_team);
    }

    /// <summary>No club is chosen in the list, unless it is the one.</summary>
    private void ShowWithout(long id)
    {
        PartList_teams.SetUp(CompetitionView.TeamsOf(competition!, null, group), team => Show(team!.id), DAO_TEAM.GetTeam(id), false, false);
        Show(id);
    }

    private void Show(long id)
    {
        id_team = id;
        PartList_bplayers.Setup(id >= 0 ? DAO_Bplayer.GetPlayersFromTeam(id, false)
            : [.. CompetitionView.TeamsOf(competition!, null, group).SelectMany(team => DAO_Bplayer.GetPlayersFromTeam(team.id, false))], () =>
            {
                PartList_bplayers.ActivePlayersList?.Rows.View.ScrollTo(scrolled);
                scrolled = 0;
            });
    }
}
