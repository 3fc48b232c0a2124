namespace Benchside.Probe;

/// <summary>Whether the drafts of the game renew the NBA, looked at each January.</summary>
internal sealed class DraftFigures
{
    private const int BestPlayers = 100, RecentDrafts = 5;

    private readonly int _firstSeason = DAO_Save_game.GetCurrentSeason();
    private readonly List<int> _newcomers = [];
    private int _picks, _kept;

    /// <summary>Of the first-round picks, how many per cent were still in the NBA a year and a half later.</summary>
    public double PicksKept => 100.0 * _kept / Math.Max(1, _picks);

    /// <summary>The fewest players of the last five drafts who were among the league's hundred best, from the second season on.</summary>
    public int NewAmong100 => _newcomers.DefaultIfEmpty().Min();

    public void CheckDay(DateTime today)
    {
        int season = DAO_Save_game.GetCurrentSeason();
        if (today is not { Month: 1, Day: 10 } || season == _firstSeason || DAO_COMPETITION.GetNBA() is not { } nba)
            return;
        _newcomers.Add(DAO_Bplayer.GetAllPlayersFromCompetition(nba.id, false)
            .OrderByDescending(player => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player)).Take(BestPlayers)
            .Count(player => player.Data_NBA is { draft_round: > 0 } row && row.draft_year > season - RecentDrafts));
        if (season - 1 <= _firstSeason)
            return;
        var picks = DAO_Bplayer_data_nba.GetPlayersFromDraftYearAndRound(season - 1, 1);
        _picks += picks.Count;
        _kept += picks.Count(row => DAO_Bplayer.GetBplayer(row.id_bplayer) is { Data: { } data } && DAO_TEAM.IsNBATeam(data.id_team));
        Console.WriteLine($"  10 January: {_newcomers[^1]} of the NBA's {BestPlayers} best come from the last {RecentDrafts} drafts; {PicksKept:0} % of all first-round picks still play there after a year and a half");
    }
}
