namespace Benchside.Database;

[Table("competition_data", Dynamic, 13)]
public partial class CCompetition_data : DaoRow
{
    [NoWriter] public partial long id_competition { get; set; }

    /// <summary>Its matches are played in this game.</summary>
    public partial bool is_playable { get; set; }

    /// <summary>The day of its first match this season; of an event, its day.</summary>
    public partial DateTime date { get; set; }

    /// <summary>Moves along with the seasons; nothing reads it.</summary>
    public partial DateTime date_signings { get; set; }
}
