namespace Benchside.Database;

/// <summary>Whose rules a league plays by.</summary>
public enum N_RULE_TYPE { None, FIBA, NBA, NCAA }

/// <summary>A manager stays with the club that he chose; a career may move on to others.</summary>
public enum N_GAME_MODE_TYPE { None, Manager, Career }

/// <summary>Why the game ended for the manager.</summary>
public enum N_GAME_OVER { None, Bankruptcy, Objectives, Trust_fans, Trust_bplayers, Resign }

public enum N_GAME_DIFFICULTY { None, EASY, MEDIUM, HARD }
