namespace Benchside.Database;

/// <summary>A place on the court. Asked for a rating, <c>None</c> stands for the player's natural position.</summary>
public enum N_BPLAYER_POSITION { None, PointGuard, ShootingGuard, Forward, PowerForward, Center }

/// <summary>The four looks choose the portrait of a player without a picture of his own; without a skin he has none.</summary>
public enum N_BPLAYER_SKIN_COLOR { none, white, black, brown }

public enum N_BPLAYER_HAIR_COLOR { none, blond, brown, black }

public enum N_BPLAYER_HAIR_TYPE { none, hair, bald }

/// <summary>There is no 3.</summary>
public enum N_BPLAYER_BEARD_TYPE { none, knob, beard, mustache = 4 }

/// <summary>What a player counts as under a league's limit of foreigners; <c>None</c> where there is no limit.</summary>
public enum N_BPLAYER_PLACE { None, National, Formation, EU, Cotonou, Foreign }

/// <summary>
/// Something of a player that can be trained, filtered by or shown. <c>recuperation</c> is the column <c>steal</c>,
/// <c>None</c> the rating itself.
/// </summary>
public enum BplayerParamType
{
    adaptation,
    ambition,
    loyalty,
    temper,
    pass,
    dribling,
    mark,
    dunk,
    throw1,
    throw2,
    throw3,
    block,
    rebound,
    recuperation,
    power,
    fight,
    jump,
    leadership,
    speed,
    resistance,
    None,
    experience,
    point_guard,
    shooting_guard,
    forward,
    power_forward,
    center,
}

/// <summary>By which rating players are compared or shown.</summary>
public enum BplayerAverageType { withCurrentState, withoutCurrentState, physical, mental, attack, defense, withCurrentPosition }

/// <summary>The part that a contract promises; a lower number is a more important one.</summary>
public enum N_BPLAYER_ROLE { None, Star, Referent, Starter, SixthMan, Bench, LastResort }

/// <summary>By which exception to the salary cap an NBA contract was signed.</summary>
public enum N_NBA_EXCEPTION_TYPE { None, Mid_Level, Biannual, Minimum_Salary, Bird_Rights }

/// <summary>A college year. It follows from the year of birth and is never stored.</summary>
public enum N_NCAA_BPLAYER_SENIORITY { None = 1, Freshman, Sophomore, Junior, Senior }

public enum N_BPLAYER_ACHIEVEMENT_TYPE { None, SeasonMVP, MonthMVP, CompetitionWin }
