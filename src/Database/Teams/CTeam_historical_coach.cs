namespace Benchside.Database;

[Table("team_historical_coach", Dynamic, 44)]
public partial class CTeam_historical_coach : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>0 is the user.</summary>
    public partial long id_employee { get; set; }

    /// <summary>As shown; the club's list is sorted by it.</summary>
    public partial string? years { get; set; }
}
