namespace Benchside.Screens;

/// <summary>Clubs in the given order, of which one is chosen; perhaps with a last line for all of them, or for none.</summary>
public sealed class UIPart_TeamList : VarnoBehaviour
{
    private Action<CTEAM?>? OnTeamSelected;
    private CTEAM? selected;
    private bool hasAll;

    /// <summary>No club stands for the line beside the clubs.</summary>
    public required ScrollList<CTEAM?, UIPart_TeamList_Row> RowsContainer { get; init; }

    /// <summary>Reports the line that it begins with, unless there is none.</summary>
    /// <param name="teams">An empty place in it asks for the line of <paramref name="rowAll"/> or <paramref name="rowEmpty"/>.</param>
    public void SetUp(IReadOnlyList<CTEAM?> teams, Action<CTEAM?>? onSelected, CTEAM? selectedTeam, bool rowAll, bool rowEmpty)
    {
        (OnTeamSelected, selected, hasAll) = (onSelected, selectedTeam, rowAll);
        List<CTEAM?> lines = [.. teams.OfType<CTEAM>()];
        if ((rowAll || rowEmpty) && teams.Contains(null))
            lines.Add(null);
        RowsContainer.Items = lines;
        int index = lines.FindIndex(team => team?.id == selected?.id);
        RowsContainer.Reveal(Math.Max(0, index));
        if (index >= 0)
            OnTeamSelected?.Invoke(lines[index]);
    }

    /// <summary>What is chosen now stands beside the list.</summary>
    public void Unselect() => selected = null;

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void Fill(UIPart_TeamList_Row row, CTEAM? team) =>
        row.SetUp(team, Select, team?.id == selected?.id, LocaleManager.getLiteral(hasAll ? "_ui_common_all" : "_ui_common_none"));

    private void Select(CTEAM? team)
    {
        selected = team;
        OnTeamSelected?.Invoke(team);
    }
}

public sealed class UIPart_TeamList_Row : VarnoBehaviour
{
    private Action<CTEAM?>? OnTeamSelected;
    private CTEAM? team;

    public required Toggle Toggle_SelectTeam { get; init; }

    /// <summary>How a club looks, and what stands there instead for the line without one.</summary>
    public required Component Team { get; init; }

    public required Text Text_NoTeam { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_SelectTeam.Changed += isActive =>
        {
            if (isActive)
                OnTeamSelected?.Invoke(team);
        };
    }

    public void SetUp(CTEAM? shown, Action<CTEAM?>? onSelected, bool isSelected, string withoutTeam = "")
    {
        (team, OnTeamSelected) = (shown, onSelected);
        Toggle_SelectTeam.SetQuietly(isSelected);
        (Team.Object.Active, Text_NoTeam.Object.Active, Text_NoTeam.Value) = (shown is not null, shown is null, withoutTeam);
        if (shown is null)
            return;
        this.Fill(shown);
        if (DAO_TEAM.IsNCAATeam(shown.id))
            this.Fill(DAO_NCAA_CONFERENCE.GetNCAA_ConferenceTeam(shown));
    }
}
