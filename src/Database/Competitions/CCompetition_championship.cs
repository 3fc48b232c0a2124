namespace Benchside.Database;

[Table("competition_championship", Dynamic, 11)]
public partial class CCompetition_championship : DaoRow
{
    public partial long id_competition { get; set; }

    public partial long id_team { get; set; }

    /// <summary>Titles won.</summary>
    public partial short championships { get; set; }
}
