namespace Benchside.Database;

[Table("bplayer_data", Dynamic, 6, Deletes = One)]
public partial class CBplayer_data : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    public partial short dorsal { get; set; }

    public partial float adaptation { get; set; }

    public partial float ambition { get; set; }

    public partial float loyalty { get; set; }

    public partial float temper { get; set; }

    public partial float pass { get; set; }

    public partial float dribling { get; set; }

    public partial float mark { get; set; }

    public partial float dunk { get; set; }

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

    public partial float resistance { get; set; }

    public partial float experience { get; set; }

    public partial float progression { get; set; }

    public partial float point_guard { get; set; }

    public partial float shooting_guard { get; set; }

    public partial float forward { get; set; }

    public partial float power_forward { get; set; }

    public partial float center { get; set; }

    public partial bool junior { get; set; }

    public partial bool temporal_ascension { get; set; }

    /// <summary>Whether he is a junior still, also when promoted for a time.</summary>
    public bool IsAnyJunior => junior || temporal_ascension;
}
