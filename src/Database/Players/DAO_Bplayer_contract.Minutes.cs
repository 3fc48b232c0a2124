using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>How long each player expects to be on the court.</summary>
public static partial class DAO_Bplayer_contract
{
    public static int GetSuggestedMinutesBaseByRole(N_BPLAYER_ROLE role, N_RULE_TYPE rulesType) => throw new NotImplementedException();

    /// <summary>By player id. The minutes are each player's own: together they don't make a match.</summary>
    /// <param name="isMyTeam">Gives every player of the squad his minutes, not only the best.</param>
    public static Dictionary<long, int> GetSuggestedMinutesForTeam(long id_team, bool junior, bool isMyTeam) => throw new NotImplementedException();

    public static Dictionary<long, int> GetSuggestedMinutesForMyTeam(long id_team, bool junior) => GetSuggestedMinutesForTeam(id_team, junior, true);

    public static Dictionary<long, int> GetSuggestedMinutesForTeam(CBplayerAverage[] allteamPlayers, CBplayerAverage?[] starters, CBplayerAverage?[] secondStarters) => throw new NotImplementedException();
}
