using BonusType = Benchside.Database.N_FINANCES_PLAYER_BONUS_TYPE;

namespace Benchside.Logic;

/// <content>Bonuses: those that the player promises his squad, and those that stand in the contracts.</content>
public sealed partial class Manager_Finances
{
    private const short Open = 0, Achieved = 2, Failed = 3;

    /// <summary>The squad is glad at once; only the bonus for the next match shows on its day.</summary>
    /// <param name="percentage">Of the season budget.</param>
    /// <param name="isActualGoal">False for the goal above the season's own.</param>
    public void AddPlayerBonusForTeam(long id_team, float percentage, BonusType bonus_type, bool isActualGoal)
    {
        GetPlayerBonusFromType(bonus_type, isActualGoal).UpdatePercentage(percentage);
        if (bonus_type != BonusType.NextMatch)
            ApplyMoralPlayerBonusValue(0.5f * percentage, true);
    }

    /// <summary>Made where there is none yet.</summary>
    public CFinances_player_bonus GetPlayerBonusFromType(BonusType bonus_type, bool isActualGoal)
    {
        if (DAO_Finances_player_bonus.GetFinancesPlayerBonusFromTypeAndGoal(bonus_type, isActualGoal) is { } known)
            return known;
        var bonus = new CFinances_player_bonus { finances_player_bonus_type = bonus_type, is_actual_goal = isActualGoal };
        DAO_Insert.Finances_player_bonus(bonus);
        return bonus;
    }

    /// <param name="updateLastRelation">Remember how the squad stood to its manager before.</param>
    public void ApplyMoralPlayerBonusValue(float value, bool updateLastRelation)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        if (updateLastRelation)
            DAO_Team_relation.GetRelationFromTeam(team.id)?.UpdateLast_relation_bplayers(DAO_Team_relation.GetRelationBplayers());
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(team.id, false))
        {
            manager_Bplayer.UpdatePlayerMood(player.State, player.State.mood + value);
            manager_Bplayer.UpdatePlayerTrustCoach(player.State, player.State.trust_coach + value);
            manager_Bplayer.UpdatePlayerTrustTeammates(player.State, player.State.trust_teammates + value);
        }
    }

    /// <summary>Before a match the squad thinks of what it may earn.</summary>
    public void ApplyMoralPlayerBonusNextMatch(CMatch match)
    {
        var next = DAO_Finances_player_bonus.GetFinancesPlayerBonusFromTypeAndGoal(BonusType.NextMatch, true);
        if (next is not null)
            ApplyMoralPlayerBonusValue(2 * next.percentage, true);
        ApplyMoralPlayerBonusValue(DAO_Finances_player_bonus.GetFinancesPlayerBonusFromCompetition(match.id_competition).Sum(bonus => bonus.percentage / 10),
            next is null);
    }

    /// <summary>Paid before the match, whatever its result.</summary>
    public void PayPlayerBonusNextMatch()
    {
        if (DAO_Finances_player_bonus.GetFinancesPlayerBonusFromTypeAndGoal(BonusType.NextMatch, true) is not { } bonus)
            return;
        PayPlayerBonusValue(Mine.id_team, bonus.percentage);
        DAO_Delete.Finances_player_bonus(bonus);
    }

    public void PayPlayerBonusValue(long id_team, float percentage) => AddExpensePlayerBonus(ExecuteTransactionInPercentage(id_team, percentage));

    /// <summary>Settles what was promised for a goal, once. Who misses the season's goal misses the higher one too.</summary>
    public void PayPlayerBonusAchievedTeamGoal(CCOMPETITION competition, TeamGoal teamGoal, bool achieved)
    {
        if (GetDecidedGoal(competition, teamGoal) is not { } isActualGoal)
            return;
        // At the top, the sponsor's goal is the club's own.
        if (achieved && competition.Type == N_COMPETITION_TYPE.League)
            CheckSponsorGoal(teamGoal);
        var bonuses = DAO_Finances_player_bonus.GetFinancesPlayerBonusFromCompetition(competition.id);
        if (bonuses.Find(row => row.is_actual_goal == isActualGoal) is not { n_finances_goal_achieve_status: Open } bonus)
            return;
        bonus.UpdateN_finances_goal_achieve_status(achieved ? Achieved : Failed);
        if (achieved)
            PayPlayerBonusValue(Mine.id_team, bonus.percentage);
        else if (isActualGoal)
            bonuses.Find(row => !row.is_actual_goal)?.UpdateN_finances_goal_achieve_status(Failed);
    }

    /// <summary>Whether that is the goal of the season or the next higher one; null for neither.</summary>
    private static bool? GetDecidedGoal(CCOMPETITION competition, TeamGoal goal)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return null;
        switch (competition.Type)
        {
            case N_COMPETITION_TYPE.League:
                return Compare(goal, DAO_TEAM.GetTeamLeagueGoalByReputation(team.id, true), DAO_TEAM.GetTeamLeagueNextGoalByReputation(team.id));
            case N_COMPETITION_TYPE.Cup:
                return Compare(goal == TeamGoal.playoff ? TeamGoal.qualify : goal, DAO_TEAM.GetTeamCupGoalByReputation(team.id),
                    DAO_TEAM.GetTeamCupNextGoalByReputation(team.id));
            case N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird:
                return goal == TeamGoal.playoff;
            default:
                return null;
        }

        static bool? Compare(TeamGoal goal, TeamGoal actual, TeamGoal next) => goal == actual ? true : goal == next ? false : null;
    }

    /// <summary>What the contracts of the squad promise for that title.</summary>
    public void PayPlayerBonusContractTitle(CCOMPETITION competition)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(team.id, false))
        {
            var extras = DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(player.id);
            PayContractBonus(competition.Type switch
            {
                N_COMPETITION_TYPE.League when extras is { bo_win_league: true } => DAO_Team_finances.GetBplayerContractBonus_WinLeague(player, -1),
                N_COMPETITION_TYPE.Cup when extras is { bo_win_cup: true } => DAO_Team_finances.GetBplayerContractBonus_WinCup(player, -1),
                N_COMPETITION_TYPE.ContinentalPrimary when extras is { bo_win_continental: true } =>
                    DAO_Team_finances.GetBplayerContractBonus_WinContinental(player, -1),
                _ => 0,
            });
        }
    }

    public void PayPlayerBonusContractMVPMonth(CBplayer bPlayer)
    {
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(bPlayer.id) is { bo_mvp_month: true })
            PayContractBonus(DAO_Team_finances.GetBplayerContractBonus_MVPMonth(bPlayer, -1));
    }

    public void PayPlayerBonusContractMVPSeason(CBplayer bPlayer)
    {
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(bPlayer.id) is { bo_mvp_season: true })
            PayContractBonus(DAO_Team_finances.GetBplayerContractBonus_MVPSeason(bPlayer, -1));
    }

    public void PayPlayerBonusContractAllStars(CBplayer bPlayer)
    {
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(bPlayer.id) is { bo_all_stars: true })
            PayContractBonus(DAO_Team_finances.GetBplayerContractBonus_AllStars(bPlayer, -1));
    }

    /// <summary>The user's club has played the final of the NBA.</summary>
    public void PayPlayerBonusContractConference()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(team.id, false))
            if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(player.id) is { bo_win_conference: true })
                PayContractBonus(DAO_Team_finances.GetBplayerContractBonus_WinConference(player, -1));
    }

    private void PayContractBonus(long amount)
    {
        if (amount != 0)
            AddExpensePlayerBonus(amount);
    }
}
