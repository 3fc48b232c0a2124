namespace Benchside.Screens;

/// <summary>The colleges by what their season is worth: all of them, or those of a conference.</summary>
public sealed class UIFillData_NCAA_Competition_Leaderboard : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    /// <summary>How many on each side of the own college; a phone shows five places.</summary>
    private static int Neighbours => Theme.IsHandheld ? 2 : 6;

    private CNCAA_CONFERENCE? conference;
    private CTEAM? myTeam;

    public required Button Button_Conference { get; init; }

    /// <summary>Whom the ranking leads to the tournament; in autumn, why most games have no score; in summer, why the points don't fit the wins.</summary>
    public required Text Text_Hint { get; init; }

    public required ScrollList<Place, UIPart_NCAA_Competition_Leaderboard_Row> teams_List { get; init; }

    /// <param name="Trend">Places won since the last ranking; null where places aren't compared.</param>
    public sealed record Place(CTeam_data_ncaa College, int Rank, int? Trend);

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Conference.Clicked += OnButton_ChangeConference;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_ChangeNCAAConference>(OnChangeConference);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_ChangeNCAAConference>(OnChangeConference);

    /// <summary>The chosen conference stays chosen.</summary>
    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        myTeam = DAO_TEAM.GetMyTeam();
        var today = DAO_Save_game.GetCurrentDate();
        Text_Hint.Value = LocaleManager.getLiteral(manager_NCAA.IsNonConferenceDate(today) ? "_ui_competition_ranking_autumn"
            : today.Month is >= 7 and < 10 && DAO_Team_data_ncaa.Fill().Any(college => college.wins > 0) ? "_ui_competition_ranking_summer"
            : "_ui_competition_ranking_hint");
        Show();
    }

    private void OnButton_ChangeConference() => module_Popups.ShowPopup_NCAA_SelectConference(
        chosen => EventManager.TriggerEvent(new GameEvent_UI_ChangeNCAAConference(chosen)), conference, userConference: true, allConferences: true);

    private void OnChangeConference(GameEvent_UI_ChangeNCAAConference e)
    {
        conference = e.newConference;
        Show();
    }

    private void Show()
    {
        Button_Conference.Fill(conference);
        var colleges = conference is null ? DAO_Team_data_ncaa.Fill()
            : (IEnumerable<CTeam_data_ncaa>)DAO_Team_data_ncaa.GetTeamsDataNCAAFromConference(conference.id);
        teams_List.Items = [.. colleges.OrderByDescending(college => college.season_reputation)
            .ThenByDescending(college => DAO_NCAA_CONFERENCE.GetNCAA_CONFERENCE(college.id_ncaa_conference)?.reputation)
            .Select((college, index) =>
                new Place(college, index + 1, conference is null ? null : college.last_ranking == 0 ? 0 : college.last_ranking - index - 1))];
        // The own college comes with its neighbours.
        int mine = Math.Max(0, teams_List.Items.ToList().FindIndex(place => place.College.id_team == myTeam?.id));
        teams_List.Reveal(Math.Min(teams_List.Items.Count - 1, mine + Neighbours));
        teams_List.Reveal(Math.Max(0, mine - Neighbours));
    }

    public void Fill(UIPart_NCAA_Competition_Leaderboard_Row row, Place place) => row.Setup(place, place.College.id_team == myTeam?.id);
}

public sealed class UIPart_NCAA_Competition_Leaderboard_Row : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Text Text_Rank { get; init; }

    public required Image Image_RankingChange { get; init; }

    public required Text Text_Trend { get; init; }

    public required Component Team_Row { get; init; }

    public required Text Text_Conference { get; init; }

    public required Text Text_Record { get; init; }

    public required Text Text_Points { get; init; }

    /// <summary>The last opponent; hidden before the first match.</summary>
    public required Component OtherTeam_LastGame { get; init; }

    public required Text Text_Score { get; init; }

    public required Text Text_Result { get; init; }

    public void Setup(UIFillData_NCAA_Competition_Leaderboard.Place place, bool isMine)
    {
        var college = place.College;
        int trend = place.Trend ?? 0;
        Text_Rank.Value = $"{place.Rank}";
        Text_Trend.Value = trend == 0 ? "" : $"{Math.Abs(trend)}";
        Image_RankingChange.Picture = trend switch
        {
            > 0 => configuration.Colors.Sprite_LeaderboardUp,
            < 0 => configuration.Colors.Sprite_LeaderboardDown,
            _ => null,
        };
        Team_Row.Fill(DAO_TEAM.GetTeam(college.id_team));
        Text_Conference.Value = DAO_NCAA_CONFERENCE.GetNCAA_CONFERENCE(college.id_ncaa_conference) is { } conference
            ? UIFillData_NCAA_Conference.NameOf(conference) : "-";
        Text_Record.Value = $"{college.wins}-{college.loses}";
        Text_Points.Value = Numbers.Whole(college.season_reputation);
        ShowLastGame(college);
        Object.Get<Panel>()!.IsOn = isMine;
    }

    private void ShowLastGame(CTeam_data_ncaa college)
    {
        var stats = DAO_Stats_match.GetStatsFromMatch(college.last_match, false);
        var match = stats is { ended: 1 } ? DAO_Match.GetMatch(college.last_match) : null;
        OtherTeam_LastGame.Object.Visible = match is not null;
        if (match is null || stats is null)
        {
            (Text_Score.Value, Text_Result.Value) = ("-", "");
            return;
        }
        bool isHome = match.id_team_a == college.id_team, hasWon = isHome == stats.result_a > stats.result_b;
        OtherTeam_LastGame.Fill(DAO_TEAM.GetTeam(isHome ? match.id_team_b : match.id_team_a));
        Text_Score.Value = DAO_Stats_match.FormatWithLink(stats,
            isHome ? $"{stats.result_a}-{stats.result_b}" : $"{stats.result_b}-{stats.result_a}", LinkTargets.Match);
        Text_Result.Value = LocaleManager.getLiteral(hasWon ? "_ui_schedule_victory_short" : "_ui_schedule_defeat_short");
        Text_Result.Colour = hasWon ? configuration.Colors.ColorWin_Text : configuration.Colors.ColorLose_Text;
    }
}
