using System.Collections;

namespace Benchside.Screens;

/// <summary>The club's best in three statistics at a time.</summary>
public sealed class UIHome_Team_BplayersGlobalStats : VarnoBehaviour, IFIllData_TEAM
{
    private static readonly BplayerStatType[][] AllStatsGroups =
    [
        [BplayerStatType.Performance_Index_Rating, BplayerStatType.Score, BplayerStatType.Rebounds],
        [BplayerStatType.Assists, BplayerStatType.Steals, BplayerStatType.Blocks],
    ];

    private List<UIHome_Team_BplayersGlobalStats_Row> AllRows = [];
    private CTEAM? team;
    private int currentPageIndex;

    public bool AutoFill { get; init; } = true;

    public UIPart_Navigation_BinaryArrows? navigationArrows { get; init; }

    public override IEnumerator Init()
    {
        yield return base.Init();
        navigationArrows?.SetUp(OnArrowsPrevious, OnArrowsNext);
    }

    public void FillData(CTEAM? club)
    {
        (team, currentPageIndex) = (club, 0);
        AllRows = Object.All<UIHome_Team_BplayersGlobalStats_Row>();
        // Before the first match nobody leads.
        Object.Active = club is not null
            && DAO_Stats_phase_bplayer.GetGlobalBestBplayerFromTeamByStatType(club.id, BplayerStatType.Score, false) is { matches: > 0 };
        GenerateBoxes();
    }

    public void GenerateBoxes()
    {
        var page = AllStatsGroups[currentPageIndex];
        for (int i = 0; i < Math.Min(AllRows.Count, page.Length); i++)
            AllRows[i].SetUp(team, page[i]);
        navigationArrows?.SetState(currentPageIndex > 0, currentPageIndex < AllStatsGroups.Length - 1);
    }

    public void OnArrowsPrevious() => Turn(-1);

    public void OnArrowsNext() => Turn(1);

    private void Turn(int pages)
    {
        currentPageIndex = Math.Clamp(currentPageIndex + pages, 0, AllStatsGroups.Length - 1);
        GenerateBoxes();
    }
}

/// <summary>The best in one statistic, with his average.</summary>
public sealed class UIHome_Team_BplayersGlobalStats_Row : VarnoBehaviour
{
    public required Text Text_Stat { get; init; }

    /// <summary>Its tip says from how many matches it comes.</summary>
    public required Text Text_Score { get; init; }

    public void SetUp(CTEAM? club, BplayerStatType stat)
    {
        var best = club is null ? null : DAO_Stats_phase_bplayer.GetGlobalBestBplayerFromTeamByStatType(club.id, stat, false);
        Fill(best?.bPlayer, DAO_Stats_match_bplayer.GetStatName(stat), best is { matches: > 0 } ? Numbers.Tenths(best.stat) : "-", best?.matches ?? 0);
    }

    public void Fillempty() => Fill(null, "", "-", 0);

    private void Fill(CBplayer? bplayer, string stat, string score, int matches)
    {
        this.Fill(bplayer);
        (Text_Stat.Value, Text_Score.Value) = (stat, score);
        Text_Score.Explain(LocaleManager.getLiteral("_ui_home_played_matches", "matches", LocaleManager.formatNumber(matches)));
    }
}
