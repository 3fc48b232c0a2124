/*
 * Splits a date over up to three optional texts, written together by SetDate. With
 * AutoInit_CurrentDate on, Init shows the saved game's date and GameEvent_TimeNewDay replaces it
 * while the part is enabled. With it off, the owner calls SetDate or SetEmpty.
 */
using System.Collections;

namespace Benchside.Screens;

/// <summary>A date in its parts; unless told otherwise, the game's own, day by day.</summary>
public sealed class UIPart_Date : VarnoBehaviour
{
    public bool AutoInit_CurrentDate { get; init; } = true;

    /// <summary>"Jan 5, 2024", in the order of the language.</summary>
    public Text? Text_NumberDate { get; init; }

    public Text? Text_WeekDay { get; init; }

    /// <summary>May be the same text as the weekday's, and then shows both.</summary>
    public Text? Text_Day { get; init; }

    public override IEnumerator Init()
    {
        yield return base.Init();
        if (!AutoInit_CurrentDate)
            yield break;
        SetDate(DAO_Save_game.GetCurrentDate());
    }

    protected override void OnEnabled()
    {
        if (AutoInit_CurrentDate)
            EventManager.AddListener<GameEvent_TimeNewDay>(OnNewDay);
    }

    protected override void OnDisabled()
    {
        if (AutoInit_CurrentDate)
            EventManager.RemoveListener<GameEvent_TimeNewDay>(OnNewDay);
    }

    public void SetDate(DateTime date)
    {
        // DayOfWeek names are English in every culture, so a Friday gives the key
        // _ui_common_friday.
        string weekDay = LocaleManager.getLiteral("_ui_common_" + date.DayOfWeek.ToString().ToLowerInvariant());
        Set(Text_NumberDate, LocaleManager.formatDateLong(date, true));
        Set(Text_WeekDay, weekDay);
        // Must come after the weekday: where both are one text, this overwrites it with the two
        // together, as in "Friday  5"; a separate text gets just 5.
        Set(Text_Day, Text_Day == Text_WeekDay ? $"{weekDay}  {date.Day}" : $"{date.Day}");
    }

    public void SetEmpty()
    {
        Set(Text_WeekDay, "");
        Set(Text_Day, "");
        Set(Text_NumberDate, " ");
    }

    public void SetTextColor(Colour colour)
    {
        foreach (var text in new[] { Text_NumberDate, Text_WeekDay, Text_Day })
            if (text is not null)
                text.Colour = colour;
    }

    private void OnNewDay(GameEvent_TimeNewDay e) => SetDate(e.newDate);

    private static void Set(Text? text, string value)
    {
        if (text is not null)
            text.Value = value;
    }
}
