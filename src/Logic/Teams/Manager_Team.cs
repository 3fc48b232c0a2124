using System.Collections;

namespace Benchside.Logic;

/// <summary>The number of matches that a club played and won.</summary>
public readonly record struct TeamMatchesWins(int matches, int wins);

/// <summary>The life of the clubs: names, records, relations and offers to the manager.</summary>
public sealed partial class Manager_Team : Manager_Base
{
    // Clubs keep no records and clauses yet, and offer nobody a job.

    public IEnumerator OnNewMonth() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public IEnumerator HistoricRecords_PreGenerate() { yield break; }

    public void GenerateNextYearClauses() { }

    public void RemoveTeamPlayersOnRelegation(CTEAM team) { }

    public void InsertSeasonAward(long id_team, long id_competition, string standing) { }

    public void InsertSeasonAwardsRegularLeague(long id_competition, IReadOnlyList<CCompetition_phase_team> phaseTeams) { }

    public void InsertSeasonAwardsPlayoff(CCompetition_phase phase, IReadOnlyList<CCompetition_phase_team> phaseTeams) { }

    /// <param name="monthStats">Results of one month.</param>
    /// <param name="id_team">The best club of other results so far; 0 for none.</param>
    /// <returns>The best club with what it won; 0 without results.</returns>
    public (TeamMatchesWins best, long id_team) GetBestTeamOfMonth(IReadOnlyList<CStats_match> monthStats, long id_team) => default;

    public void CheckAchievementHistoricalStats(CStats_match_bplayer statsPlayer, short value, BplayerStatType stat) { }

    public List<CTEAM> GenerateOffersCareerMode() => [];
}
