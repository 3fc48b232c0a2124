namespace Benchside.Database;

[Table("retired_jersey_number_points", Dynamic, 48, Deletes = One)]
public partial class CRetired_jersey_number_points : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    public partial int last_dorsal { get; set; }

    public partial int seasons { get; set; }

    [NoWriter] public partial int historic_extra_points { get; set; }

    public partial int month_best_stat { get; set; }

    public partial int month_mvp { get; set; }

    public partial int season_best_stat { get; set; }

    public partial int season_mvp { get; set; }

    public partial int title_number { get; set; }
}
