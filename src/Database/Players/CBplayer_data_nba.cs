namespace Benchside.Database;

[Table("bplayer_data_nba", Dynamic, 61, Deletes = One)]
public partial class CBplayer_data_nba : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial short nba_years { get; set; }

    public partial short draft_position { get; set; }

    public partial short draft_round { get; set; }

    public partial short draft_year { get; set; }

    public partial long id_team_provenance { get; set; }

    public partial long id_team_destiny { get; set; }
}
