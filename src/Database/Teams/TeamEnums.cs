namespace Benchside.Database;

/// <summary>How far a club's name carries: below 60, from 60, 70, 74 and 80 points.</summary>
public enum Reputation { unknown, local, national, continental, worldwide }

/// <summary>What the board expects of a season. Only the first six stand in order of difficulty.</summary>
public enum TeamGoal { none, permanence, quiet_zone, playoff, semifinal, title, final_four, qualify, top16 }

/// <summary>None: not derived from the reputation yet.</summary>
public enum N_ACADEMY_LEVEL { None, Regular, Normal, Good }

public enum N_RIVALRY_TYPE { None, Historical, Derbi }
