namespace Benchside.Database;

[Table("team_ncaa_recruiting", Dynamic, 33, Deletes = One | All)]
public partial class CTeam_ncaa_recruiting : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial short n_ncaa_recruiting_actions { get; set; }

    public partial DateTime date_last_action { get; set; }

    public partial long id_employee { get; set; }

    public partial bool wants_to_negotiate { get; set; }

    public partial DateTime date_last_negotiate { get; set; }

    public partial bool already_interested { get; set; }

    public partial bool performed_action { get; set; }
}
