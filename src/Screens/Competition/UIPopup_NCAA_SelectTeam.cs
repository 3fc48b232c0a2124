using System.Collections;

namespace Benchside.Screens;

/// <summary>Chooses an opponent outside the own conference, and tells what the match would be worth.</summary>
public sealed class UIPopup_NCAA_SelectTeam : UIPopup_Base
{
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    private CTEAM? selectedTeam;
    private CNCAA_CONFERENCE? selectedConference;

    public required Button Button_Select_Conference_NCAA { get; init; }

    public required UIPart_TeamList teamListSection { get; init; }

    public required UIPart_March_Madness_Slider uiPart_Slider_March_Madness { get; init; }

    public required Button Button_Confirmation { get; init; }

    private PopupData_NCAA_SelectTeam? popupData_Team => popupBaseData as PopupData_NCAA_SelectTeam;

    protected override void OnInit()
    {
        Button_Select_Conference_NCAA.Clicked += () => module_Popups.ShowPopup_NCAA_SelectConference(chosen =>
        {
            selectedConference = chosen ?? selectedConference;
            UpdateTeamsList();
        }, selectedConference);
        Button_Confirmation.Clicked += () =>
        {
            var (data, chosen) = (popupData_Team, selectedTeam);
            Close();
            data?.OnTeamSelected?.Invoke(chosen);
        };
    }

    protected override void OnOpen()
    {
        selectedConference = popupData_Team?.PreSelectedConference ?? DAO_NCAA_CONFERENCE.GetBestConferenceByReputation(true);
        UpdateTeamsList();
    }

    protected override void OnClose() { }

    /// <summary>Nobody is met twice.</summary>
    private void UpdateTeamsList()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || selectedConference is null)
            return;
        Button_Select_Conference_NCAA.Fill(selectedConference);
        var met = (DAO_Match.GetAllNonConferenceMatchesFromTeam(team.id) ?? []).Select(match => match.id_team_a == team.id ? match.id_team_b
            : match.id_team_a).ToHashSet();
        var teams = DAO_TEAM.GetTeamsNCAAFromConference(selectedConference.id)
            .Where(college => college is not null && college != team && !met.Contains(college.id)).ToList();
        selectedTeam = teams.FirstOrDefault();
        Button_Confirmation.IsInteractable = selectedTeam is not null;
        teamListSection.SetUp(teams, OnTeamSelected, selectedTeam, false, false);
    }

    private void OnTeamSelected(CTEAM? team)
    {
        selectedTeam = team;
        uiPart_Slider_March_Madness.SetUp(DAO_TEAM.GetMyTeam()?.Data_ncaa?.season_reputation ?? 0,
            manager_NCAA.GetPointsWinNonConferenceMyTeam(team), manager_NCAA.GetPointsDefeatNonConferenceMyTeam(team));
    }
}

/// <summary>What a college has collected on its way to March, and what the next match would change.</summary>
public sealed class UIPart_March_Madness_Slider : VarnoBehaviour
{
    private const double Seconds = 1.5;

    public required Slider Slider_MarchMadness { get; init; }

    public required Text Text_Points { get; init; }

    public required Slider Slider_Win { get; init; }

    public required Text Text_Win { get; init; }

    public required Slider Slider_Lose { get; init; }

    public required Text Text_Lose { get; init; }

    public void SetUp(float points, int win, int defeat)
    {
        StopRoutines();
        (Text_Points.Value, Text_Win.Value, Text_Lose.Value) = (Numbers.Whole(points), $"+{win}", $"-{defeat}");
        StartRoutine(AnimateSlider(Slider_MarchMadness, points));
        StartRoutine(AnimateSlider(Slider_Win, win));
        StartRoutine(AnimateSlider(Slider_Lose, defeat));
    }

    private static IEnumerator AnimateSlider(Slider slider, float value)
    {
        float start = slider.Value;
        for (double since = Clock.RealTime, n = 0; n < 1;)
        {
            n = Math.Min(1, (Clock.RealTime - since) / Seconds);
            slider.SetQuietly(start + (value - start) * InOutQuintEasing((float)n));
            yield return null;
        }
    }

    private static float InOutQuintEasing(float x) => x < 0.5f ? 16 * MathF.Pow(x, 5) : 1 - MathF.Pow(2 - 2 * x, 5) / 2;
}
