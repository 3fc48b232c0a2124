namespace Benchside.Screens;

/// <summary>The box score of a match that was played, one club at a time.</summary>
public sealed class UIResults : UIScreen_Base
{
    private IReadOnlyList<CStats_match_bplayer> stats_teamA = [], stats_teamB = [];

    public required UIPart_Results_TeamStats team_Stats { get; init; }

    public required Toggle localTeam_Toggle { get; init; }

    public required Toggle visitingTeam_Toggle { get; init; }

    public required Component localTeam { get; init; }

    public required Component visitingTeam { get; init; }

    public required Text Text_Result { get; init; }

    public required Text Text_Match { get; init; }

    /// <summary>The player of the match.</summary>
    public required Component MVP_player { get; init; }

    public required Text Text_MVP { get; init; }

    protected override void OnInit() => localTeam_Toggle.Changed += isLocal => team_Stats.Setup(isLocal ? stats_teamA : stats_teamB);

    protected override void OnOpen()
    {
        var data = GetScreenData<UIData_Match>();
        // Asked for no match, it shows the club's last one.
        if ((data.match ?? (DAO_TEAM.GetMyTeam() is { } team ? DAO_Match.GetNextMatchWithOffset(team.id, -1) : null)) is not { } match)
            return;
        stats_teamA = DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(match.id_team_a, match.id, data.junior);
        stats_teamB = DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(match.id_team_b, match.id, data.junior);
        localTeam.Fill(DAO_TEAM.GetTeam(match.id_team_a));
        visitingTeam.Fill(DAO_TEAM.GetTeam(match.id_team_b));
        localTeam_Toggle.Label!.Value = DAO_TEAM.GetTeamNameShort(match.id_team_a);
        visitingTeam_Toggle.Label!.Value = DAO_TEAM.GetTeamNameShort(match.id_team_b);
        Text_Result.Value = DAO_Stats_match.GetStatsFromMatch(match.id, data.junior) is { ended: 1 } result ? $"{result.result_a} - {result.result_b}" : "-";
        string competition = DAO_COMPETITION.GetCompetition(match.id_competition) is { } played ? DAO_COMPETITION.GetCompetitionName(played) : "";
        string?[] facts =
        [
            data.junior ? LocaleManager.getLiteral("_ui_tab_junior_bplayers") : "",
            competition,
            DAO_Competition_phase.GetRoundText(match),
            LocaleManager.formatDateLong(match.date),
        ];
        Text_Match.Value = string.Join("  ·  ", facts.Where(fact => !string.IsNullOrEmpty(fact)));
        // The player looks for his own men first.
        bool isAway = DAO_TEAM.IsMyTeam(match.id_team_b);
        (isAway ? visitingTeam_Toggle : localTeam_Toggle).SetQuietly(true);
        team_Stats.Setup(isAway ? stats_teamB : stats_teamA);
        ShowBest();
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>Among equals the home club's, and there the first. Who did no good is no player of the match.</summary>
    private void ShowBest()
    {
        var best = stats_teamA.Concat(stats_teamB).MaxBy(stats => DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(stats));
        int rating = DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(best);
        MVP_player.Object.Visible = rating > 0;
        MVP_player.Fill(best is null ? null : DAO_Bplayer.GetBplayer(best.id_bplayer));
        Text_MVP.Value = $"{rating}";
    }
}

/// <summary>The players of a club with their values, by any column, and their sum below.</summary>
public sealed class UIPart_Results_TeamStats : VarnoBehaviour
{
    /// <summary>The heads whose last click sorted from the lowest.</summary>
    private readonly HashSet<Button> ascending = [];

    public required ScrollList<BoxScoreLine, UIPart_Results_TeamStats_Row> Rows { get; init; }

    public required UIPart_Results_TeamStats_Row Row_Total { get; init; }

    /// <summary>The heads, one for each column.</summary>
    public required IReadOnlyList<Button> Buttons_Order { get; init; }

    public required Button Button_orderNum { get; init; }

    public required Button Button_orderName { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (button, column) in Buttons_Order.Zip(BoxScoreLine.Columns))
            button.Clicked += () => Order(button, column);
        Button_orderNum.Clicked += () => Order(Button_orderNum, line => line.Player?.Data.dorsal);
        Button_orderName.Clicked += () => Order(Button_orderName, line => line.Player is null ? "" : DAO_Bplayer.GetPlayerSurName(line.Player));
    }

    /// <summary>The best come first.</summary>
    public void Setup(IReadOnlyList<CStats_match_bplayer> stats)
    {
        Rows.Items = [.. stats.Select(row => new BoxScoreLine(row, DAO_Bplayer.GetBplayer(row.id_bplayer)))];
        Row_Total.Setup(BoxScoreLine.Total(stats));
        ascending.Add(Buttons_Order[^1]);
        Order(Buttons_Order[^1], BoxScoreLine.Columns[^1]);
        Rows.View.ScrollTo(0);
    }

    private void Order(Button by, BoxScoreLine.Column column) => Order(by, line => column.Value(line.Stats), line => column.Then?.Invoke(line.Stats));

    /// <summary>The first click sorts from the lowest, the second from the highest.</summary>
    private void Order(Button by, Func<BoxScoreLine, IComparable?> value, Func<BoxScoreLine, int?>? then = null)
    {
        then ??= _ => null;
        if (ascending.Remove(by))
        {
            Rows.Items = [.. Rows.Items.OrderByDescending(value).ThenByDescending(then)];
        }
        else
        {
            ascending.Add(by);
            Rows.Items = [.. Rows.Items.OrderBy(value).ThenBy(then)];
        }
        foreach (var button in Buttons_Order.Append(Button_orderNum).Append(Button_orderName))
            button.Label!.Colour = button == by ? "accent" : null;
    }
}

public sealed class UIPart_Results_TeamStats_Row : Component
{
    /// <summary>Marks who began the match.</summary>
    public required Component isLineup_Image { get; init; }

    /// <summary>His shirt's.</summary>
    public required Text Text_Number { get; init; }

    public required IReadOnlyList<Text> Texts { get; init; }

    public void Setup(BoxScoreLine line)
    {
        isLineup_Image.Object.Visible = line is { Player: not null, Stats.lineup_position: >= 1 and <= 5 };
        if (line.Player is not null)
            this.Fill(line.Player);
        Text_Number.Value = line.Player is { Data.dorsal: >= 0 } player ? $"{player.Data.dorsal}" : "";
        for (int i = 0; i < Texts.Count; i++)
            Texts[i].Value = BoxScoreLine.Columns[i].Show(line.Stats);
    }
}
