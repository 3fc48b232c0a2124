namespace Benchside.Screens;

/// <summary>What a manager wants to know on every page: his club, the next match, the date and the money, or what a college recruits with.</summary>
public sealed class UIPart_FrameSummary : VarnoBehaviour, IFIllData_Void
{
    public required Text Text_Team { get; init; }

    public required Text Text_NextMatch { get; init; }

    public required Text Text_Date { get; init; }

    public required Text Text_Money { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefresh);
        EventManager.AddListener<GameEvent_Finances_MoneyChange>(OnMoneyChange);
        EventManager.AddListener<GameEvent_Slider_End>(OnSliderEnd);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefresh);
        EventManager.RemoveListener<GameEvent_Finances_MoneyChange>(OnMoneyChange);
        EventManager.RemoveListener<GameEvent_Slider_End>(OnSliderEnd);
    }

    private void OnRefresh(GameEvent_RefreshUI e) => FillData();

    private void OnMoneyChange(GameEvent_Finances_MoneyChange e) => FillData();

    /// <summary>With simple finances a slider moves money between the budgets.</summary>
    private void OnSliderEnd(GameEvent_Slider_End e) => FillData();

    public void FillData()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        var today = DAO_Save_game.GetCurrentDate();
        Text_Team.Value = DAO_TEAM.GetTeamNameLink(team.id, LinkTargets.Club);
        Text_Date.Value = $"{LocaleManager.formatWeekDayShort(today)}, {LocaleManager.formatDateLong(today)}";
        Text_NextMatch.Value = Manager_NCAA.AreOpponentsOpen(team) ? LocaleManager.getLiteral("_ui_frame_opponents_open")
            : DAO_Match.GetNextMatchWithOffset(team.id, 0) is { } next ? Describe(next, team, today) : "-";
        bool hasBudget = DAO_Team_finances.IsSimple;
        if (hasBudget && DAO_TEAM.IsNCAATeam(team.id))
        {
            string points = LocaleManager.formatNumber(Math.Max(0, DAO_Team_ncaa_recruiting.GetMyTeamRemainingRecruitingPoints()));
            Text_Money.Value = Theme.IsHandheld ? $"{LocaleManager.getLiteral("_ui_recruiting_points")}: {points}" : points;
            Text_Money.Explain(LocaleManager.getLiteral("_ui_recruiting_points_use"));
            return;
        }
        if (DAO_Team_finances.GetTeamFinancesFromTeam(team.id) is not { } finances)
        {
            Text_Money.Value = "-";
            return;
        }
        long money = hasBudget ? DAO_Team_finances.GetBudgetTransfers(finances) : DAO_Team_finances.GetMyTeamMoney();
        Text_Money.Value = LocaleManager.formatMoney(money);
        Text_Money.Colour = money < 0 ? "bad" : "good";
    }

    private static string Describe(CMatch match, CTEAM team, DateTime today)
    {
        bool isHome = match.id_team_a == team.id;
        string opponent = DAO_TEAM.GetTeamNameShortLink(isHome ? match.id_team_b : match.id_team_a, LinkTargets.Club);
        int days = (match.date.Date - today.Date).Days;
        string when = days < 1 ? LocaleManager.getLiteral("_ui_common_today") : LocaleManager.formatDate(match.date, shortformat: true);
        string where = UIPart_Match_FromTeamPerspective.IsNeutral(match) ? "_ui_frame_against" : isHome ? "_ui_frame_home_to" : "_ui_frame_away_at";
        return $"{when}, {LocaleManager.getLiteral(where, "team", opponent)}";
    }
}
