/*
 * Shows how text behaves: the theme's styles and colours, marks inside paragraphs, lines with too
 * little room, and one sentence in fifteen languages. Page sets the cards in three columns with
 * spans of 3, 4 and 5, which fill the grid of twelve. Styles and colours are read from the theme,
 * so a name added there appears here by itself.
 */
using static Benchside.Engine.Build;

namespace Benchside.Screens;

internal static class GalleryTexts
{
    /// <summary>
    /// Each line opens with a link and goes on in plain text, so both looks are seen in each
    /// script. The accents, the Cyrillic and the Chinese and Japanese signs show whether the fonts
    /// have the letters.
    /// </summary>
    private static readonly (string Code, string Name, string Line)[] Languages =
    [
        ("en", "English", "<link=en>Marcus Hale</link> scored the winning shot in the last second."),
        ("es", "Español", "<link=es>Marcus Hale</link> anotó la canasta ganadora en el último segundo. ¡Increíble!"),
        ("de", "Deutsch", "<link=de>Marcus Hale</link> traf in der letzten Sekunde zum Sieg; große Freude überall."),
        ("pt-br", "Português", "<link=pt>Marcus Hale</link> fez a cesta da vitória no último segundo. Que atuação!"),
        ("fr", "Français", "<link=fr>Marcus Hale</link> a marqué le panier décisif à la dernière seconde, où l'on s'y attendait."),
        ("it", "Italiano", "<link=it>Marcus Hale</link> ha segnato il canestro decisivo all'ultimo secondo: è festa."),
        ("pl", "Polski", "<link=pl>Marcus Hale</link> rzucił zwycięski kosz w ostatniej sekundzie, żółć i łzy."),
        ("tw", "繁體中文", "<link=tw>馬庫斯·黑爾</link>在最後一秒投中制勝球，蒼鷺隊以一分險勝。"),
        ("ru", "Русский", "<link=ru>Маркус Хейл</link> забросил победный мяч на последней секунде."),
        ("zh", "简体中文", "<link=zh>马库斯·黑尔</link>在最后一秒投中制胜球，苍鹭队以一分险胜。"),
        ("ja", "日本語", "<link=ja>マーカス・ヘイル</link>が終了間際に決勝点を決め、ヘロンズが一点差で勝利した。"),
        ("vi", "Tiếng Việt", "<link=vi>Marcus Hale</link> ghi điểm quyết định ở giây cuối cùng của trận đấu."),
        ("cs", "Čeština", "<link=cs>Marcus Hale</link> proměnil vítězný koš v poslední vteřině, příšerně žluťoučký."),
        ("tr", "Türkçe", "<link=tr>Marcus Hale</link> son saniyede galibiyet sayısını attı; İstanbul'da coşku."),
        ("uk", "Українська", "<link=uk>Маркус Гейл</link> влучив на останній секунді, їжак і ґава радіють."),
    ];

    /// <summary>
    /// Each style name is used twice, as the label in "note" and as the style of the sample beside
    /// it.
    /// </summary>
    public static Panel Page() => Grid(12, 16,
        Card("Styles", [.. Theme.TextNames.Select(name => Row(12, Text(name, "note").Size(70), Text("Port Halden 1,234", name).Grow()))]).Span(3).Grow(),
        Column(16, Marks(), Narrow(), Colours()).Span(4),
        Card("Fifteen languages", [.. Languages.Select(language => Column(2, Text(language.Name, "note", "accent"), Paragraph(language.Line)))]).Span(5));

    private static Panel Marks()
    {
        var opened = Text("Click a name.", "note");
        // Tries links, bold, colour, underline and sizes, both fixed and in percent. The end holds
        // a lone "<" and an unknown <team>, which must come out as written and not be swallowed as
        // marks.
        var story = Paragraph(
            "<link=Bplayer#4>Marcus Hale</link> scored <b>31 points</b> as the Herons beat <link=Team_Information#12>Granite City</link> by one. "
                + "The coach praised his captain's <color=good>calm under pressure</color> and confirmed that <link=Bplayer#9>Emre Yıldız</link> will miss <u>two weeks</u>.\n\n"
                + "<size=24>Larger</size>, <size=80%>smaller</size>, and what is no mark stays: 3 < 4, <team>.");
        // The clicked link is put into the second text inside a colour mark, so that text has to
        // exist before the handler is attached.
        story.LinkClicked += link => opened.Value = $"Opened <color=good>{link}</color>";
        return Card("Marks", story.Named("story"), opened.Named("opened"));
    }

    /// <summary>
    /// Three cases of shortening: a line with spaces, a Chinese line without any held to a width of
    /// 300, and a paragraph that may wrap but only to two lines.
    /// </summary>
    private static Panel Narrow() => Card("Too little room",
        Text("One line is shortened with an ellipsis when it does not fit"),
        Text("苍鹭队以一分险胜苍鹭队以一分险胜苍鹭队以一分险胜苍鹭队以一分险胜苍鹭队").Size(300).Left(),
        Paragraph("A paragraph may have a limit of lines. Then the last line is the one that is shortened, however much there would be to say about the match, the coach and the weather.")
            .With(text => text.MaxLines = 2));

    /// <summary>
    /// The name is both the text and the fill of its chip. "clear" is left out.
    /// </summary>
    private static Panel Colours() => Card("Colours", Wrap(8, [.. Theme.ColourNames.Where(name => name != "clear").Select(name => Chip(Text(name), name))]));
}
