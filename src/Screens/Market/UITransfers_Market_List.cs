namespace Benchside.Screens;

/// <summary>The players of the market who pass the filter of the page.</summary>
public sealed class UITransfers_Market_List : VarnoBehaviour
{
    private GameEvent_UI_Change_Transfers_Filters? shown;

    public required UIPart_Bplayer_Toggle_List PlayerList { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_Change_Transfers_Filters>(ReloadPlayersByMarket);
        EventManager.AddListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_Change_Transfers_Filters>(ReloadPlayersByMarket);
        EventManager.RemoveListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);
    }

    /// <summary>His row shows it.</summary>
    private void OnNewOfferSent(GameEvent_MarketOffer_NewOfferSent e)
    {
        if (shown is not null)
            ReloadPlayersByMarket(shown);
    }

    private void ReloadPlayersByMarket(GameEvent_UI_Change_Transfers_Filters filters)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        // Whoever has just been dealt with leaves the others under the player's eyes.
        float scrolled = filters == shown ? PlayerList.ActivePlayersList?.Rows.View.Scrolled ?? 0 : 0;
        shown = filters;
        PlayerList.Setup(Find(team, filters), () => PlayerList.ActivePlayersList?.Rows.View.ScrollTo(scrolled));
    }

    public static List<CBplayer> Find(CTEAM team, GameEvent_UI_Change_Transfers_Filters filters)
    {
        var (min, max) = DAO_Bplayer.GetIntervalFromIndexInterval(filters.index_interval_average);
        bool isCollege = DAO_TEAM.IsNCAATeam(team.id);
        var market = filters.market_type switch
        {
            N_TRANSFERS_MARKET_TYPE.FreeAgents => isCollege ? DAO_Bplayer.GetNCAAFreeAgents() : DAO_Bplayer.GetFreeAgents(),
            N_TRANSFERS_MARKET_TYPE.Loanables => DAO_Bplayer.GetLoanablePlayers(),
            _ => DAO_Bplayer.GetTransferablePlayers(),
        };
        return market.FindAll(player => (filters.position == N_BPLAYER_POSITION.None || filters.position == player.Position)
            && player.Data.id_team != team.id
            && MathF.Round(DAO_Bplayer.GetBplayerAverageWithCurrentState(player)) is var rating && rating >= min && rating <= max);
    }
}
