namespace Benchside.Database;

[Table("NCAA_CONFERENCE", Static, 1)]
public partial class CNCAA_CONFERENCE : DaoRow
{
    /// <summary><see cref="N_NCAA_CONFERENCE"/>.</summary>
    public partial short n_ncaa_conference { get; set; }

    /// <summary><see cref="N_NCAA_REGION"/>.</summary>
    public partial short n_ncaa_region { get; set; }

    /// <summary>0 to 100.</summary>
    public partial float reputation { get; set; }
}
