using System.Collections;

namespace Benchside.Logic;

/// <summary>Tables, phases, draws and titles, and who plays where next season.</summary>
public sealed partial class Manager_Competition : Manager_Base
{
    /// <summary>Ranks the clubs of the phases that were played.</summary>
    public void UpdatePhasesRanking(IReadOnlyList<long> phases) => throw new NotImplementedException();

    /// <param name="phases">Those that were played today.</param>
    /// <param name="rounds">The round that each competition played.</param>
    public void CheckPhases(IReadOnlyList<long> phases, IReadOnlyList<(long id_competition, int round)> rounds) => throw new NotImplementedException();

    public void InsertMVPLeagueCompetitionAchievement(CCompetition_phase phase) => throw new NotImplementedException();

    public void InsertBestCoachLeagueCompetitionAchievement(CCompetition_phase phase, IReadOnlyList<CCompetition_phase_team> phaseTeams, bool seasonFake) =>
        throw new NotImplementedException();

    /// <summary>Puts the club of a row into another phase, unless it is there already.</summary>
    public void InsertCompetitionPhaseTeam(CCompetition_phase newPhase, CCompetition_phase_team phaseTeam, short group, short ranking, bool oddTeams, bool updateWins) =>
        throw new NotImplementedException();

    public void CheckAchievementHistoricalStat(long id_competition, CStats_match_bplayer statsPlayer, short value, BplayerStatType stat) =>
        throw new NotImplementedException();

    public void CheckAchievementHistoricalStatMyTeam(long id_competition, CStats_match_bplayer statsPlayer, short value, BplayerStatType stat) =>
        throw new NotImplementedException();

    public IEnumerator CheckUserTeamClassifiedForContinentalCompetitions() => throw new NotImplementedException();

    public void RemovePreseasonMatches() => throw new NotImplementedException();

    public IEnumerator UpdateCompetitionsDates(bool fixDates) => throw new NotImplementedException();

    public IEnumerator UpdateCompetitionPhasesDates(bool fixDates) => throw new NotImplementedException();

    public IEnumerator UpdateContinentalsPhaseTeams() => throw new NotImplementedException();

    public IEnumerator UpdateSuperCupsPhaseTeams() => throw new NotImplementedException();

    public IEnumerator UpdateCupsPhaseTeams() => throw new NotImplementedException();

    public IEnumerator UpdateCompetitionPhaseTeams() => throw new NotImplementedException();

    public IEnumerator UpdateAllMatchesData(bool fixDates) => throw new NotImplementedException();

    /// <param name="updated">Told whether the calendar belongs to the current season.</param>
    public void CheckDatesUpdated(Action<bool> updated) => throw new NotImplementedException();

    public void ResetAllStats() => throw new NotImplementedException();

    public void QueueStartSeasonRaffleScreens() => throw new NotImplementedException();
}
