namespace Benchside.Database;

public static partial class DAO_COMPETITION
{
    public static CCOMPETITION? GetNBA() => throw new NotImplementedException();

    public static CCOMPETITION? GetNCAA() => throw new NotImplementedException();

    public static bool IsNBA(long id) => throw new NotImplementedException();

    public static bool IsNCAA(long id) => throw new NotImplementedException();

    public static bool IsACBLeague(long id) => throw new NotImplementedException();

    public static bool IsLebOroLeague(long id) => throw new NotImplementedException();

    public static bool IsLegaLeague(long id) => throw new NotImplementedException();

    public static bool IsAdriaticLeague(long id) => throw new NotImplementedException();

    public static bool IsAllStars(long id) => throw new NotImplementedException();

    public static bool IsRisingStars(long id) => throw new NotImplementedException();

    public static bool IsAustraliaLeague(long id) => throw new NotImplementedException();

    public static bool IsChileLeague(long id) => throw new NotImplementedException();

    public static bool IsBnxtLeague(long id) => throw new NotImplementedException();

    public static bool IsEuroLeague(CCOMPETITION competition) => throw new NotImplementedException();

    public static bool IsEuroCup(CCOMPETITION competition) => throw new NotImplementedException();

    public static bool IsEuropeLeague(CCOMPETITION competition) => throw new NotImplementedException();

    public static bool IsAmericanLeague(CCOMPETITION competition) => throw new NotImplementedException();

    public static int GetMatch_QuarterMinutes(CCOMPETITION? competition) => throw new NotImplementedException();

    public static int GetMatch_TotalQuarters(CCOMPETITION? competition) => throw new NotImplementedException();

    public static int GetMatch_TotalMinutes(CCOMPETITION? competition) => throw new NotImplementedException();

    public static int GetCompetition_MaxForeignBplayers(CCOMPETITION? competition) => throw new NotImplementedException();

    public static int GetCompetition_MinNationalBplayers(CCOMPETITION? competition) => throw new NotImplementedException();

    public static bool IsCompetitionTop(long id) => throw new NotImplementedException();

    public static bool IsCompetitionLower(long id) => throw new NotImplementedException();

    public static bool IsCompetitionWithPromotionsRelegations(CCOMPETITION? competition) => throw new NotImplementedException();

    public static CCOMPETITION? GetLeagueFromCup(CCOMPETITION cup) => throw new NotImplementedException();

    public static CCOMPETITION? GetLeagueFromSupercup(CCOMPETITION supercup) => throw new NotImplementedException();

    public static CCOMPETITION? GetContinentalCompetition(N_COMPETITION_TYPE type, N_CONTINENT continent) => throw new NotImplementedException();

    public static bool HasCompetitionStarted(CCOMPETITION competition) => throw new NotImplementedException();
}
