namespace Benchside.Database;

/// <summary>The kinds of a block of seats, each the next step of the one before. None: still being built.</summary>
public enum N_ARENA_STAND_TYPE { None, General, Tribune, VIP }

public enum N_ARENA_EQUIPMENT_TYPE { None, Parking, DressingRoom, Lighting, Scoreboard, Museum }

/// <summary>A ticket for a match costs the usual until the player sets a price of his own.</summary>
public enum N_ARENA_TICKET_TYPE { None, Match, SeasonPass, MatchAtOwnPrice }
