namespace Benchside.Database;

/// <summary>A player whom the general manager follows.</summary>
[Table("employee_general_manager_portfolio_player", Dynamic, 12, Deletes = One | All)]
public partial class CEmployee_general_manager_portfolio_player : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>The day from which his report is there.</summary>
    public partial DateTime end_scouting { get; set; }
}
