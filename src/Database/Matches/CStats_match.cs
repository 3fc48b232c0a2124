namespace Benchside.Database;

[Table("stats_match", Dynamic, 67, Deletes = All)]
public partial class CStats_match : DaoRow
{
    public partial long id_match { get; set; }

    /// <summary>1 once the result is final.</summary>
    public partial short ended { get; set; }

    /// <summary>Points of the home side.</summary>
    public partial short result_a { get; set; }

    /// <summary>Points of the visitors.</summary>
    public partial short result_b { get; set; }

    /// <summary>Spectators; 0 where the user's club does not play.</summary>
    public partial long attendance { get; set; }

    /// <summary>What they paid; 0 where the user's club does not play.</summary>
    public partial long ticket_sales { get; set; }

    /// <summary>The best player of the winners; 0 when nobody was named.</summary>
    public partial long mvp { get; set; }

    public partial bool junior { get; set; }
}
