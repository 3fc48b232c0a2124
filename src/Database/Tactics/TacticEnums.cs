namespace Benchside.Database;

/// <summary>The pace of a club's attack.</summary>
public enum N_TACTICS_OFFENSIVE { None, SlowPossessions, NormalPossessions, FastPossessions }

public enum N_TACTICS_DEFENSIVE { None, Individual, Zone }

public enum N_TACTICS_AGGRESSIVENESS { None, Low, Normal, High }

/// <summary>How far up the court a man-to-man defence begins.</summary>
public enum N_TACTICS_DEFENSIVE_PRESSURE
{
    None,
    OneVsOne_NormalPressure,
    OneVsOne_MidfieldPressure,
    OneVsOne_ThreeQuartersFieldPressure,
    OneVsOne_AllFieldPressure,
}

/// <summary>The shape of a zone defence, from the front line to the basket.</summary>
public enum N_TACTICS_DEFENSIVE_ZONE_TYPE { ZoneNone = 1, Zone131, Zone212, Zone23, Zone32 }

/// <summary>How a play ends.</summary>
public enum N_TACTICS_ATTACK_TYPE { TwoPointThrow = 1, ThreePointThrow, Penetration }

public enum N_TACTICS_ATTACK_TYPE_VERSION { NORMAL = 1, PICKANDROLL, ISOLATION, POSTUPLOW, POSTUPHIGH }

/// <summary>The pace of one play.</summary>
public enum N_TACTICS_ATTACK_POSSESSION { Slow = 1, Medium, Fast }
