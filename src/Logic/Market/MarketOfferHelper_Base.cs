namespace Benchside.Logic;

/// <summary>An offer as it lies on the table: the pages change this copy, and the game hears only of what is submitted.</summary>
public abstract class MarketOfferHelper_Base : VarnoClass
{
    public N_MARKET_OFFER_STATE n_market_offer_state { get; set; }

    public DateTime date_response { get; set; }

    public bool waiting_ia_action { get; set; }

    /// <summary>The user's club makes the offer.</summary>
    public bool MyTeamIsPurchasing { get; protected set; }

    /// <summary>The user's club holds the player.</summary>
    public bool MyTeamIsSelling { get; protected set; }

    public abstract void ApplyValuesToBD();

    /// <summary>Nothing is missing.</summary>
    public abstract bool IsOk();

    /// <summary>The talks begin.</summary>
    public abstract void ManualNegotiation_Reset();

    /// <summary>The user has submitted what the copy holds now.</summary>
    public abstract void ManualNegotiation_ProcessNewOffer();

    /// <summary>How near the two sides are; from 1 on the other one accepts.</summary>
    public abstract float ManualNegotiation_GetAquitancePercentage();

    /// <summary>The key of what the rules have against it; "" when it is allowed.</summary>
    public abstract string ManualNegotiation_ValidateOffer();
}
