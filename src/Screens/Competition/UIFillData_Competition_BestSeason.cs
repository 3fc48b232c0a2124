namespace Benchside.Screens;

/// <summary>The clubs of a table that stand out.</summary>
public sealed class UIFillData_Competition_BestSeason : CompetitionBinder
{
    public bool Is_Junior { get; init; }

    public required Component Part_Boxes { get; init; }

    /// <summary>One sentence is better than four empty boxes.</summary>
    public required Component Text_Empty { get; init; }

    public required UIFillData_Competition_BestSeason_Box Parent_MostPoints { get; init; }

    public required UIFillData_Competition_BestSeason_Box Parent_LessPoints { get; init; }

    public required UIFillData_Competition_BestSeason_Box Parent_BestStreak { get; init; }

    public required UIFillData_Competition_BestSeason_Box Parent_WorstStreak { get; init; }

    /// <summary>Of equals the better placed counts.</summary>
    protected override void Show()
    {
        var table = View.Phase is { } phase ? DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseAndGroup_Sorted(phase.id, View.Group, Is_Junior) : [];
        table.RemoveAll(row => row.played == 0);
        (Part_Boxes.Object.Active, Text_Empty.Object.Active) = (table.Count > 0, table.Count == 0);
        string PerMatch(int points, CCompetition_phase_team row) =>
            LocaleManager.getLiteral("_ui_competition_per_match", "number", Numbers.PerMatch(points, row.played))!;
        string Record(CCompetition_phase_team row) => LocaleManager.getLiteral("_ui_competition_record", "wins", $"{row.wins}", "loses", $"{row.loses}")!;
        Parent_MostPoints.SetUp(table.MaxBy(row => row.total_points_favour), row => LocaleManager.formatNumber(row.total_points_favour),
            row => PerMatch(row.total_points_favour, row));
        Parent_LessPoints.SetUp(table.MinBy(row => row.total_points_against), row => LocaleManager.formatNumber(row.total_points_against),
            row => PerMatch(row.total_points_against, row));
        Parent_BestStreak.SetUp(table.MaxBy(row => row.win_streak), row => Numbers.Streak(row.win_streak), Record);
        Parent_WorstStreak.SetUp(table.MinBy(row => row.win_streak), row => Numbers.Streak(row.win_streak), Record);
    }
}

public sealed class UIFillData_Competition_BestSeason_Box : Component
{
    public required Text Text_1 { get; init; }

    public required Text Text_2 { get; init; }

    public void SetUp(CCompetition_phase_team? row, Func<CCompetition_phase_team, string> value, Func<CCompetition_phase_team, string> more)
    {
        this.Fill(row is null ? null : DAO_TEAM.GetTeam(row.id_team));
        Text_1.Value = row is null ? "-" : value(row);
        Text_2.Value = row is null ? "" : more(row);
    }
}
