using System.Collections;

namespace Benchside.Logic;

/// <summary>Transfers, loans, contracts and free agents.</summary>
public sealed partial class Manager_Market : Manager_Base
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Market_IA manager_Market_IA = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Manager_Training manager_Training = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;

    /// <summary>Every day: answers to the user's offers, the offers and moves of the computer clubs, and at last what was agreed with NBA clubs.</summary>
    public IEnumerator CheckMarketOffers_Daily()
    {
        MarketOffer_ResolvePendingResponses();
        ForgetUnansweredOffers();
        yield return manager_Market_IA.AutoTransfers_IA_Senior_Daily();
        manager_NBA.Trade_ResolvePendingResponses();
    }

    /// <summary>The computer clubs build their squads for the new season, one continent after another.</summary>
    public void OnSeasonPostStart()
    {
        manager_Market_IA.AutoTransfers_IA_PlayersFromAbroad();
        foreach (var continent in Enum.GetValues<N_CONTINENT>().Where(continent => continent != N_CONTINENT.None))
        {
            ULog.Log(ULogFilter.Market, $"IA AutoTransfers OnSeasonPostStart : {continent}");
            manager_Market_IA.AutoTransfers_IA_Senior_FullGame(continent);
            // There the young are at college.
            if (continent != N_CONTINENT.NorthAmerica)
                manager_Market_IA.AutoTransfers_IA_Junior_FullGame(continent);
        }
    }

    /// <param name="inclusive">Whether the last day counts; the first one always does.</param>
    public static bool Between(DateTime current, DateTime date1, DateTime date2, bool inclusive) =>
        current >= date1 && (inclusive ? current <= date2 : current < date2);
}
