namespace Benchside.Screens;

/// <summary>Which list of the market is shown, and whom of it. The choice outlives the page and the game.</summary>
public sealed class UIFillData_Team_MarketTransfer_TopFilter : VarnoBehaviour, IFIllData_TEAM
{
    private static N_TRANSFERS_MARKET_TYPE market_type;

    /// <summary>At first those as good as the club; all where there is nobody.</summary>
    private static int index_interval_average = -1;
    private static bool isIntervalChosen;

    /// <summary>The club that saw the page last; another one begins anew.</summary>
    private static long id_team;
    private static N_BPLAYER_POSITION position;

    [GetDependency] private readonly Module_Popups module_Popups = null!;

    static UIFillData_Team_MarketTransfer_TopFilter() => Statics.OnReset(() =>
        (market_type, index_interval_average, isIntervalChosen, id_team, position) = (N_TRANSFERS_MARKET_TYPE.None, -1, false, 0, N_BPLAYER_POSITION.None));

    public required Button Button_MarketType { get; init; }

    public required Button Button_Average { get; init; }

    public required Button Button_Position { get; init; }

    public required UIPart_Transfers_Market_Type Transfers_MarketType_Part { get; init; }

    public required Text Text_Average { get; init; }

    public required Text Text_Position { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_MarketType.Clicked += () => module_Popups.ShowPopup_SelectMarketType(type => Update(() =>
        {
            market_type = type;
            WidenWhenEmpty();
        }), market_type);
        Button_Average.Clicked += () => module_Popups.ShowPopup_SelectIntervalAverage(
            interval => Update(() => (index_interval_average, isIntervalChosen) = (interval, true)), index_interval_average);
        Button_Position.Clicked += () => module_Popups.ShowPopup_SelectPosition(chosen => Update(() => position = chosen), position);
    }

    public void FillData(CTEAM? team)
    {
        if (team is null)
            return;
        bool isCollege = DAO_TEAM.IsNCAATeam(team.id);
        // A college has one list only.
        Button_MarketType.Object.Active = !isCollege;
        market_type = isCollege ? N_TRANSFERS_MARKET_TYPE.FreeAgents
            : market_type == N_TRANSFERS_MARKET_TYPE.None ? N_TRANSFERS_MARKET_TYPE.Transferables : market_type;
        if (id_team != team.id)
        {
            (index_interval_average, isIntervalChosen, id_team) = (DAO_TEAM.GetIndexIntervalFromAverage(team.id), false, team.id);
            WidenWhenEmpty();
        }
        Update(() => { });
    }

    private static void WidenWhenEmpty()
    {
        if (!isIntervalChosen && DAO_TEAM.GetTeam(id_team) is { } team
            && UITransfers_Market_List.Find(team, new(market_type, index_interval_average, position)).Count == 0)
            index_interval_average = -1;
    }

    private void Update(Action change)
    {
        change();
        bool hidesRatings = DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level);
        int interval = hidesRatings ? -1 : index_interval_average;
        Button_Average.IsInteractable = !hidesRatings;
        Transfers_MarketType_Part.Setup(market_type);
        var (min, max) = DAO_Bplayer.GetIntervalFromIndexInterval(interval);
        Text_Average.Value = $"{min:0} - {max:0}";
        Text_Position.Value = LocaleManager.getLiteral($"_ui_bplayer_position_{position}");
        EventManager.TriggerEvent(new GameEvent_UI_Change_Transfers_Filters(market_type, interval, position));
    }
}
