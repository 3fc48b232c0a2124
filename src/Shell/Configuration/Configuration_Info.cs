namespace Benchside.Shell;

/// <summary>The help on screens and popups, and who of the staff gives it. What has no text has no help.</summary>
public sealed class Configuration_Info : Configuration_Base
{
    /// <param name="employee">None: the president speaks.</param>
    /// <param name="info_literal">Key of the text. With "_nba" or "_junior" after it, it may have forms of its own.</param>
    public sealed record InfoPack(N_EMPLOYEE_TYPE employee, string info_literal);

    public Dictionary<UI_TYPE, InfoPack> screensInfo { get; init; } = [];

    public Dictionary<UI_POPUP, InfoPack> popupsInfo { get; init; } = [];

    public bool HasInfoToShow(UI_TYPE uiType) => GetTranslatedInfoFromScreen(uiType, "").Length > 0;

    public bool HasInfoPopupToShow(UI_POPUP uiType) => GetTranslatedInfoFromPopup(uiType).Length > 0;

    public N_EMPLOYEE_TYPE GetEmployeeFromScreen(UI_TYPE uiType) => screensInfo.GetValueOrDefault(uiType)?.employee ?? N_EMPLOYEE_TYPE.None;

    public N_EMPLOYEE_TYPE GetEmployeeFromPopup(UI_POPUP uiType) => popupsInfo.GetValueOrDefault(uiType)?.employee ?? N_EMPLOYEE_TYPE.None;

    /// <param name="sufix">"_junior" for the juniors' version of a screen.</param>
    public string GetTranslatedInfoFromScreen(UI_TYPE uiType, string sufix) => Text(screensInfo.GetValueOrDefault(uiType), sufix);

    public string GetTranslatedInfoFromPopup(UI_POPUP uiType) => Text(popupsInfo.GetValueOrDefault(uiType), "");

    /// <summary>The most particular text that there is.</summary>
    private static string Text(InfoPack? info, string sufix)
    {
        if (info is null)
            return "";
        long mine = DAO_TEAM.GetMyTeam()?.id ?? 0;
        string rules = DAO_TEAM.IsNBATeam(mine) ? "_nba" : DAO_TEAM.IsNCAATeam(mine) ? "_ncaa" : "", key = info.info_literal;
        foreach (string form in new[] { rules + sufix, sufix, rules, "" })
            if (LocaleManager.existsLiteral(key + form) && LocaleManager.getLiteral(key + form) is { Length: > 0 } text)
                return text;
        return "";
    }
}
