using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>The part that each player has in his squad, from the star to the last resort.</summary>
public static partial class DAO_Bplayer_contract
{
    /// <param name="bPlayersAverages">His club's seniors by rating; null to have them rated here.</param>
    public static N_BPLAYER_ROLE GenerateRoleContract(CBplayer bPlayer, CBplayerAverage[]? bPlayersAverages) => throw new NotImplementedException();

    /// <summary>None without a contract. A contract that has no role yet gets it here, so this writes.</summary>
    public static N_BPLAYER_ROLE GetBplayerRole(CBplayer? bPlayer) => throw new NotImplementedException();

    public static string GetBplayerRoleName(N_BPLAYER_ROLE role, bool isJunior) => throw new NotImplementedException();

    public static string GetBplayerRoleDescription(N_BPLAYER_ROLE role, bool isJunior) => throw new NotImplementedException();

    public static string GetBplayerRoleName(CBplayer bplayer) => throw new NotImplementedException();

    public static string GetBplayerRoleDescription(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>How many steps the first role stands above the second; negative when below.</summary>
    public static int GetRoleDistance(N_BPLAYER_ROLE role1, N_BPLAYER_ROLE role2) => throw new NotImplementedException();

    public static bool IsRoleBetterOrEqualThan(N_BPLAYER_ROLE role1, N_BPLAYER_ROLE role2) => GetRoleDistance(role1, role2) >= 0;

    /// <summary>The role that he would have at that club.</summary>
    public static N_BPLAYER_ROLE GetPossibleRoleTransfer(CBplayer bPlayer, long id_team_compare) => throw new NotImplementedException();

    /// <summary>Contracts without a role yet are in no list.</summary>
    public static List<CBplayer_contract> GetBPlayersFromTeamByRole(long id_team, N_BPLAYER_ROLE role, bool isJunior) => throw new NotImplementedException();

    public static int GetMaxPlayersPerRole(N_BPLAYER_ROLE role) => throw new NotImplementedException();

    public static N_BPLAYER_ROLE GetUpperBplayerRole(N_BPLAYER_ROLE role) => throw new NotImplementedException();
}
