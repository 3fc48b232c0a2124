namespace Benchside.Content;

/// <summary>The texts of the screens. Later steps add those of countries, cities, mails and posts.</summary>
public sealed class ReadTexts : IContentStep
{
    public void Run(World world)
    {
        var sheet = world.Read("texts.tsv");
        foreach (var line in sheet)
            if (!world.Texts.TryAdd(line["key"], [.. sheet.Columns.Skip(1).Select(line.Raw)]))
                throw line.Fault("key", "given twice");
    }
}
