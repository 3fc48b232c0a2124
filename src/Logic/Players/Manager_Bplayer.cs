namespace Benchside.Logic;

/// <summary>The life of the players: mood, injuries, honours, shirts, retirement.</summary>
public sealed partial class Manager_Bplayer : Manager_Base
{
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Training manager_Training = null!;
    [GetDependency] private readonly Manager_News manager_News = null!;
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Module_Popups? module_Popups = null;
}
