namespace Benchside.Screens;

/// <summary>The best that anybody did for the club in one match: this season, or ever.</summary>
public sealed class UIFillData_Team_BplayersHistorical : VarnoBehaviour, IFIllData_TEAM
{
    public bool IsAllTimeRecord { get; init; }

    public required IReadOnlyList<UIFillData_Team_BplayerHistorical_Info> Boxes { get; init; }

    public void FillData(CTEAM? team)
    {
        foreach (var box in Boxes)
            box.SetUp(team is null ? null : DAO_Team_achievement_historical_stat.GetHistoric_ByTeam(team.id, box.statType, IsAllTimeRecord));
    }
}

public sealed class UIFillData_Team_BplayerHistorical_Info : Component
{
    public required BplayerStatType statType { get; init; }

    public required Text Text_value_stat { get; init; }

    public required Text Text_Season { get; init; }

    /// <summary>Hidden while nobody holds the record.</summary>
    public required UIPart_PastBplayer Part_Bplayer { get; init; }

    /// <summary>A new season begins with records of 0, which nobody holds.</summary>
    public void SetUp(CTeam_achievement_historical_stat? record)
    {
        if (record is { value_stat: 0 })
            record = null;
        Text_value_stat.Value = record is null ? "-" : LocaleManager.formatNumber(record.value_stat);
        Text_Season.Value = record?.season;
        Part_Bplayer.Object.Active = record is not null;
        if (record is not null)
            Part_Bplayer.SetUp(record.id_bplayer, record.id_retired_bplayer);
    }
}
