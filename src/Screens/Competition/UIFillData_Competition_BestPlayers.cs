namespace Benchside.Screens;

/// <summary>The best players of the round that is looked at.</summary>
public sealed class UIFillData_Competition_BestPlayers : CompetitionBinder, IRoundChange_Receiver
{
    private int round;

    public bool Is_Junior { get; init; }

    public required Component Part_Boxes { get; init; }

    /// <summary>One sentence is better than four empty boxes.</summary>
    public required Component Text_Empty { get; init; }

    public required UIFillData_Competition_BestPlayers_Box Parent_MVP { get; init; }

    public required UIFillData_Competition_BestPlayers_Box Parent_MostPoints { get; init; }

    public required UIFillData_Competition_BestPlayers_Box Parent_MostRebounds { get; init; }

    public required UIFillData_Competition_BestPlayers_Box Parent_MostAssists { get; init; }

    /// <summary>The round follows in the next frame.</summary>
    protected override void Show()
    {
        if (round > 0)
            SetBoxData();
    }

    public void RecieveRoundChange(int newRound)
    {
        round = newRound;
        SetBoxData();
    }

    private void SetBoxData()
    {
        var stats = View.Phase is { } phase ? DAO_Stats_match_bplayer.GetStatsMatchBplayersFromRound(phase.id, View.Group, round, Is_Junior) : [];
        (Part_Boxes.Object.Active, Text_Empty.Object.Active) = (stats.Count > 0, stats.Count == 0);
        Parent_MVP.SetUp(stats, row => row.performance_index_rating);
        Parent_MostPoints.SetUp(stats, row => row.points);
        Parent_MostRebounds.SetUp(stats, DAO_Stats_match_bplayer.GetBplayerTotalRebounds);
        Parent_MostAssists.SetUp(stats, row => row.assists);
    }
}

public sealed class UIFillData_Competition_BestPlayers_Box : Component
{
    public required Text Text_Score { get; init; }

    /// <summary>Of equals the first counts.</summary>
    public void SetUp(List<CStats_match_bplayer> stats, Func<CStats_match_bplayer, int> value)
    {
        var best = stats.MaxBy(value);
        this.Fill(best is null ? null : DAO_Bplayer.GetBplayer(best.id_bplayer));
        this.Fill(best is null ? null : DAO_TEAM.GetTeam(best.id_team));
        Text_Score.Value = best is null ? "-" : LocaleManager.formatNumber(value(best));
    }
}
