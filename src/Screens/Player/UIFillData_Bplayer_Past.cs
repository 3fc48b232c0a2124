namespace Benchside.Screens;

/// <summary>The best that a player did in one match: this season, or ever.</summary>
public sealed class UIFillData_Bplayer_BestStats_Historic : VarnoBehaviour, IFIllData_Bplayer
{
    public bool IsAllTimeRecord { get; init; }

    public required IReadOnlyList<UIFillData_Bplayer_BestStats_Box> Boxes { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        foreach (var box in Boxes)
            box.SetUp(bplayer is null ? null : DAO_Stats_historic_bplayer.GetHistoric_ByBplayer(bplayer.id, box.Bplayer_Stat, IsAllTimeRecord));
    }
}

/// <summary>One record, against whom it was and when.</summary>
public sealed class UIFillData_Bplayer_BestStats_Box : Component
{
    public required BplayerStatType Bplayer_Stat { get; init; }

    public required Text Text_RecordNumber { get; init; }

    public required Text Text_Date { get; init; }

    public required Component Rival { get; init; }

    public void SetUp(CStats_historic_bplayer? record)
    {
        var rival = record is null ? null : DAO_TEAM.GetTeam(record.id_team_rival);
        Text_RecordNumber.Value = rival is null ? "-" : LocaleManager.formatNumber(record!.record_value);
        Text_Date.Value = rival is null ? "" : LocaleManager.formatDate(record!.record_date, "dd/MM/yyyy", false);
        Rival.Object.Active = rival is not null;
        Rival.Fill(rival);
    }
}

/// <summary>His honours, the latest first.</summary>
public sealed class UIFillData_Bplayer_Achievements_List : VarnoBehaviour, IFIllData_Bplayer
{
    public required ScrollList<CBplayer_achievement, UIFillData_Bplayer_Achievements_ListRow> Rows { get; init; }

    public void FillData(CBplayer? bplayer) =>
        Rows.Items = bplayer is null ? [] : [.. DAO_Bplayer_achievement.GetBplayerAchievements_FromBplayer(bplayer.id).OrderByDescending(honour => honour.date)];
}

public sealed class UIFillData_Bplayer_Achievements_ListRow : Component
{
    public required Text Text_Season { get; init; }

    public required Text Text_AchievementType { get; init; }

    public required UIFillData_Competition_Info Competition { get; init; }

    public required Component Team { get; init; }

    public void Setup(CBplayer_achievement honour)
    {
        Text_Season.Value = DAO_Save_game.GetSeasonStringFormat(honour.date);
        Text_AchievementType.Value = LocaleManager.getLiteral("_ui_bplayer_achievements_" + $"{(N_BPLAYER_ACHIEVEMENT_TYPE)honour.n_bplayer_achievement_type}".ToLowerInvariant());
        Competition.FillData(DAO_COMPETITION.GetCompetition(honour.id_competition), null, 0);
        Team.Fill(DAO_TEAM.GetTeam(honour.id_team));
    }
}

/// <summary>The clubs for which he has played, move by move.</summary>
public sealed class UIFillData_Bplayer_History_List : VarnoBehaviour, IFIllData_Bplayer
{
    public required UIPart_Transfer_List transfer_List { get; init; }

    public void FillData(CBplayer? bplayer) => transfer_List.Setup(bplayer is null ? [] : [.. DAO_Bplayer_transfer.GetBplayer_transfersByBplayer(bplayer.id)]);
}

/// <summary>How his rating, or what he averaged, went from season to season.</summary>
public sealed class UIFillData_Bplayer_Career_Chart : VarnoBehaviour, IFIllData_Bplayer
{
    private const float Room = 5;

    public required Chart Chart_Career { get; init; }

    /// <summary>What is drawn, and in which colour.</summary>
    public required IReadOnlyList<(Func<CBplayer_stats_history, float> Value, Colour Colour, string Name)> Lines { get; init; }

    /// <summary>Off for a scale that begins near the lowest value.</summary>
    public bool BeginsAtZero { get; init; } = true;

    public void FillData(CBplayer? bplayer)
    {
        List<CBplayer_stats_history> seasons = bplayer is null ? [] : [.. DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(bplayer.id).OrderBy(season => season.season)];
        Chart_Career.Labels = seasons.ConvertAll(season => DAO_Save_game.GetSeasonStringFormat(season.season));
        Chart_Career.Series = [.. Lines.Select(line => new Series(seasons.ConvertAll(season => line.Value(season)), line.Colour, LocaleManager.getLiteral(line.Name)))];
        Chart_Career.Range = BeginsAtZero || seasons.Count == 0 ? null
            : (Math.Max(0, Lines.Min(line => seasons.Min(line.Value)) - Room), Lines.Max(line => seasons.Max(line.Value)) + Room);
    }
}
