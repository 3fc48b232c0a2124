namespace Benchside.Database;

/// <summary>What the user has found out about a player.</summary>
public static partial class DAO_Bplayer
{
    public static bool CanUserSeeBplayerData(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>His interest in the user's club.</summary>
    public static bool CanUserSeePlayerInterest(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>Asked of juniors.</summary>
    public static bool CanUserSeePlayerAverage(CBplayer bplayer) => throw new NotImplementedException();

    /// <summary>Asked of juniors and recruits.</summary>
    public static bool CanUserSeePlayerProjection(CBplayer bplayer) => throw new NotImplementedException();
}
