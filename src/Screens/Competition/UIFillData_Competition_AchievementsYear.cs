namespace Benchside.Screens;

/// <summary>The best player and the best coach of every season.</summary>
public sealed class UIFillData_Competition_AchievementsYear : CompetitionBinder
{
    public required ScrollList<CCompetition_achievement_bplayer, UIFillData_Competition_BplayerYear_Info> Players { get; init; }

    public required ScrollList<CCompetition_achievement_coach, UIFillData_Competition_CoachYear_Info> Coaches { get; init; }

    protected override void Show()
    {
        Players.Items = View.Competition is null ? [] : DAO_Competition_achievement_bplayer.GetAchievementsByCompetition(View.Competition.id);
        Coaches.Items = View.Competition is null ? [] : DAO_Competition_achievement_coach.GetAchievementsByCompetition(View.Competition.id);
    }
}

public sealed class UIFillData_Competition_BplayerYear_Info : VarnoBehaviour
{
    public required Text Text_Season { get; init; }

    public required Text Text_rating { get; init; }

    public required UIPart_PastBplayer Part_Player { get; init; }

    public void Setup(CCompetition_achievement_bplayer award)
    {
        Text_Season.Value = award.season;
        Text_rating.Value = award.rating == 0 ? "-" : Numbers.Tenths(award.rating);
        Part_Player.SetUp(award.id_bplayer_mvp, award.id_retired_bplayer_mvp);
        this.Fill(DAO_TEAM.GetTeam(award.id_team_mvp));
        Object.Get<Panel>()!.IsOn = DAO_TEAM.IsMyTeam(award.id_team_mvp);
    }
}

public sealed class UIFillData_Competition_CoachYear_Info : VarnoBehaviour
{
    /// <summary>Stands for the player himself.</summary>
    private const int User = -1;

    public required Text Text_Season { get; init; }

    public required Text Text_wins { get; init; }

    public required UIFillData_Team_Manager Part_Coach { get; init; }

    public void Setup(CCompetition_achievement_coach award)
    {
        Text_Season.Value = award.season;
        Text_wins.Value = string.IsNullOrEmpty(award.wins) ? "-" : award.wins;
        this.Fill(DAO_TEAM.GetTeam(award.id_team_coach));
        // His club may have another coach today.
        if (award.id_employee == User)
            Part_Coach.SetManagerInfo();
        else
            Part_Coach.SetInfoEmployee(DAO_Employee.GetEmployee(award.id_employee));
        Object.Get<Panel>()!.IsOn = DAO_TEAM.IsMyTeam(award.id_team_coach);
    }
}

/// <summary>The highest marks of all time in one match.</summary>
public sealed class UIFillData_Competition_BplayersHistorical : CompetitionBinder
{
    public required IReadOnlyList<UIFillData_Competition_BplayerHistorical_Info> Boxes { get; init; }

    protected override void Show()
    {
        foreach (var box in Boxes)
            box.Setup(View.Competition is null ? null
                : DAO_Competition_achievement_historical_stat.GetAchievementByCompetitionAndStatType(View.Competition.id, box.statType));
    }
}

public sealed class UIFillData_Competition_BplayerHistorical_Info : VarnoBehaviour
{
    public required BplayerStatType statType { get; init; }

    public required UIPart_PastBplayer Part_Player { get; init; }

    public required Text Text_Season { get; init; }

    public required Text Text_value_stat { get; init; }

    public void Setup(CCompetition_achievement_historical_stat? record)
    {
        bool isAny = record is { value_stat: > 0 };
        Part_Player.SetUp(isAny ? record!.id_bplayer : 0, isAny ? record!.id_retired_bplayer : 0);
        this.Fill(isAny ? DAO_TEAM.GetTeam(record!.id_team_bplayer) : null);
        Text_Season.Value = isAny ? record!.season : "";
        Text_value_stat.Value = isAny ? LocaleManager.formatNumber(record!.value_stat) : "-";
        Object.Get<Panel>()!.Edge = isAny && DAO_TEAM.IsMyTeam(record!.id_team_bplayer) ? "accent" : null;
    }
}
