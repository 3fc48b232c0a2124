namespace Benchside.Database;

/// <summary>A club as the world has it; no game changes it.</summary>
[Table("TEAM", Static, 7)]
public partial class CTEAM : DaoRow
{
    public partial long id_country { get; set; }

    public partial string? name { get; set; }

    public partial string? name_short { get; set; }

    public partial string? acronym { get; set; }

    /// <summary>Shown in place of the real name while <see cref="invented_data"/> is set.</summary>
    public partial string? name_invented { get; set; }

    /// <summary>Shown in place of the short name while <see cref="invented_data"/> is set.</summary>
    public partial string? name_invented_short { get; set; }

    /// <summary>Where the pictures lie; blanks around it don't count.</summary>
    public partial string? image_folder { get; set; }

    /// <summary>What the names of all the club's pictures begin with; no other club has it.</summary>
    public partial string? image_name { get; set; }

    public partial bool is_national_team { get; set; }

    /// <summary>Like the other colours in hexadecimal digits, without "#".</summary>
    public partial string? team_color_1 { get; set; }

    public partial string? team_color_2 { get; set; }

    /// <summary>Of name and number on the shirts.</summary>
    public partial string? team_color_shirt_text { get; set; }

    public partial string? team_color_second_shirt { get; set; }

    public partial bool invented_data { get; set; }

    public partial long id_arena { get; set; }

    public partial string? president { get; set; }

    private CTeam_data? _data;

    /// <summary>The club's state in this game. Every club has it; null only when the data is broken.</summary>
    public CTeam_data Data => (_data ??= DAO_Team_data.GetTeam_dataFromIdTeam(id))!;

    /// <summary>Null for a club that is no college.</summary>
    public CTeam_data_ncaa? Data_ncaa => DAO_Team_data_ncaa.GetTeam_dataNCAAFromIdTeam(id);

    /// <summary>Makes <see cref="Data"/> answer this row from now on.</summary>
    public void SetData(CTeam_data newdata) => _data = newdata;
}
