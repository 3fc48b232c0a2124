namespace Benchside.Foundation;

/// <summary>A text that a template names: its key and the values of its placeholders.</summary>
public sealed record LocaleKey(string key = "", IReadOnlyDictionary<string, string>? parameters = null)
{
    public string locale => LocaleManager.getLiteral(key, parameters);

    public override string ToString() => locale;
}
