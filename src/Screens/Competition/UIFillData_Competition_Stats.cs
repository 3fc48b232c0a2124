namespace Benchside.Screens;

/// <summary>The leaders of a phase in each statistic.</summary>
public sealed class UIFillData_Competition_Stats : CompetitionBinder
{
    public bool Is_Junior { get; init; }

    public required IReadOnlyList<UIFillData_Competition_Stats_Panel> AllPanels { get; init; }

    public required Component Part_Panels { get; init; }

    /// <summary>One sentence is better than six empty cards.</summary>
    public required Component Part_Empty { get; init; }

    protected override void Show()
    {
        foreach (var panel in AllPanels)
            panel.SetUp(View.Phase, View.Group, Is_Junior);
        TellApart(AllPanels);
        bool isAny = AllPanels.Any(panel => panel.AllRows[0].Player is not null);
        (Part_Panels.Object.Active, Part_Empty.Object.Active) = (isAny, !isAny);
    }

    /// <summary>Of players with the same surname the initials are written, too.</summary>
    internal static void TellApart(IEnumerable<UIFillData_Competition_Stats_Panel> panels)
    {
        foreach (var namesakes in panels.SelectMany(panel => panel.AllRows).Where(row => row.Player is not null)
            .GroupBy(row => DAO_Bplayer.GetPlayerNickName(row.Player)))
            if (namesakes.DistinctBy(row => row.Player).Count() > 1)
                foreach (var row in namesakes)
                    row.Object.All<UIFillData_Bplayer_Info>()[0].ShowInitial(row.Player!);
    }
}

/// <summary>The five best in one statistic: of a phase, or of the month that has ended.</summary>
public sealed class UIFillData_Competition_Stats_Panel : VarnoBehaviour
{
    private CCompetition_phase? competitionPhase;
    private bool junior;

    public bool isMonthlyAward { get; init; }

    public required BplayerStatType statType { get; init; }

    public required IReadOnlyList<UIFillData_Competition_Stats_PanelRow> AllRows { get; init; }

    public Button? Button_MoreInfo { get; init; }

    /// <summary>Says that nobody has played yet.</summary>
    public required Component Text_Empty { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_MoreInfo?.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(junior ? UI_TYPE.Junior_MoreStats : UI_TYPE.Competition_MoreStats,
            new UIData_COMPETITION { competitionPhase = competitionPhase, ExtraData = (long)statType }));
    }

    public void SetUp(CCompetition_phase? phase, int group, bool isJunior)
    {
        (competitionPhase, junior) = (phase, isJunior);
        var leaders = phase is null ? []
            : isMonthlyAward ? DAO_Stats_phase_bplayer.GetLeadersFromMonth(phase, group, DAO_Save_game.GetCurrentDate().AddMonths(-1).Month,
                statType, AllRows.Count)
            : DAO_Stats_phase_bplayer.GetLeadersFromPhase(phase, statType, isJunior, AllRows.Count);
        Text_Empty.Object.Active = leaders.Count == 0;
        Button_MoreInfo?.IsInteractable = leaders.Count > 0;
        for (int i = 0; i < AllRows.Count; i++)
            AllRows[i].SetUp(leaders.ElementAtOrDefault(i), phase, isJunior);
    }
}

public sealed class UIFillData_Competition_Stats_PanelRow : Component
{
    public required Text Text_Score { get; init; }

    public Text? Text_Matches { get; init; }

    /// <summary>Null for an empty place.</summary>
    public CBplayer? Player { get; private set; }

    /// <summary>With the club for which he did it: since then he may have gone elsewhere.</summary>
    /// <param name="leader">Null hides the row.</param>
    public void SetUp(CBplayerStat? leader, CCompetition_phase? phase, bool isJunior)
    {
        Player = leader?.bPlayer;
        Object.Active = Player is not null;
        if (leader is not { bPlayer: { } player })
            return;
        var played = phase is null ? null : DAO_Stats_phase_bplayer.GetStatsPhaseBplayerByPhase(player.id, phase.id, isJunior).LastOrDefault();
        var team = DAO_TEAM.GetTeam(played?.id_team ?? player.Data.id_team);
        this.Fill(player);
        this.Fill(team);
        Text_Score.Value = Numbers.Tenths(leader.stat);
        Text_Matches?.Value = LocaleManager.Plural("_ui_competition_match", "_ui_competition_matches", leader.matches);
        var panel = Object.Get<Panel>()!;
        panel.IsOn = DAO_TEAM.IsMyTeam(team);
        panel.Edge = panel.IsOn ? "accent" : null;
    }
}
