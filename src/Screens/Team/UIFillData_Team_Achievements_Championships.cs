namespace Benchside.Screens;

/// <summary>How often the club has won which competition.</summary>
public sealed class UIFillData_Team_Achievements_Championships : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CCompetition_championship, UIFillData_Team_Achievements_Championships_Box> RowsContainer { get; init; }

    /// <summary>The most titles first.</summary>
    public void FillData(CTEAM? team) =>
        RowsContainer.Items = team is null ? []
            : [.. DAO_Competition_championship.GetChampionshipsByTeam(team.id).Where(row => row.championships > 0).OrderByDescending(row => row.championships)];
}

public sealed class UIFillData_Team_Achievements_Championships_Box : Component
{
    public required UIFillData_Competition_Info Competition { get; init; }

    public required Text Text_ChampionshipValue { get; init; }

    public void SetUp(CCompetition_championship row)
    {
        Competition.FillData(DAO_COMPETITION.GetCompetition(row.id_competition), null, 0);
        Text_ChampionshipValue.Value = LocaleManager.formatNumber(row.championships);
    }
}
