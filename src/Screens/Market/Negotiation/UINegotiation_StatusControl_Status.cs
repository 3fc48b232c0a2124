namespace Benchside.Screens;

/// <summary>The face of the other side: how it takes an offer, whether it accepts, and how the talks end.</summary>
public sealed class UINegotiation_StatusControl_Status : UINegotiation_StatusControl_Base
{
    private const string Key = "_ui_transfers_negotiation_", EndKey = Key + "end_popup_", Accepted = "_acepted";
    private const float WaitingReception = 0.82f;

    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private MarketOfferHelper? marketOfferHelper;
    private bool timeEnded, isOfferAccepted, isPlayerWaiting;
    private float offerReceptionPercentage;

    /// <summary>Why an offer that is good enough can't be accepted; a text key.</summary>
    private string errorString = "";

    /// <summary>Whose reactions the texts are; null leaves the text alone.</summary>
    private string? reactionKey;

    public required NegotiationBar Slider_OfferReception { get; init; }

    public required Text Text_OfferPercentage { get; init; }

    public required NegotiationFace Image_OfferReception { get; init; }

    public required Text Text_OfferReception { get; init; }

    private CBplayer? Player => DAO_Bplayer.GetBplayer(marketOfferHelper?.id_bplayer ?? 0);

    public override void SetUp(MarketOfferHelper_Base _marketOfferHelper)
    {
        base.SetUp(_marketOfferHelper);
        marketOfferHelper = _marketOfferHelper as MarketOfferHelper;
        (timeEnded, isOfferAccepted, errorString, offerReceptionPercentage) = (false, false, "", 0);
        // A player whom the user has may wait for a first word; whoever wants to buy him has said his.
        isPlayerWaiting = Player is { } player && DAO_Bplayer.IsMyBplayer(player);
        reactionKey = !_marketOfferHelper.MyTeamIsPurchasing ? "team_sell" : _marketOfferHelper.n_market_offer_state switch
        {
            N_MARKET_OFFER_STATE.BplayerNegotiationSent => "bplayer",
            N_MARKET_OFFER_STATE.TeamNegotiationSent => "team",
            _ => null,
        };
        if (isPlayerWaiting)
            offerReceptionPercentage = WaitingReception;
        else
            UpdateOfferValues(false);
        RefreshUI_Offer();
    }

    public override void OnNewOffer()
    {
        if (timeEnded || isOfferAccepted || marketOfferHelper_base is not { } offer)
            return;
        (isPlayerWaiting, errorString) = (false, "");
        UpdateOfferValues(false);
        if (offerReceptionPercentage >= 1)
        {
            errorString = offer.ManualNegotiation_ValidateOffer();
            if (errorString.Length == 0)
            {
                isOfferAccepted = true;
                EventManager.TriggerEvent(new GameEvent_ManualNegotiation_OfferAccepted());
                return;
            }
        }
        UpdateOfferValues(true);
        RefreshUI_Offer();
    }

    private void UpdateOfferValues(bool substractSeconds)
    {
        offerReceptionPercentage = marketOfferHelper_base!.ManualNegotiation_GetAquitancePercentage();
        if (substractSeconds)
            EventManager.TriggerEvent(new GameEvent_ManualNegotiation_SubstractSeconds(SecondsLost(offerReceptionPercentage)));
    }

    /// <summary>What an offer costs that is not accepted: the worse it is, the longer the other side complains.</summary>
    public static float SecondsLost(float reception) => reception switch { < 0.2f => 45, < 0.4f => 30, < 0.6f => 20, < 0.8f => 15, _ => 10 };

    private void RefreshUI_Offer()
    {
        offerReceptionPercentage = errorString.Length > 0 ? 0 : Math.Clamp(offerReceptionPercentage, 0, 1);
        bool isOver = marketOfferHelper_base!.n_market_offer_state == N_MARKET_OFFER_STATE.Cancelled;
        var colors = configuration.Colors;
        var (face, colour) = (isOver ? 0 : isPlayerWaiting ? 0.5f : offerReceptionPercentage) switch
        {
            < 0.4f => (colors.Sprite_FaceBad, colors.Color_bad),
            < 0.8f => (colors.Sprite_FaceRegular, colors.Color_regular),
            < 1 => (colors.Sprite_FaceGood, colors.Color_good),
            _ => (colors.Sprite_FaceAccepted, colors.Color_excellent),
        };
        Image_OfferReception.Show(face, colour);
        Slider_OfferReception.Show(offerReceptionPercentage, colour);
        Text_OfferPercentage.Value = Numbers.Whole(offerReceptionPercentage * 100) + "%";
        string key = errorString.Length > 0 ? errorString : UpdateLiteralsBasedInOffer(isOver);
        if (key.Length > 0)
            Text_OfferReception.Value = LocaleManager.getLiteral(key);
    }

    private string UpdateLiteralsBasedInOffer(bool isOver) =>
        isOver ? Key + "team_reaction_canceled"
        : isPlayerWaiting ? Key + (reactionKey == "bplayer" ? "bplayer_waitingOffer" : "team_waitingOffer")
        : reactionKey is null ? ""
        : $"{Key}{reactionKey}_reaction_" + offerReceptionPercentage switch
        {
            < 0.2f => "verybad",
            < 0.4f => "bad",
            < 0.6f => "regular",
            < 0.8f => "good",
            < 1 => "verygood",
            _ => "accepted",
        };

    public override void OnOfferEqualed() { }

    public override void OnOfferSubstractSeconds(float secondsToSubstract) { }

    public override void OnOfferAccepted()
    {
        UpdateOfferValues(false);
        RefreshUI_Offer();
        ShowEnd(marketOfferHelper_base!.n_market_offer_state, Accepted);
    }

    public override void OnTimeEnded()
    {
        timeEnded = true;
        End("_canceled");
    }

    public override void OnOfferCancelled() => End(null);

    private void End(string? ending)
    {
        var state = marketOfferHelper_base!.n_market_offer_state;
        marketOfferHelper_base.n_market_offer_state = N_MARKET_OFFER_STATE.Cancelled;
        (isPlayerWaiting, errorString) = (false, "");
        RefreshUI_Offer();
        ShowEnd(state, ending);
    }

    /// <param name="state">In which the talks were.</param>
    /// <param name="ending">Of the text's key; null when the user broke off.</param>
    private void ShowEnd(N_MARKET_OFFER_STATE state, string? ending)
    {
        if (module_Audio.Exists())
        {
            module_Audio.Music_StopAll();
            module_Audio.Sound2D_Play(AudioType.SFX_Negotiation_End);
        }
        if (marketOfferHelper is null || Player is not { } player)
            return;
        bool isTalkWithClub = state == N_MARKET_OFFER_STATE.TeamNegotiationSent, isLoan = marketOfferHelper.n_market_offer_type == N_MARKET_OFFER_TYPE.Loan;
        string about = ending is null ? isTalkWithClub ? "manager_team_canceled" : "manager_bplayer_canceled"
            : !marketOfferHelper.MyTeamIsPurchasing ? isLoan ? "loansell" : "teamsell"
            : isTalkWithClub ? isLoan ? "loan" : "team"
            : marketOfferHelper.MyTeamIsSelling ? "resign" : "bplayer";
        long mine = DAO_TEAM.GetMyTeam()?.id ?? 0, other = player.Data.id_team == mine ? marketOfferHelper.id_team_request : marketOfferHelper.id_team_origin;
        module_Popups.ShowPopup_Answer(LocaleManager.getLiteral(EndKey + about + ending, new Dictionary<string, string>
        {
            ["bplayer_name"] = DAO_Bplayer.GetPlayerFullName(player),
            ["otherteam_name"] = DAO_TEAM.GetTeamName(DAO_TEAM.GetTeam(other)),
        }), ending == Accepted);
    }
}
