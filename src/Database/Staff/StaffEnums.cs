namespace Benchside.Database;

/// <summary>The roles of a club's staff.</summary>
public enum N_EMPLOYEE_TYPE
{
    None = 0,

    /// <summary>The assistant coach of the senior squad.</summary>
    Coach = 1,
    U18Coach = 2,
    AssistantTeam = 3,
    GeneralManager = 4,
    PhysicalTrainer = 5,
    Psychologist = 6,
    Scouting = 7,
    FinancialManager = 8,
    TeamPhysician = 9,
    ArenaManager = 10,
    Team_Staff = 11,
    MainCoach = 15,

    /// <summary>Stands in for a college's general manager and scout.</summary>
    NCAA_Assistant = 16,
}

/// <summary>Where a scout may look for players; Continent: that of his own nationality.</summary>
public enum N_SCOUTING_TERRITORY { None, Continent, World }

/// <summary>How good a staff member is at one of his tasks.</summary>
public enum N_BONUS_LEVEL { None, Bad, Regular, Good, VeryGood, Excellent }
