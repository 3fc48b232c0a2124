namespace Benchside.Screens;

/// <summary>The club that was chosen last, with what its board expects. Leads to its squad.</summary>
public sealed class UISelectTeam_TeamSelected : VarnoBehaviour
{
    private CTEAM? teamSelected;

    public required UIPart_Team_CompetitionGoal uIPart_Team_CompetitionGoal { get; init; }

    public required Button Button_Squad { get; init; }

    public required UISelectTeam_Popup_Squad Popup_Squad { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Squad.Clicked += OpenSquadPopup;
        EventManager.AddListener<GameEvent_TeamSelected>(OnTeamSelected);
    }

    protected override void OnDestroyed() => EventManager.RemoveListener<GameEvent_TeamSelected>(OnTeamSelected);

    public void OpenSquadPopup()
    {
        if (teamSelected is not null)
            Popup_Squad.OpenSquadList(teamSelected);
    }

    private void OnTeamSelected(GameEvent_TeamSelected e)
    {
        teamSelected = DAO_TEAM.GetTeam(e.idTeam);
        this.AutoFill(teamSelected);
        uIPart_Team_CompetitionGoal.SetUp(teamSelected, teamSelected is null ? null : DAO_COMPETITION.GetCompetitionByTeamAndType(teamSelected.id, N_COMPETITION_TYPE.League, false));
    }
}

/// <summary>The home of a club and its best players.</summary>
public sealed class UISelectTeam_Highlights : VarnoBehaviour, IFIllData_TEAM
{
    public required Text Text_Arena { get; init; }

    public required Text Text_Seats { get; init; }

    /// <summary>One for each player, the best one first.</summary>
    public required IReadOnlyList<Component> Players { get; init; }

    public void FillData(CTEAM? team)
    {
        var arena = team is null ? null : DAO_TEAM.GetTeamArena(team);
        Text_Arena.Value = arena is null ? "-" : RichText.Escape(arena.name);
        Text_Seats.Value = team is null ? "" : LocaleManager.getLiteral("_ui_selectteam_seats", "seats", LocaleManager.formatNumber(DAO_TEAM.GetTeamArenaCapacity(team)));
        var best = team is null ? [] : DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, false, false);
        for (int i = 0; i < Players.Count; i++)
        {
            Players[i].Object.Active = i < best.Length;
            if (i < best.Length)
                Players[i].Fill(best[i].bPlayer);
        }
    }
}
