namespace Benchside.Screens;

/// <summary>What somebody has done for the club, and what can be done with his number.</summary>
public sealed class UIPart_RetiredJerseyNumber_Info : VarnoBehaviour
{
    private const int Stars = 5;

    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private ShirtLegend? legend;

    /// <summary>Hidden while there is nobody.</summary>
    public required Component Panel_Details { get; init; }

    public required Text Text_bPlayerDorsal { get; init; }

    public required UIPart_PastBplayer Part_Bplayer { get; init; }

    public required Text Text_Club { get; init; }

    /// <summary>Seasons, titles, months and seasons as the best: how often, and the points for it.</summary>
    public required IReadOnlyList<(Text Number, Text Points)> Awards { get; init; }

    public required Text Text_Total { get; init; }

    public required Slider Slider_PointStars { get; init; }

    /// <summary>What is still missing.</summary>
    public required Text Text_Hint { get; init; }

    public required Button Button_RetireJerseyNumber { get; init; }

    public required Button Button_UnlockNumber { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_RetireJerseyNumber.Clicked += OnButton_RetireJerseyNumber;
        Button_UnlockNumber.Clicked += OnButton_UnlockNumber;
    }

    public void SetUp(ShirtLegend? shown)
    {
        legend = shown;
        Panel_Details.Object.Active = shown is not null;
        if (shown is null)
            return;
        Part_Bplayer.SetUp(shown.IdBplayer, shown.Record?.id_retired_bplayer ?? 0);
        Text_bPlayerDorsal.Value = shown.Number < 0 ? "-" : $"{shown.Number}";
        Text_Club.Value = shown.Place;
        ShowPoints(shown.Points);
        Text_Total.Value = LocaleManager.getLiteral("_ui_jerseynumbers_points_of", "points", LocaleManager.formatNumber(shown.Total), "needed",
            LocaleManager.formatNumber(ShirtLegend.MinPoints));
        Slider_PointStars.SetQuietly(Stars * Math.Min(1f, (float)shown.Total / ShirtLegend.MaxPoints));
        bool isMine = DAO_TEAM.IsMyTeam(shown.Team.id);
        Button_UnlockNumber.Object.Active = isMine && shown.IsRetired;
        Button_RetireJerseyNumber.Object.Active = isMine && !shown.IsRetired;
        Button_RetireJerseyNumber.IsInteractable = isMine && manager_Bplayer.RetireNumber_CanRetireBplayer(shown.Team.id, shown.IdBplayer);
        Text_Hint.Value = Hint(shown);
    }

    private void ShowPoints(CRetired_jersey_number_points? points)
    {
        (int Count, int Points)[] merits = points is null ? new (int, int)[Awards.Count] :
        [
            (points.seasons, DAO_Retired_jersey_number_points.GetPoints_Seasons(points)),
            (points.title_number, DAO_Retired_jersey_number_points.GetPoints_Titles(points)),
            (points.month_best_stat, DAO_Retired_jersey_number_points.GetPoints_MonthBestStat(points)),
            (points.month_mvp, DAO_Retired_jersey_number_points.GetPoints_MonthMVP(points)),
            (points.season_best_stat, DAO_Retired_jersey_number_points.GetPoints_SeasonBestStat(points)),
            (points.season_mvp, DAO_Retired_jersey_number_points.GetPoints_SeasonMVP(points)),
            (0, points.historic_extra_points),
        ];
        foreach (var (texts, merit) in Awards.Zip(merits))
            (texts.Number.Value, texts.Points.Value) = (merit.Count == 0 ? "" : $"{LocaleManager.formatNumber(merit.Count)} ×",
                merit.Points == 0 ? "-" : LocaleManager.formatNumber(merit.Points));
    }

    private static string Hint(ShirtLegend shown)
    {
        if (shown.IsRetired)
            return string.IsNullOrEmpty(shown.Record!.years) ? ""
                : LocaleManager.getLiteral("_ui_jerseynumbers_retired_in", new Dictionary<string, string> { ["year"] = shown.Record.years });
        string key = shown.Player?.Data.id_team == shown.Team.id ? "_ui_jerseynumbers_hint_plays_here"
            : shown.Total <= ShirtLegend.MinPoints ? "_ui_jerseynumbers_hint_points"
            : DAO_Retired_jersey_number.GetRetired_FromJerseyNumber(shown.Team.id, shown.Number) is not null ? "_ui_jerseynumbers_hint_taken"
            : DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(shown.Team.id, false).Count
                >= DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MaxRetiredBplayers) ? "_ui_jerseynumbers_hint_full" : "_ui_jerseynumbers_hint_legend";
        return LocaleManager.getLiteral(FrameTemplates.Worded(key), "points", LocaleManager.formatNumber(ShirtLegend.MinPoints));
    }

    private void OnButton_RetireJerseyNumber()
    {
        var chosen = legend!;
        bool isGreat = chosen.Total * 2 >= ShirtLegend.MinPoints + ShirtLegend.MaxPoints;
        Ask(isGreat ? "_ui_jerseynumbers_retire_confirmation_ok" : "_ui_jerseynumbers_retire_confirmation_poor",
            () => manager_Bplayer.RetireNumber_RetireBplayerNumber(chosen.Team.id, chosen.IdBplayer, true));
    }

    private void OnButton_UnlockNumber()
    {
        var record = legend!.Record!;
        Ask("_ui_jerseynumbers_retire_confirmation_discard_bplayer", () => manager_Bplayer.RetireNumber_DiscardRetiredBplayerNumber(record, true));
    }

    private void Ask(string question, Func<bool> act) =>
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(FrameTemplates.Worded(question)), answer =>
        {
            if (answer && !act())
                module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_jerseynumbers_retire_confirmation_fail"));
        });
}
