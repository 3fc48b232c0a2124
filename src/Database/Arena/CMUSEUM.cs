namespace Benchside.Database;

[Table("MUSEUM", Static, 16)]
public partial class CMUSEUM : DaoRow
{
    public partial bool trophies { get; set; }

    public partial bool tshirts { get; set; }

    public partial bool mvps { get; set; }

    public partial bool tickets { get; set; }

    public partial bool video_projector { get; set; }

    public partial bool shop { get; set; }
}
