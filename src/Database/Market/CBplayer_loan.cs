namespace Benchside.Database;

/// <summary>A running loan; the row goes when the player returns.</summary>
[Table("bplayer_loan", Dynamic, 65, Deletes = One | Several)]
public partial class CBplayer_loan : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>The club that owns the player.</summary>
    public partial long id_team_origin { get; set; }

    /// <summary>The club that he plays for.</summary>
    public partial long id_team_current { get; set; }

    public partial DateTime date_end { get; set; }

    /// <summary>The role that he had at his own club and gets back.</summary>
    public partial short n_bplayer_role_origin { get; set; }

    /// <summary>The share of his pay that the borrower takes over, in per cent.</summary>
    public partial short salary_percentage { get; set; }
}
