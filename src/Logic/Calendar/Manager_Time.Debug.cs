using System.Collections;

namespace Benchside.Logic;

// Days that pass by themselves, for whoever tries the game out.
public sealed partial class Manager_Time
{
    private const float TimeBetweenDayChange_Debug = 0.01f;

    /// <summary>Starts days that stop only at the season's end, or asks them to stop.</summary>
    public void InitDayChange_Debug() => Toggle(DayChangeAsync_Debug);

    /// <summary>Starts seasons without end, or asks them to stop.</summary>
    public void InitDayChange_FULLNOSTOP_Debug() => Toggle(DayChangeAsync_FULLNOSTOP_Debug);

    public IEnumerator DayChangeAsync_Debug()
    {
        isChangingDays = isPassingDays_WithDebug = true;
        while (isChangingDays)
        {
            double target = Clock.RealTime + TimeBetweenDayChange_Debug;
            PlayMyMatch();
            yield return PassNextDate();
            CheckNewDay_BreakPoints();
            while (Clock.RealTime < target)
                yield return null;
        }
        EndDebug();
    }

    public IEnumerator DayChangeAsync_FULLNOSTOP_Debug()
    {
        isChangingDays = isPassingDays_WithDebug = true;
        while (isChangingDays)
        {
            PlayMyMatch();
            yield return managerMatch.PlayAllMatchesFromDate_Auto(DAO_Save_game.GetCurrentDate());
            managerMatch.CheckPhases();
            yield return BeginNextDate();
            if (!IsLastSeasonDate(DAO_Save_game.GetCurrentDate()))
                continue;
            LoadingScreen.ShowLoading();
            yield return null;
            yield return manager_Global.ProcessSeason_End();
            yield return manager_SeasonStart.GenerateNextSeasonStart();
            // No new scene comes that would do it, and the dates of the new season are others.
            BuildSchedule();
            yield return null;
            LoadingScreen.HideLoading();
        }
        EndDebug();
    }

    private void PlayMyMatch()
    {
        if (GetMyMatch(DAO_Save_game.GetCurrentDate()) is { } match)
            managerMatch.PlayMatch_Auto_Debug(match);
    }

    private void EndDebug()
    {
        isPassingDays_WithDebug = false;
        if (module_UI.Exists())
            module_UI.Clean();
    }
}
