namespace Benchside.Database;

[Table("finances_bank_loan", Dynamic, 14, Deletes = One)]
public partial class CFinances_bank_loan : DaoRow
{
    public partial long id_team { get; set; }

    public partial long capital { get; set; }

    /// <summary>Whole per cent a year; the payments follow the exact rate.</summary>
    public partial short interest { get; set; }

    public partial DateTime init_date { get; set; }

    public partial DateTime end_date { get; set; }

    /// <summary>Still to be paid back, interest included.</summary>
    public partial long capital_remaining { get; set; }

    /// <summary>Payments left, one a week.</summary>
    public partial short weeks_remaining { get; set; }
}
