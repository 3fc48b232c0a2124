namespace Benchside.Database;

/// <summary>Keeps low spirits from being reported twice. Only players of the user's club and followed ones have it.</summary>
[Table("bplayer_state_notifications", Dynamic, 84, Deletes = One)]
public partial class CBplayer_state_notifications : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>Off after a report, until the mood has recovered. So for the two trusts.</summary>
    public partial bool can_send_notification_mood { get; set; }

    public partial bool can_send_notification_trust_coach { get; set; }

    public partial bool can_send_notification_trust_teammates { get; set; }
}
