namespace Benchside.Screens;

/// <summary>What decides whether a school-leaver comes to the player's college.</summary>
public sealed class UIFillData_Bplayer_Recruiting : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    public bool AutoFill { get; init; } = true;

    /// <summary>How near he lives; after some research, where.</summary>
    public Text? Text_Home { get; init; }

    /// <summary>Which decision he comes to next.</summary>
    public Text? Text_Talks { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        Text_Home?.Value = bplayer is null ? "" : Home(bplayer);
        Text_Talks?.Value = bplayer is null || !DAO_Team_ncaa_recruiting.PlayerHasRecruitingNegotiation(bplayer.id) ? "-" : LocaleManager.getLiteral(manager_NCAA.GetRecruitingStage(bplayer) switch
        {
            0 => "_ui_recruiting_stage_contact",
            1 => "_ui_recruiting_stage_visit",
            _ => "_ui_recruiting_stage_scholarship",
        });
    }

    private static string Home(CBplayer bplayer) => DAO_Team_ncaa_recruiting.HasActionAlreadyDone(bplayer.id, N_NCAA_RECRUITING_ACTIONS.Internet_Research) ? Manager_NCAA.GetHomeName(bplayer)
        : LocaleManager.getLiteral(Manager_NCAA.GetProximity(bplayer) switch
        {
            RecruitProximity.SameConference => "_ui_recruiting_home_near",
            RecruitProximity.SameRegion => "_ui_recruiting_home_region",
            _ => "_ui_recruiting_home_far",
        });
}
