namespace Benchside.Database;

[Table("simulator_settings", Dynamic, 54)]
public partial class CSimulator_settings : DaoRow
{
    /// <summary>Not used.</summary>
    [NoWriter] public partial long id_team { get; set; }

    [Word("Speed", typeof(SettingsSpeed))] public partial short speed { get; set; }

    [Word("Replacements", typeof(SettingsReplacements))] public partial short replacements { get; set; }

    [Word("CoachIntervention", typeof(SettingsCoachIntervention))] public partial short coachIntervention { get; set; }
}
