namespace Benchside.Screens;

/// <summary>The conferences of the colleges by name, of which one is chosen; perhaps with a first line for all of them.</summary>
public sealed class UIPart_ConferenceList : VarnoBehaviour
{
    private Action<CNCAA_CONFERENCE?>? OnConferenceSelected;
    private CNCAA_CONFERENCE? selected;

    /// <summary>No conference stands for all.</summary>
    public required ScrollList<CNCAA_CONFERENCE?, UIPart_ConferenceList_Row> RowsContainer { get; init; }

    /// <summary>The choice that it begins with is not reported.</summary>
    public void SetUp(IEnumerable<CNCAA_CONFERENCE> conferences, Action<CNCAA_CONFERENCE?>? onSelected, CNCAA_CONFERENCE? selectedConference,
        bool addAllConferencesOption)
    {
        (OnConferenceSelected, selected) = (onSelected, selectedConference);
        List<CNCAA_CONFERENCE?> lines = [.. conferences.OrderBy(UIFillData_NCAA_Conference.NameOf, StringComparer.CurrentCulture)];
        if (addAllConferencesOption)
            lines.Insert(0, null);
        RowsContainer.Items = lines;
        RowsContainer.Reveal(Math.Max(0, lines.FindIndex(conference => conference?.id == selected?.id)));
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void Fill(UIPart_ConferenceList_Row row, CNCAA_CONFERENCE? conference) => row.SetUp(conference, Select, conference?.id == selected?.id);

    private void Select(CNCAA_CONFERENCE? conference)
    {
        selected = conference;
        OnConferenceSelected?.Invoke(conference);
    }
}

public sealed class UIPart_ConferenceList_Row : VarnoBehaviour
{
    private Action<CNCAA_CONFERENCE?>? OnConferenceSelected;
    private CNCAA_CONFERENCE? conference;

    public required Toggle Toggle_SelectConference { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_SelectConference.Changed += isActive =>
        {
            if (isActive)
                OnConferenceSelected?.Invoke(conference);
        };
    }

    /// <param name="shown">Null: all conferences.</param>
    public void SetUp(CNCAA_CONFERENCE? shown, Action<CNCAA_CONFERENCE?>? onSelected, bool isSelected)
    {
        (conference, OnConferenceSelected) = (shown, onSelected);
        Toggle_SelectConference.SetQuietly(isSelected);
        this.Fill(shown);
    }
}
