namespace Benchside.Logic;

/// <summary>Runs the steps of a season in their order, and saves the game.</summary>
public sealed partial class Manager_Global : Manager_Base;
