namespace Benchside.Screens;

/// <summary>A conference of the colleges, or all of them.</summary>
public sealed class UIPopup_NCAA_SelectConference : UIPopup_Base
{
    private CNCAA_CONFERENCE? selectedConference;

    public required UIPart_ConferenceList conferenceSection { get; init; }

    public required Button Button_Confirmation { get; init; }

    private PopupData_NCAA_SelectConference? popupData_Conference => popupBaseData as PopupData_NCAA_SelectConference;

    protected override void OnInit() => Button_Confirmation.Clicked += () =>
    {
        var (data, chosen) = (popupData_Conference, selectedConference);
        Close();
        data?.OnConferenceSelected?.Invoke(chosen);
    };

    protected override void OnOpen()
    {
        if (popupData_Conference is not { } data)
            return;
        long own = data.ShowUserConference ? 0 : DAO_TEAM.GetMyTeam()?.Data_ncaa?.id_ncaa_conference ?? 0;
        var conferences = DAO_NCAA_CONFERENCE.Fill().Where(conference => conference.id != own).ToList();
        selectedConference = data.PreSelectedConference
            ?? (data.AddAllConferencesButton ? null : conferences.MinBy(UIFillData_NCAA_Conference.NameOf, StringComparer.CurrentCulture));
        SelectionTemplates.Fit(conferenceSection, conferences.Count + (data.AddAllConferencesButton ? 1 : 0));
        conferenceSection.SetUp(conferences, conference => selectedConference = conference, selectedConference, data.AddAllConferencesButton);
    }

    protected override void OnClose() { }
}
