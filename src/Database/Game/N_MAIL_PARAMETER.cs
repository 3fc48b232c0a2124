namespace Benchside.Database;

/// <summary>What a message template may name in brackets.</summary>
public enum N_MAIL_PARAMETER
{
    None = 1,
    Bplayer_name,
    Bplayer_average,
    Bplayer_mood,
    Bplayer_trustCoach,
    Bplayer_trustTeamMates,
    Team_name,
    Team_average,
    Employee_name,
    Employee_type,
    OtherTeam_name,
    OtherTeam_average,
    OtherTeam_manager_name,
    Competition_name,
    Match_result,
    Country_name,

    /// <summary>What only the happening knows, such as a price: whoever raises it passes it along.</summary>
    Extra1,

    /// <inheritdoc cref="Extra1"/>
    Extra2,
    Manager_name,
    OtherTeam_name2,
}
