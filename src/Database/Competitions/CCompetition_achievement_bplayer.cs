namespace Benchside.Database;

[Table("competition_achievement_bplayer", Dynamic, 68)]
public partial class CCompetition_achievement_bplayer : DaoRow
{
    public partial long id_competition { get; set; }

    public partial string? season { get; set; }

    public partial long id_bplayer_mvp { get; set; }

    [NoWriter] public partial long id_retired_bplayer_mvp { get; set; }

    public partial long id_team_mvp { get; set; }

    public partial float rating { get; set; }
}
