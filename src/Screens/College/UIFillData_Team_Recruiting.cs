namespace Benchside.Screens;

/// <summary>How many recruits a college can still take, and what is left to win them.</summary>
public sealed class UIFillData_Team_Recruiting : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public required Text Text_Places { get; init; }

    public required Text Text_PointsLeft { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_RefreshUI>(OnRefresh);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefresh);

    private void OnRefresh(GameEvent_RefreshUI e) => FillData(DAO_TEAM.GetMyTeam());

    public void FillData(CTEAM? team)
    {
        if (team is not null)
            Show(Text_Places, Text_PointsLeft, DAO_TEAM.GetFreePlaces(team.id, false), DAO_Team_ncaa_recruiting.GetMyTeamRemainingRecruitingPoints());
    }

    public static void Show(Text places, Text pointsLeft, int free, int points)
    {
        places.Value = $"{LocaleManager.getLiteral("_ui_NCAA_scholarships_availables")} {LocaleManager.formatNumber(Math.Max(0, free))}";
        pointsLeft.Value = $"{LocaleManager.getLiteral("_ui_NCAA_recruiting_points_remaining")} {LocaleManager.formatNumber(Math.Max(0, points))}";
    }
}
