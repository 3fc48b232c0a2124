namespace Benchside.Screens;

/// <summary>The table of a phase and group. A knockout phase shows that of the regular season before it.</summary>
public sealed class UIFillData_Competition_Leaderboard : CompetitionBinder
{
    private CTEAM? myTeam;

    public bool Is_Junior { get; init; }

    public required ScrollList<Place, UIFillData_Competition_Leaderboard_Row> Rows { get; init; }

    /// <summary>What a place leads to.</summary>
    public enum Mark { None, First, PlayOff, Relegation }

    public sealed record Place(CCompetition_phase_team Stats, Mark Mark);

    public void Fill(UIFillData_Competition_Leaderboard_Row row, Place place) => row.SetUp(place, place.Stats.id_team == myTeam?.id);

    protected override void Show()
    {
        myTeam = DAO_TEAM.GetMyTeam();
        if (View is not { Competition: { } competition, Phase: { } shown })
        {
            Rows.Items = [];
            return;
        }
        var table = TableOf(competition, shown);
        var teams = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseAndGroup_Sorted(table.id, View.Group, Is_Junior);
        int playOff = PlayOffPlaces(table, shown);
        Rows.Items = [.. teams.Select((team, place) => new Place(team, MarkOf(competition, table, place, teams.Count, playOff, View.Group)))];
    }

    private static CCompetition_phase TableOf(CCOMPETITION competition, CCompetition_phase shown) =>
        Global(shown) is N_COMPETITION_PHASE_GLOBAL.RegularSeason or N_COMPETITION_PHASE_GLOBAL.Top16 or N_COMPETITION_PHASE_GLOBAL.RegularSeason2
            ? shown
            : DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(competition.id, N_COMPETITION_PHASE_GLOBAL.RegularSeason) ?? shown;

    /// <summary>How many clubs of all groups go on; always an even number.</summary>
    private static int PlayOffPlaces(CCompetition_phase table, CCompetition_phase shown)
    {
        if (Global(table) != N_COMPETITION_PHASE_GLOBAL.RegularSeason && Global(shown) == N_COMPETITION_PHASE_GLOBAL.Top16)
            return 0;
        int places = DAO_Competition_phase.GetCompetition_phase(table.id_phase_next)?.num_teams ?? 0;
        return places + places % 2;
    }

    /// <param name="place">From 0.</param>
    /// <param name="count">Clubs in the group.</param>
    public static Mark MarkOf(CCOMPETITION competition, CCompetition_phase table, int place, int count, int playOff, int group)
    {
        bool isRelegated = place >= count - competition.num_descendants;
        if (Global(table) == N_COMPETITION_PHASE_GLOBAL.RegularSeason2 && DAO_COMPETITION.IsBnxtLeague(table.id_competition))
            return place < (group == 1 ? 5 : 1) ? Mark.PlayOff : isRelegated ? Mark.Relegation : Mark.None;
        if (competition.id_competition_top > 0)
        {
            // The leader of a single group goes up at once; the next ones play for the other place.
            if (place == 0)
                return Mark.First;
            return place < playOff + (table.num_groups == 1 ? 1 : 0) ? Mark.PlayOff : isRelegated ? Mark.Relegation : Mark.None;
        }
        return table.num_groups > 0 && place < playOff / table.num_groups ? Mark.PlayOff : isRelegated ? Mark.Relegation : Mark.None;
    }

    private static N_COMPETITION_PHASE_GLOBAL Global(CCompetition_phase phase) => (N_COMPETITION_PHASE_GLOBAL)phase.n_competition_phase_global;
}

public sealed class UIFillData_Competition_Leaderboard_Row : Component
{
    private static readonly Configuration_Colors Colours = new();

    public required Text Text_Ranking { get; init; }

    public required Image Image_RankingChange { get; init; }

    public required Text Text_Played { get; init; }

    public required Text Text_Wins { get; init; }

    public required Text Text_Defeats { get; init; }

    public Text? Text_Points_Favour { get; init; }

    public Text? Text_Points_Against { get; init; }

    public Text? Text_Points_Diff { get; init; }

    public Text? Text_Streak { get; init; }

    public void SetUp(UIFillData_Competition_Leaderboard.Place place, bool isMine)
    {
        var stats = place.Stats;
        this.Fill(DAO_TEAM.GetTeam(stats.id_team));
        Text_Ranking.Value = stats.ranking < 1 ? "-" : $"{stats.ranking}";
        Image_RankingChange.Picture = stats.last_ranking_change switch { > 0 => Colours.Sprite_LeaderboardUp, < 0 => Colours.Sprite_LeaderboardDown, _ => null };
        Text_Played.Value = $"{stats.played}";
        Text_Wins.Value = $"{stats.wins}";
        Text_Defeats.Value = $"{stats.loses}";
        Set(Text_Points_Favour, stats.total_points_favour);
        Set(Text_Points_Against, stats.total_points_against);
        Set(Text_Points_Diff, stats.total_points_favour - stats.total_points_against);
        Set(Text_Streak, stats.win_streak);
        if (Object.Get<Panel>() is not { } panel)
            return;
        panel.IsOn = isMine;
        panel.Edge = place.Mark switch
        {
            UIFillData_Competition_Leaderboard.Mark.First => Colours.Color_Range_Gold,
            UIFillData_Competition_Leaderboard.Mark.PlayOff => Colours.ColorWin_Text,
            UIFillData_Competition_Leaderboard.Mark.Relegation => Colours.ColorLose_Text,
            _ => Colour.Clear,
        };
    }

    private static void Set(Text? text, int number)
    {
        if (text is not null)
            text.Value = $"{number}";
    }
}
