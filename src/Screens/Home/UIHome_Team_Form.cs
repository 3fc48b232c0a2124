namespace Benchside.Screens;

/// <summary>How a club's last matches ended, the latest on the right, and its place in the competition in which the user plays next.</summary>
public sealed class UIHome_Team_Form : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <summary>Filled by the match it belongs to, not by the page.</summary>
    public bool AutoFill { get; init; }

    public required IReadOnlyList<(Panel Box, Text Letter)> Results { get; init; }

    public required Text Text_Ranking { get; init; }

    public void FillData(CTEAM? team)
    {
        IReadOnlyList<bool> won = team is null ? [] : LastResults(team.id, Results.Count);
        for (int i = 0; i < Results.Count; i++)
        {
            var (box, letter) = Results[i];
            box.Object.Active = i < won.Count;
            if (i >= won.Count)
                continue;
            box.Fill = (won[i] ? configuration.Colors.ColorWin_Text : configuration.Colors.ColorLose_Text).WithAlpha(0.2f);
            letter.Colour = won[i] ? configuration.Colors.ColorWin_Text : configuration.Colors.ColorLose_Text;
            letter.Value = LocaleManager.getLiteral(won[i] ? "_ui_schedule_victory_short" : "_ui_schedule_defeat_short");
        }
        var next = team is null || DAO_TEAM.GetMyTeam() is not { } mine ? null : DAO_COMPETITION.GetNextMatchCompetition(mine.id);
        // Only these have a table to stand in.
        bool hasTable = next is { Type: N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary
            or N_COMPETITION_TYPE.ContinentalThird };
        var place = hasTable ? DAO_Competition_phase_team.GetTeamPhaseFromActualPhase(next!.id, team!.id, false) : null;
        Text_Ranking.Value = place is not { played: > 0 } ? ""
            : LocaleManager.getLiteral("_ui_home_place", "place", LocaleManager.formatNumber(place.ranking), "wins", $"{place.wins}",
                "losses", $"{place.loses}");
    }

    /// <summary>Oldest first; true for a win.</summary>
    private static IReadOnlyList<bool> LastResults(long id_team, int count) =>
    [
        .. DAO_Match.GetAllMatchesFromTeam(id_team).Where(match => match.date < DAO_Save_game.GetCurrentDate())
            .Select(match => (match, stats: DAO_Stats_match.GetStatsFromMatch(match.id, false))).Where(played => played.stats is { ended: 1 })
            .TakeLast(count).Select(played => played.match.id_team_a == id_team == played.stats!.result_a > played.stats.result_b),
    ];
}
