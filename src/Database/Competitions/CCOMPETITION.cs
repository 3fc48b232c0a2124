namespace Benchside.Database;

[Table("COMPETITION", Static, 14)]
public partial class CCOMPETITION : DaoRow
{
    public partial string? name { get; set; }

    public partial string? name_short { get; set; }

    public partial string? logo { get; set; }

    public partial short reputation { get; set; }

    public partial long cup { get; set; }

    public partial short n_competition_type { get; set; }

    public partial short n_cup_qualifying_type { get; set; }

    public partial short num_cup_qualified_top { get; set; }

    public partial short n_supercup_qualifying_type { get; set; }

    public partial short n_rule_type { get; set; }

    public partial short national_teams { get; set; }

    public partial long id_country { get; set; }

    public partial short n_continent { get; set; }

    public partial short num_extras { get; set; }

    public partial short num_nationals { get; set; }

    public partial short num_ascendants { get; set; }

    public partial short num_descendants { get; set; }

    public partial string? color { get; set; }

    public partial long id_competition_top { get; set; }

    public partial long id_competition_lower { get; set; }

    public partial short arena_min_category { get; set; }

    public partial int arena_min_capacity { get; set; }

    public partial short num_continental_primary { get; set; }

    public partial short num_continental_secondary { get; set; }

    public partial short num_continental_third { get; set; }

    public partial bool invented_data { get; set; }

    public partial string? name_invented { get; set; }

    public partial string? name_short_invented { get; set; }

    public N_COMPETITION_TYPE Type => (N_COMPETITION_TYPE)n_competition_type;

    /// <summary>The competition's row of the running game. Reading it adds the row when the game has none yet.</summary>
    public CCompetition_data Data => throw new NotImplementedException();
}
