namespace Benchside.Screens;

/// <summary>The button with which a college goes on courting a youngster. While that can't be, it says why.</summary>
public sealed class UIPart_Recruit : BplayerActions
{
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    public required Button Button_Recruit { get; init; }

    /// <summary>Why the button is off, for phones: no pointer rests on it there.</summary>
    public Text? Text_Obstacle { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Recruit.Clicked += GoOn;
    }

    public void FillEmpty() => Tell(LocaleManager.getLiteral("_ui_draft_choose_first"));

    protected override void Refresh()
    {
        Object.Active = DAO_TEAM.IsNCAATeam(myTeam.id) && (bplayer.Data.id_team == 0 || bplayer.Data.junior);
        Tell(manager_NCAA.WhyNotRecruit(bplayer) is { } obstacle ? LocaleManager.getLiteral(obstacle)
            : StillUnderWay(DAO_Team_ncaa_recruiting.GetDaysUntilReport(bplayer.id)));
    }

    /// <param name="obstacle">Null when nothing speaks against it.</param>
    private void Tell(string? obstacle)
    {
        Allow(Button_Recruit, obstacle is null, obstacle ?? "");
        Text_Obstacle?.Value = Object.Active ? obstacle ?? "" : "";
    }

    /// <summary>Whoever comes from his assistant's report goes on at once.</summary>
    public static void GoOnFrom(UIScreen_Base page)
    {
        if (page.GetScreenData<UIData_Bplayer>() is { IsCourted: true, commingFromBack: false }
            && page.Object.All<UIPart_Recruit>().FirstOrDefault() is { Button_Recruit.IsInteractable: true } recruiting)
            recruiting.GoOn();
    }

    private void GoOn() => Recruit(N_EMPLOYEE_TYPE.NCAA_Assistant, modulePopups.ShowPopup_NCAA_RecruitingNegotiation);
}
