namespace Benchside.Screens;

/// <summary>After the match: how it ended, who was best, and what the others of the round did.</summary>
public sealed class UIPostMatch : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_Match managerSceneMatch = null!;

    public required Button Button_Continue { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += OnButton_Continue;

    protected override void OnOpen()
    {
        Button_Continue.IsInteractable = true;
        var match = DAO_Match.GetMyTeamMatchToday();
        this.Fill(match, false);
        var competition = match is null ? null : DAO_COMPETITION.GetCompetition(match.id_competition);
        this.AutoFill(competition, null, 0);
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnButton_Continue()
    {
        // A second click would end the day twice.
        Button_Continue.IsInteractable = false;
        managerSceneMatch.GoToGameScene();
    }
}

/// <summary>The round that was played last, and its best player. Friendlies have no rounds: all of the club's stand there.</summary>
public sealed class UIPostMatch_Results : VarnoBehaviour, IFIllData_COMPETITION
{
    public required ScrollList<CMatch, UIPostMatch_Results_Box> AllBoxes { get; init; }

    public required Text Text_Round { get; init; }

    /// <summary>Hidden while the round has no best player.</summary>
    public required Component mvp_row { get; init; }

    public required Text Text_MvpRating { get; init; }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        var view = CompetitionView.Of(competition, phase, group);
        if (view.Phase is { } played)
        {
            var matches = DAO_Match.GetAllMatchesFromPhaseGroup(played.id, view.Group);
            var last = matches.Where(IsPlayed).MaxBy(match => match.date) ?? matches.FirstOrDefault();
            Text_Round.Value = last is not null && DAO_Competition_phase.IsPlayedByDays(played) ? LocaleManager.formatDateLong(last.date)
                : DAO_Competition_phase.GetRoundText(last);
            AllBoxes.Items = last is null ? [] : DAO_Match.GetAllMatchesFromPhaseGroupRound(played.id, view.Group, last.round);
        }
        else if (view.Competition is { } friendly)
        {
            Text_Round.Value = DAO_COMPETITION.GetCompetitionName(friendly);
            AllBoxes.Items = [.. DAO_Match.GetAllMatchesFromCompetition(friendly.id).OrderBy(match => match.date)];
        }
        ShowMvp(AllBoxes.Items);
    }

    private static bool IsPlayed(CMatch match) => DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1 };

    private void ShowMvp(IEnumerable<CMatch> matches)
    {
        var best = matches.Select(match => DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1, mvp: > 0 } stats
                ? DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatch(stats.mvp, match.id, false) : null)
            .OfType<CStats_match_bplayer>().MaxBy(row => DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row));
        mvp_row.Object.Active = best is not null;
        if (best is null)
            return;
        mvp_row.Fill(DAO_Bplayer.GetBplayer(best.id_bplayer));
        mvp_row.Fill(DAO_TEAM.GetTeam(best.id_team));
        Text_MvpRating.Value = LocaleManager.formatNumber(DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(best));
    }
}

/// <summary>One result of the round, with the places of both clubs in the table.</summary>
public sealed class UIPostMatch_Results_Box : VarnoBehaviour
{
    public required Text Text_RankingTeamA { get; init; }

    public required Text Text_RankingTeamB { get; init; }

    public void SetUp(CMatch match)
    {
        this.Fill(match, false);
        SetRankingTeam(match, match.id_team_a, Text_RankingTeamA);
        SetRankingTeam(match, match.id_team_b, Text_RankingTeamB);
        Object.Get<Panel>()!.IsOn = DAO_Match.GetMySide(match) is not null;
    }

    private static void SetRankingTeam(CMatch match, long id_team, Text label) =>
        label.Value = DAO_Competition_phase_team.GetTeamPhase(match.id_phase, id_team, false) is { ranking: > 0 } row
            ? LocaleManager.formatNumber(row.ranking) : "-";
}
