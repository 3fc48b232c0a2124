namespace Benchside.Screens;

/// <summary>Sets a club against the opponent of its next match; without one only the club itself shows.</summary>
public sealed class UIFillData_Team_ScoutingOpponent : VarnoBehaviour, IFIllData_TEAM
{
    public required UIPart_ScoutingOpponent_Team TeamDetail_A { get; init; }

    public required UIPart_ScoutingOpponent_Team TeamDetail_B { get; init; }

    public required UIPart_ScoutingOpponent_TeamComparative TeamComparative { get; init; }

    public required UIPart_ScoutingOpponent_BplayerDuel MVPs { get; init; }

    /// <summary>When they play, where, and in which competition.</summary>
    public required Text Text_Match { get; init; }

    public void FillData(CTEAM? team)
    {
        var match = team is null ? null : DAO_Match.GetNextMatchWithOffset(team.id, 0);
        var opponent = match is null ? null : DAO_TEAM.GetTeam(match.id_team_a == team!.id ? match.id_team_b : match.id_team_a);
        TeamDetail_A.SetUp(team);
        TeamDetail_B.SetUp(opponent);
        TeamComparative.SetUp(team, opponent);
        MVPs.SetUp(team, opponent);
        // A season may be over for the club while others still play.
        foreach (var part in (Component[])[TeamDetail_B, TeamComparative.Panel_Team_B, MVPs])
            part.Object.Visible = opponent is not null;
        Text_Match.Value = match is null ? LocaleManager.getLiteral("_ui_tactics_no_match") : Describe(match, match.id_team_a == team!.id);
    }

    private static string Describe(CMatch match, bool isHome)
    {
        string when = match.date.IsSameDay(DAO_Save_game.GetCurrentDate()) ? LocaleManager.getLiteral("_ui_common_today")
            : LocaleManager.formatDate(match.date);
        string competition = DAO_COMPETITION.GetCompetition(match.id_competition) is { } of ? DAO_COMPETITION.GetCompetitionName(of) : "";
        string? where = UIPart_Match_FromTeamPerspective.IsNeutral(match) ? null : LocaleManager.getLiteral(isHome ? "_ui_schedule_home" : "_ui_schedule_away");
        return string.Join("  ·  ", new[] { when, where, competition }.Where(part => !string.IsNullOrEmpty(part)));
    }
}

/// <summary>A club and the five that it would begin with today.</summary>
public sealed class UIPart_ScoutingOpponent_Team : VarnoBehaviour
{
    /// <summary>From the point guard to the centre.</summary>
    public required IReadOnlyList<Component> Row_StartingBplayers { get; init; }

    /// <summary>Those who come in first.</summary>
    public required IReadOnlyList<Component> Row_BenchBplayers { get; init; }

    public void SetUp(CTEAM? team)
    {
        var starters = GetStarters(team);
        for (int i = 0; i < Row_StartingBplayers.Count; i++)
        {
            Row_StartingBplayers[i].Fill(starters[i]);
            ShowPlayedPosition(Row_StartingBplayers[i], starters[i], i + 1);
        }
        var bench = team is null ? [] : DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withCurrentState, false, false)
            .Select(rated => rated.bPlayer).Where(player => !starters.Contains(player) && player is { State.id_injury: 0 })
            .Take(Row_BenchBplayers.Count).ToList();
        for (int i = 0; i < Row_BenchBplayers.Count; i++)
            Row_BenchBplayers[i].Fill(bench.ElementAtOrDefault(i));
        this.Fill(team);
    }

    /// <summary>A centre may begin as the point guard: then that is what he is here.</summary>
    internal static void ShowPlayedPosition(Component card, CBplayer? bplayer, int place)
    {
        if (bplayer is null || card.Object.Get<UIFillData_Bplayer_Info>() is not { } info)
            return;
        info.UIPart_FirstPos?.SetupSlot(place, DAO_Bplayer.GetAverageMultiplierByPosition(bplayer, (N_BPLAYER_POSITION)place));
        info.UIPart_SecondPos?.Hide();
    }

    /// <summary>The player's own club as he has set it, empty places included; any other with the best for each position.</summary>
    public static IReadOnlyList<CBplayer?> GetStarters(CTEAM? team)
    {
        if (team is null)
            return new CBplayer?[5];
        if (!DAO_TEAM.IsMyTeam(team))
            return [.. DAO_Bplayer.GetStartersBplayersFromTeam_ByAverageType(team.id, BplayerAverageType.withCurrentState, false, true)
                .Select(rated => rated?.bPlayer)];
        var called = DAO_Team_lineup_position.GetMeetingFromTeam(team.id);
        return [.. Enumerable.Range(1, 5).Select(place => called.Find(row => row.num_position == place) is { } row
            ? DAO_Bplayer.GetBplayer(row.id_bplayer) : null)];
    }
}

/// <summary>Form, ratings and last matches of two clubs.</summary>
public sealed class UIPart_ScoutingOpponent_TeamComparative : VarnoBehaviour
{
    public required Component Panel_Team_A { get; init; }

    public required Component Panel_Team_B { get; init; }

    /// <summary>The latest first.</summary>
    public required IReadOnlyList<UIPart_ScoutingOpponent_TeamComparative_MatchBox> Matches_Team_A { get; init; }

    public required IReadOnlyList<UIPart_ScoutingOpponent_TeamComparative_MatchBox> Matches_Team_B { get; init; }

    public void SetUp(CTEAM? team_a, CTEAM? team_b)
    {
        Show(team_a, Panel_Team_A, Matches_Team_A);
        Show(team_b, Panel_Team_B, Matches_Team_B);
    }

    private static void Show(CTEAM? team, Component panel, IReadOnlyList<UIPart_ScoutingOpponent_TeamComparative_MatchBox> matches)
    {
        panel.Fill(team);
        var played = team is null ? [] : Played(team.id).Reverse().Take(matches.Count).ToList();
        for (int i = 0; i < matches.Count; i++)
            matches[i].SetUp(played.ElementAtOrDefault(i), team);
    }

    /// <summary>Leagues that aren't played day by day have matches without a result.</summary>
    private static IEnumerable<CMatch> Played(long id_team) => DAO_Match.GetAllMatchesFromTeam(id_team)
        .Where(match => match.date < DAO_Save_game.GetCurrentDate() && DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1 });
}

/// <summary>One of a club's last matches; hidden while there is none.</summary>
public sealed class UIPart_ScoutingOpponent_TeamComparative_MatchBox : VarnoBehaviour
{
    public required UIPart_Match_FromTeamPerspective Part_Match_FromTeamPerspective { get; init; }

    public void SetUp(CMatch? match, CTEAM? team)
    {
        Object.Active = match is not null;
        Part_Match_FromTeamPerspective.SetUp(match, team);
    }
}

/// <summary>The position at which the two starting fives are strongest together.</summary>
public sealed class UIPart_ScoutingOpponent_BplayerDuel : VarnoBehaviour
{
    public required Component Panel_Bplayer_A { get; init; }

    public required Component Panel_Bplayer_B { get; init; }

    public void SetUp(CTEAM? team_a, CTEAM? team_b)
    {
        var (own, rivals) = (UIPart_ScoutingOpponent_Team.GetStarters(team_a), UIPart_ScoutingOpponent_Team.GetStarters(team_b));
        int place = Enumerable.Range(0, 5).MaxBy(i =>
            DAO_Bplayer.GetBplayerAverageWithCurrentState(own[i]) + DAO_Bplayer.GetBplayerAverageWithCurrentState(rivals[i]));
        foreach (var (card, bplayer) in new[] { (Panel_Bplayer_A, own[place]), (Panel_Bplayer_B, rivals[place]) })
        {
            card.Fill(bplayer);
            UIPart_ScoutingOpponent_Team.ShowPlayedPosition(card, bplayer, place + 1);
        }
    }
}
