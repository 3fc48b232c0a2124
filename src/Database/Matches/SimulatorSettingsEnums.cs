namespace Benchside.Database;

/// <summary>How many times faster than real time a live match runs.</summary>
public enum SettingsSpeed { normal = 1, fast = 3, veryFast = 9, superFast = 15 }

public enum SettingsReplacements { manual, automatic }

/// <summary>Which key situations of a live match the user decides.</summary>
public enum SettingsCoachIntervention { none, keyMoves, extensive }
