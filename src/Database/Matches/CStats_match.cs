namespace Benchside.Database;

[Table("stats_match", Dynamic, 67, Deletes = All)]
public partial class CStats_match : DaoRow
{
    public partial long id_match { get; set; }

    public partial short ended { get; set; }

    public partial short result_a { get; set; }

    public partial short result_b { get; set; }

    public partial long attendance { get; set; }

    public partial long ticket_sales { get; set; }

    public partial long mvp { get; set; }

    public partial bool junior { get; set; }
}
