namespace Benchside.Logic;

/// <summary>The life of the players: mood, injuries, honours, shirts, retirement.</summary>
public sealed partial class Manager_Bplayer : Manager_Base
{
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
}
