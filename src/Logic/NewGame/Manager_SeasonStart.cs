namespace Benchside.Logic;

/// <summary>Opens a new season, with the old club or another one.</summary>
public sealed partial class Manager_SeasonStart : Manager_Base;
