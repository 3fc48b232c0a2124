namespace Benchside.Database;

/// <summary>A step that the user's club has taken to win a junior.</summary>
[Table("team_junior_recruiting", Dynamic, 16, Deletes = One | All)]
public partial class CTeam_junior_recruiting : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary><see cref="N_JUNIOR_RECRUIT_ACTIONS"/></summary>
    public partial short n_junior_recruit_actions { get; set; }

    /// <summary>The day before the step was taken; its days count from here.</summary>
    public partial DateTime date_last_action { get; set; }

    /// <summary>Who carries the step out.</summary>
    public partial long id_employee { get; set; }

    /// <summary>The junior listens. Only his first step counts.</summary>
    public partial bool wants_to_negotiate { get; set; }

    /// <summary>When he last made up his mind whether to listen.</summary>
    public partial DateTime date_last_negotiation { get; set; }

    /// <summary>He has shown interest.</summary>
    public partial bool already_interested { get; set; }

    /// <summary>The step has already moved one of his decisions and counts no more.</summary>
    public partial bool performed_action { get; set; }

    /// <summary>What the step costs, lasts and brings; null for the opening of the talks, which is no work.</summary>
    public CJUNIOR_RECRUITING_ACTIONS? Data => DAO_JUNIOR_RECRUITING_ACTIONS.GetRecruitingActionData(junior_recruit_actions);

    /// <summary>When the step is done; null for the opening of the talks.</summary>
    public DateTime? EndDate => Data is { } data ? date_last_action.AddDays(data.time_days) : null;
}
