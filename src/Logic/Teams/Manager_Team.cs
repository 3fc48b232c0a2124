namespace Benchside.Logic;

/// <summary>The number of matches that a club played and won.</summary>
public readonly record struct TeamMatchesWins(int matches, int wins);

/// <summary>The life of the clubs: names, records, relations and offers to the manager.</summary>
public sealed partial class Manager_Team : Manager_Base
{
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
}
