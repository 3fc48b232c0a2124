namespace Benchside.Database;

[Table("bplayer_achievement", Dynamic, 80)]
public partial class CBplayer_achievement : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    public partial long id_competition { get; set; }

    public partial DateTime date { get; set; }

    public partial short n_bplayer_achievement_type { get; set; }
}
