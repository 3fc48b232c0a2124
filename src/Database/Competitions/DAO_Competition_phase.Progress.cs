namespace Benchside.Database;

public static partial class DAO_Competition_phase
{
    public static int GetNumRoundsPhase(CCompetition_phase phase) => throw new NotImplementedException();

    public static bool IsTeamQualifiedPhasePlayOff(CCompetition_phase competition_phase, CCompetition_phase_team? phaseTeam) => throw new NotImplementedException();

    public static bool IsCompetitionPhaseFinished(CCompetition_phase competition_phase, IReadOnlyCollection<CCompetition_phase_team> phase_teams, bool checkLastRound) => throw new NotImplementedException();

    public static string GetRoundText(CMatch? match) => throw new NotImplementedException();
}
