namespace Benchside.Database;

/// <summary>Says that the team physician treats a player's present injury, which has shortened it.</summary>
[Table("bplayer_injury_treatment", Dynamic, 28, Deletes = One)]
public partial class CBplayer_injury_treatment : DaoRow
{
    public partial long id_bplayer { get; set; }
}
