namespace Benchside.Database;

/// <summary>A draft pick that has changed hands. There is one row for each club, year and round.</summary>
[Table("nba_draft_pick_trade", Dynamic, 30, Deletes = One)]
public partial class CNba_draft_pick_trade : DaoRow
{
    /// <summary>The club whose place in the draft it is.</summary>
    public partial long id_team_origin { get; set; }

    /// <summary>The club that picks; the owner itself when the pick came back.</summary>
    public partial long id_team_destiny { get; set; }

    /// <summary>The calendar year of the draft.</summary>
    public partial int year { get; set; }

    /// <summary>1 or 2.</summary>
    public partial short round { get; set; }
}
