namespace Benchside.Logic;

/// <summary>The managers that the player made, the first of whom is the current one.</summary>
public sealed partial class Manager_User : Manager_Base;
