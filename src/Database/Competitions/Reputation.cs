namespace Benchside.Database;

/// <summary>How far the name of a club or a conference reaches.</summary>
public enum Reputation { unknown, local, national, continental, worldwide }
