namespace Benchside.Database;

/// <summary>The condition of a player; each has exactly one. Mood and trust run from 0 to 99.</summary>
[Table("bplayer_state", Dynamic, 86, Deletes = One)]
public partial class CBplayer_state : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>5 to 99; shown as shape.</summary>
    public partial float physical_state { get; set; }

    public partial float mood { get; set; }

    public partial float trust_teammates { get; set; }

    public partial float trust_coach { get; set; }

    /// <summary>He asks to leave because of it, until it has recovered or a talk has helped. So for the two trusts.</summary>
    public partial bool is_mood_requested { get; set; }

    public partial bool is_trust_teammates_requested { get; set; }

    public partial bool is_trust_coach_requested { get; set; }

    /// <summary>0 when healthy. The daily check clears it when the injury has ended.</summary>
    public partial long id_injury { get; set; }

    /// <summary>When the injury ends.</summary>
    public partial DateTime date_injury { get; set; }

    /// <summary>At odds with his team-mates until the coach has talked to him.</summary>
    public partial bool conflictive { get; set; }

    /// <summary>On the transfer list.</summary>
    public partial bool transferable { get; set; }

    public partial bool loanable { get; set; }

    /// <summary>He wants to talk to the coach about it. So for the two trusts.</summary>
    public partial bool is_mood_meeting_requested { get; set; }

    public partial bool is_trust_teammates_meeting_requested { get; set; }

    public partial bool is_trust_coach_meeting_requested { get; set; }

    /// <summary>He asks for no other talk within a month.</summary>
    public partial DateTime date_last_meeting { get; set; }

    /// <summary>Makes his next training count more.</summary>
    public partial bool played_last_match { get; set; }

    /// <summary>0 to 100; below 60 he may refuse a club.</summary>
    public partial float open_to_transfer { get; set; }

    /// <summary>He talks about no new contract before this one ends.</summary>
    public partial bool wait_end_of_season_negotiation { get; set; }
}
