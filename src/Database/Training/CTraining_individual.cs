namespace Benchside.Database;

[Table("training_individual", Dynamic, 25, Deletes = One)]
public partial class CTraining_individual : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    public partial short bplayerParamType { get; set; }

    public partial short n_training_intensity { get; set; }
}
