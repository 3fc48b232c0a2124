namespace Benchside.Shell;

/// <summary>What one scene leaves for the start of the next.</summary>
public static class SceneRequest
{
    static SceneRequest() => Statics.OnReset(() => (WonCompetition, MuseumTeam, ArenaScreen, Failure) = (null, null, UI_TYPE.None, null));

    /// <summary>The competition that the player's club has just won, for the champion's scene.</summary>
    public static UIData_COMPETITION? WonCompetition { get; set; }

    /// <summary>The page of the arena that is opened first; None for the usual one.</summary>
    public static UI_TYPE ArenaScreen { get; set; }

    /// <summary>Whose museum is shown next; null for that of the player's club.</summary>
    public static CTEAM? MuseumTeam { get; set; }

    /// <summary>Why the last scene could not begin, for the menu to tell; null when it could.</summary>
    public static string? Failure { get; set; }
}
