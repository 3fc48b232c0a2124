namespace Benchside.Logic;

/// <summary>Makes a new game from the choices of its wizard.</summary>
public sealed partial class Manager_CreateGame : Manager_Base;
