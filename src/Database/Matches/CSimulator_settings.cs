namespace Benchside.Database;

[Table("simulator_settings", Dynamic, 54)]
public partial class CSimulator_settings : DaoRow
{
    /// <summary>Not used.</summary>
    [NoWriter] public partial long id_team { get; set; }

    /// <summary><see cref="SettingsSpeed"/>.</summary>
    public partial short speed { get; set; }

    /// <summary><see cref="SettingsReplacements"/>.</summary>
    public partial short replacements { get; set; }

    /// <summary><see cref="SettingsCoachIntervention"/>.</summary>
    public partial short coachIntervention { get; set; }
}
