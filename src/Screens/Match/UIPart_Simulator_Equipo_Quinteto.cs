namespace Benchside.Screens;

/// <summary>The five of a side on the court. It follows the substitutions.</summary>
public sealed class UIPart_Simulator_Equipo_Quinteto : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match manager_Match = null!;

    private readonly clsJugador?[] clsJugadoresQuinteto = new clsJugador?[5];
    private clsEquipo? team;

    /// <summary>By place on the court, from the point guard to the centre.</summary>
    public required IReadOnlyList<UIPart_Simulator_Equipo_Quinteto_BplayerBox> bPlayerBoxes { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.AddListener<GameEvent_Match_StepQuarterPlay>(OnStep);
        EventManager.AddListener<GameEvent_Match_NewComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
        RefreshPlayers();
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.RemoveListener<GameEvent_Match_StepQuarterPlay>(OnStep);
        EventManager.RemoveListener<GameEvent_Match_NewComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.RemoveListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
    }

    /// <summary>The plan has put its five on court, and all have rested in the break, also those who stay.</summary>
    private void OnQuarterStart(GameEvent_Match_QuarterStart e)
    {
        RefreshPlayers();
        RefreshStats();
    }

    private void OnStep(GameEvent_Match_StepQuarterPlay? e)
    {
        if (!manager_Match.forceQuarterEnd)
            RefreshPlayers();
    }

    private void OnNewComment(GameEvent_Match_NewComment e)
    {
        if (SIMULATOR_LINKER.IsCommentChangePlayer(e.comment))
            OnStep(null);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => RefreshPlayers();

    /// <summary>The coach decides by what he sees, also in the middle of a period that he skips.</summary>
    private void OnSpecialSituation(GameEvent_Simulator_SpecialSituation e)
    {
        RefreshPlayers();
        RefreshStats();
    }

    private void RefreshStats()
    {
        foreach (var box in bPlayerBoxes)
            box.RefreshStats();
    }

    public void SetUp(clsEquipo? equipo)
    {
        team = equipo;
        RefreshPlayers();
    }

    /// <summary>Places whose player stays are left alone.</summary>
    public void RefreshPlayers()
    {
        var five = team is null ? null : manager_Match.GetToldFive(team);
        for (int place = 0; place < 5; place++)
        {
            var player = five?[place + 1];
            if (player == clsJugadoresQuinteto[place] && player is not null)
                continue;
            clsJugadoresQuinteto[place] = player;
            bPlayerBoxes[place].SetUp(player);
        }
    }
}

/// <summary>One of the five: who he is, how tired he is, and what he has done so far.</summary>
public sealed class UIPart_Simulator_Equipo_Quinteto_BplayerBox : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    private clsJugador? jugador;

    public required UIPart_Simulator_Jugador_Info partJugadorInfo { get; init; }

    public required UIPart_Simulator_Bplayer_IndividualOrder_Info Part_IndividualOrder { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        RefreshStats();
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
    }

    public void SetUp(clsJugador? player)
    {
        jugador = player;
        partJugadorInfo.Setup(player);
        Part_IndividualOrder.SetUp(player);
    }

    public void RefreshStats(IReadOnlyList<COutputMatchWriter.TStatistics>? stats = null)
    {
        if (jugador is null)
            return;
        partJugadorInfo.RefreshStats(stats);
        partJugadorInfo.UpdatePersonalState();
    }

    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (!managerMatch.forceQuarterEnd && SIMULATOR_LINKER.IsCommentStat(e.infoRowComment.comment))
            RefreshStats(e.infoRowComment.comment.statistics);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => RefreshStats();
}
