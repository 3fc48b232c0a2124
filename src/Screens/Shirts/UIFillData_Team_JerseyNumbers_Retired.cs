namespace Benchside.Screens;

/// <summary>Somebody whose number the club has retired or may retire: a player of today, or one of whom only the record is left.</summary>
public sealed record ShirtLegend(CTEAM Team, CBplayer? Player, CRetired_jersey_number? Record, CRetired_jersey_number_points? Points)
{
    public bool IsRetired => Record is { is_number_retired: true };

    /// <summary>-1 when he never wore one.</summary>
    public int Number => IsRetired ? Record!.dorsal_retired : Points?.last_dorsal ?? Player?.Data.dorsal ?? -1;

    /// <summary>Those of whom nothing but the shirt is known are the greatest.</summary>
    public int Total => Points is not null ? DAO_Retired_jersey_number_points.GetPoints_Total(Points)
        : Record is { is_number_retired: true, id_bplayer: < 1 } ? MaxPoints : 0;

    public static int MinPoints => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MinRetirePoints);

    public static int MaxPoints => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MaxPoints);

    /// <summary>Where he plays now.</summary>
    public string Place => Player is null ? LocaleManager.getLiteral("_ui_jerseynumbers_career_over")
        : Player.Data.id_team == Team.id ? LocaleManager.getLiteral("_ui_jerseynumbers_plays_here")
        : DAO_TEAM.GetTeam(Player.Data.id_team) is { } club ? RichText.Escape(club.name) : LocaleManager.getLiteral("_ui_jerseynumbers_no_club");

    public long IdBplayer => Player?.id ?? Record?.id_bplayer ?? 0;

    public static ShirtLegend Of(CTEAM team, CRetired_jersey_number record) =>
        new(team, DAO_Bplayer.GetBplayer(record.id_bplayer), record, DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(team.id, record.id_bplayer));
}

/// <summary>The numbers that the club has retired, and those whom it may honour next.</summary>
public sealed class UIFillData_Team_JerseyNumbers_Retired : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Bplayer manager_bplayer = null!;

    private CTEAM? team;
    private ShirtLegend? selected;

    /// <summary>The banners below the roof, a row of them at a time.</summary>
    public required ScrollList<ShirtLegend[], UIFillData_Team_JerseyNumbers_Retired_Grid> Banners { get; init; }

    public required ScrollList<ShirtLegend, UIFillData_team_JerseyNumbers_Retired_Row> Candidates { get; init; }

    public required UIPart_RetiredJerseyNumber_Info Details { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_JerseyNumber_Updated>(OnJerseyNumberUpdated);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_JerseyNumber_Updated>(OnJerseyNumberUpdated);

    private void OnJerseyNumberUpdated(GameEvent_JerseyNumber_Updated e) => FillData(team);

    public void FillData(CTEAM? team)
    {
        this.team = team;
        if (team is null)
            return;
        var candidates = GetCandidates(team);
        var retired = DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, true).ConvertAll(record => ShirtLegend.Of(team, record));
        selected = candidates.Concat(retired).FirstOrDefault(legend => legend.IdBplayer > 0 && legend.IdBplayer == selected?.IdBplayer) ?? candidates.FirstOrDefault() ?? retired.FirstOrDefault();
        Candidates.Items = candidates;
        Banners.Items = [.. retired.Chunk(UIFillData_Team_JerseyNumbers_Retired_Grid.Across)];
        Details.SetUp(selected);
    }

    /// <summary>Who did most comes first.</summary>
    private List<ShirtLegend> GetCandidates(CTEAM team) =>
    [
        .. manager_bplayer.RetireNumber_GetPointsFromTeam(team.id)
            .Select(points => new ShirtLegend(team, DAO_Bplayer.GetBplayer(points.id_bplayer), DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(team.id, points.id_bplayer), points))
            .Where(legend => !legend.IsRetired && (legend.Player is { } player ? player.Data is { junior: false, temporal_ascension: false } : legend.Record?.RetiredBplayer is not null))
            .OrderByDescending(legend => legend.Total),
    ];

    public void Fill(UIFillData_Team_JerseyNumbers_Retired_Grid row, ShirtLegend[] legends) => row.SetUp(legends, selected, Select);

    public void Fill(UIFillData_team_JerseyNumbers_Retired_Row row, ShirtLegend legend) => row.SetUp(legend, legend == selected, Select);

    private void Select(ShirtLegend legend)
    {
        selected = legend;
        Candidates.Refill();
        Banners.Refill();
        Details.SetUp(legend);
    }
}

/// <summary>A row of banners.</summary>
public sealed class UIFillData_Team_JerseyNumbers_Retired_Grid : Component
{
    public const int Across = 5;

    private ShirtLegend[] legends = [];
    private Action<ShirtLegend>? OnJerseySelected;

    public required IReadOnlyList<(Button Button, Image Banner)> Boxes { get; init; }

    protected override void OnCreated()
    {
        for (int i = 0; i < Boxes.Count; i++)
        {
            int chosen = i;
            Boxes[i].Button.Clicked += () => OnJerseySelected?.Invoke(legends[chosen]);
        }
    }

    public void SetUp(ShirtLegend[] shown, ShirtLegend? selected, Action<ShirtLegend> onSelected)
    {
        (legends, OnJerseySelected) = (shown, onSelected);
        for (int i = 0; i < Boxes.Count; i++)
        {
            var (button, banner) = Boxes[i];
            button.Object.Active = i < shown.Length;
            if (i >= shown.Length)
                continue;
            button.Object.Get<Panel>()!.IsOn = shown[i] == selected;
            ShirtBanner.Show(banner, shown[i].Team, shown[i].Record!);
        }
    }
}

internal static class ShirtBanner
{
    public static void Show(Image banner, CTEAM team, CRetired_jersey_number record)
    {
        var numbers = new Team_JerseyNumbers_Helper();
        numbers.SetUp(team, () => banner.Picture = RetiredShirts.Paint(team, record, numbers));
    }
}

/// <summary>Somebody who may be honoured one day, and how near he has come.</summary>
public sealed class UIFillData_team_JerseyNumbers_Retired_Row : VarnoBehaviour
{
    private ShirtLegend? legend;
    private Action<ShirtLegend>? OnButton_Callback;

    public required Button Button_Select { get; init; }

    public required Text Text_bPlayerDorsal { get; init; }

    public required UIPart_PastBplayer Part_Bplayer { get; init; }

    /// <summary>Where he plays now.</summary>
    public required Text Text_Club { get; init; }

    public required Slider Slider_PointStars { get; init; }

    public required Text Text_Points { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Select.Clicked += () => OnButton_Callback?.Invoke(legend!);
    }

    public void SetUp(ShirtLegend shown, bool isSelected, Action<ShirtLegend> onSelected)
    {
        (legend, OnButton_Callback) = (shown, onSelected);
        Part_Bplayer.SetUp(shown.IdBplayer, shown.Record?.id_retired_bplayer ?? 0);
        Text_bPlayerDorsal.Value = shown.Number < 0 ? "-" : $"{shown.Number}";
        Text_Club.Value = shown.Place;
        Slider_PointStars.SetRange(0, ShirtLegend.MaxPoints);
        Slider_PointStars.SetQuietly(Math.Min(shown.Total, ShirtLegend.MaxPoints));
        Slider_PointStars.Colour = shown.Total > ShirtLegend.MinPoints ? "gold" : "muted";
        Text_Points.Value = LocaleManager.formatNumber(shown.Total);
        Object.Get<Panel>()!.IsOn = isSelected;
    }
}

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
        Text_Total.Value = LocaleManager.formatNumber(shown.Total);
        Slider_PointStars.SetQuietly(Stars * Math.Min(1f, (float)shown.Total / ShirtLegend.MaxPoints));
        bool isMine = DAO_TEAM.GetMyTeam()?.id == shown.Team.id;
        Button_UnlockNumber.Object.Active = isMine && shown.IsRetired;
        Button_RetireJerseyNumber.Object.Active = isMine && !shown.IsRetired;
        Button_RetireJerseyNumber.IsInteractable = isMine && manager_Bplayer.RetireNumber_CanRetireBplayer(shown.Team.id, shown.IdBplayer);
        Text_Hint.Value = Hint(shown);
    }

    private void ShowPoints(CRetired_jersey_number_points? points)
    {
        (int Count, int Points)[] merits = points is null ? new (int, int)[Awards.Count] :
        [
            (points.seasons, DAO_Retired_jersey_number_points.GetPoints_Seasons(points)), (points.title_number, DAO_Retired_jersey_number_points.GetPoints_Titles(points)),
            (points.month_best_stat, DAO_Retired_jersey_number_points.GetPoints_MonthBestStat(points)), (points.month_mvp, DAO_Retired_jersey_number_points.GetPoints_MonthMVP(points)),
            (points.season_best_stat, DAO_Retired_jersey_number_points.GetPoints_SeasonBestStat(points)), (points.season_mvp, DAO_Retired_jersey_number_points.GetPoints_SeasonMVP(points)),
            (0, points.historic_extra_points),
        ];
        foreach (var (texts, merit) in Awards.Zip(merits))
            (texts.Number.Value, texts.Points.Value) = (merit.Count == 0 ? "" : LocaleManager.formatNumber(merit.Count), merit.Points == 0 ? "-" : LocaleManager.formatNumber(merit.Points));
    }

    private static string Hint(ShirtLegend shown)
    {
        if (shown.IsRetired)
            return string.IsNullOrEmpty(shown.Record!.years) ? "" : LocaleManager.getLiteral("_ui_jerseynumbers_retired_in", new Dictionary<string, string> { ["year"] = shown.Record.years });
        string key = shown.Player?.Data.id_team == shown.Team.id ? "_ui_jerseynumbers_hint_plays_here"
            : shown.Total <= ShirtLegend.MinPoints ? "_ui_jerseynumbers_hint_points"
            : DAO_Retired_jersey_number.GetRetired_FromJerseyNumber(shown.Team.id, shown.Number) is not null ? "_ui_jerseynumbers_hint_taken"
            : DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(shown.Team.id, false).Count >= DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MaxRetiredBplayers) ? "_ui_jerseynumbers_hint_full" : "_ui_jerseynumbers_hint_legend";
        return LocaleManager.getLiteral(key, new Dictionary<string, string> { ["points"] = LocaleManager.formatNumber(ShirtLegend.MinPoints) });
    }

    private void OnButton_RetireJerseyNumber()
    {
        var chosen = legend!;
        bool isGreat = chosen.Total * 2 >= ShirtLegend.MinPoints + ShirtLegend.MaxPoints;
        Ask(isGreat ? "_ui_jerseynumbers_retire_confirmation_ok" : "_ui_jerseynumbers_retire_confirmation_poor", () => manager_Bplayer.RetireNumber_RetireBplayerNumber(chosen.Team.id, chosen.IdBplayer, true));
    }

    private void OnButton_UnlockNumber()
    {
        var record = legend!.Record!;
        Ask("_ui_jerseynumbers_retire_confirmation_discard_bplayer", () => manager_Bplayer.RetireNumber_DiscardRetiredBplayerNumber(record, true));
    }

    private void Ask(string question, Func<bool> act) => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(question), answer =>
    {
        if (answer && !act())
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_jerseynumbers_retire_confirmation_fail"));
    });
}
