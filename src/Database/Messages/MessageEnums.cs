namespace Benchside.Database;

/// <summary>How strongly something changed. A template for None answers every strength.</summary>
public enum N_HAPPEN_CHANGETYPE { None, VeryLow, Low, Good, High }

/// <summary>Who sends a mail.</summary>
public enum N_MAIL_TYPE
{
    None = 1,
    Bplayer,
    Team,
    Employee_Coach,
    Employee_AssistantTeam,
    Employee_U18Coach,
    Employee_GeneralManager,
    Employee_PhysicalTrainer,
    Employee_Psycologist,
    Employee_Scouting,
    Employee_FinancialManager,
    Employee_TeamPhysician,
    Employee_ArenaManager,
    DirectionBoard,
    Fans,

    /// <summary>The game itself.</summary>
    ZOV_Game = 17,
}

/// <summary>What a post is about.</summary>
public enum N_SOCIAL_NEW_TYPE
{
    None,
    Title,
    MonthAndSeasonAwards,
    Match,
    PlayerSign,
    PlayerSignRumor,
    PlayerTransferable,
    PlayerMood,
    CoachTrust,
    TeammatesTrust,
    RemoveJersey,
    PlayerInjured,
    Fan_Comments,
    Press,
}

/// <summary>Who signs a post. Special: a public figure of the game's world.</summary>
public enum N_SOCIAL_NEW_SENDER_TYPE { None, Competition, Team, Bplayer, Press, Special }

/// <summary>What the user follows on the social network.</summary>
public enum N_FOLLOWER_TYPE { None, Player, Team, Competition }

/// <summary>The occasion of a press conference.</summary>
public enum N_PRESS_CONFERENCE_TYPE
{
    None,
    CoachPresentation,
    NewSeasonManager,
    NewSeasonCareer,
    ExclusiveInterview,
    GoalAchieved,
    GoalNotAchieved,
    Conflict,
    MatchRival,
    MatchFinal,
}
