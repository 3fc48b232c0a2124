namespace Benchside.Database;

[Table("COMPETITION", Static, 14)]
public partial class CCOMPETITION : DaoRow
{
    public partial string? name { get; set; }

    public partial string? name_short { get; set; }

    /// <summary>The stem of its pictures: logo, trophy and court.</summary>
    public partial string? logo { get; set; }

    /// <summary>0 to 100, on the scale of player ratings: moves budgets, salaries and the order of leagues.</summary>
    public partial short reputation { get; set; }

    /// <summary>On a league: its national cup; 0 when it has none.</summary>
    public partial long cup { get; set; }

    [Word("Type")] public partial short n_competition_type { get; set; }

    /// <summary>
    /// How a cup is filled: 1 from the league table at half season, 2 by the best of last season, 4 also with clubs of the
    /// second division; 0 on all others.
    /// </summary>
    public partial short n_cup_qualifying_type { get; set; }

    /// <summary>How many clubs of the first division enter a cup that also takes some of the second.</summary>
    public partial short num_cup_qualified_top { get; set; }

    /// <summary>How a super cup is filled: 1 by the finalists of league and cup, 2 by the best of the league, 3 by the two champions.</summary>
    public partial short n_supercup_qualifying_type { get; set; }

    /// <summary>Whose rules it plays by: <see cref="N_RULE_TYPE"/>.</summary>
    public partial short n_rule_type { get; set; }

    /// <summary>1 when national teams play it.</summary>
    public partial short national_teams { get; set; }

    /// <summary>0 for a competition of a continent.</summary>
    public partial long id_country { get; set; }

    /// <summary><see cref="N_CONTINENT"/>; set on leagues too, which are searched by it.</summary>
    public partial short n_continent { get; set; }

    /// <summary>The most foreigners in a match squad; from 12 on there is no limit.</summary>
    public partial short num_extras { get; set; }

    /// <summary>The fewest home-grown players in a match squad.</summary>
    public partial short num_nationals { get; set; }

    /// <summary>Clubs that go up to the division above.</summary>
    public partial short num_ascendants { get; set; }

    /// <summary>Clubs that go down to the division below.</summary>
    public partial short num_descendants { get; set; }

    /// <summary>Hexadecimal, without "#".</summary>
    public partial string? color { get; set; }

    /// <summary>The division above; 0 for a first division.</summary>
    public partial long id_competition_top { get; set; }

    /// <summary>The division below; 0 when there is none.</summary>
    public partial long id_competition_lower { get; set; }

    /// <summary>The equipment level that a club's arena needs, 1 to 5.</summary>
    public partial short arena_min_category { get; set; }

    /// <summary>The seats that a club's arena needs.</summary>
    public partial int arena_min_capacity { get; set; }

    /// <summary>Clubs of this league that enter the first competition of the continent.</summary>
    public partial short num_continental_primary { get; set; }

    /// <summary>The same for the second one.</summary>
    public partial short num_continental_secondary { get; set; }

    /// <summary>The same for the third one.</summary>
    public partial short num_continental_third { get; set; }

    /// <summary>The two invented names are shown instead of the others.</summary>
    public partial bool invented_data { get; set; }

    public partial string? name_invented { get; set; }

    public partial string? name_short_invented { get; set; }

    /// <summary>Practice before a season, at home or in a camp.</summary>
    public bool IsFriendly => Type is N_COMPETITION_TYPE.Friendly or N_COMPETITION_TYPE.Training;

    /// <summary>Something is at stake: neither a friendly nor a match that colleges arrange themselves.</summary>
    public bool Counts => !IsFriendly && Type != N_COMPETITION_TYPE.NonConferenceNCAA;

    /// <summary>What the running game keeps of the competition. Every competition has it; null only when the data is broken.</summary>
    public CCompetition_data Data => DAO_Competition_data.GetCompetition_dataFromIdCompetition(id)!;
}
