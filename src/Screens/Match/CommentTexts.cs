namespace Benchside.Screens;

/// <summary>A line of the play-by-play in the player's language.</summary>
public static class CommentTexts
{
    /// <summary>Stands for a moment in which nothing is said.</summary>
    public const string Silence = "#COMENTARIO_VACIO_N1";

    public static bool IsSaid([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this COutputMatchWriter.TLine? line) =>
        line is not null && line.text != Silence;

    /// <summary>Placeholders may hold names or further keys.</summary>
    public static string Of(COutputMatchWriter.TLine line)
    {
        string text = PeriodTexts.Said(line.text);
        foreach (var token in line.tokens)
            text = text.Replace(token.name,
                token.type is "literal" or "player_position" ? LocaleManager.getLiteral(token.wStrValue) : RichText.Escape(token.wStrValue));
        return text.Length == 0 ? "" : char.ToUpper(text[0]) + text[1..];
    }

    /// <summary>Who is on the court from this line on; null where nobody is exchanged.</summary>
    public static CBplayer? Entering(COutputMatchWriter.TLine line) =>
        line.tokens.Find(token => token.name == "$in_change_player") is { } token ? DAO_Bplayer.GetBplayer(token.longValue) : null;

    /// <summary>In the order in which the line names them.</summary>
    public static List<CBplayer> Players(COutputMatchWriter.TLine line) =>
        [.. line.tokens.Where(token => token is { useLongValue: true, type: "player_name" or "player_position" })
            .Select(token => DAO_Bplayer.GetBplayer(token.longValue)).OfType<CBplayer>()];
}
