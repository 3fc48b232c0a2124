using System.Collections;

namespace Benchside.Logic;

/// <content>
/// Mood and trust. A value that falls too low makes a player ask to leave: at the user's club he wants to talk first,
/// elsewhere he goes on the transfer list at once.
/// </content>
public sealed partial class Manager_Bplayer
{
    /// <summary>The share of troubles that a psychologist or a physician spares the club for each level of his skill.</summary>
    private const float WorthOfSkill = 0.1f;

    /// <summary>Below it a player is unhappy.</summary>
    private static float LowLine => DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Low_New_Threshold);

    /// <summary>Below it he asks to leave.</summary>
    private static float RequestLine => DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Transfer_Request_Threshold);

    /// <summary>From it on all is well again.</summary>
    private static float RecoveryLine => DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Transfer_Request_Recover);

    /// <summary>No value rises above it while the player waits to leave.</summary>
    private static float HeldLine => DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Transfer_Request_Limit);

    private static CBplayer[] SeniorsOf(long id_team) => DAO_Bplayer.GetPlayersFromTeam(id_team, false);

    private static CBplayer[] MySeniors => DAO_TEAM.GetMyTeam() is { } team ? SeniorsOf(team.id) : [];

    public void UpdatePlayerMood(CBplayer_state playerState, float mood) => Update(Morale.Mood, playerState, mood);

    public void UpdatePlayerTrustCoach(CBplayer_state playerState, float trust_coach) => Update(Morale.TrustCoach, playerState, trust_coach);

    public void UpdatePlayerTrustTeammates(CBplayer_state playerState, float trust_teammates) => Update(Morale.TrustTeammates, playerState, trust_teammates);

    public void UpdatePlayerPhysicalState(CBplayer_state playerState, float physical_state) =>
        playerState.UpdatePhysical_state(Math.Clamp(physical_state, 5, 99));

    public void UpdateMyPlayerWaitForEndOfSeasonNegotiation(CBplayer_state playerState, bool negotiation) =>
        playerState.UpdateWait_end_of_season_negotiation(negotiation);

    /// <summary>As every newcomer to a squad begins: content, on no list, at odds with nobody.</summary>
    internal static void ResetMorale(CBplayer player)
    {
        if (player.State is not { } state)
            return;
        float initial = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Initial);
        Forgive(state);
        state.UpdateLoanable(false);
        state.UpdateTransferable(false);
        state.UpdateOpen_to_transfer(initial);
        foreach (var morale in Morale.All)
            morale.Set(state, initial);
    }

    /// <param name="value">The new one, not the change.</param>
    private void Update(Morale morale, CBplayer_state state, float value)
    {
        value = Math.Clamp(value, 0, 99);
        if (DAO_Bplayer.GetBplayer(state.id_bplayer) is { } player && !DAO_Bplayer.IsMyBplayer(player))
            value = UpdateOther(morale, player, state, value);
        else
            value = UpdateMine(morale, state, value);
        morale.Set(state, value);
    }

    /// <returns>The value that he may have: a psychologist catches some of what he loses, and while he waits to leave, he stays unhappy.</returns>
    private static float UpdateMine(Morale morale, CBplayer_state state, float value)
    {
        float loss = morale.Get(state) - value;
        if (loss > 0 && DAO_TEAM.GetMyTeam() is { } mine && DAO_Employee_psychologist.GetPsychologistFromTeam(mine.id) is { } psychologist)
            value += loss * morale.SkillOf(psychologist) * WorthOfSkill;
        return morale.IsRequested(state) && !state.transferable ? Math.Min(value, HeldLine) : value;
    }

    /// <summary>A player of another club tells nobody but his followers, and goes on the transfer list by himself.</summary>
    /// <returns>The value that he may have: while he waits to leave, he stays unhappy.</returns>
    private float UpdateOther(Morale morale, CBplayer player, CBplayer_state state, float value)
    {
        float old = morale.Get(state), request = RequestLine, low = LowLine, recovery = RecoveryLine;
        bool hasRecovered = old < recovery && value >= recovery;
        if (old >= request && value < request)
        {
            if (!player.Data.junior && !DAO_Bplayer_state.IsPlayerMoodLow(state) && !state.transferable)
            {
                morale.SetRequested(state, true);
                manager_Happens.TriggerHappen(morale.FollowedEvent, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: player.id);
            }
        }
        else if (old >= low && value < low)
        {
            if (!player.Data.junior && TakeNotice(morale, player, false))
                manager_Happens.TriggerHappen(morale.LowEvent.Event, morale.LowEvent.Change, id_bplayer: player.id);
        }
        else if (hasRecovered && GetBplayerNotifications(player, false) is { } notices)
        {
            morale.SetCanNotify(notices, true);
        }

        if (!morale.IsRequested(state))
            return value;
        if (!state.transferable)
        {
            SetPlayerTransferable(player);
            return Math.Min(value, HeldLine);
        }
        if (hasRecovered)
        {
            morale.SetRequested(state, false);
            if (!DAO_Bplayer_state.IsPlayerMoodLow(state))
            {
                state.UpdateTransferable(false);
                state.UpdateLoanable(false);
            }
        }
        return value;
    }

    /// <summary>The player's switches, made at need; null for another club's player whom the user does not follow.</summary>
    public CBplayer_state_notifications? GetBplayerNotifications(CBplayer bplayer, bool is_myteam_player)
    {
        if (!is_myteam_player && !DAO_Social_follower.IsFollowingPlayer(bplayer))
            return null;
        if (DAO_Bplayer_state_notifications.GetBplayer_state_notificationsByBplayer(bplayer.id) is { } known)
            return known;
        var notices = new CBplayer_state_notifications
        {
            id_bplayer = bplayer.id,
            can_send_notification_mood = true,
            can_send_notification_trust_coach = true,
            can_send_notification_trust_teammates = true,
        };
        DAO_Insert.Bplayer_state_notifications(notices);
        return notices;
    }

    /// <summary>Whether a low value may be told of; from then on not again before it has recovered.</summary>
    private bool TakeNotice(Morale morale, CBplayer player, bool isMine)
    {
        if (GetBplayerNotifications(player, isMine) is not { } notices || !morale.CanNotify(notices))
            return false;
        morale.SetCanNotify(notices, false);
        return true;
    }

    /// <summary>Looks each day who of the user's squad is unhappy. The first day of a season is for a fresh start.</summary>
    public IEnumerator CheckMyPlayersMoral()
    {
        var today = DAO_Save_game.GetCurrentDate();
        if (today != DAO_Save_game.GetInitialSeasonDate())
            foreach (var player in MySeniors)
                foreach (var morale in Morale.All)
                    Review(morale, player, today);
        yield break;
    }

    private void Review(Morale morale, CBplayer player, DateTime today)
    {
        var state = player.State;
        float value = morale.Get(state), recovery = RecoveryLine;
        bool mayAsk = !DAO_Bplayer_state.IsThereAnyActiveMeetingRequest(state) && state.date_last_meeting.AddMonths(1) <= today;
        if (value >= RequestLine || morale.IsRequested(state))
        {
            if (value < LowLine && mayAsk)
            {
                morale.SetMeetingRequested(state, true);
                if (!player.Data.junior && TakeNotice(morale, player, true))
                    TellOf(morale, player, N_HAPPEN_CHANGETYPE.Low);
            }
            else if (value >= recovery && GetBplayerNotifications(player, true) is { } notices)
            {
                morale.SetCanNotify(notices, true);
            }
        }
        else if (!player.Data.junior && !state.transferable)
        {
            if (!DAO_Bplayer_state.IsPlayerMoodLow(state))
                TellOf(morale, player, N_HAPPEN_CHANGETYPE.VeryLow);
            morale.SetRequested(state, true);
            CleanPlayerStayInTeam(player);
            if (mayAsk)
                morale.SetMeetingRequested(state, true);
        }

        if (value < recovery)
            return;
        morale.SetMeetingRequested(state, false);
        if (!morale.IsRequested(state) || !state.transferable)
            return;
        morale.SetRequested(state, false);
        if (!DAO_Bplayer_state.IsPlayerMoodLow(state) && !player.Data.junior)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_PlayerRevokeTransferRequest, id_bplayer: player.id);
    }

    /// <summary>In the inbox and on the social network.</summary>
    private void TellOf(Morale morale, CBplayer player, N_HAPPEN_CHANGETYPE change)
    {
        manager_Happens.TriggerHappen(morale.MyEvent, change, id_bplayer: player.id);
        manager_Happens.TriggerHappen(morale.FollowedEvent, change, id_bplayer: player.id);
    }
}
