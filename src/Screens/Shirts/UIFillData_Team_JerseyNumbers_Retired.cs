namespace Benchside.Screens;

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
        selected = candidates.Concat(retired).FirstOrDefault(legend => legend.IdBplayer > 0 && legend.IdBplayer == selected?.IdBplayer)
            ?? candidates.FirstOrDefault() ?? retired.FirstOrDefault();
        Candidates.Items = candidates;
        Banners.Items = [.. retired.Chunk(UIFillData_Team_JerseyNumbers_Retired_Grid.Across)];
        Details.SetUp(selected);
    }

    /// <summary>Who did most comes first.</summary>
    private List<ShirtLegend> GetCandidates(CTEAM team) =>
    [
        .. manager_bplayer.RetireNumber_GetPointsFromTeam(team.id)
            .Select(points => new ShirtLegend(team, DAO_Bplayer.GetBplayer(points.id_bplayer),
                DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(team.id, points.id_bplayer), points))
            .Where(legend => !legend.IsRetired
                && (legend.Player is { } player ? player.Data is { junior: false, temporal_ascension: false } : legend.Record?.RetiredBplayer is not null))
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
            shown[i].ShowBanner(banner);
        }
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
