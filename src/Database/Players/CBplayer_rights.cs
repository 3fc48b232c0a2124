namespace Benchside.Database;

[Table("bplayer_rights", Dynamic, 7, Deletes = One)]
public partial class CBplayer_rights : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team_nba { get; set; }

    public partial long id_team_europe { get; set; }
}
