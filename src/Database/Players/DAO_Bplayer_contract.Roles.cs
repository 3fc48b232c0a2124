using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>The part that each player has in his squad, from the star to the last resort.</summary>
public static partial class DAO_Bplayer_contract
{
    /// <summary>The seniors of a club by their place in its ranking; whoever comes later is a last resort.</summary>
    private static readonly N_BPLAYER_ROLE[] RolesByPlace =
    [
        N_BPLAYER_ROLE.Star, N_BPLAYER_ROLE.Referent, N_BPLAYER_ROLE.Referent, N_BPLAYER_ROLE.Starter, N_BPLAYER_ROLE.Starter,
        N_BPLAYER_ROLE.SixthMan, N_BPLAYER_ROLE.Bench, N_BPLAYER_ROLE.Bench, N_BPLAYER_ROLE.Bench, N_BPLAYER_ROLE.Bench,
    ];

    /// <param name="bPlayersAverages">His club's seniors by rating; null to have them rated here.</param>
    public static N_BPLAYER_ROLE GenerateRoleContract(CBplayer bPlayer, CBplayerAverage[]? bPlayersAverages)
    {
        if (bPlayer.Data.IsAnyJunior)
            return N_BPLAYER_ROLE.LastResort;
        CBplayerAverage[] ranking = [.. bPlayersAverages ?? RankingOf(bPlayer.Data.id_team)];
        var starters = GetStartersBplayersFromArray(ranking, false);
        // The five starters rank first, whatever their ratings; who stood there takes the place that each leaves.
        for (int place = 0; place < Math.Min(5, ranking.Length); place++)
            if (Array.FindIndex(ranking, place, starters.Contains) is var at && at > place)
                (ranking[place], ranking[at]) = (ranking[at], ranking[place]);
        return RoleAt(Array.FindIndex(ranking, rated => rated.bPlayer.id == bPlayer.id));
    }

    /// <summary>None without a contract. Where the contract names no role, his place in the squad answers.</summary>
    public static N_BPLAYER_ROLE GetBplayerRole(CBplayer? bPlayer) =>
        bPlayer?.Contract is { } contract ? RoleOr(contract.n_bplayer_role, bPlayer) : N_BPLAYER_ROLE.None;

    /// <summary>The given role; where it is none, the one of his place in the squad.</summary>
    public static N_BPLAYER_ROLE RoleOr(short role, CBplayer bPlayer) => role > 0 ? (N_BPLAYER_ROLE)role : GenerateRoleContract(bPlayer, null);

    public static string GetBplayerRoleName(N_BPLAYER_ROLE role, bool isJunior) => LocaleManager.getLiteral(RoleKey(role, isJunior));

    public static string GetBplayerRoleDescription(N_BPLAYER_ROLE role, bool isJunior) =>
        LocaleManager.getLiteral(RoleKey(role, isJunior) + "_description");

    public static string GetBplayerRoleName(CBplayer bplayer) => GetBplayerRoleName(GetBplayerRole(bplayer), bplayer.Data.IsAnyJunior);

    public static string GetBplayerRoleDescription(CBplayer bplayer) =>
        GetBplayerRoleDescription(GetBplayerRole(bplayer), bplayer.Data.IsAnyJunior);

    /// <summary>How many steps the first role stands above the second; negative when below. No role is the lowest.</summary>
    public static int GetRoleDistance(N_BPLAYER_ROLE role1, N_BPLAYER_ROLE role2)
    {
        if (role2 is < N_BPLAYER_ROLE.Star or > N_BPLAYER_ROLE.LastResort)
            return -5;
        return role2 - (role1 is >= N_BPLAYER_ROLE.Star and <= N_BPLAYER_ROLE.Bench ? role1 : N_BPLAYER_ROLE.LastResort);
    }

    public static bool IsRoleBetterOrEqualThan(N_BPLAYER_ROLE role1, N_BPLAYER_ROLE role2) => GetRoleDistance(role1, role2) >= 0;

    /// <summary>The role that he would have at that club, by his rating alone.</summary>
    public static N_BPLAYER_ROLE GetPossibleRoleTransfer(CBplayer bPlayer, long id_team_compare)
    {
        if (bPlayer.Data.IsAnyJunior)
            return N_BPLAYER_ROLE.LastResort;
        var ranking = RankingOf(id_team_compare);
        float average = GetBplayerAverageWithoutCurrentState(bPlayer);
        int place = Array.FindIndex(ranking, rated => rated.bPlayer.id == bPlayer.id || rated.average <= average);
        return RoleAt(place < 0 ? ranking.Length - 1 : place);
    }

    /// <summary>Contracts without a role yet are in no list.</summary>
    public static List<CBplayer_contract> GetBPlayersFromTeamByRole(long id_team, N_BPLAYER_ROLE role, bool isJunior) =>
    [
        .. GetPlayersFromTeam(id_team, isJunior)
            .Select(player => player.Contract)
            .OfType<CBplayer_contract>()
            .Where(contract => contract.bplayer_role == role),
    ];

    public static int GetMaxPlayersPerRole(N_BPLAYER_ROLE role) => role switch
    {
        N_BPLAYER_ROLE.Star or N_BPLAYER_ROLE.SixthMan => 1,
        N_BPLAYER_ROLE.Referent or N_BPLAYER_ROLE.Starter => 2,
        _ => int.MaxValue,
    };

    /// <summary>The next better role.</summary>
    public static N_BPLAYER_ROLE GetUpperBplayerRole(N_BPLAYER_ROLE role) => role switch
    {
        N_BPLAYER_ROLE.Star => N_BPLAYER_ROLE.Star,
        >= N_BPLAYER_ROLE.Referent and <= N_BPLAYER_ROLE.Bench => role - 1,
        _ => N_BPLAYER_ROLE.Bench,
    };

    private static CBplayerAverage[] RankingOf(long id_team) =>
        GetPlayersFromTeamOrderedByAverageType(id_team, BplayerAverageType.withoutCurrentState, true, false);

    private static N_BPLAYER_ROLE RoleAt(int place) =>
        place >= 0 && place < RolesByPlace.Length ? RolesByPlace[place] : N_BPLAYER_ROLE.LastResort;

    private static string RoleKey(N_BPLAYER_ROLE role, bool isJunior) => isJunior ? "_ui_role_junior" : $"_ui_role_{role}";
}
