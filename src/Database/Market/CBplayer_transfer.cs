namespace Benchside.Database;

[Table("bplayer_transfer", Dynamic, 37)]
public partial class CBplayer_transfer : DaoRow
{
    public partial long id_team_origin { get; set; }

    public partial long id_team_destiny { get; set; }

    public partial long price { get; set; }

    public partial DateTime date { get; set; }

    public partial short bplayer_age { get; set; }

    public partial float bplayer_average { get; set; }

    public partial short n_market_offer_type { get; set; }

    public partial string? bplayer_name { get; set; }

    public partial long id_country { get; set; }

    public partial short n_bplayer_position { get; set; }

    public partial long id_bplayer { get; set; }
}
