namespace Benchside.Screens;

/// <summary>The clubs of a competition with their coaches, and what is expected of each.</summary>
public sealed class UIFillData_Competition_ManagersGoals : VarnoBehaviour, IFIllData_COMPETITION
{
    private CCOMPETITION? competition;
    private CTEAM? myTeam;

    public bool AutoFill { get; init; } = true;

    public required ScrollList<CTEAM, UIFillData_Competition_ManagersGoals_Row> Rows { get; init; }

    /// <summary>The head above the names.</summary>
    public required Text Text_Clubs { get; init; }

    public void FillData(CCOMPETITION? newCompetition, CCompetition_phase? phase, int group)
    {
        if (newCompetition is null)
            return;
        (competition, myTeam) = (newCompetition, DAO_TEAM.GetMyTeam());
        Text_Clubs.Value = LocaleManager.getLiteral(DAO_COMPETITION.IsNCAA(newCompetition.id) ? "_ui_competition_college" : "_ui_goals_club");
        var teams = CompetitionView.TeamsOf(newCompetition, phase, group);
        Rows.Items = teams;
        Rows.Reveal(Math.Max(0, teams.FindIndex(team => team == myTeam)));
    }

    public void Fill(UIFillData_Competition_ManagersGoals_Row row, CTEAM team) => row.SetUp(team, competition, team == myTeam);
}

public sealed class UIFillData_Competition_ManagersGoals_Row : VarnoBehaviour
{
    public required UIPart_Team_CompetitionGoal uIPart_Team_CompetitionGoal { get; init; }

    public void SetUp(CTEAM team, CCOMPETITION? competition, bool isMine)
    {
        this.Fill(team);
        uIPart_Team_CompetitionGoal.SetUp(team, competition);
        Object.Get<Panel>()!.IsOn = isMine;
    }
}
