namespace Benchside.Database;

/// <summary>What leader lists and records count.</summary>
public enum BplayerStatType
{
    None,
    Score,
    Rebounds,
    Assists,
    Performance_Index_Rating,
    Steals,
    Blocks,
    Free_Throws_Made,
    Two_Points_Made,
    Three_Points_Made,
}
