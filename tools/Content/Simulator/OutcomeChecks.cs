using System.Globalization;

namespace Benchside.Content;

/// <summary>
/// What the engine would accept and a match would suffer from: a period that never ends, a jump ball in the middle of play, a
/// basket that nobody threw.
/// </summary>
internal static class OutcomeChecks
{
    /// <summary>A line has to leave room for the shot, by the shorter of the shot clocks that it may meet.</summary>
    private static readonly Dictionary<string, int> ShotClock = new() { ["build"] = 24, ["late"] = 24, ["middle"] = 24, ["quick"] = 14, ["early"] = 14 };

    public static IEnumerable<string> Run(OutcomeOfAttack outcome)
    {
        string[] marks = [.. outcome.Lines.Select(said => $" {said.Length["marks"]} ")];
        int? points = Enumerable.Range(1, 3).Select(points => (int?)points).FirstOrDefault(points =>
            outcome.Books($"add_basket_{points}") || outcome.Books($"add_failed_basket_{points}"));
        bool isFoul = outcome.Books("add_done_fault"), isFreeThrow = points == 1;

        if (!outcome.Books(">"))
            yield return "names no next decision: play would go on with a jump ball";

        int thrown = marks.Count(line => line.Contains(" player_throws "));
        if (thrown != (points is null || isFoul ? 0 : 1) || marks.Any(line => line.Contains(" throw_attempt ") && !line.Contains($" throw_points={points} ")))
            yield return "needs one line with the shot that it books, and with its points";

        int starts = Array.FindIndex(marks, line => line.Contains(" start_time "));
        if (isFreeThrow ? starts >= 0 : starts != (outcome.Books("winner_of_first_jump") ? 1 : 0) && !outcome.Books("end_of_quarter")
            && !marks[0].Contains(" stop_time "))
            yield return isFreeThrow ? "lets the clock run during a free throw" : "must start the clock with its first line";
        if ((isFoul || outcome.Lines[^1].Length["line"] == "lost") && !marks[^1].Contains(" stop_time "))
            yield return "must stop the clock with its last line";

        int freeThrows = outcome.Booked.Where(word => word.StartsWith("add_free_throws=", StringComparison.Ordinal))
            .Sum(word => int.Parse(word.Split('=')[1], CultureInfo.InvariantCulture));
        if (isFreeThrow ? freeThrows != -1 : outcome.Books(">tiros_libres") != freeThrows > 0)
            yield return isFreeThrow ? "must take one free throw away" : "has free throws and no shooter, or a shooter and no free throws";

        foreach (var length in outcome.Lines.Select(said => said.Length))
            if (ShotClock.TryGetValue(length["line"], out int seconds)
                && ((string[])["fast", "normal", "slow"]).Any(tempo => double.Parse(length[tempo].Split('-')[^1], CultureInfo.InvariantCulture) + 1 >= seconds))
                yield return $"has a line \"{length["line"]}\" that outlasts the shot clock of {seconds} seconds";
    }
}
