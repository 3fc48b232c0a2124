namespace Benchside.Database;

[Table("finances_sponsor", Dynamic, 47, Deletes = One)]
public partial class CFinances_sponsor : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_sponsor { get; set; }

    public partial bool is_main_sponsor { get; set; }

    public partial DateTime init_date { get; set; }

    public partial int duration { get; set; }

    public partial long basic_investment { get; set; }
}
