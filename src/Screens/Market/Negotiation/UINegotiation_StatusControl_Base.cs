namespace Benchside.Screens;

/// <summary>A part of the table at which the user negotiates. The parts share one copy of the offer and hear of each other only by events.</summary>
public abstract class UINegotiation_StatusControl_Base : VarnoBehaviour
{
    protected MarketOfferHelper_Base? marketOfferHelper_base { get; private set; }

    /// <summary>New talks begin.</summary>
    public virtual void SetUp(MarketOfferHelper_Base _marketOfferHelper) => marketOfferHelper_base = _marketOfferHelper;

    /// <summary>The other side has looked at what the user offers.</summary>
    public abstract void OnNewOffer();

    /// <summary>The user takes over what the other side wants.</summary>
    public abstract void OnOfferEqualed();

    public abstract void OnOfferAccepted();

    public abstract void OnTimeEnded();

    public abstract void OnOfferSubstractSeconds(float secondsToSubstract);

    /// <summary>The user broke off.</summary>
    public abstract void OnOfferCancelled();

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_ManualNegotiation_NewOffer>(Hear);
        EventManager.AddListener<GameEvent_ManualNegotiation_OfferEqualed>(Hear);
        EventManager.AddListener<GameEvent_ManualNegotiation_OfferAccepted>(Hear);
        EventManager.AddListener<GameEvent_ManualNegotiation_TimeEnded>(Hear);
        EventManager.AddListener<GameEvent_ManualNegotiation_SubstractSeconds>(Hear);
        EventManager.AddListener<GameEvent_ManualNegotiation_Cancelled>(Hear);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_ManualNegotiation_NewOffer>(Hear);
        EventManager.RemoveListener<GameEvent_ManualNegotiation_OfferEqualed>(Hear);
        EventManager.RemoveListener<GameEvent_ManualNegotiation_OfferAccepted>(Hear);
        EventManager.RemoveListener<GameEvent_ManualNegotiation_TimeEnded>(Hear);
        EventManager.RemoveListener<GameEvent_ManualNegotiation_SubstractSeconds>(Hear);
        EventManager.RemoveListener<GameEvent_ManualNegotiation_Cancelled>(Hear);
    }

    private void Hear(GameEvent_ManualNegotiation_NewOffer e) => OnNewOffer();

    private void Hear(GameEvent_ManualNegotiation_OfferEqualed e) => OnOfferEqualed();

    private void Hear(GameEvent_ManualNegotiation_OfferAccepted e) => OnOfferAccepted();

    private void Hear(GameEvent_ManualNegotiation_TimeEnded e) => OnTimeEnded();

    private void Hear(GameEvent_ManualNegotiation_SubstractSeconds e) => OnOfferSubstractSeconds(e.secondsToSubstract);

    private void Hear(GameEvent_ManualNegotiation_Cancelled e) => OnOfferCancelled();
}
