namespace Benchside.Database;

/// <summary>A player who works on one attribute instead of training with his squad.</summary>
[Table("training_individual", Dynamic, 25, Deletes = One)]
public partial class CTraining_individual : DaoRow
{
    /// <summary>His club when he began.</summary>
    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    /// <summary><see cref="BplayerParamType"/>.</summary>
    public partial short bplayerParamType { get; set; }

    /// <summary><see cref="N_TRAINING_INTENSITY"/>.</summary>
    public partial short n_training_intensity { get; set; }
}
