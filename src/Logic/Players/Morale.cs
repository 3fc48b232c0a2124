using static Benchside.Database.N_HAPPEN_EVENT;

namespace Benchside.Logic;

/// <summary>
/// One of the three things that a player's morale is made of, and where it is kept. All three follow the same rules.
/// </summary>
internal sealed class Morale
{
    public static readonly Morale Mood = new()
    {
        SkillOf = psychologist => psychologist.motivation,
        Get = state => state.mood,
        Set = (state, value) => state.UpdateMood(value),
        IsRequested = state => state.is_mood_requested,
        SetRequested = (state, value) => state.UpdateIs_mood_requested(value),
        IsMeetingRequested = state => state.is_mood_meeting_requested,
        SetMeetingRequested = (state, value) => state.UpdateIs_mood_meeting_requested(value),
        CanNotify = row => row.can_send_notification_mood,
        SetCanNotify = (row, value) => row.UpdateCan_send_notification_mood(value),
        MyEvent = MyTeam_PlayerMood,
        FollowedEvent = FollowedPlayer_PlayerMood,
        LowEvent = (FollowedPlayer_PlayerMood, N_HAPPEN_CHANGETYPE.Low),
    };

    public static readonly Morale TrustCoach = new()
    {
        SkillOf = psychologist => psychologist.confidence,
        Get = state => state.trust_coach,
        Set = (state, value) => state.UpdateTrust_coach(value),
        IsRequested = state => state.is_trust_coach_requested,
        SetRequested = (state, value) => state.UpdateIs_trust_coach_requested(value),
        IsMeetingRequested = state => state.is_trust_coach_meeting_requested,
        SetMeetingRequested = (state, value) => state.UpdateIs_trust_coach_meeting_requested(value),
        CanNotify = row => row.can_send_notification_trust_coach,
        SetCanNotify = (row, value) => row.UpdateCan_send_notification_trust_coach(value),
        MyEvent = MyTeam_PlayerTrustCoach,
        FollowedEvent = FollowedPlayer_TrustCoach,
        LowEvent = (FollowedPlayer_TrustCoach_Minutes, N_HAPPEN_CHANGETYPE.None),
    };

    public static readonly Morale TrustTeammates = new()
    {
        SkillOf = psychologist => psychologist.chemistry,
        Get = state => state.trust_teammates,
        Set = (state, value) => state.UpdateTrust_teammates(value),
        IsRequested = state => state.is_trust_teammates_requested,
        SetRequested = (state, value) => state.UpdateIs_trust_teammates_requested(value),
        IsMeetingRequested = state => state.is_trust_teammates_meeting_requested,
        SetMeetingRequested = (state, value) => state.UpdateIs_trust_teammates_meeting_requested(value),
        CanNotify = row => row.can_send_notification_trust_teammates,
        SetCanNotify = (row, value) => row.UpdateCan_send_notification_trust_teammates(value),
        MyEvent = MyTeam_PlayerTrustTeamMates,
        FollowedEvent = FollowedPlayer_TrustTeamMates,
        LowEvent = (FollowedPlayer_TrustTeamMates, N_HAPPEN_CHANGETYPE.Low),
    };

    /// <summary>In the order in which they are reviewed and settled.</summary>
    public static readonly Morale[] All = [Mood, TrustCoach, TrustTeammates];

    /// <summary>What a psychologist is good at who keeps it up.</summary>
    public required Func<CEmployee_psychologist, short> SkillOf { get; init; }

    /// <summary>0 to 99.</summary>
    public required Func<CBplayer_state, float> Get { get; init; }

    public required Action<CBplayer_state, float> Set { get; init; }

    /// <summary>He asks to leave because of it.</summary>
    public required Func<CBplayer_state, bool> IsRequested { get; init; }

    public required Action<CBplayer_state, bool> SetRequested { get; init; }

    public required Func<CBplayer_state, bool> IsMeetingRequested { get; init; }

    public required Action<CBplayer_state, bool> SetMeetingRequested { get; init; }

    /// <summary>Off once a low value was told of, until it has recovered.</summary>
    public required Func<CBplayer_state_notifications, bool> CanNotify { get; init; }

    public required Action<CBplayer_state_notifications, bool> SetCanNotify { get; init; }

    public required N_HAPPEN_EVENT MyEvent { get; init; }

    public required N_HAPPEN_EVENT FollowedEvent { get; init; }

    /// <summary>What is told when the value of another club's player has become low.</summary>
    public required (N_HAPPEN_EVENT Event, N_HAPPEN_CHANGETYPE Change) LowEvent { get; init; }
}
