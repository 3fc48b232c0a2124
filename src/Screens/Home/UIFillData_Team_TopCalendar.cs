namespace Benchside.Screens;

/// <summary>The club's last two matches and its next three. Those that the season doesn't have leave their room to the others.</summary>
public sealed class UIFillData_Team_TopCalendar : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public Component? previousMatch1 { get; init; }

    public Component? previousMatch2 { get; init; }

    public Component? nextMatch1 { get; init; }

    public Component? nextMatch2 { get; init; }

    public Component? nextMatch3 { get; init; }

    public void FillData(CTEAM? team)
    {
        Component?[] boxes = [previousMatch1, previousMatch2, nextMatch1, nextMatch2, nextMatch3];
        for (int i = 0; i < boxes.Length; i++)
        {
            var match = team is null ? null : DAO_Match.GetNextMatchWithOffset(team.id, i - 2);
            boxes[i]?.Fill(match, false);
            // The next one says that there is none.
            boxes[i]?.Object.Active = match is not null || boxes[i] == nextMatch1;
        }
    }
}
