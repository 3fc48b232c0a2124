namespace Benchside.Database;

[Table("TEAM", Static, 7)]
public partial class CTEAM : DaoRow
{
    public partial long id_country { get; set; }

    public partial string? name { get; set; }

    public partial string? name_short { get; set; }

    public partial string? acronym { get; set; }

    public partial string? name_invented { get; set; }

    public partial string? name_invented_short { get; set; }

    public partial string? image_folder { get; set; }

    public partial string? image_name { get; set; }

    public partial bool is_national_team { get; set; }

    public partial string? team_color_1 { get; set; }

    public partial string? team_color_2 { get; set; }

    public partial string? team_color_shirt_text { get; set; }

    public partial string? team_color_second_shirt { get; set; }

    public partial bool invented_data { get; set; }

    public partial long id_arena { get; set; }

    public partial string? president { get; set; }
}
