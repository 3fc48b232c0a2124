namespace Benchside.Database;

[Table("NCAA_CONFERENCE", Static, 1)]
public partial class CNCAA_CONFERENCE : DaoRow
{
    public partial short n_ncaa_conference { get; set; }

    public partial short n_ncaa_region { get; set; }

    public partial float reputation { get; set; }
}
