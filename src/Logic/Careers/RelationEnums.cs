namespace Benchside.Logic;

/// <summary>Whom the manager must get on with.</summary>
public enum RelationType { board, fans, bplayers }

public enum RelationState { very_low, low, normal, good, very_good }

/// <summary>What the reputation of a season is made of.</summary>
public enum ManagerEvaluationAchievement { None, CoachMonth, CoachYear, CompetitionWin, Objective, Wins }
