namespace Benchside.Database;

[Table("team_historical_coach", Dynamic, 44)]
public partial class CTeam_historical_coach : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_employee { get; set; }

    public partial string? years { get; set; }
}
