using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

/// <content>Contracts with television channels: more money at once, or more for what the club reaches.</content>
public sealed partial class Manager_Finances
{
    /// <summary>The offers of a new season, each from another channel. The later ones pay more at once, and less for success.</summary>
    public List<CFinances_television_offer> GenerateTelevisionOffers(int numGenerate)
    {
        RemoveOldTelevisionOffers();
        var free = DAO_TELEVISION.GetFreeTelevisions();
        Random.Shuffle(free);
        var finances = Mine;
        bool isNBA = DAO_TEAM.IsNBATeam(finances.id_team);
        var offers = new List<CFinances_television_offer>();
        foreach (var (i, channel) in free.Take(numGenerate).Index())
        {
            double bonus = 0.1 * finances.budget * (1.15 - 0.1 * i);
            var offer = new CFinances_television_offer
            {
                id_television = channel.id,
                contract_duration = i < 2 ? 1 : 2,
                basic_investment = Whole(((isNBA ? 13 : 8.5) + i) / 100 * finances.budget),
                supercup = Whole(bonus * DAO_BALANCE.GetValue(Television_Percentage_Supercup)),
                cup = Whole(bonus * DAO_BALANCE.GetValue(Television_Percentage_Cup)),
                playoff = Whole(bonus * (isNBA ? 3 : 1) * DAO_BALANCE.GetValue(Television_Percentage_Playoff)),
                continent_third = Whole(bonus * 0.005),
                continent_secondary = Whole(bonus * DAO_BALANCE.GetValue(Television_Percentage_Continental_Secondary)),
                continent_primary = Whole(bonus * DAO_BALANCE.GetValue(Television_Percentage_Continental_Primary)),
            };
            DAO_Insert.Finances_television_offer(offer);
            offers.Add(offer);
        }
        return offers;
    }

    /// <summary>
    /// Also ends the contract of the player's club when its time is over, and those that he left behind at other clubs:
    /// their channels would never be free again.
    /// </summary>
    public void RemoveOldTelevisionOffers()
    {
        long mine = Mine.id_team;
        CheckTelevisionOfferValidity(mine);
        foreach (var offer in DAO_Finances_television_offer.Fill().Where(row => row.id_team != mine).ToList())
            DAO_Delete.Finances_television_offer(offer);
    }

    /// <summary>The club's contract; one that has run out becomes an old offer, and the answer is null.</summary>
    public CFinances_television_offer? CheckTelevisionOfferValidity(long id_team)
    {
        if (DAO_Finances_television_offer.GetTelevisionOfferFromTeam(id_team) is not { } contract)
            return null;
        if (DAO_Save_game.GetCurrentDate() <= contract.end_contract)
            return contract;
        contract.UpdateId_team(0);
        return null;
    }

    /// <summary>The club signs, and has the first money at once.</summary>
    public void AddTelevisionOffer(long id_team, CFinances_television_offer television_Offer)
    {
        RemoveTelevisionOffer(id_team);
        television_Offer.UpdateId_team(id_team);
        television_Offer.UpdateEnd_contract(DAO_Save_game.GetInitialSeasonDate().AddYears(television_Offer.contract_duration).AddDays(-1));
        AddIncomeTVRights(television_Offer.basic_investment);
    }

    public void RemoveTelevisionOffer(long id_team) => DAO_Finances_television_offer.GetTelevisionOfferFromTeam(id_team)?.UpdateId_team(0);

    public void ReceiveSuperCupBonus(long id_team) => AddIncomeTVNational(CheckTelevisionOfferValidity(id_team)?.supercup);

    public void ReceiveCupBonus(long id_team) => AddIncomeTVNational(CheckTelevisionOfferValidity(id_team)?.cup);

    public void ReceivePlayOffBonus(long id_team) => AddIncomeTVNational(CheckTelevisionOfferValidity(id_team)?.playoff);

    public void ReceiveContinentalThirdBonus(long id_team) => AddIncomeTVContinental(CheckTelevisionOfferValidity(id_team)?.continent_third);

    public void ReceiveContinentalSecondaryBonus(long id_team) => AddIncomeTVContinental(CheckTelevisionOfferValidity(id_team)?.continent_secondary);

    public void ReceiveContinentalPrimaryBonus(long id_team) => AddIncomeTVContinental(CheckTelevisionOfferValidity(id_team)?.continent_primary);

    /// <param name="phasePlayOff">The phase that the club has reached.</param>
    /// <param name="id_team">0 for the player's club.</param>
    public void ReceiveTelevisionBonusPlayOff(CCompetition_phase phasePlayOff, long id_team)
    {
        long club = id_team != 0 ? id_team : Mine.id_team;
        if (DAO_COMPETITION.GetCompetition(phasePlayOff.id_competition)?.Type == N_COMPETITION_TYPE.Cup)
            ReceiveCupBonus(club);
        else
            ReceivePlayOffBonus(club);
    }

    /// <summary>Television pays for every home match on the continent.</summary>
    public void CheckTVLocalPayment(CMatch match)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || match.id_team_a != team.id)
            return;
        switch (DAO_COMPETITION.GetCompetition(match.id_competition)?.Type)
        {
            case N_COMPETITION_TYPE.ContinentalPrimary:
                ReceiveContinentalPrimaryBonus(team.id);
                break;
            case N_COMPETITION_TYPE.ContinentalSecondary:
                ReceiveContinentalSecondaryBonus(team.id);
                break;
            case N_COMPETITION_TYPE.ContinentalThird:
                ReceiveContinentalThirdBonus(team.id);
                break;
        }
    }

    /// <param name="money">Null without a contract.</param>
    private void AddIncomeTVNational(long? money)
    {
        if (money is { } amount)
            AddIncomeTVNational(amount);
    }

    /// <inheritdoc cref="AddIncomeTVNational(long?)"/>
    private void AddIncomeTVContinental(long? money)
    {
        if (money is { } amount)
            AddIncomeTVContinental(amount);
    }
}
