namespace Benchside.Foundation;

/// <summary>
/// Words beside a number. A language with more than one plural writes its forms into the plural text: the one without
/// a number, then the one after 2, 3 and 4, then the one after 5: "матчи|матча|матчей".
/// </summary>
public static partial class LocaleManager
{
    private enum Amount { One, Few, Many }

    /// <summary>The word or sentence for that many things; "[number]" in it is filled.</summary>
    public static string Plural(string one, string more, long number)
    {
        var amount = AmountOf(Math.Abs(number));
        string text = getLiteral(amount == Amount.One ? one : more, null, (int)amount);
        return text.Replace("[number]", formatNumber(number));
    }

    /// <summary>So many of something: "3 weeks".</summary>
    public static string Counted(string one, string more, long number) => formatNumber(number) + Gap + Plural(one, more, number);

    /// <summary>Between a number and its word. Chinese and Japanese write them as one.</summary>
    private static string Gap => currentLanguage is "ja" or "zh" or "tw" ? "" : " ";

    private static Amount AmountOf(long number) => currentLanguage switch
    {
        "ru" or "uk" when number % 10 == 1 && number % 100 != 11 => Amount.One,
        "ru" or "uk" or "pl" when number != 1 => number % 10 is >= 2 and <= 4 && number % 100 is not (>= 12 and <= 14) ? Amount.Few : Amount.Many,
        "cs" when number is >= 2 and <= 4 => Amount.Few,
        "fr" or "pt-br" when number == 0 => Amount.One,
        _ => number == 1 ? Amount.One : Amount.Many,
    };

    /// <summary>The form that is asked for, or the only one.</summary>
    private static string FormOf(string text, int form)
    {
        string[] forms = text.Split('|');
        return forms[Math.Min(form, forms.Length - 1)];
    }
}
