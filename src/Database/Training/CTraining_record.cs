namespace Benchside.Database;

/// <summary>What an attribute was worth at the end of a month, of players of the user's club. A year later it is written over.</summary>
[Table("training_record", Dynamic, 73, Deletes = Several)]
public partial class CTraining_record : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial float value { get; set; }

    /// <summary>1 to 12; -1 for the start of this week.</summary>
    public partial short month { get; set; }

    /// <summary><see cref="BplayerParamType"/>; None for the rating.</summary>
    public partial short bplayerParamType { get; set; }
}
