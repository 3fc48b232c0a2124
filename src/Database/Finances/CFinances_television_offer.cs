namespace Benchside.Database;

[Table("finances_television_offer", Dynamic, 8, Deletes = One)]
public partial class CFinances_television_offer : DaoRow
{
    public partial long basic_investment { get; set; }

    public partial int contract_duration { get; set; }

    public partial long supercup { get; set; }

    public partial long cup { get; set; }

    public partial long playoff { get; set; }

    public partial long continent_third { get; set; }

    public partial long continent_secondary { get; set; }

    public partial long continent_primary { get; set; }

    public partial long id_team { get; set; }

    public partial DateTime end_contract { get; set; }

    public partial long id_television { get; set; }
}
