namespace Benchside.Database;

[Table("simulator_settings", Dynamic, 54)]
public partial class CSimulator_settings : DaoRow
{
    [NoWriter] public partial long id_team { get; set; }

    public partial short speed { get; set; }

    public partial short replacements { get; set; }

    public partial short coachIntervention { get; set; }
}
