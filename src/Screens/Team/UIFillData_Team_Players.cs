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

    /// <summary>Takes the place of the boxes before the first match, when everybody leads with nothing.</summary>
    public required Component Empty { get; init; }

    public void FillData(CTEAM? team)
    {
        bool isEmpty = true;
        foreach (var box in Boxes)
        {
            var best = team is null ? null : DAO_Stats_phase_bplayer.GetGlobalBestBplayerFromTeamByStatType(team.id, box.statType, false);
            isEmpty &= best is not { matches: > 0 };
            box.Setup(best);
        }
        Empty.Object.Active = isEmpty;
        foreach (var box in Boxes)
            box.Object.Active = !isEmpty;
    }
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
