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
        // Only some matches of the first team make records; juniors, rookies and most students have none.
        Object.Active = Boxes.Any(box => box.Rival.Object.Active);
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
        Text_Date.Value = rival is null ? "" : LocaleManager.formatDateLong(record!.record_date, true);
        Rival.Object.Active = rival is not null;
        Rival.Fill(rival);
    }
}
