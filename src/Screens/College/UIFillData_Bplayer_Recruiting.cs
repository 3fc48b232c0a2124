namespace Benchside.Screens;

/// <summary>What decides whether a school-leaver comes to the player's college.</summary>
public sealed class UIFillData_Bplayer_Recruiting : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    public bool AutoFill { get; init; } = true;

    /// <summary>How near he lives; "?" before somebody has found it out.</summary>
    public Text? Text_Home { get; init; }

    /// <summary>Which decision he comes to next, and what it has to wait for.</summary>
    public Text? Text_Talks { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        Text_Home?.Value = bplayer is null ? "" : KnowsHome(bplayer) ? Distance(bplayer) : "?";
        Text_Talks?.Value = bplayer is null || DAO_Team_ncaa_recruiting.CountSteps(bplayer.id) == 0 || !Manager_NCAA.IsRecruitingOpen(bplayer)
            ? "-" : Talks(bplayer);
    }

    private string Talks(CBplayer bplayer)
    {
        string decision = LocaleManager.getLiteral(manager_NCAA.GetRecruitingStage(bplayer) switch
        {
            0 => "_ui_recruiting_stage_contact",
            1 => "_ui_recruiting_stage_visit",
            _ => "_ui_recruiting_stage_scholarship",
        });
        int days = DAO_Team_ncaa_recruiting.GetDaysUntilReport(bplayer.id);
        string? wait = days > 0 ? LocaleManager.Counted("_ui_common_day", "_ui_common_days", days)
            : Manager_NCAA.IsRefusing(bplayer.id) ? LocaleManager.getLiteral("_ui_recruiting_not_now") : null;
        return wait is null ? decision : decision + (Text_Talks!.Wraps ? "\n" : " · ") + wait;
    }

    /// <summary>Some research tells it.</summary>
    internal static bool KnowsHome(CBplayer bplayer) =>
        DAO_Team_ncaa_recruiting.HasActionAlreadyDone(bplayer.id, N_NCAA_RECRUITING_ACTIONS.Internet_Research);

    /// <summary>Where he lives; "?" before somebody has found it out.</summary>
    public static string Home(CBplayer bplayer) => KnowsHome(bplayer) ? Manager_NCAA.GetHomeName(bplayer) : "?";

    private static string Distance(CBplayer bplayer) => LocaleManager.getLiteral(Manager_NCAA.GetProximity(bplayer) switch
    {
        RecruitProximity.SameConference => "_ui_recruiting_home_near",
        RecruitProximity.SameRegion => "_ui_recruiting_home_region",
        _ => "_ui_recruiting_home_far",
    });
}
