namespace Benchside.Database;

[Table("competition_achievement_coach", Dynamic, 21)]
public partial class CCompetition_achievement_coach : DaoRow
{
    public partial long id_competition { get; set; }

    public partial string? season { get; set; }

    public partial long id_employee { get; set; }

    public partial long id_team_coach { get; set; }

    public partial string? wins { get; set; }
}
