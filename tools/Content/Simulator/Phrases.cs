namespace Benchside.Content;

/// <summary>
/// What the commentator says, "phrases.tsv". Several lines for one moment are several ways to say it, of which one is drawn.
/// </summary>
internal sealed class Phrases(World world, Outcomes outcomes, List<string> faults)
{
    public void Tell()
    {
        var said = new Dictionary<string, int>();
        var sheet = world.Read("simulator/phrases.tsv");
        foreach (var line in sheet)
        {
            string stem = "#" + line["moment"];
            int number = said[stem] = said.GetValueOrDefault(stem) + 1;
            world.Texts.Add($"{stem}_N{number}", [.. sheet.Columns.Skip(1).Select(line.Raw)]);
        }
        var needed = outcomes.Said.ToLookup(entry => entry.Phrase, entry => entry.Entry);
        foreach (var moment in needed.Where(moment => !said.ContainsKey(moment.Key)))
            faults.Add(moment.First().Fault($"phrases.tsv has no words for {moment.Key[1..]}"));
        faults.AddRange(said.Keys.Where(stem => !needed.Contains(stem)).Select(stem => $"simulator/phrases.tsv: {stem[1..]} is never said"));
    }
}
