namespace Benchside.Database;

[Table("competition_phase", Dynamic, 45, NoInsert = true)]
public partial class CCompetition_phase : DaoRow
{
    [NoWriter] public partial long id_competition { get; set; }

    /// <summary>The phase before this one; 0 for the first.</summary>
    [NoWriter] public partial long id_phase_previous { get; set; }

    /// <summary>The phase after this one; 0 for the last.</summary>
    [NoWriter] public partial long id_phase_next { get; set; }

    /// <summary>Clubs in all groups together.</summary>
    [NoWriter] public partial short num_teams { get; set; }

    /// <summary><see cref="N_COMPETITION_PHASE_TYPE"/>.</summary>
    [NoWriter, Word("Type")] public partial short n_competition_phase_type { get; set; }

    /// <summary>Clubs of one group or bracket.</summary>
    [NoWriter] public partial short teams_x_group { get; set; }

    /// <summary><see cref="N_COMPETITION_PHASE_FORMAT"/>.</summary>
    [NoWriter, Word("Format")] public partial short n_competition_phase_format { get; set; }

    /// <summary>Groups or brackets, at least 1.</summary>
    [NoWriter] public partial short num_groups { get; set; }

    /// <summary><see cref="N_COMPETITION_PHASE_GLOBAL"/>.</summary>
    [NoWriter, Word("Global")] public partial int n_competition_phase_global { get; set; }

    /// <summary>Its first day. That of a league's first play-off closes the transfer market.</summary>
    public partial DateTime initial_date { get; set; }

    public partial DateTime end_date { get; set; }

    /// <summary>It is being played now; at most one phase of a competition is.</summary>
    public partial bool is_active { get; set; }
}
