using System.Collections;

namespace Benchside.Logic;

/// <summary>
/// The work that is due on a day: every day, on Mondays, on the first of the month, and on days of the year. The lists
/// keep the order in which work was registered, and hold functions, since each firing needs a fresh routine.
/// </summary>
public sealed class CalendarAlarm : VarnoClass
{
    [GetDependency] private readonly Module_Update module_Update = null!;

    private readonly List<AlarmDate> alarmBucket_Date = [];
    private readonly List<Func<IEnumerator>> alarmBucket_Daily = [];
    private readonly List<Func<IEnumerator>> alarmBucket_Weekly = [];
    private readonly List<Func<IEnumerator>> alarmBucket_Monthly = [];

    public void SetNewAlarm_Daily(Func<IEnumerator> alarm) => alarmBucket_Daily.Add(alarm);

    public void SetNewAlarm_Weekly(Func<IEnumerator> alarm) => alarmBucket_Weekly.Add(alarm);

    public void SetNewAlarm_Monthly(Func<IEnumerator> alarm) => alarmBucket_Monthly.Add(alarm);

    /// <summary>Rings on that day of every year.</summary>
    public void SetNewAlarm_Date(int day, int month, Func<IEnumerator> alarm)
    {
        if (GetAlarmFromDate(day, month) is not { } date)
            alarmBucket_Date.Add(date = new(day, month, []));
        date.alarmBucket.Add(alarm);
    }

    public AlarmDate? GetAlarmFromDate(int day, int month) => alarmBucket_Date.Find(date => date.day == day && date.month == month);

    /// <summary>Does all that is due that day, one thing after another.</summary>
    public IEnumerator CheckNewDate(DateTime today)
    {
        yield return ExecuteAllAlarmsFromList(alarmBucket_Daily);
        if (today.DayOfWeek == DayOfWeek.Monday)
        {
            EventManager.TriggerEvent(new GameEvent_TimeNewWeek(today));
            yield return ExecuteAllAlarmsFromList(alarmBucket_Weekly);
        }
        if (today.Day == 1)
            yield return ExecuteAllAlarmsFromList(alarmBucket_Monthly);
        yield return ExecuteAllAlarmsFromList(GetAlarmFromDate(today.Day, today.Month)?.alarmBucket);
    }

    /// <summary>What joins meanwhile waits for the next time. Work that fails is logged, and the day goes on without it.</summary>
    public IEnumerator ExecuteAllAlarmsFromList(List<Func<IEnumerator>>? alarms)
    {
        int count = alarms?.Count ?? 0;
        for (int i = 0; i < count; i++)
            yield return module_Update.StartRoutine(alarms![i]());
    }

    public sealed record AlarmDate(int day, int month, List<Func<IEnumerator>> alarmBucket);
}
