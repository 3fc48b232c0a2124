namespace Benchside.Screens;

/// <summary>Asks, warns, and goes on: what all of these buttons do.</summary>
public abstract class BplayerActions : VarnoBehaviour
{
    [GetDependency] protected readonly Module_Popups modulePopups = null!;

    protected CBplayer bplayer { get; private set; } = null!;

    protected CTEAM myTeam { get; private set; } = null!;

    public void FillData(CBplayer player)
    {
        (bplayer, myTeam) = (player, DAO_TEAM.GetMyTeam()!);
        Refresh();
    }

    protected abstract void Refresh();

    protected void Alert(string key, params (string Label, string Value)[] values) => modulePopups.ShowPopup_Alert(Say(key, values));

    protected void Ask(string key, Action yes, params (string Label, string Value)[] values) => Ask(key, null, yes, values);

    /// <param name="warning">The key of what else the answer brings with it; null for nothing.</param>
    protected void Ask(string key, string? warning, Action yes, params (string Label, string Value)[] values) =>
        modulePopups.ShowPopup_Confirmation(warning is null ? Say(key, values) : $"{Say(key, values)} {Say(warning, [])}", isSure =>
        {
            if (isSure)
                yes();
        });

    /// <summary>His name is known to every text.</summary>
    private string Say(string key, (string Label, string Value)[] values)
    {
        string name = RichText.Escape(DAO_Bplayer.GetPlayerFullName(bplayer));
        return LocaleManager.getLiteral(key, values.Append(("bplayer_name", name)).Append(("player_name", name)).ToDictionary(value => value.Item1,
            value => value.Item2)) ?? key;
    }

    protected static void Show(UI_TYPE screen) => EventManager.TriggerEvent(new GameEvent_ShowUI(screen, new UIData_TEAM()));

    /// <summary>Off buttons say why.</summary>
    protected static void Allow(Button button, bool isAllowed, string reason = "")
    {
        button.IsInteractable = isAllowed;
        button.Explain(isAllowed ? "" : reason);
    }

    /// <summary>Why the next step towards a youngster has to wait; null when the last one is over.</summary>
    protected static string? StillUnderWay(int daysLeft) =>
        daysLeft > 0 ? LocaleManager.getLiteral("_ui_negotiation_popup_alert_performing_action", "days", $"{daysLeft}") : null;

    /// <summary>Somebody has to do it.</summary>
    protected void Recruit(N_EMPLOYEE_TYPE recruiter, Action<CBplayer> open)
    {
        if (DAO_Employee.GetEmployeesFromTeamByType(myTeam.id, recruiter).Length == 0)
            Alert("_ui_bplayer_injury_no_team_ncaa_asistant_alert");
        else
            open(bplayer);
    }
}
