namespace Benchside.Database;

/// <summary>What a museum shows. The id is its level, from 1 to 5.</summary>
[Table("MUSEUM", Static, 16)]
public partial class CMUSEUM : DaoRow
{
    public partial bool trophies { get; set; }

    public partial bool tshirts { get; set; }

    public partial bool mvps { get; set; }

    /// <summary>Visitors can look at the arena close up.</summary>
    public partial bool tickets { get; set; }

    public partial bool video_projector { get; set; }

    public partial bool shop { get; set; }
}
