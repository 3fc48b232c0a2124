namespace Benchside.Database;

public static partial class DAO_Competition_phase_team
{
    public static void SortPhaseTeamsByStats(List<CCompetition_phase_team> phaseTeams) => throw new NotImplementedException();

    public static CCompetition_phase_team? GetChampionFromCompetition(long idCompetition) => throw new NotImplementedException();

    public static CCompetition_phase_team? GetFinalistFromCompetition(long idCompetition) => throw new NotImplementedException();
}
