namespace Benchside.Screens;

/// <summary>
/// The button that asks for a player of somebody else, or without a club. Wherever it stands, the same things speak
/// against it; what does is said before anything begins.
/// </summary>
public sealed class UIPart_Hire : VarnoBehaviour
{
    private const int June = 6, LastDay = 25;

    [GetDependency] private readonly Module_Popups module_Popups = null!;

    [GetDependency] private readonly Manager_NBA? manager_NBA = null;

    private CBplayer? bplayer;

    public required Button Button_Hire { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Hire.Clicked += OnButton_Hire;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);

    private void OnNewOfferSent(GameEvent_MarketOffer_NewOfferSent e) => FillData(bplayer);

    public void FillData(CBplayer? player)
    {
        bplayer = player;
        string? obstacle = player is null || DAO_TEAM.GetMyTeam() is not { } mine ? "" : Obstacle(player, mine);
        Button_Hire.Label!.Value = LocaleManager.getLiteral(player is null || !IsTrade(player) ? "_ui_transfers_make_offer" : IsTalking() ? "_ui_trade_title" : "_ui_transfers_propose_trade");
        Button_Hire.IsInteractable = obstacle is null;
        Button_Hire.Explain(obstacle is null ? "" : LocaleManager.getLiteral(obstacle));
    }

    /// <summary>Whether a club of that kind ever signs such a player by an offer.</summary>
    public static bool IsOffered(CBplayer player, CTEAM mine)
    {
        bool isNBA = DAO_TEAM.IsNBATeam(mine.id);
        return player.Data.id_team != mine.id && !DAO_TEAM.IsNCAATeam(mine.id) && (isNBA || !DAO_TEAM.IsNBATeam(player.Data.id_team))
            && !DAO_TEAM.IsNCAATeam(player.Data.id_team) && !player.Data.junior && !DAO_Bplayer_loan.IsBplayerLoaned(player.id);
    }

    /// <summary>Why the button is off; null when it is on.</summary>
    private static string? Obstacle(CBplayer player, CTEAM mine)
    {
        if (!IsOffered(player, mine))
            return "_ui_transfers_offer_impossible";
        if (HasOffer(player, mine))
            return "_ui_transfers_offer_already_done";
        if (!DAO_TEAM.IsNBATeam(mine.id))
            return null;
        if (IsClosedInNBA())
            return "_ui_transfers_popup_tradeline_limit_reached_contract";
        return IsTrade(player) && !IsTalking() && DAO_Market_offer_trade.ExistsMarketOfferTrade_FromTeam(mine.id) ? "_ui_transfers_offer_trade_open" : null;
    }

    /// <summary>NBA clubs exchange players.</summary>
    private static bool IsTrade(CBplayer player) => DAO_TEAM.GetMyTeam() is { } mine && DAO_TEAM.IsNBATeam(mine.id) && DAO_TEAM.IsNBATeam(player.Data.id_team);

    /// <summary>One trade at a time: until it ends, the button leads back to it.</summary>
    private static bool IsTalking() => DAO_TEAM.GetMyTeam() is { } mine && UINegotiation_NBA_Trade.IsOpen(mine);

    private static bool HasOffer(CBplayer player, CTEAM mine) => DAO_Market_offer.GetMarketOfferFromTeamRequesting_ToBplayer(mine.id, player.id) is not null;

    private static bool IsClosedInNBA() => DAO_COMPETITION.GetMarketCloseDate(DAO_COMPETITION.GetNBA()) <= DAO_Save_game.GetCurrentDate();

    /// <summary>Once the play-offs have begun nobody can join any more.</summary>
    public static bool IsOnlyForNextSeason(CTEAM mine) => !DAO_TEAM.IsNBATeam(mine.id) && DAO_Save_game.GetCurrentDate() > DAO_Save_game.GetFirstPhasePlayoffLeagueDate();

    /// <summary>What the user is told in place of talks; null when they can begin.</summary>
    public static string? Refusal(CBplayer player, CTEAM mine)
    {
        bool isNBA = DAO_TEAM.IsNBATeam(mine.id), isTrade = IsTrade(player);
        var today = DAO_Save_game.GetCurrentDate();
        if (!DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Market_First_Season) && DAO_Save_game.IsTodayPreseasonFirstYear())
            return "_ui_transfers_offer_preseason_setup";
        if (isNBA && IsClosedInNBA())
            return "_ui_transfers_popup_tradeline_limit_reached_contract";
        if (IsOnlyForNextSeason(mine))
        {
            if (today > new DateTime(DAO_Save_game.GetNextSeason(), June, LastDay) || DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Enable_Hire_ForNextYear))
                return "_ui_transfers_popup_tradeline_limit_reached_contract";
            if (player.Data.id_team == 0 || !UIPopup_SelectMarketOfferType.IsFreeNextYear(player))
                return "_ui_transfers_popup_tradeline_limit_reached_contract_nexy_year_available";
        }
        if (HasOffer(player, mine))
            return "_ui_transfers_offer_already_done";
        if (isNBA)
        {
            if (!isTrade && DAO_TEAM.CanTeamAddNewBplayer(mine.id, player.Data.junior) is (false, var full))
                return full;
            if (!isTrade && DAO_TEAM.GetTeamTotalSalaries(mine.id, false) > DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Apron))
                return "_ui_transfers_offer_apron_overflow";
            if (DAO_Bplayer_rights.GetRightsFromBplayer(player.id) is { id_team_nba: > 0 } rights && rights.id_team_nba != mine.id)
                return "_ui_transfers_offer_nba_player_rights_other_team";
            if (player.Data.IsAnyJunior)
                return "_ui_transfers_offer_nba_player_junior_no";
        }
        return !isTrade && DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Finances_Level_1)
            && DAO_Team_finances.GetTeamFinancesFromTeam(mine.id) is { } finances && DAO_Team_finances.GetBudgetSalaries(finances) <= 0
            ? "_ui_transfers_offer_not_enough_budget" : null;
    }

    private void OnButton_Hire()
    {
        if (bplayer is not { } player || DAO_TEAM.GetMyTeam() is not { } mine)
            return;
        if (IsTrade(player) && IsTalking())
            UINegotiation_NBA_Trade.Return();
        else if (Refusal(player, mine) is { } refusal)
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral(refusal));
        else if (IsTrade(player))
            RequestTrade(player, DAO_TEAM.GetTeam(player.Data.id_team)!);
        else
            module_Popups.ShowPopup_BplayerMakeOffer(player);
    }

    private void RequestTrade(CBplayer player, CTEAM other)
    {
        if (manager_NBA?.Trade_Request(other, player) == true)
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Negotiation_Team, new UIData_NBA_Trade { team = other, bplayer = player }, ignoreForBackNavigation: true));
        else
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_team_nba_trade_request_canceled", "team_name", DAO_TEAM.GetTeamName(other)));
    }
}
