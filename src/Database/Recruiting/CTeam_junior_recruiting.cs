namespace Benchside.Database;

[Table("team_junior_recruiting", Dynamic, 16, Deletes = One | All)]
public partial class CTeam_junior_recruiting : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial short n_junior_recruit_actions { get; set; }

    public partial DateTime date_last_action { get; set; }

    public partial long id_employee { get; set; }

    public partial bool wants_to_negotiate { get; set; }

    public partial DateTime date_last_negotiation { get; set; }

    public partial bool already_interested { get; set; }

    public partial bool performed_action { get; set; }
}
