namespace Benchside.Database;

/// <summary>What a player has done for the user's club, which earns him a retired shirt.</summary>
[Table("retired_jersey_number_points", Dynamic, 48, Deletes = One)]
public partial class CRetired_jersey_number_points : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    /// <summary>The number to retire.</summary>
    public partial int last_dorsal { get; set; }

    /// <summary>As a senior or a junior.</summary>
    public partial int seasons { get; set; }

    /// <summary>Points from before the game began.</summary>
    [NoWriter] public partial int historic_extra_points { get; set; }

    /// <summary>Months in which he led the league in points, assists or rebounds, each counted on its own.</summary>
    public partial int month_best_stat { get; set; }

    public partial int month_mvp { get; set; }

    /// <summary>The same for whole seasons.</summary>
    public partial int season_best_stat { get; set; }

    public partial int season_mvp { get; set; }

    public partial int title_number { get; set; }
}
