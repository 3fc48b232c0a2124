namespace Benchside.Database;

/// <summary>What a game changes about a club. One row each.</summary>
[Table("team_data", Dynamic, 46, Deletes = Several)]
public partial class CTeam_data : DaoRow
{
    [NoWriter] public partial long id_team { get; set; }

    /// <summary>0 to 99.</summary>
    public partial short reputation { get; set; }

    /// <summary>An <see cref="N_ACADEMY_LEVEL"/>.</summary>
    public partial long n_academy_level { get; set; }

    /// <summary>0: the most experienced player.</summary>
    [NoWriter] public partial long id_bplayer_captain { get; set; }

    /// <summary>Earned this season; joins the reputation at its end.</summary>
    public partial short extra_reputation { get; set; }
}
