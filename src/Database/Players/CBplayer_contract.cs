namespace Benchside.Database;

[Table("bplayer_contract", Dynamic, 56, Deletes = One)]
public partial class CBplayer_contract : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial DateTime init_date { get; set; }

    public partial DateTime end_date { get; set; }

    public partial long salary { get; set; }

    public partial long clause { get; set; }

    public partial short n_bplayer_role { get; set; }

    public partial bool scholarship { get; set; }

    public partial DateTime next_negotiation { get; set; }

    public partial DateTime last_negotiation { get; set; }
}
