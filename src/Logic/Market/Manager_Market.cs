using System.Collections;

namespace Benchside.Logic;

/// <summary>Transfers, loans, contracts and free agents.</summary>
public sealed partial class Manager_Market : Manager_Base
{
    // The market is closed: nobody signs, renews or leaves yet.

    public IEnumerator CheckMarketOffers_Daily() { yield break; }

    public IEnumerator LastYearOffersStarted() { yield break; }

    public IEnumerator ForceLastYearsPlayersOffers() { yield break; }

    public IEnumerator LastYearPhaseStarted() { yield break; }

    public IEnumerator LastYearRenovationsStarted() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public void OnSeasonPostStart() { }

    public void InitializeFreeAgents() { }

    public void MarketOffer_MakeNextState(CMarket_offer offer) { }

    /// <returns>Whether the contract was renewed.</returns>
    public bool Transfer_AutoReSign(CBplayer bplayer, CBplayer_contract? contract, bool sendHappen) => false;

    public void Bplayer_LeaveFromTeam_EndContract(CBplayer bplayer) { }

    public void Bplayer_Resolve_LeaveFromTeam_RelegationFreedomClause(CBplayer bplayer, bool wantsToLeave) { }
}
