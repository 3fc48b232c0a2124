namespace Benchside.Screens;

/// <summary>What a board asks for, in words.</summary>
public static class GoalTexts
{
    /// <summary>What the player's club asks for in its league.</summary>
    public static string League(TeamGoal goal) => Name(goal, DAO_TEAM.GetMyTeam() is not { } team || !DAO_TEAM.IsNCAATeam(team.id));

    public static string Of(CCOMPETITION competition, TeamGoal goal) => Name(goal, competition.Type == N_COMPETITION_TYPE.League && !DAO_COMPETITION.IsNCAA(competition.id));

    /// <summary>A league goal is measured by the table alone, so its upper two are named after places. Colleges have to come so far in the tournament.</summary>
    private static string Name(TeamGoal goal, bool isPlace) =>
        LocaleManager.getLiteral(isPlace && (goal is TeamGoal.title or TeamGoal.semifinal) ? $"_ui_common_leaguegoal_{goal}" : $"_ui_common_teamgoal_{goal}");
}
