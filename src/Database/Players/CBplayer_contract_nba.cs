namespace Benchside.Database;

[Table("bplayer_contract_nba", Dynamic, 20, Deletes = One)]
public partial class CBplayer_contract_nba : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial short n_nba_exception_type { get; set; }

    public partial bool is_salary_variable { get; set; }
}
