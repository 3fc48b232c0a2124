namespace Benchside.Logic;

/// <summary>What makes or costs a coach his name. Most values are worth what the balance key of their name says.</summary>
public enum MainCoachGoalReputation
{
    none,
    team_goal,
    FIBA_match_win,
    best_coach_month,
    best_coach_year,
    NBA_match_win,
    NBA_champion,
    ContinentalPrimary_champion,
    ContinentalSecondary_champion,
    league_champion,
    cup_champion,
    superCup_champion,
    olympic_games_champion,
    world_champion,
    tournament_A_champion,
    tournament_B_champion,
    tournament_C_champion,
    team_goal_fail_1,
    team_goal_fail_2,
    NCAA_champion,
    NCAA_match_win,
    ContinentalThird_champion,
}
