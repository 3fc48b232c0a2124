namespace Benchside.Database;

[Table("bplayer_injury_treatment", Dynamic, 28, Deletes = One)]
public partial class CBplayer_injury_treatment : DaoRow
{
    public partial long id_bplayer { get; set; }
}
