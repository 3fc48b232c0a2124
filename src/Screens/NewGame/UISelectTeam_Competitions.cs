namespace Benchside.Screens;

/// <summary>The leagues that are played. The colleges open into their conferences.</summary>
public sealed class UISelectTeam_Competitions : VarnoBehaviour, IFIllData_COMPETITION
{
    private CCOMPETITION? chosen;
    private int chosenGroup;

    public required ScrollList<Entry, UISelectTeam_Competitions_Row> Rows { get; init; }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        (chosen, chosenGroup) = (competition, group);
        var entries = new List<Entry>();
        foreach (var league in DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true))
        {
            entries.Add(new(league, null));
            if (league == competition && DAO_COMPETITION.IsNCAA(league.id))
                entries.AddRange(Conferences().Select(conference => new Entry(league, conference)));
        }
        Rows.Items = entries;
    }

    public void Fill(UISelectTeam_Competitions_Row row, Entry entry) =>
        row.SetUp(entry, entry.Competition == chosen && (entry.Conference?.id ?? 0) == chosenGroup, Choose);

    private static void Choose(Entry entry)
    {
        // So many colleges are never shown at once.
        var conference = entry.Conference ?? (DAO_COMPETITION.IsNCAA(entry.Competition.id) ? Conferences().First() : null);
        EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetition(entry.Competition, (int)(conference?.id ?? 0)));
    }

    private static IEnumerable<CNCAA_CONFERENCE> Conferences() =>
        DAO_NCAA_CONFERENCE.Fill().OrderBy(UIFillData_NCAA_Conference.NameOf, StringComparer.CurrentCulture);

    /// <summary>A league, or one conference of it.</summary>
    public sealed record Entry(CCOMPETITION Competition, CNCAA_CONFERENCE? Conference);
}

public sealed class UISelectTeam_Competitions_Row : VarnoBehaviour
{
    private Action? choose;

    public required Button Button_Choose { get; init; }

    public required Text Text_Name { get; init; }

    /// <summary>Conferences have none.</summary>
    public required UIFillData_Country_Info Country { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Choose.Clicked += () => choose?.Invoke();
    }

    public void SetUp(UISelectTeam_Competitions.Entry entry, bool isChosen, Action<UISelectTeam_Competitions.Entry> onChoose)
    {
        choose = () => onChoose(entry);
        Text_Name.Value = entry.Conference is { } conference ? UIFillData_NCAA_Conference.NameOf(conference)
            : DAO_COMPETITION.GetCompetitionName(entry.Competition);
        if (entry.Conference is null)
            Country.FillData(DAO_COUNTRY.GetCOUNTRY(entry.Competition.id_country));
        Country.SetFlagVisibility(entry.Conference is null);
        Object.Get<Panel>()!.IsOn = isChosen;
    }
}
