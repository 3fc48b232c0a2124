namespace Benchside.Screens;

/// <summary>The last two matches that were played, then those to come, of which the first stands out.</summary>
public sealed class UIHome_Mobile_Calendar : VarnoBehaviour, IFIllData_TEAM
{
    private const int First = -2, Last = 5;

    public bool AutoFill { get; init; } = true;

    public required IReadOnlyList<Panel> matches { get; init; }

    public void FillData(CTEAM? team)
    {
        bool isOpen = team is not null && Manager_NCAA.AreOpponentsOpen(team);
        (CMatch? Match, bool IsNext)[] season = team is null ? [] : [.. Enumerable.Range(First, Last - First + 1)
            .Select(offset => (DAO_Match.GetNextMatchWithOffset(team.id, offset), offset == 0 && !isOpen)).Where(match => match.Item1 is not null)];
        for (int i = 0; i < matches.Count; i++)
        {
            matches[i].Object.Active = i < season.Length;
            if (i >= season.Length)
                continue;
            matches[i].Fill(season[i].Match, false);
            matches[i].IsOn = season[i].IsNext;
        }
    }
}
