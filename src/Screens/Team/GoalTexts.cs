namespace Benchside.Screens;

/// <summary>What a board asks for, in words.</summary>
public static class GoalTexts
{
    /// <summary>A league goal is measured by the table alone, so its upper two are named after places.</summary>
    public static string League(TeamGoal goal) =>
        LocaleManager.getLiteral(goal is TeamGoal.title or TeamGoal.semifinal ? $"_ui_common_leaguegoal_{goal}" : $"_ui_common_teamgoal_{goal}");

    public static string Of(CCOMPETITION competition, TeamGoal goal) =>
        competition.Type == N_COMPETITION_TYPE.League ? League(goal) : LocaleManager.getLiteral($"_ui_common_teamgoal_{goal}");
}
