namespace Benchside.Logic;

public sealed partial class Manager_User
{
    public void UpdateCurrentUserReputation(MainCoachGoalReputation goalAchieved) => throw new NotImplementedException();

    public void UpdateCurrentUserWins() => throw new NotImplementedException();

    public void UpdateCurrentUserLoses() => throw new NotImplementedException();

    /// <param name="id_competition">-1 for an honour without competition.</param>
    /// <returns>False when he has it already.</returns>
    public bool InsertCurrentUserAchievement(long id_competition, string award, ManagerAchievementType type) => throw new NotImplementedException();

    public void InsertSeasonAwardRegularLeague(long id_competition, IReadOnlyList<CCompetition_phase_team> phaseTeams) => throw new NotImplementedException();

    public void InsertSeasonAwardPlayoff(CCompetition_phase phase, IReadOnlyList<CCompetition_phase_team> phaseTeams) => throw new NotImplementedException();

    /// <summary>What a title is worth to board and fans.</summary>
    public void UpdateCurrentUserRelationsTitle(N_COMPETITION_TYPE type) => throw new NotImplementedException();
}
