namespace Benchside.Screens;

/// <summary>His honours, the latest first.</summary>
public sealed class UIFillData_Bplayer_Achievements_List : VarnoBehaviour, IFIllData_Bplayer
{
    public required ScrollList<RepeatedHonour<CBplayer_achievement>, UIFillData_Bplayer_Achievements_ListRow> Rows { get; init; }

    public void FillData(CBplayer? bplayer) =>
        Rows.Items = bplayer is null ? [] : RepeatedHonours.Of(
            DAO_Bplayer_achievement.GetBplayerAchievements_FromBplayer(bplayer.id).OrderByDescending(honour => honour.date),
            honour => (DAO_Save_game.GetSeasonStringFormat(honour.date), honour.n_bplayer_achievement_type, honour.id_competition, honour.id_team));
}

public sealed class UIFillData_Bplayer_Achievements_ListRow : Component
{
    public required Text Text_Season { get; init; }

    public required Text Text_AchievementType { get; init; }

    public required UIFillData_Competition_Info Competition { get; init; }

    public required Component Team { get; init; }

    public void Setup(RepeatedHonour<CBplayer_achievement> won)
    {
        var honour = won.Honour;
        Text_Season.Value = DAO_Save_game.GetSeasonStringFormat(honour.date);
        Text_AchievementType.Value =
            won.Describe(LocaleManager.getLiteral("_ui_bplayer_achievements_" + $"{honour.bplayer_achievement_type}".ToLowerInvariant()));
        Competition.FillData(DAO_COMPETITION.GetCompetition(honour.id_competition), null, 0);
        Team.Fill(DAO_TEAM.GetTeam(honour.id_team));
    }
}
