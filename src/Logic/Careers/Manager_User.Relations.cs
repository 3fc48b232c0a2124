using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

// How the manager stands with board, fans and players.
public sealed partial class Manager_User
{
    /// <summary>0 to 99.</summary>
    public short GetRelationValueCurrentUserByType(RelationType type) => type switch
    {
        RelationType.board => DAO_Team_relation.GetRelationBoard(),
        RelationType.fans => DAO_Team_relation.GetRelationFans(),
        _ => DAO_Team_relation.GetRelationBplayers(),
    };

    public RelationState GetRelationStateByValue(float value) => value switch
    {
        <= 20 => RelationState.very_low,
        <= 40 => RelationState.low,
        <= 60 => RelationState.normal,
        <= 80 => RelationState.good,
        _ => RelationState.very_good,
    };

    public RelationState GetRelationStateCurrentUserByType(RelationType type) => GetRelationStateByValue(GetRelationValueCurrentUserByType(type));

    /// <param name="value">0 for the present one.</param>
    public string GetLiteralCurrentUserRelationByType(RelationType type, float value = 0)
    {
        if (DAO_Match.GetNumMatchesPlayedRegularSeasonFromTeam(MyTeam.id) < 5 && IsNewHere())
            return LocaleManager.getLiteral($"_ui_manager_relation_{type}_initial");
        return LocaleManager.getLiteral($"_ui_manager_relation_{type}_{GetRelationStateByValue(value == 0 ? GetRelationValueCurrentUserByType(type) : value)}");
    }

    /// <summary>Board and fans judge him once a month by the club's place in the league.</summary>
    public void UpdateCurrentUserRelations()
    {
        var goal = DAO_TEAM.GetTeamLeagueGoalByReputation(MyTeam.id, true);
        int difference = DAO_TEAM.GetCurrentTeamLeagueGoal(MyTeam, goal) - goal;
        managerTeam.TeamRelations_ChangeRelationBoard(GetRelationBoardEarned(difference));
        managerTeam.TeamRelations_ChangeRelationFans(GetRelationFansEarned(difference));
    }

    /// <param name="difference">Levels above the season's goal, or negative below it.</param>
    public int GetRelationBoardEarned(int difference) => Whole(difference switch
    {
        0 => Relation_manager_goal_ok_board,
        1 => Relation_manager_goal_ok1_board,
        2 => Relation_manager_goal_ok2_board,
        3 => Relation_manager_goal_ok3_board,
        > 3 => Relation_manager_goal_ok4_board,
        -1 => Relation_manager_goal_ko1_board,
        -2 => Relation_manager_goal_ko2_board,
        -3 => Relation_manager_goal_ko3_board,
        _ => Relation_manager_goal_ko4_board,
    });

    /// <inheritdoc cref="GetRelationBoardEarned"/>
    public int GetRelationFansEarned(int difference) => Whole(difference switch
    {
        0 => Relation_manager_goal_ok_fans,
        1 => Relation_manager_goal_ok1_fans,
        2 => Relation_manager_goal_ok2_fans,
        3 => Relation_manager_goal_ok3_fans,
        > 3 => Relation_manager_goal_ok4_fans,
        -1 => Relation_manager_goal_ko1_fans,
        -2 => Relation_manager_goal_ko2_fans,
        -3 => Relation_manager_goal_ko3_fans,
        _ => Relation_manager_goal_ko4_fans,
    });

    /// <summary>What a title is worth to board and fans.</summary>
    public void UpdateCurrentUserRelationsTitle(N_COMPETITION_TYPE type)
    {
        int earned = GetRelationEarnedByCompetitionType(type);
        managerTeam.TeamRelations_ChangeRelationBoard(earned);
        managerTeam.TeamRelations_ChangeRelationFans(earned);
    }

    public int GetRelationEarnedByCompetitionType(N_COMPETITION_TYPE type) => type switch
    {
        N_COMPETITION_TYPE.League => Whole(Relation_manager_goal_league_title),
        N_COMPETITION_TYPE.ContinentalPrimary => Whole(Relation_manager_goal_ContinentalPrimary_title),
        N_COMPETITION_TYPE.ContinentalSecondary => Whole(Relation_manager_goal_ContinentalSecondary_title),
        N_COMPETITION_TYPE.Cup => Whole(Relation_manager_goal_cup_title),
        N_COMPETITION_TYPE.SuperCup or N_COMPETITION_TYPE.ContinentalThird => Whole(Relation_manager_goal_superCup_title),
        _ => 0,
    };

    private bool IsNewHere() => (int)DAO_BALANCE.GetValue(Year_Initial_Season) == DAO_Save_game.GetCurrentSeason()
        || (DAO_Save_game.GetGameModeType() == N_GAME_MODE_TYPE.Career && id_OldTeam != 0 && id_OldTeam != DAO_Save_game.GetCurrentSavegame()?.id_team);

    private static int Whole(N_BALANCE_KEY key) => (int)DAO_BALANCE.GetValue(key);
}
