namespace Benchside.Screens;

/// <summary>A college year: freshman, sophomore, junior or senior, or all of them.</summary>
public sealed class UIPopup_SelectAgeNCAA : UIPopup_Select<N_NCAA_BPLAYER_SENIORITY>
{
    private PopupData_SelectAgeNCAA? popupData_Age => popupBaseData as PopupData_SelectAgeNCAA;

    protected override void OnOpen() => Open(
        [.. Enum.GetValues<N_NCAA_BPLAYER_SENIORITY>().Where(age => age != N_NCAA_BPLAYER_SENIORITY.None || popupData_Age is { showOptionAllAges: true })],
        popupData_Age?.PreSelectedAge ?? N_NCAA_BPLAYER_SENIORITY.None);

    protected override void Show(UIPopup_Select_Box box, N_NCAA_BPLAYER_SENIORITY value) => box.Show(DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniority(value));

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData_Age, Selected);
        return () => data?.OnAgeSelected?.Invoke(chosen);
    }
}

/// <summary>One of the college's assistants. Who is on a trip or courts a prospect can't be chosen, if that counts.</summary>
public sealed class UIPopup_SelectAssistantNCAA : UIPopup_Select<CEmployee>
{
    private PopupData_SelectAssistantNCAA? Data => popupBaseData as PopupData_SelectAssistantNCAA;

    public static bool IsTravelling(CEmployee assistant) => DAO_Scouting_target.GetActiveScoutingTargetByEmployee(assistant.id) is not null;

    /// <summary>He has work with a prospect that keeps him busy.</summary>
    public static bool IsRecruiting(CEmployee assistant) => DAO_Team_ncaa_recruiting.GetEmployeeActiveRecruitingNegotiations(assistant.id).Count > 0;

    public static bool IsFree(CEmployee assistant) => !IsTravelling(assistant) && !IsRecruiting(assistant);

    protected override void OnOpen()
    {
        var assistants = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id)
            ? DAO_Employee.GetEmployeesFromTeamByType(team.id, N_EMPLOYEE_TYPE.NCAA_Assistant) : [];
        if (assistants.Length == 0)
            Close();
        else
            Open(assistants, Data?.PreSelectedAssistant);
    }

    protected override void Show(UIPopup_Select_Box box, CEmployee value)
    {
        bool isBusy = (Data is { CheckScouting: true } && IsTravelling(value)) || (Data is { CheckNegotiations: true } && IsRecruiting(value));
        box.Show(RichText.Escape(DAO_Employee.GetEmployeeFullName(value)), null, !isBusy);
    }

    protected override Action? Answer()
    {
        var (data, chosen) = (Data, Selected);
        return () => data?.OnAssistantSelected?.Invoke(chosen);
    }
}
