namespace Benchside.Database;

public static partial class DAO_Competition_phase_team
{
    public static DaoList<CCompetition_phase_team> Fill() => throw new NotImplementedException();

    public static CCompetition_phase_team? GetTeamPhase(long id_phase, long id_team, bool junior) => throw new NotImplementedException();

    public static CCompetition_phase_team? GetTeamPhaseFromActualPhase(long id_competition, long id_team, bool junior) => throw new NotImplementedException();

    public static CCompetition_phase_team? GetCompetitionsPhaseTeam_FromPhaseRanking(long id_phase, int ranking, int group, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetCompetitionsPhasesTeam(long id_team, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetCompetitionPhaseTeamsFromCompetition(long id_competition, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetCompetitionPhaseTeamsFromCompetitionAndTeam(long id_competition, long id_team, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetTeamsPhaseFromCompetitionPhase(long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetTeamsPhaseFromCompetitionPhaseAndGroup(long id_phase, int group, bool junior) => throw new NotImplementedException();

    public static int GetGroupTeamFromCompetitionPhase(long id_phase, long id_team, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetTeamsPhaseFromCompetitionPhaseAndGroup_Sorted(long id_phase, int group, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team> GetTeamsPhaseFromCompetitionPhaseSorted(long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CCompetition_phase_team>? GetTeamsClassificationRegular(CCOMPETITION competition) => throw new NotImplementedException();

    public static short GetPlayedFromCompetitionAndTeam(long id_competition, long id_team) => throw new NotImplementedException();

    public static short GetWinsFromCompetitionAndTeam(long id_competition, long id_team) => throw new NotImplementedException();

    public static short GetLosesFromCompetitionAndTeam(long id_competition, long id_team) => throw new NotImplementedException();

    public static short GetWinsFromTeam(long id_team) => throw new NotImplementedException();

    public static short GetPlayedFromPhaseAndTeam(long id_phase, long id_team) => throw new NotImplementedException();

    public static short GetWinsFromPhaseAndTeam(long id_phase, long id_team) => throw new NotImplementedException();

    public static short GetLosesFromPhaseAndTeam(long id_phase, long id_team) => throw new NotImplementedException();
}
