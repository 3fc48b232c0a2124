namespace Benchside.Database;

[Table("bplayer_state_notifications", Dynamic, 84, Deletes = One)]
public partial class CBplayer_state_notifications : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial bool can_send_notification_mood { get; set; }

    public partial bool can_send_notification_trust_coach { get; set; }

    public partial bool can_send_notification_trust_teammates { get; set; }
}
