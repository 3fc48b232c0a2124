namespace Benchside.Screens;

/// <summary>The best of both clubs in a match that was played: points, rebounds, assists and rating.</summary>
public sealed class UIFillData_Match_BestScores : VarnoBehaviour, IFIllData_Match
{
    [GetDependency] private readonly Manager_Images managerImage = null!;

    public UI_TYPE UIToOpenOnPlayerName { get; init; } = UI_TYPE.Bplayer;

    public bool requiredFullName { get; init; }

    public required BestOfTeam TeamA { get; init; }

    public required BestOfTeam TeamB { get; init; }

    /// <summary>The labels of one club; a box shows those that it needs.</summary>
    public sealed record BestOfTeam
    {
        public (Text Name, Text Score)? MostPoints { get; init; }

        public (Text Name, Text Score)? MostRebounds { get; init; }

        public (Text Name, Text Score)? MostPasses { get; init; }

        public (Text Name, Text Score)? MostScore { get; init; }

        /// <summary>The face of the best rated one.</summary>
        public Image? Image_MVP_Player { get; init; }

        public Text? Text_MVP_Player { get; init; }
    }

    public void FillData(CMatch? match, bool junior)
    {
        bool isPlayed = match is not null && DAO_Stats_match.GetStatsFromMatch(match.id, junior) is { ended: 1 };
        Show(TeamA, isPlayed ? DAO_Stats_match_bplayer.GetAllBplayerMatchStatsByTeam(match!.id, match.id_team_a, junior) : []);
        Show(TeamB, isPlayed ? DAO_Stats_match_bplayer.GetAllBplayerMatchStatsByTeam(match!.id, match.id_team_b, junior) : []);
    }

    private void Show(BestOfTeam best, List<CStats_match_bplayer> rows)
    {
        Show(best.MostPoints, rows, row => row.points);
        Show(best.MostRebounds, rows, DAO_Stats_match_bplayer.GetBplayerTotalRebounds);
        Show(best.MostPasses, rows, row => row.assists);
        var first = Show(best.MostScore, rows, row => row.performance_index_rating);
        if (best.Image_MVP_Player is not null)
            managerImage.SetBplayerPhoto(best.Image_MVP_Player, first);
        best.Text_MVP_Player?.Value = first is null ? "" : RichText.Escape(DAO_Bplayer.GetPlayerFullName(first));
    }

    private CBplayer? Show((Text Name, Text Score)? labels, List<CStats_match_bplayer> rows, Func<CStats_match_bplayer, int> value)
    {
        var best = rows.MaxBy(value);
        var player = best is null ? null : DAO_Bplayer.GetBplayer(best.id_bplayer);
        if (labels is not { } texts)
            return player;
        texts.Name.Value = player is null ? "-" : requiredFullName ? DAO_Bplayer.GetPlayerFullName(player)
            : DAO_Bplayer.GetPlayerNickNameLink(player, UIToOpenOnPlayerName.ToString());
        texts.Score.Value = best is null ? "-" : LocaleManager.formatNumber(value(best));
        return player;
    }
}
