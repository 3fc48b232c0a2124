namespace Benchside.Shell;

/// <summary>What one scene leaves for the start of the next.</summary>
public static class SceneRequest
{
    static SceneRequest() => Statics.OnReset(() => WonCompetition = null);

    /// <summary>The competition that the player's club has just won, for the champion's scene.</summary>
    public static UIData_COMPETITION? WonCompetition { get; set; }
}
