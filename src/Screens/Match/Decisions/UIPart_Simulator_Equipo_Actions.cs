namespace Benchside.Screens;

/// <summary>What the coach can ask of his team while the match runs: substitutions, a time-out, other tactics, an order for one player.</summary>
public sealed class UIPart_Simulator_Equipo_Actions : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Module_Popups modulePopups = null!;

    private clsEquipo? team;

    /// <summary>One order at a time: the next can be given once this one is carried out.</summary>
    private GameEvent_Simulator_IndividualOrder_Registered? lastIndividualOrder;

    private bool isInDeadTime, hasRequestedDeadTime, isPlaying, isOver;

    public required Button Button_Replacements { get; init; }

    public required Button Button_Time_Out { get; init; }

    /// <summary>Between periods and in time-outs.</summary>
    public required Button Button_Tactics { get; init; }

    public required Button Button_Individual_Orders { get; init; }

    /// <summary>How many are left.</summary>
    public required Text Text_DeadTimes { get; init; }

    /// <summary>A time-out was asked for; it comes when play allows.</summary>
    public required Component Obj_RequestedDeadTime { get; init; }

    public override System.Collections.IEnumerator Init()
    {
        yield return base.Init();
        team = SIMULATOR_LINKER.GetMatch() is null ? null : SIMULATOR_LINKER.GetMyEquipo();
        Button_Replacements.Clicked += OnButton_Replacements;
        Button_Time_Out.Clicked += OnButton_Time_Out;
        Button_Tactics.Clicked += OnButton_Tactics;
        Button_Individual_Orders.Clicked += OnButton_Individual_Orders;
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnMatchQuarterStart);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.AddListener<GameEvent_Match_MatchPauseState>(OnMatchPauseStateChange);
        EventManager.AddListener<GameEvent_Match_MatchEnd>(OnMatchEnded);
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnMatchNewComment);
        EventManager.AddListener<GameEvent_Match_IsDeadTime>(OnMatchDeadTime);
        EventManager.AddListener<GameEvent_Simulator_IndividualOrder_Registered>(OnIndividualOrderRegistered);
        Refresh();
    }

    /// <summary>Also when the settings have changed who makes the substitutions.</summary>
    public void Refresh()
    {
        int left = team is null ? 0 : SIMULATOR_LINKER.GetRemainingDeadTimes(team);
        Text_DeadTimes.Value = LocaleManager.formatNumber(left);
        Obj_RequestedDeadTime.Object.Active = hasRequestedDeadTime;
        Button_Time_Out.IsInteractable = isPlaying && left > 0 && !isInDeadTime && !hasRequestedDeadTime;
        // The settings may leave it to the line-up.
        Button_Replacements.IsInteractable = !isOver && managerMatch is { simulatorSettings.Replacements: SettingsReplacements.manual,
            CurrentLiveMatch.Started: true };
        Button_Individual_Orders.IsInteractable = isPlaying && lastIndividualOrder is null;
        Button_Tactics.IsInteractable = !isOver && (!isPlaying || isInDeadTime);
    }

    private void OnButton_Replacements() => modulePopups.ShowPopup_SimulatorSubstitutions(null);

    private void OnButton_Tactics() => modulePopups.ShowPopup_SimulatorTactics(null);

    private void OnButton_Individual_Orders() => modulePopups.ShowPopup_SimulatorIndividualOrders(null);

    private void OnButton_Time_Out()
    {
        SIMULATOR_LINKER.RequestDeadTime(team!);
        hasRequestedDeadTime = true;
        Refresh();
    }

    private void OnMatchQuarterStart(GameEvent_Match_QuarterStart e)
    {
        isPlaying = true;
        Refresh();
    }

    private void OnMatchQuarterEnd(GameEvent_Match_QuarterEnd e)
    {
        (isPlaying, hasRequestedDeadTime, isInDeadTime, lastIndividualOrder) = (false, false, false, null);
        Refresh();
    }

    private void OnMatchPauseStateChange(GameEvent_Match_MatchPauseState e) => Refresh();

    private void OnMatchEnded(GameEvent_Match_MatchEnd e)
    {
        isOver = true;
        Refresh();
    }

    private void OnIndividualOrderRegistered(GameEvent_Simulator_IndividualOrder_Registered e)
    {
        lastIndividualOrder = e;
        Refresh();
    }

    private void OnMatchNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (lastIndividualOrder is { } order
            && (UIPart_Simulator_Bplayer_IndividualOrder_Info.IsDone(order, e.infoRowComment.comment) || !IsOnCourt(order.player)))
        {
            lastIndividualOrder = null;
            Refresh();
        }
        // Only one side at a time can ask for a time-out.
        if (hasRequestedDeadTime || !SIMULATOR_LINKER.HasSomeoneRequestedTimeout())
            return;
        hasRequestedDeadTime = true;
        Refresh();
    }

    private static bool IsOnCourt(clsJugador player) => SIMULATOR_LINKER.GetQuintetoTeam(SIMULATOR_LINKER.GetMyEquipo()).EstaJugador(player) != 0;

    private void OnMatchDeadTime(GameEvent_Match_IsDeadTime e)
    {
        (isInDeadTime, hasRequestedDeadTime) = (e.isInDeadTime, false);
        Refresh();
    }
}
