namespace Benchside.Screens;

/// <summary>Shows the post that was chosen, and hides the others.</summary>
public sealed class UIEmployees_Mobile_TypeSelector : VarnoBehaviour, IFIllData_TEAM
{
    public required IReadOnlyDictionary<N_EMPLOYEE_TYPE, Toggle> Toggles_Type { get; init; }

    /// <summary>Whoever has the post, or those who share it.</summary>
    public required IReadOnlyDictionary<N_EMPLOYEE_TYPE, Panel> Posts { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (type, toggle) in Toggles_Type)
            toggle.Changed += isOn => Posts[type].Object.Active = isOn;
    }

    public void FillData(CTEAM? team)
    {
        foreach (var (type, toggle) in Toggles_Type)
            toggle.Object.Active = team is not null && UIFillData_Team_Employee.IsOffered(type, team);
        if (!Toggles_Type.Values.Any(toggle => toggle.Value))
            Toggles_Type[N_EMPLOYEE_TYPE.Coach].Value = true;
    }
}
