using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>Shape, mood and injuries.</summary>
public static class DAO_Bplayer_state
{
    public static DaoList<CBplayer_state> Fill() => DB.Bplayer_state.Fill();

    public static CBplayer_state? GetBplayer_stateFromIdPlayer(long id_bplayer) => DB.Bplayer_state.WithId_bplayer(id_bplayer).First;

    // Each of the four answers what to add to the physical state. Computer clubs (IA) follow curves of their own.

    public static float GetPhysicalState_Increment(CBplayer_state state, float delta) => throw new NotImplementedException();

    public static float GetPhysicalState_Decrement(CBplayer_state state, float delta) => throw new NotImplementedException();

    public static float GetPhysicalState_Increment_IA(CBplayer_state state, float delta) => throw new NotImplementedException();

    public static float GetPhysicalState_Decrement_IA(CBplayer_state state, float delta) => throw new NotImplementedException();

    public static bool IsBplayer_injured(CBplayer? player) => throw new NotImplementedException();

    public static bool IsBplayer_injured(CBplayer_state? player_state) => throw new NotImplementedException();

    /// <summary>Seniors only.</summary>
    public static int NumInjuriedbplayers_FromTeam(long id_team) => throw new NotImplementedException();

    /// <summary>Also those whose injury has ended and is not cleared yet.</summary>
    public static List<CBplayer_state> GetInjuriedBplayers_All() => throw new NotImplementedException();

    /// <summary>Whether he asks to leave.</summary>
    public static bool IsPlayerMoodLow(CBplayer_state playerState) => throw new NotImplementedException();

    public static bool IsThereAnyActiveMeetingRequest(CBplayer_state playerState) => throw new NotImplementedException();

    public static bool IsPlayerMoralLow(CBplayer_state playerState) => throw new NotImplementedException();

    /// <summary>Whether he is injured or tired.</summary>
    public static bool IsBplayerShapeLow(CBplayer_state? state) => throw new NotImplementedException();

    /// <summary>By player id.</summary>
    public static Dictionary<long, bool> IsBplayerShapeLow_ByTeam(CBplayerAverage[] allteamPlayers) => throw new NotImplementedException();
}
