namespace Benchside.Screens;

/// <summary>
/// The clock on the table. A good general manager keeps the other side there for longer; a bad offer costs time. It stands
/// still only while the game's help has opened by itself.
/// </summary>
public sealed class UINegotiation_StatusControl_Time : UINegotiation_StatusControl_Base
{
    private const float initial_seconds_base = 60, initial_seconds_add_by_employee = 15;
    private const float FirstTick = 10;

    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private bool is_Time_Ended;
    private float timeLeft, timeInitial;
    private string idSecondsCounterRoutine = "";

    public required NegotiationBar Slider_TimeLeft { get; init; }

    public required Text Text_TimeLeft { get; init; }

    /// <summary>What the last offer has cost.</summary>
    public required Blinking Text_TimeLost { get; init; }

    /// <summary>Warns while little time is left.</summary>
    public required LowTimeAlarm Animator_LowTime { get; init; }

    public AudioType Audio_TimeTick { get; init; } = AudioType.None;

    public override void SetUp(MarketOfferHelper_Base _marketOfferHelper)
    {
        base.SetUp(_marketOfferHelper);
        StopTime();
        var manager = DAO_TEAM.GetMyTeam() is { } mine ? DAO_Employee.GetEmployeeFromTeamByType(mine.id, N_EMPLOYEE_TYPE.GeneralManager) : null;
        timeLeft = timeInitial = initial_seconds_base + initial_seconds_add_by_employee * (manager?.category ?? 1);
        is_Time_Ended = false;
        Text_TimeLost.Object.Active = false;
        RefreshUI_Time();
        StartTimeCounter();
    }

    private void StartTimeCounter() => idSecondsCounterRoutine = module_Update.Add(this, SecondsCounter, 1);

    private void SecondsCounter()
    {
        if (module_Popups.IsExplaining)
            return;
        Spend(1);
        if (timeLeft <= FirstTick && Audio_TimeTick != AudioType.None && module_Audio.Exists())
            module_Audio.Sound2D_Play(Audio_TimeTick);
    }

    private void Spend(float seconds)
    {
        timeLeft = Math.Max(0, timeLeft - seconds);
        if (timeLeft <= 0)
            DoTimeEnded();
        else
            RefreshUI_Time();
    }

    private void RefreshUI_Time()
    {
        Slider_TimeLeft.Show(timeLeft / timeInitial);
        Text_TimeLeft.Value = LocaleManager.formatTimeLeftSecs(timeLeft, true);
        Animator_LowTime.IsOn = timeLeft is > 0 and <= FirstTick + 1;
    }

    private void DoTimeEnded()
    {
        if (is_Time_Ended)
            return;
        is_Time_Ended = true;
        StopTime();
        RefreshUI_Time();
        EventManager.TriggerEvent(new GameEvent_ManualNegotiation_TimeEnded());
    }

    private void StopTime()
    {
        if (idSecondsCounterRoutine.Length > 0)
            module_Update.Remove(idSecondsCounterRoutine);
        (idSecondsCounterRoutine, Animator_LowTime.IsOn) = ("", false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopTime();
    }

    public override void OnNewOffer() { }

    public override void OnOfferEqualed() { }

    public override void OnOfferAccepted() => StopTime();

    public override void OnTimeEnded()
    {
        timeLeft = 0;
        StopTime();
        RefreshUI_Time();
    }

    public override void OnOfferSubstractSeconds(float secondsToSubstract)
    {
        if (is_Time_Ended)
            return;
        Text_TimeLost.Object.Get<Text>()!.Value = LocaleManager.getLiteral("_ui_lbl_seconds_lost",
            new Dictionary<string, string> { ["seconds"] = Numbers.Whole(secondsToSubstract) });
        Text_TimeLost.Show();
        Spend(secondsToSubstract);
    }

    public override void OnOfferCancelled() => StopTime();
}
