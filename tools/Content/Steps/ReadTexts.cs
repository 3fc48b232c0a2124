namespace Benchside.Content;

/// <summary>The texts of the screens. Later steps add those of countries, cities, mails and posts.</summary>
public sealed class ReadTexts : IContentStep
{
    public void Run(World world)
    {
        foreach (var line in world.Read("texts.tsv"))
            if (!world.Texts.TryAdd(line["key"], [line.Raw("en")]))
                throw line.Fault("key", "given twice");
    }
}
