namespace Benchside.Database;

/// <summary>A step that the user's college has taken to win a prospect.</summary>
[Table("team_ncaa_recruiting", Dynamic, 33, Deletes = One | All)]
public partial class CTeam_ncaa_recruiting : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary><see cref="N_NCAA_RECRUITING_ACTIONS"/></summary>
    public partial short n_ncaa_recruiting_actions { get; set; }

    /// <summary>The day before the step was taken; its days count from here.</summary>
    public partial DateTime date_last_action { get; set; }

    /// <summary>The assistant who carries the step out.</summary>
    public partial long id_employee { get; set; }

    /// <summary>The prospect listens. Only his first step is asked.</summary>
    public partial bool wants_to_negotiate { get; set; }

    /// <summary>When he last made up his mind whether to listen.</summary>
    public partial DateTime date_last_negotiate { get; set; }

    /// <summary>He has shown interest.</summary>
    public partial bool already_interested { get; set; }

    /// <summary>The step has already moved one of his decisions and counts no more.</summary>
    public partial bool performed_action { get; set; }

    /// <summary>What the step costs, lasts and brings; null for the opening of the talks, which is no work.</summary>
    public CNCAA_RECRUITING_ACTIONS? Data => DAO_NCAA_RECRUITING_ACTIONS.GetRecruitingActionData(ncaa_recruiting_actions);

    /// <summary>When the step is done; null for the opening of the talks.</summary>
    public DateTime? EndDate => Data is { } data ? date_last_action.AddDays(data.time_days) : null;
}
