namespace Benchside.Database;

[Table("competition_championship_champion", Dynamic, 85)]
public partial class CCompetition_championship_champion : DaoRow
{
    public partial long id_competition { get; set; }

    public partial string? season { get; set; }

    public partial long id_team_champion { get; set; }

    public partial long id_team_finalist { get; set; }

    public partial long id_bplayer_mvp { get; set; }

    [NoWriter] public partial long id_retired_bplayer_mvp { get; set; }
}
