namespace Benchside.Screens;

/// <summary>The box score while the match runs, one side at a time.</summary>
public sealed class UISimulator_Statistics : UIScreen_Base
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    private int shownSecond;

    public required UIPart_Simulator_Equipo_Stats equipoLocalStats { get; init; }

    public required UIPart_Simulator_Equipo_Stats equipoVisitanteStats { get; init; }

    public required Toggle Toggle_Local { get; init; }

    public required Toggle Toggle_Visiting { get; init; }

    protected override void OnInit() => Toggle_Local.Changed += ShowSide;

    protected override void OnOpen()
    {
        if (SIMULATOR_LINKER.GetMatch() is null)
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER clsPartido NULL");
        var (local, visiting) = (SIMULATOR_LINKER.GetTeamLocal(), SIMULATOR_LINKER.GetTeamVisiting());
        Toggle_Local.Label!.Value = DAO_TEAM.GetTeamNameShort(local?.lID ?? 0);
        Toggle_Visiting.Label!.Value = DAO_TEAM.GetTeamNameShort(visiting?.lID ?? 0);
        // The player looks for his own men first.
        bool isAway = DAO_TEAM.IsMyTeam(visiting?.lID ?? 0);
        (isAway ? Toggle_Visiting : Toggle_Local).SetQuietly(true);
        ShowSide(!isAway);
        ShowAll();
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
        EventManager.AddListener<GameEvent_Match_TimeChange>(OnTimeChange);
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.RemoveListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
        EventManager.RemoveListener<GameEvent_Match_TimeChange>(OnTimeChange);
    }

    private void ShowSide(bool isLocal) => (equipoLocalStats.Object.Active, equipoVisitanteStats.Object.Active) = (isLocal, !isLocal);

    private void ShowAll()
    {
        equipoLocalStats.Setup(SIMULATOR_LINKER.GetTeamLocal());
        equipoVisitanteStats.Setup(SIMULATOR_LINKER.GetTeamVisiting());
    }

    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        var comment = e.infoRowComment.comment;
        if (managerMatch.forceQuarterEnd || (!SIMULATOR_LINKER.IsCommentStat(comment) && !SIMULATOR_LINKER.IsCommentChangePlayer(comment)))
            return;
        equipoLocalStats.Refresh(comment.statistics);
        equipoVisitanteStats.Refresh(comment.statistics);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => ShowAll();

    private void OnSpecialSituation(GameEvent_Simulator_SpecialSituation e) => ShowAll();

    /// <summary>It comes with every frame.</summary>
    private void OnTimeChange(GameEvent_Match_TimeChange e)
    {
        if (managerMatch.forceQuarterEnd || e.newQuarterTime == shownSecond)
            return;
        shownSecond = e.newQuarterTime;
        equipoLocalStats.RefreshMinutes();
        equipoVisitanteStats.RefreshMinutes();
    }
}

/// <summary>The players of one side in the order of the line-up, and their sum. Who is on court is marked.</summary>
public sealed class UIPart_Simulator_Equipo_Stats : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    private clsEquipo? team;
    private List<clsJugador> players = [];

    public required IReadOnlyList<UIPart_Simulator_Jugador_Info> Rows { get; init; }

    public required UIPart_Simulator_Jugador_Info Row_Total { get; init; }

    public required UIPart_Simulator_Equipo_Info Header { get; init; }

    public void Setup(clsEquipo? equipo)
    {
        team = equipo;
        Header.SetUp(team);
        players = team is null ? [] : [.. team.GetJugadores_List().OrderBy(player => player.iInitialLineupPosition)];
        for (int i = 0; i < Rows.Count; i++)
        {
            Rows[i].Object.Active = i < players.Count;
            if (i < players.Count)
                Rows[i].Setup(players[i]);
        }
        ShowSum();
    }

    /// <param name="stats">What has just happened.</param>
    public void Refresh(IReadOnlyList<COutputMatchWriter.TStatistics> stats)
    {
        for (int i = 0; i < Math.Min(players.Count, Rows.Count); i++)
        {
            Rows[i].RefreshStats(stats);
            Rows[i].UpdatePersonalState();
        }
        ShowSum();
    }

    /// <summary>Of those on court; they pass without a line of the commentary.</summary>
    public void RefreshMinutes()
    {
        foreach (var row in Rows)
            row.RefreshMinutes();
        ShowSum();
    }

    private void ShowSum()
    {
        for (int i = 0; i < Math.Min(players.Count, Rows.Count); i++)
            Rows[i].Object.Get<Panel>()!.IsOn = team!.nEquipoPartido.EstaJugador(players[i]) != CEnums.enPosicion.enPosFallo;
        var sum = managerMatch.GetToldEstadistica(team);
        sum.dMinutos += players.Sum(Row_Total.NotCreditedYet);
        // Five play at any time: what is missing to a whole minute was lost in rounding.
        sum.dMinutos = MathF.Round(sum.dMinutos);
        Row_Total.Show(sum);
    }
}
