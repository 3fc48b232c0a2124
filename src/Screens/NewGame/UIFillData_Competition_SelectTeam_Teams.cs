namespace Benchside.Screens;

/// <summary>The clubs of a competition, of which one is chosen. Filled again with the same competition, it keeps the choice.</summary>
public sealed class UIFillData_Competition_SelectTeam_Teams : VarnoBehaviour, IFIllData_COMPETITION
{
    private readonly List<UISelectTeam_Team_Toggle> allRows = [];
    private readonly ToggleGroup teamsToggleGroup = new();
    private CCOMPETITION? competition;
    private int group;

    public bool AutoFill { get; init; } = true;

    /// <summary>Leaves out the club that the player has already.</summary>
    public bool HideMyTeam { get; init; }

    public bool autoSelectTeam { get; init; } = true;

    public required Component TogglesContainer { get; init; }

    public required Template<UISelectTeam_Team_Toggle> Toggle_Example { get; init; }

    public void FillData(CCOMPETITION? newCompetition, CCompetition_phase? phase, int newGroup)
    {
        var teams = newCompetition is null ? [] : CompetitionView.TeamsOf(newCompetition, phase, newGroup);
        if (HideMyTeam && DAO_TEAM.GetMyTeam() is { } mine)
            teams.Remove(mine);
        bool isSame = newCompetition == competition && newGroup == group;
        int selected = isSame ? Math.Max(0, allRows.FindLastIndex(row => row.thisToggle.Value)) : 0;
        if (newCompetition is null || teams.Count > 0)
            (competition, group) = (newCompetition, newGroup);
        while (allRows.Count < teams.Count)
        {
            var made = Toggle_Example.Under(TogglesContainer.Object);
            made.thisToggle.Group = teamsToggleGroup;
            allRows.Add(made);
        }
        for (int i = 0; i < allRows.Count; i++)
        {
            if (i < teams.Count)
                allRows[i].Setup(teams[i]);
            else
                allRows[i].Hide();
        }
        foreach (var row in allRows)
            row.thisToggle.Value = false;
        if (autoSelectTeam && teams.Count > 0)
            SelectTeam(Math.Min(selected, teams.Count - 1));
    }

    public void SelectTeam(int position) => allRows.ElementAtOrDefault(position)?.thisToggle.Value = true;
}

/// <summary>A club to be chosen.</summary>
public sealed class UISelectTeam_Team_Toggle : VarnoBehaviour
{
    private CTEAM? team;

    public required Toggle thisToggle { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        thisToggle.Changed += isOn =>
        {
            if (isOn && team is not null)
                OnSelectTeam(team);
        };
    }

    public void Setup(CTEAM shown)
    {
        team = shown;
        Object.Active = true;
        this.Fill(shown);
    }

    public void Hide() => Object.Active = false;

    public static void OnSelectTeam(CTEAM chosen) => EventManager.TriggerEvent(new GameEvent_TeamSelected(chosen.id));
}
