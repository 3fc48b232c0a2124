namespace Benchside.Database;

/// <summary>What a squad of the user's club works on, in per cent; the sum may stay below 100.</summary>
[Table("training_team", Dynamic, 34)]
public partial class CTraining_team : DaoRow
{
    public partial long id_team { get; set; }

    public partial int physical { get; set; }

    public partial int offensive { get; set; }

    public partial int defensive { get; set; }

    public partial bool junior { get; set; }
}
