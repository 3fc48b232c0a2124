namespace Benchside.Database;

/// <summary>A completed move, with the player as he was on that day: he may change or be gone when the line is read. Lines are never changed.</summary>
[Table("bplayer_transfer", Dynamic, 37)]
public partial class CBplayer_transfer : DaoRow
{
    /// <summary>0 in the line that tells where a player's career began.</summary>
    public partial long id_team_origin { get; set; }

    /// <summary>The same club as the origin for a renewal.</summary>
    public partial long id_team_destiny { get; set; }

    /// <summary>What his club was paid; 0 for renewals and trades.</summary>
    public partial long price { get; set; }

    public partial DateTime date { get; set; }

    /// <summary>In years.</summary>
    public partial short bplayer_age { get; set; }

    /// <summary>His rating, whatever his condition on that day.</summary>
    public partial float bplayer_average { get; set; }

    /// <summary><see cref="N_MARKET_OFFER_TYPE"/>; None for a career's beginning. Renewals and trades count as transfers.</summary>
    public partial short n_market_offer_type { get; set; }

    /// <summary>The full name.</summary>
    public partial string? bplayer_name { get; set; }

    public partial long id_country { get; set; }

    public partial short n_bplayer_position { get; set; }

    public partial long id_bplayer { get; set; }
}
