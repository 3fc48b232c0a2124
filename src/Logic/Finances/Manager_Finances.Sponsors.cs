using System.Collections;

namespace Benchside.Logic;

/// <content>One main sponsor, who pays with the club's budget, and others whom the club finds by its fame.</content>
public sealed partial class Manager_Finances
{
    private const double MainSponsorShare = 0.3;

    /// <summary>What a financial manager adds to an offer for each level of his skill.</summary>
    private const double WorthOfSkill = 0.03;

    public IEnumerator GenerateSponsorsCoroutine()
    {
        GenerateSponsors();
        yield break;
    }

    /// <summary>The new offers of secondary sponsors, some from each class. The old ones are gone.</summary>
    public void GenerateSponsors()
    {
        if (DAO_Team_finances.IsSimple)
            return;
        DeleteNotHiredSponsors();
        long budget = Mine.budget;
        int skill = DAO_Employee_financial_manager.GetFinancialManagerFromTeam(Mine.id_team)?.sponsors ?? 0;
        // Those of no name pay nothing: they are there to be main sponsors of small clubs.
        foreach (var sponsor in DAO_SPONSOR.GetFreeSponsorsNumberPerReputation(3).FindAll(sponsor => sponsor.reputation > 0))
            DAO_Insert.Finances_sponsor(new()
            {
                id_sponsor = sponsor.id,
                duration = Random.Next(1, 4),
                basic_investment = Whole(sponsor.reputation / 1000.0 * 5 * budget / 100 * (1 + skill * WorthOfSkill)),
            });
    }

    /// <summary>Also those whom the player left behind at another club, which has nobody to deal with them.</summary>
    public void DeleteNotHiredSponsors()
    {
        long mine = Mine.id_team;
        foreach (var offer in DAO_Finances_sponsor.Fill().Where(row => row.id_team != mine && !row.is_main_sponsor).ToList())
            DAO_Delete.Finances_sponsor(offer);
    }

    /// <returns>False when the club is not known well enough for that sponsor.</returns>
    public bool AskForSponsorship(long id_team, CSPONSOR sponsor)
    {
        if (DAO_TEAM.GetTeam(id_team) is not { } team || DAO_Team_finances.GetSponsorsInterestFromTeam(team) < sponsor.reputation
            || DAO_Finances_sponsor.GetFinances_sponsorFromSponsor(sponsor.id) is not { id_team: 0 } offer)
            return false;
        offer.UpdateId_team(id_team);
        offer.UpdateInit_date(DAO_Save_game.GetCurrentDate());
        AddIncomeSecondarySponsor(DAO_Finances_sponsor.GetSponsorInvestment(offer));
        return true;
    }

    /// <summary>The contract stays when the club can't pay the fee.</summary>
    public void CancelSponsorshipContract(long id_team, long id_finance_sponsor)
    {
        if (AddExpenseCancellationContractSponsor(DAO_Finances_sponsor.GetCancellationFee(id_finance_sponsor)))
            DAO_Delete.Finances_sponsor(DAO_Finances_sponsor.GetFinances_sponsor(id_finance_sponsor));
    }

    /// <param name="autoGenerate">Finds one for a club that has none.</param>
    public CFinances_sponsor? GetMainSponsorFromTeam(long id_team, bool autoGenerate)
    {
        if (DB.Finances_sponsor.WithId_team(id_team).FirstOrDefault(contract => contract.is_main_sponsor) is { } known)
            return known;
        return autoGenerate && DAO_TEAM.GetTeam(id_team) is { } team ? SignMainSponsor(team) : null;
    }

    /// <summary>The main sponsor of the player's club, with what he pays.</summary>
    public CSPONSOR? GenerateMainSponsor()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || GetMainSponsorFromTeam(team.id, true) is not { } contract)
            return null;
        if (contract.basic_investment == 0)
            contract.UpdateBasic_investment(Whole(MainSponsorShare * Mine.budget));
        return DAO_SPONSOR.GetSPONSOR(contract.id_sponsor);
    }

    /// <summary>The main sponsor, television and the other sponsors pay for the new season, as long as their contracts run.</summary>
    public void RecieveSponsorsAndTvsInvestment()
    {
        if (DAO_Team_finances.IsSimple)
            return;
        var finances = Mine;
        if (GetMainSponsorFromTeam(finances.id_team, true) is { } main)
        {
            main.UpdateBasic_investment(Whole(MainSponsorShare * finances.budget));
            AddIncomeMainSponsor(main.basic_investment);
        }
        if (DAO_Finances_television_offer.GetTelevisionOfferFromTeam(finances.id_team) is { } television)
            AddIncomeTVRights(television.basic_investment);
        foreach (var contract in DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(finances.id_team))
            if (GetLastDay(contract) <= DAO_Save_game.GetCurrentDate())
                DAO_Delete.Finances_sponsor(contract);
            else
                AddIncomeSecondarySponsor(contract.basic_investment);
    }

    /// <summary>What a main sponsor would pay any club if the player had it.</summary>
    public long GetMainSponsorInvestment(CTEAM team) => Whole(MainSponsorShare * (GetTeamIdealBudget(team, true) * BoardTenths / 10));

    /// <summary>The main sponsor wants more than the board: its next higher goal. It pays at the season's end.</summary>
    public void CheckSponsorGoal(TeamGoal teamGoal)
    {
        if (DAO_Team_finances.GetTeamFinancesFromTeam(0) is { } finances && teamGoal == DAO_TEAM.GetTeamLeagueNextGoalByReputation(finances.id_team))
            finances.UpdateAchieved_sponsor_bonus(true);
    }

    public IEnumerator PayMainSponsorBonusGoalAchieved()
    {
        // Older saves may have been paid on the day of the goal.
        if (!DAO_Team_finances.IsSimple && Mine.achieved_sponsor_bonus
            && GetSumTransactionsOfTypeAndSubtypeSeason(N_FINANCES_TRANSACTION_TYPE.Sponsor, GoalBonus) == 0
            && GetMainSponsorFromTeam(Mine.id_team, false) is { } main)
            AddIncomeBonusNextGoalSponsor(DAO_Finances_sponsor.GetSponsorBonusObjective(main));
        yield break;
    }

    /// <summary>The greatest sponsor who is free for a club of that name.</summary>
    private static CFinances_sponsor? SignMainSponsor(CTEAM team)
    {
        if (DAO_SPONSOR.GetSponsorWithReputation(DAO_TEAM.GetTeamReputation(team) * 10) is not { } sponsor)
            return null;
        var contract = new CFinances_sponsor
        {
            id_team = team.id,
            id_sponsor = sponsor.id,
            is_main_sponsor = true,
            duration = -1,
            init_date = DAO_Save_game.GetCurrentDate(),
        };
        DAO_Insert.Finances_sponsor(contract);
        return contract;
    }

    /// <summary>Contracts end with a season.</summary>
    private static DateTime GetLastDay(CFinances_sponsor contract)
    {
        var end = contract.init_date.AddYears(contract.duration);
        var season = DAO_Save_game.GetInitialSeasonDate(end.Year);
        return (end < season ? season.AddYears(-1) : season).AddDays(-1);
    }
}
