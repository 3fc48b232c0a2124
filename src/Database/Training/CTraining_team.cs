namespace Benchside.Database;

[Table("training_team", Dynamic, 34)]
public partial class CTraining_team : DaoRow
{
    public partial long id_team { get; set; }

    public partial int physical { get; set; }

    public partial int offensive { get; set; }

    public partial int defensive { get; set; }

    public partial bool junior { get; set; }
}
