namespace Benchside.Database;

/// <summary>One for each player of a club, made when it is first read.</summary>
[Table("bplayer_contract", Dynamic, 56, Deletes = One)]
public partial class CBplayer_contract : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial DateTime init_date { get; set; }

    /// <summary>The last day of a season.</summary>
    public partial DateTime end_date { get; set; }

    /// <summary>For a season.</summary>
    public partial long salary { get; set; }

    /// <summary>What another club pays to have him at once.</summary>
    public partial long clause { get; set; }

    /// <summary><see cref="N_BPLAYER_ROLE"/>; None until it is first asked for.</summary>
    public partial short n_bplayer_role { get; set; }

    /// <summary>The club pays for his studies; a club has only so many.</summary>
    public partial bool scholarship { get; set; }

    /// <summary>The user may talk about a new contract after this day.</summary>
    public partial DateTime next_negotiation { get; set; }

    public partial DateTime last_negotiation { get; set; }
}
