namespace Benchside.Database;

[Table("scouting_target", Dynamic, 66)]
public partial class CScouting_target : DaoRow
{
    public partial long id_country { get; set; }

    public partial int duration_weeks { get; set; }

    public partial long money_cost { get; set; }

    public partial DateTime end_date { get; set; }

    public partial bool active { get; set; }

    public partial long id_employee { get; set; }
}
