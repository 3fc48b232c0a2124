using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database;

/// <summary>Shape, mood and injuries.</summary>
public static class DAO_Bplayer_state
{
    public static DaoList<CBplayer_state> Fill() => DB.Bplayer_state.Fill();

    public static CBplayer_state? GetBplayer_stateFromIdPlayer(long id_bplayer) => DB.Bplayer_state.WithId_bplayer(id_bplayer).First;

    // Each of the four answers what to add to the physical state. Computer clubs (IA) follow curves of their own.

    public static float GetPhysicalState_Increment(CBplayer_state state, float delta)
    {
        float shape = state.physical_state / 100;
        return Math.Max(1, delta * 0.1f + (1 - shape * (shape * shape)) * delta * 0.9f);
    }

    public static float GetPhysicalState_Decrement(CBplayer_state state, float delta)
    {
        float shape = state.physical_state / 100;
        return delta * 0.5f + shape * shape * delta * 0.5f;
    }

    public static float GetPhysicalState_Increment_IA(CBplayer_state state, float delta) =>
        Math.Max(1, (99 - state.physical_state) / 38 * delta);

    public static float GetPhysicalState_Decrement_IA(CBplayer_state state, float delta) =>
        Math.Min(-2, 2 * ((state.physical_state - 61) / 38 * delta));

    public static bool IsBplayer_injured(CBplayer? player) => IsBplayer_injured(player?.State);

    public static bool IsBplayer_injured(CBplayer_state? player_state) =>
        player_state is { id_injury: >= 1 } && player_state.date_injury > DAO_Save_game.GetCurrentDate();

    /// <summary>Seniors only.</summary>
    public static int NumInjuriedbplayers_FromTeam(long id_team) => GetPlayersFromTeam(id_team, false).Count(IsBplayer_injured);

    /// <summary>Also those whose injury has ended and is not cleared yet.</summary>
    public static List<CBplayer_state> GetInjuriedBplayers_All() => Fill().Items.FindAll(state => state.id_injury != 0);

    /// <summary>Whether he asks to leave.</summary>
    public static bool IsPlayerMoodLow(CBplayer_state playerState) =>
        playerState.is_mood_requested || playerState.is_trust_coach_requested || playerState.is_trust_teammates_requested;

    public static bool IsThereAnyActiveMeetingRequest(CBplayer_state playerState) =>
        playerState.is_mood_meeting_requested || playerState.is_trust_coach_meeting_requested || playerState.is_trust_teammates_meeting_requested;

    /// <summary>Whether his mood or one of his trusts is.</summary>
    public static bool IsPlayerMoralLow(CBplayer_state playerState)
    {
        float limit = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Low_New_Threshold);
        return playerState.mood < limit || playerState.trust_coach < limit || playerState.trust_teammates < limit;
    }

    /// <summary>Whether he is injured or tired.</summary>
    public static bool IsBplayerShapeLow(CBplayer_state? state) =>
        state is not null && (IsBplayer_injured(state) || state.physical_state < DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Shape_Low));

    /// <summary>By player id.</summary>
    public static Dictionary<long, bool> IsBplayerShapeLow_ByTeam(CBplayerAverage[] allteamPlayers) =>
        allteamPlayers.DistinctBy(rated => rated.bPlayer.id).ToDictionary(rated => rated.bPlayer.id, rated => IsBplayerShapeLow(rated.bPlayer.State));
}
