namespace Benchside.Database;

/// <summary>What the salary cap needs to know. Only players of NBA clubs have it.</summary>
[Table("bplayer_contract_nba", Dynamic, 20, Deletes = One)]
public partial class CBplayer_contract_nba : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary><see cref="N_NBA_EXCEPTION_TYPE"/>; None for a contract within the cap.</summary>
    public partial short n_nba_exception_type { get; set; }

    /// <summary>The salary grows by 5 % each season.</summary>
    public partial bool is_salary_variable { get; set; }
}
