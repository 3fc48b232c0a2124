namespace Benchside.Database;

[Table("team_data_ncaa", Dynamic, 3, NoInsert = true)]
public partial class CTeam_data_ncaa : DaoRow
{
    [NoWriter] public partial long id_team { get; set; }

    [NoWriter] public partial long id_ncaa_conference { get; set; }

    public partial float season_reputation { get; set; }

    public partial short last_ranking { get; set; }

    public partial short wins { get; set; }

    public partial short loses { get; set; }

    public partial long last_match { get; set; }

    public partial float extra_reputation { get; set; }
}
