namespace Benchside.Screens;

/// <summary>
/// The terms where clubs talk to each other: one figure on each side. The user's stands in the copy of the offer; what he
/// sees in the number is what he offers.
/// </summary>
public abstract class UINegotiation_StatusControl_Figure : UINegotiation_StatusControl_Base
{
    [GetDependency] protected readonly Configuration_General configuration = null!;
    [GetDependency] protected readonly Module_Popups module_Popups = null!;

    private long LastExpectedOffer = -1;

    protected MarketOfferHelper marketOfferHelper { get; private set; } = null!;

    protected CBplayer bplayer { get; private set; } = null!;

    public required Image Image_ContractType { get; init; }

    public required Text Text_ContractType { get; init; }

    public required UIPart_NumberSelector Selector_My_Offer { get; init; }

    /// <summary>The most that the user can offer, or ask.</summary>
    public required Text Text_Limit { get; init; }

    public required Text Text_Other_Offer { get; init; }

    /// <summary>Shown when the last offer has moved the other side.</summary>
    public required Blinking Notification_Offer_Changed { get; init; }

    /// <summary>What the user asks or offers, in the copy.</summary>
    protected abstract long MyOffer { get; set; }

    protected long Expected => marketOfferHelper.ManualNegotiation_ExpectedOffer;

    protected virtual string Suffix => LocaleManager.MoneySymbol;

    protected virtual string Format(long figure) => LocaleManager.formatMoney(figure);

    /// <summary>The least and the most that the user can offer now.</summary>
    protected abstract (long Least, long Most) Bounds();

    protected virtual string Limit(string figure) => LocaleManager.getLiteral("_ui_lbl_up_to", "figure", figure);

    public override void SetUp(MarketOfferHelper_Base _marketOfferHelper)
    {
        base.SetUp(_marketOfferHelper);
        marketOfferHelper = (MarketOfferHelper)_marketOfferHelper;
        bplayer = DAO_Bplayer.GetBplayer(marketOfferHelper.id_bplayer)!;
        LastExpectedOffer = -1;
        Selector_My_Offer.Enabled = true;
        Selector_My_Offer.UpdateShowValueWhenDisabled(true);
        Selector_My_Offer.SetUp(MyOffer, value => MyOffer = value, 0, 0);
        Selector_My_Offer.UpdateSuffix(Suffix);
        Image_ContractType.Picture = configuration.Colors.GetMarketOfferSprite(marketOfferHelper.n_market_offer_type);
        Text_ContractType.Value = DAO_Market_offer.GetMarketOfferTypeName(marketOfferHelper.n_market_offer_type);
        RefreshOtherOffer();
    }

    protected virtual void RefreshOtherOffer()
    {
        var (least, most) = Bounds();
        Selector_My_Offer.UpdateMin(least);
        Selector_My_Offer.UpdateMax(most);
        Take(MyOffer);
        Text_Limit.Value = Limit(Format(Math.Max(least, most)));
        Text_Other_Offer.Value = Format(Expected);
        if (LastExpectedOffer > 0 && LastExpectedOffer != Expected)
            Notification_Offer_Changed.Show();
        else
            Notification_Offer_Changed.Object.Active = false;
        LastExpectedOffer = Expected;
    }

    protected void Take(long figure)
    {
        Selector_My_Offer.SetValue_WithoutNotify(figure);
        MyOffer = Selector_My_Offer.GetValue();
    }

    /// <summary>The user sells for what the other side pays: a handshake that needs no further thought.</summary>
    protected void AskAndAccept(string question)
    {
        long figure = Expected;
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(question, new Dictionary<string, string>
        {
            ["bplayer_name"] = DAO_Bplayer.GetPlayerFullName(bplayer),
            ["money"] = Format(figure),
        }), answer =>
        {
            // The talks may have ended while the user thought about it.
            if (!answer || !Selector_My_Offer.Enabled)
                return;
            Take(figure);
            EventManager.TriggerEvent(new GameEvent_ManualNegotiation_NewOffer());
        });
    }

    protected virtual void BlockUI() => Selector_My_Offer.Freeze();

    public override void OnNewOffer()
    {
        if (Selector_My_Offer.Enabled)
            RefreshOtherOffer();
    }

    public override void OnOfferAccepted()
    {
        BlockUI();
        Notification_Offer_Changed.Object.Active = false;
        Text_Other_Offer.Value = Format(MyOffer);
    }

    public override void OnTimeEnded() => BlockUI();

    public override void OnOfferSubstractSeconds(float secondsToSubstract) { }

    public override void OnOfferCancelled() => BlockUI();
}

/// <summary>The fee that the user offers for another club's player.</summary>
public sealed class UINegotiation_StatusControl_TeamValues : UINegotiation_StatusControl_Figure
{
    protected override long MyOffer { get => marketOfferHelper.team_offer; set => marketOfferHelper.team_offer = value; }

    protected override (long Least, long Most) Bounds() => (0, MyMoney.ForTransfers);

    public override void OnOfferEqualed() => Take(Expected);
}

/// <summary>The fee that he asks for his own.</summary>
public sealed class UINegotiation_StatusControl_TeamSellValues : UINegotiation_StatusControl_Figure
{
    protected override long MyOffer { get => marketOfferHelper.team_offer; set => marketOfferHelper.team_offer = value; }

    /// <summary>Nobody asks for less than he is offered, or for more than the clause for which the player could go anyway.</summary>
    protected override (long Least, long Most) Bounds() => (Expected, bplayer.Contract?.clause ?? Expected);

    public override void OnOfferEqualed() => AskAndAccept("_ui_transfers_offer_accept_transfer_confirmation");
}

/// <summary>Both kinds of loan: the borrower's share of the salary, in per cent, and the part that the player will have there.</summary>
public abstract class UINegotiation_StatusControl_Loan : UINegotiation_StatusControl_Figure
{
    public required Text Text_Other_Years { get; init; }

    public required Text Text_My_Years { get; init; }

    public required NegotiationRole Other_Role { get; init; }

    public required NegotiationRole My_Role { get; init; }

    protected override long MyOffer { get => marketOfferHelper.salary; set => marketOfferHelper.salary = value; }

    protected override string Suffix => "%";

    protected override string Format(long figure) =>
        figure is < OfferBounds.LeastShare or > OfferBounds.MostShare ? LocaleManager.getLiteral("_ui_transfers_offer_loan_no_way")
            : LocaleManager.formatNumber(figure) + "%";

    private bool IsPlayerJunior => bplayer.Data.IsAnyJunior;

    public override void SetUp(MarketOfferHelper_Base _marketOfferHelper)
    {
        base.SetUp(_marketOfferHelper);
        Text_My_Years.Value = LocaleManager.formatNumber(marketOfferHelper.years);
        My_Role.SetUp(marketOfferHelper.n_bplayer_role, IsPlayerJunior, role => marketOfferHelper.n_bplayer_role = role);
    }

    protected override void RefreshOtherOffer()
    {
        base.RefreshOtherOffer();
        Text_Other_Years.Value = LocaleManager.formatNumber(marketOfferHelper.years);
        Other_Role.Show(marketOfferHelper.n_bplayer_role, IsPlayerJunior);
    }

    protected override void BlockUI()
    {
        base.BlockUI();
        My_Role.Block();
    }
}

/// <summary>What the user pays of a borrowed player's salary.</summary>
public sealed class UINegotiation_StatusControl_LoanValues : UINegotiation_StatusControl_Loan
{
    protected override (long Least, long Most) Bounds()
    {
        long salary = bplayer.Contract?.salary ?? 0;
        return (OfferBounds.LeastShare, salary <= 0 ? 0 : Math.Min(OfferBounds.MostShare, MyMoney.ForSalaries * 100 / salary));
    }

    public override void OnOfferEqualed() => Take(Expected);
}

/// <summary>What the other club pays of the salary of a player whom the user lends.</summary>
public sealed class UINegotiation_StatusControl_LoanSellValues : UINegotiation_StatusControl_Loan
{
    protected override (long Least, long Most) Bounds() => (OfferBounds.LeastShare, 99);

    public override void OnOfferEqualed()
    {
        if (Expected is >= OfferBounds.LeastShare and <= OfferBounds.MostShare)
            AskAndAccept("_ui_transfers_offer_accept_loan_confirmation");
    }
}
