namespace Benchside.Database;

[Table("training_record", Dynamic, 73, Deletes = Several)]
public partial class CTraining_record : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial float value { get; set; }

    public partial short month { get; set; }

    public partial short bplayerParamType { get; set; }
}
