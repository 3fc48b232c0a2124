using System.Globalization;

namespace Benchside.Content;

/// <summary>
/// The days of the first season on which each stage of a competition is played, from "calendar.csv". A list names
/// single days, "27 Sep", and series with their step in days, "27 Sep..25 Apr/7"; a "-" before either takes days away.
/// </summary>
public sealed class Calendar(World world)
{
    /// <summary>July to December lie in the year in which the season starts, the other months in the next.</summary>
    public DateTime Day(string text)
    {
        if (!DateTime.TryParseExact(text.Trim() + " 2000", "d MMM yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
            throw new SourceException($"\"{text}\" is no day like \"27 Sep\"");
        return new DateTime(world.FirstSeason + (day.Month >= 7 ? 0 : 1), day.Month, day.Day);
    }

    /// <param name="stage">The competition's form and the stage: "table/round", or its number of clubs, "table/8".</param>
    public DateTime[] Days(string stage)
    {
        var line = world.Read("calendar.csv").FirstOrDefault(line => line["stage"] == stage)
            ?? throw new SourceException($"calendar.csv: the stage {stage} has no days");
        var days = new SortedSet<DateTime>();
        foreach (string part in line["dates"].Split(';', StringSplitOptions.TrimEntries))
        {
            if (part[0] == '-')
                days.ExceptWith(Series(part[1..]));
            else
                days.UnionWith(Series(part));
        }
        return [.. days];
    }

    /// <summary>So many of the stage's days, spread over all of them.</summary>
    public DateTime[] Spread(string stage, int count)
    {
        var days = Days(stage);
        if (days.Length < count)
            throw new SourceException($"calendar.csv: {stage} has {days.Length} days, but {count} are played");
        return [.. Enumerable.Range(0, count).Select(i =>
            days[count == 1 ? 0 : (int)Math.Round(i * (days.Length - 1.0) / (count - 1), MidpointRounding.AwayFromZero)])];
    }

    private IEnumerable<DateTime> Series(string text)
    {
        string[] parts = text.Split("..");
        if (parts.Length == 1)
            return [Day(text)];
        string[] end = parts[1].Split('/');
        if (end.Length != 2 || !int.TryParse(end[1], out int step) || step < 1)
            throw new SourceException($"calendar.csv: \"{text}\" is no series like \"27 Sep..25 Apr/7\"");
        var first = Day(parts[0]);
        int count = (Day(end[0]) - first).Days / step + 1;
        return Enumerable.Range(0, count).Select(i => first.AddDays(i * step));
    }
}
