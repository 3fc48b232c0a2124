namespace Benchside.Database;

/// <summary>The options of a new game. The data hold the names.</summary>
public enum N_CREATEGAME_SETUP_KEY
{
    None,
    PreSeason_Manual,
    Market_First_Season,
    No_Initial_Employees,
    Bplayers_Age,
    Renew_Manual,
    Hide_Level,
    Finances_Level_1,
    Finances_Level_2,
    Finances_Level_3,
    No_Initial_FreeAgents = 15,
    NBA_Steals_Players,
    Enable_Hire_ForNextYear,
}
