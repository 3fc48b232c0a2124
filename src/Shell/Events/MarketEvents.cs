namespace Benchside.Shell;

public sealed record GameEvent_MarketOffer_NewOfferSent(long id_bplayer) : IGameEvent;

/// <summary>The player sits down to haggle for somebody.</summary>
public sealed record GameEvent_StartManualNegotiation(long id_bplayer) : IGameEvent;

public sealed record GameEvent_ManualNegotiation_NewOffer : IGameEvent;

public sealed record GameEvent_ManualNegotiation_OfferEqualed : IGameEvent;

public sealed record GameEvent_ManualNegotiation_OfferAccepted : IGameEvent;

public sealed record GameEvent_ManualNegotiation_TimeEnded : IGameEvent;

public sealed record GameEvent_ManualNegotiation_SubstractSeconds(float secondsToSubstract) : IGameEvent;

public sealed record GameEvent_ManualNegotiation_Cancelled : IGameEvent;

/// <param name="id_team">The other side of the trade.</param>
public sealed record GameEvent_StartManualNegotiation_NBA(long id_team) : IGameEvent;
