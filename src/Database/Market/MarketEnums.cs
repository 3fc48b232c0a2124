namespace Benchside.Database;

/// <summary>What a club offers for a player. NextYear: a renewal, or a signing that takes effect when his contract ends.</summary>
public enum N_MARKET_OFFER_TYPE { None = 1, Transfer = 2, Loan = 3, NextYear = 6 }

/// <summary>How far a negotiation has come. The player's club answers first, then the player.</summary>
public enum N_MARKET_OFFER_STATE
{
    None = 1,
    Start,
    TeamNegotiationSent,
    TeamNegotiationAccepted,
    BplayerNegotiationSent,
    BplayerNegotiationAccepted,

    /// <summary>The user has to say yes or no in a mail.</summary>
    PendingMailConfirmation,

    /// <summary>Completed on the day of the answer.</summary>
    Accepted,

    /// <summary>The offer is about to be deleted.</summary>
    Cancelled,
}

/// <summary>What one side of a trade gives.</summary>
public enum N_TRADE_ITEM_TYPE { None = 1, Bplayer, Rights, Draft, Money }

/// <summary>The lists of the transfer market.</summary>
public enum N_TRANSFERS_MARKET_TYPE { None, Transferables, FreeAgents, Loanables }
