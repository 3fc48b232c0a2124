namespace Benchside.Database;

[Table("bplayer_state", Dynamic, 86, Deletes = One)]
public partial class CBplayer_state : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial float physical_state { get; set; }

    public partial float mood { get; set; }

    public partial float trust_teammates { get; set; }

    public partial float trust_coach { get; set; }

    public partial bool is_mood_requested { get; set; }

    public partial bool is_trust_teammates_requested { get; set; }

    public partial bool is_trust_coach_requested { get; set; }

    public partial long id_injury { get; set; }

    public partial DateTime date_injury { get; set; }

    public partial bool conflictive { get; set; }

    public partial bool transferable { get; set; }

    public partial bool loanable { get; set; }

    public partial bool is_mood_meeting_requested { get; set; }

    public partial bool is_trust_teammates_meeting_requested { get; set; }

    public partial bool is_trust_coach_meeting_requested { get; set; }

    public partial DateTime date_last_meeting { get; set; }

    public partial bool played_last_match { get; set; }

    public partial float open_to_transfer { get; set; }

    public partial bool wait_end_of_season_negotiation { get; set; }
}
