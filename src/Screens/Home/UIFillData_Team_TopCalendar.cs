namespace Benchside.Screens;

/// <summary>
/// The club's last two matches and its next three. Those that the season doesn't have leave their room to the others. While
/// a college has no opponent for October, the next one is still to come.
/// </summary>
public sealed class UIFillData_Team_TopCalendar : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public Component? previousMatch1 { get; init; }

    public Component? previousMatch2 { get; init; }

    public Component? nextMatch1 { get; init; }

    public Component? nextMatch2 { get; init; }

    public Component? nextMatch3 { get; init; }

    /// <summary>In the place of the next match: what is known about it, and why.</summary>
    public required (Text Title, Text Note) Texts_NoMatch { get; init; }

    public void FillData(CTEAM? team)
    {
        Component?[] boxes = [previousMatch1, previousMatch2, nextMatch1, nextMatch2, nextMatch3];
        bool isOpen = team is not null && Manager_NCAA.AreOpponentsOpen(team);
        Texts_NoMatch.Title.Value = LocaleManager.getLiteral(isOpen ? "_ui_frame_next_match" : "_ui_home_no_more_matches");
        Texts_NoMatch.Note.Value = LocaleManager.getLiteral(isOpen ? "_ui_frame_opponents_open" : HomeTemplates.NewSeason);
        for (int i = 0; i < boxes.Length; i++)
        {
            var match = team is null || (isOpen && i == 2) ? null : DAO_Match.GetNextMatchWithOffset(team.id, i - (isOpen && i > 2 ? 3 : 2));
            boxes[i]?.Fill(match, false);
            // The next one says that there is none.
            boxes[i]?.Object.Active = match is not null || boxes[i] == nextMatch1;
        }
    }
}
