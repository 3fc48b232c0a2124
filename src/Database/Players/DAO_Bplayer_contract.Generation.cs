using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>Writes the contract that a player of a club would have got.</summary>
public static partial class DAO_Bplayer_contract
{
    /// <summary>
    /// Makes the player's contract, or brings it up to date: dates when it has ended, money when there is none, role and
    /// wishes always. Null when there is none and he has no club.
    /// </summary>
    /// <param name="bPlayersAverages">His club's seniors by rating; null to have them rated here.</param>
    /// <param name="forceGenerate">Makes a new one without looking for the old.</param>
    public static CBplayer_contract? GenerateBplayerContract(long id_Bplayer, CBplayerAverage[]? bPlayersAverages, bool forceGenerate) => throw new NotImplementedException();

    /// <summary>The salary that his rating is worth, the same at every club.</summary>
    public static long GenerateSalaryContract(CBplayer bplayer, long id_Team = 0) => throw new NotImplementedException();

    public static long GenerateClauseContract(CBplayer bplayer, long salary) => throw new NotImplementedException();

    /// <summary>Drawn anew at every call; 0 at a college.</summary>
    /// <param name="team">The club that he signs for.</param>
    public static int GenerateYearsContract(CBplayer bPlayer, CTEAM team) => throw new NotImplementedException();

    /// <summary>The last day of a season; in a season's last month the next one is the first to count.</summary>
    public static DateTime GenerateEndDateContract(int contractYears, long id_Team = 0) => throw new NotImplementedException();
}
