namespace Benchside.Screens;

/// <summary>
/// What a club does in a game of the competition in which the user plays today. Before its first match there, the other
/// games of the season speak for it.
/// </summary>
public sealed class UIFillData_Team_Stats : VarnoBehaviour, IFIllData_TEAM
{
    bool IFIllData_<CTEAM>.AutoFill => autoFillData;

    public bool autoFillData { get; init; } = true;

    public required Text Text_Average_Points { get; init; }

    public required Text Text_Average_Conceded { get; init; }

    public required Text Text_Average_Rebounds { get; init; }

    public required Text Text_Average_Assists { get; init; }

    public required Text Text_Average_Steals { get; init; }

    public void FillData(CTEAM? team)
    {
        var played = team is null ? [] : PlayedMatches(team.id);
        Text_Average_Points.Value = Average(played, match => IsFirst(match.Match) ? match.Result.result_a : match.Result.result_b);
        Text_Average_Conceded.Value = Average(played, match => IsFirst(match.Match) ? match.Result.result_b : match.Result.result_a);
        var rows = played.ConvertAll(match => DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(team!.id, match.Match.id, false));
        Text_Average_Rebounds.Value = Average(rows, players => players.Sum(row => DAO_Stats_match_bplayer.GetBplayerTotalRebounds(row)));
        Text_Average_Assists.Value = Average(rows, players => players.Sum(row => row.assists));
        Text_Average_Steals.Value = Average(rows, players => players.Sum(row => row.steals));

        bool IsFirst(CMatch match) => match.id_team_a == team!.id;
    }

    /// <summary>Before its first match of the season there is nothing to show.</summary>
    public static bool HasPlayed(long id_team) => PlayedMatches(id_team).Count > 0;

    private static List<(CMatch Match, CStats_match Result)> PlayedMatches(long id_team)
    {
        var all = DAO_Match.GetAllMatchesFromTeam(id_team)
            .Select(match => (Match: match, Result: DAO_Stats_match.GetStatsFromMatch(match.id, false)!)).Where(match => match.Result is { ended: 1 }).ToList();
        long competition = DAO_Match.GetMyTeamMatchToday()?.id_competition ?? 0;
        return all.Exists(match => match.Match.id_competition == competition) ? all.FindAll(match => match.Match.id_competition == competition) : all;
    }

    private static string Average<T>(List<T> matches, Func<T, int> value) =>
        matches.Count == 0 ? "-" : LocaleManager.formatNumber((float)matches.Sum(value) / matches.Count, 1, LocaleManager.RoundNumberType.floor);
}
