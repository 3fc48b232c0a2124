namespace Benchside.Database;

[Table("employee_general_manager_portfolio_player", Dynamic, 12, Deletes = One | All)]
public partial class CEmployee_general_manager_portfolio_player : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial DateTime end_scouting { get; set; }
}
