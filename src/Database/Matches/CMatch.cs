namespace Benchside.Database;

[Table("match", Dynamic, 15, Deletes = One | Several)]
public partial class CMatch : DaoRow
{
    public partial long id_competition { get; set; }

    [NoWriter] public partial long id_phase { get; set; }

    /// <summary>From 1 within the phase; in a tie the number of the game.</summary>
    [NoWriter] public partial short round { get; set; }

    /// <summary>The home side's number in its group: who has it in the standings plays here.</summary>
    [NoWriter] public partial short num_team_a { get; set; }

    /// <summary>The same for the visitors.</summary>
    [NoWriter] public partial short num_team_b { get; set; }

    /// <summary>The home side; 0 while it isn't known, and for a game that its tie no longer needs.</summary>
    public partial long id_team_a { get; set; }

    /// <summary>The visitors; 0 as for the home side.</summary>
    public partial long id_team_b { get; set; }

    /// <summary>Day and time.</summary>
    public partial DateTime date { get; set; }

    /// <summary>From 1; 0 for a match between two groups, which belongs to both.</summary>
    [NoWriter] public partial short group { get; set; }
}
