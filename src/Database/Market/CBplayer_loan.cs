namespace Benchside.Database;

[Table("bplayer_loan", Dynamic, 65, Deletes = One | Several)]
public partial class CBplayer_loan : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team_origin { get; set; }

    public partial long id_team_current { get; set; }

    public partial DateTime date_end { get; set; }

    public partial short n_bplayer_role_origin { get; set; }

    public partial short salary_percentage { get; set; }
}
