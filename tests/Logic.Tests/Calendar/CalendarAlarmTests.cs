using System.Collections;

namespace Benchside.Logic.Tests;

public sealed class CalendarAlarmTests
{
    [Theory]
    [InlineData("2025-09-30", "daily more")]
    [InlineData("2025-10-01", "daily more monthly")]
    [InlineData("2025-09-01", "daily more week weekly monthly first second")]
    [InlineData("2026-09-01", "daily more monthly first second")]
    [InlineData("2025-02-28", "daily more")]
    [InlineData("2028-02-29", "daily more leap")]
    public void A_day_does_its_work_in_the_order_of_registration(string date, string expected)
    {
        using var game = new TestGame();
        game.Stage.Root.Add(new EventManager());
        DependencyManager.RegisterDependency(game.Stage.Root.Add(new Module_Update()));
        var done = new List<string>();
        var alarms = new CalendarAlarm();
        IEnumerator Work(string name)
        {
            yield return null;
            done.Add(name);
        }
        static IEnumerator Slip()
        {
            yield return null;
            throw new InvalidOperationException("A manager slips");
        }
        EventManager.AddListener<GameEvent_TimeNewWeek>(_ => done.Add("week"));
        alarms.SetNewAlarm_Date(1, 9, () => Work("first"));
        alarms.SetNewAlarm_Date(29, 2, () => Work("leap"));
        alarms.SetNewAlarm_Date(30, 2, () => Work("never"));
        alarms.SetNewAlarm_Date(1, 9, () => Work("second"));
        alarms.SetNewAlarm_Monthly(() => Work("monthly"));
        alarms.SetNewAlarm_Weekly(() => Work("weekly"));
        alarms.SetNewAlarm_Daily(() =>
        {
            alarms.SetNewAlarm_Daily(() => Work("tomorrow"));
            return Work("daily");
        });
        alarms.SetNewAlarm_Daily(Slip);
        alarms.SetNewAlarm_Daily(() => Work("more"));

        game.Run(alarms.CheckNewDate(DateTime.Parse(date)));
        Assert.Equal(expected, string.Join(' ', done));
        done.Clear();
        game.Run(alarms.CheckNewDate(DateTime.Parse(date)));
        Assert.StartsWith("daily more tomorrow", string.Join(' ', done));
    }
}
