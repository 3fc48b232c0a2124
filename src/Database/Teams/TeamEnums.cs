namespace Benchside.Database;

/// <summary>What the board expects of a season. Only the first six stand in order of difficulty.</summary>
public enum TeamGoal { none, permanence, quiet_zone, playoff, semifinal, title, final_four, qualify, top16 }

/// <summary>None: not derived from the reputation yet.</summary>
public enum N_ACADEMY_LEVEL { None, Regular, Normal, Good }

public enum N_RIVALRY_TYPE { None, Historical, Derbi }
