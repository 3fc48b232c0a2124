namespace Benchside.Database;

[Table("nba_draft_pick_trade", Dynamic, 30, Deletes = One)]
public partial class CNba_draft_pick_trade : DaoRow
{
    public partial long id_team_origin { get; set; }

    public partial long id_team_destiny { get; set; }

    public partial int year { get; set; }

    public partial short round { get; set; }
}
