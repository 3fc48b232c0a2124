namespace Benchside.Logic;

/// <summary>Moves the game's date from day to day.</summary>
public sealed partial class Manager_Time : Manager_Base;
