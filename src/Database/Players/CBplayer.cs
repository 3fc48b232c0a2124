namespace Benchside.Database;

[Table("bplayer", Dynamic, 26, Deletes = One)]
public partial class CBplayer : DaoRow
{
    public partial string? name { get; set; }

    public partial string? surname { get; set; }

    public partial string? nickname { get; set; }

    [NoWriter] public partial string? surname_invented { get; set; }

    [NoWriter] public partial string? nickname_invented { get; set; }

    [NoWriter] public partial bool invented_data { get; set; }

    public partial short n_bplayer_position { get; set; }

    public partial DateTime date_birth { get; set; }

    public partial short dorsal_junior { get; set; }

    public partial short dorsal_favorite { get; set; }

    public partial short dorsal_favorite_national { get; set; }

    public partial float height { get; set; }

    public partial float wieght { get; set; }

    [NoWriter] public partial string? photo { get; set; }

    public partial long id_country_formation { get; set; }

    [NoWriter] public partial long id_country_secondary { get; set; }

    public partial long id_country { get; set; }

    public partial short n_bplayer_skin_color { get; set; }

    public partial short n_bplayer_hair_color { get; set; }

    public partial short n_bplayer_hair_type { get; set; }

    public partial short n_bplayer_beard_type { get; set; }
}
