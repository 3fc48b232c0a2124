using System.Globalization;

namespace Benchside.Engine;

/// <summary>A text broken into lines for one width.</summary>
internal sealed class TextBlock
{
    private const string NeverFirst = "。、，．：；！？」』】）〉》’”ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ…%,.!?:;)]}»";
    private const string NeverLast = "「『【（〈《‘“([{«";
    private readonly TextStyle _style;
    private readonly float _width;

    public TextBlock(string text, TextStyle style, float width, bool wraps, int maxLines)
    {
        (_style, _width) = (style, width);
        if (style.IsUpperCase)
            text = Upper(text);
        var line = new List<Token>();
        float x = 0;
        foreach (var token in Tokens(RichText.Parse(text), wraps))
        {
            if (token.Text == "\n")
            {
                EndLine(line, maxLines, token);
                x = 0;
                continue;
            }
            float size = Fonts.Width(token.Text, token.Style);
            // The last line takes what is left and is shortened.
            bool isLast = maxLines > 0 && Lines.Count == maxLines - 1;
            if (wraps && !isLast && x + Fonts.Width(token.Text.TrimEnd(), token.Style) > width + 0.01f
                && (token.MayBegin ? line.Count : line.FindLastIndex(part => part.MayBegin)) is > 0 and var end)
            {
                // A comma behind a name in bold takes the name along.
                var word = line[end..];
                line.RemoveRange(end, word.Count);
                EndLine(line, maxLines, token);
                line.AddRange(word);
                x = word.Sum(part => Fonts.Width(part.Text, part.Style));
            }
            line.Add(token);
            x += size;
        }
        if (line.Count > 0 || Lines.Count == 0 || text.EndsWith('\n'))
            EndLine(line, maxLines, null);
    }

    public List<Line> Lines { get; } = [];

    public float Height { get; private set; }

    public float Width { get; private set; }

    /// <summary>Something was left out for lack of room.</summary>
    public bool IsTruncated { get; private set; }

    /// <summary>Capitals by the rules of the language shown; marks keep their case.</summary>
    private static string Upper(string text)
    {
        var rules = Culture(Fonts.Language).TextInfo;
        if (!text.Contains('<'))
            return rules.ToUpper(text);
        var parts = new System.Text.StringBuilder();
        int start = 0;
        while (start < text.Length)
        {
            int open = text.IndexOf('<', start), close = open < 0 ? -1 : text.IndexOf('>', open);
            if (close < 0)
                break;
            parts.Append(rules.ToUpper(text[start..open])).Append(text, open, close + 1 - open);
            start = close + 1;
        }
        return parts.Append(rules.ToUpper(text[start..])).ToString();
    }

    private static CultureInfo Culture(string language)
    {
        try
        {
            return CultureInfo.GetCultureInfo(language);
        }
        catch (CultureNotFoundException)
        {
            return CultureInfo.InvariantCulture;
        }
    }

    /// <summary>Words with the blank after them, and single characters of scripts that break anywhere.</summary>
    private IEnumerable<Token> Tokens(List<RichText.Span> spans, bool wraps)
    {
        char before = ' ';
        foreach (var span in spans)
        {
            var style = span.Mark.Style(_style);
            string text = span.Text;
            int start = 0;
            for (int i = 0; i < text.Length; i++)
            {
                char c = text[i];
                if (c is '\n' or '\r')
                {
                    if (i > start)
                        yield return Make(start, i);
                    if (c == '\n')
                        yield return new Token("\n", style, span.Mark, true);
                    start = i + 1;
                    before = ' ';
                }
                else if (wraps && i + 1 < text.Length && MayBreak(c, text[i + 1]))
                {
                    yield return Make(start, i + 1);
                    start = i + 1;
                }
            }
            if (start < text.Length)
                yield return Make(start, text.Length);

            Token Make(int from, int to)
            {
                bool mayBegin = before == ' ' || MayBreak(before, text[from]);
                before = text[to - 1];
                return new Token(text[from..to], style, span.Mark, mayBegin);
            }
        }
    }

    private static bool MayBreak(char before, char after)
    {
        if (after == ' ')
            return false;
        if (before is ' ' or '-' or '–' or '/' or '_')
            return before == ' ' || !char.IsDigit(after);
        return (IsWide(before) || IsWide(after)) && !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    private static bool IsWide(char c) => c is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';

    private void EndLine(List<Token> tokens, int maxLines, Token? next)
    {
        if (maxLines > 0 && Lines.Count == maxLines)
        {
            IsTruncated |= tokens.Count > 0;
            tokens.Clear();
            return;
        }
        var line = new Line { Top = Height };
        float size = tokens.Count == 0 ? (next?.Style ?? _style).Size : tokens.Max(token => token.Style.Size);
        line.Height = MathF.Ceiling(size * _style.LineHeight);
        line.Baseline = line.Top + line.Height / 2 + size * Fonts.MiddleOfCapitals;
        float x = 0;
        for (int i = 0; i < tokens.Count;)
        {
            var first = tokens[i];
            string text = first.Text;
            for (i++; i < tokens.Count && ReferenceEquals(tokens[i].Mark, first.Mark); i++)
                text += tokens[i].Text;
            if (i == tokens.Count)
                text = text.TrimEnd();
            var run = Fonts.Shape(text, first.Style);
            bool isCut = x + run.Width > _width + 0.5f;
            if (isCut)
                run = Fonts.Shorten(text, first.Style, Math.Max(0, _width - x));
            line.Pieces.Add(new Piece(run, text, x, first.Style, first.Mark));
            x += run.Width;
            if (!isCut)
                continue;
            IsTruncated = true;
            break;
        }
        line.Width = x;
        Lines.Add(line);
        Width = Math.Max(Width, x);
        Height += line.Height;
        tokens.Clear();
    }

    private sealed record Token(string Text, TextStyle Style, RichText.Mark Mark, bool MayBegin);

    internal sealed record Piece(ShapedText Run, string Text, float X, TextStyle Style, RichText.Mark Mark);

    internal sealed class Line
    {
        public List<Piece> Pieces { get; } = [];

        public float Top { get; init; }

        public float Height { get; set; }

        public float Baseline { get; set; }

        public float Width { get; set; }
    }
}
