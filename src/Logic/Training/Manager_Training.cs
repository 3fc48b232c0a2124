namespace Benchside.Logic;

/// <summary>What players learn and lose from day to day, and how tired matches leave them.</summary>
public sealed partial class Manager_Training : Manager_Base
{
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;

    /// <summary>Every attribute of a player that is looked at, in its own order.</summary>
    public static readonly IReadOnlyList<BplayerParamType> parameters = Enum.GetValues<BplayerParamType>();
}
