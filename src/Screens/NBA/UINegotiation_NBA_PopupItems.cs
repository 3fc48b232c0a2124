namespace Benchside.Screens;

/// <summary>Chooses what else a club gives: a player, the rights to one, a pick of the coming drafts, or money.</summary>
public sealed class UINegotiation_NBA_PopupItems : VarnoBehaviour
{
    private const int DraftsAhead = 5;
    private const long MostMoney = 5_000_000;

    private MarketOfferHelper_NBA_Trade offer = new();
    private CTEAM team = null!;
    private N_TRADE_ITEM_TYPE selectedType;
    private long selectedValue;
    private Action<N_TRADE_ITEM_TYPE, long>? onAccepted;

    public required Text Text_Title { get; init; }

    public required IReadOnlyDictionary<N_TRADE_ITEM_TYPE, Toggle> Toggles { get; init; }

    public required IReadOnlyDictionary<N_TRADE_ITEM_TYPE, Component> Panels { get; init; }

    public required UIPart_Bplayer_List bPlayers_List { get; init; }

    public required UIPart_Bplayer_List bPlayersRights_List { get; init; }

    public required ScrollList<CNba_draft_pick_trade, UINegotiation_NBA_PickRow> ListDraft { get; init; }

    public required UIPart_NumberSelector Selector_Money { get; init; }

    public required Button Button_Accept { get; init; }

    public required Button Button_Close { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggles.Hear(SelectPanel);
        Button_Close.Clicked += Close;
        Button_Accept.Clicked += () =>
        {
            var (type, value) = (selectedType, selectedValue);
            Close();
            if (value > 0)
                onAccepted?.Invoke(type, value);
        };
    }

    /// <param name="from">The club that gives it.</param>
    /// <param name="accepted">Hears its kind and its value.</param>
    public void Open(MarketOfferHelper_NBA_Trade trade, CTEAM from, Action<N_TRADE_ITEM_TYPE, long> accepted)
    {
        (offer, team, onAccepted) = (trade, from, accepted);
        Text_Title.Value = LocaleManager.getLiteral("_ui_trade_what_else", "team_name", DAO_TEAM.GetTeamName(from));
        Module_Popups.ScreenPopup_Show(Object);
        Toggles.Mark(N_TRADE_ITEM_TYPE.Bplayer);
        SelectPanel(N_TRADE_ITEM_TYPE.Bplayer);
    }

    private void Close() => Module_Popups.ScreenPopup_Hide(Object);

    private void SelectPanel(N_TRADE_ITEM_TYPE type)
    {
        selectedType = type;
        Choose(0);
        foreach (var (kind, panel) in Panels)
            panel.Object.Active = kind == type;
        switch (type)
        {
            case N_TRADE_ITEM_TYPE.Bplayer:
                // Who is only borrowed is not theirs to give.
                bPlayers_List.Setup([.. DAO_Bplayer.GetPlayersFromTeam(team.id, false)
                    .Where(player => IsFree(type, player.id) && !DAO_Bplayer_loan.IsBplayerLoaned(player.id))],
                    OnSelect_Bplayer);
                break;
            case N_TRADE_ITEM_TYPE.Rights:
                bPlayersRights_List.Setup([.. DAO_Bplayer_rights.GetBplayersWithNbaRightsFromTeam(team.id).Where(player => IsFree(type, player.id))],
                    OnSelect_Bplayer);
                break;
            case N_TRADE_ITEM_TYPE.Draft:
                ListDraft.Items = [.. Manager_NBA.GetPickTrades_FromTeam(team.id, DraftsAhead).Where(pick => IsFree(type, pick.id))
                    .OrderBy(pick => pick.year).ThenBy(pick => pick.round)];
                break;
            case N_TRADE_ITEM_TYPE.Money:
                // One sum is enough.
                bool hasMoney = offer.items_request.Concat(offer.items_other).Any(item => item.id_team == team.id && item.n_trade_item_type == (short)type);
                Selector_Money.Enabled = !hasMoney;
                Selector_Money.SetUp(0, Choose, 0, MostMoney);
                Selector_Money.UpdateSuffix(LocaleManager.MoneySymbol);
                break;
            default:
                break;
        }
    }

    private bool IsFree(N_TRADE_ITEM_TYPE type, long value) =>
        !offer.items_request.Concat(offer.items_other).Any(item => item.n_trade_item_type == (short)type && item.item == value);

    private void OnSelect_Bplayer(CBplayer? player) => Choose(player?.id ?? 0);

    private void Choose(long value)
    {
        selectedValue = value;
        Button_Accept.IsInteractable = value > 0;
    }

    internal void Fill(UINegotiation_NBA_PickRow row, CNba_draft_pick_trade pick) => row.SetUp(pick, pick.id == selectedValue, () =>
    {
        Choose(pick.id);
        ListDraft.Refill();
    });
}

/// <summary>A draft pick: round, year, and the club whose place in the draft it is.</summary>
public sealed class UINegotiation_NBA_PickRow : VarnoBehaviour
{
    private Action? OnSelect;

    public required Button Button_Select { get; init; }

    public required Text Text_Year { get; init; }

    public required Text Text_Round { get; init; }

    /// <summary>Without a way to its page: that would end the talks.</summary>
    public required Text Text_Club { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Select.Clicked += () => OnSelect?.Invoke();
    }

    public void SetUp(CNba_draft_pick_trade pick, bool isSelected, Action select)
    {
        OnSelect = select;
        Text_Year.Value = $"{pick.year}";
        Text_Round.Value = LocaleManager.getLiteral($"_ui_nba_draft_round_{pick.round}");
        var club = DAO_TEAM.GetTeam(pick.id_team_origin);
        Text_Club.Value = RichText.Escape(DAO_TEAM.GetTeamName(club));
        this.Fill(club);
        Object.Get<Panel>()!.IsOn = isSelected;
    }
}
