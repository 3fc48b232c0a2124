namespace Benchside.Screens;

public enum TeamPlayersOrdererType
{
    withCurrentState,
    withoutCurrentState,
    startersWithCurrentState,
    startersWithoutCurrentState,
    secondStartersWithCurrentState,
    secondStartersWithoutCurrentState,
    benchWithCurrentState,
    benchWithoutCurrentState,
}

/// <summary>The club's best players, or one of its fives, each in a place of his own.</summary>
public sealed class UIFillData_Team_BplayersOrderedByType : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    /// <summary>Parts that each show a player.</summary>
    public required IReadOnlyList<Component> bPlayerDatas { get; init; }

    public TeamPlayersOrdererType TeamPlayers_OrdererType { get; init; }

    public void FillData(CTEAM? team)
    {
        var players = team is null ? [] : Find(team.id);
        for (int i = 0; i < bPlayerDatas.Count; i++)
            bPlayerDatas[i].Fill(players.ElementAtOrDefault(i)?.bPlayer);
    }

    private DAO_Bplayer.CBplayerAverage?[] Find(long id_team)
    {
        var type = (int)TeamPlayers_OrdererType % 2 == 0 ? BplayerAverageType.withCurrentState : BplayerAverageType.withoutCurrentState;
        return ((int)TeamPlayers_OrdererType / 2) switch
        {
            1 => DAO_Bplayer.GetStartersBplayersFromTeam_ByAverageType(id_team, type, false, true),
            2 => DAO_Bplayer.GetSecondStartersBplayersFromTeam_ByAverageType(id_team, type, false, true),
            3 => DAO_Bplayer.GetBenchBplayersFromTeamByAverageType(id_team, type, false),
            _ => DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(id_team, type, true, false),
        };
    }
}

/// <summary>Who leads the club in each statistic.</summary>
public sealed class UIFillData_Team_BestPlayers : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public required IReadOnlyList<UIFillData_Team_BestPlayers_Box> Boxes { get; init; }

    /// <summary>Says from when the numbers are.</summary>
    public required Text Text_Season { get; init; }

    /// <summary>Takes the place of the boxes of a club without a past.</summary>
    public required Component Empty { get; init; }

    public void FillData(CTEAM? team)
    {
        CBplayerStat?[] leaders =
            [.. Boxes.Select(box => team is null ? null : DAO_Stats_phase_bplayer.GetGlobalBestBplayerFromTeamByStatType(team.id, box.statType, false))];
        Text_Season.Value = "";
        // Before the first match everybody leads with nothing, and in a league that isn't played day by day for the whole season.
        if (team is not null && !leaders.Any(leader => leader is { matches: > 0 }))
            leaders = LastSeason(team);
        bool isEmpty = leaders.All(leader => leader is null);
        for (int i = 0; i < Boxes.Count; i++)
        {
            Boxes[i].Setup(leaders[i]);
            Boxes[i].Object.Active = !isEmpty;
        }
        Empty.Object.Active = isEmpty;
    }

    private CBplayerStat?[] LastSeason(CTEAM team)
    {
        // Who led it stays its leader, wherever he plays now. Juniors have a league of their own.
        var seasons = DB.Bplayer_stats_history.WithId_team(team.id).Select(season => (player: DAO_Bplayer.GetBplayer(season.id_bplayer), season))
            .Where(row => row.player is { Data.junior: false }).ToList();
        if (seasons.Count == 0)
            return new CBplayerStat?[Boxes.Count];
        var last = seasons.Max(row => row.season.season);
        Text_Season.Value = DAO_Save_game.GetSeasonStringFormat(last);
        return [.. Boxes.Select(box => seasons.Where(row => row.season.season == last)
            .Select(row => new CBplayerStat(row.player, Average(row.season, box.statType), 0)).MaxBy(row => row.stat))];
    }

    private static float Average(CBplayer_stats_history season, BplayerStatType stat) => stat switch
    {
        BplayerStatType.Score => season.points,
        BplayerStatType.Rebounds => season.rebounds,
        BplayerStatType.Assists => season.assists,
        _ => season.rating,
    };
}

public sealed class UIFillData_Team_BestPlayers_Box : VarnoBehaviour
{
    public BplayerStatType statType { get; init; }

    public Text? Text_StatValue { get; init; }

    public Text? Text_HeightValue { get; init; }

    public void Setup(CBplayerStat? stat)
    {
        this.Fill(stat?.bPlayer);
        Text_StatValue?.Value = stat is null ? "-" : Numbers.Tenths(stat.stat);
        Text_HeightValue?.Value = stat?.bPlayer is { } player ? DAO_Bplayer.GetBplayerHeight(player) : "";
    }
}
