using System.Globalization;

namespace Benchside.Database;

/// <summary>How a player is written, and what follows from his age and character.</summary>
public static partial class DAO_Bplayer
{
    public static string GetPlayerName(CBplayer bplayer) => bplayer.name ?? "";

    public static string GetPlayerSurName(CBplayer? bplayer) =>
        (bplayer is { invented_data: true } ? bplayer.surname_invented : bplayer?.surname) ?? "";

    public static string GetPlayerNickName(CBplayer? bplayer) =>
        (bplayer is { invented_data: true } ? bplayer.nickname_invented : bplayer?.nickname) ?? "";

    public static string GetPlayerFullName(CBplayer bplayer) => $"{bplayer.name} {GetPlayerSurName(bplayer)}";

    /// <param name="uiType">The screen that a click opens for him.</param>
    public static string GetPlayerFullNameLink(CBplayer? bplayer, string uiType) =>
        bplayer is null ? "" : LocaleManager.FormatTextWithLink(uiType, RichText.Escape(GetPlayerFullName(bplayer)), bplayer.id);

    public static string GetPlayerNickNameLink(CBplayer? bplayer, string uiType) =>
        bplayer is null ? "" : LocaleManager.FormatTextWithLink(uiType, RichText.Escape(GetPlayerNameInTeam(bplayer)), bplayer.id);

    public static string GetPlayerInitialLink(CBplayer bplayer, string uiType) =>
        LocaleManager.FormatTextWithLink(uiType, RichText.Escape(WithInitial(bplayer)), bplayer.id);

    /// <summary>His nickname, with the initial where a team-mate is called the same.</summary>
    public static string GetPlayerNameInTeam(CBplayer bplayer)
    {
        string name = GetPlayerNickName(bplayer);
        bool hasNamesake = bplayer.Data.id_team > 0 && DB.Bplayer_data.WithId_team(bplayer.Data.id_team).Any(other =>
            other.id_bplayer != bplayer.id && other.junior == bplayer.Data.junior && GetPlayerNickName(GetBplayer(other.id_bplayer)) == name);
        return hasNamesake ? WithInitial(bplayer) : name;
    }

    /// <summary>"J. HALE".</summary>
    public static string WithInitial(CBplayer bplayer) => $"{StringInfo.GetNextTextElement(GetPlayerName(bplayer))}. {GetPlayerNickName(bplayer)}";

    public static string GetPositionName(N_BPLAYER_POSITION pos) => LocaleManager.getLiteral($"_ui_bplayer_position_{pos}");

    public static string GetPositionAcronym(N_BPLAYER_POSITION pos) => LocaleManager.getLiteral($"_ui_bplayer_positionAcronym_{pos}");

    /// <summary>An aptitude has the name of its position.</summary>
    public static string GetParameterName(BplayerParamType bplayer_parameter) =>
        bplayer_parameter is >= BplayerParamType.point_guard and <= BplayerParamType.center
            ? GetPositionName(bplayer_parameter - BplayerParamType.point_guard + N_BPLAYER_POSITION.PointGuard)
            : LocaleManager.getLiteral($"_ui_bplayer_{bplayer_parameter}");

    /// <summary>"1.98 m", in whole centimetres. Cut after the division, 209 would lose one.</summary>
    public static string GetBplayerHeight(CBplayer bPlayer) =>
        LocaleManager.getLiteral("_ui_common_metres", "number",
            LocaleManager.formatNumber(MathF.Floor(bPlayer.height) / 100, 2, LocaleManager.RoundNumberType.round));

    /// <summary>Character and class let a player go on for some years after the first possible age.</summary>
    public static int GetBplayerRetiredAge(CBplayer bPlayer)
    {
        var data = bPlayer.Data;
        float character = (data.ambition + data.loyalty + data.temper + data.experience + data.leadership + data.resistance) / 6;
        int margin = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Margin_RetiredAge);
        int age = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_RetiredAge) + (int)(character * margin / 100);
        return character <= 75 ? age : age + GetBplayerAverageWithoutCurrentState(bPlayer) switch { > 90 => 2, > 85 => 1, _ => 0 };
    }

    public static int GetSeasonsLeftBeforeRetirement(CBplayer player) => GetBplayerRetiredAge(player) - AgeNextJanuary(player);

    /// <summary>Whether this is a junior's last season as one. True only in the season's first month, when it is announced.</summary>
    public static bool IsJuniorEndingAge(CBplayer player) =>
        (DAO_Save_game.GetCurrentDate() - DAO_Save_game.GetInitialSeasonDate()).TotalDays <= 30
        && player.Data is { junior: true } or { temporal_ascension: true }
        && AgeNextJanuary(player) >= (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_MaxAge);

    public static bool IsYoungStar(CBplayer bplayer) =>
        GetBplayerAgeNumeric(bplayer) <= (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_YoungStar_MaxAge)
        && bplayer.Data.progression >= (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_YoungStar_MinProgression);

    private static int AgeNextJanuary(CBplayer player) =>
        GetBplayerAgeNumeric_OnDate(player, new DateTime(DAO_Save_game.GetCurrentDate().Year + 1, 1, 1));
}
