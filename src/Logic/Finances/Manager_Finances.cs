using System.Collections;

namespace Benchside.Logic;

/// <summary>The money of the player's club.</summary>
public sealed partial class Manager_Finances : Manager_Base
{
    // No money moves yet.

    public IEnumerator CheckLoanPayments() { yield break; }

    public IEnumerator PayWeeklySalaries() { yield break; }

    public IEnumerator CheckWeeklyDebt() { yield break; }

    public IEnumerator CheckWeeklyCompetitionArenaRules() { yield break; }

    public IEnumerator CheckPlayersStatisticsInterestMonth() { yield break; }

    public IEnumerator GenerateSponsorsCoroutine() { yield break; }

    public IEnumerator ReadjustBudgetsBeforeEndSeason() { yield break; }

    public IEnumerator PayMainSponsorBonusGoalAchieved() { yield break; }

    public CTeam_finances? GenerateTeamFinances() => null;

    public CTeam_finances? RenewTeamFinances() => null;

    public List<CFinances_television_offer> GenerateTelevisionOffers(int numGenerate) => [];

    public void GenerateSponsors() { }

    public CSPONSOR? GenerateMainSponsor() => null;

    public void RecieveSponsorsAndTvsInvestment() { }

    public void PayArenaStandsTicketsSeasonPass() { }

    public void PayTicketsSoldMatch(long id_competition, long money) { }

    public void AddExpensePreseason(long money) { }

    public void AddExpenseCancellationEmployee(long money) { }

    /// <summary>The simple finances know two budgets only.</summary>
    public void AddTransactionEasyFinances(long transfers, long salaries) { }

    public void CheckTVLocalPayment(CMatch match) { }

    public void ApplyMoralPlayerBonusNextMatch(CMatch match) { }

    public void PayPlayerBonusNextMatch() { }

    public void PayPlayerBonusAchievedTeamGoal(CCOMPETITION competition, TeamGoal teamGoal, bool achieved) { }

    public void PayPlayerBonusContractTitle(CCOMPETITION competition) { }

    public void PayPlayerBonusContractMVPSeason(CBplayer bPlayer) { }

    public void PayPlayerBonusContractMVPMonth(CBplayer bPlayer) { }

    public void ReceiveSuperCupBonus(long id_team) { }

    /// <param name="phasePlayOff">The phase that the club has reached.</param>
    /// <param name="id_team">0 for the player's club.</param>
    public void ReceiveTelevisionBonusPlayOff(CCompetition_phase phasePlayOff, long id_team) { }

    public void AddSponsorsInterestWinStreak(long id_team, int streak) { }

    public void AddSponsorsInterestLoseStreak(long id_team, int streak) { }

    public void AddSponsorsInterestChampion(CCompetition_phase phase, long id_team) { }

    public void CheckPlayersStatisticsInterestSeason(CCompetition_phase phase) { }
}
