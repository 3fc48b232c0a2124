namespace Benchside.Database;

[Table("competition_phase", Dynamic, 45, NoInsert = true)]
public partial class CCompetition_phase : DaoRow
{
    [NoWriter] public partial long id_competition { get; set; }

    [NoWriter] public partial long id_phase_previous { get; set; }

    [NoWriter] public partial long id_phase_next { get; set; }

    [NoWriter] public partial short num_teams { get; set; }

    [NoWriter] public partial short n_competition_phase_type { get; set; }

    [NoWriter] public partial short teams_x_group { get; set; }

    [NoWriter] public partial short n_competition_phase_format { get; set; }

    [NoWriter] public partial short num_groups { get; set; }

    [NoWriter] public partial int n_competition_phase_global { get; set; }

    public partial DateTime initial_date { get; set; }

    public partial DateTime end_date { get; set; }

    public partial bool is_active { get; set; }

    public N_COMPETITION_PHASE_TYPE Type => (N_COMPETITION_PHASE_TYPE)n_competition_phase_type;

    public N_COMPETITION_PHASE_FORMAT Format => (N_COMPETITION_PHASE_FORMAT)n_competition_phase_format;

    public N_COMPETITION_PHASE_GLOBAL Global => (N_COMPETITION_PHASE_GLOBAL)n_competition_phase_global;
}
