namespace Benchside.Database;

public static partial class DAO_Competition_phase
{
    public static DaoList<CCompetition_phase> Fill() => throw new NotImplementedException();

    public static CCompetition_phase? GetCompetition_phase(long id_competition_phase) => throw new NotImplementedException();

    public static CCompetition_phase? GetFirstPhaseFromCompetition(long id_competition) => throw new NotImplementedException();

    public static bool IsFirstCompetitionPhase(CCompetition_phase competition_phase) => throw new NotImplementedException();

    public static CCompetition_phase? GetLastPhaseFromCompetition(long id_competition) => throw new NotImplementedException();

    public static List<CCompetition_phase> GetCompetitionPhases(long id_competition) => throw new NotImplementedException();

    public static CCompetition_phase? GetActivePhaseFromCompetition(long id_competition) => throw new NotImplementedException();

    public static CCompetition_phase? GetCompetitionPhaseByCompetitionPhaseGlobal(long id_competition, N_COMPETITION_PHASE_GLOBAL phase_global) => throw new NotImplementedException();

    public static List<CCompetition_phase> GetCompetitionPhasesByPhaseGlobalType(N_COMPETITION_PHASE_GLOBAL phase_global) => throw new NotImplementedException();

    public static CCompetition_phase? GetFirstPhasePlayoffFromCompetition(long id_competition) => throw new NotImplementedException();

    public static int GetNumVictoriesPhaseToQualify(N_COMPETITION_PHASE_FORMAT competition_phase_format) => throw new NotImplementedException();

    public static int GetNumRoundsPlayoffPhase(N_COMPETITION_PHASE_FORMAT competition_phase_format) => throw new NotImplementedException();

    public static string GetPhaseName(CCompetition_phase phase) => throw new NotImplementedException();

    public static string GetPhaseLiteral(CCompetition_phase phase) => throw new NotImplementedException();

    public static string GetLiteralCompetitionPhaseFormat(N_COMPETITION_PHASE_FORMAT competition_phase_format) => throw new NotImplementedException();
}
