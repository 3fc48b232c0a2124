namespace Benchside.Screens;

/// <summary>
/// The user and the other side at one table, under a clock: about a fee, a loan or a contract. The page finds the offer
/// that it is about and hands a copy of it to everything that lies on the table.
/// </summary>
public sealed class UINegotiation : UIScreen_Base
{
    private const double SecondsBeforeHome = 1;

    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private CBplayer? player;

    /// <summary>False where another club wants one of the user's players.</summary>
    public bool MyTeamIsPurchasing { get; init; } = true;

    /// <summary>Whatever shows a club below them shows the user's.</summary>
    public required IReadOnlyList<Component> Panels_MyTeam { get; init; }

    /// <summary>The same for the other club; for a renewal that is the user's own.</summary>
    public required IReadOnlyList<Component> Panels_OtherTeam { get; init; }

    /// <summary>Everything on it; hidden until there is an offer to talk about.</summary>
    public required Component Table { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        Table.Object.Active = false;
        player = GetScreenData<UIData_Bplayer>().bplayer ?? player;
        if (DAO_TEAM.GetMyTeam() is not { } mine || player is null)
        {
            GoHome();
            return;
        }
        // Whoever comes back to talks that are over, or have not been asked for, finds nobody there.
        var offer = DAO_Market_offer.GetOfferOnTable(mine.id, player.id, MyTeamIsPurchasing,
            UIType == UI_TYPE.Negotiation_Bplayer ? N_MARKET_OFFER_STATE.BplayerNegotiationSent : N_MARKET_OFFER_STATE.TeamNegotiationSent);
        bool isRenewal = offer is null && MyTeamIsPurchasing && player.Data.id_team == mine.id;
        if (isRenewal)
            offer = DAO_Market_offer.GetReSignOffer(player);
        if (offer is null)
        {
            // The way back may lead to talks that have ended since.
            string whose = player.Data.id_team == mine.id ? "my player" : "player";
            if (!GetScreenData<UIData_Bplayer>().commingFromBack)
                ULog.Error(ULogFilter.Market, $"Negotiation error, no DB offer found for {whose} [{player.id}] {player.surname}");
            // A mail that asked for these talks is answered: they can't take place.
            EventManager.TriggerEvent(new GameEvent_StartManualNegotiation(player.id));
            GoHome();
            return;
        }
        Sit(offer, mine);
        if (!isRenewal)
            EventManager.TriggerEvent(new GameEvent_StartManualNegotiation(player.id));
    }

    private void Sit(CMarket_offer offer, CTEAM mine)
    {
        var copy = new MarketOfferHelper();
        copy.InitFrom(offer);
        var other = DAO_TEAM.GetTeam(copy.id_team_request == mine.id ? copy.id_team_origin : copy.id_team_request);
        this.AutoFill(player);
        foreach (var panel in Panels_MyTeam)
            panel.AutoFill(mine);
        foreach (var panel in Panels_OtherTeam)
            panel.AutoFill(other);
        copy.ManualNegotiation_Reset();
        Table.Object.Active = true;
        foreach (var part in Object.All<UINegotiation_StatusControl_Base>())
            part.SetUp(copy);
        PlayPageSound();
    }

    private void GoHome() =>
        module_Update.ExecuteDelayed(Wait.Seconds(SecondsBeforeHome), () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Game_Home)));

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>The papers come to the table.</summary>
    private void PlayPageSound()
    {
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(AudioType.SFX_Page);
    }
}
