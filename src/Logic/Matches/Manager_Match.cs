using System.Collections;

namespace Benchside.Logic;

/// <summary>Plays the matches of a day and writes down what came of them.</summary>
public sealed partial class Manager_Match : Manager_Base
{
    /// <summary>
    /// Matches of a day are then decided by <see cref="PlayMatch_Dummy"/> instead of the simulator: for runs over many
    /// seasons that ask only whether the world holds together.
    /// </summary>
    public bool IsStatistical { get; set; }

    /// <summary>The day that <see cref="PlayAllMatchesFromDate_Auto"/> played last; null before the first.</summary>
    public DateTime? PlayedDate { get; private set; }

    public IEnumerator PlayAllMatchesToday() => PlayAllMatchesFromDate_Auto(DAO_Save_game.GetCurrentDate());

    /// <summary>All matches of the date but the first one of the player's club.</summary>
    public IEnumerator PlayAllMatchesFromDate_Auto(DateTime playDate) => throw new NotImplementedException();

    public IEnumerator CheckCompetitionAchievementHistoricalStatsMyTeam() => throw new NotImplementedException();

    /// <summary>Hands the phases and rounds that were played to the competitions.</summary>
    public void CheckPhases() => throw new NotImplementedException();

    public void PlayMatch_Auto_Debug(CMatch match) => throw new NotImplementedException();
}
