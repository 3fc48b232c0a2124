namespace Benchside.Database;

/// <summary>How a player is written, and what follows from his age and origin.</summary>
public static partial class DAO_Bplayer
{
    public static string GetPlayerName(CBplayer bplayer) => bplayer.name ?? "";

    public static string GetPlayerSurName(CBplayer? bplayer) => throw new NotImplementedException();

    public static string GetPlayerNickName(CBplayer? bplayer) => throw new NotImplementedException();

    public static string GetPlayerFullName(CBplayer bplayer) => throw new NotImplementedException();

    /// <param name="uiType">The screen that a click opens for him.</param>
    public static string GetPlayerFullNameLink(CBplayer? bplayer, string uiType) => throw new NotImplementedException();

    public static string GetPlayerNickNameLink(CBplayer? bplayer, string uiType) => throw new NotImplementedException();

    public static string GetPositionName(N_BPLAYER_POSITION pos) => throw new NotImplementedException();

    public static string GetPositionAcronym(N_BPLAYER_POSITION pos) => throw new NotImplementedException();

    public static string GetParameterName(BplayerParamType bplayer_parameter) => throw new NotImplementedException();

    /// <summary>"1.98 m".</summary>
    public static string GetBplayerHeight(CBplayer bPlayer) => throw new NotImplementedException();

    public static int GetBplayerRetiredAge(CBplayer bPlayer) => throw new NotImplementedException();

    public static int GetSeasonsLeftBeforeRetirement(CBplayer player) => throw new NotImplementedException();

    /// <summary>Whether a junior plays his last season as one; asked only in the season's first month.</summary>
    public static bool IsJuniorEndingAge(CBplayer player) => throw new NotImplementedException();

    public static bool IsYoungStar(CBplayer bplayer) => throw new NotImplementedException();
}
