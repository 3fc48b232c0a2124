namespace Benchside.Database;

/// <summary>Where a player plays and how good he is. Attributes run from 0 to 100.</summary>
[Table("bplayer_data", Dynamic, 6, Deletes = One)]
public partial class CBplayer_data : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>0 for a free agent.</summary>
    public partial long id_team { get; set; }

    /// <summary>The shirt number in his squad; -1 while he has none.</summary>
    public partial short dorsal { get; set; }

    public partial float adaptation { get; set; }

    public partial float ambition { get; set; }

    public partial float loyalty { get; set; }

    public partial float temper { get; set; }

    public partial float pass { get; set; }

    public partial float dribling { get; set; }

    /// <summary>Guarding an opponent.</summary>
    public partial float mark { get; set; }

    public partial float dunk { get; set; }

    /// <summary>Free throws; the next two are shots for two and for three points.</summary>
    public partial float throw1 { get; set; }

    public partial float throw2 { get; set; }

    public partial float throw3 { get; set; }

    public partial float block { get; set; }

    public partial float rebound { get; set; }

    public partial float steal { get; set; }

    public partial float power { get; set; }

    public partial float fight { get; set; }

    public partial float jump { get; set; }

    public partial float leadership { get; set; }

    public partial float speed { get; set; }

    /// <summary>Stamina.</summary>
    public partial float resistance { get; set; }

    public partial float experience { get; set; }

    /// <summary>How much he can still grow.</summary>
    public partial float progression { get; set; }

    /// <summary>How well he fits the position, in per cent; so for the four that follow.</summary>
    public partial float point_guard { get; set; }

    public partial float shooting_guard { get; set; }

    public partial float forward { get; set; }

    public partial float power_forward { get; set; }

    public partial float center { get; set; }

    public partial bool junior { get; set; }

    /// <summary>A junior who plays with the seniors for a time; <c>junior</c> is off meanwhile.</summary>
    public partial bool temporal_ascension { get; set; }

    /// <summary>Whether he is a junior still, also when promoted for a time.</summary>
    public bool IsAnyJunior => junior || temporal_ascension;
}
